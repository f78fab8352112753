/*
 * Stacks the order rows and fits the frame around those in use. The nine rows are created once and
 * reused: initilize resets them, hands the living heroes to the rows after the groups and hides
 * the rest. The positions come last, because the height depends on which rows are visible.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { BattleOrderItem } from "./BattleOrderItem";

const ROW = 44;
/**
 * Both the index of the first hero row and the type of all hero rows, so rows 4 to 8 are created
 * with type 4.
 */
const HERO = 4;
/** Width of the frame around the background. */
const EDGE = 24;

export class BattleOrderUI extends LayoutEUI {
    declare readonly groupItem: Box;
    declare readonly imgBG: Image;
    declare readonly imgFrame: Image;
    declare readonly groupTitle: Box;
    declare readonly btnClose: Button;
    /** Four groups, then up to five heroes. */
    private readonly rows = Array.from({ length: 9 }, (_, i) => new BattleOrderItem(Math.min(i, HERO)));

    constructor() {
        super("BATTLE_ORDER_UI");
        for (const row of this.rows) this.groupItem.addChild(row);
        this.initBtnTouch([this.btnClose]);
    }

    initilize(heroes: readonly BaseRole[]): void {
        // The dead are dropped before rows are assigned, so the living move up without a gap.
        // Heroes beyond the fifth get no row.
        const alive = heroes.filter(hero => !hero.isDead);
        this.rows.forEach((row, i) => {
            row.initilize();
            if (i < HERO) return;
            const hero = alive[i - HERO] ?? null;
            row.visible = hero !== null;
            row.setRole(hero);
        });
        this.refreshPos();
    }

    refreshPos(): void {
        const { groupItem, groupTitle, imgBG, imgFrame, btnClose } = this;
        this.rows.forEach((row, i) => {
            row.y = ROW * i;
        });
        // Six visible rows make a height of 264: the rows start at 138, the background at 123 with
        // height 294, and the frame at 99 with height 348.
        const height = ROW * this.rows.filter(row => row.visible).length;
        groupItem.y = 270 - height / 2;
        imgBG.y = groupItem.y - 15;
        imgBG.height = height + 30;
        imgFrame.y = imgBG.y - EDGE;
        imgFrame.height = imgBG.height + 2 * EDGE + 6;
        groupTitle.y = imgFrame.y - 14;
        btnClose.y = imgFrame.y - 6;
    }
}
