import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { RewardGroup } from "../../core/ui/items/RewardGroup";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { MallDaypayVO } from "../../model/pay/MallDaypayVO";

/** A gift and the money that opens it. */
export class MallDaypayItem extends AScrollItem<MallDaypayVO> {
    declare readonly txtNeed: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    private readonly rewards = new RewardGroup(3, 150, 8, 74, 0.8, false, this);

    constructor() {
        super("MALL_DAYPAY_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, canGet, hasGet }: MallDaypayVO): void {
        this.txtNeed.text = Lang.load(562, null, baseInfo.needNum);
        this.txtNeed.textColor = canGet ? 0x99ff00 : 0xffffff;
        this.rewards.show(baseInfo.rewardArr);
        this.btnGet.visible = canGet && !hasGet;
        this.imgTip.visible = !this.btnGet.visible;
        this.imgTip.source = hasGet ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
