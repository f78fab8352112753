/** What may wait on a cell of the sea. */
export const SeaEvent = { WOODEN_CHEST: 1, IRON_CHEST: 2, BATTLE: 3, TREASURE: 4, WIND: 5, VORTEX: 6 } as const;
