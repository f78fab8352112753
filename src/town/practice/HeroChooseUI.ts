/*
 * Lays the heroes out in a scrolling grid of five columns. Each opening replaces the whole list.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroChooseItem } from "./HeroChooseItem";

export class HeroChooseUI extends LayoutEUI {
    declare readonly groupNone: Box;
    private readonly scroll = new ListScroller<HeroGameVO>();

    constructor() {
        super("HERO_CHOOSE_UI");
        this.scroll.setPosition(202, 108, 560, 350);
        this.scroll.setRender(HeroChooseItem, { kind: "tile", columns: 5, gap: 17, rowGap: 18 });
        this.addChild(this.scroll);
    }

    initilize(heroes: HeroGameVO[]): void {
        this.scroll.dataList = heroes;
        // Follows the new data, so that the list does not stay as the last choice left it.
        this.scroll.reset();
        // An empty list is allowed and shows a notice instead of heroes.
        this.groupNone.visible = !heroes.length;
    }
}
