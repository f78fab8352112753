import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MansionResultUI } from "./MansionResultUI";

/** What the governors bring. */
export class MansionResultPanel extends BasePanel<MansionResultUI> {
    protected override readonly view = MansionResultUI;

    constructor() {
        super();
        this.open_mask_touch = true;
    }

    /** The lines are styled text. */
    initilize(title: string, lines: string[]): void {
        this.show();
        this._ui.initilize(title, lines);
        EffectManager.addScreenColor(Ink.plain, 1000, "AUDIO_REWARD_FUNC");
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.popLayer, false);
    }
}
