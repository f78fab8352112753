/*
 * Walks through the dungeons of the hub and checks entries, prices, rewards and ranking boards.
 * The tests share one town; each opens the hub first, sets the dungeon's counters directly in its
 * proxy, then touches its window. Most start with 100 premium money, so a price shows as the
 * difference from that. Only the holy island is fought out, which is why skills and buffs are
 * loaded beforehand; others stop at the battle's start or at the window.
 */
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { BuffFactory } from "../../../src/battle/factory/BuffFactory";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { CommonText } from "../../../src/config/CommonText";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import type { Label } from "../../../src/engine/Label";
import { FubenText } from "../../../src/lobby/fuben/FubenText";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { Rank_Submit_Req } from "../../../src/net/req/rank/Rank_Submit_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { SkillFactory } from "../../../src/skill/SkillFactory";
import { tap } from "../../touch";
import { seed } from "../../worlds/arena";
import { townForAll } from "../../worlds/forAll";
import { watchBattles } from "../../worlds/watchBattles";
import { enterHub, openHub, visit } from "./hub";

const game = townForAll();
beforeAll(async () => {
    await Promise.all([SkillFactory.load(), BuffFactory.load()]);
});
afterEach(() => vi.restoreAllMocks());

const premium = (): number => GoodProxy.instance.getNum(Good.INGOT);
const text = (name: string): string => (game.find(name) as Label).text;

test("the holy island: a paid entry, the battle won by hand, its reward, and back before the next one", async () => {
    // Fixes the random numbers, so that the battle takes the same course each time.
    seed(1);
    await openHub(game);
    const island = FubenProxy.instance.getVO(Dungeon.SLD);
    // One entry is already used, so the free one is gone and the next has its price.
    island.curNum.setv(1);
    await visit(game, 6, "SLD_ENTER_UI");
    game.tap("btnEnter");
    game.run(600);
    // Asking costs nothing; the money goes only after the question is confirmed.
    expect(premium()).toBe(100);
    game.tap("btnOK");
    await game.until(() => game.shows("BATTLE_CHOOSE_UI"), "the choice of heroes");
    expect([100 - premium(), island.curNum.v]).toEqual([island.enterPrice, 2]);
    game.run(1000);
    for (const y of [150, 230, 310]) tap(game.stage, 300, y);
    game.tap("btnOK");
    game.run(1000);
    expect(CampManager.instance.friendHero.length).toBe(3);
    // The heroes then use their skills without further touches.
    for (const hero of CampManager.instance.friendHero) hero.skill.open_auto = true;
    // Plays second by second until the battle ends, with a limit of 200 so that a stalemate can't
    // hang the test.
    for (let seconds = 0; !BattleManager.isEnd && seconds < 200; seconds++) game.run(1000);
    game.run(6000);
    expect(game.shows("WIN_REWARD_UI")).toBe(true);
    expect(GoodProxy.instance.getNum(Good.QI_PILL)).toBeGreaterThanOrEqual(12);
    game.tap("btnClose");
    await game.until(() => game.shows("SLD_ENTER_UI"), "the island's window");
    // Two of three entries are used, so one is left.
    expect(text("btnEnter")).toBe(`1/3${Lang.load(CommonText.ENTER)}`);
});

test("a closed dungeon says why; so does one without entries left", async () => {
    await openHub(game);
    HellProxy.instance.cur.setv(20);
    // The hub is entered again after the progress was lowered, so that it is built with the new
    // value.
    await enterHub(game);
    game.tap("圣灵岛");
    game.run(300);
    expect(game.shows("SLD_ENTER_UI")).toBe(false);
    HellProxy.instance.cur.setv(90);
    // All three entries are used, so the window opens but its button must start no battle and take
    // no money.
    FubenProxy.instance.getVO(Dungeon.SLD).curNum.setv(3);
    await visit(game, 6, "SLD_ENTER_UI");
    const begin = watchBattles();
    game.tap("btnEnter");
    game.run(300);
    expect([begin.length, premium(), text("btnEnter").slice(0, 2)]).toEqual([0, 100, "0/"]);
});

// The first run of the day is free and each further one costs 30, so three cost 60 and two cost
// 30. With 59 three can't be paid, and then nothing is swept at all, not even the free run.
test.each([
    { runs: 3, money: 100, paid: 60 },
    { runs: 2, money: 100, paid: 30 },
    { runs: 3, money: 59, paid: 0 },
])("a sweep of $runs with $money costs $paid", async ({ runs, money, paid }) => {
    const save = vi.spyOn(StoreProxy.instance, "save");
    await openHub(game, 60, money);
    const island = FubenProxy.instance.getVO(Dungeon.SLD);
    await visit(game, 6, "SLD_ENTER_UI");
    game.tap("btnSD");
    game.run(100);
    // The number starts at 3, so two runs take one touch and three take none.
    for (let more = 3; more > runs; more--) game.tap("btnReduce");
    expect(text("txtNum")).toBe(`${runs}/3`);
    game.tap("btnOK");
    // Where nothing is paid no rewards will come, so the wait ends at once.
    await game.until(() => game.shows("REWARD_GET_UI") || paid === 0, "the rewards");
    const swept = paid > 0 ? runs : 0;
    // A sweep is saved once, however many runs it holds, and a refused one isn't saved.
    expect([money - premium(), island.curNum.v, save.mock.calls.length]).toEqual([paid, swept, Math.min(1, swept)]);
    expect(GoodProxy.instance.getNum(Good.QI_PILL)).toBeGreaterThanOrEqual(12 * swept);
    if (!swept) return;
    game.run(600);
    tap(game.stage, 20, 520);
    game.run(600);
    // The island's own count follows.
    expect(text("btnEnter")).toBe(`${3 - runs}/3${Lang.load(CommonText.ENTER)}`);
});

test("two touches on the way into a battle count one entry", async () => {
    await openHub(game);
    await visit(game, 7, "SLYJ_ENTER_UI");
    game.tap("btnEnter");
    // The helper refuses to touch a button that something lies over, so the error shows that the
    // first touch has already blocked the second.
    expect(() => game.tap("btnEnter")).toThrow("covered");
    await game.until(() => game.shows("BATTLE_CHOOSE_UI"), "the battle");
    expect(FubenProxy.instance.getVO(Dungeon.SLYJ).curNum.v).toBe(1);
});

test("the beasts' floors: those too hard for the lord stay closed", async () => {
    await openHub(game);
    await visit(game, 7, "SLYJ_ENTER_UI");
    const begin = watchBattles();
    // The second floor is for level 58, the third for 78.
    for (const [x, y] of [
        [350, 340],
        [210, 315],
    ]) {
        // Both floors are touched. The lord is strong enough for 58 but not for 78, so the second
        // floor stays chosen.
        tap(game.stage, x, y);
        game.run(50);
    }
    game.tap("btnEnter");
    // Each record holds the arguments of one battle's start: the location, then the floor.
    const [[location, floor]] = begin as unknown as [[number, { id: number; floor: number }]];
    expect([location, floor.id, floor.floor]).toEqual([105, 180, 2]);
});

test("the trial: a first change of challengers is free, and from level 80 on they fall at a stroke", async () => {
    // One level below the limit of 80, so that the sweep can first be seen to do nothing.
    await openHub(game, 79);
    const trial = FubenProxy.instance.getVO(Dungeon.DJT);
    await visit(game, 1, "DJT_ENTER_UI");
    // A change of challengers brings a new array, so keeping the old one is enough to notice it.
    const first = trial.list;
    game.tap("btnRefresh");
    await game.until(() => trial.list !== first, "new challengers");
    await game.settle(600);
    expect(premium()).toBe(100);
    game.tap("btnRefresh");
    game.run(600);
    game.tap("btnOK");
    await game.until(() => trial.cur_reset.v === 2, "the second change");
    // The first change was free and the second costs 20 of the 100.
    expect(premium()).toBe(80);
    await game.settle(600);
    game.tap("btnSD");
    expect(trial.freeList.length).toBe(3);
    LordProxy.instance.vo.level.setv(80);
    // One challenger is marked as done beforehand, so the stroke has to deal with a list that is
    // partly finished.
    trial.list[0].status.setv(1);
    game.tap("btnSD");
    await game.until(() => game.shows("REWARD_GET_UI"), "the rewards");
    game.run(600);
    tap(game.stage, 20, 520);
    expect(trial.freeList).toEqual([]);
});

test("the climb begins anew for a rising price, once a floor is won", async () => {
    await openHub(game);
    const climb = FubenProxy.instance.getVO(Dungeon.BLC);
    climb.cur.setv(2);
    await visit(game, 10, "BLC_ENTER_UI");
    // Read before the reset, because the price rises with each one.
    const price = climb.curPrice;
    game.tap("btnReset");
    game.run(600);
    // The reset uses up the day's single one and sends the climb back to floor 0.
    expect([100 - premium(), climb.cur.v, climb.curNum.v, climb.status]).toEqual([price, 0, 1, "0/1"]);
});

test("the mirror asks for a hero first", async () => {
    await openHub(game);
    const begin = watchBattles();
    await visit(game, 8, "JXT_ENTER_UI");
    game.tap("btnTab2");
    game.run(50);
    // Without a chosen hero there is nobody to fight with, so the button stays disabled.
    expect((game.find("btnEnter") as unknown as { enabled: boolean }).enabled).toBe(false);
    tap(game.stage, 150, 190);
    game.run(50);
    game.tap("btnEnter");
    const hero = LordProxy.instance.vo.hero.sortList.find(({ heroInfo }) => heroInfo.rare === 0);
    // The touched place holds the first hero of rarity 0 in sorted order, and that same object is
    // handed to the battle.
    expect([begin, FubenProxy.instance.getVO(Dungeon.JXT).curNum.v]).toEqual([[[106, hero]], 1]);
});

test("the boards take the player's levels, with his rating between equals, and show where he stands", async () => {
    await openHub(game);
    // The counter stands at the wave to come, so 31 means 30 waves done.
    FubenProxy.instance.getVO(Dungeon.FJZ).cur.setv(31);
    const [best] = LordProxy.instance.vo.hero.sortList;
    const submit = vi.spyOn(Rank_Submit_Req.prototype, "send");
    game.tap("btnRank");
    await game.until(() => game.shows("RANK_FJZ_UI"), "the first board");
    game.run(300);
    // The score is waves times ten million plus the best hero's rating: 30 waves give 300,000,000.
    // The rating decides only between equal waves, as long as it stays below ten million.
    expect(submit.mock.calls[0].slice(0, 2)).toEqual([4, 300_000_000 + best.br.v]);
    expect(text("txtMine")).toBe(Lang.load(FubenText.MY_WAVE_RANK, null, 1, 30));
    game.tap("btnTab1");
    await game.until(() => game.shows("RANK_DXC_UI"), "the second board");
    // Nothing is reached on the second board, so plain 0 is sent, without the rating.
    expect([submit.mock.calls[1].slice(0, 2), game.shows("RANK_FJZ_UI")]).toEqual([[5, 0], false]);
    game.tap("btnTab0");
    // Going back to the first board sends nothing again and shows it at once, so there is nothing
    // to wait for.
    expect([submit.mock.calls.length, game.shows("RANK_FJZ_UI")]).toEqual([2, true]);
});
