import { DefineData } from "../../config/DefineData";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetStarUI } from "./PetStarUI";
import { PetText } from "./PetText";

/** Tries to give a pet another star. */
export class PetStarPanel extends PetChildPanel<PetStarUI> {
    protected override readonly view = PetStarUI;

    override show(): void {
        super.show();
        this._ui.initilize(this.pet);
    }

    override onPanel(): void {
        const needs = this._ui.info.getNeedList(this.pet.star.v);
        if (!NeedUtils.isLack(needs)) void this.raise(needs);
    }

    /** Where luck decides, price and result are saved together, before the player sees them. */
    private async raise(needs: NeedVO[]): Promise<void> {
        const { star } = this.pet;
        const { stoneItem } = this._ui;
        const rate = stoneItem.countRate();
        stoneItem.confirmUse();
        NeedUtils.useMulti(needs);
        const success = MathUtils.checkOdds(rate);
        if (success) star.add(1);
        if (rate < 100) await StoreProxy.instance.saveAwait();
        if (success) {
            this.needRefresh = true;
            EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
        } else {
            EffectManager.addScreenColor(Ink.bad, 500);
            EffectManager.addPopLang(PetText.STAR_FAILED, "AUDIO_FAIL");
        }
        if (star.v >= DefineData.PET_MAX_LEVEL.length - 1) this.close();
        else this._ui.refresh();
    }
}
