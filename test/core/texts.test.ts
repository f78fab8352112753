/*
 * Checks how numbers, times and templates are written out. Unit words come from Above.text, which
 * is replaced by a small table for each test and put back afterwards.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Above } from "../../src/core/Above";
import { TxtUtils } from "../../src/core/utils/TxtUtils";
import { Ink } from "../../src/engine/inks";

const units: Record<number, string> = { 19: "天", 20: "时", 21: "分", 22: "秒", 23: "小时", 24: "分钟", 440: "万" };
const { text } = Above;

beforeEach(() => {
    Above.text = id => units[id];
});
afterEach(() => {
    Above.text = text;
});

test.each([
    [TxtUtils.convertChinaNum(10), "一十"],
    [TxtUtils.convertChinaNum(21), "二十一"],
    [TxtUtils.convertChinaNum(100), "100"],
    [TxtUtils.convertTime(3661), "01:01:01"],
    [TxtUtils.convertTimeMS(61), "01:01"],
    [TxtUtils.replace("###0 of ###1", null, ["$&", 2]), "$& of 2"],
    [TxtUtils.replace("got ###0", Ink.accent, [5]), 'got <font color="accent">5</font>'],
])("%s is written as %s", (written, expected) => {
    expect(written).toBe(expected);
});

test("amounts and times with their units", () => {
    expect([99_999, 123_456].map(TxtUtils.convertWAN)).toEqual(["99999", "12万"]);
    // Times show their two largest units: 90,000 s are one day and 3,600 s, hence one day and one
    // hour. convertTimeOne keeps just the day.
    expect([61, 3600, 90_000, 5].map(TxtUtils.convertTimeDHMS)).toEqual(["01分00秒", "01时00分", "1天01时", "05秒"]);
    expect([90_000, 7200, 120, 5].map(TxtUtils.convertTimeOne)).toEqual(["1天", "2小时", "2分钟", "5秒"]);
});
