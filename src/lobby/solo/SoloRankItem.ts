/*
 * Shows a row of the solo ladder by giving the shared segment row its layout and its source of
 * segments.
 */
import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { SoloProxy } from "../../model/duel/SoloProxy";
import { SegmentRankItem } from "../segment/SegmentRankItem";

/** A lord on the ladder. */
export class SoloRankItem extends SegmentRankItem {
    constructor() {
        super("SOLO_RANK_ITEM");
        // Pixi sends pointer events only to interactive objects, and SoloUI listens for taps on
        // the rows.
        this.eventMode = "static";
    }

    protected segmentOf(id: number): SegmentInforVO | null {
        return SoloProxy.instance.getInfo(id);
    }
}
