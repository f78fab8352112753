/*
 * Checks the save as a whole: a document with something in every section is loaded, and the
 * document written afterwards is compared with it. The tests go through load() and saved(), which
 * pass JSON text to and from StoreProxy as one piece. Later ones change the input, by emptying
 * sections or adding unknown ids, or move the clock forward and let checkOffline settle the time
 * between. The random source is fixed and the start time is set, so that generated content comes
 * out the same each time.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { App } from "../../src/config/ids/App";
import { Counter } from "../../src/config/ids/Counter";
import { Random } from "../../src/engine/Random";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { PhoneProxy } from "../../src/model/phone/PhoneProxy";
import { WantedProxy } from "../../src/model/town/WantedProxy";
import { UnionProxy } from "../../src/model/union/UnionProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { world } from "../worlds/features";
import { startModel } from "../worlds/model";

/**
 * 15 May 2030 at 15:00 local time, as months count from 0. The hour and the weekday matter to the
 * tests about returning later.
 */
const NOON = new Date(2030, 4, 15, 15).getTime();
const UNION = 9;

/** A player who has something in every section, in the order and layout of the save. */
const SAVED: Record<string, unknown> = {
    activity: {
        activity1: "3&1",
        activity3: Array.from({ length: 12 }, (_, i) => `0&${i}&0`).join("|"),
        activity2: "1&1",
        activity5: "60&3&1&5",
        activity6: "2",
        activity200: "50&1&7&3&1",
    },
    area: "1&1&0&0&1|2&0&0&0&0",
    area_realm: "1&1&1&0|2&0&0&0",
    newbird: [null, "1&2&10&1&10&2&1&3&4&2&1.5&10"],
    birdpk: "150&1&1&2&1&0&0",
    collect: "1&2",
    consult: "101&104",
    daily: "1&2|7&3",
    daily_box: "1&3",
    dig: "1800&1",
    divine: "101&23.5&1|102&5&0|103&5&1|104&5&1|105&5&1|106&5&0|107&5&1|108&100&1",
    divine_shop: "4&1|2&0",
    duel: [[77, 30, "张三", 101, 120, 0, "1&2&3&0", "101&2&500&101", ""]],
    duel_box: "1",
    duel_shop: "8&1|2&0|3&2",
    escort: "2&1&100_0&35&0|1&410&15_105&106;1&2&0__;3&0&0_0&5&0|0&9&0_;1&0&0_0&5&0|0&9&0_;1&0&0_0&5&0|0&9&0_;1&0&0_0&5&0|0&9&0_",
    equip: [[2001, 2, "4&10", "", 1]],
    farwar: "1&3",
    fuben: [
        [2, 1],
        [4, 6],
        [5, 12, 1, 41, "0&1|41&0"],
        [6, 2],
        [10, 1, 2],
    ],
    gen: "1&2&0&0|2&0&40&1|3&0&0&1|4&0&0&1|5&1&0&0|6&0&3&0",
    good: "1001&500&0|1100&3&1",
    grail: [[1, "3&2", "4&10&0"]],
    hell: [5, [101]],
    honor: "1&0&0|2&0&1|3&0&0",
    indent: { cheap: "5&1|7&2", fresh: [600, "10&1"], timebox400: "1&90" },
    lord: null,
    mall_daypay: "1",
    mall_grow: "1&2",
    mark: "1&4|8&2|19&30|22&250|36&2|100&9|44&5000|51&2",
    mission: "1&1&3|2&1&2",
    online: [1, 30],
    option: [10, 20, [1, 1, 0, 1, 0, 1, 1, 0]],
    pack: [[1100], [2]],
    pet_altar: null,
    phone: { sign: [1, 0, 1, ...Array(28).fill(0), 1], seven: [3, 1, 1, 0, 0, 0, 0, 0], dial: "6&1" },
    practice: "0&101&7200&48|3&102&60&93",
    realm: "1&1&3",
    seven: "1&2&0|2&0&0|3&0&1|4&3&1",
    secret: "1&2",
    task: "3&1",
    tavern_buy: "4&2|9&1",
    time: { base: [NOON, 90, NOON, 7], time: [1, 2, 3, 4, 5, 6, 7, 8].map(id => [id, 10 * id]) },
    town: "1&107&1&2",
    unlock: "1&12",
    union_shop: "3&2",
    union_task: "1&5&1|2&0&0|3&0&0|4&1&0|5&0&0|6&0&0|7&0&0|8&0&0",
    vassal: "105&80&1|106&70&0|107&60&2|108&90&0",
    vip: "1&2",
    wanted01: [
        [1, 1, 30, [108]],
        [5, 0, 0, []],
    ],
};

const store = () => StoreProxy.instance;
const saved = () => JSON.parse(store().saveData);
const load = (document: Record<string, unknown>) => {
    store().loadData = JSON.stringify(document);
};

beforeEach(async () => {
    // Boards and other drawn content must not vary between two loads that are compared, so each
    // draw gives 0.3.
    vi.spyOn(Random, "next").mockReturnValue(0.3);
    vi.spyOn(console, "log").mockReturnValue();
    await startModel({ tables: world(3) });
    // The clock must stand at NOON before the new game begins, or its time records would start
    // from another moment.
    store().store.timestamp = NOON;
    UnionProxy.instance.initilize(UNION);
    store().startNew();
    for (const id of [101, 102, 103]) HeroProxy.instance.addEmploy(id);
    // The lord's section is taken from the running model once the three heroes are employed, since
    // other sections refer to them. Writing to a key that already exists keeps its place in the
    // order, which the first test compares.
    SAVED.lord = saved().lord;
});

afterEach(() => void vi.restoreAllMocks());

test("every section comes back as it was saved", () => {
    load(SAVED);
    // toEqual ignores the order of keys, so the order of the sections is compared separately.
    expect(Object.keys(saved())).toEqual(Object.keys(SAVED));
    // The lord's section is taken from the result itself here, so it is judged only by the number
    // of heroes in the next check.
    expect(saved()).toEqual({ ...SAVED, lord: saved().lord });
    expect(saved().lord.main.hero).toHaveLength(3);
});

test("what is missing, null or empty loads as for a new player", () => {
    const { hell, lord } = SAVED;
    const fresh = () => {
        // Hell progress and the lord are kept in each of these loads. The comparison is thus about
        // the other sections alone, on the same state of play.
        load({ hell, lord });
        return saved();
    };
    const expected = fresh();
    expect(expected).toMatchObject({
        area: "1&0&0&0&0|2&0&0&0&0",
        daily: "",
        dig: "0&0",
        indent: { cheap: "", fresh: [0, ""], timebox400: "0&1800" },
        mark: "100&1",
        phone: { sign: Array(32).fill(0), seven: [1, 0, 0, 0, 0, 0, 0, 0], dial: "6&0" },
        seven: "1&0&0|2&0&0|3&0&0|4&0&0",
        secret: null,
        task: "1&0",
        town: "",
        union_shop: null,
    });
    for (const empty of [null, ""]) {
        // The full save goes in first, so that a section which ignores null or an empty string
        // would show up by what it still holds.
        load(SAVED);
        load({ ...Object.fromEntries(Object.keys(SAVED).map(name => [name, empty])), hell, lord });
        expect(saved()).toEqual(expected);
    }
});

test("records whose rows are gone are dropped", () => {
    // Adds an unknown id in the layout of the section. Lists of records get a whole record, so
    // "1&2|7&3" becomes "1&2|7&3|999&1&1&1". Plain lists of ids get one more id, so "1&2" becomes
    // "1&2&999". The four named sections and those that are not text pass through unchanged.
    const stray = (name: string, section: unknown): unknown => {
        if (typeof section !== "string" || ["dig", "birdpk", "task", "escort"].includes(name)) return section;
        return section.includes("|") || /^(good|divine|union_shop|realm|town)$/.test(name) ? `${section}|999&1&1&1` : `${section}&999`;
    };
    const strays = Object.fromEntries(Object.entries(SAVED).map(([name, section]) => [name, stray(name, section)]));
    // This section is an array, so its stray record is put in by hand. It comes first, which shows
    // that the records behind it still load.
    load({ ...strays, wanted01: [[999, 1, 1, []], ...(SAVED.wanted01 as unknown[])] });
    expect(saved()).toEqual({ ...SAVED, lord: saved().lord });
});

const DAY = 86_400_000;
const at = (day: number, hour = 15, month = 4) => new Date(2030, month, day, hour).getTime();

/** Loads the save at a later time. */
function returnAt(stamp: number): Record<string, unknown> {
    // The save has to be loaded while the clock stands at NOON. The stamp moves only afterwards,
    // so that checkOffline finds the gap to settle.
    load(SAVED);
    store().store.timestamp = stamp;
    TimeProxy.instance.checkOffline();
    return saved();
}

const ALL_PACKS = "5&1|6&1|7&1";

// Each row crosses one more border than the row before it. A new day clears the daily tasks and
// pack 5, Saturday the union shop, Monday pack 6, and the first of June pack 7 and the signed
// days.
test.each([
    // 15 May 2030 is a Wednesday
    { case: "an hour on", now: at(15, 16), daily: "1&2|7&3", packs: ALL_PACKS, shop: "3&2", signed: 2 },
    { case: "the next day", now: at(16), daily: "", packs: "6&1|7&1", shop: "3&2", signed: 2 },
    { case: "on Saturday", now: at(18), daily: "", packs: "6&1|7&1", shop: null, signed: 2 },
    { case: "the next week", now: at(20), daily: "", packs: "7&1", shop: null, signed: 2 },
    { case: "the next month", now: at(1, 15, 5), daily: "", packs: "", shop: null, signed: 0 },
])("$case only what has run out starts again", ({ now, daily, packs, shop, signed }) => {
    const indent = SAVED.indent as object;
    // SAVED is shared by the tests, so the section is swapped for this one load and then put back.
    SAVED.indent = { ...indent, cheap: ALL_PACKS };
    const document = returnAt(now);
    SAVED.indent = indent;
    expect(document).toMatchObject({ daily, indent: { cheap: packs }, union_shop: shop, vip: "1&2", mission: "1&1&3|2&1&2" });
    expect(PhoneProxy.instance.getVO(App.SIGN).signNum).toBe(signed);
});

test("three days away end what was under way and bring a new board", () => {
    const document = returnAt(NOON + 3 * DAY);
    // The dig has run down from 1800 to 0 and practice is over. The daily gifts and chests are
    // cleared, while the growth gifts already taken stay.
    expect(document).toMatchObject({ dig: "0&1", practice: null, mall_daypay: null, mall_grow: "1&2", daily_box: "" });
    // The escort under way had 100 seconds behind it, and three days add 259,200.
    expect((document.escort as string).split(";")[0]).toMatch(/^2&1&259300_/);
    expect(MarkProxy.instance.getValue(Counter.SEVEN_DAYS_SECONDS)).toBe(5000 + 3 * 86_400);
    expect(WantedProxy.instance.list.filter(task => task.status.v > 0)).toEqual([]);
    // The app moves on by one day, from 3 to 4, although three have gone by.
    expect(PhoneProxy.instance.getVO(App.SEVEN_DAYS).dayNum.v).toBe(4);
});
