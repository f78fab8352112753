/*
 * Gives the guild's chat its own layout and measures.
 */
import { AChatUI } from "./AChatUI";

export class ChatUnionUI extends AChatUI {
    constructor() {
        super("CHAT_UNION_UI", 8, 16, 374);
    }
}
