/*
 * Draws two halves, goods on the left and talents on the right, each with a row of places for what
 * is chosen above a list of what can be chosen. The places and lists are built once; initilize
 * fills them and slides the halves in. The choice itself lives in PackProxy, so after a change the
 * owner calls refreshGood or refreshSkill. Taps on filled places leave as panel events and change
 * nothing here.
 */
import type { Container } from "pixi.js";
import { GoodUse } from "../../config/ids/Good";
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import type { AScrollItem } from "../../core/panel/AScrollItem";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import { place } from "../../engine/Place";
import { Tween } from "../../engine/Tween";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { GoodVO } from "../../model/good/GoodVO";
import { LordProxy } from "../../model/lord/LordProxy";
import type { TalentVO } from "../../model/lord/TalentVO";
import { PackProxy } from "../../model/option/PackProxy";
import { PackGoodItem } from "./PackGoodItem";
import { PackMenuGoodItem } from "./PackMenuGoodItem";
import { PackMenuSkillItem } from "./PackMenuSkillItem";
import { PackSkillItem } from "./PackSkillItem";

/** The chosen goods and talents over all that could be chosen. */
export class PackUI extends LayoutEUI {
    declare readonly groupLeft: Box;
    declare readonly groupRight: Box;
    declare readonly groupNoGood: Box;
    declare readonly groupNoSkill: Box;
    declare readonly btnClose: Image;

    private readonly goods: PackGoodItem[];
    private readonly skills: PackSkillItem[];
    private readonly goodList: ListScroller<GoodVO>;
    private readonly skillList: ListScroller<TalentVO>;

    constructor() {
        super("PACK_UI", true);
        const { groupLeft, groupRight } = this;
        // Places stand 85 apart, so the goods start at 25, 110, 195, 280 and 365.
        this.goods = [0, 1, 2, 3, 4].map(i => addSlot(new PackGoodItem(), groupLeft, 25 + 85 * i));
        this.skills = [0, 1, 2].map(i => addSlot(new PackSkillItem(), groupRight, 35 + 85 * i));
        this.goodList = addList<GoodVO>(PackMenuGoodItem, groupLeft, 35, 400);
        this.skillList = addList<TalentVO>(PackMenuSkillItem, groupRight, 20, 280);
        // The places themselves take the taps; the rows in the lists register their own buttons.
        this.initDisplayTouch([this.btnClose, ...this.goods, ...this.skills]);
    }

    initilize(): void {
        this.goodList.dataList = GoodProxy.instance.getType(GoodUse.BATTLE);
        this.skillList.dataList = LordProxy.instance.vo.talent.skillList;
        // Read from the lists just filled above, so the notes for an empty list depend on this
        // order.
        this.groupNoGood.visible = !this.goodList.dataList.length;
        this.groupNoSkill.visible = !this.skillList.dataList.length;
        this.showGoods();
        this.showSkills();
        // The halves come in from opposite sides: the left one moves from -470 to 0, the right one
        // from 820 to 500.
        slide(this.groupLeft, -470, 0);
        slide(this.groupRight, 820, 500);
    }

    refreshGood(): void {
        // All rows are refreshed, not just the tapped one, since reaching or leaving the limit of
        // five changes the button in the others too.
        this.goodList.refresh();
        this.showGoods();
    }

    refreshSkill(): void {
        this.skillList.refresh();
        this.showSkills();
    }

    private showGoods(): void {
        const { good } = PackProxy.instance;
        // Place i shows the id at index i of the choice. Each place is filled again, so those
        // behind a removed good are brought up to date as well.
        this.goods.forEach((slot, i) => void slot.initData(GoodProxy.instance.getVO(good[i])));
    }

    private showSkills(): void {
        const { talent } = PackProxy.instance;
        this.skills.forEach((slot, i) => void slot.initData(LordProxy.instance.vo.talent.getVO(talent[i])));
    }

    protected override onDown(part: Container): void {
        // Places are told apart by class, since each kind has its own event, and the good or
        // talent is taken from the place itself.
        if (part === this.btnClose) super.onDown(part);
        else if (part instanceof PackGoodItem) this.remove("removeGood", part.data);
        else if (part instanceof PackSkillItem) this.remove("removeSkill", part.data);
    }

    private remove(event: string, chosen: unknown): void {
        // An empty place holds null and sends nothing; PackPanel reads baseInfo from the data and
        // could not handle null.
        if (chosen) EventManager.dispatchPanelEvent(this, event, chosen);
    }
}

function addSlot<T extends Container>(slot: T, group: Box, x: number): T {
    place(slot, { left: x, top: 45, middle: true });
    return group.addChild(slot);
}

function addList<T>(item: new () => AScrollItem<T>, group: Box, x: number, width: number): ListScroller<T> {
    const scroller = new ListScroller<T>();
    scroller.setPosition(x, 149, width, 308);
    scroller.setRender(item, { kind: "vertical", gap: 5 });
    return group.addChild(scroller);
}

function slide(group: Container, from: number, x: number): void {
    // Drops a slide still under way when the view is opened again, so that two tweens do not pull
    // at the same x.
    Tween.removeTweens(group);
    group.x = from;
    Tween.get(group).to({ x }, 300, Ease.quadOut);
}
