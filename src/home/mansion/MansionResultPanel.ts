import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MansionResultUI } from "./MansionResultUI";

/** What the governors bring. */
export class MansionResultPanel extends BasePanel {
    private _ui!: MansionResultUI;

    constructor() {
        super();
        this.open_mask_touch = true;
    }

    /** The lines are styled text. */
    initilize(title: string, lines: string[]): void {
        this.show();
        this._ui.initilize(title, lines);
        EffectManager.addScreenColor(0xffffff, 1000, "AUDIO_REWARD_FUNC");
    }

    override layout(): void {
        super.layout();
        this._ui = new MansionResultUI();
        this.addCenter(this._ui, Layers.popLayer, false);
    }
}
