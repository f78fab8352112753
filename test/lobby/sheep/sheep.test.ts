/*
 * Plays the sheep hunt from end to end against one running game: choosing a region, a timed
 * battle, handing in the score and returning to the meadow, then a hunt whose exit fails on a lost
 * request. The game opened in beforeAll is shared, so the order of the tests matters. The second
 * starts from the meadow where the first one ended, and it expects btnStart to lead straight to
 * the battle, because the region was already chosen.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import type { Button } from "../../../src/engine/Button";
import { LobbyText } from "../../../src/lobby/LobbyText";
import { SheepRegionItem } from "../../../src/lobby/sheep/SheepRegionItem";
import { ModeText } from "../../../src/mode/ModeText";
import { SheepProxy } from "../../../src/model/boss/SheepProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { send } from "../../mode/fuben/dungeon";
import { stopServers } from "../../server/start";
import { battleOf, openOnline } from "../../worlds/onlineTown";
import { textOf } from "../../worlds/uiGame";
import { answer, items, passRewards, press, tapIn } from "../../worlds/window";

let game: Awaited<ReturnType<typeof openOnline>>;
beforeAll(async () => {
    game = await openOnline("shepherd");
});
afterAll(() => {
    game.close();
    stopServers();
});

const mark = (id: Counter): number => MarkProxy.instance.getValue(id);

test("a new hunter chooses his region for good, hunts for a minute and hands his catch in once a day", async () => {
    // Not awaited, since the scene change needs the frames that game.until runs while it waits.
    void SheepProxy.instance.gotoScene();
    await game.until(() => game.shows("SHEEP_UI"), "the meadow");
    game.run(1000);
    expect([game.find("groupNone") !== null, textOf(game, "txtRank")]).toEqual([true, "---"]);
    press(game, "btnStart");
    // Without a picked region there is nothing to confirm, so OK stays disabled until an item is
    // tapped.
    expect((game.find("btnOK") as Button).enabled).toBe(false);
    const [, , third] = items(game, SheepRegionItem);
    tapIn(game, third);
    press(game, "btnOK");
    game.run(1000);
    // The choice takes two OKs: the first accepts the tapped region, and this one answers the
    // question that follows it.
    game.tap("btnOK");
    await game.until(() => game.shows("BATTLE_CHOOSE_UI"), "the hunt");
    expect(mark(Counter.SHEEP_REGION)).toBe(third.region.id);
    game.run(500);

    const battle = battleOf();
    send(battle, 5);
    game.run(30_000);
    // The list is copied before the loop, because a hit may take an enemy out of the list that is
    // being walked.
    for (const one of [...CampManager.instance.getList(ConstRole.CAMP_ENEMY)]) for (let i = 0; i < 3; i++) one.setDirectHurt(1);
    // Together with the 30 seconds above this makes 61 seconds, just past the minute that a hunt
    // lasts.
    game.run(31_000);
    expect(game.shows("SHEEP_RESULT_UI")).toBe(true);
    const score = Number(/\d+/.exec(textOf(game, "txtScore")!)![0]);
    expect(score).toBeGreaterThan(3);

    const before = GoodProxy.instance.getNum(Good.INGOT);
    press(game, "btnSubmit");
    game.run(1000);
    game.tap("btnOK");
    await game.until(() => game.shows("REWARD_GET_UI"), "the rewards");
    passRewards(game);
    // The ingots gained must cover the score up to 300: a score of 120 asks for at least 120, a
    // score of 450 for at least 300.
    expect(GoodProxy.instance.getNum(Good.INGOT) - before).toBeGreaterThanOrEqual(Math.min(300, score));
    // After the hand-in one result is counted, its score is kept, and another press on btnSubmit
    // brings only the message that it was already done.
    expect([mark(Counter.SHEEP_RESULTS), mark(Counter.SHEEP_SCORE), answer(game, "btnSubmit")]).toEqual([
        1,
        score,
        Lang.load(ModeText.SHEEP_SUBMITTED),
    ]);

    game.tap("btnQuit");
    await game.until(() => game.shows("SHEEP_UI"), "the meadow");
    const name = third.region.name;
    expect(textOf(game, "txtRank")).toBe(Lang.load(LobbyText.SHEEP_TEAM_RANK, null, SheepProxy.instance.getRankNum(third.region.id), name));
});

test("a hunt that cannot be left for want of a line goes on from its pause", async () => {
    press(game, "btnStart");
    await game.until(() => game.shows("BATTLE_CHOOSE_UI"), "the hunt");
    game.run(500);
    send(battleOf(), 5);
    // With no rank list in memory the list has to be requested on leaving, and the pattern below
    // makes just that request fail.
    SheepProxy.instance.rankList = null;
    game.browser.broken = /sheep_get_rank/;
    press(game, "btnOption");
    game.run(500);
    press(game, "btnQuit");
    game.run(1000);
    game.tap("btnOK");
    game.run(1000);
    await game.until(() => game.shows("BATTLE_PAUSE_UI"), "the pause");
    game.browser.broken = null;
});
