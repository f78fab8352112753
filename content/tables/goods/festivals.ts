import { surprises } from "../boxes";
import { draws } from "../cells";
import { GOODS } from "../goodIds";

const COMMON = draws(
    [30, "gold", 50000, 100000],
    [20, "premium", 20, 60],
    [15, "oldJar", 1],
    [15, "soup", 1],
    [10, "ticket", 1],
    [8, "tokens0", 1],
    [2, "tokens1", 1],
);

const monthly = (amount: number, good: keyof typeof GOODS) => ({ draws: 1, from: COMMON, sure: `${GOODS[good]}&${amount}&${amount}` });

/** The treat of each month: something of the season, and a surprise. */
// biome-ignore format: one month a line
export const { good, drop } = surprises([
    { id: 1901, name: "一月红包", quality: 3, ...monthly(88, "premium"), gain: "一月签到", des: "拆开才知道厚薄，先说声过年好。" },
    { id: 1902, name: "二月汤圆", quality: 3, ...monthly(5, "bun"), gain: "二月签到", des: "咬开有惊喜，小心烫嘴。" },
    { id: 1903, name: "三月风筝", quality: 3, ...monthly(10, "windCrystal"), gain: "三月签到", des: "线那头拴着一份礼，慢慢收。" },
    { id: 1904, name: "四月新茶", quality: 3, ...monthly(10, "rainwater"), gain: "四月签到", des: "茶罐底下压着一份礼。" },
    { id: 1905, name: "五月樱桃", quality: 3, ...monthly(6, "growFruit"), gain: "五月签到", des: "吃完别扔篮子，礼在底下。" },
    { id: 1906, name: "六月粽子", quality: 3, ...monthly(100, "grain"), gain: "六月签到", des: "解开三道绳，里面包着一份礼。" },
    { id: 1907, name: "七月西瓜", quality: 3, ...monthly(20, "fish"), gain: "七月签到", des: "敲一敲，声音脆的里面有礼。" },
    { id: 1908, name: "八月巧果", quality: 3, ...monthly(5, "jewel"), gain: "八月签到", des: "掰开有份礼，还有半句情诗。" },
    { id: 1909, name: "九月月饼", quality: 3, ...monthly(3, "ticket"), gain: "九月签到", des: "馅是一份礼，比五仁受欢迎。" },
    { id: 1910, name: "十月螃蟹", quality: 3, ...monthly(10, "pearl"), gain: "十月签到", des: "钳子夹着一份礼，先请它松手。" },
    { id: 1911, name: "冬月柿饼", quality: 3, ...monthly(20, "honey"), gain: "十一月签到", des: "一串十个，第三个里面藏着礼。" },
    { id: 1912, name: "腊月热粥", quality: 3, ...monthly(2, "soup"), gain: "十二月签到", des: "喝到底，碗底粘着一份礼。" },
]);
