import { type Container, updateRenderGroupTransforms } from "pixi.js";
import { beforeEach, expect, test } from "vitest";
import { Box } from "../../src/engine/Box";
import { List, type ListItem } from "../../src/engine/List";
import { Scroller } from "../../src/engine/Scroller";
import { SecondTap } from "../../src/engine/SecondTap";
import { tap } from "../touch";
import { emptyStage } from "./stage";

class Row extends Box implements ListItem<string> {
    static built = 0;
    selected = false;
    shown: string[] = [];

    constructor() {
        super();
        Row.built++;
        this.resize(100, 20);
    }

    get data(): string {
        return this.shown[this.shown.length - 1];
    }
    set data(data: string) {
        this.shown.push(data);
    }
}

let stage: Container;
let scroller: Scroller;
let list: List<string>;

beforeEach(() => {
    stage = emptyStage();
    Row.built = 0;
    scroller = stage.addChild(new Scroller());
    scroller.resize(100, 100);
    list = new List<string>(Row, { kind: "vertical", gap: 5 });
    scroller.viewport = list;
    list.dataProvider.source = Array.from({ length: 1000 }, (_, i) => `row ${i}`);
});

test("a long list builds only what is seen", () => {
    scroller.scrollV = 5000;
    expect(Row.built).toBeLessThan(10);
    expect(list.height).toBe(1000 * 25 - 5);
    expect(list.getItem(200)?.data).toBe("row 200");
    expect(list.getItem(200)?.y).toBe(5000);
});

test("a redraw keeps the place and shows the new entries", () => {
    scroller.scrollV = 5000;
    list.dataProvider.source[200] = "new";
    list.dataProvider.refresh();
    expect(scroller.scrollV).toBe(5000);
    expect(list.getItem(200)?.data).toBe("new");
    list.dataProvider.source = ["only"];
    expect(scroller.scrollV).toBe(0);
});

test("a tap chooses the entry and tells of it", () => {
    const told: unknown[] = [];
    list.on("itemTap" as never, ((event: { item: string; itemIndex: number }) => told.push([event.item, event.itemIndex])) as never);
    scroller.scrollV = 250;
    tap(stage, 50, 30);
    expect(told).toEqual([["row 11", 11]]);
    expect([list.selectedIndex, list.getItem(11)?.selected, list.getItem(12)?.selected]).toEqual([11, true, false]);
});

test.each([
    { layout: { kind: "tile", gap: 10 } as const, width: 330, at: [110, 30], size: [320, 50] },
    { layout: { kind: "tile", gap: 10, columns: 2, rowGap: 0 } as const, width: 500, at: [0, 40], size: [210, 60] },
    { layout: { kind: "horizontal", gap: 10 } as const, width: 500, at: [440, 0], size: [540, 20] },
])("layout $layout", ({ layout, width, at, size }) => {
    const tiles = new List<string>(Row, layout);
    tiles.dataProvider.source = ["a", "b", "c", "d", "e"];
    tiles.width = width;
    const last = tiles.getItem(4)!;
    expect([last.x, last.y]).toEqual(at);
    tiles.resize(null, null);
    scroller.resize(width, 300);
    scroller.viewport = tiles;
    expect([tiles.width, tiles.height]).toEqual(size);
});

test("where several entries can be chosen, a double tap on one counts once", () => {
    list.chooseSeveral();
    const taps = new SecondTap(stage);
    for (const [time, y] of [
        [0, 10],
        [150, 10],
        [300, 35],
    ]) {
        updateRenderGroupTransforms(stage.renderGroup, true);
        if (!taps.isStray(time, { x: 50, y })) tap(stage, 50, y);
    }
    expect(list.selectedIndices).toEqual([0, 1]);
});
