import { Layers } from "../../core/Layers";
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

    protected override place(): void {
        this.addCenter(this._ui, Layers.popLayer, false);
    }

    override show(): void {
        super.show();
        this._ui.initilize(BirdPkProxy.instance.configs);
    }
}
