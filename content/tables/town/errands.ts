/*
 * Turns a compact list of errands into the rows of gen and their drops. Each errand gets its own
 * loot, which depends only on its need: thanks scales the gold with it and leaves the random goods
 * alike for all. The two exported tables come from one call of dropping and have to be used
 * together.
 */
import type { GenInforVORow } from "../../../src/config/town/GenInforVO";
import { BASE, draws, dropping, goods, sure } from "../cells";
import type { GoodName } from "../goodIds";

/**
 * The order of the fields is that in which the map below unpacks them; picture ends up as the
 * icon, and two errands share each one.
 */
type Errand = [picture: number, name: string, need: number, good: GoodName | number, amount: number];

/** Errands for the neighbours, and the goods that one step costs: common ones of which players have too many. */
const ERRANDS: Errand[] = [
    [1, "给土地庙修屋顶", 8, "GRAIN", 10],
    [1, "给王寡妇补院墙", 10, "SCRAP", 8],
    [2, "替驿站送家书", 6, "JAR", 2],
    [2, "替新兵寄鞋回家", 8, "GRAIN", 12],
    [3, "找回钻进谷仓的猫", 6, "MILLET", 1],
    [3, "哄房梁上的猫下来", 8, "BAIT", 1],
    [4, "帮老农收麦子", 12, "GRAIN", 8],
    [4, "赶走偷米的麻雀", 8, "GOLD", 1500],
    [5, "给粥棚添把柴", 10, "GRAIN", 10],
    [5, "给病号炖锅热汤", 6, "SKEWER", 1],
    [6, "给铁匠铺添炉炭", 10, "SCRAP", 10],
    [6, "陪小铁匠试新锤子", 6, "SCRAP", 6],
    [7, "陪县尉钓一下午鱼", 6, "BAIT", 1],
    [7, "捞回河里的官帽", 8, "GOLD", 2000],
    [8, "替书院抄完这本书", 8, "JAR", 3],
    [8, "教孩子写名字", 6, "GOLD", 2500],
    [9, "喂饱驿站的懒马", 12, "GRAIN", 8],
    [9, "给瘸腿马打副新掌", 8, "SCRAP", 10],
    [10, "帮酒坊搬坛子", 10, "GOLD", 1500],
    [10, "尝出哪坛酒兑了水", 5, "WINE", 1],
    [11, "给满街灯笼换新纸", 8, "LAMP_OIL", 1],
    [11, "够下树上的风筝", 6, "GOLD", 2000],
    [12, "劝两家别为鸡吵架", 6, "SKEWER", 1],
    [12, "替里正喊一圈话", 8, "GOLD", 1800],
];

/** The farewell meal, which resets the training of a troop. */
const thanks = (need: number) => ({
    amount: 2,
    reward: sure("GOLD", 1500 * need, 2500 * need),
    list: draws(
        [10, "FAREWELL_MEAL", 1],
        [20, "BIG_JAR", 2, 4],
        [15, "PURSE", 1, 2],
        [15, "TRAIN_ORDER", 5, 10],
        [10, "TAX_ORDER", 1],
        [10, "GIFT_BASKET", 1],
        [10, "MAP_NORTH", 1],
    ),
});

/**
 * Ids follow the position in ERRANDS, so an errand put in the middle renumbers those after it. The
 * fifth has need 6 and therefore brings 9000 to 15000 gold.
 */
export const [gen, drop] = dropping<GenInforVORow>(
    BASE.gen,
    ERRANDS.map(([icon, name, need, good, amount], index) => ({
        id: index + 1,
        name,
        icon,
        need,
        price: goods(good, amount),
        loot: thanks(need),
    })),
);
