/*
 * Gives the shared segment reward row the layout of the solo ladder.
 */
import { SegmentRewardItem } from "../segment/SegmentRewardItem";

export class SoloRewardItem extends SegmentRewardItem {
    constructor() {
        super("SOLO_REWARD_ITEM");
    }
}
