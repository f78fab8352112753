/*
 * Checks buildings and special units on a running battlefield. Each test opens a fresh world, puts
 * units into it, lets time pass with arena.run and then reads health, position or the camp list.
 * Damage goes in by hand as packets through setHurt or arises from the units' own attacks. The
 * world must be open before a unit or role object is created, and it is closed again after every
 * test.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { MissionBuild } from "../../src/battle/build/MissionBuild";
import type { Role_Tao_Tie } from "../../src/battle/build/Role_Tao_Tie";
import { Role222_Huo_She } from "../../src/battle/build/Role222_Huo_She";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { RoleEvent } from "../../src/battle/role/RoleEvent";
import { BattleVO } from "../../src/battle/vo/BattleVO";
import { HurtData } from "../../src/battle/vo/HurtData";
import { Role } from "../../src/config/ids/Role";
import type { Arena } from "../worlds/arena";
import { openWorld, put } from "../worlds/battle";

/**
 * Counts how often the rhythm of MissionBuild fires, so the base class can be tested without a
 * real building's effect.
 */
class TestTower extends MissionBuild {
    acts = 0;
    protected override executeFunc(): void {
        this.acts++;
    }
}

let arena: Arena;
beforeEach(async () => {
    arena = await openWorld();
});
afterEach(() => arena.game.close());

/**
 * Makes a packet of a given strength; a null owner stands for damage from nobody, to which no
 * favour of an attacker applies.
 */
const blow = (owner: BaseRole | null, value: number): HurtData => {
    const packet = new HurtData(owner);
    packet.value.setv(value);
    return packet;
};

test("a building sleeps, wakes with its wave, acts in its rhythm and cannot be moved", () => {
    const tower = new TestTower(1, new BattleVO(213));
    tower.vo.setHP(1000);
    tower.initilize(null as never, { id: 213, wave: 1, hp: 1000, param: [2], posx: 1200, posy: 250 });
    CampManager.instance.add(tower);
    arena.run(6);
    expect([tower.searchable, tower.acts]).toEqual([false, 0]);
    tower.setActive();
    arena.run(5.1);
    // Stops just after an act, so that the next 4.2 seconds hold exactly two more beats of 2
    // seconds, with 0.2 to spare.
    while (tower.acts < 2) arena.run(0.1);
    const before = tower.acts;
    tower.setLocation(900, 200);
    arena.run(4.2);
    expect([tower.searchable, tower.acts - before, tower.x, tower.y]).toEqual([true, 2, 1200, 250]);
    tower.setHurt(blow(null, 400));
    expect(tower.vo.curHP.v).toBe(600);
    const razer = put(0, 1, 1100, 250);
    // Favouring id 213 adds a fifth to the damage: 100 costs 120, and 600 falls to 480.
    Object.assign(razer.vo.baseInfo, { favour: 213 });
    tower.setHurt(blow(razer, 100));
    expect(tower.vo.curHP.v).toBe(480);
    tower.setHurt(blow(razer, 1000));
    arena.run(0.6);
    expect(CampManager.instance.list).toEqual([razer]);
});

test.each([
    { amount: 0, enemies: 4, struck: 1 },
    { amount: 2, enemies: 4, struck: 3 },
    { amount: 2, enemies: 2, struck: 2 },
])("a beast of amount $amount among $enemies enemies strikes $struck at once", ({ amount, enemies, struck }) => {
    const others = Array.from({ length: enemies }, (_, i) => put(1, 1, 620 + 5 * i, 200, [1000, 0]));
    const beast = put(0, 131, 600, 200) as Role_Tao_Tie;
    beast.amount = amount;
    // A set counts each unit once, even if it is struck again within the quarter second. The beast
    // hits its target and up to amount others: amount 2 gives 3, but 2 enemies give 2.
    const hurt = new Set<BaseRole>();
    for (const other of others) other.on(RoleEvent.HURT, (_packet, role) => hurt.add(role));
    arena.run(0.25);
    expect(hurt.size).toBe(struck);
});

test("a builder becomes a tower with all his health, which shoots at three at once", () => {
    const builder = put(0, 111, 1060, 200, [700, 50]);
    builder.vo.baseSPD.setv(2000);
    builder.vo.updateSPD();
    arena.run(17);
    const { list } = CampManager.instance;
    expect(list).toHaveLength(1);
    const [tower] = list;
    expect([tower.vo.baseInfo.id, tower.vo.maxHP.v, tower.vo.curATK.v]).toEqual([136, 700, 50]);
    const { rect } = BattleManager.instance;
    expect((tower.x - rect.x) / rect.width).toBeGreaterThanOrEqual(0.5);
    expect((tower.x - rect.x) / rect.width).toBeLessThanOrEqual(0.6);
    const enemies = [0, 1, 2, 3].map(i => put(1, 1, tower.x + 100, tower.y + i, [1000, 0]));
    // Enemies that cannot walk keep their places, so which of them are in reach does not change
    // during the shots.
    for (const enemy of enemies) enemy.move.disabled = true;
    arena.run(0.4);
    // Sorted, because it does not matter which of the four is spared; three lose the 50 points of
    // attack taken over from the builder.
    expect(enemies.map(({ vo }) => vo.maxHP.v - vo.curHP.v).sort()).toEqual([0, 50, 50, 50]);
});

test("a fire snake minds only skills", () => {
    const enemy = put(1, 1, 900, 200);
    const snake = new Role222_Huo_She(0, new BattleVO(Role.FIRE_SNAKE));
    snake.vo.setHP(1);
    snake.changeStatus(ConstRole.AI_STAND);
    const shot = new HurtData(enemy, true);
    shot.value.setv(500);
    snake.setHurt(shot);
    // The snake's own blow leaves him alive too, although 500 is far more than his single point of
    // health.
    snake.setHurt(blow(snake, 500));
    expect(snake.isDead).toBe(false);
    snake.setHurt(blow(enemy, 1));
    expect(snake.isDead).toBe(true);
});
