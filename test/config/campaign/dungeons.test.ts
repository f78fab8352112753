/*
 * Checks how the rows of several dungeons are read: a path defence level, its potions, the cells
 * of a maze, and opponents. One spy on Random serves the whole file, and tests that roll set the
 * draw before they build the row.
 */
import { afterAll, afterEach, expect, test, vi } from "vitest";
import { DjtInforVO } from "../../../src/config/campaign/DjtInforVO";
import { DxcElementData } from "../../../src/config/campaign/DxcElementData";
import { Fjz_GoodInforVO } from "../../../src/config/campaign/Fjz_GoodInforVO";
import { Fjz_Infor_VO } from "../../../src/config/campaign/Fjz_Infor_VO";
import { Random } from "../../../src/engine/Random";

const random = vi.spyOn(Random, "next");
// The reset drops the draw but leaves the spy in place; afterAll removes it.
afterEach(() => random.mockReset());
afterAll(() => random.mockRestore());

test("a level of the path defence knows its tiles, paths and walkers", () => {
    random.mockReturnValue(0);
    const level = new Fjz_Infor_VO({
        id: 1,
        reward: 1,
        gather_list: "1&2",
        arg_list: "101&5",
        wave_list: "8H101&3&0&1.5&2|102&1&2&1&1",
        layout: JSON.stringify({ bg: 3, ground: ["10&20&1&7", "90&20&2&8"], path: ["1&2"], stand: ["5&6"], gather: ["1&2&3&4"] }),
    });
    // The path names its tiles by their third field, 1 and 2, and each point lies 10 right of and
    // below its tile's corner: 10, 20 becomes 20, 30.
    expect(level.createPath(0)).toEqual([
        { x: 20, y: 30 },
        { x: 100, y: 30 },
    ]);
    expect([level.isEndPoint(1), level.isEndPoint(2)]).toEqual([false, true]);
    // The path's number is lowered by one: 2 becomes index 1, and 0 becomes -1.
    expect(level.waveArr[0].list.map(({ pathIndex, hpArg, atkArg }) => [pathIndex, hpArg, atkArg])).toEqual([
        [-1, 1.5, 2],
        [1, 1, 1],
    ]);
    expect(level.preview.map(picture => picture.key)).toEqual(["BATTLE_BG3_jpg", "FJZ_GROUND_TILE7_png", "BTN_TOWN_LARGE_DOWN_png"]);
});

// The first field decides the rounding: kind 4 keeps 1.5 + 0.46 * 0.5 = 1.73, while kind 1 cuts 5
// + 0.46 * 3 = 6.38 to 6.
test.each([
    { args: "4&1.5&2", value: 1.73 },
    { args: "1&5&8", value: 6 },
])("a potion $args gives $value", ({ args, value }) => {
    random.mockReturnValue(0.46);
    expect(new Fjz_GoodInforVO({ id: 101, weight: 1, arg_list: args }).randValue).toBe(value);
});

test("the maze's cells stand in rows of sixteen", () => {
    // 35 is 2 * 16 + 3, hence row 2 and column 3, both counted from 0.
    expect(new DxcElementData("35&2&900")).toMatchObject({ col: 3, row: 2, type: 2, value: 900 });
});

test("an opponent without a prize is a companion", () => {
    const row = { id: 1, role_id: 2, arg: 1 };
    random.mockReturnValue(0.999);
    // The draw near 1 reaches the upper bound of the drop, 4.
    expect(new DjtInforVO({ ...row, drop: "2&4" })).toMatchObject({ isOther: false, randNum: 4 });
    expect(new DjtInforVO(row).isOther).toBe(true);
});
