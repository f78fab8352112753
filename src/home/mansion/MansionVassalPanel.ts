/*
 * Lists the player's vassals and lets one be sent back to the fighting heroes. A button press
 * arrives in onPanel() with the vassal as its data, a prompt asks for consent, and the prompt's
 * callback recalls him. Each refresh of the view reads the vassal proxy again, so the model has to
 * change before the view is redrawn.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { recallVassal } from "../../model/hero/recallVassal";
import type { VassalVO } from "../../model/hero/VassalVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { MansionChildPanel } from "./MansionChildPanel";
import { MansionText } from "./MansionText";
import type { MansionVassalItem } from "./MansionVassalItem";
import { MansionVassalUI } from "./MansionVassalUI";

/** The page of the vassals, who may join the fighting heroes. */
export class MansionVassalPanel extends MansionChildPanel<MansionVassalUI> {
    protected override readonly view = MansionVassalUI;

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<MansionVassalUI | MansionVassalItem, VassalVO>): void {
        if (nameType === "btnRemove") this.handleRemove(data);
    }

    handleRemove(vassal: VassalVO): void {
        // A busy vassal stays where he is: no prompt opens and no message is shown.
        if (vassal.isBusy) return;
        PromptFrame.instance.create(Lang.load(MansionText.ASK_BACK_TO_BATTLE, Ink.accent, vassal.roleInfo.name), () =>
            this.confirmRemove(vassal),
        );
    }

    private confirmRemove(vassal: VassalVO): void {
        // Recall comes before the refresh, or the list would still be built with him in it. The
        // closure keeps the vassal, so his name can be shown afterwards.
        recallVassal(vassal);
        this._ui.refresh();
        ConfirmFrame.instance.create(
            Lang.load(MansionText.BACK_IN_BATTLE, Ink.accent, vassal.roleInfo.name),
            null,
            null,
            false,
            "AUDIO_CONFIRM",
        );
        EffectManager.addScreenColor(Ink.plain, 500);
    }
}
