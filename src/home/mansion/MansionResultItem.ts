/*
 * Shows one line of a result list, set through textFlow rather than text because the lines carry
 * color markup.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Label } from "../../engine/Label";

export class MansionResultItem extends AScrollItem<string> {
    declare readonly txt: Label;

    constructor() {
        super("MANSION_RESULT_ITEM");
    }

    protected override showData(line: string): void {
        this.txt.textFlow = line;
    }
}
