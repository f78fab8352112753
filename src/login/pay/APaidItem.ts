import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { RewardVO } from "../../model/good/RewardVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { MallText } from "./MallText";

interface Paid {
    baseInfo: { needNum: number; rewardArr: readonly RewardVO[] };
    canGet: boolean;
    hasGet: boolean;
}

/** Rewards for having paid a certain sum. */
export abstract class APaidItem<T extends Paid> extends AScrollItem<T> {
    declare readonly txtNeed: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    private readonly rewards: RewardGroup;

    constructor(skin: string, count: number, y: number, gap: number, scale: number) {
        super(skin);
        this.rewards = new RewardGroup(count, 150, y, gap, scale, false, this);
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, canGet, hasGet }: T): void {
        this.txtNeed.text = Lang.load(MallText.PAID_SUM, null, baseInfo.needNum);
        this.txtNeed.textColor = canGet ? Ink.good : Ink.plain;
        this.rewards.show(baseInfo.rewardArr);
        this.btnGet.visible = canGet && !hasGet;
        this.imgTip.visible = !this.btnGet.visible;
        this.imgTip.source = hasGet ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
