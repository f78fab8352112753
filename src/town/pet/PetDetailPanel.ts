/*
 * Opens a window on one pet. `initilize` is the way in: it shows the window, then fills its view,
 * and may be called again for another pet.
 */
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetDetailUI } from "./PetDetailUI";

/** All attributes of a pet. */
export class PetDetailPanel extends TweenPanel<PetDetailUI> {
    protected override readonly view = PetDetailUI;

    constructor() {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    initilize(pet: PetGameVO): void {
        this.show();
        this._ui.initilize(pet);
    }
}
