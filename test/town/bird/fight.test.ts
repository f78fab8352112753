/*
 * Plays the house fight through its windows and then the battle handler alone with two made-up
 * fighters. In the window tests a bird is chosen, the enemy held by BirdProxy is fought and the
 * counters are compared with what is shown. The handler test replaces the result callback and
 * moves time in small steps, to pin down when blows, results and the final showing happen.
 */
import { afterEach, expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { Counter } from "../../../src/config/ids/Counter";
import { Lang } from "../../../src/config/Lang";
import { Random } from "../../../src/engine/Random";
import { BirdBattleVO } from "../../../src/model/bird/BirdBattleVO";
import type { BirdEnemyData } from "../../../src/model/bird/BirdEnemyData";
import { BirdProxy } from "../../../src/model/bird/BirdProxy";
import type { BirdVO } from "../../../src/model/bird/BirdVO";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { Bird_Battle_Handler } from "../../../src/town/bird/Bird_Battle_Handler";
import { BirdChooseItem } from "../../../src/town/bird/BirdChooseItem";
import { BirdText } from "../../../src/town/bird/BirdText";
import { townForAll } from "../../worlds/forAll";
import { textOf } from "../../worlds/uiGame";
import { answer, items, passRewards, press, tapIn } from "../../worlds/window";
import { openHouse } from "./keeper";

const game = townForAll(90);

afterEach(() => vi.restoreAllMocks());

/** The house fight's tab with a bird chosen. */
async function choose(...birds: Parameters<typeof openHouse>[1][]): Promise<BirdVO[]> {
    // The birds come back in the order they were asked for, while the window's first item is the
    // one sent to fight.
    const list = await openHouse(game, ...birds);
    press(game, "btnTab1");
    press(game, "btnChoose");
    tapIn(game, items(game, BirdChooseItem)[0]);
    press(game, "btnOK");
    return list;
}

/**
 * Read at each call, because a win puts another object in enemyVO; a test that needs the old enemy
 * must hold on to it.
 */
const wild = (): BirdEnemyData => BirdProxy.instance.enemyVO;

test("the winner keeps what hit points it has left, and a new enemy comes at once", async () => {
    const [bird] = await choose({ attack: 1e6 });
    const before = wild();
    game.tap("btnEnter");
    await game.settle(0);
    // As soon as the fight begins, the fight is counted and the bird stands at 0. What it has left
    // is written back only with the win.
    expect([
        bird.curHP.v,
        MarkProxy.instance.getValue(Counter.BIRD_FIGHTS),
        game.shows("BIRD_BATTLE_UI"),
        game.shows("NPC_FUNC_UI"),
    ]).toEqual([0, 1, true, false]);
    await game.until(() => game.shows("CONFIRM_UI"), "the result");
    game.run(500);
    expect(textOf(game, "txtInfor")).toBe(Lang.load(BirdText.FIGHT_WON));
    expect([bird.curHP.v > 0, wild() === before, MarkProxy.instance.getValue(Counter.BIRD_FIGHTS_WON)]).toEqual([true, false, 1]);
    press(game, "btnOK");
    passRewards(game);
    expect([game.shows("BIRD_BATTLE_UI"), game.shows("NPC_FUNC_UI")]).toEqual([false, true]);
});

test("the loser lies there until it is fed; half a bird is asked about first", async () => {
    const [bird] = await choose({ attack: 1 });
    // With 1e6 attack against 1, the loss does not hang on luck.
    wild().attack.setv(1e6);
    wild().miss.setv(0);
    // Exactly half, 50 of 100, is already low enough for the question.
    bird.curHP.setv(bird.hp.v / 2);
    press(game, "btnEnter", 1000);
    // While the question is open no fight has been counted; that waits for btnOK.
    expect([textOf(game, "txtInfor"), MarkProxy.instance.getValue(Counter.BIRD_FIGHTS)]).toEqual([Lang.load(BirdText.ASK_FIGHT_HURT), 0]);
    press(game, "btnOK", 0);
    await game.settle(0);
    await game.until(() => game.shows("CONFIRM_UI"), "the result");
    game.run(500);
    expect([textOf(game, "txtInfor"), bird.curHP.v]).toEqual([Lang.load(BirdText.FIGHT_LOST), 0]);
    press(game, "btnOK");
    // The loss also undoes the choice, and the same bird cannot be chosen again while it has no
    // hit points.
    expect(answer(game, "btnEnter")).toBe(Lang.load(BirdText.CHOOSE_BIRD));
    press(game, "btnChoose");
    tapIn(game, items(game, BirdChooseItem)[0]);
    expect(answer(game, "btnOK")).toBe(Lang.load(BirdText.EXHAUSTED));
    press(game, "btnClose");
    // Still no bird is chosen, yet the answer changes: the tries are checked before the bird.
    MarkProxy.instance.getVO(Counter.BIRD_FIGHTS)!.cur.setv(MarkProxy.instance.getVO(Counter.BIRD_FIGHTS)!.maxNum);
    expect(answer(game, "btnEnter")).toBe(Lang.load(CommonText.NO_TRIES_LEFT));
    press(game, "btnEnemy");
    expect([textOf(game, "txtFriend"), textOf(game, "txtEnemy")]).toEqual(["", wild().paperStr]);
});

/** A fighter with 100 hit points that takes a rest of half a second. */
function fighter(values: Partial<Record<"attack" | "miss" | "crit", number>>): BirdBattleVO {
    const vo = new BirdBattleVO(1);
    vo.setHP(100);
    vo.rof.setv(1);
    vo.bei.setv(2);
    // Whatever a test does not name becomes 0, so only the given numbers decide the fight.
    for (const key of ["attack", "miss", "crit"] as const) vo[key].setv(values[key] ?? 0);
    return vo;
}

test("nobody strikes in the first second; the result counts once, with the fall, and is shown a second later", () => {
    const results: unknown[][] = [];
    let shown = 0;
    // The callback runs when the fight is decided and returns a second function, which the handler
    // calls later to show the result. Counting the two apart reveals the delay.
    const battle = new Bird_Battle_Handler((...result) => {
        results.push(result);
        return () => shown++;
    });
    const [own, enemy] = [fighter({ attack: 60 }), fighter({ attack: 10 })];
    enemy.is_hp_hide = true;
    vi.spyOn(Random, "next").mockReturnValue(0.5);
    battle.start(own, enemy);
    game.run(990);
    expect([own.curHP.v, enemy.curHP.v, textOf(game, "txtHP1")]).toEqual([100, 100, "？？？"]);
    // Steps of 16 ms stop the loop within one step of the fall. The 900 ms after it then end at
    // most 916 ms later, still inside the second.
    while (enemy.curHP.v > 0) game.run(16);
    game.run(900);
    expect([results, shown]).toEqual([[[true, own.curHP.v]], 0]);
    game.run(5000);
    expect([results.length, shown]).toEqual([1, 1]);
    battle.remove();
    // With miss at 100 on both sides, not even 1e6 attack with crit at 100 takes a point. The
    // fight stays open, so the number of results remains 1.
    battle.start(fighter({ miss: 100 }), fighter({ attack: 1e6, miss: 100, crit: 100 }));
    game.run(8000);
    expect([battle.birdMine!.vo.curHP.v, battle.birdEnemy!.vo.curHP.v, results.length]).toEqual([100, 100, 1]);
    battle.destroy();
    expect(game.shows("BIRD_BATTLE_UI")).toBe(false);
});
