/*
 * Plays one lord's life in his guild: donating, learning skills, shopping, collecting task rewards
 * and looking at who stands on the ground. One game is opened and one guild founded for all the
 * tests. Before each test the lord begins again with fixed goods, the guild is checked with the
 * server proxy and its scene is entered, so a test starts from the open guild window. The tests
 * then tap through the windows and compare the proxies' numbers with the texts shown.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { Lang } from "../../../src/config/Lang";
import { UnionInforVO } from "../../../src/config/union/UnionInforVO";
import { SceneID } from "../../../src/core/scene/SceneID";
import { Label } from "../../../src/engine/Label";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { UnionMemberData } from "../../../src/model/union/UnionMemberData";
import { UnionProxy } from "../../../src/model/union/UnionProxy";
import { UnionShopProxy } from "../../../src/model/union/UnionShopProxy";
import { UnionTaskProxy } from "../../../src/model/union/UnionTaskProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { UnionAttItem } from "../../../src/social/union/UnionAttItem";
import { UnionDonateItem } from "../../../src/social/union/UnionDonateItem";
import { UnionShopItem } from "../../../src/social/union/UnionShopItem";
import { UnionTaskItem } from "../../../src/social/union/UnionTaskItem";
import { UnionText } from "../../../src/social/union/UnionText";
import type { Game } from "../../play";
import { textOf } from "../../worlds/uiGame";
import { items, passRewards, press, tapIn } from "../../worlds/window";
import { begin, enterScene, found, openGame, pressFor } from "./guild";

const [GOLD, PREMIUM, MERIT, PAY] = [1000, 1001, 1017, 1022];
const HOUR = 3_600_000;
let game: Game;

beforeAll(async () => {
    game = await openGame("刘备");
    await found("桃园");
});
// The guild check comes before the scene, because the scene is entered as that guild's member. The
// goods are set afresh here, so the sums expected below do not depend on the order of the tests.
beforeEach(async () => {
    begin(60, { [GOLD]: 200_000, [PREMIUM]: 100, [PAY]: 400 });
    await UnionProxy.instance.checkEnter();
    await enterScene(game, SceneID.UNION, "UNION_UI");
});
afterAll(() => game.close());

const own = (...goods: number[]): number[] => goods.map(good => GoodProxy.instance.getNum(good));
/**
 * Reads the progress of the tasks with funcType below 4 in the order of the proxy's list. It is
 * read anew at each call, since amount changes in place.
 */
const amounts = (): number[] => UnionTaskProxy.instance.list.filter(({ baseInfo }) => baseInfo.funcType < 4).map(({ amount }) => amount.v);

test("donations turn goods into the guild's experience and the lord's merit, three times a day", async () => {
    const { configs } = UnionProxy.instance;
    // A table of just two levels puts the step to level 2 at 65 experience, within reach of three
    // gifts. The proxy is shared by the tests, so the real table goes back in at the end.
    UnionProxy.instance.configs = [configs[0], new UnionInforVO({ level: 2, exp: 65, amount: 20 })];
    await pressFor(game, "btnDonate", "UNION_DONATE_UI");
    // Makes one gift and returns the thanks. The text has to be read before btnOK, which dismisses
    // the window, and the rewards are passed so that the next gift can be tapped.
    const give = async (option: number): Promise<string | undefined> => {
        tapIn(game, items(game, UnionDonateItem)[option].btnDonate);
        await game.until(() => game.shows("CONFIRM_UI"), "the thanks");
        game.run(500);
        const thanks = textOf(game, "txtInfor");
        press(game, "btnOK");
        passRewards(game);
        return thanks;
    };
    // The gifts are awaited one after another, so the order matters: the first stays below 65, the
    // second crosses it and is thanked with the new level, and the third brings the total to 80.
    expect([await give(2), await give(1), await give(1)]).toEqual([
        Lang.load(UnionText.DONATED),
        Lang.load(UnionText.DONATED_LEVEL_UP, null, 2),
        Lang.load(UnionText.DONATED),
    ]);
    expect(own(GOLD, PREMIUM, MERIT)).toEqual([100_000, 50, 80]);
    // Experience is a running total: reaching level 2 does not take 65 off it, hence 80/65.
    expect([textOf(game, "txtLevel"), textOf(game, "txtProcess")]).toEqual(["Lv2", "80/65"]);
    // The same three gifts leave the tasks at 1, 3, 1 and 1, so not all of them count every gift.
    expect(UnionTaskProxy.instance.list.slice(0, 4).map(({ amount }) => amount.v)).toEqual([1, 3, 1, 1]);
    // A fourth gift is refused by the count, and the gold stays at 100,000.
    tapIn(game, items(game, UnionDonateItem)[0].btnDonate);
    expect([textOf(game, "txt"), own(GOLD)]).toEqual([Lang.load(UnionText.NO_DONATIONS_LEFT), [100_000]]);
    UnionProxy.instance.configs = configs;
});

test("a skill costs merit and strengthens the heroes of its kind while the lord is in the guild", async () => {
    HeroProxy.instance.addEmploy(601);
    const hero = LordProxy.instance.vo.hero.list.find(({ heroInfo }) => heroInfo.id === 601)!;
    // Thirty merit is exactly the price of the first level, so nothing is left for a second.
    GoodProxy.instance.addItem(MERIT, 30, false);
    const before = hero.attack.v;
    await pressFor(game, "btnAtt", "UNION_ATT_UI");
    // The row is looked up at each use, so the checks read what the window shows after the
    // upgrade. It must match the hero's mainAtt, or his attack would not move.
    const row = (): UnionAttItem =>
        items(game, UnionAttItem).find(({ data: { baseInfo } }) => baseInfo.mainAtt === hero.roleInfo.mainAtt && baseInfo.needLv === 20)!;
    tapIn(game, row().btnUpgrade);
    expect([row().data.level.v, ...own(MERIT)]).toEqual([1, 0]);
    const learnt = hero.attack.v;
    expect(learnt).toBeGreaterThan(before);
    tapIn(game, row().btnUpgrade);
    expect(row().data.level.v).toBe(1);
    // Out of the guild the skill stops counting at once, and the attack returns to its exact
    // former value.
    LordProxy.instance.setUnion(false);
    expect(hero.attack.v).toBe(before);
});

test("the shop sells each thing so often, and tasks of the day bring their rewards", async () => {
    await pressFor(game, "btnShop", "UNION_SHOP_UI");
    const [offer] = UnionShopProxy.instance.list;
    const { price, reward, limitNum } = offer.baseInfo;
    // The loop taps once more than the limit allows: with a limit of 3 it taps 4 times. The extra
    // tap must neither charge nor deliver.
    for (let i = 0; i <= limitNum; i++) tapIn(game, items(game, UnionShopItem)[0].btnBuy, 50);
    expect([offer.cur.v, ...own(PAY, reward.id)]).toEqual([limitNum, 400 - limitNum * price.amount, limitNum * reward.amount]);
    expect(items(game, UnionShopItem)[0].btnBuy.text).toBe(Lang.load(CommonText.SOLD_OUT));
    expect(amounts().slice(4)).toEqual([1, 3]);
    press(game, "btnClose");

    await pressFor(game, "btnTask", "UNION_TASK_UI");
    // Merit is noted before the reward is taken, since shopping and earlier steps may have left
    // some.
    const merit = own(MERIT)[0];
    tapIn(game, items(game, UnionTaskItem)[0].btnGet);
    passRewards(game);
    expect(own(MERIT)[0]).toBeGreaterThan(merit);
    expect(UnionTaskProxy.instance.list.map(({ sortIndex }) => sortIndex).slice(0, 2)).toEqual([2, 1]);
    press(game, "btnClose");
    expect(game.find("imgTipTask")).not.toBeNull();
});

test("on the ground stand the leaders and whoever came within eight hours", async () => {
    const { members } = UnionProxy.instance.data!;
    const now = TimeProxy.instance.cur.stamp;
    // Each row tests one rule: level 2 stands there even after 72 hours, level 3 only under 8
    // hours, so 7.99 passes and 8 does not. The two with null and 99,999 are fresh level 2
    // members, so only their extra can keep them away.
    const people: [name: string, level: number, hours: number, extra: unknown[] | null][] = [
        ["副团长", 2, 72, [607]],
        ["刚才", 3, 7.99, [612]],
        ["太久", 3, 8, [612]],
        ["没形象", 2, 0, null],
        ["怪形象", 2, 0, [99_999]],
        ...Array.from({ length: 11 }, (_, i): [string, number, number, unknown[]] => [`路人${i}`, 3, 1, [612]]),
    ];
    for (const [i, [nickname, level, hours, extra]] of people.entries()) {
        const member = new UnionMemberData({ uid: 900 + i, nickname, level, merit: 0, battlerate: 0, time: "2026-05-10 12:00:00" });
        // The time from the constructor is overwritten with one counted back from the game's
        // clock: 8 hours are 28,800,000 ms before now.
        members.push(Object.assign(member, { time: now - hours * HOUR, extra }));
    }
    // The scene was entered before these members existed, so it is entered again to place them.
    await enterScene(game, SceneID.UNION, "UNION_UI");
    const names = items(game, Label).map(({ text }) => text);
    // Collecting the absent names proves both sides at once: exactly these three are missing, and
    // all eleven passers-by are there.
    expect(people.map(([name]) => name).filter(name => !names.includes(name))).toEqual(["太久", "没形象", "怪形象"]);
});
