/*
 * Checks when the red dots call for attention. DotChecker keeps no state of the tests' making:
 * they change goods, towns, tasks, counters and purchases in the proxies and then ask for the dots
 * again. Most tests start from a state without a dot and change one condition at a time, so it is
 * clear which one brings the dot or takes it away. The model and the store start anew before each
 * test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { DotChecker } from "../../../src/model/dot/DotChecker";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { PackProxy } from "../../../src/model/option/PackProxy";
import { MallGrowProxy } from "../../../src/model/pay/MallGrowProxy";
import { TownProxy } from "../../../src/model/town/TownProxy";
import { WantedProxy } from "../../../src/model/town/WantedProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

beforeEach(async () => {
    const good = [
        ...[1, 2, 3, 4, 5, 6].map(id => ({ id: 1300 + id, name: `战鼓${id}`, label: 3 })),
        { id: 1015, name: "税令", label: 1 },
        { id: 1029, name: "聘书", label: 1 },
    ];
    await startModel({ tables: { ...world(6, 3), good } });
    StoreProxy.instance.startNew();
});

/**
 * Progress 5 is enough for the features tested here; without it their dots stay off even if
 * everything else is fulfilled.
 */
const unlockAll = () => HellProxy.instance.cur.setv(5);
const own = (...ids: number[]) => {
    for (const id of ids) GoodProxy.instance.addItem(id, 1, false);
};

// A dot needs both a free place and a good that is not packed yet. With five packed, the sixth
// good brings none; with two packed, owning two leaves nothing to add, but a third does.
test.each([
    { packed: 5, owned: 6, dot: false },
    { packed: 2, owned: 2, dot: false },
    { packed: 2, owned: 3, dot: true },
])("a pack of $packed with $owned goods to choose from: $dot", ({ packed, owned, dot }) => {
    const ids = [1301, 1302, 1303, 1304, 1305, 1306];
    own(...ids.slice(0, owned));
    PackProxy.instance.good = ids.slice(0, packed);
    // Must be off in all three rows, including the one that shows a dot right after the unlock.
    expect(DotChecker.hasPackDot).toBe(false);
    unlockAll();
    expect(DotChecker.hasPackDot).toBe(dot);
});

test("tax needs more with each time, up to the last price", () => {
    GoodProxy.instance.addItem(Good.TAX_ORDER, 5, false);
    expect(DotChecker.hasTaxDot, "nobody governs a town yet").toBe(false);
    // The stars of the first mission bring the first town into play; the governor set next is what
    // the tax still lacked.
    MissionProxy.instance.getVO(1)!.addStar(3);
    TownProxy.instance.list[0].heroID.setv(105);
    expect(DotChecker.hasTaxDot).toBe(true);
    const tax = MarkProxy.instance.getVO(Counter.TAXES)!;
    // Holds the daily limit open, so that after seven taxes the price alone decides.
    vi.spyOn(tax, "isFinish", "get").mockReturnValue(false);
    // After seven taxes the price is 5 orders: the five in the bag still suffice, and with one
    // used the remaining four do not.
    tax.cur.setv(7);
    expect(DotChecker.hasTaxDot).toBe(true);
    GoodProxy.instance.useItem(Good.TAX_ORDER, 1, false);
    expect(DotChecker.hasTaxDot).toBe(false);
});

test("an achievement that is complete shows, even if its list does not show it yet", () => {
    expect(DotChecker.hasHonorDot).toBe(false);
    // Level 10 completes an achievement of tab 2, so the general dot and that tab light up while
    // tab 1 stays dark.
    LordProxy.instance.vo.level.setv(10);
    expect([DotChecker.hasHonorDot, DotChecker.hasHonorTabDot(2), DotChecker.hasHonorTabDot(1)]).toEqual([true, true, false]);
});

test("towns ask for a governor, a probe and help", () => {
    const dots = () => [DotChecker.hasEmployDot, DotChecker.hasProbeDot, DotChecker.hasTroubleDot];
    // The letter of appointment alone shows nothing, as long as no town is there to use it on.
    own(1029);
    expect(dots()).toEqual([false, false, false]);
    MissionProxy.instance.getVO(1)!.addStar(3);
    expect(dots()).toEqual([true, false, false]);
    const [town] = TownProxy.instance.list;
    // With a governor in place the dot moves from employing to probing.
    town.heroID.setv(105);
    expect(dots()).toEqual([false, true, false]);
    // Trouble comes first: while it lasts, the town asks for help and no longer for a probe.
    town.trouble.setv(1);
    expect(dots()).toEqual([false, false, true]);
});

test("wanted tasks wait to be begun, the union only for its members", () => {
    expect([DotChecker.hasWantedDot, DotChecker.hasUnionDot]).toEqual([false, false]);
    unlockAll();
    expect([DotChecker.hasWantedDot, DotChecker.hasUnionDot]).toEqual([true, false]);
    LordProxy.instance.setUnion(true);
    // Status 2 means a task no longer waits to be begun, so the wanted dot goes out, while
    // membership lights the one of the union.
    for (const task of WantedProxy.instance.list) task.status.setv(2);
    expect([DotChecker.hasWantedDot, DotChecker.hasUnionDot]).toEqual([false, true]);
});

test("cards and fund pay only those who bought them", () => {
    const { store } = StoreProxy.instance;
    const dots = () => [DotChecker.hasSubDot, DotChecker.hasGrowDot];
    // Even with every mission won there is no dot, because neither the card nor the fund has been
    // bought.
    for (const mission of MissionProxy.instance.list) mission.status.setv(1);
    expect(dots()).toEqual([false, false]);
    store.foreverValue.setv(1);
    store.growValue.setv(1);
    expect(dots()).toEqual([true, true]);
    // Five claims use up the card for the day, and marking all steps as taken does the same for
    // the fund.
    MarkProxy.instance.addValue(Counter.FOREVER_CARD_CLAIM, 5);
    for (const step of MallGrowProxy.instance.list) step.status.setv(1);
    expect(dots()).toEqual([false, false]);
});
