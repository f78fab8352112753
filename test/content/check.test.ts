import { expect, test } from "vitest";
import { Book } from "../../content/check/Book";
import { blank, cost, range, text, waves } from "../../content/check/cells";
import { checkClips } from "../../content/check/checkClips";
import { checkTables } from "../../content/check/checkTables";
import { checkTexts } from "../../content/check/checkTexts";
import { areas, gatherPlaces, happenings, records } from "../../content/check/rules/campaign";
import { named, said } from "../../content/check/rules/named";
import { mainTasks } from "../../content/check/rules/progress";
import { saved } from "../../content/check/rules/saved";
import { counted } from "../../content/check/rules/series";
import { gains, purposes } from "../../content/check/rules/sources";
import { rankRewards } from "../../content/check/rules/unions";
import { broken, exportsOf } from "../../content/gather";
import type { Tables } from "../../src/config/Tables";
import { HomeText } from "../../src/home/HomeText";

/** A book with these rows; other tables are empty. */
function bookOf(tables: object): Book {
    return new Book(tables as Partial<Tables>);
}

const goods = [{ id: 1000, label: 1, name: "金币" }];

test.each([
    { fault: "a good that is not there", cell: cost(), value: "1000&5|1002&1", says: ["good has no row 1002"] },
    { fault: "a word for a number", cell: cost(), value: "1000&x", says: ['"x" is no number'] },
    { fault: "an empty entry", cell: cost(), value: "1000&5|", says: ['"" has 1 fields, not 2'] },
    { fault: "too many entries", cell: cost(1), value: "1000&5|1000&6", says: ['"1000&5|1000&6" has 2 entries, not 1'] },
    { fault: "a missing cell", cell: cost(), value: undefined, says: ["is no text"] },
    {
        fault: "a long name, without its markup",
        cell: text(3),
        value: '<font color="#ffffff">一二三四</font>',
        says: [expect.stringContaining("has 4 characters, 3 fit")],
    },
    {
        fault: "a value in two places",
        cell: text(),
        value: "###0 of ###1, ###0",
        says: [expect.stringContaining("has ###0 twice")],
    },
    { fault: "a wave without its time", cell: waves, value: "H101&3", says: expect.arrayContaining(['"" is no number']) },
    { fault: "a range upside down", cell: range, value: "5&2", says: ['"5&2" ends below its start'] },
    { fault: "nothing", cell: blank(cost()), value: "", says: [] },
])("a cell with $fault is found", ({ cell, value, says }) => {
    const faults: string[] = [];
    cell(value, { has: bookOf({ good: goods, role: [{ id: 101 }] }).has, fault: text => faults.push(text) });
    expect(faults).toEqual(says);
});

test("a fault names table, row and column", () => {
    const { tables } = bookOf({ reward: [{ id: 7, list: "1000&1", note: "?" }], good: [{ ...goods[0], quality: 9 }] });
    expect(checkTables(tables).slice(0, 2)).toEqual([
        "good 1000, quality: 9 is not between 0 and 5",
        "reward 7, note: nobody reads this column",
    ]);
});

const mission = { id: 101, area: 1, att_list: "201&5;202&5", wave_list: "5H201&1", star_list: "1&60;13;14", gather_list: "1&1" };

test.each([
    {
        fault: "an enemy without a record",
        rule: records,
        tables: { mission: [{ ...mission, wave_list: "5H201&1|203&2;9H204&1" }] },
        says: ["mission 101, wave_list: no stat record for the roles 203, 204"],
    },
    {
        fault: "a building that never wakes",
        rule: happenings,
        tables: { mission: [{ ...mission, build_list: '[{"id":213,"wave":2}]' }] },
        says: ["mission 101, build_list: there is no wave 2"],
    },
    {
        fault: "two gather points in one place",
        rule: gatherPlaces,
        tables: { fuben_fjz: [{ id: 9, gather_list: "2&5|12&4", layout: '{"gather":["0&0&60&40"]}' }] },
        says: ["fuben_fjz 9, gather_list: 9 points, but 1 places"],
    },
    {
        fault: "stars that cannot be won",
        rule: areas,
        tables: { mission: [mission], area: [{ id: 1, need_list: "1&2&4" }] },
        says: ["area 1, need_list: only 3 stars can be won"],
    },
    { fault: "a gap", rule: counted, tables: { online: [{ id: 1 }, { id: 3 }] }, says: ["online 3, id: is 3 where 2 follows"] },
    {
        fault: "a chain that breaks",
        rule: mainTasks,
        tables: { task: [{ id: 1, next_id: 2 }, { id: 2 }, { id: 3 }] },
        says: ["task 3, id: the chain from task 1 never comes here"],
    },
    {
        fault: "a good that does not come from where it says",
        rule: gains,
        tables: { good: [{ id: 7, gain: "酒馆、杂货铺，便宜、天上" }], tavern_buy: [{ reward: "7&1" }] },
        says: ['good 7, gain: "杂货铺" does not give it', 'good 7, gain: there is no place "天上"'],
    },
    {
        fault: "a good that only lies in a box which nobody gives, and one that nobody needs",
        rule: purposes,
        tables: {
            good: [{ id: 7, func_type: 3, func_arg: "1&50" }, { id: 8, func_type: 100 }, { id: 9 }],
            reward: [{ id: 50, list: "8&1" }],
            tavern_buy: [{ reward: "9&1" }],
        },
        says: ["good 7, id: nothing gives it", "good 8, id: nothing gives it", "good 9, id: it is good for nothing"],
    },
    {
        fault: "a row that code names and nobody wrote",
        rule: named,
        tables: { mansion_talent: [{ id: 13 }, { id: 14 }] },
        says: ["mansion_talent: Talent.MORE_MANA needs the row 15"],
    },
    {
        fault: "a row that took others' places in players' saves",
        rule: book => saved(book, new Map([["honor", new Map(Object.entries({ 收税: 101, 抓鸟: 102 }))]])),
        tables: {
            honor: [
                { id: 101, des: "敲钟" },
                { id: 102, des: "收税" },
                { id: 103, des: "抓鸟" },
                { id: 104, des: "走镖" },
            ],
        },
        says: ['honor: 2 rows have moved: players\' saves know "收税" as 101, not 102; new rows need ids of their own'],
    },
    { fault: "a text that nothing says", rule: said, tables: { lang: [{ id: 9999 }] }, says: ["lang 9999: nothing says it"] },
    {
        fault: "a hole between ranks",
        rule: rankRewards,
        tables: {
            server_rankreward: [
                { type: 100, min: 1, max: 3, reward: "1&1" },
                { type: 100, min: 5, max: 9, reward: "1&1" },
            ],
        },
        says: expect.arrayContaining(["server_rankreward row 2, min: board 100 goes on at rank 4"]),
    },
] as { fault: string; rule: (book: Book) => void; tables: object; says: string[] }[])("$fault is found", ({ rule, tables, says }) => {
    const book = bookOf(tables);
    rule(book);
    expect(book.faults).toEqual(says);
});

test("a text that gets a value too few is named", () => {
    const lang = [{ id: Number(HomeText.NEXT_FEATURE), content: "###0 opens at ###1" }];
    expect(checkTexts({ lang }, "src/home")).toEqual(["lang 347: HomeUI.ts gives HomeText.NEXT_FEATURE 1 values, it has places for 2"]);
});

test("a clip that ends before its blow is named", () => {
    const atlas = { scale: 1, frames: [], clips: { attack0: Array(12).fill(0), fly: [0] } };
    const faults = checkClips(
        { role_skin: [{ id: 601, frame: 12 }], bullet: [{ id: 1, type: 1 }] } as Partial<Tables>,
        () => atlas,
        "test/content",
    );
    expect(faults).toEqual([
        'role_skin 601: clip "attack0" of ROLE_SKIN601 has 12 frames, so frame 12 never strikes',
        'bullet 1: BULLET_SKIN1 has no clip "hit"',
    ]);
});

test("of a file that does not load, and all that import it, only its own fault is named", async () => {
    const places = ["tables/units.ts:58:23", "tables/units/troops.ts:5:36"].map(place => `    at (/game/content/${place})`);
    const error = Object.assign(new Error("nobody draws the skin 128"), { stack: places.join("\n") });
    const file = () => Promise.reject(error);
    expect(await exportsOf({ "./tables/units/armies.ts": file, "./tables/units/troops.ts": file })).toEqual([]);
    expect([...broken]).toEqual(["content/tables/units/troops.ts:5: nobody draws the skin 128 (content/tables/units.ts:58)"]);
    broken.clear();
});
