import { AResultPanel } from "../duel/AResultPanel";
import { BattleSoloLoseUI } from "./BattleSoloLoseUI";

export class BattleSoloLosePanel extends AResultPanel<BattleSoloLoseUI> {
    protected override newUI(): BattleSoloLoseUI {
        return new BattleSoloLoseUI();
    }

    initilize(loss: number): void {
        this.show();
        this._ui.showLoss(loss);
    }
}
