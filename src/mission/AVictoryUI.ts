import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Box } from "../engine/Box";
import type { Button } from "../engine/Button";
import { Ease } from "../engine/Ease";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";
import { Tween } from "../engine/Tween";

/** A victory with its experience: a word on its board, and a banner with what was won. */
export abstract class AVictoryUI extends LayoutEUI {
    declare readonly imgWord: Image;
    declare readonly imgTitle: Image;
    declare readonly imgFlag: Image;
    declare readonly imgShine: Image;
    declare readonly group: Box;
    declare readonly txtExp0: Label;
    declare readonly txtExp1: Label;
    declare readonly btnClose: Button;

    constructor(skin: string) {
        super(skin);
        Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, 10_000);
    }

    /** Opening animation: the word lands, its board drops behind it, the banner unrolls, and the rewards appear on it. */
    startTween(onEnd: () => void): void {
        const { imgWord, imgTitle, imgFlag, group } = this;
        for (const part of [imgWord, imgTitle, imgFlag, group]) Tween.removeTweens(part);
        this.btnClose.visible = false;
        imgWord.alpha = 0;
        imgWord.scale.set(1.5);
        Tween.get(imgWord).to({ alpha: 1, scale: 1 }, 300, Ease.backOut);
        imgTitle.y = -imgTitle.height;
        Tween.get(imgTitle).wait(300).to({ y: 16 }, 300, Ease.backOut);
        imgFlag.scale.y = 0;
        Tween.get(imgFlag).wait(600).to({ scaleY: 1 }, 500, Ease.backOut);
        group.alpha = 0;
        group.scale.set(0.5);
        Tween.get(group).wait(900).to({ alpha: 1, scale: 1 }, 300, Ease.backOut).call(onEnd);
    }

    override destroy(): void {
        super.destroy();
        Tween.removeTweens(this.imgShine);
    }
}
