import type { Nothing } from "./Api";
import type { RankRecord } from "./arena";
import type { ChatRecord } from "./social";

export interface Letter {
    title: string;
    content: string;
    /** A reward group. */
    append: string;
}

/** Something that a player has reached, like a mission won. */
interface Milestone {
    type: number;
    value: number;
}

export interface StaffApi {
    /** Gives the token of the staff's session. */
    gm_login: [{ username: string; password: string }, token: string];
    gm_add_system_mail: [Letter, Nothing];
    gm_add_person_mail: [Letter & { sid: number; uid: number }, Nothing];
    gm_add_mass_mail: [Letter & { sid: number; uidList: number[] }, Nothing];
    gm_rank: [board: number, RankRecord[]];
    gm_rank_black: [{ rankID: number; uid: string }, Nothing];
    gm_forbid: [{ uid: number; lock: number }, Nothing];
    gm_copy: [{ from_sid: number; from_uid: number; to_sid: number; to_uid: number }, Nothing];
    gm_set_topic: [topic: string, Nothing];
    gm_chat_getall: [Nothing, ChatRecord[]];
    /** For 2 hours, 1, 3, 7 or 30 days (0 to 4). */
    gm_chat_addblack: [{ uid: number; index: number }, Nothing];
    gm_chat_delblack: [uid: number, Nothing];
    /** Players send this one. */
    gm_zhibiao_add: [Milestone, Nothing];
    gm_zhibiao_uid: [date: string, uids: number[]];
    gm_zhibiao_count: [Milestone & { list: number[]; startTime: string; day: number }, [counted: number, matches: number]];
}
