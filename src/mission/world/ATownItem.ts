/*
 * Draws a battle's place on a map: its picture, its stars and an animated tip. initData stores the
 * stage and calls refresh, which resets the place to a plain state and leaves the rest to the
 * subclass's showTown. For an unlocked place that method can call showOpen to add stars and tip.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { MovieClip } from "../../engine/MovieClip";
import type { StageVO } from "../../model/campaign/StageVO";

/** The place of a battle on a map. */
export abstract class ATownItem<Stage extends StageVO = StageVO> extends LayoutEUI {
    declare readonly imgTown: Image;
    declare readonly imgDanger: Image;
    declare readonly groupStar: Box;

    vo!: Stage;
    private readonly _tip = new MovieClip(AssetDict.getAni("SEQ_BATTLE_TIP"));

    constructor(skin: string, anchorX: number, anchorY: number) {
        super(skin, false, anchorX, anchorY);
        this._tip.position.set(anchorX, 0);
        // Lets taps pass through the animation to the place itself.
        this._tip.eventMode = "none";
        this.addChild(this._tip);
        this.cursor = "pointer";
    }

    initData(stage: Stage): void {
        this.vo = stage;
        this.refresh();
    }

    refresh(): void {
        // The reset has to come before showTown, because WinFlag may have hidden the picture and
        // turned off taps during an earlier refresh.
        this.eventMode = "static";
        this.imgTown.visible = true;
        this.groupStar.visible = false;
        MethodUtils.mcVisible(this._tip, false);
        this.showTown();
    }

    /** Shows the place by the player's progress. */
    abstract showTown(): void;

    /** Shows a place that is unlocked. */
    protected showOpen(): void {
        this.showStar(this.vo.starNum.v);
        MethodUtils.mcVisible(this._tip, !this.vo.isComplete);
    }

    showStar(count: number): void {
        this.groupStar.visible = true;
        this.groupStar.children.forEach((star, index) => {
            // With a count of 2, the stars at index 0 and 1 are lit and the rest get the
            // background picture.
            (star as Image).source = count > index ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        });
    }
}
