/*
 * Checks the battles of the realm stages: the rhythm of the waves, the end of supply when the
 * watchtowers fall, the arrival of the lead, defeat, and the question before leaving. The common
 * setup makes the heroes passive and nearly immortal, so enemies fall when a test strikes them and
 * the timing stays predictable. Tests advance the game in milliseconds, while the stage tables
 * hold seconds, and waves and lead come in half of their table time.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { HeroManager } from "../../../src/battle/manager/HeroManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { TargetUtils } from "../../../src/battle/target/TargetUtils";
import { BattleRoleVO } from "../../../src/battle/vo/BattleRoleVO";
import type { RealmInforVO } from "../../../src/config/campaign/RealmInforVO";
import { Good } from "../../../src/config/ids/Good";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { Battle_Realm } from "../../../src/mode/realm/Battle_Realm";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { RealmProxy } from "../../../src/model/realm/RealmProxy";
import { closeMission } from "../../mission/mission";
import { tap } from "../../touch";
import { seed } from "../../worlds/arena";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { openStage } from "./stage";

const game = fieldForAll();
let battle: Battle_Realm;
afterEach(() => {
    closeMission(battle);
    vi.restoreAllMocks();
});

const WATCHTOWER = 141;
const enemies = (): readonly BaseRole[] => TargetUtils.getCamp(ConstRole.CAMP_ENEMY);
/**
 * Watchtowers belong to the enemy camp as well; leaving them out lets a test kill the men without
 * touching supply.
 */
const men = (): readonly BaseRole[] => enemies().filter(({ vo }) => vo.baseInfo.id !== WATCHTOWER);
const towers = (): readonly BaseRole[] => enemies().filter(({ vo }) => vo.baseInfo.id === WATCHTOWER);
const kill = (roles: readonly BaseRole[]): void => {
    for (const role of roles) role.setDirectHurt(1e9);
};

/** The stage with two heroes who do not act. */
function open(id: number): RealmInforVO {
    startPlayer(100, 2);
    seed(1);
    battle = openStage(id);
    // Calls the barrack's callback directly with all heroes, in place of a choice on the screen.
    battle.barrack.chooseCallback(HeroManager.instance.list);
    for (const hero of battle.barrack.heroRole) {
        // Passive heroes do not thin out the waves, and with 1e12 health they survive long runs.
        hero.bool.attackable = false;
        hero.vo.setHP(1e12);
    }
    return battle.vo.baseInfo;
}

/** The roles of each wave that comes within the given seconds. */
function watchWaves(seconds: number): string[] {
    const waves: string[] = [];
    // Ten steps of 100 ms make a second, so i / 10 is the time in seconds; step 52 is noted as 5.
    for (let i = 0; i < 10 * seconds; i++) {
        game.run(100);
        // A wave is noted as its distinct role ids in sorted order and killed in the same step, so
        // it is not noted again in the next one.
        if (men().length) waves.push(`${Math.round(i / 10)}: ${[...new Set(men().map(({ vo }) => vo.baseInfo.id))].sort().join()}`);
        kill(men());
    }
    return waves;
}

test("waves come round and round in half of their time", () => {
    const { waveEnemies, loopTime } = open(101);
    // The first wave comes after 5 seconds, then four gaps of half the loop time follow, and 4
    // seconds are spare. With a loop time of 20 that makes 5 + 40 + 4 = 49 seconds, enough for
    // five waves.
    const seen = watchWaves(5 + (loopTime / 2) * 4 + 4);
    // The first wave is expected again at the end, which shows that the list starts over.
    const roles = [...waveEnemies, waveEnemies[0]].map(wave => [...new Set(wave.map(({ id }) => id))].sort().join());
    expect(seen.map(line => line.split(": ")[1])).toEqual(roles);
    const times = seen.map(line => Number(line.split(":")[0]));
    // Four gaps of half the loop time add up to twice the loop time.
    expect([times[0], times[4] - times[0]]).toEqual([5, 2 * loopTime]);
});

test("with the watchtowers supply ends, and with the last man the battle", () => {
    const { towerData, loopTime } = open(101);
    const [tower] = towers();
    expect([towers().length, tower.searchable]).toEqual([towerData!.amount, false]);
    // Until the delay has passed the towers cannot be picked as targets; the extra 500 ms put the
    // check clearly behind it.
    game.run(1000 * towerData!.delay + 500);
    expect(tower.searchable).toBe(true);
    kill(towers());
    const left = men().length;
    // A full loop time would bring two more waves, so an unchanged number of men proves that
    // supply has ended.
    game.run(1000 * loopTime);
    expect([men().length, BattleManager.isEnd]).toEqual([left, false]);
    kill(men());
    game.run(100);
    expect(BattleManager.isEnd).toBe(true);
    game.run(6000);
    // The first reward comes before the board.
    expect([game.shows("REWARD_GET_UI"), game.shows("WIN_MISSION_UI")]).toEqual([true, false]);
    // This tap dismisses the reward, and the board of the victory follows.
    tap(game.stage, 20, 300);
    game.run(500);
    expect(game.shows("WIN_MISSION_UI")).toBe(true);
    expect(RealmProxy.instance.getVO(102)!.isOpen).toBe(true);
});

test("a large stage is won when its lead has fallen, and brings its drops", () => {
    const { bossTime } = open(102);
    // The instanceof check is needed for the type, as argData is read from BattleRoleVO.
    const lead = (): BaseRole[] => men().filter(({ vo }) => vo instanceof BattleRoleVO && vo.argData.isBoss);
    // The lead comes after half of bossTime, and this run stops 2 seconds short of it: with a
    // bossTime of 60 it stops at 28 seconds.
    game.run(500 * bossTime - 2000);
    kill(men());
    game.run(100);
    // All men are dead here, yet the battle goes on because the lead is still to come.
    expect([lead().length, BattleManager.isEnd]).toEqual([0, false]);
    game.run(3000);
    expect(lead().length).toBeGreaterThan(0);
    const gold = GoodProxy.instance.getNum(Good.GOLD);
    kill(men());
    game.run(100);
    expect(BattleManager.isEnd).toBe(true);
    expect(GoodProxy.instance.getNum(Good.GOLD)).toBeGreaterThan(gold);
});

test("after a defeat nobody comes any more, and the stage stays as it was", () => {
    const { loopTime } = open(101);
    // Long enough for the first wave, which comes after 5 seconds.
    game.run(6000);
    // The blow has to exceed the 1e12 health given in the setup; the 1e9 used for enemies would
    // not kill a hero.
    for (const hero of battle.barrack.heroRole) hero.setDirectHurt(1e13);
    game.run(100);
    const left = men().length;
    game.run(1000 * loopTime);
    expect([game.shows("LOSE_UI"), men().length, battle.vo.isComplete]).toEqual([true, left, false]);
});

test("who leaves is asked first while the battle waits", () => {
    open(101);
    // Replaced so that no scene is really changed and the request can be read.
    const leave = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    game.tap("btnOption");
    // The first wave would be there after 5 seconds; no men after 8 shows that time stands still
    // while the question is open.
    game.run(8000);
    expect([men().length, leave.mock.calls.length]).toEqual([0, 0]);
    game.tap("btnOK");
    expect(leave).toHaveBeenCalledWith("realm", null, true);
});
