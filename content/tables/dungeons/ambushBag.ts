import type { Fjz_GoodInforVORow } from "../../../src/config/campaign/Fjz_GoodInforVO";

/** What fallen enemies drop: the effect, the least and the most of a small and of a great dose. */
const MEDICINES: [name: string, des: string, effect: number, small: [number, number], great: [number, number]][] = [
    ["布口袋", "多###0个帛书格子。", 0, [1, 1], [1, 2]],
    ["壮骨酒", "攻击加###0%。", 1, [6, 12], [15, 25]],
    ["薄荷水", "攻速加###0。", 2, [3, 6], [8, 14]],
    ["辣椒面", "暴击加###0%。", 3, [3, 6], [8, 14]],
    ["跌打油", "暴击倍数加###0。", 4, [0.1, 0.2], [0.25, 0.45]],
    ["醒脑茶", "法术暴击加###0%。", 5, [3, 6], [8, 14]],
    ["朱砂丸", "法暴倍数加###0。", 6, [0.1, 0.2], [0.25, 0.45]],
    ["明目膏", "射程加###0。", 7, [10, 20], [25, 45]],
    ["金疮药", "回###0%体力。", 8, [20, 35], [50, 80]],
];

const GREAT_FROM = 6;

const medicines = MEDICINES.flatMap(([name, des, effect, small, great], index) => [
    { id: 101 + index, weight: effect ? 10 : 4, quality: 2, name, des, open: 1, arg_list: [effect, ...small].join("&") },
    {
        id: 111 + index,
        weight: effect ? 4 : 2,
        quality: 4,
        name: `好${name}`,
        des,
        open: GREAT_FROM,
        arg_list: [effect, ...great].join("&"),
    },
]);

/** Skills that can be found on silk scrolls; those that affect the whole field come later and are rare. */
const PLAIN = [600, 601, 602, 603, 604, 605, 610, 611, 612, 613, 614, 615, 616, 617];
const FINE = [607, 608, 609, 618, 619, 620, 629];
const GREAT = [606, 621, 622, 623, 624, 625];

const silks = [
    ...PLAIN.map((skill, index) => ({ skill, weight: 10, open: 1 + Math.floor(index / 5) })),
    ...FINE.map((skill, index) => ({ skill, weight: 6, open: 4 + index })),
    ...GREAT.map((skill, index) => ({ skill, weight: 3, open: 8 + 2 * index })),
];

export const fuben_fjzbag: Fjz_GoodInforVORow[] = [
    ...medicines.sort((a, b) => a.id - b.id),
    ...silks.map(({ skill, ...row }, index) => ({
        id: 201 + index,
        ...row,
        quality: 0,
        name: "帛书",
        des: "教武将一招。",
        arg_list: String(skill),
    })),
];
