import type { Tables } from "../../../src/config/Tables";
import { byLevel } from "../cells";
import { ORE_TOTAL, WOOD_TOTAL } from "../stages";

/** The pictures are 70 wide; a point stands on its foot. */
const FOOT = { ax: 35, ay: 68 };

/** Trees 1 to 5 and rocks 11 to 15; the later ones hold more and give it faster. */
export const battle_gather: Tables["battle_gather"] = [
    ...WOOD_TOTAL.map((total, grade) => ({ id: 1 + grade, type: 1, total, speed: 1, amount: 16 + 2 * grade, ...FOOT })),
    ...ORE_TOTAL.map((total, grade) => ({ id: 11 + grade, type: 2, total, speed: 1.2, amount: 18 + 2 * grade, ...FOOT })),
];

const PLACES = 22;
const WOOD_PLACES = 12;

/** Along both edges of the field, clear of the posts in front of the barracks. */
export const battle_coord: Tables["battle_coord"] = byLevel(PLACES, place => ({
    type: (place * WOOD_PLACES) % PLACES < WOOD_PLACES ? 1 : 2,
    posx: 590 + 68 * Math.floor(place / 2) + 20 * (place % 2),
    posy: place % 2 ? 132 + 6 * (place % 3) : 404 + 6 * (place % 3),
}));
