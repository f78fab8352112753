/*
 * Plays the towns that missions open: from the stars won, through governors and their taxes, to
 * the raids and demands that a repeating countdown brings. Towns are read from the shared proxy on
 * each call, and the win helper is how a test opens them, so it runs before governors are placed
 * or troubles added. The gathered messages show that each trouble is announced.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Countdown } from "../../../src/config/ids/Countdown";
import { Random } from "../../../src/engine/Random";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { VassalProxy } from "../../../src/model/hero/VassalProxy";
import { TownProxy } from "../../../src/model/town/TownProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

let said: string[];

beforeEach(async () => {
    ({ said } = await startModel({ tables: world(6, 3) }));
    StoreProxy.instance.startNew();
});

afterEach(() => void vi.restoreAllMocks());

const towns = () => TownProxy.instance;

/** Wins the first missions, two in each area, with these stars. */
function win(count: number, stars = 3): void {
    for (const mission of MissionProxy.instance.list.slice(0, count)) {
        mission.status.setv(1);
        mission.addStar(stars);
    }
}

test("a town opens with three stars, and the list shows first where a governor is missing", () => {
    win(3);
    // The second pass gives mission 4 two stars and must not lower the first three: towns 1 to 3
    // open, town 4 does not.
    win(4, 2);
    const [first, , third] = towns().list;
    first.heroID.setv(105);
    third.heroID.setv(106);
    third.trouble.setv(2);
    // The index is the town's id, plus 1000 without a governor or 200 with this trouble.
    expect(towns().openList.map(town => [town.baseInfo.id, town.sortIndex])).toEqual([
        [2, 1002],
        [3, 203],
        [1, 1],
    ]);
    expect([first.name, MissionProxy.instance.getVO(1)!.townVO, towns().isHeroTown(106)]).toEqual(["关卡1", first, third]);
    // This test loads no vassals; handleEnter empties both posts and keeps the trouble.
    towns().handleEnter();
    expect(towns().saveData).toBe("1&0&0&0|2&0&0&0|3&0&0&2");
});

test("a loyal governor with a good policy collects more tax", () => {
    win(1);
    VassalProxy.instance.loadData = "105&80&0";
    const [town] = towns().list;
    town.heroID.setv(105);
    // Policy adds half a percent a point, and loyalty 80 leaves 0.8: a policy of 50 gives 100 *
    // 1.25 * 0.8 = 100.
    expect(town.countTaxNum).toBe(Math.ceil(100 * (1 + 0.005 * town.vassalVO!.policy) * 0.8));
});

test.each([
    { finished: 1, tries: 5, raids: 0, demands: 1 },
    { finished: 2, tries: 5, raids: 0, demands: 2 },
    { finished: 3, tries: 5, raids: 3, demands: 3 },
    { finished: 3, tries: 1, raids: 1, demands: 1 },
])("with $finished areas won, $tries tries bring $raids raids and $demands demands", ({ finished, tries, raids, demands }) => {
    vi.spyOn(Random, "next").mockReturnValue(0);
    win(2 * finished);
    towns().addTrouble(tries);
    const kinds = towns().troubleList.map(town => town.troubleInfo!.funcType);
    // Demands stop at one for each area won, however many tries there are.
    expect([1, 2].map(kind => kinds.filter(one => one === kind).length)).toEqual([raids, demands]);
    expect(said.filter(line => line.startsWith("trouble"))).toHaveLength(raids + demands);
    expect(said).toContainEqual(expect.stringMatching(/^trouble:<font color="accent">\[区域\d·关卡\d\] <\/font>麻烦\d$/));
});

test.each([
    { minutes: 59, counted: 0, tries: [], left: 3540 },
    { minutes: 31, counted: 1800, tries: [[1]], left: 59 },
    { minutes: 200, counted: 0, tries: [[3]], left: 1197 },
])("$minutes minutes after $counted seconds bring the tries $tries", ({ minutes, counted, tries, left }) => {
    const addTrouble = vi.spyOn(towns(), "addTrouble");
    const countdown = TimeProxy.instance.getVO(Countdown.TROUBLE)!;
    countdown.cur.setv(counted);
    // A round takes 3601 seconds: 1800 + 1860 = 3660 leaves 59, and 12000 holds three rounds with
    // 1197 over. All rounds reach addTrouble in a single call.
    countdown.add(60 * minutes);
    expect([addTrouble.mock.calls, countdown.cur.v]).toEqual([tries, left]);
});
