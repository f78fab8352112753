/*
 * Lays out one chat line within a row 500 wide, with name, level, VIP badge and a bubble that
 * grows with the text. Widths are computed first, then positions, because the player's own lines
 * are mirrored to the right edge by their widths.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { ChatData } from "../../model/chat/ChatData";

const WIDTH = 500;
/** Padding at both sides of the text, and of the name. */
const WORDS = 20;
const NAME = 7;
/**
 * Limits for the width of the bubble, padding included.
 */
const BUBBLE = { least: 100, most: WIDTH };

/** A line of the chat: the player's own at the right, those of others at the left. */
export class ChatItem extends AScrollItem<ChatData> {
    declare readonly imgBG: Image;
    declare readonly txtDialog: Label;
    declare readonly imgLabel: Image;
    declare readonly txtName: Label;
    declare readonly groupVip: Box;
    declare readonly txtVip: Label;

    constructor() {
        super("CHAT_ITEM");
        this.interactiveChildren = false;
    }

    protected override showData({ level, nickname, dialog, vip, isSelf }: ChatData): void {
        const { imgBG, txtDialog, imgLabel, txtName, groupVip } = this;
        txtName.text = `Lv${level}.${nickname}`;
        txtName.textColor = isSelf ? Ink.good : Ink.plain;
        txtDialog.text = dialog;
        // A text 30 wide needs 70 and gets the least, 100; one of 300 gets 340; one of 480 would
        // need 520 and is held at 500.
        imgBG.width = Math.min(Math.max(txtDialog.textWidth + 2 * WORDS, BUBBLE.least), BUBBLE.most);
        imgLabel.width = txtName.textWidth + 2 * NAME;
        // The inset counts from the left edge, or from the right for own lines: a name 80 wide
        // stands at 7, or at 500 - 7 - 80 = 413.
        for (const [part, inset] of [
            [imgBG, 0],
            [txtDialog, WORDS],
            [imgLabel, 0],
            [txtName, NAME],
        ] as const)
            part.x = isSelf ? WIDTH - inset - part.width : inset;
        groupVip.visible = vip >= 1;
        // Uses the label's position, so it must follow the loop. With a label 94 wide the badge
        // stands at 96, or at 406 - 52 = 354 for own lines.
        groupVip.x = isSelf ? imgLabel.x - 52 : imgLabel.width + 2;
        this.txtVip.text = String(vip);
    }
}
