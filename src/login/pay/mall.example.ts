/*
 * Opens the mall on a chosen tab with its data filled in by hand. Every entry runs through `open`,
 * which waits twice: once the home group is loaded it starts a new store and sets areas, cards and
 * payments, and once the panel's own group is loaded it shows the panel and presses the tab. The
 * data is set before the panel is built, so the panel finds it in place.
 */
import { Counter } from "../../config/ids/Counter";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { MallDaypayProxy } from "../../model/pay/MallDaypayProxy";
import { MallGrowProxy } from "../../model/pay/MallGrowProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { MallPanel } from "./MallPanel";
import type { MallUI } from "./MallUI";

/** A lord who has won some areas, paid today and owns the cards, before a tab of the mall. */
const open = (tab: 0 | 1 | 2 | 3 | 4, owned = 1): void =>
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
        const { store } = StoreProxy.instance;
        StoreProxy.instance.startNew();
        // Areas 1 to 3 get status 1, area 4 and those after it get 0.
        for (const { status, baseInfo } of MissionProxy.instance.list) status.setv(baseInfo.areaID <= 3 ? 1 : 0);
        for (const cell of [store.monthValue, store.growValue]) cell.setv(owned);
        store.subMonth = TimeProxy.instance.cur.stamp + 1e9;
        MarkProxy.instance.addValue(Counter.PAID, 30);
        IndentProxy.instance.cheap.setBuy(101);
        MallDaypayProxy.instance.list[0].status.setv(1);
        MallGrowProxy.instance.list[0].status.setv(owned);
        AssetDict.checkGroup(MallPanel.group, () => {
            const mall = new MallPanel();
            mall.show();
            // The tab is switched through the button's own event. The event object is null, so a
            // listener on these buttons must not read it.
            (mall.UI as MallUI)[`btnTab${tab}`].emit("pointerdown", null as never);
        });
    });

export default {
    MALL_UI: () => open(0),
    // With `owned` at 0, the month and grow cells and the first row of the grow list all hold 0.
    MALL_CARD_UI: () => open(0, 0),
    MALL_GROW_UI: () => open(1),
    MALL_LIMIT_UI: () => open(2),
    MALL_DAYPAY_UI: () => open(3),
    MALL_PAY_UI: () => open(4),
};
