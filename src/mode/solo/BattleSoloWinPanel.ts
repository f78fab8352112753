import { AResultPanel } from "../duel/AResultPanel";
import { BattleSoloWinUI } from "./BattleSoloWinUI";

export class BattleSoloWinPanel extends AResultPanel<BattleSoloWinUI> {
    override sound_show = "AUDIO_MODE";

    protected override newUI(): BattleSoloWinUI {
        return new BattleSoloWinUI();
    }

    initilize(gain: number): void {
        this.show();
        this._ui.initilize(gain);
    }
}
