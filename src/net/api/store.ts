import type { Nothing } from "./Api";
import type { MailRecord } from "./goods";

/** What the server keeps of a player beside the save document. */
export interface StoreRecord {
    data: string;
    nickname: string;
    max_pay: number;
    /** When the month card ends, in milliseconds. */
    sub_month: number;
    sub_forever: number;
    sub_grow: number;
    sub_hell: number;
    create_time: string;
}

export interface LoginRecord {
    token: string;
    mail: MailRecord[];
    /** Absent for a new player. */
    store?: StoreRecord | null;
    /** 0 for none. */
    union_id: number;
}

/**
 * Something that the server has given, an order, a mail or a gift code; or has done at a price, such as founding a guild or taking a
 * donation.
 */
export type Grant = [kind: "order" | "mail" | "code" | "guild" | "donation", id: string];

/** Sent along with a save document. */
export interface SaveProof {
    /** Counts the saves of this login, so that a late one never replaces a newer one. */
    no: number;
    /** The grants of this login whose goods are in the document. */
    held: Grant[];
}

/** What the page knows of things that others change. */
export interface Known {
    /** The highest id of a mail. */
    mail: number;
    /** The player's guild, 0 for none. */
    union: number;
    /** His `UnionRank` in it; 0 as long as the page has not entered the guild. */
    rank: number;
}

/** What has happened to the player and the page does not know. */
export interface Meanwhile {
    /** New mails. */
    mail?: MailRecord[];
    /** The player's guild, if it is another one; 0 for none. */
    union?: number;
    /** His `UnionRank`, if it is another one in the same guild. */
    rank?: number;
}

/** Fields that may be sent along with a payload. */
export interface Beside extends SaveProof {
    known: Known;
    /** Idempotency key: the server executes a repeated request only once. */
    once: string;
}

export interface StoreApi {
    loginstore: [{ sid: number; uid: number | undefined; ticket?: string }, LoginRecord];
    createstore: [{ nickname: string; data: string }, MailRecord[]];
    /** A `SaveProof` and what is `Known` are sent along. */
    savestore: [document: string, Nothing];
    /** What is `Known` is sent along; of interest are the reply's time and its `Meanwhile`. */
    getstamp: [Nothing, Nothing];
}
