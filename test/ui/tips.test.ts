/*
 * Checks when tips open and close and where they stand. Tips come up in two ways: by a touch on a
 * cell or a part bound with StringTip, or directly through TipManager, where the test itself gives
 * the position. Places are compared with the size of the tip measured after it is shown, as that
 * depends on the text.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Layers } from "../../src/core/Layers";
import type { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import { Rect } from "../../src/engine/Rect";
import { RewardVO } from "../../src/model/good/RewardVO";
import { RewardItem } from "../../src/ui/items/RewardItem";
import { StringTip } from "../../src/ui/tips/StringTip";
import { TipID } from "../../src/ui/tips/TipID";
import { TipManager } from "../../src/ui/tips/TipManager";
import type { Game } from "../play";
import { tap } from "../touch";
import { TABLES } from "../worlds/model";
import { textOf, uiGame } from "../worlds/uiGame";

let game: Game;

beforeEach(async () => {
    // A copy of an ordinary equipment row under the id 7000, which the reward in the first test
    // refers to.
    game = await uiGame({ equip: [{ ...TABLES.equip[0], id: 7000 }] });
});

afterEach(() => game.close());

test("a tap on a cell explains what is in it, a tap anywhere closes it", () => {
    const cell = new RewardItem();
    cell.label = "cell";
    Layers.popLayer.addChild(cell);
    game.tap("cell");
    // A cell without data has nothing to explain, so the tap opens no tip.
    expect(game.shows("TIP_EQUIP_UI")).toBe(false);
    cell.data = new RewardVO(7000, 1);
    game.tap("cell");
    game.run(500);
    expect(game.shows("TIP_EQUIP_UI")).toBe(true);
    tap(game.stage, 480, 270);
    expect(game.shows("TIP_EQUIP_UI")).toBe(false);
});

test("a word tip lasts while the finger is down, wherever it is lifted", () => {
    const part = new Rect("#fff");
    part.label = "part";
    part.resize(40, 40);
    part.position.set(400, 300);
    Layers.popLayer.addChild(part);
    StringTip.create(part, "别按");
    // The part is 40 wide, so a finger that moves by 200 is lifted outside it. The tip must close
    // there too.
    for (const [dx, dy] of [
        [0, 0],
        [200, 0],
    ]) {
        game.press("part");
        expect(textOf(game, "txt")).toBe("别按");
        game.release("part", dx, dy);
        expect(game.shows("TIP_STRING_UI")).toBe(false);
    }
    game.press("part");
    // A part taken away under the finger gets no release, so its removal has to close the tip. It
    // also ends the binding: put back and pressed, the part shows none.
    part.removeFromParent();
    expect(game.shows("TIP_STRING_UI")).toBe(false);
    Layers.popLayer.addChild(part);
    game.press("part");
    expect(game.shows("TIP_STRING_UI")).toBe(false);
});

test("a word tip stands by its part on a phone held upright too", () => {
    game.stage.rotation = Math.PI / 2;
    // A quarter turn sends (x, y) to (-y, x); adding 540 brings it back into view, so the part at
    // (700, 400) appears at (140, 700). The tip has to be placed in the stage's own coordinates,
    // not in those of the screen.
    game.stage.x = 540;
    const part = new Rect("#fff");
    part.label = "part";
    part.resize(40, 40);
    part.position.set(700, 400);
    Layers.popLayer.addChild(part);
    StringTip.create(part, "别按");
    game.press("part");
    const { x, y, width, height } = game.find("txt")!.parent as LayoutEUI;
    expect([x + width / 2, y + height + 5]).toEqual([700, 400]);
});

// The usual place is centred, 5 above the point. At y = 20 and at x = 3 this would leave the
// screen, so the coordinate stops at 0; at x = 950 the tip moves wholly to the left, 5 away from
// the point.
test.each([
    { case: "above its point", pos: { x: 480, y: 300 }, at: (w: number, h: number) => [480 - w / 2, 300 - h - 5] },
    { case: "to the left at the right edge", pos: { x: 950, y: 300 }, at: (w: number, h: number) => [950 - w - 5, 300 - h - 5] },
    { case: "at the top edge", pos: { x: 480, y: 20 }, at: (w: number) => [480 - w / 2, 0] },
    { case: "at the left edge", pos: { x: 3, y: 300 }, at: (_: number, h: number) => [0, 300 - h - 5] },
])("a word tip stands $case", ({ pos, at }) => {
    TipManager.instance.show(TipID.STR, { str: "吃饱了打仗，力气多两成。", pos });
    const view = game.find("txt")!.parent as LayoutEUI;
    expect([view.x, view.y]).toEqual(at(view.width, view.height));
});

test("a page grows with its text, from 170 on", () => {
    const heights = [1, 30].map(lines => {
        TipManager.instance.show(TipID.PAPER, Array(lines).fill("一").join("<br>"));
        return game.find("bg")!.height;
    });
    expect(heights[0]).toBe(170);
    // Thirty lines of 26 make 780, plus the distance of the text from the top, once above and once
    // below. A single line still gets the least height of 170.
    expect(heights[1]).toBe(30 * 26 + 2 * game.find("txt")!.y);
});
