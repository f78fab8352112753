/*
 * Checks the waves, the price and the rewards of the LFZD dungeon. The setup fixes the day's
 * victories and a purse of 100 ingots, shortens the dungeon to two waves and sends three heroes
 * in. The tests then fell a whole camp at once and read the count, the purse and the boards. The
 * battle variable is shared, and the hook after each test closes what was opened last.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good } from "../../../src/config/ids/Good";
import { Location } from "../../../src/core/scene/Location";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import type { LFZD_FubenVO } from "../../../src/model/fuben/LFZD_FubenVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { EffectManager } from "../../../src/ui/effects/EffectManager";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { closeDungeon, type Opened, openDungeon, send } from "../fuben/dungeon";

const game = fieldForAll();
let battle: Opened;
afterEach(() => {
    closeDungeon(battle);
    vi.restoreAllMocks();
});

const winds = (): LFZD_FubenVO => FubenProxy.instance.getVO(Dungeon.LFZD);

/** Two waves against three heroes, on a day with some victories before. */
function open(victories: number): void {
    startPlayer(60);
    // The purse is known from here on, so the price of a victory is 100 minus what remains.
    GoodProxy.instance.addItem(Good.INGOT, 100, false);
    winds().curNum.setv(victories);
    // The spy is installed before its argument is evaluated, but it still calls the real getter at
    // that moment, so the slice comes from the full list. It must happen before the dungeon opens,
    // so that the battle finds two waves.
    vi.spyOn(winds(), "list", "get").mockReturnValue(winds().list.slice(0, 2));
    battle = openDungeon(Location.LFZD);
    send(battle, 3);
}

function strike(camp: number): void {
    for (const role of CampManager.instance.getList(camp)) role.setDirectHurt(1e9);
    // A short run lets the battle notice the deaths and react with a new wave or its end.
    game.run(50);
}

test.each([
    { victories: 0, price: 0 },
    { victories: 1, price: 30 },
    { victories: 2, price: 50 },
])("a wave comes when the last has fallen; victory $victories of the day costs $price", ({ victories, price }) => {
    const said = vi.spyOn(EffectManager, "addPopText");
    open(victories);
    strike(ConstRole.CAMP_ENEMY);
    expect([said.mock.lastCall?.[0], BattleManager.isEnd]).toEqual(["第2波！", false]);
    strike(ConstRole.CAMP_ENEMY);
    // With one earlier victory the count goes from 1 to 2 and 30 ingots are paid, leaving 70.
    expect([winds().curNum.v, 100 - GoodProxy.instance.getNum(Good.INGOT)]).toEqual([victories + 1, price]);
    expect(GoodProxy.instance.getNum(Good.WIND_CRYSTAL)).toBeGreaterThan(0);
    game.run(5000);
    expect(game.shows("WIN_REWARD_UI")).toBe(true);
});

test("a defeat costs nothing", () => {
    open(1);
    strike(ConstRole.CAMP_FRIEND);
    // The count stays at 1, the same count at which a victory would have cost 30 ingots.
    expect([game.shows("LOSE_UI"), winds().curNum.v, GoodProxy.instance.getNum(Good.INGOT)]).toEqual([true, 1, 100]);
});
