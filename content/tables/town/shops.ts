import type { Shop_Pack_Infor_VORow } from "../../../src/config/town/Shop_Pack_Infor_VO";
import type { Tavern_Buy_Infor_VORow } from "../../../src/config/town/Tavern_Buy_Infor_VO";
import { goods } from "../cells";
import type { GoodName } from "../goodIds";

/** Gold for one battle item; the last six are locked until the shopkeeper's affection unlocks them. */
const PACK: [good: number, gold: number, lock?: 1][] = [
    [1418, 400],
    [1408, 400],
    [1403, 500],
    [1402, 500],
    [1415, 300],
    [1401, 800],
    [1416, 800],
    [1407, 1000],
    [1406, 1500],
    [1417, 1500],
    [1412, 1800],
    [1411, 1200],
    [1404, 2000, 1],
    [1405, 2000, 1],
    [1409, 3000, 1],
    [1414, 3500, 1],
    [1410, 4000, 1],
    [1413, 4000, 1],
];

export const shop_pack: Shop_Pack_Infor_VORow[] = PACK.map(([id, gold, lock = 0]) => ({ id, lock, price: goods("GOLD", gold) }));

type Offer = [good: GoodName, amount: number, silver: number, limit: number];

/** The dishes of each day from Sunday on, paid in tax silver. Four at most: with the feast they are five, which fill the page. */
const MENU: Offer[][] = [
    [
        ["OLD_JAR", 1, 60, 6],
        ["SNACK", 1, 10, 5],
        ["GROW_FRUIT", 1, 40, 2],
        ["HONEY", 5, 30, 3],
    ],
    [
        ["TRAIN_ORDER", 5, 50, 6],
        ["BAIT", 5, 15, 3],
        ["WINE", 1, 10, 5],
        ["MILLET", 2, 5, 5],
    ],
    [
        ["MANUSCRIPT", 2, 50, 6],
        ["LAMP_OIL", 3, 15, 2],
        ["WAR_BOOK", 1, 10, 5],
        ["FLAIR_FRUIT", 1, 40, 2],
    ],
    [
        ["QI_PILL", 3, 50, 6],
        ["RAINWATER", 2, 30, 3],
        ["SHEET_MUSIC", 1, 10, 5],
        ["FISH", 10, 20, 4],
    ],
    [
        ["DARK_IRON", 5, 60, 6],
        ["SPIRIT_KEY", 1, 80, 1],
        ["SWORD", 1, 10, 5],
        ["LATENT_FRUIT", 1, 40, 2],
    ],
    [
        ["SOCKET_JADE", 1, 100, 4],
        ["HORSE", 1, 10, 5],
        ["BONE", 1, 30, 4],
        ["TAX_ORDER", 1, 20, 2],
    ],
    [
        ["OFFICE_SEAL", 2, 60, 6],
        ["PAINTING", 1, 10, 5],
        ["JEWEL", 1, 10, 5],
        ["TALENT_FRUIT", 1, 80, 1],
    ],
];

/** Several portions of the first dish, for players with more silver than they need. */
const FEAST = { portions: 5, limit: 3 };

function feastOf([[good, amount, silver]]: Offer[]): Offer {
    const { portions, limit } = FEAST;
    return [good, portions * amount, portions * silver, limit];
}

export const tavern_buy: Tavern_Buy_Infor_VORow[] = MENU.flatMap((offers, week) =>
    [...offers, feastOf(offers)].map(([good, amount, silver, limit], index) => ({
        id: 10 * (week + 1) + index + 1,
        week,
        limit,
        reward: goods(good, amount),
        price: goods("TAX_SILVER", silver),
    })),
);
