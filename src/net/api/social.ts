import type { Nothing } from "./Api";

/** A line as the server tells it: who said it, and `ChatChannel`, target, nickname, text, lord level, VIP level. */
export interface ChatRecord {
    sid: number;
    uid: number;
    time: string;
    content: [channel: number, target: number, nickname: string, text: string, level: number, vip: number];
}

interface ChatContent {
    topic: string;
    /** The latest lines of everybody and of the player's guild. */
    list?: ChatRecord[] | null;
    /** JSON texts of private lines that the player has not read. */
    friendCache?: string[] | null;
}

/** The status of somebody who has ended the friendship. */
export const NO_FRIEND = -1;

interface FriendRecord {
    uid: number;
    nickname: string;
    /** 1 while he is in the chat. */
    status: number;
}

/** Somebody who wants to be friends. */
export interface FriendApply {
    uid: number;
    nickname: string;
    level: number;
    vip: number;
    /** When he asked, in seconds since 1970. */
    time: number;
}

export interface SocialApi {
    chat_online: [Nothing, players: number];
    chat_open: [Nothing, ChatContent];
    friend_get_list: [Nothing, FriendRecord[]];
    friend_addapply: [{ oppoUid: number; nickname: string; level: number; vip: number }, Nothing];
    /** JSON texts of a `FriendApply` each. */
    friend_apply_get: [Nothing, string[]];
    friend_apply_agree: [uid: number, Nothing];
    friend_apply_refuse: [uid: number, Nothing];
    friend_remove: [uid: number, Nothing];
}

/** What the server sends over the WebSocket. */
export interface ServerFrames {
    "broadcast.chat": ChatRecord;
    "broadcast.chatstatus": Pick<FriendRecord, "uid" | "status">;
    "broadcast.apply": "";
    /** The session is over. */
    "socket.error100": string;
    "socket.error101": string;
}
