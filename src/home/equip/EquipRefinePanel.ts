import { TaskGoal, UnionGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import { TaskProxy } from "../../model/task/TaskProxy";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BodyFuncPanel } from "./BodyFuncPanel";
import { EquipRefineResultPanel } from "./EquipRefineResultPanel";
import { EquipRefineUI } from "./EquipRefineUI";

/** Draws additional attributes for the worn piece. */
export class EquipRefinePanel extends BodyFuncPanel<EquipRefineUI> {
    protected override readonly view = EquipRefineUI;
    private readonly result = new EquipRefineResultPanel(this.changeCallback, this);

    protected override fill(): void {
        this._ui.initilize(this.slot.equip!);
    }

    override onPanel({ nameType }: PanelEvent<EquipRefineUI>): void {
        const { price, stuff } = this._ui.curItem.data;
        if (nameType === "btnOK" && !NeedUtils.isLack([price, stuff])) void this.refine();
    }

    /** The first set is taken as it comes; later ones are offered beside the old. */
    private async refine(): Promise<void> {
        const { vo: equip, info, curItem } = this._ui;
        const { price, stuff } = curItem.data;
        NeedUtils.useMulti([price, stuff]);
        const drawn = info.randomAtt(curItem.data.randNum);
        const isFirst = !equip.refineArr.length;
        if (isFirst) equip.refineArr.push(...drawn);
        TaskProxy.instance.setFinish(TaskGoal.REFINE);
        UnionTaskProxy.instance.addProcess(UnionGoal.REFINE);
        await StoreProxy.instance.saveAwait();
        this._ui.refreshNeed();
        if (isFirst) {
            this.changeCallback();
            EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
        } else this.result.initilize(equip, drawn);
    }

    changeCallback(): void {
        this.slot.owner.updateAtt();
        this._ui.refreshRefine();
        this.refreshOwner();
    }

    override destroy(): void {
        super.destroy();
        this.result.destroy();
    }
}
