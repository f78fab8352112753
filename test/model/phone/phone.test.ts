/*
 * Checks the apps of the phone: signing in, the gifts of seven days, and the numbers that can be
 * dialled. Each test starts from a new game on the tables of world(3), with the clock's record set
 * to noon on 30 April 2030. Days pass by calls of dailyRefresh, and the effects of a call are read
 * from the messages in said.
 */
import { beforeEach, expect, test } from "vitest";
import { Feature } from "../../../src/config/ids/Feature";
import { PhoneProxy } from "../../../src/model/phone/PhoneProxy";
import { UnlockProxy } from "../../../src/model/unlock/UnlockProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

let said: string[];

beforeEach(async () => {
    ({ said } = await startModel({ tables: world(3) }));
    StoreProxy.instance.startNew();
    // Months count from 0, so 3 is April. Its 30 days decide when a month is signed in whole.
    TimeProxy.instance.record.stamp = new Date(2030, 3, 30, 12).getTime();
});

const phone = () => PhoneProxy.instance;

test.each([
    { signed: 2, taken: 0, whole: false, waits: false },
    { signed: 3, taken: 0, whole: false, waits: true },
    { signed: 10, taken: 2, whole: false, waits: false },
    { signed: 29, taken: 4, whole: false, waits: false },
    { signed: 30, taken: 4, whole: true, waits: true },
    { signed: 30, taken: 5, whole: true, waits: false },
])("in April $signed signed days with $taken rewards taken: another waits is $waits", ({ signed, taken, whole, waits }) => {
    const app = phone().getVO(2);
    // The section is 31 day flags followed by the number of rewards taken. With 29 days signed the
    // month is not whole, so after four rewards nothing waits. With 30 the fifth is due until it
    // has been taken.
    app.loadData = [...Array.from({ length: 31 }, (_, day) => (day < signed ? 1 : 0)), taken];
    expect([app.canAmassGet(4), app.hasAmassReward]).toEqual([whole, waits]);
});

test("the gifts of seven days come one a day and take the app with them", () => {
    const app = phone().getVO(3);
    // Gifts begin at index 1. The eighth round checks that the day number stays at 7 and that the
    // dot is gone, the seventh gift having been taken the round before.
    for (let day = 1; day < 9; day++) {
        const gift = app.list[Math.min(day, 7)];
        expect([app.dayNum.v, app.hasDot]).toEqual([Math.min(day, 7), day <= 7]);
        gift.setv(1);
        phone().dailyRefresh();
    }
    expect(app.visible).toBe(false);
});

test("the days before the phone opens count for the gifts", () => {
    expect(UnlockProxy.instance.isOpen(Feature.PHONE)).toBe(false);
    for (let day = 1; day < 4; day++) {
        phone().dailyRefresh();
        // Saving and loading after each day shows that the count survives a restart while the
        // phone is still closed. It begins at 1, so three refreshes give 4.
        phone().loadData = JSON.parse(JSON.stringify(phone().saveData));
    }
    expect(phone().getVO(3).dayNum.v).toBe(4);
});

test("a call that cannot repeat has its effect once; the sixth number brings the sheep hunt", () => {
    const dials = phone().getVO(101);
    const ids = () => phone().curlist.map(app => app.baseInfo.id);
    expect(ids()).not.toContain(103);
    // Each number is called twice in a row, so that a call which cannot repeat shows itself by a
    // missing effect: four calls, three effects.
    for (const tel of ["110", "666"]) for (let i = 0; i < 2; i++) dials.getTel(tel)!.handleOff();
    expect(ids()).toContain(103);
    expect(said.filter(line => /^(battle|rewards)/.test(line))).toEqual(["rewards:2", "rewards:2", "battle:200"]);
    expect([dials.saveData, dials.getTel("666")!.canCall]).toEqual(["6&1", true]);
});

// A number in the table is met by digits of the same value, so 110 takes 0110. A text must match
// character by character. Neither is met by a mere beginning, as 1100 shows.
test.each([
    { tel: 110, dialled: "0110", found: true },
    { tel: "110", dialled: "0110", found: false },
    { tel: 110, dialled: "1100", found: false },
])("the number $tel is met by $dialled: $found", async ({ tel, dialled, found }) => {
    // The model is started again because the dial table must be in place before the phone reads
    // it.
    await startModel({ tables: { ...world(3), phone_dial: [{ id: 1, tel, dialog: 1 }] } });
    expect(phone().getVO(101).getTel(dialled) !== null).toBe(found);
});
