/*
 * Puts the attributes a piece has beside the ones just drawn and offers the two buttons whose taps
 * EquipRefineResultPanel handles.
 */
import type { AttData } from "../../config/AttData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { EquipVO } from "../../model/equip/EquipVO";
import { AttUtils } from "../../model/hero/AttUtils";

/** The old and the new attributes of a piece side by side. */
export class EquipRefineResultUI extends LayoutEUI {
    declare readonly txtOld: Label;
    declare readonly txtNew: Label;
    declare readonly btnKeep: Button;
    declare readonly btnChange: Button;

    constructor() {
        super("EQUIP_REFINE_RESULT_UI");
        this.initBtnTouch([this.btnKeep, this.btnChange]);
    }

    initilize(equip: EquipVO, drawn: AttData[]): void {
        // The piece still holds its old set here, as the drawn one is written to it only on
        // btnChange.
        this.txtOld.text = equip.refineStr;
        // Each attribute gets its own line.
        this.txtNew.text = drawn.map(att => AttUtils.format(att.id, att.num.v, "+")).join("\n");
    }
}
