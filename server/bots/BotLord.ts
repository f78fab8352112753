/** The range of uids reserved for bots; players get the others. */
export const FIRST_BOT = 100_000;
export const AFTER_BOTS = 200_000;
/** The first uid of the rivals generated for a single player, above all players. */
export const FIRST_SHADOW = 1_000_000_000_000;

export const isBot = (uid: number): boolean => (uid >= FIRST_BOT && uid < AFTER_BOTS) || uid >= FIRST_SHADOW;
