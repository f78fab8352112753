/*
 * Shows one column of the stance and whether it is chosen. The index given at construction picks
 * the entry in the lord's stance, and that entry picks the troop name: with a stance of 2, 0, 1, 3
 * the column 0 shows name 2.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { LordProxy } from "../../model/lord/LordProxy";

const YELLOW = 0xffff00;

/** A column of the player's side and who stands in it; index 0 is the rearmost. */
export class DuelStanceItem extends LayoutEUI {
    declare readonly txtName: Label;

    constructor(readonly index: number) {
        super("DUEL_STANCE_ITEM");
        this.eventMode = "static";
        tapOnce(this);
    }

    refresh(): void {
        this.showGroup(LordProxy.instance.duelStance);
        // DuelUI relies on this to drop the mark after a swap.
        this.isChoose = false;
    }

    protected showGroup(stance: readonly number[]): void {
        this.txtName.text = Lang.DUEL_ARMY_TYPE[stance[this.index]];
    }

    get isChoose(): boolean {
        // No separate flag exists: the glow is the record, so any other filter on this item would
        // count as chosen.
        return !!this.filters?.length;
    }
    set isChoose(on: boolean) {
        this.filters = on ? [FilterUtils.newGlowFilter(YELLOW)] : [];
        this.txtName.textColor = on ? Ink.accent : Ink.plain;
    }
}
