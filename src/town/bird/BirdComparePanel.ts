import { TweenPanel } from "../../core/panel/TweenPanel";
import { BirdCompareUI } from "./BirdCompareUI";

/** The player's bird and the wild one side by side, without the latter's hidden attributes. */
export class BirdComparePanel extends TweenPanel<BirdCompareUI> {
    protected override readonly view = BirdCompareUI;

    constructor() {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    initilize(own: string, enemy: string): void {
        this.show();
        this._ui.txtFriend.text = own;
        this._ui.txtEnemy.text = enemy;
    }
}
