/*
 * Handles the two actions of the latent page: opening a closed latent that was tapped, and drawing
 * the open ones again. Both first ask the model, which can refuse by returning a falsy value, and
 * then go through confirm(), which saves before the view shows the change.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { openLatent, redrawLatents } from "../../model/pet/growPet";
import type { PetLatentVO } from "../../model/pet/PetLatentVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetLatentUI } from "./PetLatentUI";
import { PetText } from "./PetText";

/** Opens a pet's latents and rerolls them. */
export class PetLatentPanel extends PetChildPanel<PetLatentUI> {
    protected override readonly view = PetLatentUI;

    override show(): void {
        super.show();
        this._ui.initilize(this.pet);
    }

    override onPanel({ nameType, data }: PanelEvent<PetLatentUI, PetLatentVO>): void {
        if (nameType === "btnOK") void this.handleOK();
        else if (nameType === "selectItem") void this.handleUnlock(data);
    }

    private async handleUnlock(latent: PetLatentVO): Promise<void> {
        if (!openLatent(this.pet, latent)) return;
        await this.confirm();
        // Opening one more latent changes the price of a redraw, so the needs are worked out again
        // and not just redrawn.
        this._ui.refreshLock();
    }

    private async handleOK(): Promise<void> {
        if (!this.pet.openLatents.length) {
            EffectManager.addPopLang(PetText.OPEN_LATENT_FIRST);
            return;
        }
        if (!redrawLatents(this.pet)) return;
        await this.confirm();
        // The number of open latents is the same after a redraw, so the stored price list still
        // holds and the lighter refresh is enough.
        this._ui.refreshItem();
    }

    private async confirm(): Promise<void> {
        await StoreProxy.instance.saveAwait();
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }
}
