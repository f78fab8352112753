import { texts } from "../../core/texts";

/** Texts of the chat. */
export const ChatText = texts({
    INPUT_HINT: 683,
    TOPIC: 684,
    LINE_LOST: 685,
    SEND: 686,
    HALL_FULL: 692,
    ASK_ADD_FRIEND: 695,
    ASK_LEAVE: 705,
    NO_UNION: 727,
});
