/*
 * Opens the ranking window and checks what is sent to the server, when the daily box can be opened
 * and how rows are written. The first test walks through three boards in one window and then moves
 * the game clock by hand to reach noon and the next day. Its order matters, since the list of sent
 * scores is compared as a whole. The second test needs no window and fills single rows with
 * made-up data.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { CommonText } from "../../src/config/CommonText";
import { Counter } from "../../src/config/ids/Counter";
import { Lang } from "../../src/config/Lang";
import type { Image } from "../../src/engine/Image";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { Rank_Submit_Req } from "../../src/net/req/rank/Rank_Submit_Req";
import { RankData } from "../../src/net/req/rank/RankData";
import { RankBrItem } from "../../src/social/rank/RankBrItem";
import { RankHellItem } from "../../src/social/rank/RankHellItem";
import { RankPetItem } from "../../src/social/rank/RankPetItem";
import { RankRewardItem } from "../../src/social/rank/RankRewardItem";
import { RankText } from "../../src/social/rank/RankText";
import { at } from "../server/Player";
import { townForAll } from "../worlds/forAll";
import { register } from "../worlds/online";
import { enterTown } from "../worlds/town";
import { tapMask, textOf } from "../worlds/uiGame";
import { answer, items, nextDay, openWindow, passRewards, press } from "../worlds/window";

const game = townForAll(30);

beforeAll(async () => {
    await register("liubei-1", "刘备");
    // The value is one ahead of what has been won: 61 here appears on the board as 60 floors.
    HellProxy.instance.cur.setv(61);
    await enterTown(game);
    TimeProxy.instance.start();
});

const clock = (hour: number, minute = 0): void => {
    // Both stamps are set to the same moment, so the clock jumps without a gap between them.
    const { cur, record } = TimeProxy.instance;
    cur.stamp = record.stamp = at(hour, 10, minute);
};

test("each board is asked once; its box opens at noon, once a day; then the boards rest", async () => {
    const submit = vi.spyOn(Rank_Submit_Req.prototype, "send");
    await openWindow(game, "btnRank", "RANK_UI");
    await game.until(() => game.shows("RANK_BR_UI"), "the board");
    game.press("btnTab1");
    await game.until(() => game.shows("RANK_HELL_UI"), "the tower's board");
    expect(textOf(game, "txtMine")).toMatch(/打赢60层$/);
    game.press("btnTab2");
    await game.until(() => game.shows("RANK_PET_UI"), "the board of pets");
    expect([textOf(game, "txtMine"), game.find("btnGet")]).toEqual([
        Lang.load(RankText.MY_PET_RANK, null, Lang.load(CommonText.UNRANKED), 0),
        null,
    ]);
    // This board was open before. Coming back must not send its score again, so three calls are
    // expected below and not four.
    game.press("btnTab1");
    const br = LordProxy.instance.vo.hero.sortList[0]?.br.v ?? 0;
    // The tower's score joins two figures: 60 floors give 6,000,000, and a hundredth of the
    // strongest hero's strength is added to rank lords on the same floor. Without a hero that part
    // is 0.
    expect(submit.mock.calls.map(([index, score, , , extra]) => [index, score, extra?.length ?? null])).toEqual([
        [0, HeroProxy.instance.brTen.v, 6],
        [6, 6_000_000 + Math.floor(br / 100), 7],
        [7, 0, null],
    ]);

    // One minute before noon the box answers with the hour of the reward. At twelve sharp it
    // opens.
    clock(11, 59);
    expect(answer(game, "btnGet")).toBe(Lang.load(CommonText.RANK_REWARD_HOUR));
    clock(12);
    press(game, "btnGet");
    passRewards(game);
    expect([MarkProxy.instance.isFinish(Counter.HELL_RANK_REWARD), game.find("imgDot")]).toEqual([true, null]);
    // The second press on the same day gives nothing, and the box stays drawn open until the day
    // changes.
    press(game, "btnGet");
    expect(game.shows("REWARD_GET_UI")).toBe(false);
    const box = () => (game.find("btnGet") as Image).source;
    expect(box()).toBe("IMG_BOX_OPEN_png");
    nextDay();
    game.run(500);
    expect(box()).toBe("IMG_BOX_CLOSE_png");

    press(game, "btnReward");
    expect(items(game, RankRewardItem)[3].txtRank.text).toBe("第4-10名");
    tapMask(game);
    game.run(500);
    press(game, "btnClose");
    game.tap("btnRank");
    game.run(10_000);
    // The window stays shut because the boards are resting. A precision of -1 accepts a difference
    // of less than 5, so the time left may lie between 15 and 25.
    expect([game.shows("RANK_UI"), Math.round(TimeProxy.instance.rank.leftTime)]).toEqual([false, expect.closeTo(20, -1)]);
    submit.mockRestore();
});

// Ten million is still written out, and one more is shortened to 1000万. A 1 in fourth place
// matches no name, so the rows fall back to Loser or a question mark. The tower's row takes its 30
// floors from the extra data, not from the score of 5, and missing extra data counts as strength
// 0.
test.each([
    { item: RankBrItem, score: 10_000_000, extra: ["刘备", 9, 70, 601], shows: ["刘备", "70(关羽)", "10000000"] },
    { item: RankBrItem, score: 10_000_001, extra: ["刘备", 9, 70, 601], shows: ["刘备", "70(关羽)", "1000万"] },
    { item: RankBrItem, score: 5, extra: ["刘备", 9, 70, 1], shows: ["Loser", "70(Loser)", "5"] },
    { item: RankHellItem, score: 5, extra: ["刘备", 9, 70, 1, 30], shows: ["？", "70(？)", "30层"] },
    { item: RankPetItem, score: 5, extra: null, shows: ["Loser", "0(Loser)", "5"] },
])("a place with $extra and $score is $shows", ({ item, score, extra, shows }) => {
    const view = new item();
    view.data = new RankData(4, { value: 1, score, extra: JSON.stringify(extra) });
    expect([view.txtName.text, view.txtBr.text, view.txtScore.text]).toEqual(shows);
});
