/*
 * Makes twelve goods, ids 1901 to 1912, that differ in their fixed part but share one random pool.
 * Each row spreads the result of monthly, which pairs a single draw from COMMON with a sure amount
 * of one good; surprises then turns the rows into the goods and their drops together.
 */
import { Good } from "../../../src/config/ids/Good";
import { surprises } from "../boxes";
import { draws } from "../cells";

/**
 * The first numbers add up to 100, so each reads as a percentage: 30 for gold, 2 for TOKENS_1.
 * Keep that sum when changing one.
 */
const COMMON = draws(
    [30, "GOLD", 50000, 100000],
    [20, "INGOT", 20, 60],
    [15, "OLD_JAR", 1],
    [15, "SOUP", 1],
    [10, "TICKET", 1],
    [8, "TOKENS_0", 1],
    [2, "TOKENS_1", 1],
);

/**
 * The amount is written twice because the string holds a range, here with equal ends: 88 of INGOT
 * gives the id of INGOT followed by &88&88.
 */
const monthly = (amount: number, good: keyof typeof Good) => ({ draws: 1, from: COMMON, sure: `${Good[good]}&${amount}&${amount}` });

/** The treat of each month: something of the season, and a surprise. */
// biome-ignore format: one month a line
export const { good, drop } = surprises([
    { id: 1901, name: "一月红包", quality: 3, ...monthly(88, "INGOT"), gain: "一月签到", des: "拆开才知道厚薄，先说声过年好。" },
    { id: 1902, name: "二月汤圆", quality: 3, ...monthly(5, "BUN"), gain: "二月签到", des: "咬开有惊喜，小心烫嘴。" },
    { id: 1903, name: "三月风筝", quality: 3, ...monthly(10, "WIND_CRYSTAL"), gain: "三月签到", des: "线那头拴着一份礼，慢慢收。" },
    { id: 1904, name: "四月新茶", quality: 3, ...monthly(10, "RAINWATER"), gain: "四月签到", des: "茶罐底下压着一份礼。" },
    { id: 1905, name: "五月樱桃", quality: 3, ...monthly(6, "GROW_FRUIT"), gain: "五月签到", des: "吃完别扔篮子，礼在底下。" },
    { id: 1906, name: "六月粽子", quality: 3, ...monthly(100, "GRAIN"), gain: "六月签到", des: "解开三道绳，里面包着一份礼。" },
    { id: 1907, name: "七月西瓜", quality: 3, ...monthly(20, "FISH"), gain: "七月签到", des: "敲一敲，声音脆的里面有礼。" },
    { id: 1908, name: "八月巧果", quality: 3, ...monthly(5, "JEWEL"), gain: "八月签到", des: "掰开有份礼，还有半句情诗。" },
    { id: 1909, name: "九月月饼", quality: 3, ...monthly(3, "TICKET"), gain: "九月签到", des: "馅是一份礼，比五仁受欢迎。" },
    { id: 1910, name: "十月螃蟹", quality: 3, ...monthly(10, "PEARL"), gain: "十月签到", des: "钳子夹着一份礼，先请它松手。" },
    { id: 1911, name: "冬月柿饼", quality: 3, ...monthly(20, "HONEY"), gain: "十一月签到", des: "一串十个，第三个里面藏着礼。" },
    { id: 1912, name: "腊月热粥", quality: 3, ...monthly(2, "SOUP"), gain: "十二月签到", des: "喝到底，碗底粘着一份礼。" },
]);
