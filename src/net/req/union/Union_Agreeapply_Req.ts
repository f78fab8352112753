import { UnionMemberData, type UnionMemberRecord } from "../../../model/union/UnionMemberData";
import { UnionProxy } from "../../../model/union/UnionProxy";
import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Agreeapply_Req extends UnionOperateReq<UnionMemberRecord> {
    constructor() {
        super("union_agreeapply");
    }

    send(uid: number): void {
        this.post(uid);
    }

    override confirmData(member: UnionMemberRecord): void {
        UnionProxy.instance.data?.members.push(new UnionMemberData(member));
        super.confirmData(member);
    }
}
