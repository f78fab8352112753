import { afterEach, beforeEach, expect, test } from "vitest";
import { Layers } from "../../src/core/Layers";
import type { PanelEvent } from "../../src/core/PanelEvent";
import { AScrollItem } from "../../src/core/panel/AScrollItem";
import { BasePanel } from "../../src/core/panel/BasePanel";
import { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import { TweenPanel } from "../../src/core/panel/TweenPanel";
import type { Button } from "../../src/engine/Button";
import { List } from "../../src/engine/List";
import type { SkinNode } from "../../src/engine/Theme";
import { bare, type Game } from "../play";

const button = (name: string): SkinNode => ({ is: "button", name, key: "", w: 80, h: 40 });
const skins: Record<string, SkinNode> = {
    LOW_UI: { is: "group", w: 400, h: 200, children: [button("btnLow")] },
    HIGH_UI: { is: "group", w: 200, h: 100, children: [button("btnHigh")] },
    ROW_ITEM: { is: "group", w: 80, h: 40, children: [button("btnRow")] },
};

class LowUI extends LayoutEUI {
    declare readonly btnLow: Button;

    constructor(autoClean?: boolean) {
        super("LOW_UI", false, 0, 0, autoClean);
        this.initBtnTouch([this.btnLow]);
    }
}

class HighUI extends LayoutEUI {
    declare readonly btnHigh: Button;

    constructor() {
        super("HIGH_UI");
        this.initBtnTouch([this.btnHigh]);
    }
}

let heard: unknown[];

class LowPanel extends BasePanel<LowUI> {
    protected override readonly view = LowUI;

    protected override place(view: LowUI): void {
        this.addCenter(view, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent<LowUI>): void {
        heard.push(data ? [nameType, data] : nameType);
    }
}

class HighPanel extends TweenPanel<HighUI> {
    protected override readonly view = HighUI;

    override onPanel({ nameType }: PanelEvent<HighUI>): void {
        heard.push(nameType);
    }
}

let game: Game;

beforeEach(() => {
    heard = [];
    game = bare(skins);
});

afterEach(() => game.close());

test("touches on named parts reach the panel; a mask keeps them from what lies below and closes its panel", () => {
    const [low, high] = [new LowPanel(false), new HighPanel()];
    low.show();
    game.tap("btnLow");
    high.show();
    game.run(200);
    game.tap("btnHigh");
    expect(heard).toEqual(["btnLow", "btnHigh"]);
    expect(() => game.tap("btnLow")).toThrow("covered");
    const tapBeside = (): boolean => {
        game.press("btnLow");
        game.release("btnLow");
        return high.isOpen;
    };
    expect(tapBeside(), "the second tap of an impatient player").toBe(true);
    game.run(300);
    expect(tapBeside()).toBe(false);
    game.tap("btnLow");
    expect(heard).toEqual(["btnLow", "btnHigh", "btnLow"]);
});

test("the stage is locked while a panel zooms in, and free when the panel is destroyed before its end", () => {
    const panel = new HighPanel();
    panel.show();
    game.run(100);
    expect(() => game.tap("btnHigh")).toThrow("covered");
    panel.destroy();
    const below = new LowPanel(false);
    below.show();
    game.tap("btnLow");
    expect(heard).toEqual(["btnLow"]);
});

test("a destroyed panel builds a new view, and its old parts may still be written to", () => {
    const panel = new LowPanel();
    panel.show();
    const old = panel.UI as LowUI;
    panel.destroy();
    old.btnLow.text = "late";
    old.btnLow.x = 5;
    panel.show();
    expect(panel.UI).not.toBe(old);
    game.tap("btnLow");
    expect(heard).toEqual(["btnLow"]);
});

test.each([
    { autoClean: true, parts: 0 },
    { autoClean: false, parts: 1 },
])("a view that left the stage keeps $parts parts with autoClean $autoClean", ({ autoClean, parts }) => {
    const view = new LowUI(autoClean);
    Layers.popLayer.addChild(view);
    view.removeFromParent();
    expect(view.children.length).toBe(parts);
});

test("the panel hears a tap on a list's item with the item's data", () => {
    class Row extends AScrollItem<string> {
        declare readonly btnRow: Button;
        constructor() {
            super("ROW_ITEM");
            this.initBtnTouch([this.btnRow]);
        }
    }
    const panel = new LowPanel(false);
    panel.show();
    const list = new List<string>(Row);
    list.dataProvider.source = ["刘备"];
    panel.UI!.addChild(list);
    game.tap("btnRow");
    expect(heard).toEqual([["btnRow", "刘备"]]);
});
