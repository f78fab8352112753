/*
 * Flies projectiles frame by frame and checks when they land and whom they hurt. The shoot helper
 * takes a projectile from BulletManager and gives it a certain hit of 100, and frames drives the
 * manager until the projectile is marked with kill. Units have 1000 health here, so one hit leaves
 * 900.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import type { ABullet } from "../../src/battle/bullet/ABullet";
import { BulletManager } from "../../src/battle/bullet/BulletManager";
import { ConstRole } from "../../src/battle/ConstRole";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { ConfigGame } from "../../src/config/ConfigGame";
import { type Arena, openArena } from "../worlds/arena";

let arena: Arena;
beforeEach(async () => {
    arena = await openArena();
});
afterEach(() => arena.game.close());

function shoot(id: number, target: BaseRole, x: number, y: number): ABullet {
    const bullet = BulletManager.instance.create(ConfigGame.instance.getInfo(id, "bullet")!, target, x, y)!;
    bullet.hurtData.value.setv(100);
    // Without this a dodge could swallow the hit, and the health checks would depend on luck.
    bullet.hurtData.noMiss = true;
    return bullet;
}

/** Number of frames until the projectile has hit. */
function frames(bullet: ABullet): number {
    let count = 0;
    // The limit of 500 turns a projectile that never lands into a failed expectation instead of an
    // endless loop.
    while (!bullet.kill && count < 500) {
        BulletManager.instance.update();
        count++;
    }
    return count;
}

test.each([
    { kind: "homing shot, 5 pixels a frame", id: 1, distance: 300, count: 59 },
    { kind: "arc over a second", id: 2, distance: 400, count: 60 },
    { kind: "arc too short to fly", id: 2, distance: 40, count: 1 },
])("$kind: lands after $count frames", ({ id, distance, count }) => {
    const target = arena.add(1, 1, 1000, 230);
    // The homing shot starts level with the target's centre, so its path is a straight 300 pixels,
    // about 60 frames at 5 pixels each.
    const bullet = shoot(id, target, 1000 - distance, id === 1 ? target.centerY : target.y);
    expect(Math.abs(frames(bullet) - count)).toBeLessThanOrEqual(1);
    expect(target.vo.curHP.v).toBe(900);
});

test("a beam strikes once, however long it is seen", () => {
    const target = arena.add(1, 1, 1000, 230);
    const bullet = shoot(4, target, 800, 200);
    BulletManager.instance.update();
    // The damage falls in the first update while the beam is still alive; the later frames must
    // not strike again.
    expect([target.vo.curHP.v, bullet.kill]).toEqual([900, false]);
    expect(frames(bullet)).toBeGreaterThan(5);
    expect(target.vo.curHP.v).toBe(900);
});

test("a splash lands where its target stood, also when that one is dead; a shot at the dead is lost", () => {
    const [target, near, far] = [1000, 1050, 1100].map(x => arena.add(1, 1, x, 230));
    const [splash, shot] = [shoot(3, target, 700, 230), shoot(1, target, 900, 230)];
    // Both projectiles are already in flight when their target dies, 5000 being more than its
    // health.
    target.setDirectHurt(5000);
    let told = 0;
    const shooter = arena.add(0, 3, 500, 230);
    shooter.execute = during => {
        if (during === ConstRole.DURING_ATK_LATER) told++;
    };
    // Both packets name the same shooter, so told adds up what either projectile reports to him.
    splash.hurtData.owner = shot.hurtData.owner = shooter;
    frames(splash);
    // The unit 50 pixels from the landing point is hit, the one at 100 is out of reach.
    expect([near.vo.curHP.v, far.vo.curHP.v, told]).toEqual([900, 1000, 2]);
});

test("a shot that flies again has forgotten its last flight", () => {
    const target = arena.add(1, 1, 1000, 230);
    const first = shoot(3, target, 990, 230);
    const packet = first.hurtData;
    Object.assign(packet, { owner: arena.add(0, 1, 500, 200), isCrit: true, noDef: true, hitSkin: "SEQ_HIT_RED" });
    packet.type.setv(1);
    frames(first);
    // One more update runs after the hit before the next projectile is asked for.
    BulletManager.instance.update();
    // The object that flew as id 3 returns as id 2. Unless it is the same object, the checks on
    // the old packet would prove nothing.
    expect(shoot(2, target, 500, 230)).toBe(first);
    const { owner, isCrit, noDef, type, buffs } = packet;
    expect([owner, isCrit, noDef, type.v, buffs]).toEqual([null, false, false, 0, []]);
});
