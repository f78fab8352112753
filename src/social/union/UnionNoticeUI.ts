/*
 * Gives the word form of AWordUI the layout of the notice window.
 */
import { AWordUI } from "./AWordUI";

export class UnionNoticeUI extends AWordUI {
    constructor() {
        super("UNION_NOTICE_UI");
    }
}
