import { texts } from "../core/texts";

/** What requests tell the player. */
export const NetText = texts({
    NO_CONNECTION: 13,
    LOGGING_IN: 301,
    UNION_GONE: 567,
    UNION_APPLIED: 570,
    SEARCHING_OPPONENT: 670,
    CHAT_CONNECTING: 688,
    CHAT_FAILED: 689,
    FRIEND_ASKED: 702,
    NOT_IN_UNION: 720,
    RANK_CHANGED: 721,
    SAVE_DAMAGED: 923,
    LOGIN_REFUSED: 924,
    NEWER_GOODS: 944,
    UNION_JOINED: 950,
    UNION_RANK: 951,
});
