/*
 * Holds the pictures and texts of the prologue and animates the television's start and end.
 * ProloguePanel calls `showTV` first and `closeTV` later, and switches the sparks and the two
 * groups itself.
 */
import { AssetDict } from "../core/load/AssetDict";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Box } from "../engine/Box";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";
import { MovieClip } from "../engine/MovieClip";
import { Tween } from "../engine/Tween";

/** An evening before the television, and where it ends. */
export class PrologueUI extends LayoutEUI {
    /**
     * `declare` emits no field, so the parts set by the base constructor are not overwritten with
     * undefined.
     */
    declare readonly groupTV: Box;
    declare readonly img0: Image;
    declare readonly img1: Image;
    declare readonly txt0: Label;
    declare readonly txt1: Label;
    declare readonly txt2: Label;
    declare readonly groupMain: Box;
    /** Sparks over the screen. */
    readonly mc = new MovieClip(AssetDict.getAni("SEQ_PROLOGUE_TV"));

    constructor() {
        super("SCENE_PROLOGUE_UI");
        this.interactiveChildren = false;
        this.mc.position.set(66, 74);
        this.mc.visible = false;
        // As a child of groupTV the clip takes its position from that group and vanishes with it.
        // Index 1 puts it directly above the group's first child.
        this.groupTV.addChildAt(this.mc, 1);
    }

    /** The show begins: its picture, then line after line. */
    showTV(): void {
        const { groupTV, img0, txt0, txt1, txt2 } = this;
        groupTV.visible = img0.visible = true;
        img0.alpha = 0;
        Tween.get(img0).to({ alpha: 1 }, 1000);
        for (const [i, txt] of [txt0, txt1, txt2].entries()) {
            txt.visible = true;
            txt.alpha = 0;
            // Each line starts 27 below its place and rises: from 265, 292 and 319 to 238, 265 and
            // 292, beginning after 1, 2 and 3 seconds.
            txt.y = 265 + 27 * i;
            Tween.get(txt)
                .wait(1000 * (i + 1))
                .to({ y: txt.y - 27, alpha: 1 }, 500);
        }
    }

    /** The picture shrinks to a point. */
    closeTV(): void {
        for (const part of [this.img0, this.txt0, this.txt1, this.txt2]) part.visible = false;
        this.img1.visible = true;
        Tween.get(this.img1).to({ scale: 0 }, 300);
    }
}
