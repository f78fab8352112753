/*
 * Puts two attribute groups side by side at the same height and spacing. The new group compares
 * its attributes with those the grail has, so showNew must run before the grail takes the draw.
 */
import type { AttData } from "../../config/AttData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { GrailVO } from "../../model/grail/GrailVO";
import { GrailAttGroup } from "./GrailAttGroup";

const TOP = 156;
const GAP = 37;

/** The old and the new attributes of a grail side by side; green bars are gains. */
export class GrailWashResultUI extends LayoutEUI {
    declare readonly btnKeep: Button;
    declare readonly btnChange: Button;
    private readonly old = new GrailAttGroup(GAP);
    private readonly drawn = new GrailAttGroup(GAP);

    constructor() {
        super("GRAIL_WASH_RESULT_UI");
        this.old.position.set(129, TOP);
        this.drawn.position.set(553, TOP);
        this.addChild(this.old);
        this.addChild(this.drawn);
        this.initBtnTouch([this.btnKeep, this.btnChange]);
    }

    showOld(grail: GrailVO): void {
        this.old.show(grail, grail.attArr, () => "BATTLE_BAR_WHITE_png");
    }

    showNew(grail: GrailVO, drawn: readonly AttData[]): void {
        this.drawn.show(grail, drawn, ({ id, num }) => {
            // Attributes are matched by id, not by row. An id the grail lacks, or a rise from 10
            // to 12, gets the green bar; 12 against 12, or a drop, gets the red one.
            const old = grail.getAttData(id);
            return !old || old.num.v < num.v ? "BATTLE_BAR_GREEN_png" : "MERGE_UI_json.BATTLE_BAR_RED_png";
        });
    }
}
