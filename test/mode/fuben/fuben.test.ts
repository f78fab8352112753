import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { openField } from "../../battle/field";
import { startPlayer } from "../../mission/player";
import type { Game } from "../../play";
import { closeDungeon, type Opened, openDungeon, send } from "./dungeon";

let game: Game;
let battle: Opened;
beforeAll(async () => {
    game = await openField();
});
afterEach(() => {
    closeDungeon(battle);
    vi.restoreAllMocks();
});
afterAll(() => game.close());

const enemies = (): BaseRole[] => CampManager.instance.getList(ConstRole.CAMP_ENEMY).filter(role => !role.isDead);

/** So many heroes have gone in. */
function open(location: number, stage = 0, heroes = 3): void {
    startPlayer(60);
    battle = openDungeon(location, stage);
    send(battle, heroes);
}

function win(): void {
    for (const role of enemies()) role.setDirectHurt(1e9);
    game.run(32);
}

test("the challenger and his companions are copies of the best hero, and he pays with his tokens", () => {
    open(100);
    const [trial] = FubenProxy.instance.getVO(1).list;
    const best = LordProxy.instance.vo.hero.getMaxBrHero()!;
    const rows = [trial.baseInfo, ...trial.otherArr.map(id => ConfigGame.instance.getInfo(id, "fuben_djt")!)];
    const told = enemies().map(({ vo }) => [vo.baseInfo.id, vo.maxHP.v, vo.baseATK.v]);
    expect(told).toEqual(rows.map(row => [row.roleID, Math.ceil(best.hp.v * row.attArg), expect.closeTo(best.attack.v * row.attArg, 1)]));
    win();
    const token = HeroProxy.instance.getInfo(trial.baseInfo.roleID)!.token.id;
    expect([trial.status.v, GoodProxy.instance.getNum(token) > 0]).toEqual([1, true]);
});

test("the voyage's serpent alone does not decide: his pirates fight on", () => {
    open(101);
    const boss = enemies().find(({ vo }) => vo.baseInfo.id === 132)!;
    boss.setDirectHurt(1e9);
    game.run(32);
    const before = [enemies().length, BattleManager.isEnd];
    win();
    expect([before, BattleManager.isEnd]).toEqual([[16, false], true]);
});

test("strangers fill the empty places in the maze, all different; only a victory opens the way", () => {
    open(103, 1);
    const maze = FubenProxy.instance.getVO(5);
    maze.tempPos = 7;
    const skills = enemies().map(({ skill }) => skill.list[0].baseInfo.id);
    expect([enemies().length, new Set(skills.slice(1)).size]).toEqual([5, 4]);
    const before = [maze.curPos, maze.list[0].isFinish];
    win();
    game.run(2500);
    expect([before, maze.curPos, maze.list[0].isFinish, game.shows("WIN_NONE_UI")]).toEqual([[40, false], 7, true, true]);
});

test("out of the mirror steps the chosen hero, five times", () => {
    open(106);
    const { roleInfo, skillVO } = LordProxy.instance.vo.hero.list[0];
    const seen = enemies().map(({ vo, skill }) => [vo.baseInfo, skill.list[0].baseInfo, skill.open_auto]);
    expect(seen).toEqual(Array.from({ length: 5 }, () => [roleInfo, skillVO.baseInfo, true]));
});

test("a won floor of the climb leads to the next, a lost one does not", () => {
    open(108, 2);
    const { cur } = FubenProxy.instance.getVO(10);
    for (const role of CampManager.instance.getList(ConstRole.CAMP_FRIEND)) role.setDirectHurt(1e9);
    game.run(32);
    const lost = [cur.v, game.shows("LOSE_UI")];
    closeDungeon(battle);
    open(108, 2);
    win();
    expect([lost, FubenProxy.instance.getVO(10).cur.v]).toEqual([[1, true], 2]);
});

const PRICE = 30;

test.each([
    { used: 0, won: true, paid: 0, counted: 1 },
    { used: 2, won: true, paid: PRICE, counted: 3 },
    { used: 2, won: false, paid: 0, counted: 2 },
])("cart raid and pets' trial after $used entries, won $won: $paid paid", ({ used, won, paid, counted }) => {
    for (const [id, location] of [
        [9, 107],
        [12, 110],
    ] as const) {
        startPlayer(60);
        GoodProxy.instance.addItem(1001, 100, false);
        const { curNum } = FubenProxy.instance.getVO(id);
        curNum.setv(used);
        battle = openDungeon(location, 1);
        if (location === 107) send(battle, 1);
        battle.setResult(won);
        expect([100 - GoodProxy.instance.getNum(1001), curNum.v]).toEqual([paid, counted]);
        if (id === 9) closeDungeon(battle);
    }
});

test("a beaten wave of carts brings the next at once; the tenth cart through loses the raid", () => {
    open(107, 0, 1);
    for (const hero of battle._friends) hero.changeStatus(ConstRole.AI_IDLE);
    const first = enemies().length;
    for (const cart of enemies()) cart.setDirectHurt(1e9);
    game.run(32);
    const second = enemies().length;
    let through = 0;
    while (!BattleManager.isEnd && through < 20) {
        const [cart] = enemies();
        cart.x = 30;
        game.run(32);
        through++;
        battle._friends[0].changeStatus(ConstRole.AI_IDLE);
    }
    expect([first, second, through, game.shows("LOSE_UI")]).toEqual([4, 4, 10, true]);
});

test("whoever leaves comes back to the dungeon's window and has won nothing", () => {
    const create = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    open(104);
    game.run(600);
    game.tap("btnOption");
    game.run(600);
    game.tap("btnQuit");
    game.run(600);
    game.tap("btnOK");
    const [scene, param] = create.mock.calls[0];
    expect([scene, param]).toEqual(["fuben", { type: "SHOW_MODULE", data: FubenProxy.instance.getVO(6) }]);
    expect([BattleManager.isEnd, GoodProxy.instance.getNum(1132)]).toEqual([false, 0]);
});
