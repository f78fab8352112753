/*
 * Locks the layers, colours the screen and leaves the opening animation to the view, whose
 * `startTween` must run its callback at the end, or `showTweenEnd` is never reached.
 */
import { Layers } from "../core/Layers";
import { TweenPanel } from "../core/panel/TweenPanel";
import { Ink } from "../engine/inks";
import { EffectManager } from "../ui/effects/EffectManager";
import type { AVictoryUI } from "./AVictoryUI";

/** Celebrates a victory and shows what it has brought. */
export abstract class AVictoryPanel<View extends AVictoryUI = AVictoryUI> extends TweenPanel<View> {
    constructor() {
        super(true, 0.75);
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_WIN_TWEEN";
    }

    override showTween(): void {
        Layers.setLock(true, this);
        EffectManager.addScreenColor(Ink.plain, 500);
        this._ui.startTween(() => this.showTweenEnd());
    }
}
