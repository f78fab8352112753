import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { ChatData } from "../../model/chat/ChatData";

/** A line of the chat, and how long its speaker may be muted. */
export class GmChatItem extends AScrollItem<ChatData> {
    declare readonly txtInfo: Label;
    declare readonly btnBan0: Button;
    declare readonly btnBan1: Button;
    declare readonly btnBan2: Button;
    declare readonly btnBan3: Button;
    declare readonly btnBan4: Button;

    constructor() {
        super("GM_CHAT_ITEM");
        this.initBtnTouch([this.btnBan0, this.btnBan1, this.btnBan2, this.btnBan3, this.btnBan4]);
    }

    protected override showData({ time, sid, uid, level, vip, nickname, dialog }: ChatData): void {
        this.txtInfo.text = `${time}  s${sid}  uid${uid}  Lv${level}  vip${vip}  ${nickname}：\n${dialog}`;
    }
}
