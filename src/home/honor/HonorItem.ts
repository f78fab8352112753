/*
 * Shows one achievement with its rewards and its state, or only a placeholder while it is secret.
 * `showData` sets visibility both ways on each call, so an item can be given another achievement
 * at any time.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HonorVO } from "../../model/task/HonorVO";
import { RewardGroup } from "../../ui/items/RewardGroup";

/** The tab whose achievements are hidden until they are reached. */
const SECRET = 4;

/** An achievement. */
export class HonorItem extends AScrollItem<HonorVO> {
    declare readonly txtHide: Label;
    declare readonly group: Box;
    declare readonly txtTitle: Label;
    declare readonly txtStatus: Label;
    declare readonly imgTip: Image;
    declare readonly btnGet: Button;
    private readonly rewards: RewardGroup;

    constructor() {
        super("HONOR_ITEM");
        this.rewards = new RewardGroup(2, 460, 10, 66, 0.75, false, this.group);
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnGet]);
    }

    protected override showData({ baseInfo, hasGet, canGet, isComplete, curAmount }: HonorVO): void {
        const secret = baseInfo.label === SECRET && !isComplete;
        this.txtHide.visible = secret;
        this.group.visible = !secret;
        // The hidden group keeps its former content; it is filled again before it is next shown.
        if (secret) return;
        this.rewards.show(baseInfo.rewardArr);
        this.txtTitle.text = baseInfo.name;
        // The progress, such as 3/10, is left out once the reward has been taken.
        this.txtStatus.text = hasGet
            ? baseInfo.des
            : `${baseInfo.des}\n${Lang.load(CommonText.PROGRESS, null, `${curAmount}/${baseInfo.total}`)}`;
        // Button and stamp exclude each other: a reward that can be taken shows the button,
        // otherwise the stamp tells taken from unfinished.
        this.btnGet.visible = canGet;
        this.imgTip.visible = !canGet;
        this.imgTip.source = hasGet ? "IMG_TIP_FINISH_png" : "IMG_TIP_UNDO_png";
    }
}
