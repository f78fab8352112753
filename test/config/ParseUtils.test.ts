/*
 * Checks the parsers that turn packed configuration texts into objects: costs, rewards, waves,
 * dialogues, enemy records and random ranges. Fields are parted by "&", entries by "|" and larger
 * groups by ";", while "H" parts a wave's time from its enemies and one line of dialogue from the
 * next. Most tests parse a short text; the enemy records also look up a role or a hero, so these
 * are prepared first.
 */
import { expect, test, vi } from "vitest";
import { ArgData } from "../../src/config/ArgData";
import { ConfigGame } from "../../src/config/ConfigGame";
import { DialogData, type DialogLine } from "../../src/config/DialogData";
import { GrailAttInfo } from "../../src/config/GrailAttInfo";
import type { HeroInforVO } from "../../src/config/hero/HeroInforVO";
import { RoleInforVO } from "../../src/config/hero/RoleInforVO";
import { ParseUtils } from "../../src/config/ParseUtils";
import { RandAttData } from "../../src/config/RandAttData";
import { Random } from "../../src/engine/Random";
import { forgetAll } from "../../src/engine/single";
import { HeroProxy } from "../../src/model/hero/HeroProxy";

test.each([
    {
        text: "1001&50|1015&2",
        entries: [
            [1001, 50],
            [1015, 2],
        ],
    },
    { text: "1001", entries: [[1001, 0]] },
    { text: "", entries: [[0, 0]] },
])('a cost "$text" and the reward of the same text', ({ text, entries }) => {
    // A missing amount becomes 0, and an empty text gives one entry of zeros, not an empty list.
    expect(ParseUtils.newGroupNeed(text).map(({ id, amount }) => [id, amount])).toEqual(entries);
    expect(ParseUtils.newGroupReward(text).map(({ id, amount }) => [id, amount])).toEqual(entries);
});

test("costs by level keep empty levels apart", () => {
    // The empty part between the two semicolons keeps its place as a group with the id 0, so later
    // levels do not move up.
    expect(ParseUtils.new2DNeed("1&2|3&4;;5&6").map(group => group.map(need => need.id))).toEqual([[1, 3], [0], [5]]);
});

test("a reward of the configuration rolls no equipment yet", () => {
    expect(ParseUtils.newOneReward("2001&1")).toMatchObject({ isConfig: true, equipVO: null });
});

test("a wave has its seconds and its enemies in order", () => {
    const [wave, last] = ParseUtils.newWave("45H101&3|102&1;8H103&2");
    expect([wave.time, last.time]).toEqual([45, 8]);
    expect(wave.list.map(enemy => [enemy.id, enemy.amount])).toEqual([
        [101, 3],
        [102, 1],
    ]);
    // The enemy has two fields; asking for one past them gives 3, the last.
    expect(wave.list[0].getArg(4)).toBe(3);
});

// The third field puts the speaker left with 1. On the other side a role's picture is turned
// round, but the SECRET one is not. A line may also come as a list, with the side as a number.
test.each([
    { line: "ROLE_ICON12&刘备&1&走！" as const, left: true, isFilp: false },
    { line: "ROLE_ICON12&刘备&0&走！" as const, left: false, isFilp: true },
    { line: "SECRET&？？？&0&走！" as const, left: false, isFilp: false },
    { line: ["ROLE_ICON12", "刘备", 1, "走！"] as DialogLine, left: true, isFilp: false },
])("a line of dialogue $line", ({ line, ...side }) => {
    expect(new DialogData(line)).toMatchObject({ ...side, content: "走！" });
});

test("a dialogue splits at the capital H", () => {
    expect(ParseUtils.newDialog("A&a&1&oneHB&b&0&two").map(line => line.content)).toEqual(["one", "two"]);
});

test("an enemy record knows its boss, and takes the skill of hero or role when it names none", () => {
    const store = ConfigGame.instance;
    const role = (id: number, type: number) => ({ id, type, skill_id: 200 + id, skin_id: 1, icon_id: 1, name: "" });
    // Only the role table is filled, by hand, which spares the test a full configuration.
    store.dict.role = store.create([role(1, 1), role(2, 0)], RoleInforVO);
    // Whatever hero is asked for has the skill 101, which differs from the roles' 201 and 202, so
    // the result shows its source.
    vi.spyOn(HeroProxy.instance, "getInfo").mockReturnValue({ skillID: 101 } as HeroInforVO);
    // Counted from 0, the skill is field 15, its level field 16 and the boss mark field 17.
    const record = (id: number, skill: number, boss: number) =>
        new ArgData(`${id}&800&60&0&0&0&1.5&1.5&0&0&0&0&100&80&0&${skill}&2&${boss}`);
    // Role 2 has type 0, so its own skill 202 is used; the boss mark sets the sort index to 999.
    expect(record(2, 0, 1)).toMatchObject({ isBoss: true, sortIndex: 999, skillID: 202, skillLv: 2 });
    // Role 1 has type 1, so the skill comes from the hero.
    expect(record(1, 0, 0)).toMatchObject({ isBoss: false, sortIndex: 1, skillID: 101 });
    // A skill named in the record goes before both.
    expect(record(1, 150, 0).skillID).toBe(150);
    // The clone gets the new id and keeps the rest, such as 800 in field 1.
    const clone = record(1, 150, 1).clone(7);
    expect([clone.id, clone.getParam(1), clone.isBoss]).toEqual([7, 800, true]);
    vi.restoreAllMocks();
    forgetAll();
});

test.each([
    { case: "a whole attribute", range: new RandAttData("0&10&12"), drawn: 0.999, value: 12 },
    { case: "a whole attribute, just below", range: new RandAttData("0&10&12"), drawn: 0.99, value: 11 },
    { case: "dodge", range: new RandAttData("7&1.5&2"), drawn: 0.46, value: 1.73 },
    { case: "a grail's flat strength", range: new GrailAttInfo("0&0&1&3"), drawn: 0.5, value: 2 },
    { case: "a grail's percent strength", range: new GrailAttInfo("0&1&1&3"), drawn: 0.21, value: 1.42 },
])("rolls $case", ({ range, drawn, value }) => {
    const random = vi.spyOn(Random, "next").mockReturnValue(drawn);
    expect(range.randValue).toBe(value);
    random.mockRestore();
});
