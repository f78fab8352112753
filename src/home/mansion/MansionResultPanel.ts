/*
 * Pops up a titled list of result lines with a flash and a reward sound. Callers use initilize
 * alone, since it opens the panel itself, and may call it again on the same instance with new
 * lines.
 */
import { CenterPanel } from "../../core/panel/CenterPanel";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MansionResultUI } from "./MansionResultUI";

/** What the governors bring. */
export class MansionResultPanel extends CenterPanel<MansionResultUI> {
    protected override readonly view = MansionResultUI;

    constructor() {
        super();
        this.open_mask_touch = true;
    }

    /** The lines are styled text. */
    initilize(title: string, lines: string[]): void {
        // The view is opened before it is filled.
        this.show();
        this._ui.initilize(title, lines);
        EffectManager.addScreenColor(Ink.plain, 1000, "AUDIO_REWARD_FUNC");
    }
}
