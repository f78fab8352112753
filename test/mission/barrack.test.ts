/*
 * Checks how barracks train soldiers and what enemy buildings do, by playing a real mission on a
 * simulated clock. Before each test a fixed seed, a new player and mission 201 are set up, three
 * heroes move in and the stocks are filled. The tests then tap barracks, let game time pass and
 * read the singletons that the mission shares with them, such as CampManager and GatherManager.
 * Since that state outlives a test, the mission is closed after each one.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import { RoleFactory } from "../../src/battle/factory/RoleFactory";
import { GatherManager } from "../../src/battle/gather/GatherManager";
import { CampManager } from "../../src/battle/manager/CampManager";
import { HeroManager } from "../../src/battle/manager/HeroManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { BattleVO } from "../../src/battle/vo/BattleVO";
import { MissionBuildData } from "../../src/config/campaign/MissionBuildData";
import type { Role } from "../../src/config/ids/Role";
import { Unit } from "../../src/config/ids/Role";
import { Setting } from "../../src/config/ids/Setting";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import type { BaseMission } from "../../src/mission/BaseMission";
import { MissionBuildHandler } from "../../src/mission/build/MissionBuildHandler";
import type { ArmyGameVO } from "../../src/model/army/ArmyGameVO";
import { OptionProxy } from "../../src/model/option/OptionProxy";
import { seed } from "../worlds/arena";
import { fieldForAll } from "../worlds/forAll";
import { startPlayer } from "../worlds/player";
import { closeMission, openMission } from "./mission";

const game = fieldForAll();
let battle: BaseMission;
beforeEach(() => {
    seed(1);
    startPlayer(10);
    OptionProxy.instance.setOpen(Setting.STAR_GOALS, 0);
    battle = openMission(201);
    // Three heroes take barracks 0 to 2, which is why a later test expects 3 and 4 to be the free
    // ones.
    battle.barrack.chooseCallback(HeroManager.instance.list.slice(0, 3));
    // Known round stocks, so that the price can be checked exactly as 1000 minus the need.
    GatherManager.instance.wood.setv(1000);
    GatherManager.instance.mine.setv(1000);
});
afterEach(() => closeMission(battle));

const soldiers = (): BaseRole[] => CampManager.instance.getList(ConstRole.CAMP_FRIEND).filter(({ vo }) => vo.unitType === Unit.SOLDIER);
/**
 * Works just for a barrack with a hero in it, here 0 to 2, as heroVO is taken as present.
 */
const armyOf = (index: number): ArmyGameVO => battle.barrack.list[index].heroVO!.armyVO;

test("a soldier costs his wood and ore when he is ready, and the work waits while either is short", () => {
    const { needWood, needMine } = armyOf(0).armyInfo;
    game.tap("barrack0");
    // Half a second short of the training time nothing may have been paid; the next full second
    // carries the clock half a second past it.
    game.run(1000 * armyOf(0).trainTime - 500);
    expect([soldiers().length, GatherManager.instance.wood.v]).toEqual([0, 1000]);
    game.run(1000);
    expect(soldiers()).toHaveLength(1);
    expect([GatherManager.instance.wood.v, GatherManager.instance.mine.v]).toEqual([1000 - needWood, 1000 - needMine]);
    // Wood is still in stock, so twice the training time without a change in wood shows that
    // missing ore alone stops the work and that nothing is paid in part.
    GatherManager.instance.mine.setv(0);
    game.run(2000 * armyOf(0).trainTime);
    expect(GatherManager.instance.wood.v).toBe(1000 - needWood);
});

test("a barrack keeps its half-trained soldier while another works", () => {
    game.tap("barrack0");
    game.run(3000);
    game.tap("barrack1");
    game.run(1000);
    game.tap("barrack0");
    // Barrack 0 has worked 3 seconds before and now gets the training time less 2.5, together half
    // a second more than needed. With a training time of 10 that is 3 + 7.5 = 10.5; had the first
    // 3 seconds been lost, 7.5 would not do.
    game.run(1000 * armyOf(0).trainTime - 2500);
    expect(soldiers()).toHaveLength(1);
});

test("a fallen hero's barrack is grey, trains nobody and takes nobody in", () => {
    game.tap("barrack0");
    battle.barrack.list[0].role!.setDirectHurt(1e9);
    expect(battle.barrack.isTraining).toBe(false);
    game.run(100);
    game.tap("barrack0");
    expect([battle.barrack.isTraining, game.shows("BATTLE_CHOOSE_UI")]).toEqual([false, false]);
    expect(battle.barrack.getFreeList().map(({ index }) => index)).toEqual([3, 4]);
});

/** What a building does to those around it, once its wave is out. */
test.each([
    { id: 213, param: "1&2", seen: "soldiers" },
    { id: 214, param: "1&10", seen: "healed" },
    { id: 215, param: "1&50&5&4", seen: "hurt" },
    { id: 216, param: "1&25&6", seen: "stronger" },
    { id: 217, param: "1&20&6", seen: "weaker" },
    { id: 218, param: "1&50", seen: "hurt" },
    { id: 219, param: "1&50", seen: "hurt" },
    { id: 220, param: "1&2&500&8", seen: "workers" },
])("the building $id: $seen", ({ id, param, seen }) => {
    const builds = new MissionBuildHandler(battle, [new MissionBuildData({ id, param, wave: 1, hp: 1e6, x: 900, y: 250 })]);
    const place = (camp: number, role: Role): BaseRole => {
        const unit = RoleFactory.createRole(camp, new BattleVO(role), 950, 250, ConstRole.AI_STAND);
        unit.vo.setHP(1e6);
        unit.vo.baseATK.setv(100);
        unit.vo.updateAll();
        // Half of the full health leaves room both ways, so healing and harm can be told from the
        // start value. It is set last, after the values have been updated.
        unit.vo.curHP.setv(5e5);
        unit.bool.attackable = false;
        return unit;
    };
    const [ours, theirs] = [place(0, 101), place(1, 230)];
    const before = CampManager.instance.getNum(ConstRole.CAMP_ENEMY);
    // Until its wave is out the building must stay idle, so three seconds may not change the
    // number of enemies.
    game.run(3000);
    expect(CampManager.instance.getNum(ConstRole.CAMP_ENEMY)).toBe(before);
    EventManager.dispatchEvent(EventName.WAVE_OUT, 1);
    game.run(9000);
    const outcome: Record<string, boolean> = {
        soldiers: CampManager.instance.getNum(ConstRole.CAMP_ENEMY) > before + 1,
        workers: CampManager.instance.list.some(({ vo }) => vo.baseInfo.id === 221),
        healed: theirs.vo.curHP.v > 5e5,
        hurt: ours.vo.curHP.v < 5e5,
        stronger: theirs.vo.curATK.v > 100,
        weaker: ours.vo.curATK.v < 100,
    };
    // Just the effect named in the row is checked; the other entries may come out either way.
    expect(outcome[seen]).toBe(true);
    builds.destroy();
});
