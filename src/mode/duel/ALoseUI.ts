/*
 * Shows the score lost in an arena and fades the picture of the word in. Subclasses supply the
 * skin and call showLoss.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { ModeText } from "../ModeText";

/** A defeat in an arena. */
export abstract class ALoseUI extends LayoutEUI {
    declare readonly btnClose: Button;
    declare readonly txtScore: Label;
    declare readonly imgWord: Image;

    constructor(skin: string) {
        super(skin);
        this.initBtnTouch([this.btnClose]);
    }

    showLoss(loss: number): void {
        this.txtScore.text = Lang.load(ModeText.SCORE_LOST, null, loss);
        // Ends the fade of an earlier call, which would otherwise go on changing alpha beside the
        // new one.
        Tween.removeTweens(this.imgWord);
        this.imgWord.alpha = 0;
        Tween.get(this.imgWord).to({ alpha: 1 }, 1000);
    }
}
