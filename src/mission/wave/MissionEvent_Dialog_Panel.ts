/*
 * Slides the dialog in from the right edge, holds it and slides it out again before closing, about
 * two seconds in all.
 */
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { Ease } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";
import { MissionEvent_Dialog_UI } from "./MissionEvent_Dialog_UI";

/** The boss's announcement of an event. */
export class MissionEvent_Dialog_Panel extends BasePanel<MissionEvent_Dialog_UI> {
    protected override readonly view = MissionEvent_Dialog_UI;

    constructor() {
        super(false);
    }

    initilize(role: RoleInforVO, text: string): void {
        // Comes first because the view is used right after it.
        this.show();
        const { _ui: ui } = this;
        ui.initilize(role, text);
        ui.x = Layers.sw;
        // Drops the slide of an earlier announcement, whose last step would otherwise close the
        // panel in the middle of the new one.
        Tween.removeTweens(ui);
        Tween.get(ui)
            .to({ x: Layers.sw - ui.width - 10 }, 300, Ease.backOut)
            .wait(1500)
            .to({ x: Layers.sw }, 150, Ease.backIn)
            .call(() => this.close());
    }

    protected override place(): void {
        this.add(this._ui, Layers.popLayer, Layers.sw, 100);
    }
}
