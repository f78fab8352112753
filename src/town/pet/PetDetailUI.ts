/*
 * Writes level, name and attributes of a pet as plain text. The text does not follow the pet, so
 * later changes appear only after another `initilize`.
 */
import { Att, BASIC_ATTS, BLOW_ATTS } from "../../config/ids/Att";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { AttUtils } from "../../model/hero/AttUtils";
import type { PetGameVO } from "../../model/pet/PetGameVO";

/**
 * Picks the attributes to be listed, with miss set between the basic and the blow ones.
 */
const SHOWN = [...BASIC_ATTS, Att.MISS, ...BLOW_ATTS, Att.SPEED, Att.ROF];

export class PetDetailUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;

    constructor() {
        super("PET_DETAIL_UI");
        setTouch(this, "none");
    }

    initilize(pet: PetGameVO): void {
        this.txtName.text = `Lv${pet.level.v}${pet.roleInfo.name}`;
        this.txtAtt.text = AttUtils.lines(pet, SHOWN);
    }
}
