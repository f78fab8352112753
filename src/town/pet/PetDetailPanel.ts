import { Layers } from "../../core/Layers";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetDetailUI } from "./PetDetailUI";

/** All attributes of a pet. */
export class PetDetailPanel extends TweenPanel {
    private _ui!: PetDetailUI;

    constructor() {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    initilize(pet: PetGameVO): void {
        this.show();
        this._ui.initilize(pet);
    }

    override layout(): void {
        super.layout();
        this._ui = new PetDetailUI();
        this.addCenter(this._ui, Layers.popLayer, false);
    }
}
