/*
 * Draws one day's row of a pack: the day it needs, its rewards and its claim state. It keeps no
 * state of its own and asks the pack afresh whenever data is shown.
 */
import { Lang } from "../../config/Lang";
import type { Label } from "../../engine/Label";
import type { PartyVO } from "../../model/activity/PartyVO";
import { AClaimItem } from "../../ui/items/AClaimItem";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { ActivityText } from "./ActivityText";

/** The day, from 1, on which a pack is bought. */
export interface PartyDay {
    pack: PartyVO;
    day: number;
}

/** What one more day of the pack brings. */
export class ActivityPartyItem extends AClaimItem<PartyDay> {
    declare readonly txtNeed: Label;
    private readonly rewards = new RewardGroup(2, 108, 7, 74, 0.76, false, this);

    constructor() {
        super("ACTIVITY_PARTY_ITEM");
        this.rewards.isHide = true;
    }

    protected override showData({ pack, day }: PartyDay): void {
        this.txtNeed.text = Lang.load(ActivityText.PARTY_DAY, null, day);
        // Rewards are counted from 0 but days from 1, so day 1 reads index 0 and day 7 index 6.
        this.rewards.show(pack.baseInfo.getReward(day - 1));
        this.showClaim({ canGet: pack.canDayGet(day), hasGet: pack.isDayGet(day) });
    }
}
