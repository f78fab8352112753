/*
 * Opens the page on a given soul and raises whichever soul is selected when an event arrives. The
 * page is shown before it is filled; a refused raise leaves the view and needRefresh as they were.
 */
import { Ink } from "../../engine/inks";
import { raiseSoul } from "../../model/pet/growPet";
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
        if (!raiseSoul(this.pet, this._ui.curVO)) return;
        this._ui.refresh();
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_SUCCESS");
    }
}
