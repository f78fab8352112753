import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Notice_Req extends UnionOperateReq {
    constructor() {
        super("union_notice");
    }

    send(notice: string): void {
        this.post(notice);
    }
}
