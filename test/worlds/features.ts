/*
 * Builds small configuration tables in memory for a test world: row makers fill the repeated
 * columns, and `world` joins their rows with fixed ones. Its first number scales six tables, its
 * second the two area tables; the others keep their length. Several tables chain their rows by "id
 * minus one", so ids have to run from 1 without gaps. The result is partial, and whoever loads it
 * supplies the other tables.
 */
import type { Tables } from "../../src/config/Tables";

/**
 * `Array.from` counts from 0 but table ids start at 1, so `many(3, id => 10 * id)` gives 10, 20,
 * 30. A count of 0 gives an empty table.
 */
const many = <Row>(count: number, row: (id: number) => Row): Row[] => Array.from({ length: count }, (_, i) => row(i + 1));
/**
 * Columns that `mission` and `realm` share. Both spread this first and add their own afterwards,
 * so a column repeated there would win over the one here.
 */
const stage = (id: number, area: number) => ({
    id,
    name: `关卡${id}`,
    area,
    reward_id: 1,
    drop_id: 1,
    gather_list: "1&1",
    att_list: "101&10",
    location: "0&0",
    star_list: "1&1;2&1;3&1",
    exp_one: "1&1",
});
/**
 * Serves `area` and `area_realm` alike; `open` is the id before, 0 for area 1 and 1 for area 2.
 */
const area = (id: number) => ({ id, name: `区域${id}`, open: id - 1, need_list: "1&2&3", reward: "1&1&1" });
/**
 * Used as a shorthand property, so this name is also the column's name and renaming it changes the
 * tables. `world` returns no `reward` table; the small tables in model.ts have a row with this id.
 */
const reward = 1;
/**
 * `tavern_buy` and `union_shop` take this as reward and price at once, `duel_shop` only as the
 * reward.
 */
const gift = "1001&1";
/**
 * `arg_list` differs in length from row to row, so each list belongs to its id; the row 10 alone
 * passes an `extra_arg`.
 */
const dungeon = (id: number, arg_list: string, extra_arg = "") => ({ id, pos: "0&0", arg_list, extra_arg });
/**
 * The two literals share no key, so neither spread overwrites the other; the `bird` row adds id
 * and name.
 */
const bird = {
    ...{ hp: "10&10", attack: "2&2", def: "1&1", miss: "3&3", crit: "4&4", bei: "2&2", rof: "1.5&1.5", crit_id: "1" },
    ...{ grow_list: "10&10;10&10;10&10;10&10;10&10;10&10", need_list: "1&2&3&4&5", drop: "1&1&1&1&1&1" },
};

/** The tables of all features that save something; `rows` is their length where the game has many rows. */
export function world(rows: number, areas = 2): Partial<Tables> {
    // Puts the rows into the areas in unbroken runs. With 10 rows and 2 areas, id 5 gives ceil(10
    // / 10) = 1 and id 6 gives ceil(12 / 10) = 2. With fewer rows than areas some areas stay
    // empty: a single row with 2 areas lands in area 2.
    const areaOf = (id: number) => Math.ceil((id * areas) / rows);
    // Some columns vary with the id to cover several cases. `honor` picks its type by `id % 4`:
    // ids 1 to 4 get 202, 304, 405 and 102, so fewer than 4 rows leave types out. `tavern_buy` has
    // 14 rows, which gives each `week` from 0 to 6 twice. `divine_token` starts at 101, the id in
    // `DIVINE_SEARCH_LIST`. `wanted` shifts its last eight ids by 3, so they follow 1 to 3 and end
    // at 11.
    return {
        define: Object.entries({
            BIRD_PK_SCORE: "10&100",
            BIRD_PK_SEARCH_NUM: "5",
            CONSULT_NEED_TOKEN: "1&2&3&4",
            DEFAULT_DIVINE_SHOP_NUM: "2",
            DIG_TIME: "3600",
            DIVINE_SEARCH_LIST: "101",
            MANSION_TAX_NEED: "1&2&3&4&5",
            PRACTICE_LEVEL_NEED: "1000&1;1000&1;1000&1;1000&1",
            SOLO_SEARCH_NUM: "5",
            TIME_BOX_INDENT: "11&12",
        }).map(([key, value]) => ({ key, value })),
        lang: [
            { id: 24, content: "分钟" },
            { id: 129, content: "贵族###0级" },
            { id: 207, content: "生命&攻击&防御&闪避&暴击&暴伤&速度" },
            { id: 328, content: "一路平安&风和日丽" },
            { id: 329, content: "遇到山贼&遇到暴雨" },
            { id: 339, content: "，损失###0%" },
            { id: 411, content: "达成###0成就：" },
            { id: 412, content: "内政&成长&战斗&奇遇" },
            { id: 537, content: "###0修炼至###1级" },
            { id: 538, content: "###0修炼结束" },
            { id: 592, content: "完成军团任务：" },
            { id: 654, content: "占卜刷新" },
            { id: 676, content: "占卜商店刷新" },
            { id: 677, content: "可以再次探访" },
            { id: 678, content: "押镖到达" },
            { id: 679, content: "挖掘完成" },
        ],
        mark: [
            ...[1, 2, 5, 8, 10, 15, 16, 17, 19, 40, 48].map(id => ({ id, max: 5, daily: 1 })),
            ...[22, 36, 100].map(id => ({ id, max: 0, daily: 0 })),
            { id: 18, max: 1, daily: 1 },
            { id: 37, max: 1, daily: 0 },
            { id: 44, max: 604_800, daily: 0 },
            { id: 51, max: 3, daily: 0 },
        ],
        unlock: [1, 2, 12, 13, 14, 15, 16, 20, 23, 25, 28, 30].map(id => ({ id, open: 1, reward, name: `功能${id}` })),
        time: many(8, id => ({ id, max: 3600, loop: id < 8 ? 1 : 0, offline: 1 })),
        activity_time: [1, 2, 3, 5, 6, 200].map(id => ({ id, label: `activity${id}`, start: "2030/01/01", end: "2030/12/31" })),
        activity_reward_pay: [{ id: 1, need: 6, reward }],
        activity_party: [{ id: 60, reward_list: "1&1&1" }],
        activity_hell: [1, 2].map(id => ({ id, open: id, reward: 100 })),
        area: many(areas, area),
        area_realm: many(areas, area),
        mission: many(rows, id => ({ ...stage(id, areaOf(id)), open_id: String(id - 1), wave_list: "1H101&1" })),
        realm: many(rows, id => ({ ...stage(id, areaOf(id)), open: 1, open_list: String(id - 1), wave_enemy: "101&1", loop_time: 10 })),
        mission_star: [1, 2, 3].map(id => ({ id, des: `条件${id}：###0` })),
        secret: many(rows, id => {
            // Odd ids are at home and even ones in the world, so two rows are enough to have both
            // scenes.
            const place = { scene: id % 2 ? "home" : "world", delay: 5, posx: 1, posy: 1, parent: "HomeUI" };
            // `open_id` forms a chain: row 1 holds 0, row 2 holds 1. Missions do the same, but as
            // text.
            return { id, func_type: 1, func_arg: "1", open_id: id - 1, ...place };
        }),
        bird: [{ id: 1, name: "斗鸡", ...bird }],
        bird_segment: [1, 2].map(id => ({ id, need: 100 * id, reward })),
        collect: many(rows, id => ({ id, main: id % 3, amount: id, reward })),
        honor: many(rows, id => ({ id, func_type: [102, 202, 304, 405][id % 4], func_arg: id % 4 === 3 ? "3" : "", total: 10, reward })),
        seven: [1, 4, 12, 14].map((func_type, i) => ({ id: i + 1, func_type, total: 3, reward })),
        task: many(4, id => ({ id, next_id: id + 1, func_type: [4, 16, 20, 5][id - 1], func_arg: 1, reward, guide: "groupLeft&1&1&1" })),
        daily: many(17, id => ({ id, total: 3, score: 10 })),
        daily_box: many(4, id => ({ id, need: 30 * id, reward })),
        divine_token: many(8, id => ({ id: 100 + id, rate: id === 1 ? 0 : 5, weight: 10, min: 1, max: 2 })),
        divine_shop: many(4, id => ({ id, price: 10, reward })),
        duel_box: [1, 3].map(need => ({ need, reward })),
        duel_shop: many(8, id => ({ id, limit: 2, reward: gift, price: 10 })),
        escort: many(3, id => {
            // `reduce_min` equals `reduce_max`, so the range between them holds the single value
            // 5.
            const events = { affair: 2, rate: 50, reduce_min: 5, reduce_max: 5 };
            return { id, icon: 1, level: id, team: 2, time: 10, drop: 1, ...events };
        }),
        fuben: [dungeon(2, "5&1&1&1&1&1"), dungeon(4, "12"), dungeon(5, ""), dungeon(6, "3&1&20&1"), dungeon(10, "2", "10&20")],
        fuben_dxc: many(2, id => ({ id, open: 1, att_boss: "101&100&20&10&5", layout_list: "0&1&101;41&2&1", reward })),
        fuben_blc: many(2, id => ({ id, att_list: "101", reward, skin_list: "0&0" })),
        gen: many(6, id => ({ id, max: 2, need: 50, price: "1000&1", drop: 1 })),
        server_indent: [
            { id: 5, label: 5, price: 6, param: "1&2" },
            { id: 6, label: 5, price: 6, param: "2&2" },
            { id: 7, label: 5, price: 6, param: "3&2" },
            { id: 10, label: 10, price: 6 },
            { id: 11, label: 11, price: 6, param: "30" },
            { id: 12, label: 11, price: 6, param: "60" },
        ],
        mall_daypay: many(3, id => ({ id, need: 10 * id, reward })),
        mall_grow: many(3, id => ({ id, area_id: id, reward: 100 })),
        phone: [
            { id: 2, label: "sign", func_arg: `${many(12, () => 1).join("&")};${many(12, () => 1).join("&")}` },
            { id: 3, label: "seven", func_arg: "1" },
            { id: 100 },
            { id: 101, label: "dial" },
            { id: 103 },
        ],
        phone_dial: [
            { id: 1, tel: "110", dialog: 1, func_type: 1, func_arg: "1", repeat: 1 },
            { id: 6, tel: "666", dialog: 1, func_type: 2 },
        ],
        tavern_buy: many(14, id => ({ id, week: id % 7, limit: 3, reward: gift, price: gift })),
        mansion_town: many(rows, id => ({ id, open_id: id, tax: 100, drop: 1 })),
        mansion_trouble: [1, 2].map(id => ({ id, func_type: id, arg_list: "1000&5", des: `麻烦${id}` })),
        union_farwar: many(5, id => ({ id, gather_list: "1&1", att_list: "101&10", wave_list: "1H101&1", pos: "0&0", bg: 1 })),
        union_farwar_reward: many(3, id => ({ id, need: id, reward })),
        union_shop: many(4, id => ({ id, limit: 3, reward: gift, price: gift })),
        union_task: many(8, id => ({ id, func_type: id, amount: 5, reward, des: `任务${id}` })),
        server_union: many(5, level => ({ level, exp: 100 * (level - 1), amount: 20 })),
        vip: many(5, id => ({ id, need: 100 * id, reward, open: 1 })),
        vip_func: [104, 110].map(id => ({ id, arg_list: "1&2&2&2&2" })),
        wanted: [
            { id: 1, func_type: 4, func_arg: "1", weight: 10, total: 60, reward },
            ...[2, 3].map(id => ({ id, func_type: id, func_arg: "1100&2", weight: 10, total: 5, reward })),
            ...many(8, id => ({ id: id + 3, func_type: 1, func_arg: "1100", weight: 10, total: 5, reward })),
        ],
        solo_segment: [1, 2].map(id => ({ id, need: 10 * id, reward })),
        server: [{ sid: 1, name: "一区", channel: "0&100" }],
        channel: [{ id: 0 }, { id: 100 }],
    };
}
