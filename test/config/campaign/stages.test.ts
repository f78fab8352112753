/*
 * Checks how the rows of missions and realms and the conditions for stars become objects. Missions
 * and realms share the columns in `stage`, and each test adds those of its own kind. Star texts
 * also depend on Lang, which is filled for the test and emptied after it.
 */
import { expect, test } from "vitest";
import { MissionInforVO } from "../../../src/config/campaign/MissionInforVO";
import { RealmInforVO } from "../../../src/config/campaign/RealmInforVO";
import { StarInforVO } from "../../../src/config/campaign/StarInforVO";
import { StarNeedData } from "../../../src/config/campaign/StarNeedData";
import { Lang } from "../../../src/config/Lang";

/**
 * The record has 18 fields; the last one marks a boss.
 */
const enemy = (role: number, boss = 0) => `${role}&100&1&1&1&0&0&0&0&0&0&0&1&1&1&0&0&${boss}`;
const stage = {
    id: 101,
    area: 1,
    reward_id: 1,
    gather_list: "1&2",
    att_list: [enemy(103), enemy(110), enemy(105, 1)].join(";"),
    location: "1&2",
    star_list: "1;9&2;10&0",
    exp_one: "5&6",
};

test("a mission sorts its enemies, bosses first, and leaves out what its row leaves out", () => {
    const mission = new MissionInforVO({
        ...stage,
        open_id: "0",
        wave_list: "5H103&3",
        build_list: '[{"id":213,"wave":2,"hp":500,"param":"5&1","x":1700,"y":300}]',
    });
    // 105 comes first as the boss although it is written last; the others follow with the higher
    // id first.
    expect(mission.attArr.map(one => one.id)).toEqual([105, 110, 103]);
    // The buildings are JSON: x and y become posx and posy, and "5&1" becomes two numbers.
    expect(mission.buildArr).toEqual([{ id: 213, wave: 2, hp: 500, param: [5, 1], posx: 1700, posy: 300 }]);
    // Columns that the row lacks become null, except showID, which becomes 0.
    expect(mission).toMatchObject({ isLarge: false, expMulti: null, captureArr: null, eventArr: null, showID: 0 });
});

test("a realm has waves in a ring and towers or bosses", () => {
    const realm = new RealmInforVO({ ...stage, open_list: "1&2", wave_enemy: "103&2|110&1;103&4", loop_time: 20, arg_tower: "30&3&900" });
    // A semicolon parts the waves and "|" the enemies within one, so the amounts are 2 and 1, then
    // 4.
    expect(realm.waveEnemies.map(group => group.map(one => one.amount))).toEqual([[2, 1], [4]]);
    // The three fields are the delay, the amount and the health. With towers given and no bosses
    // in the row, waveBoss stays null.
    expect(realm.towerData).toMatchObject({ delay: 30, amount: 3, hp: 900 });
    expect(realm).toMatchObject({ isOpen: false, waveBoss: null });
});

// A condition without a value leaves its place open, whereas a given 0 is filled in. Condition 9
// takes a name from the saved list, counted from 0, so 2 gives the third.
test.each([
    { need: "3", des: "至少###0" },
    { need: "3&0", des: "至少0" },
    { need: "9&2", des: "至少智" },
])("star condition $need reads $des", ({ need, des }) => {
    Lang.save([{ id: 105, content: "力&敏&智" }]);
    expect(new StarInforVO({ id: 3, des: "至少###0" }).getDes(new StarNeedData(need))).toBe(des);
    Lang.save([]);
});
