import { UnionOperateReq } from "./UnionOperateReq";

/** Makes a member a deputy. */
export class Union_Hire_Req extends UnionOperateReq<"union_hire"> {
    constructor() {
        super("union_hire");
    }

    send(uid: number): void {
        this.post(uid);
    }
}
