/*
 * Lets an arena run for set times and checks what units show and do: the health bar, the pace of
 * blows, stillness, breathing and words overhead. Tests change a unit's state directly, call
 * `arena.run` with seconds, and look again. The last test takes a whole battle down and checks
 * that the stage and the frame lists are as they were.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { BulletManager } from "../../src/battle/bullet/BulletManager";
import { CampManager } from "../../src/battle/manager/CampManager";
import { RoleEvent } from "../../src/battle/role/RoleEvent";
import { GameCore } from "../../src/core/GameCore";
import { Layers } from "../../src/core/Layers";
import { BuffEffect } from "../../src/skill/buff/BuffEffect";
import { type Arena, openArena } from "../worlds/arena";

let arena: Arena;
beforeEach(async () => {
    arena = await openArena();
});
afterEach(() => arena.game.close());

test("the health over a head is seen for a moment after the last change, and never over the dead", () => {
    const unit = arena.add(0, 1, 600, 200);
    unit.setDirectHurt(100);
    arena.run(1);
    unit.setDirectHurt(100);
    // The second hit starts the bar's time anew: 2.4 s after the first hit but 1.4 s after the
    // second it is still seen, and at 1.7 s it is gone.
    arena.run(1.4);
    const { headBar } = unit.view;
    // Two hits of 100 leave 0.8 of the health, so the full amount is 1000.
    expect([headBar.visible, headBar.imgHp.scale.x, headBar.x]).toEqual([true, 0.8, 600]);
    arena.run(0.3);
    expect(headBar.visible).toBe(false);
    // 5000 is more than the health left, so the unit dies, and this change must not bring the bar
    // back.
    unit.setDirectHurt(5000);
    expect(headBar.visible).toBe(false);
});

// The time of a blow is 30 / rof seconds, so twice the rate halves it.
test.each([
    { rof: 100, seconds: 0.3 },
    { rof: 50, seconds: 0.6 },
    { rof: 200, seconds: 0.15 },
])("at a rate of fire of $rof a blow takes $seconds s", ({ rof, seconds }) => {
    // The huge health keeps both units alive for the whole 30 s.
    const unit = arena.add(0, 1, 600, 200, { rof, hp: 1e6 });
    arena.add(1, 1, 620, 200, { hp: 1e6 });
    let blows = 0;
    unit.on(RoleEvent.ATTACKING, () => blows++);
    arena.run(30);
    // The average over 30 s evens out the frames: at 0.3 s some 100 blows are expected, and 94 to
    // 107 pass.
    expect(Math.abs(30 / blows - seconds)).toBeLessThan(0.02);
});

test("a stunned unit stands still and does not strike; when it wakes it goes on", () => {
    const unit = arena.add(0, 1, 600, 200);
    arena.add(1, 1, 620, 200, { hp: 1e6 });
    let blows = 0;
    unit.on(RoleEvent.ATTACKING, () => blows++);
    unit.buff.effects.push(BuffEffect.RIGOR);
    arena.run(2);
    expect(blows).toBe(0);
    unit.buff.effects.length = 0;
    arena.run(1);
    // More than one blow shows that the unit strikes on, and does not just finish a blow that was
    // held back.
    expect(blows).toBeGreaterThan(1);
});

test("a unit that holds its place and may not strike still breathes when its enemy is gone", () => {
    const unit = arena.add(0, 1, 600, 200);
    const enemy = arena.add(1, 1, 620, 200, { hp: 1e6 });
    // Standing by keeps the unit from walking and NO_ATK from striking, so neither can bring its
    // body into motion.
    unit.bool.standby = true;
    unit.buff.effects.push(BuffEffect.NO_ATK);
    arena.run(0.2);
    enemy.kill = true;
    arena.run(2);
    // Two seconds after the enemy is gone the body must still change its picture within 0.1 s; a
    // stuck animation would show the same frame.
    const before = unit.view.body.frame;
    arena.run(0.1);
    expect(unit.view.body.frame).not.toBe(before);
});

test("neighbours who say the same at once are heard once", () => {
    // 600 and 640 are close enough to share one word, while 800 has its own: three calls, two new
    // tips.
    const units = [600, 640, 800].map(x => arena.add(0, 1, x, 200));
    const { tip } = BattleManager.instance.layer;
    const before = tip.children.length;
    for (const unit of units) unit.word.showCrit(true);
    expect(tip.children.length - before).toBe(2);
});

test("nothing of a battle stays behind on the stage or in the frames", () => {
    // Counted before any unit is added, so that the arena's own entries are not taken for
    // leftovers.
    const before = [GameCore.render.pause_list.length, GameCore.render.loop_list.length];
    // The camps alternate and the roles go round 1, 3, 4, which puts three units on each side, 30
    // apart.
    for (let i = 0; i < 6; i++) arena.add(i % 2, [1, 3, 4][i % 3], 600 + 30 * i, 200, { hp: 500, critPhy: 50 });
    arena.run(5);
    CampManager.instance.clean();
    BulletManager.instance.clean();
    BattleManager.instance.clean();
    // Time goes on after the cleaning, so that whatever ends or is taken out in later frames can
    // do so.
    arena.run(3);
    expect([GameCore.render.pause_list.length, GameCore.render.loop_list.length]).toEqual(before);
    expect(Layers.frameLayer.children).toEqual([]);
});
