/*
 * Shows one chest with its price in points, its contents as a tip and its button. The constructor
 * sets what stays the same, refresh() what changes with the points and the claim. A press is
 * passed on to the parent layout with the item itself as data, so that the panel can claim vo and
 * then refresh just this chest.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { DailyBoxVO } from "../../model/task/DailyBoxVO";
import { StringTip } from "../../ui/tips/StringTip";
import { HomeText } from "../HomeText";

/** A chest for the points of the day; a finger on it shows what is inside. */
export class DailyBoxItem extends LayoutEUI {
    declare readonly imgBox: Image;
    declare readonly txtNeed: Label;
    declare readonly imgGet: Image;
    declare readonly btnGet: Button;

    constructor(
        readonly vo: DailyBoxVO,
        index: number,
    ) {
        super("DAILY_BOX_ITEM");
        const { need, rewardArr } = vo.baseInfo;
        // The index chooses the picture: 0 gives IMG_WORK_DAILY_BOX0_png.
        this.imgBox.source = `IMG_WORK_DAILY_BOX${index}_png`;
        this.txtNeed.text = need + Lang.load(HomeText.SCORE);
        StringTip.create(this.imgBox, `${Lang.load(CommonText.INSIDE)}\n${RewardUtils.concatName(rewardArr)}`);
        this.initBtnTouch([this.btnGet]);
    }

    refresh(): void {
        const { hasGet, canGet } = this.vo;
        this.imgGet.visible = hasGet;
        this.btnGet.visible = !hasGet;
        // A chest not yet earned keeps its button, but disabled.
        this.btnGet.enabled = canGet;
        this.txtNeed.textColor = canGet ? Ink.good : Ink.plain;
    }

    protected override onDown(): void {
        // btnGet is the only button registered here, so the press needs no check of its source.
        // The item must have been added to a layout by then.
        EventManager.dispatchPanelEvent(this.parent as LayoutEUI, "btnGet", this);
    }
}
