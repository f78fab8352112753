import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";
import { type RankData, readRanks } from "./RankData";

/** Enters a score on a leaderboard; gives the player's place and the first entries. */
export class Rank_Submit_Req extends TokenReq<"ranksubmit" | "duel_enter", [rankNum: number, rankList: RankData[]]> {
    constructor() {
        super("ranksubmit", true);
    }

    /** `isOver`: the score replaces a better one too. */
    send(index: number, score: number, isOver: boolean, pageNum: number, extra: unknown[] | null): void {
        this.post({ index, score, isOver: isOver ? 1 : 0, pageNum, extra: JSON.stringify(extra) }, true);
    }

    override decodeData({ content }: ReplyTo<"ranksubmit" | "duel_enter">): void {
        this.finish(content.rankNum, readRanks(content.arr));
    }
}
