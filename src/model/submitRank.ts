/** Sends the lord's score to a leaderboard; gives his place and the first entries. */
export function submitRank(
    board: number,
    score: number,
    isOver: boolean,
    pageNum: number,
    extra: unknown[] | null,
    request = new Rank_Submit_Req(),
): Promise<{ rankNum: number; rankList: RankData[] }> {
    return new Promise(done => {
        request.initCallback((rankNum: number, rankList: RankData[]) => done({ rankNum, rankList }), null);
        request.send(board, score, isOver, pageNum, extra);
    });
}
