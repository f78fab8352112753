/*
 * Extends the arena's defeat layout with a group of rewards, filled right after the lost score has
 * been set and its fade started.
 */
import type { RewardVO } from "../../model/good/RewardVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { ALoseUI } from "./ALoseUI";

export class BattleDuelLoseUI extends ALoseUI {
    private readonly rewards = new RewardGroup(3, 480, 368, 100, 1, true, this);

    constructor() {
        super("BATTLE_DUEL_LOSE_UI");
    }

    initilize(loss: number, rewards: readonly RewardVO[]): void {
        this.showLoss(loss);
        this.rewards.show(rewards);
    }
}
