/*
 * Checks the counters: how adding ends at a maximum, how they are saved as id&value records joined
 * by a bar, and what dailyRefresh does to them. All tests go through the one MarkProxy, which is
 * set up again before each of them, and the spies are undone afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { startModel } from "../../worlds/model";

beforeEach(() => startModel());
afterEach(() => vi.restoreAllMocks());

const marks = () => MarkProxy.instance;

test("one step may carry a counter past its maximum, then it stands still", () => {
    marks().addValue(Counter.ENERGY_PURCHASES, 4);
    // The maximum is tested before adding, not after: 4 is below 5, so 3 more is taken in full and
    // gives 7, shown as -2/5. The next call finds the counter finished and adds nothing.
    marks().addValue(Counter.ENERGY_PURCHASES, 3);
    marks().addValue(Counter.ENERGY_PURCHASES);
    marks().addValue(Counter.FREE_DRAWS, 1000);
    expect([
        marks().getVO(Counter.ENERGY_PURCHASES)!.leftStr,
        marks().isFinish(Counter.ENERGY_PURCHASES),
        marks().getValue(Counter.FREE_DRAWS),
        marks().isFinish(Counter.FREE_DRAWS),
    ]).toEqual(["-2/5", true, 1000, false]);
});

test("counters come back from their section; those at nothing start anew", () => {
    const log = vi.spyOn(console, "log").mockImplementation(() => {});
    expect(marks().saveData).toBe("23&100|53&1000|100&1");
    // A counter at 0 is left out of the section, so the duel score comes back at its starting
    // value of 100 and not at 0.
    marks().getVO(Counter.DUEL_SCORE)!.cur.setv(0);
    marks().addValue(Counter.GOLD_PURCHASES, 2);
    const section = marks().saveData;
    expect(section).toBe("7&2|53&1000|100&1");
    // Id 999 has no counter: it is logged and skipped, and the records behind it still load.
    marks().loadData = `999&1|${section}`;
    expect([marks().getValue(Counter.DUEL_SCORE), marks().getValue(Counter.GOLD_PURCHASES), log.mock.calls]).toEqual([
        100,
        2,
        [["mark not find:999"]],
    ]);
    expect([marks().getValue(999 as Counter), marks().isFinish(999 as Counter)]).toEqual([0, false]);
});

test("a new day resets the daily counters, and the doubled top-ups only with the week", () => {
    marks().loadData = "3&5|5&9|18&1|23&250|44&50|53&900|100&9";
    marks().dailyRefresh();
    // Counter 3 is cleared, 23 and 53 go back to 100 and 1000, 5, 18 and 44 keep their values, and
    // 100 goes up from 9 to 10.
    expect(marks().saveData).toBe("5&9|18&1|23&100|44&50|53&1000|100&10");
    vi.spyOn(TimeProxy.instance, "isNextWeek", "get").mockReturnValue(true);
    marks().dailyRefresh();
    expect(marks().getValue(Counter.DOUBLED_TOP_UPS)).toBe(0);
});
