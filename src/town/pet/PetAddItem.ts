/*
 * Holds at most one kind and switches between an empty and a filled look. `info` and the images
 * change together in `reset` and `showPet`, so a caller can read `info` to learn whether a kind is
 * set.
 */
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { PetInforVO } from "../../config/pet/PetInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** The place for the kind that is to be bred. */
export class PetAddItem extends LayoutEUI {
    declare readonly imgAdd: Image;
    declare readonly imgIcon: Image;
    declare readonly txtLabel: Label;
    /** None while the place is empty. */
    info: RoleInforVO | null = null;

    constructor() {
        super("PET_ADD_ITEM");
        setTouch(this, "self");
        // Brings the images in line with the empty `info` from the start.
        this.reset();
    }

    reset(): void {
        this.info = null;
        this.imgAdd.visible = true;
        this.imgIcon.source = null;
        this.txtLabel.text = "";
    }

    showPet({ roleInfo }: PetInforVO): void {
        this.info = roleInfo;
        this.imgAdd.visible = false;
        // The label is left alone here, so it stays empty as `reset` set it.
        this.imgIcon.source = roleInfo.icon;
    }
}
