import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { startModel } from "../fixture";

beforeEach(() => startModel());
afterEach(() => vi.restoreAllMocks());

const marks = () => MarkProxy.instance;

test("one step may carry a counter past its maximum, then it stands still", () => {
    marks().addValue(3, 4);
    marks().addValue(3, 3);
    marks().addValue(3);
    marks().addValue(5, 1000);
    expect([marks().getVO(3)!.leftStr, marks().isFinish(3), marks().getValue(5), marks().isFinish(5)]).toEqual(["-2/5", true, 1000, false]);
});

test("counters come back from their section; those at nothing start anew", () => {
    const log = vi.spyOn(console, "log").mockImplementation(() => {});
    expect(marks().saveData).toBe("23&100|53&1000|100&1");
    marks().getVO(23)!.cur.setv(0);
    marks().addValue(7, 2);
    const section = marks().saveData;
    expect(section).toBe("7&2|53&1000|100&1");
    marks().loadData = `999&1|${section}`;
    expect([marks().getValue(23), marks().getValue(7), log.mock.calls]).toEqual([100, 2, [["mark not find:999"]]]);
    expect([marks().getValue(999), marks().isFinish(999)]).toEqual([0, false]);
});

test("a new day resets the daily counters, and the doubled top-ups only with the week", () => {
    marks().loadData = "3&5|5&9|18&1|23&250|44&50|53&900|100&9";
    marks().dailyRefresh();
    expect(marks().saveData).toBe("5&9|18&1|23&100|44&50|53&1000|100&10");
    vi.spyOn(TimeProxy.instance, "isNextWeek", "get").mockReturnValue(true);
    marks().dailyRefresh();
    expect(marks().getValue(18)).toBe(0);
});
