/*
 * Builds the street view for the people of street 2.
 */
import { AStreetUI } from "./AStreetUI";

export class MarketUI extends AStreetUI {
    constructor() {
        super("MARKET_UI", 2);
        this.label = "MarketUI";
    }
}
