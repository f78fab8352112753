/*
 * Opens single town panels with a prepared game state, one scene per key. Each scene first runs
 * `begin`, directly or through `visit`, so that it does not depend on what an earlier scene left
 * behind in the store. After that it adjusts single values if needed and shows its panel.
 */
import { Hero } from "../config/ids/Hero";
import { Npc } from "../config/ids/Npc";
import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { GoodProxy } from "../model/good/GoodProxy";
import { HeroProxy } from "../model/hero/HeroProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { DivineChouHandler } from "../model/town/DivineChouHandler";
import { DivineTokenProxy } from "../model/town/DivineTokenProxy";
import { HellProxy } from "../model/unlock/HellProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { EnergyAddPanel } from "./asset/EnergyAddPanel";
import { GoldAddPanel } from "./asset/GoldAddPanel";
import { ShopMoneyPanel } from "./asset/ShopMoneyPanel";
import { DivineChoosePanel } from "./divine/DivineChoosePanel";
import { DivineResultItem } from "./divine/DivineResultItem";
import { DivineResultPanel } from "./divine/DivineResultPanel";
import { ShopAmountPanel } from "./shop/ShopAmountPanel";
import { FeelAddPanel } from "./street/FeelAddPanel";
import { MarketPanel } from "./street/MarketPanel";
import { NpcFuncPanel } from "./street/NpcFuncPanel";
import { TavernPanel } from "./street/TavernPanel";

function begin(): void {
    // Comes first, as the amounts below are meant to go into the new game.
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
    // Without a record for this NPC the optional chaining skips the line, and the scene starts
    // without the value.
    LordProxy.instance.vo.npc.getVO(Npc.DIVINER)?.value.setv(620);
    LordProxy.instance.vo.npc.getVO(Npc.SHOP)?.value.setv(1200);
    HeroProxy.instance.addEmploy(Hero.FIRST, 1);
}

/**
 * Opens an NPC's panel on a state that is already prepared, so callers need no `begin` of their
 * own.
 */
const visit = (tavern: boolean, npcID: Npc): void => {
    begin();
    new NpcFuncPanel(tavern).initilize(LordProxy.instance.vo.npc.row(npcID));
};

export default {
    ENERGY_ADD_UI: () => {
        begin();
        // Set after `begin`, so that the panel opens with 12 energy in the new game.
        LordProxy.instance.curEnergy.setv(12);
        new EnergyAddPanel().show();
    },
    GOLD_ADD_UI: () => {
        begin();
        new GoldAddPanel().show();
    },
    TAVERN_UI: () => {
        begin();
        new TavernPanel().show();
    },
    MARKET_UI: () => {
        begin();
        // Replaces the 45 that `begin` has just set, for this scene only.
        HellProxy.instance.cur.setv(20);
        new MarketPanel().show();
    },
    DIVINE_UI: () => visit(true, Npc.DIVINER),
    SHOP_PACK_UI: () => visit(false, Npc.SHOP),
    FEEL_ADD_UI: () => {
        // Prepares the state and opens the diviner's panel first; the second panel then follows
        // with the same NPC's row and a callback that does nothing.
        visit(true, Npc.DIVINER);
        new FeelAddPanel(() => {}).initilize(LordProxy.instance.vo.npc.row(Npc.DIVINER));
    },
    SHOP_AMOUNT_UI: () => {
        begin();
        // The order of the ids decides the roles: 1408 becomes the good and 1000 the price.
        const [good, price] = [1408, 1000].map(id => GoodProxy.instance.row(id));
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
        // A static flag outlives the panel, so it is set here rather than left as another scene
        // had it.
        DivineResultItem.isToken = false;
        // The ten draws and the panel are made inside the callback, not before the asset group has
        // been checked.
        AssetDict.checkGroup(ConstData.GROUP_NPC, () => new DivineResultPanel().showMulti(new DivineChouHandler().handleTen()));
    },
    DIVINE_RESULT_ITEM0: () => {
        begin();
        // Takes the first entry of the current list, read after `begin` has started the new game.
        const [entry] = DivineTokenProxy.instance.curList;
        AssetDict.checkGroup(ConstData.GROUP_NPC, () => new DivineResultPanel().showGua(new DivineChouHandler().createGua(entry)));
    },
};
