/*
 * Runs the crafting screen: showing it resets the view, and btnOK crafts the selected recipe. make
 * takes the recipe and the stone option from the view, lets makeEquip do the work, waits for the
 * save and only then announces the piece and redraws the right side.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { makeEquip } from "../../model/equip/smith";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { EquipMakeUI } from "./EquipMakeUI";
import { EquipText } from "./EquipText";

/** The smithy, where materials become equipment. */
export class EquipMakePanel extends CenterPanel<EquipMakeUI> {
    protected override readonly view = EquipMakeUI;

    constructor() {
        super(true, 1, "UI_SCREEN_BG1_jpg");
        this.open_frame_hide = true;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent<EquipMakeUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") void this.make();
    }

    private async make(): Promise<void> {
        // Taken out before the await, so the message names the recipe that was made even if
        // another one is selected while the save runs.
        const { info, stoneItem } = this._ui;
        // Without a chosen recipe info is null and && passes that null on, so it ends at the same
        // check as a makeEquip that yields nothing.
        const equip = info && makeEquip(info, stoneItem.hasAdd);
        if (!equip) return;
        await StoreProxy.instance.saveAwait();
        // The colour follows the quality of the piece made, not that of the recipe.
        const name = TxtUtils.setColor(info.equipInfo.name, ConstData.COLOR[equip.quality]);
        ConfirmFrame.instance.create(Lang.load(EquipText.MADE, null, name), null, null, false, "AUDIO_LEVELUP");
        EffectManager.addScreenColor(Ink.good, 500);
        this._ui.resetRight();
    }
}
