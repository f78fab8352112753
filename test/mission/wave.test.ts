/*
 * Checks when waves come, how their enemies enter, when a victory counts and what the battle
 * events do to both sides. Each test opens a mission with a fixed seed, a player from
 * `startPlayer(10)` and the star goals switched off. Time passes through `game.run`, and
 * "PACK_SNEER" calls the next wave without waiting. `enemies` counts the living afresh at each
 * call, so its results before and after a step can be compared.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { RoleFactory } from "../../src/battle/factory/RoleFactory";
import { CampManager } from "../../src/battle/manager/CampManager";
import { HeroManager } from "../../src/battle/manager/HeroManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { BattleVO } from "../../src/battle/vo/BattleVO";
import { Buff } from "../../src/config/ids/Buff";
import { Setting } from "../../src/config/ids/Setting";
import { EventManager } from "../../src/core/EventManager";
import type { BaseMission } from "../../src/mission/BaseMission";
import { MissionEventHandler } from "../../src/mission/wave/MissionEventHandler";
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
});
afterEach(() => closeMission(battle));

const enemies = (): BaseRole[] => CampManager.instance.list.filter(role => role.camp === ConstRole.CAMP_ENEMY && !role.isDead);
const call = (event: string, data: unknown = null): boolean => EventManager.dispatchEvent(event, data);

/** Area 2 sends its first wave after 12 seconds and the others after 16 each. */
test.each([
    { case: "on its own", act: () => {}, first: 12 },
    { case: "in half the time when the player wants it quick", act: () => quick(), first: 6 },
    { case: "later after a rest of five seconds", act: () => call("PACK_PAUSE_WAVE", 5), first: 17 },
    { case: "at once when it is challenged", act: () => call("PACK_SNEER"), first: 0 },
])("the first wave comes $case", ({ act, first }) => {
    battle = openMission(201);
    // Comes after the opening, because the events dispatched here are meant for the battle that is
    // already running.
    act();
    let seconds = 0;
    // `curWave` stays 1 until the first wave is sent. Steps of 0.1 seconds are counted up to 30,
    // and half a second of tolerance covers the step size: a rest of 5 on top of 12 must give
    // about 17.
    for (; battle.wave.curWave === 1 && seconds < 30; seconds += 0.1) game.run(100);
    expect(Math.abs(seconds - first)).toBeLessThan(0.5);
});

function quick(): void {
    // The option is set first, so that it already holds when the event announces the change.
    OptionProxy.instance.setOpen(Setting.QUICK_WAVES, 1);
    call("REFERSH_OPTION", 2);
}

test("a wave comes out one by one, and the victory waits for the last of all", () => {
    battle = openMission(201);
    battle.barrack.chooseCallback(HeroManager.instance.list.slice(0, 1));
    // Adds up the amounts of all groups in the first wave. After 0.7 seconds fewer than these may
    // be on the field, after 3.7 exactly these.
    const size = battle.wave.waveList[0].list.reduce((sum, { amount }) => sum + amount, 0);
    call("PACK_SNEER");
    game.run(700);
    expect(enemies().length).toBeLessThan(size);
    game.run(3000);
    expect(enemies()).toHaveLength(size);
    // Calls all remaining waves at once. Their enemies still come out one by one, so killing those
    // already present must not end the battle.
    while (!battle.wave.isFinish) call("PACK_SNEER");
    for (const enemy of enemies()) enemy.setDirectHurt(1e9);
    game.run(100);
    expect(BattleManager.isEnd).toBe(false);
    // Up to 8 seconds, killing in each round whoever has come out since the last.
    for (let i = 0; i < 40 && !BattleManager.isEnd; i++) {
        game.run(200);
        for (const enemy of enemies()) enemy.setDirectHurt(1e9);
    }
    expect(BattleManager.isEnd).toBe(true);
});

test("once all is decided no further wave and no surprise come", () => {
    battle = openMission(310);
    while (battle.wave.curWave < 4) call("PACK_SNEER");
    battle.setResult(false);
    // Four waves are called and the battle is lost before this count; neither another call nor
    // eight seconds may change it.
    const before = enemies().length;
    call("PACK_SNEER");
    game.run(8000);
    expect([battle.wave.curWave, enemies().length]).toEqual([4, before]);
});

/** Effects of battle events on both sides; `is` tells when one has happened. */
test.each<{ event: number; seen: string; is(ours: BaseRole[]): boolean }>([
    { event: 100, seen: "more enemies come", is: () => enemies().length > 0 },
    { event: 101, seen: "ours burn", is: ours => ours.filter(role => role.buff.isExist(Buff.BURNING)).length >= 5 },
    { event: 102, seen: "a stone takes a quarter", is: ours => ours.some(({ vo }) => vo.curHP.v === 750) },
    { event: 200, seen: "some are slower", is: ours => ours.some(role => role.buff.isExist(Buff.SLOWED)) },
    { event: 201, seen: "some freeze", is: ours => ours.some(role => role.isFreeze) },
    { event: 202, seen: "all are pushed about", is: ours => ours.every(({ x }, i) => Math.abs(x - 700 - 20 * i) > 90) },
    { event: 203, seen: "some are carried off", is: ours => ours.some(role => role.isDead) && !ours.every(role => role.isDead) },
])("event $event: $seen", ({ event, is }) => {
    battle = openMission(201);
    battle.barrack.chooseCallback(HeroManager.instance.list.slice(0, 1));
    // Eleven soldiers stand 20 apart from x 700 to 900. The check of event 202 uses the same
    // formula to see how far each was moved.
    const ours = Array.from({ length: 11 }, (_, i) => RoleFactory.createRole(0, new BattleVO(101), 700 + 20 * i, 200, ConstRole.AI_STAND));
    for (const role of ours) {
        // With 1000 health, losing a quarter leaves the 750 that event 102 looks for.
        role.vo.setHP(1000);
        role.bool.attackable = false;
    }
    // Has to exist before "WAVE_OUT" is dispatched, as that event with the same number 1 sets the
    // surprise off.
    const surprise = new MissionEventHandler(battle, [[event, 1]]);
    call("WAVE_OUT", 1);
    let happened = false;
    for (let ms = 0; ms < 20_000 && !happened; ms += 16) {
        game.run(16);
        // The handler was made by the test, so the test moves it on too, once per frame.
        surprise.update();
        // Asked in each frame, because an effect may pass before the time is up.
        happened = is(ours);
    }
    // Destroyed before the expectation, so it is gone even if that fails.
    surprise.destroy();
    expect(happened).toBe(true);
});
