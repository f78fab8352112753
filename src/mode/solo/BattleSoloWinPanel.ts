/*
 * Opens the solo victory view with its own sound, then passes on the score gained, in that order.
 */
import { AResultPanel } from "../duel/AResultPanel";
import { BattleSoloWinUI } from "./BattleSoloWinUI";

export class BattleSoloWinPanel extends AResultPanel<BattleSoloWinUI> {
    protected override readonly view = BattleSoloWinUI;
    override sound_show = "AUDIO_MODE";

    initilize(gain: number): void {
        this.show();
        this._ui.initilize(gain);
    }
}
