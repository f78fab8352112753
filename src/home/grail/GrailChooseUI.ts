/*
 * Lays out the scrolling list of grails to choose from, with a notice for when there are none. The
 * static CHOOSE_HERO is shared with the rows, which have no other way to learn for whom they are
 * drawn.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { GrailVO } from "../../model/grail/GrailVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { GrailChooseItem } from "./GrailChooseItem";

export class GrailChooseUI extends LayoutEUI {
    /** For whom a grail is looked for. */
    static CHOOSE_HERO: HeroGameVO;

    declare readonly groupNone: Box;
    private readonly scroll = new ListScroller<GrailVO>();

    constructor() {
        super("GRAIL_CHOOSE_UI");
        this.scroll.setPosition(205, 80, 550, 410);
        this.scroll.setRender(GrailChooseItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    initilize(grails: GrailVO[]): void {
        this.scroll.dataList = grails;
        this.scroll.reset();
        // Set on both outcomes, so the notice goes away again once a later list has entries.
        this.groupNone.visible = !grails.length;
    }
}
