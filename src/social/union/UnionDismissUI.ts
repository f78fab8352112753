/*
 * Binds the dissolution dialog's layout to the behaviour of AWordUI.
 */
import { AWordUI } from "./AWordUI";

export class UnionDismissUI extends AWordUI {
    constructor() {
        super("UNION_DISMISS_UI");
    }
}
