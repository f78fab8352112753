import type { Divine_Hero_Infor_VORow } from "../../../src/config/town/Divine_Hero_Infor_VO";
import type { Divine_Shop_Infor_VORow } from "../../../src/config/town/Divine_Shop_Infor_VO";
import type { Divine_Token_Infor_VORow } from "../../../src/config/town/Divine_Token_Infor_VO";
import { BASE, goods, rewarded } from "../cells";
import { type GoodName, token } from "../goodIds";
import { HERO_LIST } from "../heroList";

/** One of these comes with the first ten-draw. */
export const divine_hero: Divine_Hero_Infor_VORow[] = [{ id: 1, hero_list: "601&604&606&609" }];

/** By rarity: how often a hero stands on the board, and the tokens of a good omen. */
const BOARD = [
    { weight: 30, min: 6, max: 12 },
    { weight: 25, min: 5, max: 10 },
    { weight: 10, min: 4, max: 8 },
];

export const divine_token: Divine_Token_Infor_VORow[] = HERO_LIST.map(({ id, rare }) => ({ id, ...BOARD[rare] }));

const OFFERS: [omens: number, good: GoodName | number, amount: number][] = [
    [10, "gold", 10000],
    [15, "bigJar", 3],
    [30, "oldJar", 1],
    [20, "manuscript", 5],
    [20, "trainOrder", 20],
    [20, "qiPill", 10],
    [20, "darkIron", 15],
    [25, "forgeStone", 5],
    [25, "qualityStone", 5],
    [15, "lampOil", 3],
    [15, "bait", 10],
    [10, "millet", 5],
    [15, "giftBasket", 1],
    [15, "packSupply", 1],
    [20, "socketJade", 1],
    [25, "gemBag", 1],
    [80, "gemCase", 1],
    [20, "taxOrder", 2],
    [15, "grain", 100],
    [25, "rainwater", 3],
    [30, "castStone", 3],
    [30, "levelStone", 2],
    [30, "insightStone", 2],
    [20, "petBox", 1],
    [30, "hatchStone", 2],
    [25, "growFruit", 1],
    [25, "flairFruit", 1],
    [50, "tokens0", 1],
    [80, "tokens1", 1],
    [150, "tokens2", 1],
    [40, token(601), 3],
    [40, token(603), 3],
    [40, token(607), 3],
    [40, token(611), 3],
    [30, token(504), 4],
    [30, token(514), 4],
    [20, token(401), 5],
    [20, token(408), 5],
    [60, "ticket", 1],
    [60, "silk", 10],
];

export const [divine_shop, reward] = rewarded<Divine_Shop_Infor_VORow>(
    BASE.divineShop,
    OFFERS.map(([price, good, amount], index) => ({ id: index + 1, price, gift: goods(good, amount) })),
);
