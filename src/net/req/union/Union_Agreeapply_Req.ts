/*
 * Accepts an applicant by uid and adds the member record from the reply to the loaded guild before
 * the request finishes.
 */
import { UnionMemberData } from "../../../model/union/UnionMemberData";
import { UnionProxy } from "../../../model/union/UnionProxy";
import type { UnionMemberRecord } from "../../api/union";
import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Agreeapply_Req extends UnionOperateReq<"union_agreeapply"> {
    constructor() {
        super("union_agreeapply");
    }

    send(uid: number): void {
        this.post(uid);
    }

    override confirmData(member: UnionMemberRecord): void {
        // With no guild loaded the push is skipped, but callers are still answered.
        UnionProxy.instance.data?.members.push(new UnionMemberData(member));
        super.confirmData(member);
    }
}
