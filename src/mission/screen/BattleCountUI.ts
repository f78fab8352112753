/*
 * Draws the countdown as a number clip in a group that shrinks into place, with a red image that
 * pulses until it is told to stop. The owner calls initilize at each opening, moves the clip
 * itself and calls removeTween when it closes.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import { MovieClip } from "../../engine/MovieClip";
import { Tween } from "../../engine/Tween";

export class BattleCountUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly imgRed: Image;
    /** The seconds left, one clip frame for each. */
    readonly mc = new MovieClip(AssetDict.getAni("SEQ_MATH_COUNT"));

    constructor() {
        super("BATTLE_COUNT_UI", true);
        // Taps pass through to what lies beneath, so the player can still act during the
        // countdown.
        this.eventMode = "none";
        this.mc.position.set(127, 32);
        this.group.addChild(this.mc);
    }

    initilize(): void {
        // Old tweens go first, so a second opening does not run two pulses on the same image.
        this.removeTween();
        this.mc.showFrame(10);
        this.imgRed.alpha = 0;
        // One pulse takes 1.6 seconds and repeats without end; only removeTween stops it.
        Tween.get(this.imgRed, { loop: true }).to({ alpha: 1 }, 800).to({ alpha: 0 }, 800);
        this.group.scale.set(1.2);
        Tween.get(this.group).to({ scale: 1 }, 500, Ease.quadOut);
    }

    removeTween(): void {
        Tween.removeTweens(this.imgRed);
        Tween.removeTweens(this.group);
    }
}
