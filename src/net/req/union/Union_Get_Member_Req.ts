/*
 * Fetches the guild's members and updates the loaded guild before finishing. With no guild loaded
 * the update is skipped, yet callers still get the records.
 */
import { UnionProxy } from "../../../model/union/UnionProxy";
import type { UnionMemberRecord } from "../../api/union";
import { UnionOperateReq } from "./UnionOperateReq";

export class Union_Get_Member_Req extends UnionOperateReq<"union_getmember"> {
    constructor() {
        super("union_getmember");
    }

    override confirmData(members: UnionMemberRecord[]): void {
        UnionProxy.instance.data?.updateMembers(members);
        super.confirmData(members);
    }
}
