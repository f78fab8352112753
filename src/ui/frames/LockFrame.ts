import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { forget, single } from "../../engine/single";
import { TipKuangUI } from "../tips/TipKuangUI";

/** A notice that only the game itself can take away. */
export class LockFrame extends BasePanel {
    static get instance(): LockFrame {
        return single(LockFrame);
    }

    private _ui!: TipKuangUI;

    constructor() {
        super(true, 1);
    }

    create(text: string, pause = true): void {
        this.show();
        this._ui.txt.text = text;
        if (pause) this.pauseGame();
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
        forget(LockFrame);
    }
}
