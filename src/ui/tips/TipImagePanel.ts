import { TipImageUI } from "./TipImageUI";
import { TipPanel } from "./TipPanel";

/** Shows a picture alone. */
export class TipImagePanel extends TipPanel<string> {
    constructor() {
        super(TipImageUI);
    }
}
