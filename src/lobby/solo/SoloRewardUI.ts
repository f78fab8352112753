/*
 * Fills the shared list of segment rewards with the solo ladder's rows.
 */
import { SegmentRewardUI } from "../segment/SegmentRewardUI";
import { SoloRewardItem } from "./SoloRewardItem";

export class SoloRewardUI extends SegmentRewardUI {
    constructor() {
        super("SOLO_REWARD_UI", SoloRewardItem, 120);
    }
}
