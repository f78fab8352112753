/*
 * Plays touches on an empty stage and checks who gets them: buttons, items below ornaments,
 * scrollers and widened small buttons. The buttons write their names into a shared list, which is
 * emptied together with the stage before each test, so the order of the names shows who was
 * reached and when. The tests of the second tap work differently: they ask a SecondTap directly
 * and pass the time in, so no clock has to run. Two tests of typed text need neither.
 */
import { type Container, updateRenderGroupTransforms } from "pixi.js";
import { beforeEach, expect, test } from "vitest";
import { Box } from "../../src/engine/Box";
import { Button } from "../../src/engine/Button";
import { Rect } from "../../src/engine/Rect";
import { widen } from "../../src/engine/reach";
import { Scroller } from "../../src/engine/Scroller";
import { SecondTap, tapOnce } from "../../src/engine/SecondTap";
import { TextInput } from "../../src/engine/TextInput";
import { setTouch } from "../../src/engine/Touch";
import { tap, touch } from "../touch";
import { emptyStage, run } from "./stage";

let stage: Container;
let taps: string[];

beforeEach(() => {
    stage = emptyStage();
    taps = [];
});

/**
 * The size of 100 by 40 puts the middle at (50, 20) for a button at the origin, which is the point
 * many tests below touch.
 */
function button(name: string, x = 0): Button {
    const made = new Button({ key: "" }, name);
    made.resize(100, 40);
    made.x = x;
    made.on("pointertap", () => taps.push(name));
    return made;
}

test("a button released outside springs back and is no tap", () => {
    const one = stage.addChild(button("开始"));
    touch(stage, "pointerdown", 50, 20);
    // The title's place is read while the button is held, as the release already moves it up
    // again.
    const sunk = one.title.y;
    touch(stage, "pointerup", 300, 300);
    expect(one.title.y).toBeLessThan(sunk);
    expect(taps).toEqual([]);
    tap(stage, 50, 20);
    expect(taps).toEqual(["开始"]);
});

test("a disabled button and one below a shade get no touch", () => {
    const [off, covered] = [button("off"), button("covered", 200)];
    const shade = new Rect(0);
    shade.resize(100, 40);
    shade.x = 200;
    setTouch(shade, "self");
    // The shade is added last and therefore lies above the covered button at the same place.
    stage.addChild(off, covered, shade);
    off.enabled = false;
    tap(stage, 50, 20);
    tap(stage, 250, 20);
    expect(taps).toEqual([]);
});

test("an ornament in a touchable item does not hide the button below it", () => {
    const item = stage.addChild(new Box());
    const ornament = new Rect(0);
    item.resize(200, 40);
    item.eventMode = "static";
    item.on("pointertap", () => taps.push("item"));
    ornament.resize(200, 40);
    item.addChild(button("inner"), ornament);
    ornament.eventMode = "passive";
    tap(stage, 50, 20);
    tap(stage, 150, 20);
    // The first tap reaches the inner button and then bubbles up to the item, which makes two
    // entries. The second, at 150, is beyond the inner button's width of 100 and reaches the item
    // alone.
    expect(taps).toEqual(["inner", "item", "item"]);
});

test("a drag scrolls and is no tap; the content comes to rest within its ends", () => {
    const scroller = stage.addChild(new Scroller());
    const content = new Box();
    content.resize(100, 1000);
    content.addChild(button("row"));
    scroller.resize(100, 200);
    scroller.viewport = content;
    touch(stage, "pointerdown", 50, 20);
    // The pointer climbs from 20 to -90, that is 110 in all. Frames run between the moves so that
    // the drag takes time on the test clock.
    for (const y of [0, -40, -90]) {
        run(16);
        touch(stage, "pointermove", 50, y);
    }
    touch(stage, "pointerup", 50, 10);
    run(2000);
    expect(taps).toEqual([]);
    expect(scroller.scrollV).toBeGreaterThan(80);
    scroller.scrollV = 0;
    // The same point counts as a tap again once the scroller is back at 0, so the drag has not
    // left the row deaf.
    tap(stage, 50, 20);
    expect(taps).toEqual(["row"]);
    touch(stage, "pointerdown", 50, 20);
    touch(stage, "pointermove", 50, 60);
    touch(stage, "pointermove", 50, 160);
    // While the finger holds it, the content may be pulled beyond its start; it springs back to 0
    // after the release.
    expect(scroller.scrollV).toBeLessThan(0);
    touch(stage, "pointerup", 50, 160);
    run(100);
    // a touch while it springs back
    tap(stage, 50, 20);
    run(1000);
    expect(scroller.scrollV).toBe(0);
});

test("a small button also takes touches beside it, but none that another one shown there takes", () => {
    const mask = button("mask");
    // The mask fills the whole stage below both small buttons and so records each touch that
    // neither of them takes.
    mask.resize(960, 540);
    const [one, other] = [button("one", 20), button("other", 64)];
    for (const small of [one, other]) {
        small.resize(40, 40);
        widen(small);
    }
    stage.addChild(mask, one, other);
    // The buttons cover 20 to 60 and 64 to 104. Six beside the edge (14) still counts, ten (10 and
    // 114) does not. At 58 and 65 both are within reach, and the one that really lies there wins.
    for (const x of [10, 14, 58, 65, 108, 114]) tap(stage, x, 20);
    expect(taps).toEqual(["mask", "one", "one", "other", "other", "mask"]);
    other.visible = false;
    // 65 is five beside the first button, which gets the touch now that the other one is hidden.
    tap(stage, 65, 20);
    expect(taps.at(-1)).toBe("one");
});

test("typed text is cut to whole characters", () => {
    const input = new TextInput({ max: 4 });
    input.type("𠮷刘备\n玄德");
    // The first sign takes two UTF-16 units, so this result has a length of 5 but four characters,
    // and those are what the limit counts. The line break has become a space.
    expect(input.text).toBe("𠮷刘备 ");
});

test("the gaps that iPhones leave in pinyin only stay in names, where they are refused", () => {
    const [account, name] = [new TextInput(), Object.assign(new TextInput(), { isName: true })];
    for (const input of [account, name]) input.type("li\u2006ming88");
    expect([account.text, name.text]).toEqual(["liming88", "li\u2006ming88"]);
});

test("the second tap of an impatient player only counts for what he tapped first", () => {
    // This local name hides the list of the same name above; here it is the judge of taps, not
    // their record.
    const taps = new SecondTap(stage);
    const at = { x: 50, y: 20 };
    const one = stage.addChild(button("升级"));
    expect([0, 150, 300].map(time => taps.isStray(time, at))).toEqual([false, false, false]);
    const opened = stage.addChild(button("购买"));
    // Another button now lies under the finger. The tap at 750 counts although the last ignored
    // one was just 150 earlier: ignored taps do not prolong the wait, which runs from the counted
    // tap at 300.
    expect([450, 600, 750].map(time => taps.isStray(time, at))).toEqual([true, true, false]);
    opened.removeFromParent();
    // With the upper button gone the first one is uncovered, which is again something new under
    // the finger. The tap at 850 is 45 to the side and counts at once.
    expect([taps.isStray(800, at), taps.isStray(850, { x: 95, y: 20 }), one.visible]).toEqual([true, false, true]);
});

test("what a tap brings gets no tap before it was seen, however long the phone takes to draw it", () => {
    const taps = new SecondTap(stage);
    const at = { x: 50, y: 20 };
    stage.addChild(button("登录"));
    taps.isStray(0, at);
    taps.release(at);
    stage.addChild(button("取消"));
    // 900 is longer than the wait in the test before, but nothing has been drawn since the new
    // button was added, so the tap is still a stray one.
    const late = taps.isStray(900, at);
    taps.draw(1000);
    // The wait begins with the drawing at 1000: 200 later is too early, 450 later is enough.
    expect([late, taps.isStray(1200, at), taps.isStray(1450, at)]).toEqual([true, true, false]);
});

test("a device's clock that is set back costs no taps", () => {
    const taps = new SecondTap(stage);
    const at = { x: 50, y: 20 };
    taps.isStray(3_600_000, at);
    stage.addChild(button("购买"));
    // The difference to the earlier tap is negative here. Compared with a wait as it stands, it
    // would look too short for as long as the clock lags behind.
    expect(taps.isStray(1000, at)).toBe(false);
});

test("a second tap is not meant for the next entry of a list, which the first one has brought to its place", () => {
    const taps = new SecondTap(stage);
    const at = { x: 50, y: 20 };
    const row = Object.assign(stage.addChild(new Box()), { data: "best sword" });
    row.addChild(button("穿上"));
    const first = taps.isStray(0, at);
    // The row and its button stay the same objects; the changed data alone makes it another entry.
    row.data = "second best sword";
    expect([first, taps.isStray(150, at), taps.isStray(450, at)]).toEqual([false, true, false]);
});

test("quick swipes over a list, which begin in the same place, all count", () => {
    const taps = new SecondTap(stage);
    const at = { x: 50, y: 20 };
    const row = Object.assign(stage.addChild(button("row")), { data: 0 });
    const swipes = [0, 200, 400].map(time => {
        const counts = !taps.isStray(time, at);
        // The finger leaves 80 above where it began, so this was a swipe and not a tap. Without
        // that, the new data below would make the next touch a stray one, as in the test before.
        taps.release({ x: 50, y: -60 });
        taps.draw(time + 16);
        row.data++;
        return counts;
    });
    expect(swipes).toEqual([true, true, true]);
});

test.each([
    { place: "in a list begins once it has left the tap's place", isListed: true },
    { place: "elsewhere does not, as it would be a tap", isListed: false },
])("a swipe that begins where a tap was ignored $place", ({ isListed }) => {
    const taps = new SecondTap(stage);
    const at = { x: 50, y: 20 };
    const hero = button("hero");
    tapOnce(hero);
    if (isListed) {
        const scroller = stage.addChild(new Scroller());
        scroller.resize(100, 100);
        scroller.viewport = hero;
    } else stage.addChild(hero);
    expect([taps.isStray(0, at), taps.isStray(150, at)]).toEqual([false, true]);
    // Eight away still belongs to the tap's place, twenty does not. Only inside a scroller does
    // leaving it turn the ignored touch into a swipe, and after that the next touch counts, too.
    expect([taps.isSwipe({ x: 50, y: 12 }), taps.isSwipe({ x: 50, y: 0 })]).toEqual([false, isListed]);
    expect(taps.isStray(200, at)).toBe(!isListed);
});

test("whoever taps steadily where a double tap counts once is not held up for ever", () => {
    const taps = new SecondTap(stage);
    tapOnce(stage.addChild(button("star")));
    const counted = [0, 300, 600, 900, 1200].filter(time => {
        const isStray = taps.isStray(time, { x: 50, y: 20 });
        taps.draw(time);
        return !isStray;
    });
    // 300 is too soon after 0 and is ignored, but 600 is measured from 0 and counts. It then
    // starts the next wait, so every second tap gets through.
    expect(counted).toEqual([0, 600, 1200]);
});

test("quick taps on options that stand close together all count; a double tap on one does not turn it back", () => {
    const taps = new SecondTap(stage);
    for (const y of [0, 36, 72]) {
        const option = stage.addChild(button("option"));
        // The options are 40 high at steps of 36, so neighbours overlap by 4.
        option.y = y;
        tapOnce(option);
    }
    // No frame is drawn in this test, so the new places of the options have to be brought into
    // their transforms by hand.
    updateRenderGroupTransforms(stage.renderGroup, true);
    // 20, 56 and 92 are the middles of the three options. The repeated 92 is a double tap and is
    // ignored; the return to 56 counts, as another option was tapped in between.
    const tapped = [20, 56, 92, 92, 56].map((y, i) => !taps.isStray(100 * i, { x: 50, y }));
    expect(tapped).toEqual([true, true, true, false, true]);
});
