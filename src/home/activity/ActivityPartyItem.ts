import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { PartyVO } from "../../model/activity/PartyVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { ActivityText } from "./ActivityText";

/** The day, from 1, on which a pack is bought. */
export interface PartyDay {
    pack: PartyVO;
    day: number;
}

/** What one more day of the pack brings. */
export class ActivityPartyItem extends AScrollItem<PartyDay> {
    declare readonly txtNeed: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    private readonly rewards = new RewardGroup(2, 108, 7, 74, 0.76, false, this);

    constructor() {
        super("ACTIVITY_PARTY_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ pack, day }: PartyDay): void {
        const taken = pack.isDayGet(day);
        this.txtNeed.text = Lang.load(ActivityText.PARTY_DAY, null, day);
        this.rewards.show(pack.baseInfo.getReward(day - 1));
        this.btnGet.visible = !taken && pack.canDayGet(day);
        this.imgTip.visible = !this.btnGet.visible;
        this.imgTip.source = taken ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
