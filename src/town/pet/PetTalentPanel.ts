/*
 * Redraws a pet's talents when the player presses the button of the page. The new talents are
 * saved before the view shows them, and needRefresh is set last.
 */
import { Ink } from "../../engine/inks";
import { drawTalents } from "../../model/pet/growPet";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetTalentUI } from "./PetTalentUI";

/** Rerolls all talents of a pet. */
export class PetTalentPanel extends PetChildPanel<PetTalentUI> {
    protected override readonly view = PetTalentUI;

    override show(): void {
        super.show();
        this._ui.refresh(this.pet);
    }

    override onPanel(): void {
        void this.draw();
    }

    private async draw(): Promise<void> {
        // Read once before the wait, so the view is refreshed with the pet whose talents were
        // drawn.
        const { pet } = this;
        // A refused draw ends here: nothing is saved and no effect plays.
        if (!drawTalents(pet)) return;
        await StoreProxy.instance.saveAwait();
        this._ui.refresh(pet);
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }
}
