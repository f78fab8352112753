/*
 * Shows one box of the grid as locked, a heart or a score, according to its GridBoxVO. A touch is
 * reported to the parent, and turn plays the animation; neither changes the box's data, and
 * refresh has to be called to show a new state.
 */
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { Tween } from "../../engine/Tween";
import type { GridBoxVO } from "../../model/activity/GridBoxVO";

/** A box that turns over when it is opened. */
export class GridBoxItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly txtLock: Label;
    declare readonly groupHeart: Box;
    declare readonly groupScore: Box;
    declare readonly txtScore: Label;

    constructor(readonly box: GridBoxVO) {
        super("GRID_BOX_ITEM", false, 50, 50);
        this.initDisplayTouch([this]);
        setTouch(this, "self");
    }

    refresh(): void {
        const { isActive, isHeart, score } = this.box;
        this.txtLock.visible = !isActive;
        this.groupHeart.visible = isActive && isHeart;
        this.groupScore.visible = isActive && !isHeart;
        this.txtScore.text = `+${score.v}`;
        this.imgBG.source = isActive ? "GRID_BOX_DOWN_BG_png" : "GRID_BOX_UP_BG_png";
    }

    /**
     * Spins twice (720 degrees) while shrinking from 1.5 to 1, then calls done after one second.
     */
    turn(done: () => void): void {
        this.scale.set(1.5);
        // An earlier turn ends at 720, from where the tween would not rotate at all.
        this.angle = 0;
        // Adding it again moves it above its siblings, so the enlarged box is not covered by them.
        this.parent!.addChild(this);
        Tween.get(this).to({ angle: 720, scale: 1 }, 1000, Ease.bounceOut).call(done);
    }

    protected override onDown(): void {
        // The event goes out on the direct parent, which therefore has to be a LayoutEUI.
        EventManager.dispatchPanelEvent(this.parent as LayoutEUI, "selectItem", this);
    }
}
