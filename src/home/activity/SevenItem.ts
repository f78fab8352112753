import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { SevenVO } from "../../model/task/SevenVO";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** A goal and how far it is reached. */
export class SevenItem extends AScrollItem<SevenVO> {
    declare readonly txtStatus: Label;
    declare readonly txtBar: Label;
    declare readonly imgBar: Image;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    private readonly rewards = new RewardGroup(3, 284, 9, 74, 0.78, false, this);

    constructor() {
        super("SEVEN_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, curAmount, canGet, hasGet }: SevenVO): void {
        const { des, total, rewardArr } = baseInfo;
        this.txtStatus.text = des;
        this.txtBar.text = `${curAmount}/${total}`;
        this.imgBar.scale.x = Math.min(1, curAmount / total);
        this.rewards.show(rewardArr);
        this.btnGet.visible = canGet;
        this.imgTip.visible = !canGet;
        this.imgTip.source = hasGet ? "IMG_TIP_FINISH_png" : "IMG_TIP_PROCESS_png";
    }
}
