/*
 * Releases the skills 401 to 430 on one shared battlefield and compares the recorded effects with
 * the expected texts. A case may change the units before the release with prepare and act on them
 * afterwards with check. The table goes through checkRelease; the tests below it call release
 * themselves, because they need the returned record or a look at the field while the effect is
 * still there.
 */
import { expect, test } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { RoleEvent } from "../../../src/battle/role/RoleEvent";
import type { ASkill } from "../../../src/skill/ASkill";
import { fieldForAll } from "../../worlds/forAll";
import { type Case, checkRelease, type Field, release } from "../release";

const game = fieldForAll();

/**
 * Leaves the owner 50000 of his 100000 health. Now a heal can show: in 420 it is 2 % of 100000
 * plus 10, so 2010. In 413 the hit leaves him 49000, less than 50 % of 100000, and nothing but the
 * hit is expected.
 */
const half = ({ units: { owner } }: Field): void => owner.vo.curHP.setv(50_000);
/**
 * Serves as the check of 420: the owner announces an active skill, and two more seconds give the
 * answer time to happen.
 */
const releaseAnother = (field: Field, skill: ASkill): void => {
    field.units.owner.dispatchRoleEvent(RoleEvent.DISPATCH_ACTIVE, skill);
    field.run(2);
};

// Our hero deals or takes a hit of 1000 damage; that hit is the first event.
// biome-ignore format: one skill a line
const CASES: Case[] = [
    { id: 401, param: [50, 10, 5, 2], times: 3, told: { owner: "122 5s 10, 122 5s 10", target: "-1000, -1100, -1200" } },
    { id: 402, param: [50, 10, 5, 2], times: 3, told: { owner: "-1000, 123 5s 10, -1000, 123 5s 10, -1000" } },
    { id: 403, param: [50, 10, 5, 2], times: 3, told: { owner: "-1000, 124 5s 10, -1000, 124 5s 10, -1000" } },
    { id: 404, param: [50, 10, 5, 2], times: 3, told: { owner: "125 5s 10, 125 5s 10", target: "-1000, -2000, -2000" } },
    { id: 405, param: [50, 10, 5, 2], times: 3, told: { owner: "126 5s 10, 126 5s 10", target: "-1000, -1000, -1000" } },
    { id: 406, param: [50, 10, 5, 2], times: 3, told: { owner: "127 5s 10, 127 5s 10", target: "-1000, -1000, -1000" } },
    { id: 407, param: [50, 10, 5], times: 3, told: { owner: "106 5s 10, 106 5s 10, 106 5s 10", target: "-1000, -1000, -1000" } },
    { id: 408, param: [50], prepare: ({ units }) => { units.target.vo.curDefPhy.v = 25_000; }, told: { target: "-1000" } },
    { id: 409, param: [50], told: { target: "-1000, -1000" } },
    { id: 410, param: [50, 20], prepare: half, told: { owner: "+200", target: "-1000" } },
    { id: 411, param: [50, 20, 3], told: { target: "-1000, 226 3s 20" } },
    { id: 412, param: [50, 30, 1.5], told: { target: "-1000, -300, -300, -300" } },
    { id: 413, param: [50, 30, 10], told: { owner: "-1000, -30000, 112 99999s 10000" } },
    { id: 413, param: [50, 50, 10], prepare: half, told: { owner: "-1000" } },
    { id: 414, param: [50, 10, 5, 2], times: 3, told: { owner: "-1000, 128 5s 10, -900, 128 5s 10, -800" } },
    { id: 415, param: [50, 10, 5, 2], times: 3, told: { owner: "-1000, 129 5s 10, -1000, 129 5s 10, -1000" } },
    { id: 416, param: [50, 10, 5, 2], times: 3, told: { owner: "-1000, 122 5s 10, -1000, 122 5s 10, -1000" } },
    { id: 417, param: [50], told: {} },
    { id: 418, param: [50], told: { owner: "-1" } },
    { id: 419, param: [50], told: { owner: "-1000", target: "-1000" } },
    { id: 420, param: [50, 2, 10], prepare: half, check: releaseAnother, told: { owner: "+2010", hero: "+2010" } },
    { id: 421, param: [50, 10, 5, 2], times: 3, told: { owner: "-1000, 130 5s 10" } },
    { id: 422, param: [50, 150], told: { target: "-1000, -1500", near: "-1500" } },
    { id: 423, param: [3, 150], seconds: 5.8, told: { target: "-1500", near: "-1500" } },
    { id: 424, param: [50, 150, 50, 10, 2], told: { target: "-1000, -1500, 214 2s 100, -100", near: "-1500" } },
    { id: 425, param: [50, 150, 50, 3], told: { target: "-1000, 211 3s, -300, -300, -300, -300, -300", near: "-300, -300, -300, -300, -300" } },
    { id: 426, param: [50, 150], told: { target: "-1000, -500, -500, -500", near: "-500, -500, -500" } },
    { id: 427, param: [50, 150, 50, 2], told: { target: "-1000, 204 2s RIGOR_ICE, -1500", near: "204 2s RIGOR_ICE, -1500" } },
    { id: 428, param: [50, 150, 50, 2], told: { target: "-1000, 204 2s RIGOR_STUN, -1575", near: "204 2s RIGOR_STUN, -1575" } },
    { id: 429, param: [50, 150, 50, 2], told: { target: "-1000, 204 2s RIGOR_STONE, -1500", near: "204 2s RIGOR_STONE, -1500" } },
    { id: 430, param: [50, 150, 2], told: { target: "-1000, -500, 209 2s, -500, 209 2s, -500, 209 2s", near: "-500, 209 2s, -500, 209 2s, -500, 209 2s" } },
];

test.each(CASES)("grail skill $id with $param", one => checkRelease(game, one));

test("without luck a grail does nothing", () => {
    for (let id = 401; id <= 430; id++) {
        // In the table neither of these shows the hit of 1000, so the single blow compared below
        // does not fit them.
        if (id === 420 || id === 423) continue;
        // Whatever remains besides owner and target must be empty: no other unit hit and nothing
        // summoned.
        const { owner, target, ...more } = release(game, id, { param: [50, 50, 5, 5, 5], unlucky: true });
        // With luck 417 leaves no trace in the table; without it the effect 202 comes through.
        const blow = id === 417 ? "202 1s 10" : "-1000";
        // The id stands on both sides so that a failure inside the loop names the skill. The
        // target's text counts when the owner has none.
        expect([id, owner ?? target, more]).toEqual([id, blow, {}]);
    }
});

test("a snake of fire fights for its master until its time is up", () => {
    const { came } = release(game, 412, {
        param: [50, 30, 2],
        seconds: 1,
        // The look comes after 1 s of the 2 given as third parameter, so the snake is still the
        // last entry of the list.
        check: () => {
            const snake = CampManager.instance.list.at(-1)!;
            // Camp 0 is the hero's side, and 300 is 30 % of his 1000 damage.
            expect([snake.camp, snake.vo.curATK.v, snake.searchable]).toEqual([0, 300, true]);
        },
    });
    expect(came).toBe("222");
});

test("the rain of fire is seen on the field, under the units", () => {
    release(game, 422, {
        param: [50, 150],
        seconds: 0.05,
        // The whole back layer is compared, so a second picture, or one left there earlier, would
        // fail the test as well.
        check: () => expect(BattleManager.instance.layer.back.children.map(({ x, y }) => [x, y])).toEqual([[750, 251]]),
    });
});
