import type { UnionMemberRecord } from "../../../model/union/UnionMemberData";
import { UnionProxy } from "../../../model/union/UnionProxy";
import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Get_Member_Req extends UnionOperateReq<UnionMemberRecord[]> {
    constructor() {
        super("union_getmember");
    }

    override confirmData(members: UnionMemberRecord[]): void {
        UnionProxy.instance.data?.updateMembers(members);
        super.confirmData(members);
    }
}
