/*
 * Carries out one attempt at raising a grail, for both its level and its skill. The view supplies
 * the counter, the costs and the chance; tryStep() decides the outcome; then the store, the
 * wearer, the window and the page are brought up to date in that order.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import type { snum } from "../../core/snum";
import type { NeedVO } from "../../model/good/NeedVO";
import { tryStep } from "../../model/good/tryStep";
import type { GrailVO } from "../../model/grail/GrailVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { StepUI } from "../StepUI";
import { GrailFuncPanel } from "./GrailFuncPanel";
import { GrailText } from "./GrailText";

interface GrailStepUI extends StepUI<GrailVO> {
    /** The level that is raised. */
    readonly step: snum;
}

/** Raises a grail by one step, with a chance to fail. */
export abstract class GrailStepPanel extends GrailFuncPanel<GrailStepUI> {
    override show(): void {
        super.show();
        // Taken anew on each show(), because the window may hold another grail by now.
        this._ui.initilize(this.owner.UI.vo);
    }

    override onPanel({ nameType }: PanelEvent<GrailStepUI>): void {
        const { info } = this._ui;
        // With no info there is no step left, and the press is ignored.
        if (nameType === "btnOK" && info) void this.raise(info.needList);
    }

    /** A random result is saved before it is shown. */
    private async raise(costs: NeedVO[]): Promise<void> {
        // Read before the wait below, so the rest of the method keeps to the grail that was raised
        // even if the view is given another.
        const { vo: grail, chance, stoneItem, step } = this._ui;
        const success = tryStep(step, [...costs, stoneItem.price], chance);
        // Null means no attempt took place and must be kept apart from false, a failed attempt.
        if (success === null) return;
        // At a chance of 100 there is no luck involved, so the wait for the save is skipped.
        if (chance < 100) await StoreProxy.instance.saveAwait();
        if (success) {
            grail.owner?.updateAtt();
            EventManager.dispatchEvent(EventName.REFRESH_GRAIL);
        }
        // Needed after a failure too, when no event is sent.
        this._ui.refresh();
        if (success) this.showSuccess();
        else this.showFail();
    }

    protected showFail(): void {
        EffectManager.addPopLang(GrailText.STEP_FAILED, "AUDIO_FAIL");
    }
}
