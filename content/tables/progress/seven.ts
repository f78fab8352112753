/*
 * Lists the goals of the first week and splits them into table rows and rewards. Goals of the same
 * kind come back on later days with a higher total: kind 4 asks for 80000 on day 1, 120000 on day
 * 3 and 150000 on day 7.
 */
import type { SevenInforVORow } from "../../../src/config/progress/SevenInforVO";
import { BASE, goods, rewarded } from "../cells";

/**
 * The id carries the day, so 33 is the third goal of day 3, and a day has room for nine. `total`
 * is what counts, while `des` repeats it by hand, as in 80000 and 8万, so both have to change
 * together.
 */
type Goal = [id: number, kind: number, total: number, des: string, gift: string];

/** Goals of the first week. Their ids are 10 × day + n, and they are about what a day's play achieves. */
const GOALS: Goal[] = [
    [11, 1, 200, "打倒200个敌人", goods("INGOT", 30, "JAR", 20)],
    [12, 2, 30, "武将放30次技能", goods("GOLD", 10000, "TRAIN_ORDER", 10)],
    [13, 4, 80000, "前十武将战力到8万", goods("INGOT", 30, "BIG_JAR", 3)],
    [21, 8, 10, "算10卦", goods("OMEN", 30, "GOLD", 20000)],
    [22, 3, 10, "打仗用10次道具", goods("PACK_SUPPLY", 2, "INGOT", 20)],
    [23, 9, 5, "斗鸟赢5场", goods("BAIT", 20, "HONEY", 10)],
    [31, 2, 150, "武将放150次技能", goods("MANUSCRIPT", 5, "INGOT", 20)],
    [32, 15, 200, "给街坊送礼，好感共加200", goods("BEGGARS_CHICKEN", 5, "GOLD", 30000)],
    [33, 4, 120000, "前十武将战力到12万", goods("INGOT", 40, "OLD_JAR", 1)],
    [41, 13, 2, "押2趟五车以上的镖", goods("TICKET", 2, "GOLD", 30000)],
    [42, 1, 3000, "打倒3000个敌人", goods("INGOT", 40, "TRAIN_ORDER", 30)],
    [51, 11, 5, "对决赢5场", goods("DUEL_COIN", 100, "INGOT", 20)],
    [52, 10, 3, "斗鸟场赢3场", goods("HONEY", 20, "INGOT", 20)],
    [53, 2, 500, "武将放500次技能", goods("MANUSCRIPT", 15, "GOLD", 50000)],
    [61, 6, 3, "伏击战打通3关", goods("TRAIN_ORDER", 50, "INGOT", 30)],
    [62, 14, 300, "攒300点VIP经验", goods("INGOT", 60, "SOUP", 1)],
    [71, 7, 1, "地下城探完1层", goods("GEM_BAG", 2, "SOCKET_JADE", 2)],
    [72, 4, 150000, "前十武将战力到15万", goods("TOKENS_2", 2, "INGOT", 100)],
    [73, 12, 1, "有一件宝物", goods("CAST_STONE", 5, "INGOT", 50)],
    [74, 5, 1, "远航找到1处宝藏", goods("PEARL", 15, "INGOT", 20)],
];

/**
 * `kind` becomes `func_type` here; `rewarded` takes `gift` out into the rows of `reward`.
 */
export const [seven, reward] = rewarded<SevenInforVORow>(
    BASE.seven,
    GOALS.map(([id, func_type, total, des, gift]) => ({ id, func_type, total, des, gift })),
);
