/*
 * Shows a unit's health as a bar. initWidth and initBarSkin fit it to the unit's size and camp;
 * after that changeHP sets the fill, makes the bar visible and starts the timer that ends in hide.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FixTimer } from "../../core/timer/FixTimer";
import type { Image } from "../../engine/Image";

/**
 * Seconds.
 */
const SHOWN = 1.5;

/** The health over a unit's head, seen for a moment after each change. */
export class HeadBar extends LayoutEUI {
    declare readonly imgHp: Image;
    /** The unit's view steps it. */
    readonly timer = new FixTimer();

    constructor() {
        super("HEAD_BAR", false, 0, 6);
        this.eventMode = "none";
        this.visible = false;
    }

    /**
     * A view 60 wide gives a bar of 80 with its pivot at 40, so it stays centred, and a fill of
     * 78.
     */
    initWidth(viewWidth: number): void {
        this.width = Math.floor(viewWidth + 20);
        this.pivot.x = this.width / 2;
        this.imgHp.width = this.width - 2;
    }

    initBarSkin(camp: number): void {
        this.imgHp.source = camp <= 0 ? "BATTLE_BAR_GREEN_png" : "BATTLE_BAR_RED_png";
    }

    changeHP(share: number): void {
        this.imgHp.scale.x = share;
        this.visible = true;
        this.timer.start(SHOWN, this.hide, this);
    }

    hide(): void {
        this.visible = false;
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
