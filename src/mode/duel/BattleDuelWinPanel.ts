/*
 * Shows a won duel with its own sound, then passes the title, the gained score and the rewards to
 * the layout.
 */
import type { RewardVO } from "../../model/good/RewardVO";
import { AResultPanel } from "./AResultPanel";
import { BattleDuelWinUI } from "./BattleDuelWinUI";

export class BattleDuelWinPanel extends AResultPanel<BattleDuelWinUI> {
    protected override readonly view = BattleDuelWinUI;
    override sound_show = "AUDIO_MODE";

    initilize(title: string, gain: number, rewards: readonly RewardVO[]): void {
        this.show();
        this._ui.initilize(title, gain, rewards);
    }
}
