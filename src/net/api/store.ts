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

/** Fields that may be sent along with a payload. */
export interface Beside extends SaveProof {
    /** Idempotency key: the server executes a repeated request only once. */
    once: string;
}

export interface StoreApi {
    loginstore: [{ sid: number; uid: number | undefined; ticket?: string }, LoginRecord];
    createstore: [{ nickname: string; data: string }, MailRecord[]];
    /** A `SaveProof` is sent along. */
    savestore: [document: string, Nothing];
    /** Only the reply's timestamp is of interest. */
    getstamp: [Nothing, Nothing];
}
