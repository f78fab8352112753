import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoloProxy } from "../../model/duel/SoloProxy";
import { SoloRewardUI } from "./SoloRewardUI";

/** What each segment of the ladder brings a day. */
export class SoloRewardPanel extends TweenPanel<SoloRewardUI> {
    protected override readonly view = SoloRewardUI;

    override show(): void {
        super.show();
        this._ui.initilize(SoloProxy.instance.configs);
    }
}
