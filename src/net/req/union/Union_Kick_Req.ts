import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Kick_Req extends UnionOperateReq {
    constructor() {
        super("union_kick");
    }

    send(uid: number): void {
        this.post(uid);
    }
}
