/*
 * Shows the period of the activity, the amount paid and the list of reward steps. The period is
 * written once in the constructor; initilize receives the amount from the panel, and refresh takes
 * the steps from the model, which is all that a claim changes.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import type { PayRewardVO } from "../../model/activity/PayRewardVO";
import { ActivityText } from "./ActivityText";
import { PayRewardItem } from "./PayRewardItem";

/** What was paid, and the steps that it reaches. */
export class PayRewardUI extends LayoutEUI {
    declare readonly txtTime: Label;
    declare readonly txtCur: Label;
    declare readonly btnPay: Button;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<PayRewardVO>();

    constructor() {
        super("PAY_REWARD_UI");
        const { startStr, endStr } = ActivityProxy.instance.pay.baseInfo;
        this.txtTime.text = Lang.load(ActivityText.PAY_TIME, null, startStr, endStr);
        this.scroll.setPosition(162, 152, 636, 314);
        this.scroll.setRender(PayRewardItem, { kind: "vertical", gap: 6 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnPay]);
    }

    initilize(paid: number): void {
        this.txtCur.text = Lang.load(ActivityText.PRICE, null, paid);
        // The period changes its colour when the activity is no longer open, which can happen
        // while its button is still on the screen.
        this.txtTime.textColor = ActivityProxy.instance.pay.baseInfo.isOpen ? Ink.plain : Ink.lack;
        // Reset only for a new showing. After a claim the panel calls refresh alone, which does
        // not reset the list.
        this.scroll.reset();
        this.refresh();
    }

    refresh(): void {
        this.scroll.dataList = ActivityProxy.instance.pay.list;
    }
}
