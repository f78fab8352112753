/*
 * Adds the founding price to the name entry form. The need object is shared with the panel, which
 * checks it again before submitting.
 */
import { Good } from "../../config/ids/Good";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { NeedVO } from "../../model/good/NeedVO";
import { UnionProxy } from "../../model/union/UnionProxy";
import { AWordUI } from "./AWordUI";

export class UnionCreateUI extends AWordUI {
    declare readonly txtNeed: Label;
    /** What founding a guild costs. */
    readonly need = new NeedVO(Good.INGOT, UnionProxy.PRICE);

    constructor() {
        super("UNION_CREATE_UI");
        this.txtInput.isName = true;
    }

    override initilize(): void {
        super.initilize();
        this.txtNeed.text = String(this.need.amount);
        // Evaluated on each initilize, so the colour reflects what the player owns at that moment.
        this.txtNeed.textColor = this.need.isLack ? Ink.bad : Ink.price;
    }
}
