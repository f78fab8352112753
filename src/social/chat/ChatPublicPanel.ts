/*
 * Connects the public channel to its view and lets the player befriend whoever wrote a line. A tap
 * on a line arrives as selectItem and leads to a prompt; the request goes out only when that is
 * confirmed. Other events are left to the base class.
 */
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { escapeText } from "../../engine/markup";
import type { ChatData } from "../../model/chat/ChatData";
import { FriendProxy } from "../../model/chat/FriendProxy";
import { ChatChannel } from "../../net/api/ChatChannel";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { ChatChildPanel } from "./ChatChildPanel";
import type { ChatHallPanel } from "./ChatHallPanel";
import { ChatPublicUI } from "./ChatPublicUI";
import { ChatText } from "./ChatText";

/** The public chat. */
export class ChatPublicPanel extends ChatChildPanel<ChatPublicUI> {
    protected override readonly view = ChatPublicUI;

    constructor(parent: ChatHallPanel) {
        super(parent, ChatChannel.PUBLIC, 15);
    }

    /**
     * A line to everybody has no single receiver, hence 0.
     */
    protected get target(): number {
        return 0;
    }

    override onPanel(event: PanelEvent<ChatPublicUI, ChatData>): void {
        if (event.nameType === "selectItem") this.askFriend(event.data);
        else super.onPanel(event);
    }

    private askFriend({ uid, nickname, isSelf }: ChatData): void {
        // Nobody can befriend himself, so a tap on an own line does nothing.
        if (isSelf) return;
        // The nickname is a player's own text set into a marked-up one, so it is escaped to be
        // shown literally.
        PromptFrame.instance.create(Lang.load(ChatText.ASK_ADD_FRIEND, Ink.accent, escapeText(nickname)), () =>
            FriendProxy.instance.reqAddapply(uid),
        );
    }
}
