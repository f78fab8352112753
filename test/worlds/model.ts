/*
 * Provides a complete small world of tables and puts the player's state on top of it without a
 * screen. `startModel` forgets the old singletons, replaces the notices by recorders, merges the
 * given tables with the small ones, loads them, and only then starts the state holders anew. The
 * rows refer to each other by id across tables, so a changed id has to be followed through heroes,
 * goods, skills and suits. Tests read the recorded messages from the returned object.
 */
import { ConfigGame } from "../../src/config/ConfigGame";
import type { EquipInforVORow } from "../../src/config/goods/EquipInforVO";
import type { HeroInforVORow } from "../../src/config/hero/HeroInforVO";
import type { RoleInforVORow } from "../../src/config/hero/RoleInforVO";
import type { Tables } from "../../src/config/Tables";
import { forgetAll } from "../../src/engine/single";
import { EquipProxy } from "../../src/model/equip/EquipProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { GrailProxy } from "../../src/model/grail/GrailProxy";
import { VassalProxy } from "../../src/model/hero/VassalProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { Notice } from "../../src/model/notify";
import { OnlineProxy } from "../../src/model/option/OnlineProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { UnlockProxy } from "../../src/model/unlock/UnlockProxy";

/** The messages that the state has requested since the start: "popText:…", "lackText:1002", … */
interface StartedModel {
    /**
     * The recorders push into this same array, so messages that come after the start show up here
     * too. Each entry is the notice's name, a colon and its first argument.
     */
    said: string[];
}

/**
 * Returns its argument unchanged; it exists for the type argument, with which the compiler checks
 * a literal against its row type and rejects misspelt columns.
 */
const row = <Row>(row: Row): Row => row;
/**
 * Skin and icon take the role's own id. In `TABLES` heroes get type 1 and the soldier 201 type 0,
 * while `main` is 0, 1, 2 for 101 to 103 and 0 for the later heroes.
 */
export const role = (id: number, name: string, main: number, type: number) =>
    row<RoleInforVORow>({ id, name, main, type, skin_id: id, icon_id: id, skill_id: 201 });
/**
 * Has to go with a `role` row of the same id, and its skill 101 and army 201 are rows of `TABLES`.
 * The token is good 3000 plus the id, so hero 101 needs `3101&10`; the `good` table builds its
 * token rows with the same sum, and both have to change together.
 */
export const hero = (id: number, rare: number) =>
    row<HeroInforVORow>({
        id,
        rare,
        skill_id: 101,
        army_id: 201,
        give_need: 1500,
        att_list: "200&20&10&8&5&1.5&1.5&5&6&1&2&60&100&50&80&5&4",
        pow_list: "10&12&14&16",
        agi_list: "8&9&10&11",
        wit_list: "6&7&8&9",
        star_list: "1000&10;1000&20;1000&30",
        token: `${3000 + id}&10`,
    });
/**
 * Makes one piece for the slot `body`. `att_list` has three groups, as many as `att_num` says;
 * each begins with a number followed by five pairs. `TABLES` makes the suit at the default level 1
 * and adds 2101, a second piece for slot 1 with limit level 20, which is outside the suit.
 */
const equip = (id: number, body: number, level = 1) =>
    row<EquipInforVORow>({
        id,
        body,
        name: `装备${id}`,
        quality: 1,
        limit_level: level,
        limit_att: 0,
        att_num: 3,
        att_list: "4|1&1|2&2|3&3|4&4|5&5;3|10&10|20&20|30&30|40&40|50&50;7|1&1|1&1|1&1|1&1|1&1",
    });

/** The heroes 101 and up: 101 to 103 are of strength, agility and wisdom, from 104 on twelve more of strength. */
const HEROES = Array.from({ length: 15 }, (_, i) => 101 + i);
/** Seven pieces for the slots 1 to 7; they are the suit 1. */
const SUIT = [2001, 2002, 2003, 2004, 2005, 2006, 2007];

/** Small tables in which every rule of the player's state finds a row. */
export const TABLES = {
    define: [
        { key: "HERO_MAX_STAR", value: "3&3&3&3" },
        { key: "HERO_MAX_LEVEL", value: "60&70&80&100" },
        { key: "LORD_MAX_LEVEL", value: "100" },
        { key: "EQUIP_QUALITY_ARG", value: "1&1.2&1.5" },
        { key: "SOLO_SCORE", value: "1000&1&1&1&1" },
        { key: "DEFAULT_DXC_NUM", value: "5" },
        { key: "MAX_PET_NUM", value: "20" },
    ],
    lang: [
        { id: 105, content: "力量&敏捷&智力&生命&攻击&物防&法防&闪避&物暴伤&法暴伤&物暴率&法暴率&物减&法减&速度&攻速" },
        { id: 106, content: "###0倍" },
        { id: 126, content: "数量：###0" },
        { id: 127, content: "售价：###0" },
        { id: 131, content: "未开启" },
        { id: 132, content: "未镶嵌" },
        { id: 359, content: "主公升至###0级" },
        { id: 441, content: "暂未开放" },
        { id: 490, content: "装备背包已满" },
        { id: 628, content: "主公升至###0级，体力上限###1" },
        { id: 687, content: "主公###0级开放聊天" },
        { id: 722, content: "主公###0级开放远征" },
        { id: 740, content: "通过炼狱第###0层开放###1" },
        { id: 742, content: "通过炼狱第###0层开放充值" },
        { id: 765, content: "正在治理###0" },
    ],
    role: [...HEROES.map(id => role(id, `英雄${id}`, id <= 103 ? id - 101 : 0, 1)), role(201, "步兵", 0, 0)],
    role_skin: [],
    hero: HEROES.map(id => hero(id, id <= 103 ? id - 100 : 2)),
    skill: [
        { id: 101, name: "横扫", des: "造成###0%伤害", param_list: "100;120;150" },
        { id: 201, name: "坚守", des: "防御提高###0%", param_list: "10;20;30" },
        { id: 301, name: "鼓舞", des: "全军攻击提高###0%", param_list: "5;10" },
        { id: 401, name: "圣物之力", des: "造成###0伤害", param_list: "1;2;3" },
    ],
    army: [{ id: 201, time: 5, wood: 10, mine: 0, att_list: "12.5&2&1.5&1&5&1.5&1.5&5&5&0&0&50&90" }],
    army_train: [
        {
            id: 1,
            role_id: 201,
            func_type: 0,
            func_arg: 3,
            dot_list: "1&2",
            need_list: "1000&10;1000&20",
            att_fix_list: "5&10",
            att_per_list: "10&20",
        },
        { id: 2, role_id: 201, func_type: 0, func_arg: 10, dot_list: "1", need_list: "1000&10", att_per_list: "2" },
        { id: 3, role_id: 201, func_type: 1, func_arg: 201, dot_list: "1&1&1", need_list: "1000&1;1000&1;1000&1" },
    ],
    body: [1, 2, 3, 4, 5, 6, 7].map(id => ({ id, att_id: 3 })),
    body_forge_arg: [{ id: 4, level: 2, ratio: 1.5, extra: 10 }],
    good: [
        { id: 1000, name: "金币", label: 1 },
        { id: 1001, name: "元宝", label: 1 },
        { id: 1002, name: "体力", label: 1 },
        { id: 1008, name: "贵族经验", label: 1 },
        { id: 1100, name: "锦囊", label: 1, quality: 2, func_type: 3, func_arg: "10&1", sell: 5 },
        { id: 1101, name: "木匣", label: 1, quality: 1, func_type: 4, func_arg: "1" },
        { id: 1300, name: "战鼓", label: 3, func_type: 102, func_arg: "2&301" },
        { id: 1400, name: "玛瑙", label: 1, func_type: 103, func_arg: "3&50" },
        ...HEROES.map(id => ({ id: 3000 + id, name: `信物${id}`, label: 4, quality: 3 })),
    ],
    equip: [...SUIT.map((id, i) => equip(id, i + 1)), equip(2101, 1, 20)],
    equip_suit: [{ id: 1, name: "青龙", equip_list: SUIT.join("&"), att_list: "4&10&0|3&5&1|0&20&0" }],
    reward: [{ id: 1, list: "1001&50|1101&2" }],
    drop: [{ id: 1, amount: 1, reward: "1000&5&5", list: "30&1100&1&1;170&1101&1&3" }],
    grail: [
        { id: 1, name: "玉玺", skill: 401, skill_start: 1, skill_max: 3, limit_level: 20, limit_role: -1, att_list: "4&0&10&10|3&1&5&5" },
        { id: 2, name: "虎符", skill: 401, skill_start: 1, skill_max: 3, limit_level: 1, limit_role: 1, att_list: "0&0&5&5" },
    ],
    grail_level_arg: [
        { id: 4, per: 0, ratio_list: "1.1&1.2&1.5", extra_list: "1&2&20" },
        { id: 3, per: 1, ratio_list: "1&1&2", extra_list: "0&0&0" },
        { id: 0, per: 0, ratio_list: "1&1&1", extra_list: "1&2&3" },
    ],
    hero_karma: [{ id: 1, name: "桃园", att: "4&7&0", hero_list: "101&10|102&10" }],
    hero_office: [{ main: 0, level: 1, need_br: 100, name: "校尉", need_list: "1000&1", att_list: "4&5&0|0&10&1" }],
    hero_viscus: [
        { id: 2, main: 0, need_level: 20, need_list: "1000&1", att: "3&200" },
        { id: 1, main: 0, need_level: 10, need_list: "1000&1", att: "3&100" },
    ],
    hero_fashion: [{ id: 1, hero_id: 101, skin_id: 1001, need_list: "1001&1", att_list: "4&3&0", name: "锦袍" }],
    union_att: [{ id: 1, name: "虎贲", main: 0, need_level: 1, att_list: "4&11&0|4&22&0", need_list: "1000&1;1000&2" }],
    mansion_talent: [
        { id: 1, func_type: 1, func_arg: "1&4", open_list: "0", level_list: "1&5", dot_list: "1&2", arg_list: "3&6", pos: "0&0" },
        { id: 2, func_type: 2, func_arg: "301&1", open_list: "1", level_list: "1&1", dot_list: "1&1", pos: "0&0" },
    ],
    npc: [
        { id: 103, name: "驯鸟人", open: 16 },
        { id: 202, name: "镖头", open: 20 },
        { id: 204, name: "教头", open: 0 },
    ],
    npc_feel: [
        { npc_id: 202, need_feel: 50, func_type: 15, func_arg: "1" },
        { npc_id: 202, need_feel: 100, func_type: 15, func_arg: "1" },
        { npc_id: 202, need_feel: 10, func_type: 1, func_arg: "6&4&5&1" },
        { npc_id: 202, need_feel: 10, func_type: 13, func_arg: "5&7" },
        { npc_id: 202, need_feel: 20, func_type: 13, func_arg: "7&9" },
    ],
    lord_energy: [
        { level: 1, energy: 100 },
        { level: 30, energy: 130 },
    ],
    mark: [
        { id: 3, max: 5, daily: 1 },
        { id: 5, max: 0, daily: 0 },
        { id: 7, max: 5, daily: 1 },
        { id: 18, max: 1, daily: 1 },
        { id: 23, max: 0, daily: 1 },
        { id: 44, max: 604_800, daily: 0 },
        { id: 53, max: 0, daily: 1 },
        { id: 100, max: 0, daily: 0 },
    ],
    unlock: [
        { id: 2, open: 3, name: "府邸", reward: 1 },
        { id: 15, open: 1, name: "充值", reward: 1 },
        { id: 16, open: 12, name: "斗鸟", reward: 1 },
        { id: 20, open: 4, name: "押镖", reward: 1 },
        { id: 99, open: 0, name: "未定", reward: 1 },
    ],
    hell: [1, 2, 3, 4, 5].map(id => ({ id, bg: 1, open: id < 5 ? 1 : 0, reward: 1 })),
    online: [
        { id: 1, time: 5, reward: 1 },
        { id: 2, time: 10, reward: 1 },
    ],
    activity_time: [1, 2, 3, 5, 6, 200].map(id => ({ id, label: `activity${id}`, start: "2024/01/01", end: "2024/01/02" })),
} satisfies Partial<Tables>;

/**
 * Resets the player's state to that of a new player, on these small tables. Given tables replace
 * the small ones; definitions and texts are added to them. With `fresh: false` the stage that a test has opened is kept.
 */
export async function startModel({ tables = {}, fresh = true }: { tables?: Partial<Tables>; fresh?: boolean } = {}): Promise<StartedModel> {
    // Comes before the first use of an `instance` below, so that tables and holders are set up on
    // new objects. With `fresh: false` the old objects stay, but the holders listed below are
    // still started anew.
    if (fresh) forgetAll();
    // A new array for each start: the notices are replaced as well, so an earlier result gets no
    // further messages.
    const said: string[] = [];
    // Keeps just the first argument, and of an array only its length: a text "a" gives
    // "popText:a", a list of three gives the name and 3, and no argument gives "undefined".
    // Callbacks among the arguments are not called, so a test that needs an answer to a message
    // has to wrap the notice, as `offline` does with `serverSays`.
    for (const name of Object.keys(Notice) as (keyof typeof Notice)[])
        Notice[name] = (...values: unknown[]) => void said.push(`${name}:${Array.isArray(values[0]) ? values[0].length : values[0]}`);
    // A given table replaces the small one as a whole, not row by row: a `mark` table with one row
    // leaves just that row. `define` and `lang` stand after both spreads because they are joined
    // instead. Their order differs: given definitions follow the small ones, given texts precede
    // them.
    const world: Partial<Tables> = {
        ...TABLES,
        ...tables,
        define: [...TABLES.define, ...(tables.define ?? [])],
        lang: [...(tables.lang ?? []), ...TABLES.lang],
    };
    // A table that neither side has reads as an empty list instead of undefined, so loading can
    // walk through it, and small tables can pass as the full `Tables`. A table given as undefined
    // also ends up empty, as the spread above has already overwritten the small one.
    const whole = new Proxy(world, { get: (all, name) => Reflect.get(all, name) ?? [] }) as Tables;
    // Awaited so that the tables are in place before the first holder starts.
    await ConfigGame.instance.initilize(whole);
    // Runs in the listed order, with the lord last, after goods, equipment and vassals. Holders
    // outside this list, such as `HeroProxy`, are not started here.
    for (const holder of [HellProxy, UnlockProxy, MarkProxy, GoodProxy, EquipProxy, GrailProxy, VassalProxy, OnlineProxy, LordProxy])
        holder.instance.startNew();
    return { said };
}
