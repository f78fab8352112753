/*
 * Shows a message and, by default, pauses the game until dispose() is called. No tap is handled
 * here, so whoever calls create() must also see to dispose().
 */
import { forget, single } from "../../../engine/single";
import { GameCore } from "../../GameCore";
import { Layers } from "../../Layers";
import { BasePanel } from "../../panel/BasePanel";
import { TipKuangUI } from "../tips/TipKuangUI";

/** A notice that only the game itself can take away. */
export class LockFrame extends BasePanel {
    static get instance(): LockFrame {
        return single(LockFrame);
    }

    private _ui!: TipKuangUI;
    private _pause = false;

    constructor() {
        super(true, 1);
    }

    create(text: string, pause = true): void {
        this.show();
        // The label belongs to the box that layout() builds, so show() must come first.
        this._ui.txt.text = text;
        if (!pause) return;
        this._pause = true;
        GameCore.instance.pauseInside();
    }

    static dispose(): void {
        LockFrame.instance.destroy();
    }

    override layout(): void {
        super.layout();
        this._ui = new TipKuangUI();
        this.addCenter(this._ui, Layers.topLayer, false);
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        // A notice created with pause false leaves the game's state alone.
        if (this._pause) GameCore.instance.resumeInside();
        this._pause = false;
        forget(LockFrame);
    }
}
