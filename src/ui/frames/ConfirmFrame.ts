import { Layers } from "../../core/Layers";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { forget, single } from "../../engine/single";
import { ConfirmUI } from "./ConfirmUI";

/** A message with one button. */
export class ConfirmFrame extends TweenPanel<ConfirmUI> {
    protected override readonly view = ConfirmUI;
    static get instance(): ConfirmFrame {
        return single(ConfirmFrame);
    }

    private _func: (() => void) | null = null;
    private _auto = true;

    constructor() {
        super();
        this.open_mask_touch = false;
        this.sound_close = null;
    }

    /** Without `auto` it stays open after the tap on its button; the caller has to destroy it. */
    create(
        html: string,
        callback: (() => void) | null = null,
        owner: unknown = null,
        pause = false,
        sound: string | null = "AUDIO_ERROR",
        auto = true,
        alpha = 0.75,
    ): void {
        this._func = callback?.bind(owner) ?? null;
        this._auto = auto;
        this._alpha = alpha;
        this.sound_show = sound;
        this.show();
        this._ui.txtInfor.textFlow = html;
        if (pause) this.pauseGame();
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.topLayer);
    }

    override onPanel(): void {
        this._func?.();
        if (this._auto) this.destroy();
    }

    override onBack(): void {
        this.onPanel();
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        this._func = null;
        forget(ConfirmFrame);
    }
}
