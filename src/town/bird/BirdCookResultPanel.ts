/*
 * Turns birds into rewards and shows them in a window with a brief flash. cook does the whole
 * sequence: it cooks, saves, opens the window through initilize and announces the change.
 * BirdCookPanel and BirdDetailPanel both await it before they hide themselves.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import type { BirdVO } from "../../model/bird/BirdVO";
import { cookBirds } from "../../model/bird/keepBirds";
import type { RewardVO } from "../../model/good/RewardVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BirdCookResultUI } from "./BirdCookResultUI";

/** What came out of the pot. */
export class BirdCookResultPanel extends TweenPanel<BirdCookResultUI> {
    protected override readonly view = BirdCookResultUI;

    constructor() {
        super();
        this.sound_show = "AUDIO_REWARD_FUNC";
    }

    /** Saves before showing the rewards, so that reloading the page cannot change them. */
    async cook(birds: readonly BirdVO[]): Promise<void> {
        // This has to come before the save, so that the save holds the outcome of the cooking.
        const rewards = cookBirds(birds);
        await StoreProxy.instance.saveAwait();
        this.initilize(rewards);
        // Sent last, when the cooking is saved and the rewards are already on display.
        EventManager.dispatchEvent(EventName.REFRESH_BIRD);
    }

    initilize(rewards: readonly RewardVO[]): void {
        this.show();
        this._ui.rewards.show(rewards);
        EffectManager.addScreenColor(Ink.plain, 500);
    }
}
