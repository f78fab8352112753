/*
 * Draws one box of the current area in one of three states: too few stars, ready to open, or
 * taken. `refresh` reads the state from the area model and passes it on to `turn`, which remembers
 * whether the shine is running. Nothing here watches the model, so a change shows only after the
 * next `refresh`.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import type { StarAreaVO } from "../../model/campaign/StarAreaVO";

const TURN_MS = 8000;

/** A box that the stars of an area open. */
export class WorldStarItem extends LayoutEUI {
    declare readonly imgShine: Image;
    declare readonly imgBox: Image;
    declare readonly txtNeed: Label;

    private _turns = false;

    constructor(private readonly index: number) {
        super("WORLD_BOX_ITEM", false, 30);
        this.eventMode = "static";
        this.cursor = "pointer";
    }

    refresh(): void {
        const { area } = this;
        const earned = area.starComplete(this.index);
        const taken = area.starHasGet(this.index);
        this.imgBox.source = taken ? "IMG_BOX_OPEN_png" : "IMG_BOX_CLOSE_png";
        FilterUtils.gray(this.imgBox, !earned);
        this.txtNeed.visible = !earned;
        this.txtNeed.text = `${area.baseInfo.getNeed(this.index)}`;
        this.turn(earned && !taken);
    }

    protected get area(): StarAreaVO {
        return AreaProxy.instance.curWorld;
    }

    private turn(on: boolean): void {
        this.imgShine.visible = on;
        // A repeated `refresh` must not add a second endless tween to the same image, so only a
        // change goes further.
        if (on === this._turns) return;
        this._turns = on;
        if (on) Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, TURN_MS);
        else Tween.removeTweens(this.imgShine);
    }

    override destroy(): void {
        // The tween loops without end, so it is removed before the image goes.
        Tween.removeTweens(this.imgShine);
        super.destroy();
    }
}
