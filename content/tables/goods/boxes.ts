/*
 * Describes the surprise boxes and hands them to `surprises`, which returns both the goods and
 * their drops. The contents are strings of weighted entries; groups joined by semicolons form one
 * pool for the box. Weights are relative, since the pools add up to different totals.
 */
import { surprises } from "../boxes";
import { draws } from "../cells";
import { gemsOf } from "../gems";
import { gearMaterial, token } from "../goodIds";
import { HERO_LIST } from "../heroList";

/** Each of some goods as often as the others. */
const oneOf = (ids: number[], amount: number, weight = 1): string =>
    draws(...ids.map((id): [number, number, number] => [weight, id, amount]));

/**
 * Ten tokens of one hero, with equal chances for the heroes of that rarity. A hero added to
 * HERO_LIST joins the matching box by himself.
 */
const tokensOf = (rare: number): string =>
    oneOf(
        HERO_LIST.filter(hero => hero.rare === rare).map(({ id }) => token(id)),
        10,
    );

/**
 * Each of the 18 battle items stands in exactly one group; one left out could not come from the
 * supply box 1505. That box weighs them 6, 3 and 1 apiece, so the eight rare ones together have 8
 * of 53.
 */
const BATTLE_ITEMS = {
    cheap: [1402, 1403, 1408, 1415, 1418],
    good: [1401, 1407, 1412, 1416, 1417],
    rare: [1404, 1405, 1406, 1409, 1410, 1411, 1413, 1414],
};

/**
 * The weights add up to 95, so fish comes in 50 of 95 draws, a little more than half.
 */
const PET_FOOD = draws(
    [50, "FISH", 3, 6],
    [15, "BONE", 1],
    [10, "GROW_FRUIT", 1, 2],
    [10, "FLAIR_FRUIT", 1, 2],
    [10, "LATENT_FRUIT", 1, 2],
);

const SMALL_CHANGE = draws([40, "GOLD", 2000, 6000], [20, "GRAIN", 10, 25], [15, "BAIT", 1, 3], [15, "JAR", 3, 6], [10, "LAMP_OIL", 1, 2]);

/**
 * `oneOf` gives its weight to each id, not to the group: six materials at 10 make 60 of 105, so
 * more than half of the draws are parts for gear, of tiers 3 and 4.
 */
const IRON_BOX = [
    draws([20, "GOLD", 10000, 20000], [10, "DARK_IRON", 3, 6], [10, "SCRAP", 10, 20], [5, "FORGE_STONE", 1, 2]),
    oneOf([gearMaterial(3, 7), gearMaterial(3, 8), gearMaterial(3, 9), gearMaterial(4, 7), gearMaterial(4, 8), gearMaterial(4, 9)], 3, 10),
].join(";");

/**
 * Gems have 42 of 91: seven kinds at 4 for grade 4 and at 2 for grade 5. Another kind of gem would
 * raise their share at the expense of ingots and gold.
 */
const GOLD_BOX = [draws([35, "INGOT", 30, 80], [14, "GOLD", 60000, 120000]), oneOf(gemsOf(4), 1, 4), oneOf(gemsOf(5), 1, 2)].join(";");

// biome-ignore format: one box a line
export const { good, drop } = surprises([
    { id: 1505, name: "锦囊补给", quality: 2, shop_price: 30, draws: 3, from: [oneOf(BATTLE_ITEMS.cheap, 1, 6), oneOf(BATTLE_ITEMS.good, 1, 3), oneOf(BATTLE_ITEMS.rare, 1)].join(";"), gain: "悬赏、元宝铺", des: "随手摸出三件装锦囊的道具。" },
    { id: 1506, name: "见面礼篮", quality: 2, shop_price: 25, draws: 5, from: oneOf([1151, 1152, 1153, 1154, 1155, 1156, 1157, 1158], 1), gain: "悬赏、元宝铺", des: "装着五份武将爱收的礼，谁爱啥看运气。" },
    { id: 1507, name: "宠物食盒", quality: 2, shop_price: 30, draws: 3, from: PET_FOOD, gain: "军团商店、元宝铺", des: "口粮和果子随便装，宠物比你先闻到。" },
    { id: 1550, name: "碎宝石袋", quality: 1, shop_price: 40, draws: 3, from: [oneOf(gemsOf(1), 1, 7), oneOf(gemsOf(2), 1, 3)].join(";"), gain: "地下城、元宝铺", des: "倒出三颗1到2级的宝石，摇着哗啦响。" },
    { id: 1551, name: "宝石匣", quality: 3, shop_price: 150, draws: 3, from: [oneOf(gemsOf(3), 1, 7), oneOf(gemsOf(4), 1, 3)].join(";"), gain: "地下城、元宝铺", des: "里面躺着三颗3到4级的宝石。" },
    { id: 1552, name: "珍宝匣", quality: 5, draws: 2, from: [oneOf(gemsOf(5), 1, 7), oneOf(gemsOf(6), 1, 3)].join(";"), gain: "地下城，要往深处走", des: "里面躺着两颗5到6级的宝石，晃眼。" },
    { id: 1553, name: "良将信物匣", quality: 3, draws: 1, from: tokensOf(0), gain: "工坊，用将魂换", des: "开出10个信物，是哪位良将看缘分。" },
    { id: 1554, name: "名将信物匣", quality: 4, draws: 1, from: tokensOf(1), gain: "工坊，用将魂换", des: "开出10个信物，是哪位名将看缘分。" },
    { id: 1555, name: "神将信物匣", quality: 5, draws: 1, from: tokensOf(2), gain: "工坊，用将魂换", des: "开出10个信物，是哪位神将看缘分。" },
    { id: 1557, name: "旧木箱", quality: 1, draws: 2, from: SMALL_CHANGE, gain: "工坊，开上锁木箱", des: "锁开了，零钱、粮草、鸟饵随便掏。" },
    { id: 1558, name: "旧铁箱", quality: 2, draws: 2, from: IRON_BOX, gain: "工坊，开上锁铁箱", des: "锁开了，里面多半是打装备的料。" },
    { id: 1559, name: "旧金箱", quality: 4, draws: 3, from: GOLD_BOX, gain: "工坊，开上锁金箱", des: "锁开了，宝石和金锭晃得人睁不开眼。" },
]);
