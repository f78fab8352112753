/*
 * Gives the word form of AWordUI the layout of the search window.
 */
import { AWordUI } from "./AWordUI";

export class UnionSearchUI extends AWordUI {
    constructor() {
        super("UNION_SEARCH_UI");
    }
}
