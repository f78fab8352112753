/*
 * Shows the public lines under the current topic, with a note in place of an empty list. Taps on a
 * line are passed on as selectItem events carrying its ChatData.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import type { Box } from "../../engine/Box";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { escapeText } from "../../engine/markup";
import type { ChatData } from "../../model/chat/ChatData";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { AChatUI } from "./AChatUI";
import { ChatText } from "./ChatText";

export class ChatPublicUI extends AChatUI {
    declare readonly txtTopic: Label;
    declare readonly groupNone: Box;

    constructor() {
        super("CHAT_PUBLIC_UI", 8, 14, 378);
        this.scroll.list.on("itemTap", ({ item }: { item: ChatData }) => EventManager.dispatchPanelEvent(this, "selectItem", item));
    }

    override initilize(): void {
        super.initilize();
        // Read from ChatProxy at each opening of the tab, and escaped because the text around it
        // is marked up.
        this.txtTopic.textFlow = Lang.load(ChatText.TOPIC, Ink.accent, escapeText(ChatProxy.instance.topic));
    }

    override showLines(lines: ChatData[]): void {
        super.showLines(lines);
        this.groupNone.visible = !lines.length;
    }

    override showNew(): void {
        super.showNew();
        // A line has just arrived, so the list cannot be empty and needs no counting.
        this.groupNone.visible = false;
    }
}
