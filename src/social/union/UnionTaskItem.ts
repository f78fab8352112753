import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { UnionTaskVO } from "../../model/union/UnionTaskVO";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** A task of the day and what it brings. */
export class UnionTaskItem extends AScrollItem<UnionTaskVO> {
    declare readonly txtStatus: Label;
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    private readonly rewards = new RewardGroup(3, 378, 10, 70, 0.75, false, this);

    constructor() {
        super("UNION_TASK_ITEM");
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo: { des, total, rewardArr }, amount, canGet, hasGet }: UnionTaskVO): void {
        this.txtStatus.text = `${des}\n${Lang.load(CommonText.PROGRESS, null, `${amount.v}/${total}`)}`;
        this.rewards.show(rewardArr);
        this.btnGet.visible = canGet;
        this.imgTip.visible = !canGet;
        this.imgTip.source = hasGet ? "IMG_TIP_GET_png" : "IMG_TIP_PROCESS_png";
    }
}
