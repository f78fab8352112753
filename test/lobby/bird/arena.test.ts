/*
 * Plays the bird arena through its windows: searching an opponent, fighting, feeding a tired bird,
 * paying for searches and opening the chests. Each test enters the lobby anew with birds of its
 * own, then follows the path from search to fight as far as it needs. Conditions that would take
 * long to reach, such as bans, used-up searches, ranks and the time of day, are set directly on
 * the proxies.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { DefineData } from "../../../src/config/DefineData";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { snum } from "../../../src/core/snum";
import { BirdPkText } from "../../../src/lobby/bird/BirdPkText";
import { BirdPkProxy } from "../../../src/model/bird/BirdPkProxy";
import type { BirdVO } from "../../../src/model/bird/BirdVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { BirdChooseItem } from "../../../src/town/bird/BirdChooseItem";
import type { Game } from "../../play";
import { newBird } from "../../town/bird/keeper";
import { textOf } from "../../worlds/uiGame";
import { answer, items, passRewards, press } from "../../worlds/window";
import { openArenas, openLobby, premium } from "../duel/arenas";

/**
 * The score a lord has before his first fight; a win has to end above it, and a fight that doesn't
 * start has to leave it untouched.
 */
const STAKE = 1000;
let game: Game;

beforeAll(async () => {
    game = await openArenas();
});
// Keeps a spy set up in one test, such as the one on `reqBanList`, from reaching the next.
afterEach(() => vi.restoreAllMocks());
afterAll(() => game.close());

const arena = (): BirdPkProxy => BirdPkProxy.instance;

/** The arena's lobby for a lord with these birds; those of kind 1 may fight. */
async function enter(...birds: Parameters<typeof newBird>[0][]): Promise<BirdVO[]> {
    // Stays empty until `openLobby` calls back, as the birds are made there.
    let list: BirdVO[] = [];
    await openLobby(
        game,
        () => {
            list = birds.map(newBird);
            // Set before the scene is entered, so that the choice of a bird already knows that
            // kind 2 is banned.
            arena().banList = [new snum(2)];
            return arena().gotoScene();
        },
        "BirdPkUI",
    );
    return list;
}

async function search(): Promise<void> {
    game.tap("btnSearch");
    await game.until(() => game.shows("BIRDPK_SEARCH_UI"), "an opponent");
    game.run(1000);
}

/** Fights and returns the text of the result. */
async function fight(): Promise<string | undefined> {
    game.tap("btnStart");
    await game.until(() => game.shows("BIRD_BATTLE_UI"), "the fight");
    // Score is taken when the fight begins, not when it is lost. This holds for a second fight
    // too: a score lifted above 1000 by a win has to fall below it at the start.
    expect(arena().score.v).toBeLessThan(STAKE);
    await game.until(() => game.shows("CONFIRM_UI"), "the result");
    game.run(500);
    const text = textOf(game, "txtInfor");
    press(game, "btnOK");
    expect([game.shows("BIRD_BATTLE_UI"), game.shows("BirdPkUI")]).toEqual([false, true]);
    return text;
}

test("a win brings score and the first segment, whose chest is taken once a day; a defeat takes score, but no segment", async () => {
    // The second bird is ten times as strong but of the banned kind, so the arena has to choose
    // the first.
    const [bird] = await enter({ attack: 1e6 }, { id: 2, attack: 1e7 });
    await search();
    expect([arena().battleBird === bird, arena().searchNum.v, textOf(game, "txtMine")]).toEqual([true, 1, "周扛刀"]);
    await fight();
    const score = arena().score.v;
    expect([score > 1000, arena().segment.v, arena().winNum.v, bird.curHP.v > 0]).toEqual([true, 1, 1, true]);
    expect(arena().rankList.map(entry => entry.score)).toContain(score);
    press(game, "btnGetSeg");
    passRewards(game);
    // The chest has been taken, so this press must not open the rewards again.
    press(game, "btnGetSeg");
    expect(game.shows("REWARD_GET_UI")).toBe(false);

    // Makes the defeat sure: `updateAtt` has to follow the new base attack for it to take effect,
    // and one point of health is left to lose.
    bird.baseATK.setv(0.01);
    bird.updateAtt();
    bird.curHP.setv(1);
    await search();
    await fight();
    // One win in two fights gives a rate of 50, and the segment reached before stays at 1.
    expect([arena().score.v < score, arena().segment.v, arena().winRate, bird.curHP.v]).toEqual([true, 1, 50, 1]);
});

test("a tired bird is fed before it fights, a banned one stays at home", async () => {
    const [bird, banned] = await enter({}, { id: 2 });
    // A single portion shows whether feeding a bird that isn't hungry uses it up: it must still be
    // there for the tired one.
    GoodProxy.instance.addItem(Good.MILLET, 1, false);
    await search();
    expect(answer(game, "btnAdd")).toBe(Lang.load(BirdPkText.NOT_HUNGRY));
    bird.curHP.setv(0);
    expect(answer(game, "btnStart")).toBe(Lang.load(BirdPkText.TIRED));
    press(game, "btnAdd", 1000);
    press(game, "btnOK");
    // `hpPer` is a share, so 1 means full health.
    expect([bird.hpPer, GoodProxy.instance.getNum(Good.MILLET)]).toEqual([1, 0]);
    game.run(2000);
    press(game, "btnChoose");
    expect(items(game, BirdChooseItem).map(({ data }) => data)).toEqual([bird]);
    press(game, "btnClose");
    // The list of choices leaves this bird out, so it is set directly to check that btnStart
    // refuses it as well.
    arena().battleBird = banned;
    expect(answer(game, "btnStart")).toBe(Lang.load(BirdPkText.BANNED));
    // A new day has begun: which birds must rest is asked again.
    arena().banList = null;
    // Gives the ban list without a server and counts how often it is asked for.
    const ask = vi.spyOn(BirdPkProxy.prototype, "reqBanList").mockImplementation(async () => {
        arena().banList = [new snum(2)];
        return true;
    });
    game.tap("btnStart");
    // Two turns of the microtask queue let the code waiting for the ban list go on before the test
    // looks.
    await Promise.resolve();
    await Promise.resolve();
    // The list was asked for once, and as the bird turned out to be banned, neither the fight
    // started nor was score taken.
    expect([ask.mock.calls.length, game.shows("BIRD_BATTLE_UI"), arena().score.v]).toEqual([1, false, STAKE]);
    game.run(4000);
    press(game, "btnDeny");
    expect([game.shows("BirdPkUI"), arena().searchNum.v]).toEqual([true, 1]);
});

test("nobody searches without a bird that may fight; past the free searches it costs", async () => {
    await enter({ id: 2 });
    expect(answer(game, "btnSearch")).toBe(Lang.load(BirdPkText.NO_BIRD_LEFT));
    // Lifts the ban, so the bird refused above may fight and only the price stands in the way.
    arena().banList = [];
    arena().searchNum.setv(DefineData.BIRD_PK_SEARCH_NUM.v);
    press(game, "btnSearch", 1000);
    // Nothing is paid while the question is open; the price is taken after btnOK.
    expect(premium()).toBe(200);
    press(game, "btnOK");
    await game.until(() => game.shows("BIRDPK_SEARCH_UI"), "an opponent");
    expect(premium()).toBe(200 - DefineData.BIRD_PK_SEARCH_BUY.v);
    game.run(1000);
    press(game, "btnDeny");
});

test("the rank's chest opens at noon, for a rank that has one", async () => {
    await enter({});
    const { rankNum, getrank } = arena();
    // A rank this far down has no chest, so the press must leave `getrank` at 0.
    rankNum.setv(1e9);
    press(game, "btnGetRank");
    expect(getrank.v).toBe(0);
    rankNum.setv(3);
    const { cur } = TimeProxy.instance;
    // Holds the stamp the game has been running with, which has to lie past twelve for the chest
    // to open once it is put back.
    const noon = cur.stamp;
    // Months count from 0, so this is 5 January, one minute before noon in local time.
    cur.stamp = new Date(2030, 0, 5, 11, 59).getTime();
    expect([answer(game, "btnGetRank"), getrank.v]).toEqual([Lang.load(CommonText.RANK_REWARD_HOUR), 0]);
    cur.stamp = noon;
    press(game, "btnGetRank");
    passRewards(game);
    expect(getrank.v).toBe(1);
});
