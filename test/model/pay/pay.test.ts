/*
 * Checks what hangs on payment: VIP levels, newcomer offers, time boxes and gifts for money paid.
 * The model runs on the tables of world(3) with a new game started on top of them. Time passes by
 * calls of addSecond or by loading a section, so the tests do not depend on a real clock.
 */
import { beforeEach, expect, test } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { Privilege } from "../../../src/config/ids/Privilege";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { IndentProxy } from "../../../src/model/pay/IndentProxy";
import { MallDaypayProxy } from "../../../src/model/pay/MallDaypayProxy";
import { VipProxy } from "../../../src/model/pay/VipProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

let said: string[];

beforeEach(async () => {
    ({ said } = await startModel({ tables: world(3) }));
    StoreProxy.instance.startNew();
});

test.each([
    { exp: 99, level: 0, param: 0 },
    { exp: 100, level: 1, param: 1 },
    { exp: 320, level: 3, param: 2 },
    { exp: 9999, level: 5, param: 2 },
])("$exp VIP experience are level $level", ({ exp, level, param }) => {
    const vip = VipProxy.instance;
    vip.addExp(exp);
    expect([vip.level.v, vip.getParam(Privilege.DIVINE_OFFERS), vip.getParam(999 as Privilege)]).toEqual([level, param, 0]);
    // The rewards of all levels reached wait to be claimed, also those jumped over. With 320
    // experience three are open, while the message names just level 3.
    expect(vip.list.filter(one => one.canGet)).toHaveLength(level);
    expect(said).toEqual(level ? [`topText:贵族${level}级`] : []);
});

test("newcomer offers last three days of play or until all are bought", () => {
    const { instance } = IndentProxy;
    HellProxy.instance.cur.setv(2);
    instance.checkInHome();
    instance.addSecond();
    // Three days are 259,200 seconds, and one of them has been spent.
    expect([instance.fresh.isActive, instance.fresh.leftTime]).toEqual([true, 259_199]);
    instance.fresh.setBuy(10);
    instance.checkInHome();
    expect([instance.fresh.isActive, instance.saveData.fresh]).toEqual([false, [1, "10&1"]]);
    // The full 259,200 seconds are used up with nothing bought, so the offers end by timeout and
    // checkInHome must not open them again.
    instance.loadData = { fresh: [259_200, ""] };
    instance.checkInHome();
    expect([instance.fresh.isActive, instance.fresh.isTimeout]).toEqual([false, true]);
});

test("time boxes follow each other with a pause, bought or not, from the first gift on", () => {
    const { timebox } = IndentProxy.instance;
    HellProxy.instance.cur.setv(2);
    timebox.checkActive();
    expect(timebox.isActive).toBe(false);
    MarkProxy.instance.addValue(Counter.FIRST_PAY_GIFT);
    timebox.checkActive();
    expect([timebox.isActive, timebox.saveData]).toEqual([true, "0&1800"]);
    // After its 1800 seconds the first box makes way for the second, which is saved with its 3600
    // but begins in cooldown.
    for (let i = 0; i < 1800; i++) IndentProxy.instance.addSecond();
    expect([timebox.saveData, timebox.isCooldown]).toEqual(["1&3600", true]);
    // A second in the cooldown is not taken from the time of the coming box.
    IndentProxy.instance.addSecond();
    expect(timebox.keepTime).toBe(3600);
    // paid when its time was already up
    timebox.setBuy(11);
    expect(timebox.saveData).toBe("1&3600");
    // Buying the second box ends the row here, so no current box is left.
    timebox.setBuy(12);
    expect([timebox.isActive, timebox.curInfo]).toEqual([false, null]);
});

test("a gift for money paid opens exactly at its amount", () => {
    // With 20 paid, the first two gifts open and the third stays shut.
    MarkProxy.instance.addValue(Counter.PAID, 20);
    expect(MallDaypayProxy.instance.list.map(gift => gift.canGet)).toEqual([true, true, false]);
});
