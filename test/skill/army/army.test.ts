import { expect, test, vi } from "vitest";
import { ConstRole } from "../../../src/battle/ConstRole";
import { GatherManager } from "../../../src/battle/gather/GatherManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { RoleEvent } from "../../../src/battle/role/RoleEvent";
import { BuffEffect } from "../../../src/skill/buff/BuffEffect";
import { fieldForAll } from "../../worlds/forAll";
import { type Case, checkRelease, type Field, type Release, release } from "../release";

const game = fieldForAll();

/** Enemies die of the first hit. */
const weak = ({ units: { target } }: Field): void => target.vo.curHP.setv(500);
const stocks = (): number[] => [GatherManager.instance.wood.v, GatherManager.instance.mine.v];

// Our hero deals 1000 damage with a hit; that hit is the first event.
// biome-ignore format: one skill a line
const CASES: Case[] = [
    { id: 201, param: [50], told: { target: "-1000, -50" } },
    { id: 203, param: [10, 20, 4], prepare: weak, told: { owner: "101 4s 20", target: "-1000" }, see: stocks, seen: [10, 10] },
    { id: 204, param: [2, 30, 50], seconds: 3.5, told: { target: "221 3s 30" } },
    { id: 206, param: [50, 10], times: 2, told: { target: "-1000, 117 5s, -9900, -1000" } },
    { id: 206, param: [50, 10], prepare: ({ units }) => { units.target.bool.isHurtPer = false; }, told: { target: "-1000" } },
    { id: 208, param: [20, 10], told: { owner: "-1000", target: "-100" }, see: ({ units }) => units.owner.vo.maxHP.v, seen: 120_000 },
    { id: 209, param: [50, 10, 3], times: 4, told: { target: "-1100, -1200, -1300, -1100" } },
    { id: 210, param: [2, 30], times: 2, told: { target: "-1000, -1000" } },
    { id: 210, param: [2, 30], times: 5, told: { owner: "100 5s 30", target: "-1000, -1000, -1000, -1000, -1000" } },
    { id: 212, param: [30], told: { target: "-1300" } },
    { id: 213, param: [200], told: { target: "-1000, -2000", near: "-2000" }, see: ({ units: { near } }) => [near.x, near.y].map(Math.round), seen: [820, 280] },
    { id: 214, param: [50, 2], times: 2, told: { target: "-1000, 118 5s, 204 2s RIGOR_STUN, -1050" } },
    { id: 215, param: [50, 200], told: { target: "-1000, -2000", near: "-2000" } },
    { id: 216, param: [100, 10], prepare: ({ units }) => units.soldier.vo.curHP.setv(50_000), told: { soldier: "+10100", target: "-1000" } },
    { id: 218, param: [50, 150], told: { target: "-1000, -1500", near: "-1500" } },
    { id: 219, param: [50, 20, 4], times: 2, told: { owner: "-1000, 132 4s 20, 133 4s 20, -800" } },
    { id: 220, param: [50, 2], times: 2, told: { target: "-1000, 204 2s RIGOR_STUN, -1050" } },
    { id: 221, param: [50, 20, 4], times: 2, told: { owner: "101 4s 20", target: "-1000, -1200" } },
    { id: 222, param: [50, 20, 4], told: { owner: "107 4s 20", target: "-1000" } },
    { id: 223, param: [50, 20, 4], told: { owner: "100 4s 20", target: "-1000" } },
    { id: 224, param: [50, 1, 2.5], told: { target: "-1000, 214 2.5s 990, -990, -990" } },
    { id: 224, param: [50, 1, 2.5], prepare: ({ units }) => { units.target.bool.isHurtPer = false; }, told: { target: "-1000" } },
    { id: 225, param: [50, 150, 20, 4], told: { target: "-1000, -1500, 206 4s 20", near: "-1500, 206 4s 20" } },
    { id: 226, param: [50, 150, 20, 4], told: { owner: "131 4s 20", target: "-1000, -1500", near: "-1500" } },
    { id: 227, param: [50, 150, 2], told: { target: "-1000, -1500, 213 2s", near: "-1500, 213 2s" } },
    { id: 228, param: [50, 150, 20, 4], told: { owner: "101 4s 20", target: "-1000, -1500", near: "-1500" } },
    { id: 229, param: [50, 150, 20, 4], told: { target: "-1000, -1500, 202 4s 20", near: "-1500, 202 4s 20" } },
    { id: 230, param: [50, 150, 2], told: { target: "-1000, -1500, 204 2s RIGOR_STUN", near: "-1500, 204 2s RIGOR_STUN" } },
    { id: 231, param: [50, 150, 2], told: { target: "-1000, -1500, 209 2s", near: "-1500, 209 2s" } },
    { id: 232, param: [50, 150, 20, 4], told: { owner: "132 4s 20", target: "-1000, -1500", near: "-1500" } },
    { id: 233, param: [50, 150, 50], told: { target: "-1000, -1500, -1500", near: "-1500, -1500" } },
    { id: 234, param: [50, 150], told: { target: "-1000, -1500" } },
];

test.each(CASES)("troop skill $id with $param", one => checkRelease(game, one));

test.each([201, 202, 206, 209, 214, 215, 218, 219, 220, 221, 222, 223, 224, 225, 226, 227, 228, 229, 230, 231, 232, 233, 234])(
    "troop skill %i does nothing without luck",
    id => {
        const { owner, target } = release(game, id, { param: [50, 50, 2, 2], unlucky: true });
        expect([owner, target]).toEqual(id === 219 ? ["-1000", undefined] : [undefined, "-1000"]);
    },
);

test("a thrust that goes through is the only one of its kind", () => {
    const types: number[] = [];
    release(game, 202, {
        param: [50],
        prepare: ({ units }) => units.target.on(RoleEvent.HURT, packet => types.push(packet.type.v)),
        check(field) {
            const { owner, target } = field.units;
            owner.buff.effects.push(BuffEffect.NO_PASSIVE);
            field.strike(owner, target);
        },
    });
    expect(types).toEqual([2, 0]);
});

test("shot at, it stands before the shooter and strikes back", () => {
    const told = release(game, 207, {
        param: [50, 150, 50],
        prepare: ({ units: { owner, near } }) => {
            owner.curTarget = near;
        },
        seconds: 0.2,
        check: ({ units: { owner, target } }) => {
            expect([owner.curTarget, owner.curStatus, owner.y]).toEqual([target, ConstRole.AI_ATTACK, target.y + 1]);
            expect(Math.abs(owner.x - target.x)).toBe(target.width);
        },
    });
    expect(told).toMatchObject({ owner: "-1000, +500", target: "-1500" });
});

test("a dead soldier gets up for the other side, once and not among too many", () => {
    const kill = (field: Field): void => {
        field.units.near.setDirectHurt(1e6);
        field.run(2);
    };
    const how: Release = { param: [60, 30, 50], check: kill };
    const another = (field: Field): void => void field.teach(204, { ...how, owner: "hero" });
    expect(release(game, 204, { ...how, prepare: another }).came).toBe("189");
    const crowd = vi.spyOn(CampManager.prototype, "getNum").mockReturnValue(200);
    expect(release(game, 204, how).came).toBeUndefined();
    crowd.mockRestore();
});
