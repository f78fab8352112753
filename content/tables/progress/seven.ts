import type { SevenInforVORow } from "../../../src/config/progress/SevenInforVO";
import { BASE, goods, rewarded } from "../cells";

type Goal = [id: number, kind: number, total: number, des: string, gift: string];

/** Goals of the first week: 10 × day + n, about as far as a day's play leads. */
const GOALS: Goal[] = [
    [11, 1, 200, "打倒200个敌人", goods("premium", 30, "jar", 20)],
    [12, 2, 30, "武将放30次技能", goods("gold", 10000, "trainOrder", 10)],
    [13, 4, 80000, "前十武将战力到8万", goods("premium", 30, "bigJar", 3)],
    [21, 8, 10, "算10卦", goods("omen", 30, "gold", 20000)],
    [22, 3, 10, "打仗用10次锦囊", goods("packSupply", 2, "premium", 20)],
    [23, 9, 5, "斗鸟赢5场", goods("bait", 20, "honey", 10)],
    [31, 5, 3, "远航找到3处宝藏", goods("pearl", 15, "premium", 20)],
    [32, 15, 200, "给街坊送礼，好感共加200", goods("beggarsChicken", 5, "gold", 30000)],
    [33, 4, 200000, "前十武将战力到20万", goods("premium", 40, "oldJar", 1)],
    [41, 13, 2, "押2趟五车以上的镖", goods("ticket", 2, "gold", 30000)],
    [42, 1, 3000, "打倒3000个敌人", goods("premium", 40, "trainOrder", 30)],
    [51, 11, 5, "对决赢5场", goods("duelCoin", 100, "premium", 20)],
    [52, 10, 3, "斗鸟擂台赢3场", goods("honey", 20, "premium", 20)],
    [53, 2, 500, "武将放500次技能", goods("manuscript", 15, "gold", 50000)],
    [61, 6, 3, "伏击战打通3关", goods("trainOrder", 50, "premium", 30)],
    [62, 14, 300, "攒300点VIP经验", goods("premium", 60, "soup", 1)],
    [71, 7, 1, "地下城探完1层", goods("gemBag", 2, "socketJade", 2)],
    [72, 4, 300000, "前十武将战力到30万", goods("tokens2", 2, "premium", 100)],
    [73, 12, 1, "有一件宝物", goods("castStone", 5, "premium", 50)],
];

export const [seven, reward] = rewarded<SevenInforVORow>(
    BASE.seven,
    GOALS.map(([id, func_type, total, des, gift]) => ({ id, func_type, total, des, gift })),
);
