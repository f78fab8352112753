/*
 * Shows one hero as a row of the choice list and blocks the row while he is not free. The status
 * number decides everything: 0 or less means free, and a positive one greys the row, stops its
 * touches and picks the text to show.
 */
import { Lang } from "../../config/Lang";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { BattleHeroStatus } from "../role/BattleHeroStatus";
import { AHeroChooseItem } from "./AHeroChooseItem";

const FALLEN = 2;

/** One of the player's heroes, and whether he can fight now. */
export class BattleChooseItem extends AHeroChooseItem<BattleHeroStatus> {
    declare readonly group: Box;
    declare readonly groupTip: Box;
    declare readonly txtTip: Label;

    constructor() {
        super("BATTLE_CHOOSE_ITEM");
    }

    protected override showData({ vo, isChoose, status }: BattleHeroStatus): void {
        this.showHero(vo);
        this.showTip(status.v);
        this.isChoose = isChoose;
    }

    showTip(status: number): void {
        const free = status <= 0;
        this.groupTip.visible = !free;
        FilterUtils.gray(this.group, !free);
        this.eventMode = free ? "static" : "none";
        // The old tip text may stay, since its group is hidden. Status 2, by contrast, goes on to
        // show entry 2 of the texts in the colour for lack.
        if (free) return;
        this.txtTip.text = Lang.BATTLE_HERO_STATUS[status];
        this.txtTip.textColor = status === FALLEN ? Ink.lack : Ink.accent;
    }
}
