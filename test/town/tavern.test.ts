/*
 * Buys a dish until its daily limit is reached and then looks at another day's menu. The helpers
 * look the first row up again for each use, so they follow whichever tab is open. Silver is given
 * beyond what the limit allows, which makes the stock, and not the purse, end the sales.
 */
import { expect, test } from "vitest";
import { CommonText } from "../../src/config/CommonText";
import { Good } from "../../src/config/ids/Good";
import { Lang } from "../../src/config/Lang";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { TownText } from "../../src/town/TownText";
import { TavernBuyItem } from "../../src/town/tavern/TavernBuyItem";
import { UiText } from "../../src/ui/UiText";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { items, press, tapIn } from "../worlds/window";
import { settleIn, visit } from "./visits";

const game = townForAll(90);

const offer = (): TavernBuyItem => items(game, TavernBuyItem)[0];
const buy = (): void => tapIn(game, offer().btnBuy, 3000);

test("the dishes of the day are sold until there are none left, those of other days are only shown", async () => {
    await settleIn(game, 90);
    await visit(game, 100);
    const { week } = TimeProxy.instance.cur;
    const { limitNum, price, reward } = offer().data.baseInfo;
    // Without silver nothing is bought and the page stays open.
    buy();
    expect([game.shows("TAVERN_BUY_UI"), own(reward.id)]).toEqual([true, 0]);
    GoodProxy.instance.addItem(Good.TAX_SILVER, price.amount * (limitNum + 5), false);
    const before = own(reward.id);
    // One tap more than the limit: the last must change neither the goods nor the silver, so the
    // price of five dishes is left.
    for (let i = 0; i < limitNum + 1; i++) buy();
    expect([own(reward.id) - before, own(Good.TAX_SILVER)]).toEqual([limitNum * reward.amount, 5 * price.amount]);
    expect([offer().btnBuy.text, offer().txtLimit.text]).toEqual([
        Lang.load(CommonText.SOLD_OUT),
        `${Lang.load(UiText.LEFT)}0/${limitNum}`,
    ]);

    // Days run from 0 to 6, so after 6 comes (6 + 1) % 7 = 0.
    press(game, `btnTab${(week + 1) % 7}`);
    const tomorrow = offer().data.baseInfo;
    buy();
    expect([offer().btnBuy.text, own(Good.TAX_SILVER)]).toEqual([Lang.load(TownText.NOT_FOR_SALE_YET), 5 * price.amount]);
    expect(tomorrow.week).toBe((week + 1) % 7);
    // Leaving for the favours and coming back opens the menu at today's tab again, not at the one
    // looked at last.
    press(game, "btnFeel");
    press(game, "btnFunc");
    expect(offer().data.baseInfo.week).toBe(week);
});
