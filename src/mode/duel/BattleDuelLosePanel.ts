/*
 * Puts a lost duel on the screen: the panel is shown first, then its layout receives the loss and
 * the rewards.
 */
import type { RewardVO } from "../../model/good/RewardVO";
import { AResultPanel } from "./AResultPanel";
import { BattleDuelLoseUI } from "./BattleDuelLoseUI";

export class BattleDuelLosePanel extends AResultPanel<BattleDuelLoseUI> {
    protected override readonly view = BattleDuelLoseUI;

    initilize(loss: number, rewards: RewardVO[]): void {
        this.show();
        this._ui.initilize(loss, rewards);
    }
}
