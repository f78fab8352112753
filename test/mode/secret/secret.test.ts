/*
 * Plays the battles around secrets: the secret room with its chest and guard, the hunt for the
 * walking chests, and the keeper of the gate. They are opened through the same story helper, then
 * dialogues are tapped away, heroes are sent and enemies are struck down directly. The tests share
 * one battle variable, which the hook closes at the end; a test that opens a second battle closes
 * the first itself.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { TargetUtils } from "../../../src/battle/target/TargetUtils";
import { DefineData } from "../../../src/config/DefineData";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { Honor } from "../../../src/config/ids/Progress";
import { Location } from "../../../src/core/scene/Location";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { Battle_BaoXiangGuai } from "../../../src/mode/secret/Battle_BaoXiangGuai";
import { Battle_Secret_Room } from "../../../src/mode/secret/Battle_Secret_Room";
import { Battle_Story_Unlock_Door } from "../../../src/mode/secret/Battle_Story_Unlock_Door";
import { SecretProxy } from "../../../src/model/campaign/SecretProxy";
import type { SecretVO } from "../../../src/model/campaign/SecretVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { HonorProxy } from "../../../src/model/task/HonorProxy";
import { tap } from "../../touch";
import { seed } from "../../worlds/arena";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { closeDungeon, type Opened, send } from "../fuben/dungeon";
import { listenAll, openStory } from "./story";

const game = fieldForAll();
let battle: Opened;
afterEach(() => {
    closeDungeon(battle);
    vi.restoreAllMocks();
});

const enemies = (): readonly BaseRole[] => TargetUtils.getCamp(ConstRole.CAMP_ENEMY);
const kill = (roles: readonly BaseRole[]): void => {
    for (const role of roles) role.setDirectHurt(1e9);
};

test("whoever finds the secret room opens its chest once, and its guard pays only once", () => {
    startPlayer(45);
    seed(1);
    const premium = GoodProxy.instance.getNum(Good.INGOT);
    // Used twice by the test, for the visit with the chest and for the later one without it.
    const room = (): void => {
        battle = openStory(Battle_Secret_Room, Location.SECRET_ROOM, null);
        game.run(600);
    };
    room();
    listenAll(game);
    // Opens the chest; the tap near the lower left edge further down dismisses the reward, and
    // then the choice of heroes can follow.
    tap(game.stage, 470, 196);
    game.run(600);
    expect(game.shows("REWARD_GET_UI")).toBe(true);
    tap(game.stage, 10, 530);
    game.run(600);
    listenAll(game);
    expect(game.shows("BATTLE_CHOOSE_UI")).toBe(true);
    send(battle, 5);
    kill(enemies());
    game.run(6000);
    expect([game.shows("WIN_REWARD_UI"), HonorProxy.instance.getVO(Honor.SECRET_ROOM_WINS)!.amount.v]).toEqual([true, 1]);
    expect(GoodProxy.instance.getNum(Good.INGOT)).toBeGreaterThanOrEqual(premium);
    closeDungeon(battle);

    room();
    // On the second visit the choice of heroes is there at once, without chest or dialogue.
    expect(game.shows("BATTLE_CHOOSE_UI")).toBe(true);
    send(battle, 5);
    kill(enemies());
    game.run(6000);
    // The guard falls again, but now the board for a victory without reward appears.
    expect([game.shows("WIN_REWARD_UI"), game.shows("WIN_NONE_UI")]).toEqual([false, true]);
});

test.each([
    { wins: 0, hit: 1, copies: 0, faster: 0 },
    { wins: 1, hit: 1.5, copies: 0, faster: 0 },
    { wins: 2, hit: 2, copies: 1, faster: 0 },
    { wins: 4, hit: 3, copies: 2, faster: 100 },
])("after $wins defeats the guard is $hit times as strong, with $copies copies", ({ wins, hit, copies, faster }) => {
    startPlayer(45);
    // Marks the chest as opened already, so the heroes can be sent without the steps before it.
    MarkProxy.instance.addValue(Counter.SECRET_ROOM_CHEST);
    HonorProxy.instance.getVO(Honor.SECRET_ROOM_WINS)!.amount.setv(wins);
    battle = openStory(Battle_Secret_Room, Location.SECRET_ROOM, null);
    send(battle, 5);
    const [guard] = enemies();
    // The first entry is skipped; the second is the guard's base health and the third his base
    // attack.
    const [, health, attack] = DefineData.ARG_SECRET_GUARD;
    // Strength grows by half of the base for a defeat: 4 wins give 1 + 4 / 2 = 3. Health is
    // rounded up and attack down.
    expect([guard.vo.maxHP.v, guard.vo.curATK.v]).toEqual([Math.ceil(health.v * hit), Math.floor(attack.v * hit)]);
    const rate = guard.vo.curROF.v;
    // Takes 65% of his health, leaving 35%, which is low enough to bring out the copies and the
    // faster attacks. The rate is read before, so that the difference can be checked.
    guard.setDirectHurt(0.65 * guard.vo.maxHP.v);
    game.run(32);
    expect([enemies().length - 1, guard.vo.curROF.v - rate]).toEqual([copies, faster]);
    kill([guard]);
    game.run(32);
    // Killing the guard alone ends the battle if there are no copies; otherwise they have to fall
    // too.
    expect(BattleManager.isEnd).toBe(!copies);
    game.run(500);
    expect(game.shows("BATTLE_BOSS_UI")).toBe(copies > 0);
});

/** The hunt of a secret, its time running. */
function hunt(): SecretVO {
    startPlayer(40);
    seed(1);
    const secret = SecretProxy.instance.getVO(392)!;
    battle = openStory(Battle_BaoXiangGuai, Location.BAO_XIANG_GUAI, secret);
    game.run(20_000);
    game.tap("btnOK");
    game.run(20_000);
    send(battle, 5);
    return secret;
}

test("the chests have half a minute from the first blow; they walk about and mind nobody", () => {
    const secret = hunt();
    // With passive heroes the chests stay alive, so that time alone can end the hunt.
    for (const hero of battle._friends) hero.bool.attackable = false;
    // After 20 seconds the hunt still runs, and after 31 it is over, which encloses the limit of
    // 30.
    game.run(20_000);
    expect(BattleManager.isEnd).toBe(false);
    // The set must hold exactly these two states: some chests stand, others walk, and none does
    // anything else.
    expect(new Set(enemies().map(({ curStatus }) => curStatus))).toEqual(new Set([ConstRole.AI_STAND, ConstRole.AI_PATROL]));
    game.run(11_000);
    // When time runs out the chests are gone, but the secret's status stays 0, unlike the 1 that a
    // full catch brings.
    expect([BattleManager.isEnd, enemies().length, secret.status.v, game.shows("CONFIRM_UI")]).toEqual([true, 0, 0, true]);
    const leave = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    game.tap("btnOK");
    expect(leave).toHaveBeenCalledWith("world");
});

test("who catches all chests has found the secret", () => {
    const secret = hunt();
    expect(enemies()).toHaveLength(50);
    kill(enemies());
    game.run(6000);
    expect([secret.status.v, game.shows("WIN_REWARD_UI")]).toEqual([1, true]);
});

test("the keeper of the gate tells his story, and falls with his hundred men", () => {
    startPlayer(94);
    battle = openStory(Battle_Story_Unlock_Door, Location.UNLOCK_DOOR, null);
    // The length of the story is not fixed here: a round taps through open dialogues and waits a
    // second, until the choice of heroes appears or 20 rounds have passed.
    for (let seconds = 0; seconds < 20 && !game.shows("BATTLE_CHOOSE_UI"); seconds++) {
        listenAll(game);
        game.run(1000);
    }
    send(battle, 5);
    // The keeper and his hundred men make 101. Five are sent, but the friendly camp has to count
    // more than that.
    expect([enemies().length, CampManager.instance.getNum(ConstRole.CAMP_FRIEND) > 5]).toEqual([101, true]);
    game.run(1000);
    kill(enemies());
    game.run(300);
    // Another dialogue may follow the last death; it is tapped away before the run that brings the
    // reward board.
    listenAll(game);
    game.run(5000);
    expect([MarkProxy.instance.isFinish(Counter.REALM_OPENED), game.shows("WIN_REWARD_UI")]).toEqual([true, true]);
});
