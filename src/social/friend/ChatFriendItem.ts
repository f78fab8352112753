/*
 * Draws a row of the friends menu: the name coloured by online state, a mark for unread lines and
 * a frame around the chosen row.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { FriendData } from "../../model/chat/FriendData";

export class ChatFriendItem extends AScrollItem<FriendData> {
    declare readonly txtName: Label;
    declare readonly imgMsg: Image;
    declare readonly imgKuang: Image;

    constructor() {
        super("CHAT_FRIEND_ITEM");
    }

    protected override showData({ nickname, isOnline, hasDot, hasCache }: FriendData): void {
        this.txtName.text = nickname;
        this.txtName.textColor = isOnline ? Ink.good : Ink.quiet;
        // Either flag is enough for the mark. Choosing the friend in ChatFriendUI clears both.
        this.imgMsg.visible = hasDot || hasCache;
    }

    /**
     * The frame's visibility is itself the state, so there is no second flag to keep in step.
     */
    override get selected(): boolean {
        return this.imgKuang.visible;
    }
    override set selected(on: boolean) {
        this.imgKuang.visible = on;
    }
}
