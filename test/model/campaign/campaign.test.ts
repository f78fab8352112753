/*
 * Runs the campaign and the realms through the same tests, since both pair a list of areas with a
 * list of stages. Winning a stage sets its status and stars, and the areas derive from that what
 * is open, finished and entered. The remaining tests cover the star conditions of a battle and the
 * secrets of a scene.
 */
import { beforeEach, expect, test } from "vitest";
import { SaveMark } from "../../../src/core/scene/SaveMark";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { SecretProxy } from "../../../src/model/campaign/SecretProxy";
import type { StageVO } from "../../../src/model/campaign/StageVO";
import { AreaRealmProxy } from "../../../src/model/realm/AreaRealmProxy";
import { RealmProxy } from "../../../src/model/realm/RealmProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { world } from "../../worlds/features";
import { startModel } from "../../worlds/model";

/**
 * The proxies are wrapped in functions because this table is built before the model starts. The
 * area entered once everything is won is where the two differ: the campaign stays in its second,
 * the realms return to their first.
 */
const CAMPAIGNS = [
    { name: "campaign", areas: () => AreaProxy.instance, stages: () => MissionProxy.instance, last: 2 },
    { name: "realms", areas: () => AreaRealmProxy.instance, stages: () => RealmProxy.instance, last: 1 },
];

beforeEach(async () => {
    await startModel({ tables: world(4) });
    StoreProxy.instance.startNew();
});

const win = (stages: { getVO(id: number): StageVO | null }, id: number, stars = 0) => {
    const stage = stages.getVO(id)!;
    stage.status.setv(1);
    stage.addStar(stars);
};

test.each(CAMPAIGNS)("the $name open stage by stage and area by area", ({ areas, stages, last }) => {
    const open = () => stages().list.map(stage => [stage.isNextOpen, stage.isOpen]);
    expect(open()).toEqual([
        [true, true],
        [true, false],
        [false, false],
        [false, false],
    ]);
    // Two stages make up an area, so these wins finish the first and open the second.
    for (const id of [1, 2]) win(stages(), id);
    expect(areas().list.map(area => [area.isOpen, area.isFinish])).toEqual([
        [true, true],
        [true, false],
    ]);
    areas().handleEnter();
    expect(areas().curWorld.baseInfo.id).toBe(2);

    for (const id of [3, 4]) win(stages(), id);
    areas().startNew();
    areas().handleEnter();
    expect(areas().curWorld.baseInfo.id).toBe(last);
});

test.each(CAMPAIGNS)("stars of the $name never go down and open the boxes exactly at their need", ({ areas, stages }) => {
    const [area] = areas().list;
    win(stages(), 1, 2);
    // The second win brings only 1 star, and the area still counts 2.
    win(stages(), 1, 1);
    // Two stars reach the needs of the first two boxes but not the third. The maximum of 6 is
    // three stars for each of the two stages.
    expect([0, 1, 2].map(box => area.starComplete(box))).toEqual([true, true, false]);
    expect([area.curStarNum, area.maxStarNum]).toEqual([2, 6]);
    // Boxes count from 0, so taking box 1 marks the middle one, kept in statusTwo.
    area.setStarGet(1);
    expect([[0, 1, 2].map(box => area.starHasGet(box)), area.statusTwo.v]).toEqual([[false, true, false], 1]);
});

test("a battle says what its stars ask for", () => {
    expect(MissionProxy.instance.getVO(1)!.starStr).toBe("条件1：1\n条件2：1\n条件3：1");
});

test("a scene hides what was not found on it", () => {
    const { instance } = SecretProxy;
    SaveMark.instance.curID = "home";
    expect([instance.hasSecret, instance.getVO(3)!.isOpen]).toEqual([true, false]);
    // Finding secrets 1 and 3 is enough to clear the scene called home, and only found ones are
    // saved.
    for (const id of [1, 3]) instance.getVO(id)!.status.setv(1);
    expect([instance.hasSecret, instance.saveData]).toEqual([false, "1&3"]);
});
