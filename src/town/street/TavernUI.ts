/*
 * A street view that only adds its own layout name and label.
 */
import { AStreetUI } from "./AStreetUI";

export class TavernUI extends AStreetUI {
    constructor() {
        super("TAVERN_UI", 1);
        this.label = "TavernUI";
    }
}
