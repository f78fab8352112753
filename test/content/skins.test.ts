import { expect, test } from "vitest";
import { checkSkins } from "../../content/check/checkSkins";
import { keysOf } from "../../content/gather";
import { popup } from "../../content/skins/kit";
import { gold } from "../../content/skins/kitButtons";
import { put, row, settled, space } from "../../content/skins/kitLayout";

test.each([
    { layout: "fixed parts in the middle", part: row(space(40), space(60)), lefts: [95, 145], widths: [40, 60] },
    { layout: "a part that takes the rest", part: row(space(40), space(), space(60)), lefts: [0, 50, 240], widths: [40, 180, 60] },
    { layout: "shares", part: { ...row({ ...space(), grow: 2 }, space()), gap: 0 }, lefts: [0, 200], widths: [200, 100] },
    { layout: "padding", part: { ...row(space()), pad: 20 }, lefts: [20], widths: [260] },
])("a row lays out $layout", ({ part, lefts, widths }) => {
    const { children = [] } = settled(part, 300, 50);
    expect(children.map(child => child.at?.left)).toEqual(lefts);
    expect(children.map(child => child.w)).toEqual(widths);
});

test("parts with a place of their own stand at stage coordinates in a window", () => {
    const { w, h, children = [] } = popup("测试", "S", [put(space(10), { left: 90, top: 100 })]);
    expect([w, h]).toEqual([960, 540]);
    expect(children.find(child => child.w === 10)?.at).toEqual({ left: 90, top: 100 });
});

test.each([
    { close: "image" as const, faults: [] },
    { close: "beside" as const, faults: [] },
    { close: null, faults: ["skin TEST_UI: nothing shows the way out"] },
])("a window with the way out $close has $faults.length faults", ({ close, faults }) => {
    const skin = popup("测试", "S", [gold("btnOK", "升级")], { close });
    expect(checkSkins({ TEST_UI: skin }, new Set(keysOf(skin)), "test/content")).toEqual(faults);
});

test("a view without a skin is named", () => {
    expect(checkSkins({}, new Set(), "src/home/vip")).toContain("skin VIP_UI: VipUI.ts wants it, and there is none");
});
