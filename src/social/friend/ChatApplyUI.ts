/*
 * Holds the scrolling list of friend requests, the field for an id and a note for when there are
 * no requests. The panel hands in a whole list at opening and later takes out single entries;
 * after both the note is decided anew from what the list still holds.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { TextInput } from "../../engine/TextInput";
import type { FriendApplyData } from "../../net/req/chat/FriendApplyData";
import { ChatApplyItem } from "./ChatApplyItem";
import { FriendText } from "./FriendText";

export class ChatApplyUI extends LayoutEUI {
    declare readonly txtInput: TextInput;
    declare readonly btnAdd: Button;
    declare readonly txtNone: Label;
    private readonly scroll = new ListScroller<FriendApplyData>();

    constructor() {
        super("CHAT_APPLY_UI");
        this.scroll.setPosition(210, 176, 540, 230);
        this.scroll.setRender(ChatApplyItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.txtInput.hint = Lang.load(FriendText.NUMBER_HINT);
        this.initBtnTouch([this.btnAdd]);
        this.initForm([this.txtInput], this.btnAdd);
    }

    /**
     * Also scrolls back and drops any text left in the field, since the same view is used for each
     * opening.
     */
    initilize(list: FriendApplyData[]): void {
        this.scroll.dataList = list;
        this.scroll.reset();
        this.txtInput.text = "";
        this.showNone();
    }

    /**
     * Takes the same object that the list was given, as the row's event delivers it.
     */
    remove(apply: FriendApplyData): void {
        this.scroll.removeData(apply);
        this.showNone();
    }

    /**
     * Must run after the list has changed, because it counts the entries left.
     */
    private showNone(): void {
        this.txtNone.visible = !this.scroll.dataList.length;
    }
}
