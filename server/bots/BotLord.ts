import type { LordRecord } from "../../src/model/lord/LordVO";

/** One of the lords that live on every server, so that nobody plays alone. */
export interface BotLord {
    nickname: string;
    main: LordRecord;
    /** Battle ratings of the heroes, in the order of the record. */
    ratings: number[];
}

/** Players have uids of five digits, bots longer ones. */
export const FIRST_BOT = 100_000;
export const isBot = (uid: number): boolean => uid >= FIRST_BOT;
export const levelOf = ({ main }: BotLord): number => main.base[0];
export const ratingOf = ({ ratings }: BotLord, heroes: number): number =>
    ratings
        .toSorted((a, b) => b - a)
        .slice(0, heroes)
        .reduce((sum, one) => sum + one, 0);
