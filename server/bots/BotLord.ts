/** The lords that live on every server have uids of their own; the players' go round them. */
export const FIRST_BOT = 100_000;
export const AFTER_BOTS = 200_000;
/** Beyond all players: the rivals that are made for one player alone. */
export const FIRST_SHADOW = 1_000_000_000_000;

export const isBot = (uid: number): boolean => (uid >= FIRST_BOT && uid < AFTER_BOTS) || uid >= FIRST_SHADOW;
