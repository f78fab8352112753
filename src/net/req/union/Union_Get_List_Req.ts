/*
 * Fetches the guilds on offer and hands them to the caller as RankUnionData; this class stores
 * nothing itself.
 */
import { RankUnionData } from "../../../model/union/RankUnionData";
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";

/** Fetches guilds that the player could join. */
export class Union_Get_List_Req extends TokenReq<"union_getlist", [list: RankUnionData[]]> {
    constructor() {
        super("union_getlist", true);
    }

    send(): void {
        this.post("", true);
    }

    override decodeData({ content }: ReplyTo<"union_getlist">): void {
        // The rank is the place in the reply, counted from 1.
        this.finish(content.map((record, i) => new RankUnionData(i + 1, record)));
    }
}
