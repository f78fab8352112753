import { SheepProxy } from "../../../model/boss/SheepProxy";
import type { Reply } from "../../BaseReq";
import { TimeProxy } from "../../clock/TimeProxy";
import { TokenReq } from "../../TokenReq";
import type { RankRecord } from "./RankData";
import { RankSheepData } from "./RankSheepData";

const FRESH_SECONDS = 60;

export class Sheep_Get_Rank_Req extends TokenReq<[]> {
    constructor() {
        super("sheep_get_rank", true);
    }

    send(): void {
        this.post();
    }

    override decodeData({ content }: Reply<Pick<RankRecord, "value" | "score">[]>): void {
        SheepProxy.instance.rankList = content.map((record, i) => new RankSheepData(i + 1, record));
        TimeProxy.instance.sheep.start(FRESH_SECONDS);
        this.finish();
    }
}
