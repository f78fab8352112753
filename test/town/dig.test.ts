/*
 * Plays the treasure dig through its real window, with the goods, the dig clock and the count of
 * paid speed-ups read back from their proxies. One test pays ingots to finish a dig and takes the
 * chest; the other lets the dig run out while the price question is still open. Both use one game,
 * which settleIn prepares before each test.
 */
import { beforeEach, expect, test } from "vitest";
import { DefineData } from "../../src/config/DefineData";
import { Counter } from "../../src/config/ids/Counter";
import { GoodUse } from "../../src/config/ids/Good";
import { Lang } from "../../src/config/Lang";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { DigProxy } from "../../src/model/town/DigProxy";
import { DigText } from "../../src/town/dig/DigText";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { textOf } from "../worlds/uiGame";
import { answer, passRewards, press } from "../worlds/window";
import { settleIn, visit } from "./visits";

const [GOLD, INGOT, OIL] = [1000, 1001, 1033];
const game = townForAll(90);

beforeEach(() => settleIn(game, 90));

const pieces = (): number[] => GoodProxy.instance.getInfoByType(GoodUse.MAP_PIECE).map(({ id }) => id);

function fillPockets(): void {
    // Ingots start at 100,000, so the tests read what was spent as 100,000 minus what is left.
    for (const id of [GOLD, INGOT, OIL]) GoodProxy.instance.addItem(id, 100_000, false);
}

test("five different pieces start a dig, ingots end it, and the chest is saved before it opens", async () => {
    fillPockets();
    // One kind of piece is held back, so the first press must be refused although the pockets are
    // otherwise full.
    const [last, ...others] = pieces();
    for (const id of others) GoodProxy.instance.addItem(id, 2, false);
    await visit(game, 104);
    expect(answer(game, "btnOK")).toBe(Lang.load(DigText.MAPS_MISSING));
    GoodProxy.instance.addItem(last, 2, false);
    press(game, "btnOK");
    // Two of each piece were given; one of each is left, so a start takes exactly one per kind.
    expect(pieces().map(own)).toEqual([1, 1, 1, 1, 1]);
    expect(textOf(game, "txtTime")).toContain("04:00:00");
    expect(DigProxy.instance.time.v).toBe(DefineData.DIG_TIME.v);

    press(game, "btnSpeed");
    press(game, "btnOK");
    expect([100_000 - own(INGOT), DigProxy.instance.time.v]).toEqual([DefineData.DIG_SPEED_NEED[0].v, 0]);
    game.tap("btnOpen");
    await game.until(() => game.shows("REWARD_GET_UI"), "the treasure");
    passRewards(game);
    expect([DigProxy.instance.status.v, game.shows("GOOD_ITEM"), game.find("btnOpen")]).toEqual([0, true, null]);
});

test("a dig that ends by itself while the lord thinks about the price costs nothing more", async () => {
    fillPockets();
    DigProxy.instance.start();
    // With nine speed-ups counted the button must show the last price in the list.
    MarkProxy.instance.addValue(Counter.DIG_SPEEDUPS, 9);
    await visit(game, 104);
    expect(textOf(game, "txtSpeed")).toBe(Lang.load(DigText.HURRY_PRICE, null, DefineData.DIG_SPEED_NEED.at(-1)!.v));
    press(game, "btnSpeed");
    // The whole dig time passes while the question is open. Confirming it afterwards must leave
    // both the ingots and the count of nine as they were.
    DigProxy.instance.countOffline(DefineData.DIG_TIME.v);
    press(game, "btnOK");
    expect([own(INGOT), MarkProxy.instance.getValue(Counter.DIG_SPEEDUPS), !!game.find("btnOpen")]).toEqual([100_000, 9, true]);
});
