import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Lang } from "../../../src/config/Lang";
import { Random } from "../../../src/engine/Random";
import { BirdBattleVO } from "../../../src/model/bird/BirdBattleVO";
import type { BirdEnemyData } from "../../../src/model/bird/BirdEnemyData";
import { BirdProxy } from "../../../src/model/bird/BirdProxy";
import type { BirdVO } from "../../../src/model/bird/BirdVO";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { Bird_Battle_Handler } from "../../../src/town/bird/Bird_Battle_Handler";
import { BirdChooseItem } from "../../../src/town/bird/BirdChooseItem";
import { openTown } from "../../home/town";
import { items, passRewards, tapIn } from "../../home/window";
import type { Game } from "../../play";
import { textOf } from "../../ui/uiGame";
import { answer, press } from "../visits";
import { openHouse, settle } from "./keeper";

const [FIGHTS, WINS] = [2, 21];
let game: Game;

beforeAll(async () => {
    game = await openTown(90);
});
beforeEach(() => void vi.spyOn(StoreProxy.prototype, "saveAwait").mockResolvedValue(true));
afterEach(() => vi.restoreAllMocks());
afterAll(() => game.close());

/** The house fight's tab with a bird chosen. */
async function choose(...birds: Parameters<typeof openHouse>[1][]): Promise<BirdVO[]> {
    const list = await openHouse(game, ...birds);
    press(game, "btnTab1");
    press(game, "btnChoose");
    tapIn(game, items(game, BirdChooseItem)[0]);
    press(game, "btnOK");
    return list;
}

const wild = (): BirdEnemyData => BirdProxy.instance.enemyVO;

test("the winner keeps what hit points it has left, and a new enemy comes at once", async () => {
    const [bird] = await choose({ attack: 1e6 });
    const before = wild();
    game.tap("btnEnter");
    await settle(game, 0);
    expect([bird.curHP.v, MarkProxy.instance.getValue(FIGHTS), game.shows("BIRD_BATTLE_UI"), game.shows("NPC_FUNC_UI")]).toEqual([
        0,
        1,
        true,
        false,
    ]);
    await game.until(() => game.shows("CONFIRM_UI"), "the result");
    game.run(500);
    expect(textOf(game, "txtInfor")).toBe(Lang.load(208));
    expect([bird.curHP.v > 0, wild() === before, MarkProxy.instance.getValue(WINS)]).toEqual([true, false, 1]);
    press(game, "btnOK");
    passRewards(game);
    expect([game.shows("BIRD_BATTLE_UI"), game.shows("NPC_FUNC_UI")]).toEqual([false, true]);
});

test("the loser lies there until it is fed; half a bird is asked about first", async () => {
    const [bird] = await choose({ attack: 1 });
    wild().attack.setv(1e6);
    wild().miss.setv(0);
    bird.curHP.setv(bird.hp.v / 2);
    press(game, "btnEnter", 1000);
    expect([textOf(game, "txtInfor"), MarkProxy.instance.getValue(FIGHTS)]).toEqual([Lang.load(210), 0]);
    press(game, "btnOK", 0);
    await settle(game, 0);
    await game.until(() => game.shows("CONFIRM_UI"), "the result");
    game.run(500);
    expect([textOf(game, "txtInfor"), bird.curHP.v]).toEqual([Lang.load(209), 0]);
    press(game, "btnOK");
    expect(answer(game, "btnEnter")).toBe(Lang.load(211));
    press(game, "btnChoose");
    tapIn(game, items(game, BirdChooseItem)[0]);
    expect(answer(game, "btnOK")).toBe(Lang.load(369));
    press(game, "btnClose");
    MarkProxy.instance.getVO(FIGHTS)!.cur.setv(MarkProxy.instance.getVO(FIGHTS)!.maxNum);
    expect(answer(game, "btnEnter")).toBe(Lang.load(137));
    press(game, "btnEnemy");
    expect([textOf(game, "txtFriend"), textOf(game, "txtEnemy")]).toEqual(["", wild().paperStr]);
});

/** A fighter with 100 hit points that takes a rest of half a second. */
function fighter(values: Partial<Record<"attack" | "miss" | "crit", number>>): BirdBattleVO {
    const vo = new BirdBattleVO(1);
    vo.setHP(100);
    vo.rof.setv(1);
    vo.bei.setv(2);
    for (const key of ["attack", "miss", "crit"] as const) vo[key].setv(values[key] ?? 0);
    return vo;
}

test("nobody strikes in the first second; the result comes once, a second after the fall", () => {
    const results: unknown[][] = [];
    const battle = new Bird_Battle_Handler((...result) => void results.push(result));
    const [own, enemy] = [fighter({ attack: 60 }), fighter({ attack: 10 })];
    enemy.is_hp_hide = true;
    vi.spyOn(Random, "next").mockReturnValue(0.5);
    battle.start(own, enemy);
    game.run(990);
    expect([own.curHP.v, enemy.curHP.v, textOf(game, "txtHP1")]).toEqual([100, 100, "？？？"]);
    while (enemy.curHP.v > 0) game.run(16);
    game.run(900);
    expect(results).toEqual([]);
    game.run(5000);
    expect(results).toEqual([[true, own.curHP.v]]);
    battle.remove();
    battle.start(fighter({ miss: 100 }), fighter({ attack: 1e6, miss: 100, crit: 100 }));
    game.run(8000);
    expect([battle.birdMine!.vo.curHP.v, battle.birdEnemy!.vo.curHP.v, results.length]).toEqual([100, 100, 1]);
    battle.destroy();
    expect(game.shows("BIRD_BATTLE_UI")).toBe(false);
});
