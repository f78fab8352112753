import { TipPanel } from "./TipPanel";
import { TipPaperUI } from "./TipPaperUI";

/** A page of rules or rewards. */
export class TipPaperPanel extends TipPanel<string> {
    constructor() {
        super(TipPaperUI);
    }
}
