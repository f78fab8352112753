/*
 * Gives the buttons of the activity column their common behaviour: the turning shine, a touch that
 * waits for the activity assets, and a set of windows that ends with the button. Subclasses fill
 * in executeDown for the touch and update for their changing state, and set kill when they are
 * done. The constructor does not call update, so a subclass that needs its first state at once
 * calls it after super().
 */
import type { Container } from "pixi.js";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Image } from "../../engine/Image";
import { setTouch } from "../../engine/Touch";
import { Tween } from "../../engine/Tween";
import { WindowSet } from "../WindowSet";

/** A button of the activity column, removed when its offer is over. */
export class HomeActivityBtn extends LayoutEUI {
    declare readonly imgShine: Image;
    /** To be removed. */
    kill = false;
    /** The button's window, destroyed with the button. */
    protected readonly _panel = new WindowSet();

    constructor(skin: string, shine = false) {
        super(skin, false, 30, 40);
        this.initDisplayTouch([this]);
        setTouch(this, "self");
        if (shine) this.turnShine();
        else this.imgShine.removeFromParent();
    }

    private turnShine(): void {
        const angle = MathUtils.randomIntWithMax(0, 360);
        this.imgShine.angle = angle;
        // A full turn ends at the picture it began with, so the loop shows no jump: from 90 it
        // runs to 450 in ten seconds. The random start keeps neighbouring buttons from shining in
        // step.
        Tween.get(this.imgShine, { loop: true }).to({ angle: angle + 360 }, 10_000);
    }

    protected override onDown(_part: Container): void {
        // The touch takes effect through executeDown once the asset group has been checked, so
        // subclasses override that method and not this one.
        AssetDict.checkGroup(ConstData.ACTIVITY, this.executeDown, this);
    }

    executeDown(): void {}

    update(): void {}

    override destroy(): void {
        super.destroy();
        // The shine loops without end, so its tween has to be removed explicitly.
        Tween.removeTweens(this.imgShine);
        this._panel.destroy();
    }
}
