import { AGmMailUI } from "./AGmMailUI";

export class GmMailSysUI extends AGmMailUI {
    constructor() {
        super("GM_MAIL_SYSTEM_UI");
    }
}
