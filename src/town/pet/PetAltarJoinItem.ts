import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { PetGameVO } from "../../model/pet/PetGameVO";

/** The place for a pet that keeps company at an altar. */
export class PetAltarJoinItem extends LayoutEUI {
    declare readonly imgAdd: Image;
    declare readonly imgIcon: Image;
    declare readonly txtLabel: Label;
    /** None while the place is empty. */
    vo: PetGameVO | null = null;

    constructor() {
        super("PET_ADD_ITEM");
        setTouch(this, "self");
    }

    initData(pet: PetGameVO): void {
        this.vo = pet;
        this.imgAdd.visible = false;
        this.imgIcon.source = pet.roleInfo.icon;
        this.txtLabel.text = Lang.PET_NATURE_NAME[pet.nature.v];
    }
}
