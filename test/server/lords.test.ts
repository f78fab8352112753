/*
 * Loads lords made by the server into the client's own LordVO and compares heroes and strength, so
 * that both sides agree on what a save means. The rules are read at the top level because the
 * tables of test.each need a lord before beforeAll has run. beforeAll then gives the client's
 * ConfigGame the same rows, without which no lord could be loaded properly.
 */
import { beforeAll, expect, test } from "vitest";
import { BOARDS } from "../../server/boards/boards";
import { mostOf, readExtras } from "../../server/boards/extras";
import { shadowLord } from "../../server/bots/shadows";
import { raise } from "../../server/lords/raise";
import { Rules } from "../../server/Rules";
import { ConfigGame } from "../../src/config/ConfigGame";
import type { Tables } from "../../src/config/Tables";
import { forgetAll } from "../../src/engine/single";
import type { HeroRecord } from "../../src/model/hero/HeroGameVO";
import { type LordRecord, LordVO } from "../../src/model/lord/LordVO";

const rules = Rules.load(["public"]);

beforeAll(async () => {
    forgetAll();
    // Stands in for the client's tables: whichever table is asked for by name, its rows come from
    // the server's rules, so the two sides cannot differ in their data.
    const document = new Proxy({} as Tables, { get: (_, table) => rules.rows(table as keyof Tables) });
    await ConfigGame.instance.initilize(document);
});

const idsOf = (heroes: readonly HeroRecord[]): number[] => heroes.map(([[id]]) => id);

function load(main: LordRecord): LordVO {
    const lord = new LordVO();
    // The record is copied in depth, because the lords in the rules are shared by all tests and
    // loading must not alter them.
    lord.loadData = JSON.parse(JSON.stringify(main));
    return lord;
}

test("the client builds every lord of the server whole, as strong as the boards say", () => {
    expect(rules.lords.length).toBeGreaterThanOrEqual(20);
    for (const { nickname, main, rating, boards } of rules.lords) {
        const lord = load(main);
        expect(lord.hero.saveData, nickname).toEqual(main.hero);
        const best = lord.hero.sortList.slice(0, 10);
        // The strength of the first ten heroes must match the rating with a relative error below
        // 0.005.
        expect(best.reduce((sum, hero) => sum + hero.br.v, 0) / rating, nickname).toBeCloseTo(1, 2);
        for (const [index, { extra }] of Object.entries(boards))
            expect(readExtras(rules, JSON.stringify(extra), BOARDS[Number(index)].extras, nickname), `${nickname} ${index}`).toEqual(extra);
    }
});

test("a shadow is loaded whole and is about as strong as the player", () => {
    for (const { main, nickname } of rules.lords) {
        const shadow = shadowLord(rules, main, 1);
        const worth = (lord: LordVO) => lord.hero.list.reduce((sum, hero) => sum + hero.br.v, 0);
        const share = worth(load(shadow.main)) / worth(load(main));
        // The share is part of the message, so a failure tells how far off the shadow was. It may
        // lie between 0.85 and 1.25, while the number of heroes must be the same.
        expect([shadow.heroes.size, share > 0.85, share < 1.25], `${nickname} ${share}`).toEqual([main.hero.length, true, true]);
    }
});

const { main: honest } = rules.lords[20];
/**
 * Sets one field in the progress of every hero and copies that array first, since the honest lord
 * serves all cases. change(2, 99) gives each hero 99 stars.
 */
const change = (field: number, value: unknown) =>
    honest.hero.map(([progress, ...rest]) => [Object.assign([...progress], { [field]: value }), ...rest]);
test.each([
    { case: "no heroes", hero: [] },
    { case: "no records", hero: [null, []] },
    { case: "heroes without a row", hero: change(0, 999) },
    { case: "levels beyond all", hero: change(1, 1e300) },
    { case: "stars beyond all", hero: change(2, 99) },
    { case: "skills beyond all", hero: change(7, 1e6) },
    { case: "training that is no text", hero: honest.hero.map(([progress]) => [progress, 5, null]) },
    { case: "gear beyond all", hero: JSON.parse(JSON.stringify(honest.hero).replaceAll(/\|3&[\d.]+/g, "|3&1e30")) },
])("a lord with $case is shown as he fights, or not at all", ({ hero }) => {
    const raised = raise(rules, { ...honest, hero }, idsOf(honest.hero));
    // Refusing the lord altogether is a valid outcome; the checks below concern only a lord that
    // is shown.
    if (!raised) return;
    const lord = load(raised.main);
    expect(lord.hero.list.length).toBeGreaterThan(0);
    for (const { id, rating } of raised.heroes.values()) {
        // The client must arrive at exactly the strength that the server has worked out, and it
        // must stay below the most the rules allow.
        expect(lord.hero.getVO(id)!.br.v).toBe(rating);
        expect(rating).toBeLessThan(mostOf(rules, "rating"));
    }
});

test.each([
    { case: "stars", hero: change(2, 99) },
    { case: "training", hero: honest.hero.map(([progress, training, ...rest]) => [progress, training.replace(/&\d+/g, "&99"), ...rest]) },
    {
        case: "gear slots",
        hero: honest.hero.map(([progress, training, slots, grail]) => [
            progress,
            training,
            slots?.map(slot => Object.assign([...slot], { 2: 99 })),
            grail,
        ]),
    },
])("a save with more than the tables allow today still loads: $case", ({ hero }) => {
    // Here the save goes to the client directly, without raise. Values above the tables must not
    // cost the player a single hero.
    expect(load({ ...honest, hero } as LordRecord).hero.list).toHaveLength(honest.hero.length);
});
