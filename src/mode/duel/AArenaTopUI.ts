/*
 * Lays out the clock between two health bars, which the subclass creates and passes in. The text
 * of the clock is rewritten only when the whole second changes.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Digits } from "../../engine/Digits";
import type { AArenaBar } from "./AArenaBar";

export abstract class AArenaTopUI extends LayoutEUI {
    declare readonly txtTime: Digits;
    private shown = -1;

    /** Takes the health bars of both sides. */
    constructor(
        skin: string,
        readonly friendBar: AArenaBar,
        readonly enemyBar: AArenaBar,
    ) {
        super(skin);
        // Pointer events pass through this layout and its children.
        this.eventMode = "none";
        friendBar.position.set(10, 2);
        enemyBar.position.set(530, 2);
        this.addChild(friendBar, enemyBar);
    }

    showTime(seconds: number): void {
        // 44.9 and 44.1 both become 44, so calls within one second leave the text alone.
        const whole = Math.trunc(seconds);
        if (whole === this.shown) return;
        this.shown = whole;
        this.txtTime.text = TxtUtils.convertTimeMS(whole);
    }
}
