import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import type { RewardVO } from "../../model/good/RewardVO";
import { WinRewardUI } from "./WinRewardUI";

/** A victory with its spoils. */
export class WinRewardPanel extends BasePanel<WinRewardUI> {
    protected override readonly view = WinRewardUI;

    constructor(
        private callback: (() => void) | null,
        private readonly owner: unknown = null,
    ) {
        super(true, 0.75);
        this.sound_show = "AUDIO_MODE";
    }

    initilize(rewards: readonly RewardVO[]): void {
        this.show();
        this._ui.initilize(rewards);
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
