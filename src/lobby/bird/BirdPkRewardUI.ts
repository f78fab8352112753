/*
 * Joins the shared reward list with the arena's layout and row class.
 */
import { SegmentRewardUI } from "../segment/SegmentRewardUI";
import { BirdPkRewardItem } from "./BirdPkRewardItem";

export class BirdPkRewardUI extends SegmentRewardUI {
    constructor() {
        super("BIRDPK_REWARD_UI", BirdPkRewardItem, 100);
    }
}
