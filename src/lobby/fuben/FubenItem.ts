/*
 * Draws one dungeon on the map and animates it as it comes into view. The constructor places it
 * and leaves it hidden. `update` then compares its position with the scroll position and starts
 * the drop when it changes from unseen to seen. `refresh` renews the status text alone.
 */
import type { Container } from "pixi.js";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import type { FubenVO } from "../../model/fuben/FubenVO";

const WIDTH = 190;
const DROP = 50;

/** An island of the map, which drops in when it is scrolled into view. */
export class FubenItem extends LayoutEUI {
    declare readonly group: Box;
    declare readonly imgBG: Image;
    declare readonly imgLock: Image;
    declare readonly txtName: Label;
    declare readonly txtStatus: Label;
    /**
     * The resting height, kept apart because the tween changes `y`.
     */
    private readonly top: number;

    constructor(readonly vo: FubenVO) {
        super("SCENE_FUBEN_ITEM");
        const { baseInfo, isOpen } = vo;
        this.label = baseInfo.name;
        const [x, y] = baseInfo.posArr;
        this.top = y;
        this.position.set(x, y);
        // Hidden at first, so that the first `update` that finds it in view counts as an entrance.
        this.visible = false;
        this.eventMode = "static";
        this.interactiveChildren = false;
        this.imgLock.visible = !isOpen;
        this.txtStatus.visible = isOpen;
        FilterUtils.gray(this.group, !isOpen);
        this.txtName.text = baseInfo.name;
        this.imgBG.source = baseInfo.iconBG;
        this.refresh();
    }

    refresh(): void {
        this.txtStatus.textFlow = this.vo.status;
    }

    /** `scroll`: the map's scroll position. */
    update(scroll: number): void {
        // With `x` 500 and `scroll` 600 the island starts at -100 and ends at 90, so it is seen;
        // at `scroll` 700 it ends at -10 and is hidden.
        const x = this.x - scroll;
        const seen = x <= Layers.sw && x + WIDTH >= 0;
        // Without this return the drop would start anew at each call while the island stays in
        // view.
        if (seen === this.visible) return;
        this.visible = seen;
        if (!seen) return;
        this.y = this.top - DROP;
        this.alpha = 0;
        // An island that leaves and comes back quickly may still have its old tween, which would
        // fight the new one over `y` and `alpha`.
        Tween.removeTweens(this);
        Tween.get<Container>(this).to({ y: this.top, alpha: 1 }, MathUtils.randomIntWithMax(500, 1000), Ease.quadOut);
    }
}
