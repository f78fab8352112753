import { AStreetPanel } from "./AStreetPanel";
import { TavernUI } from "./TavernUI";

export class TavernPanel extends AStreetPanel {
    constructor() {
        super(true);
    }

    protected override newView(): TavernUI {
        return new TavernUI();
    }
}
