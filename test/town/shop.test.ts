/*
 * Buys in the shopkeeper's shop and in the ingot shop, and checks amounts, prices, favour and what
 * is listed. Rows are found by walking the stage and bought by tapping their own button, after
 * which the amount page opens. The tests settle in by themselves because they need lords of
 * different levels. The last one reaches the amount page another way, through a lack of energy.
 */
import type { Container } from "pixi.js";
import { expect, test } from "vitest";
import { ConfigGame } from "../../src/config/ConfigGame";
import type { GoodInforVO } from "../../src/config/goods/GoodInforVO";
import { Counter } from "../../src/config/ids/Counter";
import { Npc } from "../../src/config/ids/Npc";
import { Lang } from "../../src/config/Lang";
import type { Shop_Pack_Infor_VO } from "../../src/config/town/Shop_Pack_Infor_VO";
import { AScrollItem } from "../../src/core/panel/AScrollItem";
import type { List } from "../../src/engine/List";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import type { ShopPackItem } from "../../src/town/shop/ShopPackItem";
import { TownText } from "../../src/town/TownText";
import { tap } from "../touch";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { textOf } from "../worlds/uiGame";
import { press } from "../worlds/window";
import { settleIn, visit } from "./visits";

const [GOLD, INGOT, ENERGY] = [1000, 1001, 1002];
const game = townForAll(6);

/**
 * Hidden branches are skipped, so rows of a closed page do not count. The search stops at a row
 * and does not look inside it.
 */
const goods = <T>(node: Container = game.stage): AScrollItem<T>[] =>
    !node.visible ? [] : node instanceof AScrollItem ? [node] : node.children.flatMap(child => goods<T>(child));

function buy(item: AScrollItem): void {
    const button = (item as unknown as ShopPackItem).btnBuy;
    // Each row has a button of the same name, so the tap goes to the position of this row's
    // button, a little inside its corner.
    const { x, y } = button.toGlobal({ x: 30, y: 16 });
    tap(game.stage, x, y);
    game.run(500);
}

const total = (): string => textOf(game, "txtPrice0")!;

test("goods are bought by the amount, and whoever spends is liked", async () => {
    await settleIn(game, 6);
    await visit(game, 200);
    const shopkeeper = LordProxy.instance.vo.npc.getVO(Npc.SHOP)!;
    const { id, price } = goods<Shop_Pack_Infor_VO>()[0].data;
    // Gold for exactly eleven pieces, the amount reached below, so that one piece more is too
    // many.
    GoodProxy.instance.addItem(GOLD, 11 * price.amount, false);
    buy(goods()[0]);
    // The amount starts at 1 and cannot go below it. btnFive moves on to the next multiple of five
    // and does not simply add five: 2 becomes 5, then 10.
    const amounts = ["btnReduce", "btnAdd", "btnFive", "btnFive", "btnAdd"].map(button => {
        press(game, button, 100);
        return textOf(game, "txtChoose");
    });
    expect([amounts, total()]).toEqual([["1", "2", "5", "10", "11"], String(11 * price.amount)]);
    // Twelve pieces cost more than the lord has, so the purchase must stop before the question
    // that confirms it.
    press(game, "btnAdd");
    game.press("btnOK");
    game.release("btnOK");
    expect(game.shows("PROMPT_UI")).toBe(false);
    press(game, "btnReduce");
    // The first btnOK accepts the amount, the second answers the question. The favour then grows
    // by the gold spent.
    press(game, "btnOK");
    press(game, "btnOK", 3000);
    expect([own(id), own(GOLD), shopkeeper.value.v]).toEqual([11, 0, 11 * price.amount]);
    expect(game.shows("SHOP_AMOUNT_UI")).toBe(false);
    expect(textOf(game, "txtFeel")).toBe(Lang.load(TownText.NPC_FAVOUR, null, shopkeeper.baseInfo.name, shopkeeper.value.v));
});

test("the amount stays between 1 and 99", async () => {
    await settleIn(game, 6);
    await visit(game, 200);
    buy(goods()[0]);
    // Steps of five would reach 125 after 25 taps, well past the limit, so both btnFive and the
    // following btnAdd have to stop at 99.
    for (let i = 0; i < 25; i++) press(game, "btnFive", 20);
    press(game, "btnAdd");
    expect(textOf(game, "txtChoose")).toBe("99");
});

test("more lies under the counter for friends", async () => {
    await settleIn(game, 6);
    const { npc } = LordProxy.instance.vo;
    const rows = ConfigGame.instance.dict.shop_pack;
    // Counts the data behind the list, as the number of rows on the stage need not match it.
    const listed = (): number => (goods()[0].parent as List<Shop_Pack_Infor_VO>).dataProvider.length;
    await visit(game, 200);
    expect(listed()).toBe(rows.filter(row => !row.isLock).length);
    npc.getVO(Npc.SHOP)!.value.setv(1e6);
    // Going to the favours and back builds the shop again, and the goods locked until now are
    // listed with the new favour.
    press(game, "btnFeel");
    press(game, "btnFunc");
    expect(listed()).toBe(rows.length);
});

test("the ingot shop sells by tabs and takes ingots", async () => {
    await settleIn(game, 40);
    GoodProxy.instance.addItem(INGOT, 1000, false);
    if (!game.hit("btnShop")) {
        game.drag("scroller", -300, 0);
        await Promise.resolve();
        game.run(1000);
    }
    game.tap("btnShop");
    await game.until(() => game.shows("SHOP_MONEY_UI"), "the ingot shop");
    game.run(500);
    // The distinct labels of the visible rows: a single one means that the tab shows no goods of
    // another.
    const labels = (): number[] => [...new Set(goods<GoodInforVO>().map(item => item.data.label))];
    expect(labels()).toEqual([1]);
    game.press("btnTab1");
    game.run(100);
    expect(labels()).toEqual([2]);
    const item = goods<GoodInforVO>().find(({ data }) => data.id !== ENERGY)!;
    const { id, shopPrice } = item.data;
    buy(item);
    // Raises the amount from 1 to 2, hence twice the price below.
    press(game, "btnAdd");
    press(game, "btnOK");
    press(game, "btnOK");
    expect([own(id), own(INGOT), textOf(game, "txtMoney")]).toEqual([2, 1000 - 2 * shopPrice, String(1000 - 2 * shopPrice)]);
});

test("a lord whose refills are used up is offered the energy that he lacks", async () => {
    await settleIn(game, 6);
    // Both ways to refill are counted as used, which leaves buying energy as the way on.
    for (const id of [Counter.FREE_ENERGY, Counter.ENERGY_PURCHASES]) MarkProxy.instance.addValue(id, 99);
    LordProxy.instance.curEnergy.setv(4);
    // Asking is enough to bring up the offer: the answer is false at once and the page follows.
    // Having 4 of 6, the lord is offered the missing 2.
    expect(LordProxy.instance.hasEnergy(6)).toBe(false);
    game.run(200);
    expect(textOf(game, "txtChoose")).toBe("2");
});
