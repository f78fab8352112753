/*
 * Fills one enemy's icon, name and warning from its row in the role table and its own reduction
 * values. Heroes stand out by full size and another name colour.
 */
import type { ArgData } from "../../config/ArgData";
import { Unit } from "../../config/ids/Role";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";

/**
 * The reduction from which an enemy gets a warning label; 35 itself counts.
 */
const HARD = 35;

/** One of the enemies that wait. */
export class MissionEnemyItem extends LayoutEUI {
    declare readonly groupIcon: Box;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtTip0: Label;
    declare readonly txtTip1: Label;

    constructor() {
        super("MISSION_ENEMY_ITEM");
    }

    initData(enemy: ArgData): void {
        const role = row("role", enemy.id);
        const general = role.type === Unit.HERO;
        this.imgIcon.source = role.icon;
        this.txtName.text = role.name;
        this.txtName.textColor = general ? Ink.lack : Ink.plain;
        this.groupIcon.scale.set(general ? 1 : 0.8);
        this.txtTip0.visible = enemy.reducePhy >= HARD;
        // At most one label shows, and the physical one goes first: with reducePhy 40 and
        // reduceMag 50, txtTip1 stays hidden.
        this.txtTip1.visible = !this.txtTip0.visible && enemy.reduceMag >= HARD;
    }
}
