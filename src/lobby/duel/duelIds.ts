/** Goods that duels are paid with. */
export const PREMIUM = 1001;
export const DUEL_COIN = 1720;

/** The counters of a day of duels. */
export const DUEL_MARKS = { score: 23, entries: 24, redraws: 25, purchases: 26 } as const;
