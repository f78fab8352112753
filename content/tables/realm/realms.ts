/*
 * Builds the realm's stages, areas, rewards and drops from one list of channels. The position of a
 * channel gives its area number, from 1, and every table derives its ids from that number with the
 * same formulas, so the tables find each other by arithmetic alone. Odd and even stages differ
 * throughout: even ones have bosses, a timed boss wave and a drop row, odd ones have watchtowers
 * instead. To change an id formula, change it in stage, area_realm, reward and drop together.
 */
import type { Tables } from "../../../src/config/Tables";
import { BASE, byLevel, type Draw, goods } from "../cells";
import { power, realmLevel, round } from "../curves";
import { enemy } from "../enemies";
import { FIELDS, type Field } from "../fields";
import { gearBox, materialCart } from "../goodIds";
import { realmMap } from "../maps";
import { roleNamed } from "../people";
import { experience, firstWin, gatherList, starList, townLoot } from "../stages";
import { type Army, type Band, band, bandText, rolesIn } from "../waves";

/**
 * What differs from one area to the next. The letters in guests are keys of army, and stars needs
 * four entries, for stages 2, 4, 6 and 8.
 */
interface Channel {
    name: string;
    field: Field;
    tier: number;
    army: Army;
    /** Kinds that come with every second wave. */
    guests: string;
    /** Bosses of the even stages. */
    stars: string[][];
    /**
     * Names in the order of play; there must be STAGES of them, or the last stages get no name.
     */
    stages: string[];
}

/** The television channels that are the areas of the realm; the last one leads home. */
const CHANNELS: Channel[] = [
    {
        name: "雪花台",
        field: "static",
        tier: 6,
        army: { f: "骷髅兵", m: "无常", w: "晕船水军", a: "骷髅弓手" },
        guests: "m",
        stars: [["于吉"], ["于吉", "张宝"], ["于吉", "娄圭"], ["于吉", "于吉"]],
        stages: ["滋滋滩", "天线林", "黑白桥", "拍打山", "重影坡", "花屏城", "彩条谷", "雪花台"],
    },
    {
        name: "古装台",
        field: "palace",
        tier: 7,
        army: { f: "董家兵", c: "飞熊骑", a: "先登弩手", t: "府前护卫" },
        guests: "t",
        stars: [["袁术"], ["董卓"], ["李儒", "李傕"], ["董卓", "袁术"]],
        stages: ["穿帮城门", "道具库", "替身巷", "加戏宫", "忘词亭", "冷宫热炕", "片尾楼", "古装台"],
    },
    {
        name: "武侠台",
        field: "roofs",
        tier: 8,
        army: { f: "解烦兵", c: "并州狼骑", a: "江东弓手", g: "车下虎士", k: "猛虎" },
        guests: "k",
        stars: [["华雄"], ["颜良", "文丑"], ["庞德", "孙坚"], ["吕布"]],
        stages: ["悬崖底下", "秘籍摊", "客栈楼上", "点穴街", "轻功瓦房", "掌门家", "比武场", "武侠台"],
    },
    {
        name: "神话台",
        field: "clouds",
        tier: 9,
        army: { f: "骷髅兵", w: "青面小鬼", m: "无常", g: "牛头", d: "孟婆", a: "骷髅弓手" },
        guests: "d",
        stars: [["夜叉"], ["月妖"], ["炎魔"], ["夜叉", "月妖", "炎魔"]],
        stages: ["南天门", "蟠桃园", "云彩停靠站", "丹房后院", "天河水闸", "雷公家", "月老摊", "神话台"],
    },
    {
        name: "回家台",
        field: "street",
        tier: 9,
        army: { f: "骷髅兵", w: "苍狼", t: "大戟士", a: "骷髅弓手" },
        guests: "w",
        stars: [["程远志"], ["邢道荣", "张梁"], ["判官"], ["阎罗"]],
        stages: ["一盏路灯", "三路末班车", "六号楼", "二单元", "五楼没电梯", "四号门铃", "九宫门锁", "八点档客厅"],
    },
];

const STAGES = 8;
/**
 * Base size passed to band; each later wave adds one, so the four waves ask for 9, 10, 11 and 12.
 */
const WAVE_MEN = 9;
/** Seconds between waves and until the boss; battles here run at double speed. */
const LOOP = 40;
const LEAD_AFTER = 140;
const TOWERS_WAKE = 15;
/** Roughly how many seconds a stage takes. */
const LENGTH = 170;

/** Odd stages are won by destroying the watchtowers, even ones by defeating the bosses. */
function stage({ army, guests, field, stars, stages }: Channel, area: number, number: number): Tables["realm"][number] {
    // Area 2, stage 3 gives 203. The reward and drop tables repeat this formula on top of
    // BASE.realm.
    const id = 100 * area + number;
    const level = realmLevel(area, number);
    // Four waves, with the guests in the second and the fourth. The third asks for "c", a key that
    // only the second and third armies have, so band also gets kinds that an army lacks.
    const bands = ["f", `fa${guests}`, "c", `ta${guests}`].map((kinds, wave) => band(kinds, WAVE_MEN + wave, army));
    // Stage 2 takes stars[0] and stage 8 takes stars[3]. An empty list marks a tower stage, and
    // the boss, drop and tower fields below all test its length.
    const lead = number % 2 ? [] : stars[number / 2 - 1];
    // Bosses named twice become one entry with a count, so that att_list describes each role once:
    // two of "于吉" give a single pair with the number 2.
    const group: Band = [...new Set(lead)].map(one => [roleNamed(one), lead.filter(other => other === one).length]);
    // Bosses share their strength: two get 0.75 health and about 0.71 attack each, three get 0.5
    // and about 0.58. The first stage of an area has no predecessor and writes "0" in open_list,
    // others name the stage before. Stages 1 and 3 have three towers, 5 and 7 have four.
    return {
        id,
        area,
        reward_id: BASE.realm + id,
        drop_id: lead.length ? BASE.realm + id : 0,
        open: 1,
        open_list: number === 1 ? "0" : String(id - 1),
        gather_list: gatherList(LENGTH, 13),
        att_list: [
            ...group.map(([role]) => enemy(role, level, { kind: "boss", health: 1.5 / lead.length, attack: 1 / Math.sqrt(lead.length) })),
            ...rolesIn(bands).map(role => enemy(role, level)),
        ].join(";"),
        location: realmMap(area).towns[number - 1].join("&"),
        star_list: starList(8 * area + number, LENGTH + 30, !!lead.length),
        wave_enemy: bands.map(bandText).join(";"),
        loop_time: LOOP,
        wave_boss: lead.length ? bandText(group) : undefined,
        boss_time: lead.length ? LEAD_AFTER : undefined,
        arg_tower: lead.length ? undefined : `${TOWERS_WAKE}&${3 + (number > 4 ? 1 : 0)}&${round(85 * power(level))}`,
        exp_one: experience(level, 300, 550),
        exp_multi: experience(level, 60, 110),
        name: stages[number - 1],
        bg: FIELDS[field],
    };
}

/**
 * Thresholds of the three boxes in an area. Their positions become the last digit of the reward
 * ids, so a fourth one would also need a row in reward.
 */
const STAR_BOXES = [8, 16, 24];

export const realm = CHANNELS.flatMap((channel, index) => byLevel(STAGES, number => stage(channel, index + 1, number)));

export const area_realm: Tables["area_realm"] = CHANNELS.map(({ name }, index) => ({
    id: index + 1,
    name,
    open: index,
    need_list: STAR_BOXES.join("&"),
    reward: STAR_BOXES.map((_, box) => BASE.realmArea + 10 * (index + 1) + box + 1).join("&"),
}));

/**
 * Answers the ids that stage and area_realm write: eight rows for first wins, then three for the
 * star boxes, in the order of STAR_BOXES.
 */
export const reward = CHANNELS.flatMap(({ tier }, index) => {
    const area = index + 1;
    const first = BASE.realmArea + 10 * area;
    return [
        ...byLevel(STAGES, number => ({
            id: BASE.realm + 100 * area + number,
            list: firstWin(realmLevel(area, number), number % 2 === 0, tier),
        })),
        { id: first + 1, list: goods("INGOT", 50, materialCart(tier), 3) },
        { id: first + 2, list: goods("INGOT", 80, gearBox(tier), 3, "GEM_TREASURE", 1) },
        { id: first + 3, list: goods("INGOT", 120, "TOKENS_2", area) },
    ];
});

/** All materials for equipment, see gearMaterial. */
const PARTS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
/** Materials of lower tiers, by the town that drops them: they are still needed to make equipment. */
const OLD_CARTS = [[0], [1], [2, 3], [4, 5]];

/**
 * Only even stages get a row, as odd ones carry drop_id 0. The ten parts are dealt out by
 * remainder: stage 2 drops 0, 4 and 8, stage 4 drops 1, 5 and 9, stage 6 drops 2 and 6, stage 8
 * drops 3 and 7. Together they cover all parts, so each area yields a full set.
 */
export const drop = CHANNELS.flatMap(({ tier }, index) =>
    [2, 4, 6, 8].map((number, town) => ({
        id: BASE.realm + 100 * (index + 1) + number,
        ...townLoot(
            realmLevel(index + 1, number),
            tier,
            PARTS.filter(part => part % 4 === town),
            ...OLD_CARTS[town].map((old): Draw => [4, materialCart(old), 1]),
        ),
    })),
);
