import { AStreetPanel } from "./AStreetPanel";
import { MarketUI } from "./MarketUI";

export class MarketPanel extends AStreetPanel {
    constructor() {
        super(false);
    }

    protected override newView(): MarketUI {
        return new MarketUI();
    }
}
