/*
 * Tries to add a star at the success rate given by the stone item, paying the listed needs and the
 * stones together. The result, once saved where chance was involved, is announced, and the page is
 * then redrawn or closed.
 */
import { DefineData } from "../../config/DefineData";
import { Ink } from "../../engine/inks";
import { tryStep } from "../../model/good/tryStep";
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
        void this.raise();
    }

    /** A random result is saved before it is shown, so that reloading the page cannot change it. */
    private async raise(): Promise<void> {
        const { star } = this.pet;
        const { stoneItem, info } = this._ui;
        const rate = stoneItem.countRate();
        const success = tryStep(star, [...info.getNeedList(star.v), stoneItem.price], rate);
        if (success === null) return;
        // At a rate of 100 the result is certain, so there is no outcome that a reload could
        // change and no wait.
        if (rate < 100) await StoreProxy.instance.saveAwait();
        if (success) {
            this.needRefresh = true;
            EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
        } else {
            EffectManager.addScreenColor(Ink.bad, 500);
            EffectManager.addPopLang(PetText.STAR_FAILED, "AUDIO_FAIL");
        }
        // The last index of the table is the highest star count. With six entries, a pet at 5
        // stars closes the page, since a redraw would read entry 6, which is not there.
        if (star.v >= DefineData.PET_MAX_LEVEL.length - 1) this.close();
        else this._ui.refresh();
    }
}
