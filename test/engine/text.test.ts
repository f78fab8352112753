/*
 * Checks how text is cut into lines, how markup turns into spans with size and colour, and what a
 * label finally draws. The functions for breaking, markup and shades are called with plain data.
 * The label tests compare two things that may differ: the text the label reports, and the pixi
 * text in its first child, which is what is drawn. No stage is set up, as a label can be measured
 * on its own.
 */
import type { Text } from "pixi.js";
import { expect, test } from "vitest";
import { breakLines } from "../../src/engine/breakLines";
import { Ink, shadeOf } from "../../src/engine/inks";
import { Label } from "../../src/engine/Label";
import { escapeText, parseMarkup } from "../../src/engine/markup";

// In the first case six signs would fit, but the comma would then begin the next line, so 阵 moves
// down with it. In the third, 获得经验 and 12,500 together need 10 of 7 places, so the number moves as
// a whole and fills its line exactly with 点.
test.each([
    { case: "closing signs stay with their word", text: "赵云杀入敌阵，救出阿斗。", width: 6, lines: ["赵云杀入敌", "阵，救出阿", "斗。"] },
    { case: "opening signs go to the next line", text: "他说道：「杀」", width: 5, lines: ["他说道：", "「杀」"] },
    { case: "words and numbers stay whole", text: "获得经验12,500点", width: 7, lines: ["获得经验", "12,500点"] },
    { case: "a space does not begin a line", text: "刘备 关羽 张飞", width: 5, lines: ["刘备 关羽", "张飞"] },
    { case: "a word longer than the line breaks", text: "aaaaaaaaaa", width: 4, lines: ["aaaa", "aaaa", "aa"] },
])("$case", ({ text, width, lines }) => {
    // The measure is the number of characters, so the widths above count signs and no font has a
    // say in the result.
    const broken = breakLines([{ text }], width, piece => piece.length);
    expect(broken.map(line => line.map(span => span.text).join(""))).toEqual(lines);
});

test("a centred text leaves no sign alone in its last line", () => {
    const label = new Label("派谁去守虎牢关都一样会输", { size: 20 });
    // Twelve signs of 20 need about 240, and eleven would fit into 220. Filling the first line
    // would leave 输 alone, so the break comes after the sixth sign.
    label.width = 220;
    label.align = "center";
    expect((label.children[0] as Text).text).toBe("派谁去守虎牢\n关都一样会输");
});

// An inner font keeps the size of the outer one, and a colour without its # gets one. An unknown
// or unfinished tag stays as text, while a closing tag without an opening one disappears but still
// ends the span.
test.each([
    {
        markup: '攻击<font color="#ff0000">+5</font><br>完',
        spans: [{ text: "攻击" }, { text: "+5", colour: "#ff0000" }, { text: "\n" }, { text: "完" }],
    },
    {
        markup: "<font size='20'>大<font color='00ff00'>绿</font></font>",
        spans: [
            { text: "大", size: 20 },
            { text: "绿", size: 20, colour: "#00ff00" },
        ],
    },
    { markup: "a < b <i>c</font><font", spans: [{ text: "a < b <i>c" }, { text: "<font" }] },
])("markup $markup is read, the rest is text", ({ markup, spans }) => {
    expect(parseMarkup(markup)).toEqual(spans);
});

test("what a player wrote is shown as it is", () => {
    const name = "<font color='#ff0000'>王&</font>";
    const label = new Label();
    // Escaping covers the name alone: its tag comes out as letters, while the tag around 胜 is
    // still read as markup.
    label.textFlow = `${escapeText(name)}<font color="#00ff00">胜</font>`;
    expect(label.text).toBe(`${name}胜`);
});

test("a label breaks at its width and centres in its box", () => {
    const label = new Label("一二三四五六", { size: 20 });
    expect(label.width).toBeCloseTo(120, 0);
    label.width = 70;
    // Three signs of 20 fit into 70 and a fourth would need 80, so six signs make two lines of 28
    // each.
    expect(label.height).toBe(2 * 28);
    label.align = "center";
    label.verticalAlign = "middle";
    label.resize(100, 100);
    const bounds = label.children[0].getBounds();
    expect(bounds.x + bounds.width / 2).toBeCloseTo(50, 0);
});

// Twelve signs of size 16 are about 192 wide. For 140 a smaller font is enough; for 80 each sign
// would have less than 7, so the name is cut and ends in an ellipsis.
test.each([
    { name: "十二个字的名字刚刚好放下", width: 140, shown: "十二个字的名字刚刚好放下" },
    { name: "标题里的军团名字字距更大", width: 175, spacing: 3, shown: "标题里的军团名字字距更大" },
    { name: "十二个字的名字怎么放得下", width: 80, shown: /^十二个字的名?…$/ },
])("in a box for one line a name of 12 signs gets smaller, then shorter ($width)", ({ name, width, spacing, shown }) => {
    const label = new Label("", { size: 16, spacing });
    label.resize(width, 23);
    label.text = name;
    expect((label.children[0] as Text).text).toMatch(shown);
    expect(label.textWidth).toBeLessThanOrEqual(width);
    // Shortening changes the drawn text and leaves the label's own text whole.
    expect(label.text).toBe(name);
});

test.each([
    { ground: "on paper", look: { colour: "#4a2112" }, fill: "#00784a" },
    { ground: "with an outline", look: { colour: "#4a2112", outline: "#ffffff" }, fill: "#99ff00" },
    { ground: "on dark grounds", look: { colour: "#fff4dc" }, fill: "#99ff00" },
])("bright green text $ground is drawn in $fill", ({ look, fill }) => {
    const label = new Label("胜", look);
    label.textColor = Ink.good;
    expect((label.children[0] as Text).style.fill).toBe(fill);
});

test("what is short is written in a red that can be read on coloured cells", () => {
    const label = new Label("", { colour: "#ffffff", outline: "#2a100b" });
    // The markup names an ink instead of a hex value. The shade is looked for in the drawn string
    // itself, because a colour inside markup applies to a part of the text and not to the style as
    // a whole.
    label.textFlow = '<font color="missing">3/150</font>';
    expect((label.children[0] as Text).text).toContain("#ff9a85");
});

/** Linear red, green and blue as they are seen without one kind of cones. */
const SIGHTS = {
    protanopia: [
        [0.152, 1.053, -0.205],
        [0.115, 0.786, 0.099],
        [-0.004, -0.048, 1.052],
    ],
    deuteranopia: [
        [0.367, 0.861, -0.228],
        [0.28, 0.673, 0.047],
        [-0.012, 0.043, 0.969],
    ],
};

test.each(Object.entries(SIGHTS))("with %s, too, enough and too little differ on paper", (_, sight) => {
    const seen = (ink: Ink): number[] => {
        // The power of 2.2 turns the stored values into linear light, which the matrices expect:
        // 78 in hex is 120, and 120 / 255 becomes about 0.19.
        const light = [1, 3, 5].map(at => (Number.parseInt(shadeOf(ink, "paper").slice(at, at + 2), 16) / 255) ** 2.2);
        // Some factors are negative, so a sum can fall below zero, and a fractional power of that
        // would be NaN. Hence the lower limit before the way back to 0 to 255.
        return sight.map(row => 255 * Math.max(0, row[0] * light[0] + row[1] * light[1] + row[2] * light[2]) ** (1 / 2.2));
    };
    const distances = [Ink.lack, Ink.bad, Ink.missing].map(ink => Math.hypot(...seen(ink).map((value, i) => value - seen(Ink.good)[i])));
    expect(Math.min(...distances)).toBeGreaterThan(60);
});
