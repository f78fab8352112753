/*
 * Shows the next online present with its countdown and hands it out on touch. Both update and
 * executeDown read OnlineProxy afresh, so the button moves on to the following present by itself
 * after a claim.
 */
import { Lang } from "../../config/Lang";
import type { OnlineInforVO } from "../../config/progress/OnlineInforVO";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { OnlineProxy } from "../../model/option/OnlineProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ActivityText } from "./ActivityText";
import { HomeActivityBtn } from "./HomeActivityBtn";

/** The next present for staying in the game. */
export class OnlineRewardBtn extends HomeActivityBtn {
    declare readonly imgIcon: Image;
    declare readonly txtTime: Label;
    /**
     * The present whose icon is on display, kept to notice when the next one takes its place.
     */
    private shown: OnlineInforVO | null = null;

    constructor() {
        super("ONLINE_REWARD_BTN");
        this.update();
    }

    /** A new day resets the presents. */
    override update(): void {
        const { curInfo, isTime, leftTime } = OnlineProxy.instance;
        this.txtTime.visible = curInfo !== null;
        // With no present left there is no icon or time to show. The button is not marked for
        // removal here; executeDown does that.
        if (!curInfo) return;
        // The icon changes only with the present, while the time text is written on every step.
        if (curInfo !== this.shown) this.imgIcon.source = curInfo.rewardArr[0].baseInfo.icon;
        this.shown = curInfo;
        this.txtTime.text = isTime ? Lang.load(ActivityText.ONLINE_READY) : TxtUtils.convertTimeMS(leftTime, true);
        this.txtTime.textColor = isTime ? Ink.good : Ink.accent;
    }

    override executeDown(): void {
        const online = OnlineProxy.instance;
        if (!online.curInfo) return;
        // curInfo is read again after the claim: if another present follows, the button stays, and
        // after the last one it is marked for removal.
        if (online.claim()) this.kill = !online.curInfo;
        else EffectManager.addPopLang(ActivityText.ONLINE_TOO_EARLY);
    }
}
