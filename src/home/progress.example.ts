/*
 * Fills the shared proxies with sample progress and then opens one window by name, so that each
 * exported entry is a function that shows a single window with something in it. The work runs in
 * the callback given to AssetDict.checkGroup for the home group: the state is set first, then a
 * WindowSet opens the window, and last an optional follow-up runs after a delay. Because the
 * proxies are shared instances, the window has to be opened after the values are written.
 */
import type { Container } from "pixi.js";
import { Counter } from "../config/ids/Counter";
import { Good } from "../config/ids/Good";
import { ConstData } from "../core/ConstData";
import { Layers } from "../core/Layers";
import { AssetDict } from "../core/load/AssetDict";
import { ActivityProxy } from "../model/activity/ActivityProxy";
import { GoodProxy } from "../model/good/GoodProxy";
import { MarkProxy } from "../model/mark/MarkProxy";
import { IndentProxy } from "../model/pay/IndentProxy";
import { VipProxy } from "../model/pay/VipProxy";
import { DailyBoxProxy } from "../model/task/DailyBoxProxy";
import { DailyProxy } from "../model/task/DailyProxy";
import { HonorProxy } from "../model/task/HonorProxy";
import { SevenProxy } from "../model/task/SevenProxy";
import { ConsultProxy } from "../model/town/ConsultProxy";
import { HellProxy } from "../model/unlock/HellProxy";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { WindowSet } from "./WindowSet";

/** A lord after a few weeks, with something to claim everywhere, before one of his windows. */
const open = (name: string, args: unknown[] | null = null, then = (): void => {}): void =>
    AssetDict.checkGroup(ConstData.GROUP_HOME, async () => {
        // Comes before the other steps, which write their values on top of the newly started
        // store.
        StoreProxy.instance.startNew();
        HellProxy.instance.cur.setv(38);
        StoreProxy.instance.store.curPay.setv(648);
        MarkProxy.instance.addValue(Counter.SEVEN_DAYS_SECONDS, 200_000);
        ConsultProxy.instance.list.forEach(({ baseInfo, status, roleInfo }, i) => {
            // Entries 0, 3, 6 and so on take the other branch and count as done; the rest receive
            // 7 tokens times their index, so entry 1 gets 7 and entry 2 gets 14.
            if (i % 3) GoodProxy.instance.addItem(baseInfo.token.id, 7 * i, false);
            else {
                status.setv(1);
                // Raised by hand together with the status, so that the number for this main
                // attribute agrees with the entries marked here.
                ConsultProxy.instance.numList[roleInfo.mainAtt]++;
            }
        });
        HonorProxy.instance.list.forEach(({ amount, baseInfo }, i) => {
            // Every fourth entry, from the first on, reaches its full total; the others stop at a
            // third rounded down, so a total of 10 gives 3.
            amount.setv(i % 4 ? Math.floor(baseInfo.total / 3) : baseInfo.total);
        });
        SevenProxy.instance.list.forEach(({ amount, baseInfo, status }, i) => {
            amount.setv(i % 3 ? Math.floor(baseInfo.total / 3) : baseInfo.total);
            // Entry 3 is also one of those with a full amount, so full entries appear both with
            // status 1 and with status 0.
            status.setv(i === 3 ? 1 : 0);
        });
        DailyProxy.instance.list.forEach(({ baseInfo }, i) => {
            if (i % 5) DailyProxy.instance.addProcss(baseInfo.id, 2);
        });
        DailyBoxProxy.instance.list[0].status.setv(1);
        VipProxy.instance.addExp(4000);
        for (const { status } of [UnlockProxy.instance.list[0], VipProxy.instance.list[0]]) status.setv(1);
        IndentProxy.instance.fresh.setBuy(201);
        const { pay, party, roulette, grid } = ActivityProxy.instance;
        // The roulette list needs at least six entries, because reading the status of a missing
        // one would throw; slice just yields fewer when the grid is short.
        for (const { status } of [pay.list[0], roulette.list[2], roulette.list[5], ...grid.list.slice(0, 5)]) status.setv(1);
        for (let day = 0; day < 3; day++) party.setBuy(401);
        party.list[0].setDayGet(1);
        GoodProxy.instance.addItem(Good.INGOT, 1200, false);
        const windows = new WindowSet();
        await windows.open(name, args);
        // The wait of 1.5 seconds starts only once the opening has been awaited, so a follow-up
        // such as press can look for the parts of the window.
        setTimeout(then, 1500);
    });

const press = (name: string): void => {
    // Searches depth first, the node itself before its children; once a child has given a match,
    // the remaining ones are not searched.
    const find = (node: Container): Container | null =>
        node.label === name ? node : node.children.reduce<Container | null>((found, child) => found ?? find(child), null);
    // Does nothing when no node carries the label. The event holds only currentTarget, so a
    // listener that reads another field of it gets undefined.
    find(Layers.popLayer)?.emit("pointertap", { currentTarget: find(Layers.popLayer) } as never);
};

export default {
    CONSULT_UI: () => open("ConsultPanel"),
    COLLECT_UI: () => open("ConsultPanel", null, () => press("btnBox")),
    HONOR_UI: () => open("HonorPanel"),
    UNLOCK_UI: () => open("UnlockPanel"),
    DAILY_UI: () => open("WorkPanel", [0]),
    VIP_UI: () => open("WorkPanel", [1]),
    SEVEN_UI: () => open("SevenPanel"),
    PAY_FIRST_UI: () => open("PayFirstPanel"),
    PAY_FRESH_UI: () => open("PayFreshPanel"),
    // The info is looked up when the entry is called, before open has started the new store.
    PAY_TIMEBOX_UI: () => open("PayTimeboxPanel", [IndentProxy.instance.getInfo(307)]),
    ACTIVITY_PARTY_UI: () => open("ActivityPartyPanel"),
    ACTIVITY_HELL_GROW_UI: () => open("HellGrowPanel"),
    ROULETTE_UI: () => open("RoulettePanel"),
    GRID_BOX_UI: () => open("GridBoxPanel"),
};
