/*
 * Announces one row and runs a callback on closing. The caller passes the callback with its owner
 * to the constructor and then calls initilize, which shows the window before it fills in the row.
 */
import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import { UnlockShowUI } from "./UnlockShowUI";

/** Announces a feature that has just opened. */
export class UnlockShowPanel extends TweenPanel<UnlockShowUI> {
    protected override readonly view = UnlockShowUI;
    private readonly _func: () => void;

    constructor(callback: () => void, owner: unknown) {
        super();
        // Bound once, so close can call it without knowing the owner.
        this._func = callback.bind(owner);
        this.sound_show = "AUDIO_REWARD_FUNC";
        this.sound_close = null;
    }

    initilize(row: UnlockInforVO): void {
        this.show();
        EffectManager.addScreenColor(Ink.plain, 300);
        this._ui.initilize(row);
    }

    override close(): void {
        super.close();
        // Runs once for each call of close, as soon as the inherited close has returned.
        this._func();
    }
}
