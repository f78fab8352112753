/*
 * Fetches a leaderboard for the staff; `readRanks` numbers the entries from 1 in the order in
 * which the reply lists them.
 */
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";
import { type RankData, readRanks } from "../rank/RankData";

export class Gm_Rank_Req extends TokenReq<"gm_rank", [list: RankData[]]> {
    constructor() {
        super("gm_rank");
    }

    send(rankId: number): void {
        this.post(Number(rankId));
    }

    override decodeData({ content }: ReplyTo<"gm_rank">): void {
        this.finish(readRanks(content));
    }
}
