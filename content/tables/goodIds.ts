import type { Good } from "../../src/config/ids/Good";

/** How tables name goods: goods("GOLD", 500). */
export type GoodName = keyof typeof Good;

/** The tokens that bring a hero and his stars. */
export const token = (hero: number): number => 3000 + hero;

/** What a suit of tier 0-9 is made of: parts 0-6 by slot, 7-9 by main attribute. */
export const gearMaterial = (tier: number, part: number): number => 1200 + 10 * tier + part;

/** The workshop only needs these to make a random box of equipment; single pieces need all parts, which the realm provides. */
export const MAIN_PARTS = [7, 8, 9];

/** A box with one piece of gear, and a cart with three materials, of tier 0-9. */
export const gearBox = (tier: number): number => 1530 + tier;
export const materialCart = (tier: number): number => 1540 + tier;
