/*
 * Lists what can be bought for money, plus the daily payment rewards and the returns of the fund.
 * Products of different kinds are brought into the one shape of `server_indent`, where `label`
 * tells the kinds apart. Some ids are written out and others counted from a position, so the
 * ranges have to stay clear of each other.
 */
import type { IndentInforVORow } from "../../../src/config/pay/IndentInforVO";
import type { MallDaypayInforVORow } from "../../../src/config/pay/MallDaypayInforVO";
import type { MallGrowInforVORow } from "../../../src/config/pay/MallGrowInforVO";
import { BASE, byLevel, goods, rewarded } from "../cells";
import { PREMIUM_PER_YUAN } from "../curves";

/**
 * Contains premium currency alone, at the plain rate; the packs state their own amounts instead.
 */
const worth = (yuan: number): string => goods("INGOT", PREMIUM_PER_YUAN * yuan);

/** Kinds of products, see IndentInforVORow. */
const TOP_UP = 4;
/**
 * Rows of this kind carry a `param` such as "1&2": renewed daily, two purchases each time.
 */
const LIMITED = 5;
const NEWCOMER = 10;
const TIME_BOX = 11;
/**
 * The label of the fair's products, not their list, which activities.ts keeps under the same name.
 */
const FAIR = 12;

/**
 * Prices in yuan. The position sets the product id, 5 for the first and 12 for the last, so add
 * new amounts at the end to keep the existing ids.
 */
const TOP_UPS = [6, 12, 30, 68, 128, 328, 648, 1000];

/**
 * `param` is left out where a pack has no renewal rule, as in `WELCOME`; its row then holds
 * undefined.
 */
type Pack = [id: number, price: number, name: string, reward: string, param?: string];

/** Renewed each day (1), week (2) or month (3), and how often each may be bought. */
const PACKS: Pack[] = [
    [101, 1, "一文包子", goods("BUN", 2, "GOLD", 20000), "1&1"],
    [102, 6, "酱缸礼包", goods("INGOT", 120, "BIG_JAR", 5), "1&2"],
    [103, 12, "练兵礼包", goods("INGOT", 120, "TRAIN_ORDER", 20, "GOLD", 60000), "1&2"],
    [104, 30, "铁匠礼包", goods("INGOT", 600, "FORGE_STONE", 5, "QUALITY_STONE", 3), "1&2"],
    [111, 12, "茶馆周礼", goods("INGOT", 120, "SOUP", 2, "GIFT_BASKET", 2), "2&1"],
    [112, 30, "灵签周礼", goods("INGOT", 300, "TICKET", 2), "2&2"],
    [113, 68, "宝石周礼", goods("INGOT", 1360, "GEM_CASE", 1, "SOCKET_JADE", 3), "2&2"],
    [114, 128, "新衣周礼", goods("INGOT", 1280, "SILK", 60), "2&2"],
    [121, 68, "月饼礼盒", goods("INGOT", 1360, "OLD_JAR", 5, "SOUP", 3), "3&1"],
    [122, 198, "铸宝礼盒", goods("INGOT", 3960, "CAST_STONE", 10, "PEARL", 50), "3&1"],
    [123, 328, "锦绣礼盒", goods("INGOT", 3280, "SILK", 150, "LEVEL_STONE", 8), "3&1"],
];

/** Once each, in the first three days of play. */
const WELCOME: Pack[] = [
    [201, 6, "见面礼", goods("INGOT", 120, "BIG_JAR", 5, "BUN", 2)],
    [202, 30, "安家礼", goods("INGOT", 450, "TICKET", 2, "TRAIN_ORDER", 30, "GOLD", 100000)],
    [203, 68, "入伙礼", goods("INGOT", 900, "OLD_JAR", 3, "TOKENS_1", 1, "GEM_BAG", 2)],
    [204, 128, "当家礼", goods("INGOT", 1700, "TICKET", 5, "SILK", 60, "TOKENS_1", 2, "GOLD", 500000)],
];

/** Offered one after the other, each for a short time. */
const BOXES: [price: number, name: string, reward: string][] = [
    [6, "限时包子", goods("INGOT", 90, "BUN", 3)],
    [6, "限时酱缸", goods("INGOT", 90, "BIG_JAR", 8)],
    [12, "限时练兵令", goods("INGOT", 180, "TRAIN_ORDER", 30)],
    [12, "限时铜钱", goods("INGOT", 180, "CASH_BOX", 3)],
    [30, "限时灵签", goods("INGOT", 400, "TICKET", 2)],
    [30, "限时强化石", goods("INGOT", 400, "FORGE_STONE", 8, "QUALITY_STONE", 5)],
    [68, "限时宝石", goods("INGOT", 850, "GEM_CASE", 2)],
    [68, "限时新衣", goods("INGOT", 850, "SILK", 60)],
    [128, "限时大酱", goods("INGOT", 1600, "GREAT_JAR", 1, "SOUP", 3)],
];

const packs = (label: number, list: Pack[]): IndentInforVORow[] =>
    list.map(([id, price, name, reward, param]) => ({ id, label, price, name, reward, param }));

/**
 * Ids must be unique over all kinds. Top-ups count up from 5 and would meet the written 59 after
 * 54 entries; boxes count from 301 and have room for 100 before the fair's 401. Rows 3 and 59 have
 * no reward of their own. The fair's ids 401 to 403 must match the packs in activities.ts, which
 * hang their daily gifts on them.
 */
export const server_indent: IndentInforVORow[] = [
    { id: 1, label: 1, price: 30, name: "月卡", reward: worth(30) },
    { id: 2, label: 2, price: 98, name: "永久卡", reward: worth(98) },
    { id: 3, label: 3, price: 68, name: "成长基金" },
    { id: 59, label: 13, price: 68, name: "魔界战令" },
    ...TOP_UPS.map((price, index) => ({
        id: 5 + index,
        label: TOP_UP,
        price,
        name: `${PREMIUM_PER_YUAN * price}金锭`,
        reward: worth(price),
    })),
    ...packs(LIMITED, PACKS),
    ...packs(NEWCOMER, WELCOME),
    ...BOXES.map(([price, name, reward], index) => ({ id: 301 + index, label: TIME_BOX, price, name, reward, param: "60" })),
    ...packs(FAIR, [
        [401, 6, "庙会小吃", goods("INGOT", 60, "BUN", 1)],
        [402, 12, "庙会把式", goods("INGOT", 120, "RATION", 3)],
        [403, 30, "庙会彩头", goods("INGOT", 300, "OMEN", 20)],
    ]),
];

/**
 * `rewarded` takes the gifts out of the steps and returns two lists: the table first, then the
 * reward rows. The names on the left depend on that order.
 */
export const [mall_daypay, reward] = rewarded<MallDaypayInforVORow>(BASE.dayPay, [
    { id: 1, need: 1, gift: goods("BUN", 1, "GOLD", 20000) },
    { id: 2, need: 6, gift: goods("BIG_JAR", 2, "GOLD", 40000) },
    { id: 3, need: 30, gift: goods("BIG_JAR", 5, "TRAIN_ORDER", 10, "GOLD", 60000) },
    { id: 4, need: 68, gift: goods("OLD_JAR", 1, "TICKET", 1, "GOLD", 100000) },
    { id: 5, need: 128, gift: goods("OLD_JAR", 2, "SILK", 15, "GEM_BAG", 2) },
    { id: 6, need: 328, gift: goods("OLD_JAR", 5, "SILK", 40, "GEM_CASE", 1) },
]);

/** The fund pays back more with each area of the campaign. */
export const mall_grow: MallGrowInforVORow[] = byLevel(13, area => ({ id: area, area_id: area, reward: 120 + 20 * area }));
