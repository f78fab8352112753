/*
 * Shows one friend request with the sender's level, name and the age of the request, and offers
 * buttons to agree or refuse.
 */
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { TimeProxy } from "../../net/clock/TimeProxy";
import type { FriendApplyData } from "../../net/req/chat/FriendApplyData";
import { FriendText } from "./FriendText";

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
        // The clock's stamp is divided by 1000 to match the request's time in seconds. A request
        // slightly ahead of the clock counts as 0 seconds old, never as negative.
        this.txtTime.text = ageText(Math.max(0, Math.floor(TimeProxy.instance.cur.stamp / 1000 - time)));
    }
}

/**
 * Rounds down to the largest fitting unit: 59 stays seconds, 60 gives 1 minute, 3599 gives 59
 * minutes, 3600 gives 1 hour. Hours are the last unit, so 90000 reads as 25 hours.
 */
function ageText(seconds: number): string {
    if (seconds < MINUTE) return Lang.load(FriendText.SECONDS_AGO, null, seconds);
    return seconds < HOUR
        ? Lang.load(FriendText.MINUTES_AGO, null, Math.floor(seconds / MINUTE))
        : Lang.load(FriendText.HOURS_AGO, null, Math.floor(seconds / HOUR));
}
