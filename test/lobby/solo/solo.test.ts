/*
 * Plays the solo ladder on one shared game: a free search, paid searches, a direct challenge and
 * the segment's chest. The first test enters by the lobby button, the others come back through
 * openLadder and count on a premium balance of 200 at that point. Money is checked twice around a
 * fight, once right after the OK and once when the battle has begun, because only a fight that
 * takes place may be charged. Spies on prototypes stand in for a lost search and for the closing
 * hour.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { SceneBattle } from "../../../src/battle/SceneBattle";
import { DefineData } from "../../../src/config/DefineData";
import { Counter } from "../../../src/config/ids/Counter";
import { Lang } from "../../../src/config/Lang";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { Label } from "../../../src/engine/Label";
import { SoloRankItem } from "../../../src/lobby/solo/SoloRankItem";
import { SoloText } from "../../../src/lobby/solo/SoloText";
import { SoloProxy } from "../../../src/model/duel/SoloProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { Rank_Get_Opponent_Req } from "../../../src/net/req/rank/Rank_Get_Opponent_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { Game } from "../../play";
import { watchBattles } from "../../worlds/watchBattles";
import { answer, items, passRewards, press, tapIn } from "../../worlds/window";
import { goBack, openArenas, openLobby, premium, strike } from "../duel/arenas";

let game: Game;
beforeAll(async () => {
    game = await openArenas();
});
// The spies sit on prototypes and would otherwise reach into the following tests.
afterEach(() => vi.restoreAllMocks());
afterAll(() => game.close());

const text = (name: string): string => (game.find(name) as Label).text;

const openLadder = (): Promise<void> => openLobby(game, () => SoloProxy.instance.gotoScene(true), "SoloUI");

test("a free search finds an opponent; the fight is lost, and the ladder knows", async () => {
    game.tap("btnSolo");
    await game.until(() => game.shows("SoloUI"), "the ladder");
    game.run(1500);
    game.tap("btnSearch");
    await game.until(() => SceneManager.instance.cur instanceof SceneBattle, "the fight");
    const solo = SoloProxy.instance;
    expect([solo.searchNum.v, solo.battleNum.v, game.shows("BATTLE_SOLO_TOP_UI")]).toEqual([1, 1, true]);
    strike(game, 0);
    await goBack(game, "BATTLE_SOLO_LOSE_UI", "SoloUI");
    expect([solo.winNum.v, solo.segScore.v, MarkProxy.instance.getValue(Counter.SOLO_SCORE) <= 990]).toEqual([0, 0, true]);
});

test("when the free searches are used up, an opponent costs money, but only when he is found before the ladder closes", async () => {
    await openLadder();
    // Starts watching before any search, so that a filled list means a fight that began in this
    // test.
    const begin = watchBattles();
    const free = DefineData.SOLO_SEARCH_NUM.v;
    // Marks all free searches as used, so the next search has to ask for money.
    SoloProxy.instance.searchNum.setv(free);
    // Only the first request is swallowed, as if no opponent came back; later calls reach the real
    // send, and the spy counts both kinds.
    const search = vi.spyOn(Rank_Get_Opponent_Req.prototype, "send").mockImplementationOnce(() => {});
    const isClosed = vi.spyOn(SoloProxy.prototype, "isLockTime", "get").mockReturnValue(false);
    press(game, "btnSearch");
    // The ladder closes while the question is still open, so the OK has to check the time again.
    // It answers with the opening hours and sends no request.
    isClosed.mockReturnValue(true);
    expect(answer(game, "btnOK")).toBe(Lang.load(SoloText.HOURS));
    isClosed.mockReturnValue(false);
    // In the first round the request is swallowed and the balance stays at 200. In the second the
    // balance is still 200 right after the OK, as the opponent has yet to arrive; the price goes
    // when the fight starts.
    for (const found of [false, true]) {
        press(game, "btnSearch");
        press(game, "btnOK");
        expect(premium()).toBe(200);
        if (found) await game.until(() => begin.length > 0, "the fight");
    }
    // One price was paid, the count of free searches did not move, and two requests were sent, one
    // for each round of the loop.
    expect([premium(), SoloProxy.instance.searchNum.v, search.mock.calls.length]).toEqual([200 - DefineData.SOLO_BUY_NEED.v, free, 2]);
});

test("a lord on the ladder is challenged by a touch; who is out of reach costs nothing", async () => {
    await openLadder();
    const begin = watchBattles();
    const uid = StoreProxy.instance.cache.account!.uid;
    // The player's own row is left out, since the challenge must go to somebody else.
    const other = items(game, SoloRankItem).find(({ data }) => data.uid !== uid)!;
    // The name carries a tag on purpose: the question must show it as plain characters and not
    // take it for markup. The fourth value is kept from the real row.
    Object.assign(other.data, { extra: ["<b>张三", 50, 1, other.data.getExtra(3)] });
    tapIn(game, other);
    expect(text("txtInfor")).toContain("<b>张三");
    press(game, "btnOK");
    expect(premium()).toBe(200);
    await game.until(() => begin.length > 0, "the fight");
    expect(premium()).toBe(200 - DefineData.SOLO_BUY_NEED.v);
});

test("the segment's chest is taken once a day", async () => {
    await openLadder();
    // Sets the score to exactly what the third segment needs, the lowest value at which its chest
    // opens.
    SoloProxy.instance.segScore.setv(SoloProxy.instance.getInfo(3)!.needNum);
    press(game, "btnGetSeg");
    passRewards(game);
    const [reward] = SoloProxy.instance.getInfo(3)!.rewardArr;
    // Good 1001 starts with 200 in stock, so a reward of 50 of it ends at 250; other goods start
    // from nothing.
    expect(GoodProxy.instance.getNum(reward.id)).toBe(reward.amount + (reward.id === 1001 ? 200 : 0));
    press(game, "btnGetSeg");
    expect(game.shows("REWARD_GET_UI")).toBe(false);
});
