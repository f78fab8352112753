import { AGmPersonMailUI } from "./AGmPersonMailUI";

export class GmMailOneUI extends AGmPersonMailUI {
    constructor() {
        super("GM_MAIL_PERSON_UI");
    }
}
