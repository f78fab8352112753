import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { forget, single } from "../../engine/single";
import { TipKuangUI } from "../tips/TipKuangUI";

/** A message that the player cannot close. */
export class LockFrame extends BasePanel<TipKuangUI> {
    protected override readonly view = TipKuangUI;
    protected override readonly outlives = true;
    static get instance(): LockFrame {
        return single(LockFrame);
    }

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

    protected override place(): void {
        this.addCenter(this._ui, Layers.topLayer, false);
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        forget(LockFrame);
    }
}
