/*
 * Loads the skin of the waiting notice and adds an animation at a fixed point on it; the children
 * take no touches of their own.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";

export class ServerTipUI extends LayoutEUI {
    declare readonly txt: Label;
    /** The runner. */
    readonly mc = new MovieClip(AssetDict.getAni("SEQ_LOADING_RUN"));

    constructor() {
        super("SERVER_TIP_UI");
        this.interactiveChildren = false;
        this.mc.position.set(480, 225);
        this.addChild(this.mc);
    }
}
