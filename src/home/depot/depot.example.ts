/*
 * Sets up the depot's pages with sample data so that each can be shown alone. Every entry calls
 * open with a tab, and some add a kind of good to select or a button to press. Once the home
 * assets are loaded, a new store is started and the bag filled; then the panel is shown, switched
 * to the tab and given a good.
 */
import { EquipInforVO } from "../../config/goods/EquipInforVO";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import type { Touched } from "../../core/PanelEvent";
import { EquipProxy } from "../../model/equip/EquipProxy";
import type { EquipVO } from "../../model/equip/EquipVO";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import type { GoodVO } from "../../model/good/GoodVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { DepotPanel } from "./DepotPanel";
import type { DepotUI } from "./DepotUI";

/** The bag of a lord after a few weeks, opened on a tab with one of its things selected. */
const open = (tab: number, funcType = 0, button: Touched<DepotUI> | null = null): void =>
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
        StoreProxy.instance.startNew();
        LordProxy.instance.vo.level.setv(50);
        // The position in the table decides what is added, so each run gives the same bag.
        // Equipment is taken from every ninth row; a good at position 7 comes 345 times, as 7 % 5
        // = 2.
        GoodProxy.instance.configs.forEach((row, i) => {
            if (row instanceof EquipInforVO) {
                if (i % 9 === 0) EquipProxy.instance.list.push(GoodUtils.createEquip(row, 1 + (i % 5)));
            } else GoodProxy.instance.addItem(row.id, [1, 12, 345, 6, 123_456][i % 5], false);
        });
        const panel = new DepotPanel();
        panel.show();
        panel.UI[`btnTab${tab as 0}`].emit("pointerdown" as never);
        // Tabs count from 0 and labels from 1, so tab 3 reads label 4; tab 4 has the equipment,
        // which is kept in a list of its own.
        const list: GoodVO[] = tab === 4 ? EquipProxy.instance.list : GoodProxy.instance.getLabel(tab + 1);
        // A funcType of 0 accepts the first good of the list. The list must hold a match, since
        // the result is used unchecked.
        const good = list.find(({ baseInfo }) => !funcType || baseInfo.funcType === funcType)!;
        // Gives the selected piece refined values to show. This also keeps it out of the pieces
        // that can be dismantled in bulk.
        if (tab === 4) (good as EquipVO).refineArr.push(...(good as EquipVO).baseArr);
        panel.UI.showGood(good);
        // Calls the panel directly, as if the button had been touched, which opens the page that
        // belongs to it.
        if (button) panel.onPanel({ nameType: button, data: null });
    });

export default {
    DEPOT_UI: () => open(4),
    DEPOT_ITEM: () => open(3),
    DEPOT_AMOUNT_UI: () => open(3, 0, "btnResolve0"),
    DEPOT_ONE_HERO_UI: () => open(0, 1, "btnUse"),
    EQUIP_RESOLVE_UI: () => open(4, 0, "btnResolve1"),
    TOKEN_RESOLVE_UI: () => open(3, 0, "btnResolve1"),
};
