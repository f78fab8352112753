/*
 * Checks what is particular to each dungeon: who the enemies are, when a battle is decided, what
 * entry costs and what a victory changes. `open` starts a player, opens the battle and sends
 * heroes; `win` then kills whoever stands there and gives the battle two frames to notice. Results
 * are read from the proxies, from the static `BattleManager.isEnd` and from the windows shown. The
 * hook closes only the battle last stored in `battle`, so tests that open several close the
 * earlier ones themselves.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good } from "../../../src/config/ids/Good";
import { Location } from "../../../src/core/scene/Location";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { Random } from "../../../src/engine/Random";
import { Stage } from "../../../src/engine/Stage";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { touch } from "../../touch";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { closeDungeon, type Opened, openDungeon, send } from "./dungeon";

const game = fieldForAll();
let battle: Opened;
afterEach(() => {
    closeDungeon(battle);
    vi.restoreAllMocks();
});

const enemies = (): BaseRole[] => CampManager.instance.getList(ConstRole.CAMP_ENEMY).filter(role => !role.isDead);

/** How many heroes have gone in. */
function open(location: Location, stage = 0, heroes = 3): void {
    startPlayer(60);
    battle = openDungeon(location, stage);
    send(battle, heroes);
}

function win(): void {
    // One sweep only: enemies who come in during the following frames are not touched.
    for (const role of enemies()) role.setDirectHurt(1e9);
    game.run(32);
}

test("the challenger and his companions are copies of the best hero, and he pays with his tokens", () => {
    open(Location.DJT);
    const [trial] = FubenProxy.instance.getVO(Dungeon.DJT).list;
    const best = LordProxy.instance.vo.hero.getMaxBrHero()!;
    // The challenger first, then his companions by their ids, in the order in which they must
    // stand in the camp.
    const rows = [trial.baseInfo, ...trial.otherArr.map(id => ConfigGame.instance.getInfo(id, "fuben_djt")!)];
    const told = enemies().map(({ vo }) => [vo.baseInfo.id, vo.maxHP.v, vo.baseATK.v]);
    // Each is the best hero times the factor of his row: 1001 health at 0.5 gives 500.5, rounded
    // up to 501. Attack is not rounded, so it is compared with a tolerance.
    expect(told).toEqual(rows.map(row => [row.roleID, Math.ceil(best.hp.v * row.attArg), expect.closeTo(best.attack.v * row.attArg, 1)]));
    win();
    const token = HeroProxy.instance.getInfo(trial.baseInfo.roleID)!.token.id;
    expect([trial.status.v, GoodProxy.instance.getNum(token) > 0]).toEqual([1, true]);
});

test("the voyage's serpent alone does not decide: his pirates fight on", () => {
    open(Location.YHTX);
    const boss = enemies().find(({ vo }) => vo.baseInfo.id === 132)!;
    boss.setDirectHurt(1e9);
    game.run(32);
    // Taken before `win`, while the 16 pirates still stand.
    const before = [enemies().length, BattleManager.isEnd];
    win();
    expect([before, BattleManager.isEnd]).toEqual([[16, false], true]);
});

test("strangers fill the empty places in the maze, all different; only a victory opens the way", () => {
    open(Location.DXC, 1);
    const maze = FubenProxy.instance.getVO(Dungeon.DXC);
    // The cell the player wants to enter. The position stays at 40 until the victory and only then
    // becomes 7.
    maze.tempPos = 7;
    const skills = enemies().map(({ skill }) => skill.list[0].baseInfo.id);
    // The first enemy is left out of the comparison; the four others must all have different
    // skills.
    expect([enemies().length, new Set(skills.slice(1)).size]).toEqual([5, 4]);
    const before = [maze.curPos, maze.list[0].isFinish];
    // Set to false beforehand, so that true at the end can only come from what follows.
    SceneManager.willSave = false;
    win();
    game.run(2500);
    expect([before, maze.curPos, maze.list[0].isFinish, game.shows("WIN_NONE_UI")]).toEqual([[40, false], 7, true, true]);
    expect(SceneManager.willSave).toBe(true);
});

test("out of the mirror steps the chosen hero, five times", () => {
    open(Location.JXT);
    const { roleInfo, skillVO } = LordProxy.instance.vo.hero.list[0];
    const seen = enemies().map(({ vo, skill }) => [vo.baseInfo, skill.list[0].baseInfo, skill.open_auto]);
    // The table passes the lord's first hero to the battle, so all five must have his role and
    // skill, and use it by themselves.
    expect(seen).toEqual(Array.from({ length: 5 }, () => [roleInfo, skillVO.baseInfo, true]));
});

test("a won floor of the climb leads to the next, a lost one does not", () => {
    // Opening floor 2 sets the progress to 1. The defeat leaves it there, the victory makes it 2.
    open(Location.BLC, 2);
    const { cur } = FubenProxy.instance.getVO(Dungeon.BLC);
    for (const role of CampManager.instance.getList(ConstRole.CAMP_FRIEND)) role.setDirectHurt(1e9);
    game.run(32);
    const lost = [cur.v, game.shows("LOSE_UI")];
    // The second `open` would overwrite the lost battle before the hook could close it.
    closeDungeon(battle);
    open(Location.BLC, 2);
    win();
    expect([lost, FubenProxy.instance.getVO(Dungeon.BLC).cur.v]).toEqual([[1, true], 2]);
});

const PRICE = 30;

// Entries are counted and paid on victory only. With 100 ingots and two entries used, a victory
// leaves 70 and a count of 3, a defeat leaves 100 and a count of 2.
test.each([
    { used: 0, won: true, paid: 0, counted: 1 },
    { used: 2, won: true, paid: PRICE, counted: 3 },
    { used: 2, won: false, paid: 0, counted: 2 },
])("cart raid and pets' trial after $used entries, won $won: $paid paid", ({ used, won, paid, counted }) => {
    for (const [id, location] of [
        [Dungeon.JBC, Location.JBC],
        [Dungeon.CLSL, Location.CLSL],
    ] as const) {
        startPlayer(60);
        GoodProxy.instance.addItem(Good.INGOT, 100, false);
        const { curNum } = FubenProxy.instance.getVO(id);
        curNum.setv(used);
        battle = openDungeon(location, 1);
        // The pets are already on the field after opening; only the raid waits for a choice.
        if (location === Location.JBC) send(battle, 1);
        battle.setResult(won);
        expect([100 - GoodProxy.instance.getNum(Good.INGOT), curNum.v]).toEqual([paid, counted]);
        // The hook closes the second battle of the loop, this line the first.
        if (id === Dungeon.JBC) closeDungeon(battle);
    }
});

test("a beaten wave of carts brings the next at once; the tenth cart through loses the raid", () => {
    open(Location.JBC, 0, 1);
    // An idle hero destroys no carts, so the test alone decides what happens to them.
    for (const hero of battle._friends) hero.changeStatus(ConstRole.AI_IDLE);
    const first = enemies().length;
    for (const cart of enemies()) cart.setDirectHurt(1e9);
    game.run(32);
    const second = enemies().length;
    let through = 0;
    // The second condition ends the loop if the raid is never lost; the count would then be 20 and
    // the check would fail.
    while (!BattleManager.isEnd && through < 20) {
        const [cart] = enemies();
        // Puts the cart at the left end of its way, where it counts as through within the next two
        // frames.
        cart.x = 30;
        game.run(32);
        through++;
        battle._friends[0].changeStatus(ConstRole.AI_IDLE);
    }
    expect([first, second, through, game.shows("LOSE_UI")]).toEqual([4, 4, 10, true]);
});

test("the camera keeps up with the raiders until the player drags the field", () => {
    open(Location.JBC, 0, 1);
    const [leader] = battle._friends;
    leader.changeStatus(ConstRole.AI_IDLE);
    const { obj } = BattleManager.instance.layer;
    leader.x = 1400;
    game.run(5000);
    // Layer and role positions add up to the place on the screen. The leader is at 1400, so the
    // layer must have moved by more than 700 to the left.
    expect(obj.x + leader.x).toBeLessThan(700);
    touch(game.stage, "pointerdown", 300, 250);
    for (const x of [400, 600]) touch(game.stage, "pointermove", x, 250);
    touch(game.stage, "pointerup", 600, 250);
    const led = obj.x;
    game.run(1000);
    // The leader still stands far to the right, yet after the drag the camera must no longer go
    // back to him.
    expect(obj.x).toBe(led);
});

test.each(
    [Location.TOWER, Location.DJT, Location.YHTX, Location.DXC, Location.SLD, Location.SLYJ, Location.JXT, Location.BLC, Location.LFZD].map(
        location => ({ location }),
    ),
)("on a wide phone the heroes begin on the field, battle $location", ({ location }) => {
    startPlayer(60);
    Stage.resize(1168, 540);
    // The size belongs to the shared stage, so it is put back even when a check fails; otherwise
    // later tests would touch the wrong places.
    try {
        battle = openDungeon(location, 2);
        if (location === Location.TOWER) {
            battle.wake();
            game.run(1200);
        }
        // the places farthest to the right
        vi.spyOn(Random, "next").mockReturnValue(0.99);
        send(battle, 3);
        const places = battle._friends.map(({ x }) => x);
        // `keepRectX` gives back a place inside the field as it is, so equality means that no hero
        // had to be moved in.
        expect(places).toEqual(places.map(x => BattleManager.instance.keepRectX(x)));
    } finally {
        Stage.resize(960, 540);
    }
});

test("whoever leaves comes back to the dungeon's window and has won nothing", () => {
    // No scene is really loaded; the test only looks at what was asked for.
    const create = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    open(Location.SLD);
    game.run(600);
    game.tap("btnOption");
    game.run(600);
    game.tap("btnQuit");
    game.run(600);
    game.tap("btnOK");
    const [scene, param] = create.mock.calls[0];
    expect([scene, param]).toEqual(["fuben", { type: "SHOW_MODULE", data: FubenProxy.instance.getVO(Dungeon.SLD) }]);
    // Leaving is neither victory nor defeat: the battle does not count as ended, and there is no
    // reward.
    expect([BattleManager.isEnd, GoodProxy.instance.getNum(Good.QI_PILL)]).toEqual([false, 0]);
});
