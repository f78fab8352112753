import { beforeAll, expect, test } from "vitest";
import { BOARDS } from "../../server/boards";
import { shadowLord } from "../../server/bots/shadows";
import { readExtras } from "../../server/extras";
import { Rules } from "../../server/Rules";
import { ConfigGame } from "../../src/config/ConfigGame";
import type { Tables } from "../../src/config/Tables";
import { forgetAll } from "../../src/engine/single";
import { type LordRecord, LordVO } from "../../src/model/lord/LordVO";

const rules = Rules.load(["public"]);

beforeAll(async () => {
    forgetAll();
    const document = new Proxy({} as Tables, { get: (_, table) => rules.rows(table as keyof Tables) });
    await ConfigGame.instance.initilize(document);
});

function load(main: LordRecord): LordVO {
    const lord = new LordVO();
    lord.loadData = JSON.parse(JSON.stringify(main));
    return lord;
}

test("the client builds every lord of the server whole, as strong as the boards say", () => {
    expect(rules.lords.length).toBeGreaterThanOrEqual(20);
    for (const { nickname, main, rating, boards } of rules.lords) {
        const lord = load(main);
        expect(lord.hero.saveData, nickname).toEqual(main.hero);
        const best = lord.hero.sortList.slice(0, 10);
        expect(best.reduce((sum, hero) => sum + hero.br.v, 0) / rating, nickname).toBeCloseTo(1, 2);
        for (const [index, { extra }] of Object.entries(boards))
            expect(readExtras(JSON.stringify(extra), BOARDS[Number(index)].extras, nickname), `${nickname} ${index}`).toEqual(extra);
    }
});

test("a shadow is loaded whole and is about as strong as the player", () => {
    for (const { main, nickname } of rules.lords) {
        const shadow = shadowLord(rules, main, 1);
        const worth = (lord: LordVO) => lord.hero.list.reduce((sum, hero) => sum + hero.br.v, 0);
        const share = worth(load(shadow.main)) / worth(load(main));
        expect([shadow.heroes.size, share > 0.85, share < 1.15], `${nickname} ${share}`).toEqual([main.hero.length, true, true]);
    }
});
