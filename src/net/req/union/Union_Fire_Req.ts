import { UnionOperateReq } from "./UnionOperateReq";

/** Makes a deputy a plain member again. */
export class Union_Fire_Req extends UnionOperateReq<"union_fire"> {
    constructor() {
        super("union_fire");
    }

    send(uid: number): void {
        this.post(uid);
    }
}
