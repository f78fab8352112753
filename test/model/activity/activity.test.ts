/*
 * Exercises the activity model through its shared proxy: compact texts of fields joined by & and |
 * go in, and the tests read what comes back out. The save tests load whole records and compare
 * them after a load, a daily refresh and a change of labels, while the others act on the grid and
 * the party packs directly. Before each test the model is built from the small tables and only
 * then started anew, so no state carries over.
 */
import { beforeEach, expect, test } from "vitest";
import { SaveMark } from "../../../src/core/scene/SaveMark";
import { ActivityProxy } from "../../../src/model/activity/ActivityProxy";
import { startModel } from "../../worlds/model";

const label = (id: number) => `activity${id}`;
const activity = (id: number, name = label(id)) => ({ id, label: name, start: "2030/01/01", end: "2030/01/02" });

const tables = {
    activity_time: [1, 2, 3, 5, 6, 200].map(id => activity(id)),
    activity_reward_pay: [{ id: 1, need: 6, reward: 1 }],
    activity_party: [{ id: 60, reward_list: "1&1&1" }],
    activity_hell: [1, 2].map(id => ({ id, open: id, reward: 100 })),
};

beforeEach(async () => {
    await startModel({ tables });
    ActivityProxy.instance.startNew();
});

test("the activities are kept under their labels, and a new label starts one afresh", async () => {
    // Twelve boxes, as many as the eight scores and four hearts that a grid holds.
    const grid = Array.from({ length: 12 }, (_, i) => `0&${i}&0`).join("|");
    const saved = { activity1: "3&1", activity3: grid, activity2: "1&1", activity5: "60&3&1&5", activity6: "2", activity200: "50&1&7&3&1" };
    // The extra entry 99&1 is gone when the data is read back. Comparing JSON texts also pins the
    // order of the keys, which toEqual would ignore.
    ActivityProxy.instance.loadData = { ...saved, activity1: "3&1|99&1" };
    expect(JSON.stringify(ActivityProxy.instance.saveData)).toBe(JSON.stringify(saved));

    // A new day clears single fields, not whole records: 60&3&1&5 becomes 60&3&0&5, so the 3 and
    // the 5 survive.
    ActivityProxy.instance.dailyRefresh();
    expect(ActivityProxy.instance.saveData).toMatchObject({
        activity1: "",
        activity2: "1&1",
        activity5: "60&3&0&5",
        activity200: "50&0&7&3&0",
    });

    await startModel({ tables: { ...tables, activity_time: [1, 2, 3, 5, 6, 200].map(id => activity(id, `${label(id)}b`)) } });
    ActivityProxy.instance.loadData = saved;
    expect(ActivityProxy.instance.saveData).toMatchObject({ activity1b: "", activity5b: "60&0&0&0", activity200b: "0&0&0&0&0" });
});

test("the grid hides eight scores and four hearts, three of which end the game", () => {
    const { grid } = ActivityProxy.instance;
    const hearts = grid.list.filter(box => box.isHeart);
    const scores = grid.list.filter(box => box.score.v >= 100 && box.score.v <= 299);
    expect([hearts.length, scores.length, grid.leftHeart, grid.dropID]).toEqual([4, 8, 3, 7]);
    // an opened heart is saved at once, so that reloading does not undo it
    SaveMark.instance.willSave = false;
    expect([grid.open(hearts[0]), SaveMark.instance.willSave]).toEqual([null, true]);
    // Four opened hearts against three lives still give 0, so leftHeart does not go below zero.
    for (const box of [...hearts, scores[0]]) box.status.setv(1);
    expect([grid.leftHeart, grid.curScore, grid.dropID]).toEqual([0, scores[0].score.v, 5]);
});

test("a party pack gives a present for each day that it was bought", () => {
    const { party } = ActivityProxy.instance;
    for (let day = 1; day <= 3; day++) party.setBuy(60);
    const pack = party.getVO(60)!;
    pack.setDayGet(1);
    pack.setDayGet(3);
    expect([1, 2, 3, 4].map(day => [pack.canDayGet(day), pack.isDayGet(day)])).toEqual([
        [true, true],
        [true, false],
        [true, true],
        [false, false],
    ]);
    // No pack has the id 61, so this leaves the save alone. In the saved 60&3&1&5 the 3 is the
    // days bought, and 5 is 1 + 4, the bits of days 1 and 3.
    party.setBuy(61);
    expect(party.saveData).toBe("60&3&1&5");
});
