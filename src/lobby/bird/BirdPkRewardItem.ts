/*
 * Gives the shared segment reward row the arena's layout.
 */
import { SegmentRewardItem } from "../segment/SegmentRewardItem";

export class BirdPkRewardItem extends SegmentRewardItem {
    constructor() {
        super("BIRDPK_REWARD_ITEM");
    }
}
