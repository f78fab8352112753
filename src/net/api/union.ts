import type { Nothing } from "./Api";

export interface UnionMemberRecord {
    uid: number;
    nickname: string;
    /** A `UnionRank`. */
    level: number;
    merit: number;
    battlerate: number;
    /** When he was last seen. */
    time: string;
    /** JSON list, his figure's skin first; not in every reply. */
    extra?: string;
}

export interface UnionRecord {
    union_id: number;
    unionname: string;
    exp: number;
    notice: string;
    /** "date time" */
    create_time: string;
    applyNum: number;
    members: UnionMemberRecord[];
    /** The player has founded the guild, but no save in which he has paid for it has arrived yet. */
    unpaid?: boolean;
}

/** A guild that the lord could join. */
export interface RankUnionRecord {
    /** The guild's id. */
    value: number;
    score: number;
    /** JSON list: name, leader's name, level, number of members. */
    extra: string;
    /** 1 when the lord has asked to join. */
    apply?: number;
}

/** Where the guild's war stands: who fights each stage, and the stages that are won. */
export interface FarwarState {
    lock: string[];
    finish: number[];
}

/** Somebody who wants to join. */
export type UnionApply = [nickname: string, vip: number, level: number, battlerate: number, uid: number];

/** Type 1: the caller is in no guild any more; 2: his rank is too low; else there is what he asked for. */
export type Operated<Data> = { type: 0; data: Data } | { type: 1 | 2; data: null };

export interface UnionApi {
    union_enter: [{ br: number; extra: string }, UnionRecord | null];
    union_getlist: [Nothing, RankUnionRecord[]];
    /** Gives the guild's name. */
    union_addapply: [{ unionID: number | null; extra: (string | number)[] }, string];
    union_checkcreate: [name: string, Nothing];
    union_create: [{ unionname: string; nickname: string }, Nothing];
    union_checkin: [Nothing, Nothing];
}

/** What only members do. */
export interface MemberApi {
    /** Texts "date time&what". */
    union_getlog: [Nothing, Operated<string[]>];
    union_notice: [notice: string, Operated<Nothing>];
    union_cession: [uid: number, Operated<Nothing>];
    union_dismiss: [Nothing, Operated<Nothing>];
    union_quit: [Nothing, Operated<Nothing>];
    union_getmember: [Nothing, Operated<UnionMemberRecord[]>];
    union_hire: [uid: number, Operated<Nothing>];
    union_fire: [uid: number, Operated<Nothing>];
    union_kick: [uid: number, Operated<Nothing>];
    /** JSON texts of a `UnionApply` each. */
    union_getapply: [Nothing, Operated<string[]>];
    union_agreeapply: [uid: number, Operated<UnionMemberRecord>];
    union_refuseapply: [uid: number, Operated<Nothing>];
    /** Gives the guild's new experience. */
    union_donate: [donation: number, Operated<number>];
    union_farwar_enter: [Nothing, Operated<FarwarState>];
    union_farwar_start: [stage: number, Operated<Nothing>];
    union_farwar_win: [stage: number, Operated<FarwarState>];
    union_farwar_finish: [stage: number, Operated<FarwarState>];
}
