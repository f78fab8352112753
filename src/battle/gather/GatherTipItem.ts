/*
 * Shows a gathered amount that rises and fades, then marks itself as finished. GatherManager
 * places it, calls initilize, steps it and returns it to a pool, so initilize has to restore
 * whatever the last use changed.
 */
import { GameCore } from "../../core/GameCore";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Digits } from "../../engine/Digits";
import type { Image } from "../../engine/Image";
import { Ink, shadeOf } from "../../engine/inks";

/** How far it rises, and how far in a second. */
const RISE = 80;
/**
 * The rise of 80 takes about 0.67 seconds, in which the opacity falls from 1 to about 0.2.
 */
const SPEED = 120;

/** What a gatherer took, as a number that rises over the place. */
export class GatherTipItem extends LayoutEUI {
    /**
     * `declare` creates no field here, so what the base constructor assigns is not overwritten.
     */
    declare readonly imgIcon: Image;
    declare readonly txtNum: Digits;
    kill = false;
    private top = 0;

    constructor() {
        super("GATHER_TIP_ITEM", false, 30, 18, false);
        this.eventMode = "none";
    }

    initilize(isWood: boolean, value: number): void {
        this.imgIcon.source = isWood ? "ICON_WOOD_png" : "ICON_MINE_png";
        // Zero counts as a gain and reads "+0"; a negative value brings its own sign.
        this.txtNum.text = value >= 0 ? `+${value}` : `${value}`;
        this.txtNum.tint = shadeOf(value >= 0 ? Ink.good : Ink.lack, "pure");
        // Depends on the current `y`, so the position must be set beforehand.
        this.top = this.y - RISE;
        this.visible = true;
        this.alpha = 1;
    }

    update(): void {
        this.y -= SPEED * GameCore.DELTA;
        this.alpha = Math.max(0, this.alpha - 1.2 * GameCore.DELTA);
        if (this.y <= this.top) this.kill = true;
    }

    recyle(): void {
        this.kill = false;
        this.visible = false;
        this.position.set(-9999, -9999);
    }
}
