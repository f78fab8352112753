/*
 * Lets the day change in the middle of battles and lobbies and checks which day the results count
 * for. All tests share one online game and its server, so each begins with evening, which puts the
 * clock back to shortly before midnight on the tenth. The new day is then brought by handing a
 * later time to TimeProxy and running the game briefly. Results of something begun before are
 * booked first, and the resets of the new day follow. In the lobbies the player must be entered
 * again without leaving the room.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { SceneBattle } from "../../src/battle/SceneBattle";
import { Countdown } from "../../src/config/ids/Countdown";
import { Counter } from "../../src/config/ids/Counter";
import { Dungeon } from "../../src/config/ids/Dungeon";
import { Location } from "../../src/core/scene/Location";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { Battle_Boss } from "../../src/mode/boss/Battle_Boss";
import { BirdPkProxy } from "../../src/model/bird/BirdPkProxy";
import { endMatch, startMatch } from "../../src/model/bird/fightMatch";
import { SerBossProxy } from "../../src/model/boss/SerBossProxy";
import { DuelProxy } from "../../src/model/duel/DuelProxy";
import { SoloProxy } from "../../src/model/duel/SoloProxy";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { HttpProxy } from "../../src/net/HttpProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { at } from "../server/Player";
import { stopServers } from "../server/start";
import { newBird } from "../town/bird/keeper";
import { battleOf, openOnline } from "../worlds/onlineTown";

let game: Awaited<ReturnType<typeof openOnline>>;
beforeAll(async () => {
    game = await openOnline("nightowl");
    TimeProxy.instance.start();
});
// The game is closed first, while the servers it talks to are still running.
afterAll(() => {
    game.close();
    stopServers();
});

const entries = () => MarkProxy.instance.row(Counter.DUEL_ENTRIES).cur;

/** The clock first goes back by more than a day, as a day does not begin again after a few hours. */
async function evening(): Promise<void> {
    // The ninth comes first because earlier tests leave the clock on the eleventh or later: from
    // 0:01 on the eleventh back to 23:50 on the ninth is more than a day. The save and the short
    // run let the game take in each day before the next is set.
    for (const day of [9, 10]) {
        game.clock.now = at(23, day, 50);
        await StoreProxy.instance.saveAwait();
        game.run(50);
    }
}

/** A reply of the server brings the next day. */
function midnight(): void {
    game.clock.now = at(0, 11, 1);
    TimeProxy.instance.saveStamp(game.clock.now);
    game.run(50);
}

test("a floor that is won after midnight is the one that was fought for, and then the climb begins anew", async () => {
    await evening();
    const climb = FubenProxy.instance.getVO(Dungeon.BLC);
    climb.cur.setv(4);
    // Floor 4 and no entries give the reset something to be seen on: the entry is counted on the
    // way in, the floor on winning.
    entries().setv(0);
    const entering = SceneManager.instance.enterBattle(Location.BLC, null, () => entries().add(1));
    await game.until(() => SceneManager.curID === SceneID.BATTLE, "the way there");
    // Midnight falls after the battle scene's id is current but before the battle itself is up.
    midnight();
    await game.until(() => SceneManager.instance.cur instanceof SceneBattle, "the battle");
    await entering;
    // The new day has arrived, yet nothing is reset while the battle is on. The win makes floor 5
    // of 4, and only the run after it sets both numbers to 0.
    expect([climb.cur.v, entries().v]).toEqual([4, 1]);
    battleOf().setResult(true);
    expect(climb.cur.v).toBe(5);
    game.run(50);
    expect([climb.cur.v, entries().v]).toEqual([0, 0]);
});

test("a boss fight that is slept over costs none of the next evening's", async () => {
    await evening();
    void SceneManager.instance.enterBattle(Location.BOSS, null, () => {});
    await game.until(() => (battleOf() as object) instanceof Battle_Boss, "the battle");
    // The fight began at 23:50 on the tenth, and the page wakes at 19:10 on the eleventh, in the
    // next evening.
    game.clock.now = at(19, 11, 10);
    TimeProxy.instance.saveStamp(game.clock.now);
    game.run(50);
    // The spy leaves the real method in place; it only tells when the result has been dealt with,
    // so that the counter is not read too early.
    const counted = vi.spyOn(Battle_Boss.prototype as unknown as { countFight(): void }, "countFight");
    battleOf().setResult(true);
    await game.until(() => counted.mock.calls.length > 0, "the server to hear of it");
    expect([TimeProxy.instance.record.day, MarkProxy.instance.getValue(Counter.BOSS_FIGHTS)]).toEqual([11, 0]);
});

test("a match over the month's end counts for the old season", async () => {
    await evening();
    const { score } = BirdPkProxy.instance;
    const start = score.v;
    startMatch();
    // A day 32 lies past the end of any month, so this stamp falls into the next one.
    TimeProxy.instance.saveStamp(at(0, 32, 1));
    game.run(50);
    endMatch(true, 10, newBird({}), newBird({}));
    // The win raises the score although the month has changed; only the run after it brings the
    // score back to where it started.
    expect(score.v).toBeGreaterThan(start);
    game.run(50);
    expect(score.v).toBe(start);
});

// In each row place is above 0 once the player is entered; for SERBOSS_UI that is the boss's
// health, not a rank.
test.each([
    { lobby: "DuelUI", enter: () => DuelProxy.instance.gotoScene(true), place: () => DuelProxy.instance.rankNum },
    { lobby: "SoloUI", enter: () => SoloProxy.instance.gotoScene(true), place: () => SoloProxy.instance.rankNum.v },
    { lobby: "BirdPkUI", enter: () => BirdPkProxy.instance.gotoScene(), place: () => BirdPkProxy.instance.rankNum.v },
    { lobby: "SERBOSS_UI", enter: () => SerBossProxy.instance.gotoScene(), place: () => SerBossProxy.instance.curHP.v },
])("who waits in $lobby over midnight is entered for the new day, in the same room", async ({ lobby, enter, place }) => {
    await evening();
    newBird({});
    void enter();
    await game.until(() => game.shows(lobby), lobby);
    game.run(1500);
    const { cur } = SceneManager.instance;
    midnight();
    await game.until(() => place() > 0 && !game.browser.pending, "his place");
    // The same scene object must still be current, so leaving the lobby and coming back would fail
    // here.
    expect(SceneManager.instance.cur).toBe(cur);
});

test("a page that slept in the duel's lobby gets new rivals and its place for the day", async () => {
    await evening();
    HellProxy.instance.cur.setv(90);
    void DuelProxy.instance.gotoScene(true);
    await game.until(() => game.shows("DuelUI"), "the lobby");
    game.run(1500);
    // Set up once the lobby stands, so that the first recorded call is the entry for the new day
    // and not the one on arrival.
    const enter = vi.spyOn(DuelProxy.prototype, "enter");
    game.clock.now = at(13, 11);
    TimeProxy.instance.saveStamp(game.clock.now);
    await game.until(() => HttpProxy.instance.isBusy, "the question for his place");
    // The rivals' countdown is moved past its maximum while the request is still under way; the
    // entry must come out true all the same.
    TimeProxy.instance.row(Countdown.DUEL_RIVALS).setMaxValue();
    TimeProxy.instance.row(Countdown.DUEL_RIVALS).add(1);
    expect(await enter.mock.results[0].value).toBe(true);
    expect([DuelProxy.instance.rankNum > 0, DuelProxy.instance.list.length]).toEqual([true, 5]);
    // This file has no general clean-up of spies, and this one sits on the prototype.
    enter.mockRestore();
});
