/*
 * Releases the talents 301 to 305 on one shared battlefield. The table compares recorded effects,
 * while the two tests below it look at positions and at the summoned beasts themselves.
 */
import { expect, test } from "vitest";
import type { Role_Tao_Tie } from "../../../src/battle/build/Role_Tao_Tie";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { fieldForAll } from "../../worlds/forAll";
import { type Case, checkRelease, type Field, release } from "../release";

const game = fieldForAll();

/**
 * Tests the limit of 304: 30 % of 100000 is 30000, so the owner just qualifies, while the hero
 * with 31000 gets nothing.
 */
const hurt = ({ units: { owner, hero } }: Field): void => {
    owner.vo.curHP.setv(30_000);
    hero.vo.curHP.setv(31_000);
};
const STRAW = "223 2s SEQ_SCARECROW_STAND";

// biome-ignore format: one talent a line
const CASES: Case[] = [
    { id: 301, param: [50, 10], told: { target: "-10050, -9045, -8141", near: "-10050, -9045, -8141" } },
    { id: 301, param: [50, 10], prepare: ({ units }) => { units.target.bool.isHurtPer = false; }, told: { target: "-50, -50, -50", near: "-10050, -9045, -8141" } },
    { id: 302, param: [50, 2], seconds: 1.5, told: { target: STRAW, near: STRAW, far: STRAW } },
    { id: 302, param: [50, 2], unlucky: true, told: {} },
    { id: 303, param: [2, 3], told: { target: "205 3s", near: "205 3s" } },
    { id: 304, param: [30, 2], prepare: hurt, told: { owner: "114 2s" } },
];

// Talent 301 takes 50 plus 10 % of the health still left: 10050 of 100000, then 9045 of 89950,
// then 8140.5 of 80905, recorded as 8141. With isHurtPer off, just the 50 remain.
test.each(CASES)("talent $id with $param", one => checkRelease(game, one));

test("nobody leaves the gates while they are closed", () => {
    release(game, 303, {
        param: [2, 3],
        row: { range: 300 },
        seconds: 1.5,
        check(field) {
            const { target, far } = field.units;
            target.setLocation(1200, 400);
            far.setLocation(760, 250);
            far.move.setTweenX(1000, 0.1);
            field.run(0.2);
            // The target is brought back to a quarter of the way from 700, 250 to 1200, 400, which
            // is 825, 287.5. The move of far to 1000 is not cut short.
            expect([target.x, target.y, Math.round(far.x)]).toEqual([825, 287.5, 1000]);
            // By now 3.7 s have passed, more than the 3 s of the talent, so the same jump to 1200
            // must hold.
            field.run(2);
            target.setLocation(1200, 400);
            field.run(0.1);
            expect(target.x).toBe(1200);
        },
    });
});

test("the beast has its strength from the best heroes, and the next one takes its place", () => {
    const { came } = release(game, 305, {
        param: [50, 20, 2],
        row: { cooldown: 0 },
        seconds: 0,
        times: 2,
        check: () => {
            // New units stand at the end of the list. No time has passed since the second release,
            // so the dead first beast is still in it.
            const [first, second] = CampManager.instance.list.slice(-2) as Role_Tao_Tie[];
            expect([first.isDead, second.isDead]).toEqual([true, false]);
            // Health is 50 % of 100000, attack 20 % of 1000, and amount is the third parameter.
            expect([second.vo.maxHP.v, second.vo.curATK.v, second.amount, second.bool.isCall]).toEqual([50_000, 200, 2, true]);
        },
    });
    expect(came).toBe("131, 131");
});
