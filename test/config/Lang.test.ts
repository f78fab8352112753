/*
 * Checks how Lang fills the places in a text, splits its named lists and feeds the loading tips.
 * The rows are saved once for all tests, and the second row for WAVES shows that the first one
 * stays.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { Lang } from "../../src/config/Lang";
import { ListText } from "../../src/config/ListText";
import { TipWord } from "../../src/config/TipWord";
import { texts } from "../../src/core/texts";
import { Ink } from "../../src/engine/inks";
import { forget } from "../../src/engine/single";

const { WAVES, NONE } = texts({ WAVES: 5, NONE: 404 });

beforeAll(() => {
    Lang.save([
        { id: ListText.TIPS, content: "一&二&三&四" },
        { id: ListText.BODY_NAME, content: "头<br>盔&甲" },
        { id: ListText.CAPTURE_ADVICE_FAIL, content: "不！&休想！" },
        { id: WAVES, content: "第###0关<br>共###1关，###0" },
        { id: WAVES, content: "again" },
    ]);
});
// Lang is shared, so it is left empty for whoever comes next.
afterAll(() => Lang.save([]));

// The first argument is the colour, or null for none; values follow in order. A value fills the
// first place with its number, so the second ###0 stays. They go in one after another: "###1" as
// the first value is itself filled by the 9 that follows, while "$&" is kept as written.
test.each([
    { given: [], text: "第###0关\n共###1关，###0" },
    { given: [null, 7], text: "第7关\n共###1关，###0" },
    { given: [null, "$&", 9, 1], text: "第$&关\n共9关，###0" },
    { given: [null, "###1", 9], text: "第9关\n共###1关，###0" },
    { given: [Ink.accent, 7], text: '第<font color="accent">7</font>关\n共###1关，###0' },
] as { given: [colour?: Ink | null, ...values: (string | number)[]]; text: string }[])("fills a text with $given", ({ given, text }) => {
    expect(Lang.load(WAVES, ...given)).toBe(text);
});

test("named lists are no texts, and an unknown text is empty", () => {
    expect(Lang.BODY_NAME).toEqual(["头\n盔", "甲"]);
    expect(Lang.DIALOG_CAPTURE_FAIL[1]).toEqual(["不！", "休想！"]);
    // Ids that belong to lists give an empty text here, just like an id without a row.
    expect([Lang.load(ListText.BODY_NAME), Lang.load(ListText.CAPTURE_ADVICE_FAIL), Lang.load(NONE, null, 1)]).toEqual(["", "", ""]);
});

test("every loading tip comes once before any comes again", () => {
    // other tests may have left some of the game's own
    forget(TipWord);
    // There are four tips, so four draws make a round. Sorting removes the chance order, and a
    // repeat within a round would push another tip out.
    const round = () => Array.from({ length: 4 }, () => TipWord.instance.randomTip).sort();
    const all = [...Lang.TIPS].sort();
    expect([round(), round()]).toEqual([all, all]);
});
