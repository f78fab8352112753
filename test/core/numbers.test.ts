/*
 * Checks the game's number helpers against fixed tables: rounding, cells that round what they
 * hold, values with a floor or cap, ranges, odds and small list helpers. Where a result depends on
 * chance, Random.next is replaced by a fixed draw, which makes the outcome exact.
 */
import { afterEach, expect, test, vi } from "vitest";
import { MaxValue } from "../../src/core/MaxValue";
import { MinValue } from "../../src/core/MinValue";
import { RangeData } from "../../src/core/RangeData";
import { snum } from "../../src/core/snum";
import { ArrayUtils } from "../../src/core/utils/ArrayUtils";
import { MathUtils } from "../../src/core/utils/MathUtils";
import { Random } from "../../src/engine/Random";

// Without this a mocked draw would leak into the tests that follow.
afterEach(() => vi.restoreAllMocks());

// 1.005 is stored slightly below its text and so gives 1, while 1.25 is exact and its tie moves
// away from zero to 1.3. toBe tells 0 from -0, so -0.001 has to come out as plain 0.
test.each([
    [1.23456, 2, 1.23],
    [1.25, 1, 1.3],
    [-1.25, 1, -1.3],
    [1.005, 2, 1],
    [1.45, 1, 1.4],
    [-0.001, 2, 0],
    [1e-7, 2, 1e-7],
    [1.5e-7, 2, 0],
    [123456789012.345, 2, 123456789012.35],
    [3, 0, 3],
])("%d rounds to %i decimals as %d", (value, decimals, rounded) => {
    expect(MathUtils.toFixed(value, decimals)).toBe(rounded);
});

test("rounding agrees with the text of the number everywhere", () => {
    for (let i = 0; i < 20_000; i++) {
        const value = (i * 7919) / 1000 / (1 + (i % 13));
        expect(MathUtils.toFixed(value, 2)).toBe(Number(value.toFixed(2)));
    }
});

// Each sum is rounded before it is kept: 0 + 0.004 becomes 0 again, ten times over, where an
// unrounded sum would have reached 0.04.
test("a cell adds to what it shows, so tiny steps never build up", () => {
    const cell = new snum();
    for (let i = 0; i < 10; i++) cell.add(0.004);
    expect(cell.v).toBe(0);
    cell.reduce(2.5);
    expect(cell.v).toBe(-2.5);
});

test("floors and caps hold when a value is set", () => {
    const [floored, capped] = [new MinValue(5), new MaxValue(500)];
    expect(floored.v).toBe(0);
    floored.v = 3;
    capped.v = 800;
    expect([floored.v, capped.v]).toEqual([5, 500]);
});

test.each([
    ["1&4", 0, 0, 1],
    ["1&4", 0, 0.999, 4],
    ["1.5&2", 2, 0, 1.5],
    ["1.5&2", 2, 0.999, 2],
    ["3&3", 2, 0.5, 3],
])("the range %s with %i decimals gives its ends too", (text, decimals, chance, value) => {
    vi.spyOn(Random, "next").mockReturnValue(chance);
    expect(new RangeData(text).randValue(decimals)).toBe(value);
});

// The comparison includes its bound: 50 hits at 0.5 and misses at 0.501. A chance of 0 therefore
// still hits on a draw of exactly 0, and it takes a negative chance to miss there.
test.each([
    [100, 0.999, true],
    [50, 0.5, true],
    [50, 0.501, false],
    [0, 0, true],
    [-1, 0, false],
])("a chance of %d in 100 with the draw %d: %s", (percent, chance, hit) => {
    vi.spyOn(Random, "next").mockReturnValue(chance);
    expect(MathUtils.checkOdds(percent)).toBe(hit);
});

test("lists of table cells and prices", () => {
    expect(ArrayUtils.stringToNumArr("")).toEqual([0]);
    expect(ArrayUtils.stringToNumArr("1&&2")).toEqual([1, 0, 2]);
    // An index past the end takes the last price.
    expect(ArrayUtils.loadValue(9, [5, 10, 20])).toBe(20);
    const list = [1, 2];
    ArrayUtils.addItem(0, list);
    ArrayUtils.addItem(2, list);
    ArrayUtils.remove(0, list);
    expect(list).toEqual([1, 2]);
    expect(ArrayUtils.randomSort([3, 1, 2]).sort()).toEqual([1, 2, 3]);
});
