/*
 * Fills the arena with fixed data so that its screens can be looked at one by one. arena() wraps a
 * callback into a function that sets up the proxies, jumps to the scene and then opens the window;
 * the exports pair such functions with layout names.
 */
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { snum } from "../../core/snum";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdProxy } from "../../model/bird/BirdProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { RankData } from "../../net/req/rank/RankData";
import { keepBirds } from "../../town/bird/bird.example";
import { BirdPkBagPanel } from "./BirdPkBagPanel";
import { BirdPkRewardPanel } from "./BirdPkRewardPanel";
import { BirdPkSearchPanel } from "./BirdPkSearchPanel";

const NAMES = ["南宫破军大将", "阿斗不哭", "白马银枪", "卖草鞋的", "夜观天象"];

/**
 * For i = 2 this gives value 102, score 1970, the third name, a win rate of 84, segment 5 and the
 * sixth bird. The order inside extra is the one BirdPkSearchUI unpacks, and the remainder by 9
 * expects nine birds in sortList.
 */
const entry = (i: number): RankData =>
    new RankData(i, {
        value: 100 + i,
        score: 2150 - 90 * i,
        extra: JSON.stringify([NAMES[i % 5], 92 - 4 * i, 6 - Math.floor(i / 2), BirdProxy.instance.sortList[(i + 3) % 9].saveData]),
    });

/** The arena in the middle of a month, in the afternoon. */
const arena = (open: () => void) => async (): Promise<void> => {
    keepBirds();
    const { score, segment, rankNum, battleNum, winNum } = BirdPkProxy.instance;
    for (const [cell, value] of [
        [score, 1384],
        [segment, 3],
        [rankNum, 12],
        [battleNum, 41],
        [winNum, 23],
    ] as const)
        cell.setv(value);
    TimeProxy.instance.cur.stamp = new Date(2030, 0, 5, 15).getTime();
    BirdPkProxy.instance.banList = [new snum(2), new snum(5)];
    BirdPkProxy.instance.rankList = Array.from({ length: 10 }, (_, i) => entry(i + 1));
    // The search panel is opened here without a search, so battleBird has to be settled
    // beforehand.
    BirdPkProxy.instance.checkBattleBird();
    await SceneManager.instance.jump(SceneID.BIRD_PK);
    open();
};

export default {
    BIRDPK_UI: arena(() => {}),
    BIRDPK_REWARD_UI: arena(() => new BirdPkRewardPanel().show()),
    BIRDPK_BAG_UI: arena(() => new BirdPkBagPanel().show()),
    BIRDPK_SEARCH_UI: arena(() => new BirdPkSearchPanel({ startBattle: () => {} }).initilize(entry(2))),
};
