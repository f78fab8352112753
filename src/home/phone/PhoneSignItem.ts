/*
 * Shows one day of the sign-in list with its reward. The day number comes from the place of the
 * cell in the shared list, and comparing it with the current date decides between three looks:
 * signed, open for signing today, or greyed out.
 */
import { App } from "../../config/ids/App";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { snum } from "../../core/snum";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { RewardItem } from "../../ui/items/RewardItem";
import { PhoneText } from "./PhoneText";

/** A day of the month. */
export class PhoneSignItem extends AScrollItem<snum> {
    declare readonly txtDay: Label;
    declare readonly imgGet: Image;
    declare readonly btnSign: Box;
    private readonly reward = new RewardItem();

    constructor() {
        super("PHONE_SIGN_ITEM");
        this.reward.position.set(15, 48);
        this.addChild(this.reward);
        this.initDisplayTouch([this.btnSign]);
    }

    protected override showData(cell: snum): void {
        const sign = PhoneProxy.instance.getVO(App.SIGN);
        // Found by identity, so the cell must come from the list itself. Index 0 is day 1, and the
        // reward below steps back by one again.
        const day = sign.list.indexOf(cell) + 1;
        const signed = cell.v > 0;
        // Read from the clock on each drawing, so a refresh after midnight moves the button to the
        // new day.
        const today = day === TimeProxy.instance.record.day;
        this.txtDay.text = Lang.load(PhoneText.DAY, null, day);
        this.reward.data = sign.dailyReward[day - 1];
        this.imgGet.visible = signed;
        // Signing by tap is offered for the current day alone; missed days go through the panel's
        // own button.
        this.btnSign.visible = !signed && today;
        // Covers missed and coming days alike: on the 12th, an unsigned 9th and the 13th look the
        // same.
        FilterUtils.gray(this, !signed && !today);
        this.alpha = signed || today ? 1 : 0.75;
    }
}
