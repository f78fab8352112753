import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { FarwarRewardVO } from "../../model/union/FarwarRewardVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { FarwarText } from "./FarwarText";

/** What the guild's won stages bring to each member. */
export class FarwarRewardItem extends AScrollItem<FarwarRewardVO> {
    declare readonly txtNeed: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    private readonly rewards = new RewardGroup(3, 102, 10, 68, 0.75, false, this);

    constructor() {
        super("UNION_FARWAR_REWARD_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo: { needNum, rewardArr }, canGet, hasGet }: FarwarRewardVO): void {
        this.txtNeed.text = Lang.load(FarwarText.REWARD_STAGES, null, needNum);
        this.rewards.show(rewardArr);
        this.btnGet.visible = canGet;
        this.imgTip.visible = !canGet;
        this.imgTip.source = hasGet ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
