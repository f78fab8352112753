/*
 * Builds the rows for fighting birds, the dishes made of them and the ranks of two contests.
 * `BIRDS` feeds both `bird` and `drop`, and both compute their ids with `dishes`, so that the
 * drops a bird names are the rows made here. The two rank lists go through `rewarded`, which gives
 * back the table rows and their gifts apart; the gifts are joined in `reward`. Ids come from
 * positions in the arrays, so an entry inserted in the middle renumbers those after it.
 */
import type { BirdPkInforVORow } from "../../../src/config/arena/BirdPkInforVO";
import type { SoloInforVORow } from "../../../src/config/arena/SoloInforVO";
import type { BirdInforVORow } from "../../../src/config/pet/BirdInforVO";
import { BASE, byLevel, draws, goods, numbers, rewarded } from "../cells";

interface Bird {
    name: string;
    des: string;
    /** Factors on health, attack and defence. */
    body: [health: number, attack: number, defence: number];
    /** Chances in percent. */
    miss: number;
    crit: number;
    /** Seconds between two pecks. */
    rof: number;
    /** The clip of its critical hit: 1 claws, 2 beak, 3 feathers. */
    blow: number;
}

const BIRDS: Bird[] = [
    { name: "芦花鸡", des: "会下蛋，也会打架，看心情。", body: [1.1, 0.9, 1.1], miss: 5, crit: 8, rof: 1.5, blow: 2 },
    { name: "斗鸡", des: "早上照镜子，都要先啄两口。", body: [1, 1.15, 0.9], miss: 5, crit: 14, rof: 1.3, blow: 1 },
    { name: "苍鹰", des: "飞得高，看得远，吃得多。", body: [0.9, 1.2, 0.85], miss: 10, crit: 12, rof: 1.4, blow: 1 },
    { name: "夜鸮", des: "白天打架算加班，它会瞪你。", body: [0.95, 1.05, 1], miss: 14, crit: 10, rof: 1.4, blow: 1 },
    { name: "白鹤", des: "单腿站着也能赢，就是爱掉毛。", body: [0.95, 1, 1], miss: 18, crit: 8, rof: 1.4, blow: 2 },
    { name: "乌骨鸡", des: "从里黑到外，脸皮也厚。", body: [1.25, 0.85, 1.25], miss: 3, crit: 6, rof: 1.7, blow: 2 },
    { name: "青鸾", des: "开打以前，先唱一段。", body: [1, 1.1, 1.05], miss: 12, crit: 12, rof: 1.3, blow: 3 },
    { name: "火凤", des: "打输了烧一把，明天又是新的。", body: [1.05, 1.2, 1], miss: 8, crit: 15, rof: 1.4, blow: 3 },
];

const TOP_LEVEL = 60;
/**
 * A range of 10 percent to either side, as "least&most" with two decimals at most: a health of 90
 * × 1.1 = 99 becomes "89.1&108.9".
 */
const around = (value: number): string => [0.9, 1.1].map(factor => Math.round(100 * factor * value) / 100).join("&");
/**
 * The last digit is the quality, from 0 to 5: bird 3 with quality 2 gets `BASE.bird` + 32. A
 * quality of 10 would run into the ids of the next bird.
 */
const dishes = (id: number, quality: number): number => BASE.bird + 10 * id + quality;

/**
 * `need_list` has 59 entries, because nothing is needed beyond the top level; they rise from 1 at
 * level 1 to 30 at level 59.
 */
export const bird: BirdInforVORow[] = BIRDS.map(({ name, des, body, miss, crit, rof, blow }, index) => ({
    id: index + 1,
    name,
    des,
    hp: around(90 * body[0]),
    attack: around(12 * body[1]),
    def: around(9 * body[2]),
    miss: around(miss),
    crit: around(crit),
    bei: "1.5&2",
    rof: around(rof),
    grow_list: "8&10;10&12;12&14;14&17;17&20;20&24",
    need_list: numbers(TOP_LEVEL - 1, level => 1 + Math.floor(level / 2)),
    drop: byLevel(6, step => dishes(index + 1, step - 1)).join("&"),
    crit_id: String(blow),
}));

/** Dishes made of a bird, by its quality. */
const POTS = [
    draws([90, "SKEWER", 1], [10, "SKEWER", 2]),
    draws([70, "SKEWER", 2], [30, "BEGGARS_CHICKEN", 1]),
    draws([90, "BEGGARS_CHICKEN", 1], [10, "BEGGARS_CHICKEN", 2]),
    draws([70, "BEGGARS_CHICKEN", 2], [30, "TREASURE_CHICKEN", 1]),
    draws([90, "TREASURE_CHICKEN", 1], [10, "TREASURE_CHICKEN", 2]),
    draws([60, "TREASURE_CHICKEN", 2], [40, "TREASURE_CHICKEN", 3]),
];

/**
 * The position in `POTS` is the quality, so its length has to match the 6 in `bird`'s `drop`; 8
 * birds make 48 rows.
 */
export const drop = BIRDS.flatMap((_, index) => POTS.map((list, quality) => ({ id: dishes(index + 1, quality), amount: 1, list })));

/** Scores that the segments need. Players start with 1000, so that the first win reaches the first one. */
const SCORES = [1010, 1100, 1250, 1450, 1700, 2000, 2400];
/**
 * Paired with `SCORES` by position, so both need the same length.
 */
const PERCHES = ["破壳", "学飞", "上树", "占枝", "巡山", "穿云", "凤巢"];

const [bird_segment, perchGifts] = rewarded<BirdPkInforVORow>(
    BASE.birdSegment,
    PERCHES.map((name, index) => ({
        id: index + 1,
        name,
        need: SCORES[index],
        gift: goods("HONEY", 3 + 2 * index, "INGOT", 5 + 3 * index),
    })),
);

const STAGES: [name: string, need: number][] = [
    ["看客", 0],
    ["学徒", 50],
    ["擂手", 150],
    ["擂主", 300],
    ["名角", 550],
    ["宗师", 900],
    ["天下第一", 1500],
];

const [solo_segment, stageGifts] = rewarded<SoloInforVORow>(
    BASE.soloSegment,
    STAGES.map(([name, need], index) => ({
        id: index + 1,
        name,
        need,
        gift: goods("INGOT", 10 + 5 * index, "GOLD", 20000 * (index + 1)),
    })),
);

export { bird_segment, solo_segment };
export const reward = [...perchGifts, ...stageGifts];
