import { Lang } from "../../../config/Lang";
import type { ReplyTo } from "../../api/Api";
import { NetText } from "../../NetText";
import { TokenReq } from "../../TokenReq";
import { RankData } from "./RankData";

/** Finds an opponent near the player's place: in the bird arena (3) or on the solo ladder (8). */
export class Rank_Get_Opponent_Req extends TokenReq<"rank_get_opponent", [opponent: RankData]> {
    constructor() {
        super("rank_get_opponent", true);
    }

    send(index: number, rankNum: number): void {
        this.post({ index, rankNum }, false, 3, Lang.load(NetText.SEARCHING_OPPONENT));
    }

    override decodeData({ content }: ReplyTo<"rank_get_opponent">): void {
        this.finish(new RankData(0, content));
    }
}
