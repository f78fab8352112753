import { Container, Rectangle } from "pixi.js";
import { afterEach, beforeEach, expect, test } from "vitest";
import { DragCompt } from "../../src/core/comp/DragCompt";
import { ListScroller } from "../../src/core/comp/ListScroller";
import { LongTapCompt } from "../../src/core/comp/LongTapCompt";
import { PageCompt } from "../../src/core/comp/PageCompt";
import { TabImgCompt } from "../../src/core/comp/TabImgCompt";
import { GameCore } from "../../src/core/GameCore";
import { Layers } from "../../src/core/Layers";
import { AScrollItem } from "../../src/core/panel/AScrollItem";
import { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import type { Button } from "../../src/engine/Button";
import { Image } from "../../src/engine/Image";
import type { Label } from "../../src/engine/Label";
import { Rect } from "../../src/engine/Rect";
import type { SkinNode } from "../../src/engine/Theme";
import { bare, type Game } from "../play";
import { tap, touch } from "../touch";

const button = (name: string, left: number): SkinNode => ({ is: "button", name, key: "", w: 80, h: 40, at: { left, top: 0 } });
const skins: Record<string, SkinNode> = {
    PAGE_UI: {
        is: "group",
        w: 300,
        h: 40,
        children: [button("btnPrev", 0), { is: "label", name: "txtPage" }, button("btnNext", 200)],
    },
    ROW_ITEM: { is: "group", w: 80, h: 40 },
};

let game: Game;
let runs: number;

beforeEach(() => {
    game = bare(skins);
    runs = 0;
});
afterEach(() => game.close());

function knob(): Rect {
    const rect = new Rect(0);
    rect.resize(40, 40);
    rect.label = "knob";
    rect.eventMode = "static";
    return Layers.popLayer.addChild(rect);
}

test.each([
    { held: 300, beside: 0, times: 1 },
    { held: 1000, beside: 0, times: 2 },
    { held: 300, beside: 200, times: 0 },
    { held: 1000, beside: 200, times: 2 },
])("a button held for $held ms and released $beside beside it has run $times times", ({ held, beside, times }) => {
    GameCore.instance.pauseInside(game);
    new LongTapCompt(knob()).setFunc(() => runs++);
    game.press("knob");
    game.run(held);
    game.release("knob", beside);
    game.run(1000);
    expect(runs).toBe(times);
});

test("a held button stops when the finger slides off it", () => {
    new LongTapCompt(knob()).setFunc(() => runs++);
    game.press("knob");
    game.run(1000);
    for (const x of [20, 60]) touch(game.stage, "pointermove", x, 20);
    game.run(1000);
    expect(runs).toBe(2);
});

test("a slider's knob follows the finger inside its area", () => {
    const drag = new DragCompt(knob(), Layers.popLayer, new Rectangle(100, 0, 200, 0));
    drag.open_stage_move = true;
    drag.scaleX = 0.5;
    game.drag("knob", 50, 30);
    expect([drag.scaleX, drag.target.y]).toEqual([0.75, 0]);
    game.drag("knob", 500, 0);
    expect(drag.scaleX).toBe(1);
});

test.each([
    { finger: "that trembles", start: -100, dx: 4, x: -100, taps: 1 },
    { finger: "that drags", start: -100, dx: -100, x: -175, taps: 0 },
    { finger: "that pulls at the field's end", start: 0, dx: 12, x: 0, taps: 1 },
])("a finger $finger on the battlefield taps $taps times what stands there", ({ start, dx, x, taps }) => {
    const field = Layers.popLayer.addChild(new Container());
    const unit = knob();
    field.hitArea = new Rectangle(-1000, 0, 2000, 500);
    field.x = start;
    unit.x = 200;
    field.addChild(unit);
    unit.on("pointertap", () => runs++);
    const drag = new DragCompt(field, Layers.popLayer, new Rectangle(-500, 0, 500, 0));
    drag.open_off = false;
    game.drag("knob", dx, 0);
    expect([field.x, runs]).toEqual([x, taps]);
});

test("pages turn by touch and end where the list ends", () => {
    class PageUI extends LayoutEUI {
        declare readonly btnPrev: Button;
        declare readonly btnNext: Button;
        declare readonly txtPage: Label;
    }
    const view = Layers.popLayer.addChild(new PageUI("PAGE_UI"));
    const pages = new PageCompt<number>(2, () => runs++, view);
    pages.gotoPage(1);
    expect([view.txtPage.text, pages.curPageArr]).toEqual(["1/1", []]);
    pages.dataList = [1, 2, 3, 4, 5];
    pages.gotoPage(1);
    game.tap("btnNext");
    expect([view.txtPage.text, pages.curPageArr]).toEqual(["2/3", [3, 4]]);
    pages.gotoPage(9);
    expect([pages.curPage, pages.curPageArr, view.btnNext.eventMode]).toEqual([3, [5], "none"]);
    pages.gotoElementPage(2);
    expect([pages.curPage, runs]).toEqual([1, 5]);
});

test("only a touch on another tab that may open changes the choice", () => {
    const tabs = [0, 1, 2].map(i => {
        const tab = Layers.popLayer.addChild(new Image());
        Object.assign(tab, { label: `tab${i}`, width: 40, height: 40, x: i * 50 });
        return tab;
    });
    const row = new TabImgCompt(tabs, "", "", () => runs++);
    row.checkFunc = index => index !== 2;
    row.setFirstTab(0);
    row.setFirstTab(5);
    game.tap("tab1");
    game.tap("tab2");
    expect([row.selectIndex, runs]).toEqual([1, 1]);
    row.changeTab(1);
    expect(runs).toBe(2);
});

class Row extends AScrollItem<number> {
    constructor() {
        super("ROW_ITEM");
    }
}

test("only the first fill of a list comes item by item", () => {
    const scroller = Layers.popLayer.addChild(new ListScroller<number>());
    scroller.setPosition(0, 0, 100, 200);
    scroller.setRender(Row);
    scroller.showListDelay([]);
    scroller.showListDelay([1, 2, 3]);
    expect(scroller.dataList).toEqual([1]);
    game.run(16 * 5);
    expect(scroller.dataList).toEqual([1, 2, 3]);
    scroller.showListDelay([4, 5]);
    expect(scroller.dataList).toEqual([4, 5]);
});

test("arrows show that a row goes on, and lead there", () => {
    const scroller = Layers.popLayer.addChild(new ListScroller<number>());
    scroller.setPosition(0, 0, 200, 40);
    scroller.setRender(Row, { kind: "horizontal", gap: 0 });
    scroller.dataList = [1, 2];
    const arrows = (): boolean[] => scroller.children.filter(child => child instanceof Image).map(({ visible }) => visible);
    expect(arrows()).toEqual([false, false]);
    scroller.dataList = [1, 2, 3, 4, 5];
    scroller.reset();
    expect(arrows()).toEqual([false, true]);
    for (const [at, shown] of [
        [160, [true, true]],
        [200, [true, false]],
    ] as const) {
        tap(game.stage, 190, 20);
        game.run(400);
        expect([scroller.scrollH, arrows()]).toEqual([at, shown]);
    }
});
