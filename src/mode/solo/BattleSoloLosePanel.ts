/*
 * Opens the solo defeat view, then hands it the loss; `_ui` is touched only after show().
 */
import { AResultPanel } from "../duel/AResultPanel";
import { BattleSoloLoseUI } from "./BattleSoloLoseUI";

export class BattleSoloLosePanel extends AResultPanel<BattleSoloLoseUI> {
    protected override readonly view = BattleSoloLoseUI;

    initilize(loss: number): void {
        this.show();
        this._ui.showLoss(loss);
    }
}
