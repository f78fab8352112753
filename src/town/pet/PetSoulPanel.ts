import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetSoulUI } from "./PetSoulUI";

/** Raises the souls of a pet. */
export class PetSoulPanel extends PetChildPanel<PetSoulUI> {
    protected override readonly view = PetSoulUI;

    initilize(index: number): void {
        this.show();
        this._ui.initilize(this.pet, index);
    }

    override onPanel(): void {
        const { baseInfo, level, isMaxLevel } = this._ui.curVO;
        if (isMaxLevel) return;
        const needs = baseInfo.getNeedList(level.v);
        if (NeedUtils.isLack(needs)) return;
        NeedUtils.useMulti(needs);
        level.add(1);
        this.pet.updateAtt();
        this._ui.refresh();
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_SUCCESS");
    }
}
