import { TweenPanel } from "../../core/panel/TweenPanel";
import { forget, single } from "../../engine/single";
import type { RewardVO } from "../../model/good/RewardVO";
import { RewardGetUI } from "./RewardGetUI";

/** Shows what the player has won. */
export class RewardGetFrame extends TweenPanel<RewardGetUI> {
    protected override readonly view = RewardGetUI;
    static get instance(): RewardGetFrame {
        return single(RewardGetFrame);
    }

    private _func: (() => void) | null = null;

    constructor() {
        super(true, 0.5);
        this.sound_show = "AUDIO_REWARD_BIG";
        this.sound_close = null;
    }

    create(rewards: readonly RewardVO[], callback: (() => void) | null = null, owner: unknown = null, title = "SEQ_REWARD_TITLE"): void {
        this._func = callback?.bind(owner) ?? null;
        this.show();
        this._ui.initilize(rewards, title);
    }

    override onMask(): void {
        this._func?.();
        this.destroy();
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        this._func = null;
        forget(RewardGetFrame);
    }
}
