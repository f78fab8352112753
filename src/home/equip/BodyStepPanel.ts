import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import type { TextID } from "../../core/texts";
import type { forgeSlot } from "../../model/equip/smith";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { StepUI } from "../StepUI";
import { BodyFuncPanel } from "./BodyFuncPanel";

/** Raises a slot by one step, with a chance to fail. */
export abstract class BodyStepPanel extends BodyFuncPanel<StepUI<HeroBodyVO>> {
    /** Name of the action in the question whether to risk it. */
    protected abstract readonly action: TextID;
    protected abstract readonly failText: TextID;
    protected abstract readonly raise: typeof forgeSlot;

    protected override fill(): void {
        this._ui.initilize(this.slot);
    }

    override onPanel({ nameType }: PanelEvent<StepUI<HeroBodyVO>>): void {
        const { info, chance } = this._ui;
        if (nameType !== "btnOK" || !info || NeedUtils.isLack(info.needList)) return;
        if (chance >= 100) void this.confirmOK();
        else PromptFrame.instance.create(Lang.load(CommonText.ASK_RISK, null, chance, Lang.load(this.action)), this.confirmOK, this);
    }

    /** Pays and tries. A random result is saved before it is shown, so that reloading the page cannot change it. */
    async confirmOK(): Promise<void> {
        const { info, chance, stoneItem } = this._ui;
        if (!info) return;
        const success = this.raise(this.slot, [...info.needList, stoneItem.price], chance);
        if (success === null) return;
        if (chance < 100) await StoreProxy.instance.saveAwait();
        if (success) this.refreshOwner();
        this._ui.refresh();
        if (success) this.showSuccess();
        else this.showFail(this.failText);
    }
}
