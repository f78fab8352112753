import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { Time } from "../../engine/Time";
import type { FriendApplyData } from "../../net/req/chat/FriendApplyData";

const MINUTE = 60;
const HOUR = 3600;

export class ChatApplyItem extends AScrollItem<FriendApplyData> {
    declare readonly txtName: Label;
    declare readonly txtTime: Label;
    declare readonly btnAgree: Button;
    declare readonly btnRefuse: Button;

    constructor() {
        super("CHAT_APPLY_ITEM");
        this.initBtnTouch([this.btnAgree, this.btnRefuse]);
    }

    protected override showData({ level, nickname, time }: FriendApplyData): void {
        this.txtName.text = `Lv${level}.${nickname}`;
        this.txtTime.text = ageText(Math.max(0, Math.floor(Time.now() / 1000 - time)));
    }
}

function ageText(seconds: number): string {
    if (seconds < MINUTE) return Lang.load(698, null, seconds);
    return seconds < HOUR ? Lang.load(699, null, Math.floor(seconds / MINUTE)) : Lang.load(700, null, Math.floor(seconds / HOUR));
}
