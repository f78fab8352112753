/*
 * Checks three managers that keep battle-wide state: the mana of both camps, the condition of the
 * lord's heroes, and the position of the camera. The world is opened with a small table that sets
 * the loyalty lost in a defeat to 3 and gives the talents their values. Each test sets up one
 * manager, pushes it past its limits or through the end of a battle, and reads what remains.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { HeroManager } from "../../src/battle/manager/HeroManager";
import { ManaManager } from "../../src/battle/manager/ManaManager";
import { ScrollManager } from "../../src/battle/manager/ScrollManager";
import { Talent } from "../../src/config/ids/Talent";
import { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { LordVO } from "../../src/model/lord/LordVO";
import type { Arena } from "../worlds/arena";
import { openWorld } from "../worlds/battle";

let arena: Arena;
beforeEach(async () => {
    arena = await openWorld({
        define: [{ key: "DEFAULT_LOYAL", value: "3" }],
        mansion_talent: [15, 14].map(id => ({
            ...{ id, func_type: 3, func_arg: "0", open_list: "0", level_list: "1&5", dot_list: "1&2", arg_list: "200&300", pos: "0&0" },
        })),
    });
});
afterEach(() => arena.game.close());

test("the pools are as deep as their lords can make them and never overflow", () => {
    const mana = ManaManager.instance;
    const lord = new LordVO();
    lord.talent.getVO(Talent.MORE_MANA)!.level.setv(2);
    mana.initilize();
    mana.setFull(0);
    // Exactly the amount in the pool is still enough; one point more is lacking.
    expect([mana.getData(0).curMP.v, mana.isLack(0, 1000), mana.isLack(0, 1001)]).toEqual([1000, false, true]);
    // Must come before the pool is filled, because the talent raises its limit: level 2 brings
    // 300, so the enemy holds 1300 and not 1000.
    mana.setEnemyLord(lord);
    mana.setFull(1);
    mana.change(1, 50);
    expect(mana.getData(1).curMP.v).toBe(1300);
    mana.change(1, -5000);
    expect(mana.getData(1).curMP.v).toBe(0);
});

test("a defeat costs those their loyalty who fought", () => {
    const lord = LordProxy.instance.vo;
    // The heroes join the lord before the manager is initialised, which then has data for each of
    // them.
    for (const id of [101, 102, 103]) lord.hero.addNew(new HeroGameVO(id, lord));
    const heroes = HeroManager.instance;
    heroes.initilize(false);
    // A status of 1 or 2 marks a hero who took part; 103 keeps his first status and therefore
    // loses no loyalty.
    heroes.getData(101)!.status.setv(1);
    heroes.getData(102)!.status.setv(2);
    const before = [101, 102, 103].map(id => lord.hero.getVO(id)!.curLoyal.v);
    heroes.handleLose();
    expect([101, 102, 103].map((id, i) => before[i] - lord.hero.getVO(id)!.curLoyal.v)).toEqual([3, 3, 0]);
    expect(heroes.hasFree).toBe(true);
    heroes.getData(103)!.status.setv(3);
    // Once 103 has a status as well nobody is free, so the defeat has not released the other two.
    expect(heroes.hasFree).toBe(false);
});

test("the camera stays on the field, and after a victory goes where it is told", () => {
    const camera = ScrollManager.instance;
    camera.initilize(960);
    const { layer } = BattleManager.instance;
    camera.position = 100;
    expect(camera.position).toBe(0);
    camera.position = -5000;
    // The position stays between -960 and 0, and the front layer moves along with it.
    expect([camera.position, layer.front.x]).toEqual([-960, -960]);
    camera.position = 0;
    camera.handleWin(true);
    camera.update();
    // The goal is 480 - 1052.5 = -572.5, and one update covers a fiftieth of the way from 0, about
    // -11.45. Dragging is off meanwhile, so the player cannot pull against it.
    expect(camera.position).toBeCloseTo(0.02 * (480 - 1052.5));
    expect(camera.drag?.enabled).toBe(false);
    camera.clean();
});
