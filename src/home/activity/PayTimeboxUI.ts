/*
 * Shows one pack with a picture that moves and a running time. What belongs to the product is
 * written once by initilize, and what changes from step to step is handled by update, which reads
 * the time from IndentProxy.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { FlowEffect } from "../../ui/effects/FlowEffect";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { ActivityText } from "./ActivityText";

/** The pack, its price and how long it is on offer. */
export class PayTimeboxUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly btnBuy: Button;
    declare readonly txtTime: Label;
    declare readonly btnClose: Image;
    declare readonly imgLeft: Image;
    /**
     * Field initialisers run after super(), so the view is ready to serve as the parent of the
     * group.
     */
    private readonly rewards = new RewardGroup(3, 470, 244, 92, 1, false, this);
    private readonly bob: FlowEffect;

    constructor() {
        super("PAY_TIMEBOX_UI");
        this.rewards.isHide = true;
        // The effect does not run by itself here: it advances with each update of this view.
        this.bob = new FlowEffect(this.imgLeft, 10, 10);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnBuy]);
    }

    initilize({ name, price, rewardArr }: IndentInforVO): void {
        this.txtName.text = `${name}！`;
        this.rewards.show(rewardArr);
        // The price is joined to the currency text as a string and not added as a number.
        this.btnBuy.text = Lang.load(CommonText.YUAN) + price;
    }

    update(): void {
        const { isCooldown, keepTime } = IndentProxy.instance.timebox;
        this.bob.update();
        // During the cooldown no offer is running, so the time is hidden, though its text is still
        // written.
        this.txtTime.visible = !isCooldown;
        this.txtTime.text = Lang.load(ActivityText.OFFER_LEFT, null, TxtUtils.convertTimeDHMS(keepTime));
    }
}
