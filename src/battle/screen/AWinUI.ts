/*
 * Builds a skin and turns its rays once every 10 seconds until destroy. Subclasses call showWord
 * to let the word shrink into place.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";

/** A victory: rays turn behind a word that lands. */
export abstract class AWinUI extends LayoutEUI {
    declare readonly imgShine: Image;
    declare readonly groupWord: Box;

    constructor(skin: string) {
        super(skin);
        Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, 10_000);
    }

    protected showWord(): void {
        // A landing still under way would pull at the same scale.
        Tween.removeTweens(this.groupWord);
        this.groupWord.scale.set(1.5);
        Tween.get(this.groupWord).to({ scale: 1 }, 300, Ease.backOut);
    }

    override destroy(): void {
        super.destroy();
        // The loop has no end of its own.
        Tween.removeTweens(this.imgShine);
    }
}
