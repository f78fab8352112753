import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import type { RewardVO } from "../../model/good/RewardVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BirdCookResultUI } from "./BirdCookResultUI";

/** What came out of the pot. */
export class BirdCookResultPanel extends TweenPanel<BirdCookResultUI> {
    protected override readonly view = BirdCookResultUI;

    constructor() {
        super();
        this.sound_show = "AUDIO_REWARD_FUNC";
    }

    initilize(rewards: readonly RewardVO[]): void {
        this.show();
        this._ui.rewards.show(rewards);
        EffectManager.addScreenColor(Ink.plain, 500);
    }
}
