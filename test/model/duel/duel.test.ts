/*
 * Covers the duel and the ladder with their teams, rivals and scores, and also the duel shop and
 * the chests for wins. Both arenas fill their teams from the lord's sorted heroes and send their
 * score when the scene changes. Opening hours depend on the shared clock, which is set to 15:00
 * before each test because a closed duel drops its rivals. Requests are replaced by a mock, so no
 * server takes part.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { DuelBoxProxy } from "../../../src/model/duel/DuelBoxProxy";
import { DuelProxy } from "../../../src/model/duel/DuelProxy";
import { DuelShopProxy } from "../../../src/model/duel/DuelShopProxy";
import { SoloProxy } from "../../../src/model/duel/SoloProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { Notice } from "../../../src/model/notify";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { Rank_Submit_Req } from "../../../src/net/req/rank/Rank_Submit_Req";
import { startModel } from "../../worlds/model";

/**
 * Eight offers stand against six places in the shop, so it has to choose. The chests have no id of
 * their own and are looked up by the wins they need.
 */
const tables = {
    define: [{ key: "SOLO_SEARCH_NUM", value: "5" }],
    mark: [{ id: 30, max: 0, daily: 1 }],
    duel_box: [1, 3].map(need => ({ need, reward: 1 })),
    duel_shop: Array.from({ length: 8 }, (_, i) => ({ id: i + 1, limit: 2, reward: "1001&1", price: 10 })),
    solo_segment: [
        { id: 1, name: "青铜", need: 10, reward: 1 },
        { id: 2, name: "白银", need: 50, reward: 1 },
    ],
};

beforeEach(async () => {
    await startModel({ tables });
    setHour(15);
});

function setHour(hour: number, minute = 0): void {
    TimeProxy.instance.cur.stamp = new Date(2030, 0, 1, hour, minute).getTime();
}

function employ(count: number): number[] {
    const ids = Array.from({ length: count }, (_, i) => 101 + i);
    for (const id of ids) HeroProxy.instance.addEmploy(id, 0);
    // Returns the heroes in the order of the lord's sorted list, from which teams are filled, and
    // not in the order of employment.
    return LordProxy.instance.vo.hero.sortList.map(hero => hero.roleInfo.id);
}

// The duel is open from 12:00 up to, but not including, 21:00; the rows test the minute on either
// side of both limits.
test.each([
    { hour: 11, minute: 59, locked: true },
    { hour: 12, minute: 0, locked: false },
    { hour: 20, minute: 59, locked: false },
    { hour: 21, minute: 0, locked: true },
])("at $hour:$minute the duel is locked: $locked", async ({ hour, minute, locked }) => {
    // The eighth field lists the rival's heroes. Their third numbers, 900 and 800, add up to the
    // battle rate of 1700 expected below.
    const rival = [7, 20, "关羽", 101, 350, 1, "3&2&1&0", "101&1&900&101|102&0&800&102", ""];
    const saved = [rival, rival, rival, rival, rival];
    DuelProxy.instance.loadData = saved as never;
    setHour(hour, minute);
    // A closed duel saves null, although the loaded rivals are still in the list. Only checkRival
    // empties it.
    expect(DuelProxy.instance.saveData).toEqual(locked ? null : saved);
    expect(DuelProxy.instance.list[0].battleRate).toBe(1700);
    await DuelProxy.instance.checkRival();
    expect(DuelProxy.instance.list.length).toBe(locked ? 0 : 5);
});

test.each([
    { heroes: 3, main: 3, second: 0, solo: 3 },
    { heroes: 12, main: 5, second: 5, solo: 5 },
])("short teams are filled with the first of $heroes heroes", ({ heroes, main, second, solo }) => {
    const order = employ(heroes);
    const lord = LordProxy.instance;
    // A ladder team of one, the last hero in the order, is too short; the check replaces it by the
    // first heroes instead of adding to it.
    lord.soloTeam = order.slice(-1);
    DuelProxy.instance.checkMyTeam();
    SoloProxy.instance.checkMyTeam();
    expect([lord.duelMain, lord.duelFu, lord.soloTeam]).toEqual([
        order.slice(0, main),
        order.slice(main, main + second),
        order.slice(0, solo),
    ]);
    // A full team is the player's own choice: the second check must leave the reversed order
    // alone, so the former last hero stays in front.
    lord.duelMain = [...lord.duelMain].reverse();
    DuelProxy.instance.checkMyTeam();
    expect(lord.duelMain[0]).toBe(order[main - 1]);
});

test.each([
    { name: "duel", arena: () => DuelProxy.instance, rank: () => DuelProxy.instance.rankNum },
    { name: "ladder", arena: () => SoloProxy.instance, rank: () => SoloProxy.instance.rankNum.v },
])("a $name whose score was lost on the way sends it again on the way back, and the way is open", async ({ arena, rank }) => {
    // Keeps the search for rivals out of the count, so that only the requests with scores are
    // measured.
    vi.spyOn(DuelProxy.instance, "checkRival").mockResolvedValue(true);
    const scene = vi.spyOn(Notice, "scene").mockReturnValue();
    let broken = false;
    // Written as a function and not an arrow, because it needs the request as this. Depending on
    // the flag, the request is dropped or answered with rank 5.
    const send = vi.spyOn(Rank_Submit_Req.prototype, "send").mockImplementation(function (this: Rank_Submit_Req) {
        if (broken) this.drop("lost");
        else void this.decodeData({ code: 0, content: { rankNum: 5, arr: [] }, timestamp: 0 });
    });
    await arena().gotoScene(true);
    await arena().gotoScene(false);
    // Going in and coming back with an intact connection costs a single request.
    expect(send).toHaveBeenCalledTimes(1);
    broken = true;
    expect(await arena().submitScore()).toBe(false);
    await arena().gotoScene(false);
    // Three requests: the first round, the failed submission and the repeat on the way back. The
    // repeat fails as well, yet the scene changed all three times, so a lost score does not hold
    // the player.
    expect([send.mock.calls.length, scene.mock.calls.length]).toEqual([3, 3]);
    broken = false;
    await arena().gotoScene(false);
    // The score was still pending, so the next way back sends it a fourth time, and the answer
    // finally sets the rank.
    expect([send.mock.calls.length, rank()]).toEqual([4, 5]);
    // The spies sit on shared objects and a prototype; left in place, they would carry over into
    // later tests.
    vi.restoreAllMocks();
});

test("the shop has six different offers, and forgets those that the game no longer has", () => {
    const shop = DuelShopProxy.instance;
    shop.loadData = "";
    expect(new Set(shop.list.map(offer => offer.baseInfo.id)).size).toBe(6);
    // Offer 1 has been bought 2 times, which is its limit, so it is empty; offer 2 is untouched,
    // and 99 is not in the table.
    shop.loadData = "1&2|2&0|99&1";
    expect(shop.saveData).toBe("1&2|2&0");
    expect(shop.list.map(offer => offer.isEmpty)).toEqual([true, false]);
});

test("a shop that is sold out stays so until tomorrow", () => {
    const shop = DuelShopProxy.instance;
    shop.list = [];
    // The saved form of a sold-out shop must load as an empty list and not as a reason to draw new
    // offers, or reloading would refill it.
    shop.loadData = shop.saveData;
    expect(shop.list).toEqual([]);
    shop.dailyRefresh();
    expect(shop.list.length).toBe(6);
});

test("chests open by the day's wins and close at night", () => {
    const boxes = DuelBoxProxy.instance;
    // Two wins reach the chest that needs 1 but not the one that needs 3, which is also the
    // highest need.
    MarkProxy.instance.addValue(Counter.DUEL_WINS, 2);
    expect([boxes.canGet, boxes.getVO(3)?.canGet, boxes.maxWinNum]).toEqual([true, false, 3]);
    // The text lists the chests already opened. With 1 taken and 3 out of reach nothing is left to
    // get, and 99 is dropped because no such chest exists.
    boxes.loadData = "1&99";
    expect([boxes.canGet, boxes.saveData]).toEqual([false, "1"]);
    boxes.dailyRefresh();
    expect(boxes.saveData).toBe("");
});

// A need counts as reached at exactly its value: 10 is in the first segment, while 9 is in none
// and shows dashes.
test.each([
    { score: 9, id: 0, name: "---" },
    { score: 10, id: 1, name: "青铜" },
    { score: 50, id: 2, name: "白银" },
])("a solo score of $score is in segment $name", ({ score, id, name }) => {
    const solo = SoloProxy.instance;
    // Two of five searches are used, which leaves 3/5, and 3 wins in 7 fights are 42.9 percent,
    // cut to 42.
    solo.loadData = `${score}&2&7&3&1`;
    expect([solo.segID, solo.segName, solo.winRate, solo.searchStatus]).toEqual([id, name, 42, "3/5"]);
});
