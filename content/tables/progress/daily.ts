/*
 * Lists the daily tasks with their points and the four boxes that those points open. All tasks
 * together give 140 points and the last box needs 95, so a player can leave out tasks worth 45
 * points; without the task for paying, 135 remain.
 */
import type { Daily_Box_Infor_VORow } from "../../../src/config/progress/Daily_Box_Infor_VO";
import type { DailyInforVORow } from "../../../src/config/progress/DailyInforVO";
import { BASE, goods, rewarded } from "../cells";

/** Daily tasks; those of the first five minutes bring most of the points. */
const TASKS: [id: number, total: number, score: number, des: string][] = [
    [1, 1, 5, "到设置里存一次档"],
    [7, 5, 15, "打关卡或扫荡5次"],
    [2, 3, 10, "武将吃酱升级3次"],
    [3, 1, 10, "强化成功1次"],
    [4, 2, 10, "收税2次"],
    [5, 1, 5, "巡查1座城"],
    [6, 1, 10, "补一次精力"],
    [8, 1, 10, "练兵升1级"],
    [9, 1, 5, "在酒馆买1样"],
    [10, 1, 5, "在杂货铺买1样"],
    [11, 1, 5, "在工坊做1样"],
    [12, 2, 10, "斗鸟2场"],
    [13, 1, 10, "押镖1趟"],
    [14, 1, 5, "算1卦"],
    [16, 1, 10, "去舌战群儒答题"],
    [17, 3, 10, "在点将台出战3次"],
    [15, 1, 5, "充值1次，不充也能开满箱"],
];

/**
 * Ids are written out, so tasks can be reordered freely. The count also stands in the text of
 * `des`, so change both together.
 */
export const daily: DailyInforVORow[] = TASKS.map(([id, total, score, des]) => ({ id, total, score, des }));

/** Players who do not pay can open all four, too. */
export const [daily_box, reward] = rewarded<Daily_Box_Infor_VORow>(BASE.dailyBox, [
    { id: 1, need: 20, gift: goods("INGOT", 10, "TAX_ORDER", 2, "BUN", 1) },
    { id: 2, need: 50, gift: goods("INGOT", 15, "MAP_MIDDLE", 1, "TAX_ORDER", 2) },
    { id: 3, need: 80, gift: goods("INGOT", 20, "OLD_JAR", 1, "BUN", 1) },
    { id: 4, need: 95, gift: goods("INGOT", 25, "TOKENS_0", 1, "VIP_EXP", 20) },
]);
