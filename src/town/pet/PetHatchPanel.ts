/*
 * Runs a hatching attempt from the button press to the message. The view supplies the selected
 * kind, the success rate and the price in stones, and hatch() decides the result, which is saved
 * before the view is refreshed and the outcome announced. A success also sets needRefresh, and
 * refreshWindow rebuilds the pet window's view by initialising it again.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { LordProxy } from "../../model/lord/LordProxy";
import { hatch } from "../../model/pet/breedPet";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PetChildPanel } from "./PetChildPanel";
import { PetHatchUI } from "./PetHatchUI";
import { PetText } from "./PetText";
import type { PetUI } from "./PetUI";

/** Hatches new pets. */
export class PetHatchPanel extends PetChildPanel<PetHatchUI> {
    protected override readonly view = PetHatchUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent<PetHatchUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnHatch") void this.handleHatch();
    }

    /** Saves before showing the result, so that reloading the page cannot change it. */
    private async handleHatch(): Promise<void> {
        // The kind is read once, before the wait for the save, so the success message names the
        // pet that was hatched even if another entry is chosen meanwhile.
        const { curInfo, stoneItem } = this._ui;
        const { pet } = LordProxy.instance.vo;
        if (pet.isFull) {
            EffectManager.addPopLang(PetText.HOUSE_FULL);
            return;
        }
        const success = hatch(curInfo, stoneItem.countRate(), stoneItem.price);
        // Null means that there is no result, unlike false, which is a failed attempt. Nothing is
        // saved, refreshed or announced for it.
        if (success === null) return;
        await StoreProxy.instance.saveAwait();
        this._ui.refreshPet();
        if (success) {
            this.needRefresh = true;
            ConfirmFrame.instance.create(Lang.load(PetText.HATCHED, Ink.good, curInfo.roleInfo.name), null, null, false, "AUDIO_LEVELUP");
            EffectManager.addScreenColor(Ink.plain, 500);
        } else {
            EffectManager.addScreenColor(Ink.bad, 500);
            EffectManager.addPopLang(PetText.HATCH_FAILED, "AUDIO_FAIL");
        }
    }

    /** Refreshes the list, which has a new pet. */
    protected override refreshWindow(window: PetUI): void {
        window.initilize();
    }
}
