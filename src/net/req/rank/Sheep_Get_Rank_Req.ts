/*
 * Fetches a ranking and replaces the list in SheepProxy. The request finishes only after the list
 * is stored and the 60-second timer runs, so callers find both ready.
 */
import { SheepProxy } from "../../../model/boss/SheepProxy";
import type { ReplyTo } from "../../api/Api";
import { TimeProxy } from "../../clock/TimeProxy";
import { TokenReq } from "../../TokenReq";
import { RankSheepData } from "./RankSheepData";

const FRESH_SECONDS = 60;

export class Sheep_Get_Rank_Req extends TokenReq<"sheep_get_rank", []> {
    constructor() {
        super("sheep_get_rank", true);
    }

    send(): void {
        this.post("");
    }

    override decodeData({ content }: ReplyTo<"sheep_get_rank">): void {
        // Ranks follow the order of the reply: index 0 becomes rank 1.
        SheepProxy.instance.rankList = content.map((record, i) => new RankSheepData(i + 1, record));
        TimeProxy.instance.sheep.start(FRESH_SECONDS);
        this.finish();
    }
}
