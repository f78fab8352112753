import { expect, test } from "vitest";
import { Box } from "../../src/engine/Box";
import { place } from "../../src/engine/Place";
import { Rect } from "../../src/engine/Rect";

test("constraints hold when the parent and the node change their size", () => {
    const room = new Box();
    const [centred, right, wide] = [new Box(), new Box(), new Box()];
    room.resize(960, 540);
    for (const box of [centred, right]) box.resize(100, 50);
    place(centred, { centerX: 10, centerY: 0 });
    room.addChild(centred, right, wide);
    place(right, { right: 20, bottom: 20 });
    place(wide, { left: 5, right: 5 });
    expect([centred.x, centred.y, right.x, right.y, wide.width]).toEqual([440, 245, 840, 470, 950]);
    room.resize(1200, 540);
    centred.width = 200;
    expect([centred.x, right.x, wide.width]).toEqual([510, 1080, 1190]);
});

test("a centred node grows from its middle and keeps its upper left corner as x and y", () => {
    const room = new Box();
    const node = new Box();
    const mark = node.addChild(new Rect(0));
    room.resize(200, 100);
    node.resize(100, 50);
    mark.resize(100, 50);
    room.addChild(node);
    place(node, { centerX: 0, centerY: 0 });
    node.scale.set(0.5);
    expect([node.x, node.y]).toEqual([50, 25]);
    const { x, y, width } = node.getBounds();
    expect([x, y, width]).toEqual([75, 37.5, 50]);
});
