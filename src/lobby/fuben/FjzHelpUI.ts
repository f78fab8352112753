/*
 * Shows a dungeon's description as numbered pages, a text with its picture. The constructor cuts
 * the description into pages, and `showPage` is the callback that draws the current one. Opening
 * the help calls `initilize`, which starts again from page 1.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { PageCompt } from "../../core/comp/PageCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";

export class FjzHelpUI extends LayoutEUI {
    declare readonly txtInfor: Label;
    declare readonly img: Image;
    declare readonly btnPrev: Image;
    declare readonly btnNext: Image;
    private readonly pages: PageCompt<string>;

    constructor() {
        super("FJZ_HELP_UI");
        this.pages = new PageCompt(1, this.showPage, this);
        // With one entry to a page, "a&b&c" makes three pages, and page 2 shows "b" with
        // FJZ_HELP_PAGE2_png.
        this.pages.dataList = FubenProxy.instance.getVO(Dungeon.FJZ).baseInfo.des.split("&");
    }

    initilize(): void {
        this.pages.gotoPage(1);
    }

    private showPage(): void {
        this.txtInfor.text = this.pages.curPageArr[0];
        this.img.source = `FJZ_HELP_PAGE${this.pages.curPage}_png`;
    }
}
