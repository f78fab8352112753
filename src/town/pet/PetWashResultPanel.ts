/*
 * Holds a drawn result until the player decides on it. The page that opened it is hidden meanwhile
 * and returns through washCallback, whichever button is pressed. Only btnChange writes the drawn
 * traits to the pet.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { PetWashResultUI } from "./PetWashResultUI";

/** Lets the player keep the old traits of a pet or take the new ones. */
export abstract class PetWashResultPanel<Drawn> extends TweenPanel<PetWashResultUI<Drawn>> {
    /**
     * Both fields are replaced at each opening, since PetWashPanel keeps one result panel and uses
     * it for later washes too.
     */
    private pet!: PetGameVO;
    private drawn!: Drawn;

    constructor(private readonly page: { washCallback(): void; setVisible(on: boolean): void }) {
        super(true, 1, "UI_SCREEN_BG7_jpg");
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_STAR";
    }

    /** The pet gets the new traits. */
    protected abstract readonly take: (pet: PetGameVO, drawn: Drawn) => void;

    initilize(pet: PetGameVO, drawn: Drawn): void {
        this.pet = pet;
        this.drawn = drawn;
        this.show();
        this._ui.initilize(pet, drawn);
        this.page.setVisible(false);
        EffectManager.addScreenColor(Ink.plain, 500);
    }

    override onPanel({ nameType }: PanelEvent<PetWashResultUI<Drawn>>): void {
        if (nameType === "btnChange") void this.change();
        else if (nameType === "btnKeep") this.leave();
    }

    private async change(): Promise<void> {
        // The pet is changed before the save, so that the save includes the new traits; the panel
        // stays until the save is done.
        this.take(this.pet, this.drawn);
        await StoreProxy.instance.saveAwait();
        this.leave();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    /**
     * Hides this panel first, then lets the page redraw the pet and show itself again.
     */
    private leave(): void {
        this.setVisible(false);
        this.page.washCallback();
    }
}
