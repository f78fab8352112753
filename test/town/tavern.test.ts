import { afterAll, beforeAll, expect, test } from "vitest";
import { Lang } from "../../src/config/Lang";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { TavernBuyItem } from "../../src/town/tavern/TavernBuyItem";
import { openTown } from "../home/town";
import { items, tapIn } from "../home/window";
import type { Game } from "../play";
import { own, press, settleIn, visit } from "./visits";

const SILVER = 1713;
let game: Game;

beforeAll(async () => {
    game = await openTown(90);
});
afterAll(() => game.close());

const offer = (): TavernBuyItem => items(game, TavernBuyItem)[0];
const buy = (): void => tapIn(game, offer().btnBuy, 3000);

test("the dishes of the day are sold until there are none left, those of other days are only shown", async () => {
    await settleIn(game, 90);
    await visit(game, 100);
    const { week } = TimeProxy.instance.cur;
    const { limitNum, price, reward } = offer().data.baseInfo;
    buy();
    expect([game.shows("TAVERN_BUY_UI"), own(reward.id)]).toEqual([true, 0]);
    GoodProxy.instance.addItem(SILVER, price.amount * (limitNum + 5), false);
    const before = own(reward.id);
    for (let i = 0; i < limitNum + 1; i++) buy();
    expect([own(reward.id) - before, own(SILVER)]).toEqual([limitNum * reward.amount, 5 * price.amount]);
    expect([offer().btnBuy.text, offer().txtLimit.text]).toEqual([Lang.load(276), `${Lang.load(274)}0/${limitNum}`]);

    press(game, `btnTab${(week + 1) % 7}`);
    const tomorrow = offer().data.baseInfo;
    buy();
    expect([offer().btnBuy.text, own(SILVER)]).toEqual([Lang.load(627), 5 * price.amount]);
    expect(tomorrow.week).toBe((week + 1) % 7);
    press(game, "btnFeel");
    press(game, "btnFunc");
    expect(offer().data.baseInfo.week).toBe(week);
});
