import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { AResultPanel } from "./AResultPanel";
import { BattleDuelLoseUI } from "./BattleDuelLoseUI";

export class BattleDuelLosePanel extends AResultPanel<BattleDuelLoseUI> {
    protected override readonly view = BattleDuelLoseUI;
    /** Even the defeated take something home. */
    initilize(loss: number, rewards: RewardVO[]): void {
        RewardUtils.addMulti(rewards, false);
        this.show();
        this._ui.initilize(loss, rewards);
    }
}
