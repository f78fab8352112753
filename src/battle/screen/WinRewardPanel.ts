/*
 * Shows the victory panel first and then passes the rewards to its view, which fades them in.
 */
import type { RewardVO } from "../../model/good/RewardVO";
import { AWinPanel } from "./AWinPanel";
import { WinRewardUI } from "./WinRewardUI";

/** A victory with its spoils. */
export class WinRewardPanel extends AWinPanel<WinRewardUI> {
    protected override readonly view = WinRewardUI;

    initilize(rewards: readonly RewardVO[]): void {
        this.show();
        this._ui.initilize(rewards);
    }
}
