/*
 * Gives the shared ranking row the arena's layout and looks up its segments in BirdPkProxy, with
 * null for an unknown id.
 */
import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { SegmentRankItem } from "../segment/SegmentRankItem";

export class BirdPkRankItem extends SegmentRankItem {
    constructor() {
        super("BIRDPK_RANK_ITEM");
    }

    protected segmentOf(id: number): SegmentInforVO | null {
        return BirdPkProxy.instance.getInfo(id);
    }
}
