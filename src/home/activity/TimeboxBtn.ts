/*
 * A home button for the current timebox offer, with name, picture and a countdown. Name, picture
 * and the product handed to the payment panel are fixed at creation, while update() rereads the
 * time and marks the button for removal.
 */
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { HomeActivityBtn } from "./HomeActivityBtn";

/** The offer of the hour. */
export class TimeboxBtn extends HomeActivityBtn {
    declare readonly txtName: Label;
    declare readonly imgBG: Image;
    declare readonly txtTime: Label;
    /**
     * An offer must exist when the button is created, as the constructor reads its name and second
     * reward without a check.
     */
    private readonly product = IndentProxy.instance.timebox.curInfo;

    constructor() {
        super("PAY_TIMEBOX_BTN");
        this.txtName.text = this.product!.name;
        // The first reward is always ingots, so the icon shows the second.
        this.imgBG.source = this.product!.rewardArr![1].baseInfo.icon;
        this.update();
    }

    override update(): void {
        const { keepTime, isCooldown, curInfo } = IndentProxy.instance.timebox;
        this.txtTime.text = TxtUtils.convertTimeMS(keepTime, true);
        // Set when the offer is cooling down or there is none any more.
        this.kill = isCooldown || !curInfo;
    }

    override executeDown(): void {
        void this._panel.open("PayTimeboxPanel", [this.product]);
    }
}
