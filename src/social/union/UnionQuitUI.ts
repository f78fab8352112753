/*
 * Gives the word form of AWordUI the layout of the quit window.
 */
import { AWordUI } from "./AWordUI";

export class UnionQuitUI extends AWordUI {
    constructor() {
        super("UNION_QUIT_UI");
    }
}
