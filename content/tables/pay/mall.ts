import type { IndentInforVORow } from "../../../src/config/pay/IndentInforVO";
import type { MallDaypayInforVORow } from "../../../src/config/pay/MallDaypayInforVO";
import type { MallGrowInforVORow } from "../../../src/config/pay/MallGrowInforVO";
import { BASE, byLevel, goods, rewarded } from "../cells";
import { PREMIUM_PER_YUAN } from "../curves";

const worth = (yuan: number): string => goods("premium", PREMIUM_PER_YUAN * yuan);

/** Kinds of products, see IndentInforVORow. */
const TOP_UP = 4;
const LIMITED = 5;
const NEWCOMER = 10;
const TIME_BOX = 11;
const FAIR = 12;

const TOP_UPS = [6, 12, 30, 68, 128, 328, 648, 1000];

type Pack = [id: number, price: number, name: string, reward: string, param?: string];

/** Renewed each day (1), week (2) or month (3), and how often each may be bought. */
const PACKS: Pack[] = [
    [101, 1, "一文包子", goods("bun", 2, "gold", 5000), "1&1"],
    [102, 6, "酱缸礼包", goods("premium", 60, "bigJar", 5), "1&2"],
    [103, 12, "练兵礼包", goods("premium", 120, "trainOrder", 20, "gold", 30000), "1&2"],
    [104, 30, "铁匠礼包", goods("premium", 300, "forgeStone", 5, "qualityStone", 3), "1&2"],
    [111, 12, "茶馆周礼", goods("premium", 120, "soup", 2, "giftBasket", 2), "2&1"],
    [112, 30, "灵签周礼", goods("premium", 300, "ticket", 2), "2&2"],
    [113, 68, "宝石周礼", goods("premium", 680, "gemCase", 1, "socketJade", 3), "2&2"],
    [114, 128, "新衣周礼", goods("premium", 1280, "silk", 60), "2&2"],
    [121, 68, "月饼礼盒", goods("premium", 680, "oldJar", 5, "soup", 3), "3&1"],
    [122, 198, "铸宝礼盒", goods("premium", 1980, "castStone", 10, "pearl", 50), "3&1"],
    [123, 328, "锦绣礼盒", goods("premium", 3280, "silk", 150, "levelStone", 8), "3&1"],
];

/** Once each, in the first three days of play. */
const WELCOME: Pack[] = [
    [201, 6, "见面礼", goods("premium", 120, "bigJar", 5, "bun", 2)],
    [202, 30, "安家礼", goods("premium", 450, "ticket", 2, "trainOrder", 30, "gold", 50000)],
    [203, 68, "入伙礼", goods("premium", 900, "oldJar", 3, "tokens1", 1, "gemBag", 2)],
    [204, 128, "当家礼", goods("premium", 1700, "ticket", 5, "silk", 60, "tokens1", 2, "gold", 200000)],
];

/** One after the other, each for a short while. */
const BOXES: [price: number, name: string, reward: string][] = [
    [6, "限时包子", goods("premium", 90, "bun", 3)],
    [6, "限时酱缸", goods("premium", 90, "bigJar", 8)],
    [12, "限时军令", goods("premium", 180, "trainOrder", 30)],
    [12, "限时铜钱", goods("premium", 180, "cashBox", 1)],
    [30, "限时灵签", goods("premium", 400, "ticket", 2)],
    [30, "限时石头", goods("premium", 400, "forgeStone", 8, "qualityStone", 5)],
    [68, "限时宝石", goods("premium", 850, "gemCase", 2)],
    [68, "限时新衣", goods("premium", 850, "silk", 60)],
    [128, "限时大酱", goods("premium", 1600, "greatJar", 1, "soup", 3)],
];

const packs = (label: number, list: Pack[]): IndentInforVORow[] =>
    list.map(([id, price, name, reward, param]) => ({ id, label, price, name, reward, param }));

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
        [401, 6, "庙会小吃", goods("premium", 60, "bun", 1)],
        [402, 12, "庙会把式", goods("premium", 120, "ration", 3)],
        [403, 30, "庙会彩头", goods("premium", 300, "omen", 20)],
    ]),
];

export const [mall_daypay, reward] = rewarded<MallDaypayInforVORow>(BASE.dayPay, [
    { id: 1, need: 1, gift: goods("bun", 1, "gold", 5000) },
    { id: 2, need: 6, gift: goods("bigJar", 2, "gold", 10000) },
    { id: 3, need: 30, gift: goods("bigJar", 5, "trainOrder", 10, "gold", 20000) },
    { id: 4, need: 68, gift: goods("oldJar", 1, "ticket", 1, "gold", 50000) },
    { id: 5, need: 128, gift: goods("oldJar", 2, "silk", 15, "gemBag", 2) },
    { id: 6, need: 328, gift: goods("oldJar", 5, "silk", 40, "gemCase", 1) },
]);

/** Each area of the campaign pays back more of the fund. */
export const mall_grow: MallGrowInforVORow[] = byLevel(13, area => ({ id: area, area_id: area, reward: 120 + 20 * area }));
