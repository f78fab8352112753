import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { TextInput } from "../../engine/TextInput";
import type { ChatData } from "../../model/chat/ChatData";
import { GmChatItem } from "./GmChatItem";

export class GmChatUI extends LayoutEUI {
    declare readonly txtUid: TextInput;
    declare readonly btnFree: Button;
    declare readonly btnReset: Button;
    declare readonly btnClose: Button;
    readonly scroll = new ListScroller<ChatData>();

    constructor() {
        super("GM_CHAT_UI");
        this.scroll.setPosition(15, 112, 930, 400);
        this.scroll.setRender(GmChatItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnFree, this.btnReset, this.btnClose]);
    }

    /** Shows the newest lines, which are the last. */
    showLines(lines: ChatData[]): void {
        this.scroll.stopAnimation();
        this.scroll.dataList = lines;
        this.scroll.scrollV = this.scroll.maxV;
    }
}
