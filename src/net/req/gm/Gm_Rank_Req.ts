import type { Reply } from "../../BaseReq";
import { TokenReq } from "../../TokenReq";
import { type RankData, type RankRecord, readRanks } from "../rank/RankData";

export class Gm_Rank_Req extends TokenReq<[list: RankData[]]> {
    constructor() {
        super("gm_rank");
    }

    send(rankId: number): void {
        this.post(Number(rankId));
    }

    override decodeData({ content }: Reply<RankRecord[]>): void {
        this.finish(readRanks(content));
    }
}
