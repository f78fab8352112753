import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { DuelBoxVO } from "../../model/duel/DuelBoxVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { DuelText } from "./DuelText";

/** A chest and the wins that open it. */
export class DuelBoxItem extends AScrollItem<DuelBoxVO> {
    declare readonly txtNeed: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    private readonly rewards = new RewardGroup(3, 102, 10, 68, 0.75, false, this);

    constructor() {
        super("DUEL_BOX_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, hasGet, canGet }: DuelBoxVO): void {
        this.txtNeed.text = Lang.load(DuelText.BOX_WINS, null, baseInfo.id);
        this.rewards.show(baseInfo.rewardArr);
        this.btnGet.visible = !hasGet && canGet;
        this.imgTip.visible = !this.btnGet.visible;
        this.imgTip.source = hasGet ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
