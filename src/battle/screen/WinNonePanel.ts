import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { WinNoneUI } from "./WinNoneUI";

/** A victory without spoils. */
export class WinNonePanel extends BasePanel<WinNoneUI> {
    protected override readonly view = WinNoneUI;

    constructor(
        protected callback: (() => void) | null,
        private readonly owner: unknown = null,
    ) {
        super(true, 0.75);
        this.sound_show = "AUDIO_MODE";
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.popLayer);
    }

    /** It stays until the battle is left, so that a way out that fails can be tried again. */
    override onPanel(): void {
        this.callback?.call(this.owner);
    }

    override destroy(): void {
        super.destroy();
        this.callback = null;
    }
}
