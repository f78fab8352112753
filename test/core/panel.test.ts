/*
 * Drives panels and their views on a bare game whose skins are small groups with one button each.
 * A tap goes from the named part through its view to the panel's onPanel, which writes it to the
 * shared list `heard`; the tests compare that list with the taps they made. Masks, the lock during
 * a zoom, cleaning, scaling pictures and list items are checked along this path.
 */
import type { Container } from "pixi.js";
import { afterEach, beforeEach, expect, test } from "vitest";
import { Layers } from "../../src/core/Layers";
import type { PanelEvent } from "../../src/core/PanelEvent";
import { AScrollItem } from "../../src/core/panel/AScrollItem";
import { BasePanel } from "../../src/core/panel/BasePanel";
import { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import { TweenPanel } from "../../src/core/panel/TweenPanel";
import type { Button } from "../../src/engine/Button";
import { List } from "../../src/engine/List";
import { place } from "../../src/engine/Place";
import { Rect } from "../../src/engine/Rect";
import type { SkinNode } from "../../src/engine/Theme";
import { bare, type Game } from "../play";
import { tap, touch } from "../touch";

const button = (name: string): SkinNode => ({ is: "button", name, key: "", w: 80, h: 40 });
/**
 * The keys are the skin names that the views below pass to super(), and a button's name is also
 * the field under which its view finds it.
 */
const skins: Record<string, SkinNode> = {
    LOW_UI: { is: "group", w: 400, h: 200, children: [button("btnLow")] },
    HIGH_UI: { is: "group", w: 200, h: 100, children: [button("btnHigh")] },
    ROW_ITEM: { is: "group", w: 80, h: 40, children: [button("btnRow")] },
};

class LowUI extends LayoutEUI {
    /**
     * `declare` emits no field of its own. A real field would be set to undefined after super()
     * returns and wipe out the button that super() has put there.
     */
    declare readonly btnLow: Button;

    constructor(autoClean?: boolean) {
        super("LOW_UI", false, 0, 0, autoClean);
        // Has to follow super(), which creates the button from the skin.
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

class PictureUI extends LayoutEUI {
    constructor(picture: Container) {
        super("");
        this.addChild(picture);
        this.initDisplayTouch([picture]);
    }
}

let heard: unknown[];

class LowPanel extends BasePanel<LowUI> {
    protected override readonly view = LowUI;

    protected override place(view: LowUI): void {
        this.addCenter(view, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent<LowUI>): void {
        // Taps without data are noted as a bare name, those with data as a pair, so the expected
        // lists show which kind arrived.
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
    // Lets the zoom finish; until then the stage is locked and the tap on btnHigh would throw.
    game.run(200);
    game.tap("btnHigh");
    expect(heard).toEqual(["btnLow", "btnHigh"]);
    expect(() => game.tap("btnLow")).toThrow("covered");
    // game.tap throws when its target is covered. Pressing and releasing by hand sends the touch
    // to the same spot anyway, where it meets the mask of the high panel.
    const tapBeside = (): boolean => {
        game.press("btnLow");
        game.release("btnLow");
        return high.isOpen;
    };
    // At 200 ms after show the mask still swallows the tap and the panel stays open; 300 ms later
    // the same tap closes it.
    expect(tapBeside(), "the second tap of an impatient player").toBe(true);
    game.run(300);
    expect(tapBeside()).toBe(false);
    game.tap("btnLow");
    expect(heard).toEqual(["btnLow", "btnHigh", "btnLow"]);
});

test("the stage is locked while a panel zooms in, and free when the panel is destroyed before its end", () => {
    const panel = new HighPanel();
    panel.show();
    // Half of the 200 ms that the test above grants the zoom, so the panel is destroyed while it
    // still holds its lock. If destroy kept that lock, btnLow could not be tapped afterwards.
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
    // Keeps the view beyond its panel's destruction, like code that answers late. Writing to its
    // button must not throw, and show must build another view instead of bringing this one back.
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
    // Leaving the stage is what triggers the cleaning. The skin has one button, so a kept view
    // counts 1 part and a cleaned one 0.
    view.removeFromParent();
    expect(view.children.length).toBe(parts);
});

// In each case the picture covers x 200 to 300 and y 100 to 180. The taps lie one unit inside
// these edges, where a picture that shrank towards the wrong point would slip away from under the
// finger.
test.each([
    { about: "its corner", middle: false, pivot: 0 },
    { about: "its middle", middle: true, pivot: 0 },
    { about: "its pivot", middle: false, pivot: 30 },
])("a picture that scales about $about takes taps up to its edges, and then stands as before", ({ middle, pivot }) => {
    const picture = new Rect(0);
    picture.resize(100, 80);
    picture.pivot.set(pivot);
    place(picture, { left: 200, top: 100, middle });
    picture.on("pointertap", () => heard.push("tap"));
    Layers.popLayer.addChild(new PictureUI(picture));
    // structuredClone copies the numbers, so `before` cannot change along with the picture it was
    // taken from.
    const state = (): unknown => structuredClone([picture.getBounds().rectangle, picture.scale.x, picture.origin.x, picture.origin.y]);
    const before = state();
    for (const x of [201, 299]) for (const y of [101, 179]) tap(game.stage, x, y);
    touch(game.stage, "pointerdown", 299, 179);
    expect(state()).not.toEqual(before);
    // Released outside the picture: this adds no fifth tap, yet bounds, scale and origin have to
    // return to what they were.
    touch(game.stage, "pointerup", 500, 300);
    expect([heard, state()]).toEqual([Array(4).fill("tap"), before]);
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
    // The list sits inside the panel's view, so a row's tap has a way up to onPanel. The one entry
    // of the source gives one row, and its value arrives as `data`.
    panel.UI!.addChild(list);
    game.tap("btnRow");
    expect(heard).toEqual([["btnRow", "刘备"]]);
});
