/*
 * Puts units into a small arena, lets time pass in steps and checks what their statuses, walking,
 * death and drawing order lead to. Units join as camp 0 or camp 1 and are then moved by
 * changeStatus, by damage or by the arena's clock; the results are read from the unit itself or
 * from the list of the shared CampManager, which a unit leaves once it is gone. A fresh arena is
 * opened before each test and closed after it. The last test opens more of them itself, since it
 * compares two whole battles.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { HPTrigger } from "../../src/battle/role/HPTrigger";
import { RoleEvent } from "../../src/battle/role/RoleEvent";
import { type Arena, openArena } from "../worlds/arena";

let arena: Arena;
beforeEach(async () => {
    arena = await openArena();
});
afterEach(() => arena.game.close());

test("two soldiers meet, strike on the marked frame and one is left", () => {
    const [friend, enemy] = [arena.add(0, 1, 600, 200, { atk: 300 }), arena.add(1, 1, 900, 200, { atk: 50 })];
    const blows: number[] = [];
    let time = 0;
    friend.on(RoleEvent.ATTACKING, () => blows.push(time));
    const began = { x: friend.x };
    // The limit of 1000 steps makes a fight without an end fail the checks below instead of
    // hanging the run.
    while (!enemy.kill && time++ < 1000) arena.run(0.016);
    expect(friend.x).toBeGreaterThan(began.x);
    // The clip has 10 frames of a thirtieth of a second; the last is its end.
    expect(blows.map((at, i) => at - blows[i - 1]).slice(1)).toEqual([19, 19, 19]);
    // The friend may have dropped his target already or still hold the dead one; both are
    // accepted.
    expect([enemy.isDead, friend.vo.curHP.v < 1000, friend.curTarget?.isDead ?? true]).toEqual([true, true, true]);
    arena.run(1);
    expect(CampManager.instance.list).toEqual([friend]);
});

// An escaping unit goes idle freely but stands only when forced, while a dead one does not even
// yield to force.
test.each([
    { from: "AI_ESCAPE", to: "AI_STAND", force: false, becomes: "AI_ESCAPE" },
    { from: "AI_ESCAPE", to: "AI_STAND", force: true, becomes: "AI_STAND" },
    { from: "AI_ESCAPE", to: "AI_IDLE", force: false, becomes: "AI_IDLE" },
    { from: "AI_DEAD", to: "AI_IDLE", force: true, becomes: "AI_DEAD" },
] as const)("from $from to $to (forced: $force) gives $becomes", ({ from, to, force, becomes }) => {
    const unit = arena.add(0, 1, 600, 200);
    unit.changeStatus(from);
    unit.changeStatus(to, false, force);
    expect(unit.curStatus).toBe(becomes);
});

test("an attack starts again only when asked to", () => {
    const unit = arena.add(0, 1, 600, 200);
    unit.changeStatus(ConstRole.AI_ATTACK);
    arena.run(0.1);
    unit.changeStatus(ConstRole.AI_ATTACK);
    // The repeated call left the clip running, so it is past frame 1; only the second argument
    // sends it back to the start.
    expect(unit.view.body.frame).toBeGreaterThan(1);
    unit.changeStatus(ConstRole.AI_ATTACK, true);
    expect(unit.view.body.frame).toBe(1);
});

test("the dead fall, fade and go; a skill may bring them back in the last moment", () => {
    const [mortal, blessed] = [arena.add(1, 1, 700, 200), arena.add(1, 2, 900, 200)];
    blessed.execute = during => {
        if (during !== ConstRole.DURING_DEAD) return;
        blessed.isDead = false;
        blessed.vo.curHP.setv(500);
        blessed.view.body.alpha = 1;
        // AI_DEAD refuses even a forced change, so the old status has to be wiped before the unit
        // can stand up again.
        blessed.curStatus = "";
        blessed.changeStatus(ConstRole.AI_STAND, true, true);
    };
    for (const unit of [mortal, blessed]) unit.setDirectHurt(5000);
    arena.run(0.7);
    expect(mortal.view.body.alpha).toBeLessThan(1);
    // After 0.7 s both still fade and are listed. The skill gets its turn within the next 0.2 s,
    // just before the removal that takes the other unit.
    expect(CampManager.instance.list).toHaveLength(2);
    arena.run(0.2);
    expect([CampManager.instance.list, blessed.searchable]).toEqual([[blessed], true]);
});

test("who was lent for a while goes without a farewell", () => {
    const unit = arena.add(0, 1, 600, 200);
    const said: unknown[] = [];
    unit.on(RoleEvent.DEAD, () => said.push("dead"));
    // Replaces the skill hook, so any moment at which skills are asked would appear in the list
    // beside the event. Only the event may be there: a unit whose time has run out dies without
    // calling its skills.
    unit.execute = during => said.push(during);
    unit.setKillTime(1);
    arena.run(1.1);
    expect([said, CampManager.instance.list]).toEqual([["dead"], []]);
});

test("who walks in is not found and may come from outside; a push stays inside the field", () => {
    const [guard, guest] = [arena.add(0, 1, 1000, 200, { spd: 0 }), arena.add(1, 1, 0, 0, { spd: 100 })];
    // The way in begins right of the field's edge at 1735. Until the guest has arrived he is
    // neither held back by that edge nor taken as a target.
    guest.out.start([
        { x: 1900, y: 200 },
        { x: 1700, y: 200 },
    ]);
    arena.run(1);
    expect(guest.x).toBeGreaterThan(1735);
    expect([guest.searchable, guard.curTarget]).toEqual([false, null]);
    arena.run(2);
    expect(guest.searchable).toBe(true);
    guest.changeStatus(ConstRole.AI_IDLE);
    // Aims far outside on purpose; the push has to stop at 1735.
    guest.move.setTweenX(5000, 0.5);
    arena.run(0.6);
    expect(guest.x).toBeCloseTo(1735);
});

test("a unit that joins during a frame waits for the next; one that is struck out is gone once", () => {
    const frames: string[] = [];
    const spy = (name: string, unit: BaseRole, then = () => {}) => {
        unit.update = () => {
            frames.push(name);
            then();
        };
        return unit;
    };
    const gone = arena.add(1, 1, 700, 200);
    gone.kill = true;
    // The length is 1 only right after the very first entry, so the late unit is added once and
    // not again in the second round.
    spy("first", arena.add(1, 1, 700, 200), () => frames.length === 1 && spy("late", arena.add(1, 1, 700, 200)));
    spy("second", arena.add(1, 1, 700, 200));
    CampManager.instance.update();
    expect(frames).toEqual(["first", "second"]);
    CampManager.instance.update();
    expect(frames.slice(2)).toEqual(["first", "second", "late"]);
    expect(CampManager.instance.list).not.toContain(gone);
});

test("who stands lower is drawn in front; of equals the order stays", () => {
    const units = [300, 100, 200, 100].map(y => arena.add(0, 1, 600, y));
    CampManager.instance.update();
    arena.run(0.2);
    // Sorted by y, the two units at 100 come first and keep the order in which they were added,
    // giving 0 and 1; then follow 200 with 2 and 300 with 3.
    expect(units.map(unit => unit.view.main.zIndex)).toEqual([3, 0, 2, 1]);
});

test("a boss's trigger acts once, however deep the fall", () => {
    const boss = arena.add(1, 1, 700, 200);
    let calls = 0;
    const trigger = new HPTrigger(boss, 0.6, () => calls++);
    trigger.update();
    boss.vo.changeHP(-500, false);
    // The first of these two updates finds the health below 0.6 and fires; the second finds it
    // just as low and must stay silent.
    trigger.update();
    trigger.update();
    expect(calls).toBe(1);
});

test("the same chances make the same battle", async () => {
    const fight = async (): Promise<string> => {
        arena = await openArena();
        for (let i = 0; i < 20; i++) {
            // Critical hits and misses bring chance into the fight. At i = 19 the two sides stand
            // at y 367 and 386, still inside the field.
            arena.add(0, [1, 3, 4][i % 3], 500 + 7 * i, 120 + 13 * i, { critPhy: 20, miss: 5 });
            arena.add(1, [2, 3, 201][i % 3], 1500 - 9 * i, 120 + 14 * i, { critPhy: 20, miss: 5 });
        }
        arena.run(30);
        return CampManager.instance.list.map(({ camp, x, y, vo }) => [camp, x, y, vo.curHP.v].join()).join(";");
    };
    const first = await fight();
    // Without survivors both texts would be empty and equal, and the comparison would prove
    // nothing.
    expect(first.length).toBeGreaterThan(0);
    expect(await fight()).toBe(first);
});
