import { TweenPanel } from "../../core/panel/TweenPanel";
import { FjzHelpUI } from "./FjzHelpUI";

/** How the ambush is played, page by page; in a battle it stands still meanwhile. */
export class FjzHelpPanel extends TweenPanel<FjzHelpUI> {
    protected override readonly view = FjzHelpUI;

    constructor(private readonly pause = false) {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        if (this.pause) this.pauseGame();
    }
}
