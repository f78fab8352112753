/*
 * Refines the piece worn in the slot with the material selected in the view. After a successful
 * draw and the save, a first set is shown directly, while a later one goes to the result panel.
 * changeCallback brings the hero and both views up to date, at once for a first set and otherwise
 * when the player takes the new one.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { refineEquip } from "../../model/equip/smith";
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
        // HeroBodyPanel.openPage refuses this page for an empty slot, so a piece is there.
        this._ui.initilize(this.slot.equip!);
    }

    override onPanel({ nameType }: PanelEvent<EquipRefineUI>): void {
        if (nameType === "btnOK") void this.refine();
    }

    /** The first set of attributes is applied at once; later the player chooses between old and new. */
    private async refine(): Promise<void> {
        const { vo: equip, info, curItem } = this._ui;
        // Must be read before refineEquip, which fills refineArr itself on a first draw.
        const isFirst = !equip.refineArr.length;
        const drawn = refineEquip(equip, info, curItem.data);
        if (!drawn) return;
        await StoreProxy.instance.saveAwait();
        this._ui.refreshNeed();
        if (isFirst) {
            this.changeCallback();
            EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
        } else this.result.initilize(equip, drawn);
    }

    changeCallback(): void {
        // Recomputed first, so that the owner's refresh shows the new values.
        this.slot.owner.updateAtt();
        this._ui.refreshRefine();
        this.refreshOwner();
    }

    override destroy(): void {
        super.destroy();
        this.result.destroy();
    }
}
