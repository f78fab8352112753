/*
 * Shows the daily rewards of the arena's segments in a tweened panel.
 */
import { TweenPanel } from "../../core/panel/TweenPanel";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdPkRewardUI } from "./BirdPkRewardUI";

/** What each segment of the arena brings a day. */
export class BirdPkRewardPanel extends TweenPanel<BirdPkRewardUI> {
    protected override readonly view = BirdPkRewardUI;

    constructor() {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    override show(): void {
        super.show();
        // Filled on each showing, from the configs that BirdPkProxy holds at that time.
        this._ui.initilize(BirdPkProxy.instance.configs);
    }
}
