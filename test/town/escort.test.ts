/*
 * Takes transports through their whole course in the real window: choosing a team, hurrying,
 * collecting, calling back, the clock on the road and the exchange of the board. The tests set a
 * place's status, time or events directly on its EscortVO and then check what the window makes of
 * them. In these tests a status of 0 is a waiting transport, 1 one on the road and 2 a finished
 * one. Before each test the town is settled and the lord gets 1000 ingots, from which the costs
 * are worked out.
 */
import { beforeEach, expect, test } from "vitest";
import { CommonText } from "../../src/config/CommonText";
import { DefineData } from "../../src/config/DefineData";
import { Counter } from "../../src/config/ids/Counter";
import { Good } from "../../src/config/ids/Good";
import { Lang } from "../../src/config/Lang";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { VassalProxy } from "../../src/model/hero/VassalProxy";
import { VassalVO } from "../../src/model/hero/VassalVO";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { EscortEventData } from "../../src/model/town/EscortEventData";
import { EscortProxy } from "../../src/model/town/EscortProxy";
import type { EscortVO } from "../../src/model/town/EscortVO";
import { EscortItem } from "../../src/town/escort/EscortItem";
import { EscortText } from "../../src/town/escort/EscortText";
import { RewardItem } from "../../src/ui/items/RewardItem";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { tapMask, textOf } from "../worlds/uiGame";
import { answer, items, passRewards, press, tapIn, tapTwice } from "../worlds/window";
import { settleIn, visit } from "./visits";

const game = townForAll(90);

beforeEach(async () => {
    await settleIn(game, 90);
    GoodProxy.instance.addItem(Good.INGOT, 1000, false);
});

const place = (index: number): EscortVO => EscortProxy.instance.list[index];
const open = (index: number): void => tapIn(game, items(game, EscortItem)[index]);

/** A transport of the largest kind in the first place. */
function loadBig(): EscortVO {
    // The level 3 row goes in first and reset follows, so the place starts afresh with that size
    // and an empty team.
    place(0).initilize(EscortProxy.instance.configs.find(({ level }) => level === 3)!);
    place(0).reset();
    return place(0);
}

test("free vassals of the lowest rank take a transport, and what was lost is missing at its end", async () => {
    const { baseInfo, status, teamArr } = loadBig();
    expect(teamArr).toEqual([]);
    await visit(game, 202);
    // The first place that is not open yet answers a tap with a message instead of a window.
    open(EscortProxy.instance.list.findIndex(({ isOpen }) => !isOpen));
    expect(textOf(game, "txt")).toBe(Lang.load(EscortText.PLACE_CLOSED));
    game.run(2000);
    open(0);
    // There are no free vassals at this point, so choosing a team is refused.
    expect(answer(game, "btnChoose")).toBe(Lang.load(CommonText.TOO_FEW_VASSALS));
    tapMask(game);
    game.run(500);

    // The list is copied first because sort works in place and would reorder the shared configs.
    const rares = [...HeroProxy.instance.configs].sort((a, b) => b.rare - a.rare);
    // The staff is the rarest hero plus as many of the least rare as the team needs. Once the
    // transport starts, the rarest must be the one left free, which shows that the choice goes
    // from the bottom.
    const staff = [rares[0], ...rares.slice(-baseInfo.teamNum)];
    VassalProxy.instance.list = staff.map(({ id }) => new VassalVO(id));
    open(0);
    press(game, "btnChoose");
    press(game, "btnStart");
    expect([status.v, VassalProxy.instance.freeList.map(({ roleInfo }) => roleInfo.id)]).toEqual([1, [rares[0].id]]);

    // Fixed events replace the place's own, the second at the full time needed, so the loss is
    // known in advance and three goods of one each must be left.
    place(0).affair = [new EscortEventData(0, 5, 60), new EscortEventData(0, baseInfo.needTime, 55)];
    open(0);
    press(game, "btnSpeed");
    press(game, "btnOK");
    // The price of hurrying stands in the list under the transport's level, here 3.
    expect(1000 - own(Good.INGOT)).toBe(DefineData.ESCORT_SPEEDUP_NEED[3].v);
    game.tap("btnGet");
    await game.until(() => game.shows("REWARD_GET_UI"), "the goods");
    // Items without data are empty slots, and flatMap drops them.
    expect(items(game, RewardItem).flatMap(({ data }) => data?.amount ?? [])).toEqual([1, 1, 1]);
    passRewards(game);
    expect([status.v, VassalProxy.instance.freeNum]).toEqual([2, staff.length]);
    open(0);
    // A finished place opens neither the window for choosing a team nor the one for the road.
    expect([game.shows("ESCORT_READY_UI"), game.shows("ESCORT_MOVE_UI")]).toEqual([false, false]);
});

test("a transport that is called back frees its team but not its run", async () => {
    const [{ id }] = HeroProxy.instance.configs;
    VassalProxy.instance.list = [new VassalVO(id)];
    const { baseInfo } = place(0);
    // The run is set up by hand, with the status and the team together, because the vassal counts
    // as busy through the team of a running place.
    place(0).status.setv(1);
    place(0).teamArr = [id];
    await visit(game, 202);
    open(0);
    press(game, "btnStop");
    press(game, "btnOK");
    // The same baseInfo must still be there, so the lord can send that transport again with
    // another team.
    expect([place(0).status.v, place(0).baseInfo, VassalProxy.instance.freeNum]).toEqual([0, baseInfo, 1]);
});

test("on the road one sees hours and minutes, and in the last hour every second", async () => {
    const { baseInfo, status, time } = loadBig();
    status.setv(1);
    await visit(game, 202);
    // The clock counts up, so the time left is taken from needTime. 11,820 seconds are 3 × 3600 +
    // 17 × 60, shown without seconds; from 3599 down, minutes and seconds are shown.
    const shown = [11_820, 3599, 61, 60].map(left => {
        time.setv(baseInfo.needTime - left);
        game.run(16);
        return textOf(game, "txtMove")?.split("\n")[1];
    });
    expect(shown).toEqual(["03小时17分", "59分59秒", "01分01秒", "01分00秒"]);
});

test("a new board costs, and is refused while it would change nothing", async () => {
    await visit(game, 202);
    const price = DefineData.ESCORT_REFRESH_NEED.v;
    const isOpen = EscortProxy.instance.list.filter(escort => escort.isOpen);
    // With all open places on the road a new board would change nothing, and so it is refused.
    for (const { status } of isOpen) status.setv(1);
    expect(answer(game, "btnRefresh")).toBe(Lang.load(EscortText.ALL_AWAY));
    // One finished place is enough to allow a new board. It gets a fresh transport, while the
    // place still on the road must keep its events.
    isOpen[0].status.setv(2);
    const [, kept] = isOpen.map(({ affair }) => affair);
    // Two quick taps must cost the price once; the ingots below prove it.
    await tapTwice(game, "btnRefresh");
    const left = Lang.load(CommonText.CHANGES_LEFT, null, MarkProxy.instance.getVO(Counter.ESCORT_REFRESHES)!.leftNum);
    await game.until(() => textOf(game, "txtNum1") === left, "a new board");
    game.run(500);
    expect([own(Good.INGOT), isOpen[0].status.v, isOpen[1].affair]).toEqual([1000 - price, 0, kept]);
    const [runs, boards] = [Counter.ESCORTS, Counter.ESCORT_REFRESHES].map(id => MarkProxy.instance.getVO(id)!);
    // The changes are used up first and the runs afterwards, so the last refusal shows that
    // missing runs are named before missing changes.
    boards.cur.setv(boards.maxNum);
    expect(answer(game, "btnRefresh")).toBe(Lang.load(EscortText.NO_CHANGES_LEFT));
    runs.cur.setv(runs.maxNum);
    expect(answer(game, "btnRefresh")).toBe(Lang.load(EscortText.NO_RUNS_LEFT));
    expect(own(Good.INGOT)).toBe(1000 - price);
});
