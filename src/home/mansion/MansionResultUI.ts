/*
 * Holds a title above a vertical list of text lines. Each fill replaces both, so one view can
 * serve different results in turn.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { MansionResultItem } from "./MansionResultItem";

export class MansionResultUI extends LayoutEUI {
    declare readonly txtTitle: Label;
    private readonly scroll = new ListScroller<string>();

    constructor() {
        super("MANSION_RESULT_UI");
        this.scroll.setPosition(130, 134, 700, 320);
        this.scroll.setRender(MansionResultItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    initilize(title: string, lines: string[]): void {
        this.txtTitle.text = title;
        // Reset comes before the new lines, so the list does not start from the state the previous
        // result left.
        this.scroll.reset();
        this.scroll.dataList = lines;
    }
}
