/*
 * Base of the views that compare old and new traits. It connects the two buttons, whose names
 * PetWashResultPanel tells apart, and leaves the texts to subclasses.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { PetGameVO } from "../../model/pet/PetGameVO";

/** The old and the new traits of a pet side by side. */
export abstract class PetWashResultUI<Drawn> extends LayoutEUI {
    declare readonly txtOld: Label;
    declare readonly txtNew: Label;
    declare readonly btnKeep: Button;
    declare readonly btnChange: Button;

    constructor(skin: string) {
        super(skin);
        this.initBtnTouch([this.btnKeep, this.btnChange]);
    }

    /**
     * Runs before the player decides, so pet still has its old traits here.
     */
    abstract initilize(pet: PetGameVO, drawn: Drawn): void;
}
