/*
 * Shows the question that names the friend to be removed, with a field for the confirming word and
 * a button for it. The word itself is checked by the panel.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { escapeText } from "../../engine/markup";
import type { TextInput } from "../../engine/TextInput";
import type { FriendData } from "../../model/chat/FriendData";
import { FriendText } from "./FriendText";

export class FriendDelUI extends LayoutEUI {
    declare readonly txtTitle: Label;
    declare readonly txtInput: TextInput;
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;

    constructor() {
        super("CHAT_DEL_UI");
        this.initBtnTouch([this.btnOK]);
        this.initForm([this.txtInput], this.btnOK);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize({ nickname }: FriendData): void {
        // The question is marked-up text, so the nickname is escaped to appear just as it is
        // written.
        this.txtTitle.textFlow = Lang.load(FriendText.ASK_END_FRIENDSHIP, Ink.accent, escapeText(nickname));
        // Emptied at each opening, so that a word typed for one friend does not confirm the
        // removal of the next.
        this.txtInput.text = "";
    }
}
