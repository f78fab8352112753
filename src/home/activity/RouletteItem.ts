/*
 * Shows one prize of the wheel. The constructor fills in frame, icon, amount and tip data once
 * from the slot, while refresh() brings the changing part in line with the slot's hasGet. The slot
 * is kept by reference, so refresh() has to run again after a prize is won.
 */
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { RouletteVO } from "../../model/activity/RouletteVO";
import { BaseTipItem } from "../../ui/items/BaseTipItem";

/** A prize of the wheel. */
export class RouletteItem extends BaseTipItem {
    declare readonly group: Box;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    declare readonly imgTick: Image;

    constructor(private readonly slot: RouletteVO) {
        super("ROULETTE_ITEM");
        const { baseInfo, amount } = slot.rewardVO;
        this._tipData = baseInfo;
        this.imgKuang.source = baseInfo.iconKuang;
        this.imgIcon.source = baseInfo.icon;
        this.txtNum.text = `×${TxtUtils.convertWAN(amount)}`;
    }

    refresh(): void {
        // Tick and grey look follow the same flag, so they come and go together.
        this.imgTick.visible = this.slot.hasGet;
        FilterUtils.gray(this.group, this.slot.hasGet);
    }
}
