/*
 * Checks the special powers of dungeon and tower bosses: splitting, copies, roars, burning,
 * hardening. `open` and `openTower` start a battle with three heroes and put all roles to rest, so
 * that health changes by the test's own blows and events. Tests lower a boss past a threshold with
 * `wound`, strike with `hit` or dispatch his event, and then compare health, copies or the end of
 * the battle. Randomness is forced through spies, which the hook after each test removes.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { RoleEvent } from "../../../src/battle/role/RoleEvent";
import { HurtData } from "../../../src/battle/vo/HurtData";
import { Buff } from "../../../src/config/ids/Buff";
import { row } from "../../../src/config/row";
import { Location } from "../../../src/core/scene/Location";
import { ArrayUtils } from "../../../src/core/utils/ArrayUtils";
import { MathUtils } from "../../../src/core/utils/MathUtils";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { BuffData } from "../../../src/skill/buff/BuffData";
import { tap } from "../../touch";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { closeDungeon, type Opened, openDungeon, send } from "./dungeon";

const game = fieldForAll();
let battle: Opened;
afterEach(() => {
    closeDungeon(battle);
    vi.restoreAllMocks();
});

/** All random events happen, or none. */
const chances = (happen: boolean): unknown => vi.spyOn(MathUtils, "checkOdds").mockReturnValue(happen);

/** The battle with three heroes who stand still, as the enemies do. */
function open(location: Location, stage = 0): BaseRole[] {
    startPlayer(60);
    battle = openDungeon(location, stage);
    send(battle, 3);
    rest();
    return enemies();
}

/**
 * Reaches only roles that exist now, so it has to be repeated whenever a boss may have brought
 * copies.
 */
function rest(): void {
    for (const role of CampManager.instance.list) role.changeStatus(ConstRole.AI_IDLE);
}

const enemies = (): BaseRole[] => CampManager.instance.getList(ConstRole.CAMP_ENEMY).filter(role => !role.isDead);
const health = (): number[] => battle._friends.map(({ vo }) => Math.round(100 * vo.hpPer));

/** Leaves this much of its health. */
function wound(role: BaseRole, share: number): void {
    // From 1000 of 1000 a share of 0.51 means a hurt of 490. The shares in a test have to fall
    // from call to call, as a higher one would give a negative hurt.
    role.setDirectHurt(role.vo.curHP.v - share * role.vo.maxHP.v);
    // One frame in which the boss can answer the wound; the copies he brings are then put to rest
    // too.
    game.run(16);
    rest();
}

/**
 * `normal` tells a plain blow from one of a skill, which some bosses treat differently.
 */
function hit(role: BaseRole, normal: boolean): void {
    const packet = new HurtData(battle._friends[0], normal);
    packet.noMiss = true;
    packet.value.setv(10);
    role.setHurt(packet);
}

test("a keeper of the island splits once, and the end of his copies hurts all heroes", () => {
    chances(false);
    const [keeper, other] = open(Location.SLD);
    // Just above the half nothing happens; at 0.5 he splits, and at 0.2 he does not split a second
    // time.
    wound(keeper, 0.51);
    expect(enemies().length).toBe(2);
    wound(keeper, 0.5);
    wound(keeper, 0.2);
    const copies = enemies().filter(role => role !== keeper && role !== other);
    // Exactly two copies, each with a fifth of the keeper's full health, rounded up.
    expect(copies.map(({ vo }) => vo.maxHP.v)).toEqual([1, 1].map(() => Math.ceil(0.2 * keeper.vo.maxHP.v)));
    copies[0].setDirectHurt(1e9);
    // The death of one copy takes 5 % from each hero at once, before any frame has run.
    expect(health()).toEqual([95, 95, 95]);
    other.setDirectHurt(1e9);
    keeper.setDirectHurt(1e9);
    game.run(16);
    // Both keepers are dead, but the second copy still stands, so the battle goes on.
    expect(BattleManager.isEnd).toBe(false);
});

/**
 * Row numbers counted from 1; `openDungeon` takes one off, so the tiger's 6 reads index 5.
 */
const [DRAGON, TIGER, PHOENIX, TORTOISE] = [1, 6, 11, 16];

test("one heavy hit brings all copies of the dragon; blows pass through them, and their end heals him", () => {
    chances(false);
    const [dragon] = open(Location.SLYJ, DRAGON);
    // A single blow from full health to a tenth passes all thresholds together, and all eight
    // copies have to come.
    wound(dragon, 0.1);
    const copies = enemies().slice(1);
    expect(copies.length).toBe(8);
    hit(copies[0], true);
    const untouched = copies[0].vo.hpPer;
    hit(copies[0], false);
    expect([untouched, copies[0].vo.hpPer < 1]).toEqual([1, true]);
    chances(true);
    copies[0].setDirectHurt(1e9);
    // The fallen copy gives the dragon a tenth of his full health: 0.1 becomes 0.2.
    expect(dragon.vo.hpPer).toBeCloseTo(0.2);
    chances(false);
    // The remaining seven are not struck; they vanish by themselves when their time is over.
    game.run(31_000);
    expect(enemies()).toEqual([dragon]);
});

test("the tiger's roar costs every hero a part of his health", () => {
    const [tiger] = open(Location.SLYJ, TIGER);
    chances(false);
    // The event is sent by hand, so the test need not wait for the boss to use his power.
    tiger.dispatchRoleEvent(RoleEvent.DISPATCH_PET_ACTIVE);
    expect(health()).toEqual([100, 100, 100]);
    chances(true);
    tiger.dispatchRoleEvent(RoleEvent.DISPATCH_PET_ACTIVE);
    expect(health()).toEqual([85, 85, 85]);
});

test("the phoenix burns whom it finds but not the invincible; only skills divide it", () => {
    const [phoenix] = open(Location.SLYJ, PHOENIX);
    battle._friends[0].buff.add(new BuffData(Buff.INVINCIBLE, 60));
    chances(true);
    // Chances are forced to succeed here, so if a plain blow does not divide him, it is due to its
    // kind and not to luck.
    hit(phoenix, true);
    expect(enemies().length).toBe(1);
    hit(phoenix, false);
    expect(enemies().length).toBe(2);
    phoenix.dispatchRoleEvent(RoleEvent.DISPATCH_PET_ACTIVE);
    expect(battle._friends.map(({ isDead }) => isDead)).toEqual([false, true, true]);
});

test("the tortoise hardens once, near its end", () => {
    chances(false);
    const [tortoise] = open(Location.SLYJ, TORTOISE);
    wound(tortoise, 0.16);
    const before = tortoise.vo.curRePhy.v;
    wound(tortoise, 0.15);
    wound(tortoise, 0.1);
    // Nothing at 0.16, 70 from 0.15 on; a second hardening at 0.1 would have shown as 140.
    expect([before, tortoise.vo.curRePhy.v]).toEqual([0, 70]);
});

/** The boss of a signal tower; his random effects are five times the same. */
function openTower(trick: number): BaseRole {
    startPlayer(60);
    vi.spyOn(MathUtils, "randomIntWithMax").mockReturnValue(5);
    // Of a list of six the entry `trick` is taken, of other lists the first. Both spies have to be
    // in place before the tap wakes the boss, and they are removed right after it, so the fight
    // itself draws normally.
    vi.spyOn(ArrayUtils, "randomOne").mockImplementation(list => list[list.length === 6 ? trick : 0]);
    battle = openDungeon(Location.TOWER, 2);
    game.run(16);
    tap(game.stage, 480, 300);
    vi.restoreAllMocks();
    game.run(1200);
    expect(BattleManager.isEnd).toBe(false);
    send(battle, 3);
    rest();
    return enemies()[0];
}

test("a tower's boss keeps his tricks for the end; a heavy hit brings them all", () => {
    const boss = openTower(2);
    wound(boss, 0.61);
    const before = boss.vo.extraRePhy.v;
    wound(boss, 0.05);
    // Above the threshold at 0.61 there is nothing; at 0.05 all five equal tricks have come at
    // once, 25 each, which makes 125.
    expect([before, boss.vo.extraRePhy.v]).toEqual([0, 125]);
});

test("a tower is not won while a copy of its boss stands", () => {
    const boss = openTower(4);
    wound(boss, 0.05);
    boss.setDirectHurt(1e9);
    game.run(16);
    rest();
    const before = [enemies().length > 0, BattleManager.isEnd];
    // The copies leave after their time without being struck, and only then is the tower won.
    game.run(21_000);
    expect([before, BattleManager.isEnd]).toEqual([[true, false], true]);
});

test("a fallen tower has given its reward before the stone has risen", () => {
    const boss = openTower(2);
    // Area 2, the same that `openTower` opens.
    const area = AreaProxy.instance.getVO(2)!;
    const [{ id, amount }] = row("reward", area.baseInfo.getTowerParam(2)).list;
    const before = GoodProxy.instance.getNum(id);
    boss.setDirectHurt(1e9);
    // A single frame, so neither status nor reward can have waited for the stone to rise.
    game.run(16);
    expect([area.statusTower.v, GoodProxy.instance.getNum(id)]).toEqual([1, before + amount]);
});
