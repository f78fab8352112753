import { expect, test } from "vitest";
import { seedLords } from "../../server/bots/seedLords";
import { shadowLord } from "../../server/bots/shadows";
import { Rules } from "../../server/Rules";
import type { Tables } from "../../src/config/Tables";
import { type LordRecord, LordVO } from "../../src/model/lord/LordVO";
import { startModel, TABLES } from "../model/fixture";

test("the client builds every bot and every shadow from its record, whole", async () => {
    await startModel();
    const rules = new Rules(TABLES as Partial<Tables>);
    const load = (main: LordRecord) => {
        const lord = new LordVO();
        lord.loadData = JSON.parse(JSON.stringify(main));
        return lord;
    };
    const bots = seedLords(rules);
    expect(bots).toHaveLength(20);
    // the client has an order of its own for heroes and training
    const parts = ({ hero }: LordRecord) => hero.map(([progress, training]) => [...progress, ...training.split("|").sort()].join()).sort();
    for (const { main } of bots) expect(parts(load(main).saveData)).toEqual(parts(main));
    const player = load(bots[10].main);
    const { main, heroes } = shadowLord(rules, player.saveData, 1.1);
    const shadow = load(main);
    expect(heroes.size).toBe(player.hero.list.length);
    const worth = (lord: LordVO) => lord.hero.list.reduce((sum, hero) => sum + hero.br.v, 0);
    expect(worth(shadow) / worth(player)).toBeGreaterThan(0.95);
    expect(worth(shadow) / worth(player)).toBeLessThan(1.4);
});
