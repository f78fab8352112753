/*
 * Fills the divination board and the shop where omens are spent. The board has one row for each
 * hero in HERO_LIST, with its odds looked up by rarity, so a new hero appears there without a
 * change here. The shop comes from OFFERS, which rewarded turns into two tables that belong
 * together: the shop rows and the rewards with their goods.
 */
import type { Divine_Hero_Infor_VORow } from "../../../src/config/town/Divine_Hero_Infor_VO";
import type { Divine_Shop_Infor_VORow } from "../../../src/config/town/Divine_Shop_Infor_VO";
import type { Divine_Token_Infor_VORow } from "../../../src/config/town/Divine_Token_Infor_VO";
import { BASE, goods, rewarded } from "../cells";
import { type GoodName, token } from "../goodIds";
import { HERO_LIST } from "../heroList";

/** One of these heroes is sure to come with the first ten-draw. */
export const divine_hero: Divine_Hero_Infor_VORow[] = [{ id: 1, hero_list: "601&604&606&609" }];

/** By rarity: a hero's weight on the board, the chance of a right reading at first, in percent, and the number of tokens that it gives. */
const BOARD = [
    { weight: 30, rate: 2, min: 10, max: 12 },
    { weight: 25, rate: 1, min: 10, max: 10 },
    { weight: 10, rate: 1, min: 10, max: 10 },
];

/**
 * The rarity is the index into BOARD, so it has to be 0, 1 or 2. A hero of rarity 0 gets weight
 * 30, rate 2 and 10 to 12 tokens; a rarity beyond the list would leave a row with nothing but its
 * id.
 */
export const divine_token: Divine_Token_Infor_VORow[] = HERO_LIST.map(({ id, rare }) => ({ id, ...BOARD[rare] }));

/**
 * The order matters, since the position becomes the id: new offers belong at the end.
 */
const OFFERS: [omens: number, good: GoodName | number, amount: number][] = [
    [10, "GOLD", 10000],
    [15, "BIG_JAR", 3],
    [30, "OLD_JAR", 1],
    [20, "MANUSCRIPT", 5],
    [20, "TRAIN_ORDER", 20],
    [20, "QI_PILL", 10],
    [20, "DARK_IRON", 15],
    [25, "FORGE_STONE", 5],
    [25, "QUALITY_STONE", 5],
    [15, "LAMP_OIL", 3],
    [15, "BAIT", 10],
    [10, "MILLET", 5],
    [15, "GIFT_BASKET", 1],
    [15, "PACK_SUPPLY", 1],
    [20, "SOCKET_JADE", 1],
    [25, "GEM_BAG", 1],
    [80, "GEM_CASE", 1],
    [20, "TAX_ORDER", 2],
    [15, "GRAIN", 100],
    [25, "RAINWATER", 3],
    [30, "CAST_STONE", 3],
    [30, "LEVEL_STONE", 2],
    [30, "INSIGHT_STONE", 2],
    [20, "PET_BOX", 1],
    [30, "HATCH_STONE", 2],
    [25, "GROW_FRUIT", 1],
    [25, "FLAIR_FRUIT", 1],
    [50, "TOKENS_0", 1],
    [80, "TOKENS_1", 1],
    [150, "TOKENS_2", 1],
    [40, token(601), 3],
    [40, token(603), 3],
    [40, token(607), 3],
    [40, token(611), 3],
    [30, token(504), 4],
    [30, token(514), 4],
    [20, token(401), 5],
    [20, token(408), 5],
    [60, "TICKET", 1],
    [60, "SILK", 10],
];

/**
 * The second offer, for example, becomes id 2 with price 15 and three BIG_JAR as its gift.
 */
export const [divine_shop, reward] = rewarded<Divine_Shop_Infor_VORow>(
    BASE.divineShop,
    OFFERS.map(([price, good, amount], index) => ({ id: index + 1, price, gift: goods(good, amount) })),
);
