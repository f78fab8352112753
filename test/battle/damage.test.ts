/*
 * Pins down what a hit costs and what it tells. The hit helper builds a packet that cannot be
 * dodged, setHurt runs it through defence, reduction and favours, and the tests compare health
 * before and after or record the moments reported on the way. Direct damage and healing take their
 * own paths beside it. A unit has 1000 health unless its stats say otherwise.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { RoleEvent } from "../../src/battle/role/RoleEvent";
import { BattleRoleVO } from "../../src/battle/vo/BattleRoleVO";
import { HurtData } from "../../src/battle/vo/HurtData";
import { ArgData } from "../../src/config/ArgData";
import type { snum } from "../../src/core/snum";
import { type Arena, openArena } from "../worlds/arena";

let arena: Arena;
beforeEach(async () => {
    arena = await openArena();
});
afterEach(() => arena.game.close());

const hit = (owner: BaseRole | null, value: number, more: Partial<HurtData> = {}): HurtData => {
    // The extra fields come last and can therefore override noMiss, as the dodge test does. The
    // value is set separately, because it is a wrapper and not a plain number.
    const packet = Object.assign(new HurtData(owner), { noMiss: true, ...more });
    packet.value.setv(value);
    return packet;
};

// Without defence, 10 percent reduction and 5 percent extra multiply: 1000 × 0.9 × 1.05 = 945,
// where adding the percents would give 950. Type 1 looks at defMag and ignores even 9000 of
// defPhy.
test.each([
    { case: "defence, reduction and extra damage", stats: { defPhy: 1000, rePhy: 10 }, extra: 5, lost: 927 },
    { case: "no defence, but reduction", stats: { defPhy: 1000, rePhy: 10 }, extra: 5, noDef: true, lost: 945 },
    { case: "magic only by its own defence", stats: { defPhy: 9000, defMag: 1000 }, magic: 1, lost: 980 },
    { case: "at least one point behind a wall of defence", stats: { defPhy: 60_000 }, lost: 1 },
    { case: "never more than there is", stats: { hp: 300 }, lost: 300 },
])("a hit of 1000 costs $lost: $case", ({ stats, extra = 0, noDef = false, magic = 0, lost }) => {
    const target = arena.add(1, 1, 800, 200, { hp: 2000, ...stats });
    // Read from the unit and not assumed, since a case may set its own health.
    const before = target.vo.curHP.v;
    target.vo.hurtPhyPer.v = extra;
    const packet = hit(null, 1000, { noDef });
    packet.type.setv(magic);
    target.setHurt(packet);
    expect(before - target.vo.curHP.v).toBe(lost);
});

// Hunting doubles the damage and being hunted halves it; ids 5 and 4 show the doubling for a whole
// kind.
test.each([
    { case: "who hunts the target", attacker: 6, target: 201, lost: 200 },
    { case: "whom the target hunts", attacker: 201, target: 6, lost: 50 },
    { case: "who hunts its kind", attacker: 5, target: 4, lost: 200 },
    { case: "a stranger", attacker: 1, target: 2, lost: 100 },
])("100 from $case costs $lost", ({ attacker, target, lost }) => {
    const struck = arena.add(1, target, 800, 200);
    struck.setHurt(hit(arena.add(0, attacker, 700, 200), 100));
    expect(1000 - struck.vo.curHP.v).toBe(lost);
});

test("a hit tells its moments in order, and a shield that takes all of it leaves one point", () => {
    const target = arena.add(1, 1, 800, 200);
    const said: unknown[] = [];
    const execute = target.execute.bind(target);
    target.execute = (during, arg) => {
        said.push(during);
        // At this moment the argument carries the damage still to be dealt, and a change made here
        // counts. Zero is raised again to one point, hence the -1 that UPDATE_HP reports.
        if (during === ConstRole.DURING_HURT_FRONT) (arg as [snum, number])[0].setv(0);
        // The original still runs, after the damage was changed, so the unit behaves as usual
        // apart from the shield.
        execute(during, arg);
    };
    target.on(RoleEvent.UPDATE_HP, delta => said.push(delta));
    target.on(RoleEvent.HURT, () => said.push("hurt"));
    target.setHurt(hit(null, 500));
    expect(said).toEqual([ConstRole.DURING_HURT_FRONT, -1, "hurt", ConstRole.DURING_HURT_LATER]);
});

test("who dodges loses nothing and gets no buff", () => {
    const target = arena.add(1, 1, 800, 200, { miss: 100 });
    const said: number[] = [];
    // Replaces execute altogether: a dodge reports DURING_MISS and none of the moments of a hit.
    target.execute = during => said.push(during);
    target.setHurt(hit(null, 500, { noMiss: false }));
    expect([target.vo.curHP.v, said]).toEqual([1000, [ConstRole.DURING_MISS]]);
});

test("own people, the dead and the removed are not hit", () => {
    const [friend, enemy] = [arena.add(0, 1, 700, 200), arena.add(1, 1, 800, 200)];
    friend.setHurt(hit(arena.add(0, 2, 700, 200), 100));
    // The mark alone is enough; the unit still has all its health, but hits no longer count.
    enemy.kill = true;
    enemy.setHurt(hit(friend, 100));
    expect([friend.vo.curHP.v, enemy.vo.curHP.v]).toEqual([1000, 1000]);
    // A hit without an owner belongs to no camp, so it can kill where one from a friend is
    // ignored. Healing then does not bring the dead back.
    friend.setHurt(hit(null, 5000));
    friend.setCure(500);
    expect([friend.isDead, friend.vo.curHP.v]).toEqual([true, 0]);
});

test("direct damage and healing count in whole points", () => {
    const unit = arena.add(0, 1, 700, 200);
    unit.setDirectHurt(0.4);
    unit.setDirectHurt(20.9);
    // The two hits cost 21 points together, not 21.3.
    expect(unit.vo.curHP.v).toBe(979);
    unit.vo.curePer.setv(25);
    unit.setCure(10, false);
    // A bonus of 25 percent makes 12.5 of 10, which is cut to 12: 979 + 12 = 991.
    expect(unit.vo.curHP.v).toBe(991);
});

test("an enemy's record gives its values by their places", () => {
    const record = new ArgData("1&800&60&0&0&0&1.5&1.5&0&0&0&0&100&80&0&0&0&1");
    const vo = new BattleRoleVO(record, 1.5, 1.5);
    // Health and attack are scaled by 1.5, from 800 to 1200 and from 60 to 90; the 100 and the 80
    // stay as written.
    expect([vo.maxHP.v, vo.curATK.v, vo.curROF.v, vo.baseSPD.v, vo.curBeiMag.v]).toEqual([1200, 90, 100, 80, 1.5]);
});
