import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { MansionChildPanel } from "../../core/panel/MansionChildPanel";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { HeroGameVO } from "../../model/hero/HeroGameVO";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { VassalVO } from "../../model/hero/VassalVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { MansionPanel } from "./MansionPanel";
import { MansionText } from "./MansionText";
import type { MansionVassalItem } from "./MansionVassalItem";
import { MansionVassalUI } from "./MansionVassalUI";

/** The page of the vassals, who may join the fighting heroes. */
export class MansionVassalPanel extends MansionChildPanel<MansionPanel, MansionVassalUI> {
    protected override readonly view = MansionVassalUI;

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    protected override place(): void {
        this.add(this._ui, this._parent.UI.groupMain);
    }

    override onPanel({ nameType, data }: PanelEvent<MansionVassalUI | MansionVassalItem, VassalVO>): void {
        if (nameType === "btnRemove") this.handleRemove(data);
    }

    handleRemove(vassal: VassalVO): void {
        if (vassal.isBusy) return;
        PromptFrame.instance.create(Lang.load(MansionText.ASK_BACK_TO_BATTLE, Ink.accent, vassal.roleInfo.name), () =>
            this.confirmRemove(vassal),
        );
    }

    private confirmRemove(vassal: VassalVO): void {
        const { id, name } = vassal.roleInfo;
        const lord = LordProxy.instance.vo;
        const hero = new HeroGameVO(id, lord);
        hero.star.setv(vassal.star.v);
        hero.curLoyal.setv(vassal.loyal.v);
        hero.updateAtt();
        lord.hero.addNew(hero);
        ArrayUtils.remove(vassal, VassalProxy.instance.list);
        this._ui.refresh();
        ConfirmFrame.instance.create(Lang.load(MansionText.BACK_IN_BATTLE, Ink.accent, name), null, null, false, "AUDIO_CONFIRM");
        EffectManager.addScreenColor(Ink.plain, 500);
    }
}
