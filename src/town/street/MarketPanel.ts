/*
 * Opens `MarketUI` as a street, with the market's ground and sound.
 */
import { AStreetPanel } from "./AStreetPanel";
import { MarketUI } from "./MarketUI";

export class MarketPanel extends AStreetPanel {
    protected override readonly view = MarketUI;

    constructor() {
        super(false);
    }
}
