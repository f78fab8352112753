/*
 * Shows the rewards of a victory in a group that fades in. The word of victory is started from
 * `initilize` and not from the constructor, so it begins together with the rewards.
 */
import type { Button } from "../../engine/Button";
import { Tween } from "../../engine/Tween";
import type { RewardVO } from "../../model/good/RewardVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { AWinUI } from "./AWinUI";

const CELLS = 8;

export class WinRewardUI extends AWinUI {
    declare readonly btnClose: Button;
    private readonly rewards: RewardGroup;

    constructor() {
        super("WIN_REWARD_UI");
        this.rewards = new RewardGroup(CELLS, 0, 368, 100, 1, true, this);
        this.initBtnTouch([this.btnClose]);
    }

    initilize(rewards: readonly RewardVO[]): void {
        this.rewards.show(rewards);
        this.rewards.alpha = 0;
        // Stays hidden for 200, then fades in over 250, so the rewards are fully visible at 450.
        Tween.get(this.rewards).wait(200).to({ alpha: 1 }, 250);
        this.showWord();
    }
}
