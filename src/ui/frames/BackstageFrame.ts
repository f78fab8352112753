import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { forget, single } from "../../engine/single";
import { BackStageUI } from "./BackStageUI";

/** Pauses the game until the player taps to continue. */
export class BackstageFrame extends BasePanel<BackStageUI> {
    static get instance(): BackstageFrame {
        return single(BackstageFrame);
    }

    protected override readonly view = BackStageUI;
    private _func: (() => void) | null = null;

    create(callback: (() => void) | null = null, owner: unknown = null): void {
        this._func = callback?.bind(owner) ?? null;
        this.show();
        this.pauseGame();
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.topLayer);
    }

    override onPanel(): void {
        this._func?.();
        this.destroy();
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        this._func = null;
        forget(BackstageFrame);
    }
}
