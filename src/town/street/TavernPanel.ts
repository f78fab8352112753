/*
 * Joins the shared street panel behaviour to the view class `TavernUI`.
 */
import { AStreetPanel } from "./AStreetPanel";
import { TavernUI } from "./TavernUI";

export class TavernPanel extends AStreetPanel {
    protected override readonly view = TavernUI;

    constructor() {
        super(true);
    }
}
