/*
 * Lays out the month as a sideways list, with a progress bar and reward steps below. A full start
 * through initilize sets month, days and scroll position, while refreshList and showTotal renew
 * parts of it after a change. Which days are missed is worked out from the list and the clock when
 * asked, not stored.
 */
import { App } from "../../config/ids/App";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { snum } from "../../core/snum";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { PhoneSignAmassItem } from "./PhoneSignAmassItem";
import { PhoneSignItem } from "./PhoneSignItem";
import { PhoneText } from "./PhoneText";

/** x of the rewards for a number of signed days. */
const STEPS = [112, 202, 334, 466, 598];
/** Signed days that fill the bar, however long the month is. */
const FULL = 28;

/** The days of the month in a row, and below them the rewards for a number of signed days. */
export class PhoneSignUI extends LayoutEUI {
    declare readonly txtMonth: Label;
    declare readonly txtTotal: Label;
    declare readonly imgBar: Image;
    declare readonly btnGet: Button;
    declare readonly btnResign: Button;
    declare readonly btnClose: Image;
    readonly vo = PhoneProxy.instance.getVO(App.SIGN);
    private readonly days = new ListScroller<snum>();
    /**
     * Same order as STEPS; the position in this array is also the index of the reward.
     */
    private readonly steps: PhoneSignAmassItem[];

    constructor() {
        super("PHONE_SIGN_UI");
        this.days.setPosition(15, 84, 760, 208);
        this.days.scrollPolicyV = "off";
        this.days.setRender(PhoneSignItem, { kind: "horizontal", gap: 10 });
        this.addChild(this.days);
        this.steps = STEPS.map((x, i) => {
            const step = new PhoneSignAmassItem(i);
            step.position.set(x, 343);
            // addChild returns the item it was given, so the map collects the steps while placing
            // them.
            return this.addChild(step);
        });
        this.initBtnTouch([this.btnGet, this.btnResign]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        const { month, day } = TimeProxy.instance.record;
        this.txtMonth.text = Lang.load(PhoneText.SIGN_MONTH, null, month);
        // The full list may be longer than what is shown. Cutting at the end leaves the indexes
        // alone, so index plus one is still the day.
        this.days.dataList = this.vo.list.slice(0, this.vo.maxNum);
        this.showTotal();
        this.days.reset();
        // Scrolls so that the current day comes into view, counting 120 pixels a day. Day 12 gives
        // 1440 - 400 = 1040; day 3 would give -40 and is held at 0.
        this.days.scrollH = Math.max(0, 120 * day - 400);
        this.days.clamp();
    }

    refreshList(): void {
        this.days.refresh();
    }

    showTotal(): void {
        const { signNum } = this.vo;
        this.txtTotal.text = Lang.load(PhoneText.DAYS_SIGNED, null, signNum);
        // 14 signed days fill half of the bar. From 28 on the scale is held at 1, so a longer
        // month cannot stretch it.
        this.imgBar.scale.x = Math.min(1, signNum / FULL);
        this.showAmass();
    }

    /**
     * Can be called without showTotal when the number of signed days has not changed, as after
     * taking a reward.
     */
    showAmass(): void {
        for (const step of this.steps) step.refresh();
        this.btnGet.enabled = this.vo.hasAmassReward;
        this.btnResign.enabled = this.canResign;
    }

    /** The days before today that were not signed. */
    get missed(): snum[] {
        // On the 12th the slice covers indexes 0 to 10, the days 1 to 11; on the 1st it is empty.
        // Today is left out, as it can still be signed in the normal way.
        return this.vo.list.slice(0, TimeProxy.instance.record.day - 1).filter(day => day.v <= 0);
    }

    get canResign(): boolean {
        return this.missed.length > 0;
    }
}
