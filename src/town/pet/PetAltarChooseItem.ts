/*
 * Draws its content once, in the constructor, from the kind it is given. It keeps no reference to
 * that kind, so showing another one takes a new item.
 */
import type { PetInforVO } from "../../config/pet/PetInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** A kind that the altars can breed, or a place that is still closed. */
export class PetAltarChooseItem extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly imgLock: Image;
    declare readonly txtName: Label;

    constructor(kind: PetInforVO | null) {
        super("PET_ALTAR_CHOOSE_ITEM");
        setTouch(this, "self");
        // Null stands for a closed place: the lock shows, with no icon and an empty name.
        this.imgLock.visible = !kind;
        this.imgIcon.source = kind?.roleInfo.icon ?? null;
        this.txtName.text = kind?.roleInfo.name ?? "";
    }
}
