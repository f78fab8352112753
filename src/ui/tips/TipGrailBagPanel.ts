import type { GrailVO } from "../../model/grail/GrailVO";
import { TipGrailBagUI } from "./TipGrailBagUI";
import { TipPanel } from "./TipPanel";

/** Explains a grail that the player owns. */
export class TipGrailBagPanel extends TipPanel<GrailVO> {
    constructor() {
        super(TipGrailBagUI);
    }
}
