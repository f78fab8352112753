/*
 * Lists heroes in a horizontal scroller and sends the tapped one on as a "selectItem" panel event.
 * The scroller is built once, and `initilize` fills it and fits its width to the number of heroes.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { ListItem } from "../../engine/List";
import { place } from "../../engine/Place";
import type { BaseRole } from "../role/BaseRole";
import { SkillHeroChooseItem } from "./SkillHeroChooseItem";

/** How many heroes fit without scrolling. */
const ROOM = 5;

export class SkillHeroChooseUI extends LayoutEUI {
    private readonly scroller = new ListScroller<BaseRole>();

    constructor() {
        super("SKILL_HERO_CHOOSE_UI");
        this.scroller.setPosition(80, 190, 800, 160);
        // The cast is needed because the item's own type also admits null as data.
        this.scroller.setRender(SkillHeroChooseItem as new () => ListItem<BaseRole>, { kind: "horizontal", gap: 15 });
        this.scroller.scrollPolicyV = "off";
        this.scroller.list.on("itemTap", this.selectItem, this);
        place(this.scroller, { centerX: 0 });
        this.addChild(this.scroller);
    }

    initilize(heroes: BaseRole[]): void {
        this.scroller.dataList = heroes;
        this.scroller.reset();
        // An item takes 150 and the gap 15, so three heroes need 165 * 2 + 150 = 480. Five would
        // need 810, a little more than the 800 at which the width stops growing.
        this.scroller.width = heroes.length >= ROOM ? 800 : 165 * (heroes.length - 1) + 150;
    }

    private selectItem({ item }: { item: BaseRole }): void {
        EventManager.dispatchPanelEvent(this, "selectItem", item);
    }
}
