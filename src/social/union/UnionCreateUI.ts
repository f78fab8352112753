import { Good } from "../../config/ids/Good";
import type { Label } from "../../engine/Label";
import { NeedVO } from "../../model/good/NeedVO";
import { AWordUI } from "./AWordUI";

export class UnionCreateUI extends AWordUI {
    declare readonly txtNeed: Label;
    /** What founding a guild costs. */
    readonly need = new NeedVO(Good.INGOT, 888);

    constructor() {
        super("UNION_CREATE_UI");
    }

    override initilize(): void {
        super.initilize();
        this.txtNeed.text = String(this.need.amount);
        this.txtNeed.textColor = this.need.isLack ? 0xff0000 : 0x663300;
    }
}
