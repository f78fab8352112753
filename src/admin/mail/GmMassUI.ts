import { AGmPersonMailUI } from "./AGmPersonMailUI";

export class GmMassUI extends AGmPersonMailUI {
    constructor() {
        super("GM_MASS_UI");
    }
}
