import type { Board } from "../config/ids/Board";
import { ask } from "../net/ask";
import { Rank_Submit_Req } from "../net/req/rank/Rank_Submit_Req";
import type { RankData } from "../net/req/rank/RankData";

/** Sends the lord's score to a leaderboard; gives his place and the first entries, null without an answer. */
export async function submitRank(
    board: Board,
    score: number,
    isOver: boolean,
    pageNum: number,
    extra: unknown[] | null,
    request = new Rank_Submit_Req(),
): Promise<{ rankNum: number; rankList: RankData[] } | null> {
    const answer = await ask(request, board, score, isOver, pageNum, extra);
    return answer && { rankNum: answer[0], rankList: answer[1] };
}
