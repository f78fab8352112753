/*
 * Draws a button from an activity's name and icon, and on touch sends the player to wherever that
 * activity takes place. Most ids lead to a window by way of the WINDOWS table.
 */
import { Activity } from "../../config/ids/Activity";
import type { ActivityInforVO } from "../../config/pay/ActivityInforVO";
import { ConstData } from "../../core/ConstData";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { platform } from "../../platform/platform";
import { HomeActivityBtn } from "./HomeActivityBtn";

/** The windows of the activities. */
const WINDOWS: Record<number, string> = {
    [Activity.ROULETTE]: "RoulettePanel",
    [Activity.PAY_REWARD]: "PayRewardPanel",
    [Activity.GRID_BOX]: "GridBoxPanel",
    [Activity.PARTY]: "ActivityPartyPanel",
    [Activity.HELL_GROW]: "HellGrowPanel",
};

/** A dated activity. */
export class ActivityTimeBtn extends HomeActivityBtn {
    declare readonly txtName: Label;
    declare readonly imgBG: Image;
    declare readonly txtTime: Label;

    constructor(
        private readonly info: ActivityInforVO,
        shine = false,
    ) {
        super("PAY_TIMEBOX_BTN", shine);
        this.txtName.text = info.name;
        this.imgBG.source = info.icon;
        // The time label of the shared layout stays hidden for these buttons.
        this.txtTime.visible = false;
    }

    /**
     * An outside page and the bird arena have no window, so they are handled before the lookup.
     * Any other id needs an entry in WINDOWS, or open would receive undefined as its name.
     */
    override executeDown(): void {
        const { id } = this.info;
        if (id === Activity.OUTSIDE_PAGE) platform.navigate(ConstData.URL_EVENT);
        else if (id === Activity.BIRD_ARENA) void BirdPkProxy.instance.gotoScene();
        else void this._panel.open(WINDOWS[id]);
    }
}
