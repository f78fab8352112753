/*
 * Binds the guild channel to its view and addresses what is sent to the player's guild.
 */
import { UnionProxy } from "../../model/union/UnionProxy";
import { ChatChannel } from "../../net/api/ChatChannel";
import { ChatChildPanel } from "./ChatChildPanel";
import type { ChatHallPanel } from "./ChatHallPanel";
import { ChatUnionUI } from "./ChatUnionUI";

/** The chat of the guild's members. */
export class ChatUnionPanel extends ChatChildPanel {
    protected override readonly view = ChatUnionUI;

    constructor(parent: ChatHallPanel) {
        super(parent, ChatChannel.UNION, 15);
    }

    /**
     * Read from UnionProxy at each access and not stored, so a change of guild is followed.
     */
    protected get target(): number {
        return UnionProxy.instance.curID;
    }
}
