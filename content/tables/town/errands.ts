import type { GenInforVORow } from "../../../src/config/town/GenInforVO";
import { BASE, draws, dropping, goods, sure } from "../cells";
import type { GoodName } from "../goodIds";

type Errand = [picture: number, name: string, need: number, good: GoodName | number, amount: number];

/** What the neighbours need, and what one step of help costs: things that lie about in every storeroom. */
const ERRANDS: Errand[] = [
    [1, "给土地庙修屋顶", 8, "grain", 10],
    [1, "给王寡妇补院墙", 10, "scrap", 8],
    [2, "替驿站送家书", 6, "jar", 2],
    [2, "替新兵寄鞋回家", 8, "grain", 12],
    [3, "找回钻进谷仓的猫", 6, "millet", 1],
    [3, "哄房梁上的猫下来", 8, "bait", 1],
    [4, "帮老农收麦子", 12, "grain", 8],
    [4, "赶走偷米的麻雀", 8, "gold", 1500],
    [5, "给粥棚添把柴", 10, "grain", 10],
    [5, "给病号炖锅热汤", 6, "skewer", 1],
    [6, "给铁匠铺添炉炭", 10, "scrap", 10],
    [6, "陪小铁匠试新锤子", 6, "scrap", 6],
    [7, "陪县尉钓一下午鱼", 6, "bait", 1],
    [7, "捞回河里的官帽", 8, "gold", 2000],
    [8, "替书院抄完这本书", 8, "jar", 3],
    [8, "教孩子写自己名", 6, "gold", 2500],
    [9, "喂饱驿站的懒马", 12, "grain", 8],
    [9, "给瘸腿马打副新掌", 8, "scrap", 10],
    [10, "帮酒坊搬坛子", 10, "gold", 1500],
    [10, "尝出哪坛酒兑了水", 5, "wine", 1],
    [11, "给满街灯笼换新纸", 8, "lampOil", 1],
    [11, "够下树上的风筝", 6, "gold", 2000],
    [12, "劝两家别为鸡吵架", 6, "skewer", 1],
    [12, "替里正喊一圈话", 8, "gold", 1800],
];

/** Old things become new soldiers: the farewell meal lets one troop be retrained. */
const thanks = (need: number) => ({
    amount: 2,
    reward: sure("gold", 1500 * need, 2500 * need),
    list: draws(
        [10, "farewellMeal", 1],
        [20, "bigJar", 2, 4],
        [15, "purse", 1, 2],
        [15, "trainOrder", 5, 10],
        [10, "taxOrder", 1],
        [10, "giftBasket", 1],
        [10, "mapNorth", 1],
    ),
});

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
