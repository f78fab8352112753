import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { GoodProxy } from "../model/good/GoodProxy";
import { HeroProxy } from "../model/hero/HeroProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { DivineTokenProxy } from "../model/town/DivineTokenProxy";
import { HellProxy } from "../model/unlock/HellProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { ShopMoneyPanel } from "./asset/ShopMoneyPanel";
import { DivineChoosePanel } from "./divine/DivineChoosePanel";
import { DivineChouHandler } from "./divine/DivineChouHandler";
import { DivineResultItem } from "./divine/DivineResultItem";
import { DivineResultPanel } from "./divine/DivineResultPanel";
import { ShopAmountPanel } from "./shop/ShopAmountPanel";
import { FeelAddPanel } from "./street/FeelAddPanel";
import { MarketPanel } from "./street/MarketPanel";
import { NpcFuncPanel } from "./street/NpcFuncPanel";
import { TavernPanel } from "./street/TavernPanel";

function begin(): void {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(45);
    for (const [id, amount] of [
        [1000, 128_000],
        [1001, 8820],
        [1010, 460],
        [1710, 12],
        [1111, 7],
        [1112, 1],
    ])
        GoodProxy.instance.addItem(id, amount, false);
    LordProxy.instance.vo.npc.getVO(102)?.value.setv(620);
    LordProxy.instance.vo.npc.getVO(200)?.value.setv(1200);
    HeroProxy.instance.addEmploy(413, 1);
}

const visit = (tavern: boolean, npcID: number): void => {
    begin();
    new NpcFuncPanel(tavern).initilize(LordProxy.instance.vo.npc.getVO(npcID)!);
};

export default {
    TAVERN_UI: () => {
        begin();
        new TavernPanel().show();
    },
    MARKET_UI: () => {
        begin();
        HellProxy.instance.cur.setv(20);
        new MarketPanel().show();
    },
    DIVINE_UI: () => visit(true, 102),
    SHOP_PACK_UI: () => visit(false, 200),
    FEEL_ADD_UI: () => {
        visit(true, 102);
        new FeelAddPanel().initilize(LordProxy.instance.vo.npc.getVO(102)!);
    },
    SHOP_AMOUNT_UI: () => {
        begin();
        const [good, price] = [1408, 1000].map(id => GoodProxy.instance.getInfo(id)!);
        new ShopAmountPanel(() => {}, null).initilize(good, price, 400);
    },
    SHOP_MONEY_UI: () => {
        begin();
        new ShopMoneyPanel().show();
    },
    DIVINE_CHOOSE_UI: () => {
        begin();
        new DivineChoosePanel({ confirmChoose: () => {} }).show();
    },
    DIVINE_RESULT_UI: () => {
        begin();
        DivineResultItem.isToken = false;
        AssetDict.checkGroup(ConstData.GROUP_NPC, () => new DivineResultPanel().showMulti(new DivineChouHandler().handleTen()));
    },
    DIVINE_RESULT_ITEM0: () => {
        begin();
        const [entry] = DivineTokenProxy.instance.curList;
        AssetDict.checkGroup(ConstData.GROUP_NPC, () => new DivineResultPanel().showGua(new DivineChouHandler().createGua(entry)));
    },
};
