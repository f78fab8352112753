import type { Nothing } from "./Api";

export interface RankRecord {
    /** A player's uid, a guild or a region. */
    value: number | string;
    score: number;
    /** JSON text of a list, whose entries depend on the board (see the types below). */
    extra: string;
}

/** What the arenas keep of a lord; a team is "id&star&rating&skin", joined by "|". */
export type DuelExtra = [
    nickname: string,
    skin: number,
    stance: string,
    main: string,
    second: string,
    playTime: string,
    paid: number | string,
    level: number,
];
export type SoloExtra = [nickname: string, winRate: number, segment: number, team: number[]];
export type BirdExtra = [nickname: string, winRate: number, segment: number, bird: string];

/** What the boards of power, of the tower and of the pets keep, with the role of his best hero; nothing of somebody without an entry. */
export type LordExtra = [nickname?: string, level?: number, rating?: number, role?: number, floor?: number];
/** The same for the dungeons. */
export type DungeonExtra = [nickname: string, rating: number, role: number, reached: number];

/** With `isOver` 1 the score replaces a better one too. */
export interface Submission {
    index: number;
    score: number;
    isOver: number;
    pageNum: number;
    /** JSON text of a list or null. */
    extra: string;
}

export interface Ranking {
    /** 0 without an entry. */
    rankNum: number;
    arr: RankRecord[];
}

/** `value` is the region. */
type RegionScore = Pick<RankRecord, "value" | "score">;

export interface ArenaApi {
    ranksubmit: [Submission, Ranking];
    duel_enter: [Submission, Ranking];
    duel_get_rival: [Nothing, RankRecord[]];
    rank_get_opponent: [{ index: number; rankNum: number }, RankRecord];
    /** JSON text of the lord's record. */
    getplayerlord: [uid: number, lord: string];
    sheep_get_rank: [Nothing, RegionScore[]];
    sheep_add_score: [RegionScore, Nothing];
    /** The hit points left. */
    boss_get_status: [Nothing, number];
    /** 1 when the boss is dead already. */
    boss_battle_start: [Nothing, number];
    boss_battle_end: [damage: number, Nothing];
    /** The kinds joined by "&". */
    bird_get_ban: [Nothing, string];
}
