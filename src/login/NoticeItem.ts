/*
 * Shows the title of an announcement as a tab and carries its text for NoticeUI to display.
 * Picture and outline change only together with the selected state, so they keep in step.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";

/** The tab of one announcement. */
export class NoticeItem extends LayoutEUI {
    declare readonly img: Image;
    declare readonly txt: Label;
    private _selected = false;

    constructor(
        title: string,
        readonly content: string,
    ) {
        super("NOTICE_ITEM");
        this.txt.text = title;
        // Goes through the setter, so that picture and outline are set from the start.
        this.selected = false;
    }

    get selected(): boolean {
        return this._selected;
    }
    set selected(on: boolean) {
        this._selected = on;
        this.img.source = on ? "COMMON_MENU_DOWN_png" : "COMMON_MENU_UP_png";
        this.txt.stroke = on ? 2 : 0;
    }
}
