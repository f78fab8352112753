import type { SuitInforVORow } from "../../../src/config/goods/SuitInforVO";
import { SUITS } from "../suits";

/** In percent for five, six and seven pieces worn together, by tier. */
const BONUS = [2, 2, 3, 3, 4, 5, 5, 6, 7, 8];

/** Bonuses by main attribute: survival for heroes of power, dodging and critical hits for agility, magic for wit. */
const GIVES = [
    (bonus: number) => `3&${bonus}&1|5&${bonus}&1|4&${bonus}&1`,
    (bonus: number) => `7&${bonus / 2}&0|10&${bonus / 2}&0|4&${bonus}&1`,
    (bonus: number) => `6&${bonus}&1|11&${bonus / 2}&0|4&${bonus}&1`,
];

export const equip_suit: SuitInforVORow[] = SUITS.map(({ id, name, tier, main, pieces }) => ({
    id,
    name,
    equip_list: pieces.map(piece => piece.id).join("&"),
    att_list: GIVES[main](BONUS[tier]),
}));
