/** Players have uids of five digits, bots longer ones. */
export const FIRST_BOT = 100_000;
export const isBot = (uid: number): boolean => uid >= FIRST_BOT;
