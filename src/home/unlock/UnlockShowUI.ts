/*
 * Plays the announcement of a new feature: the title clip runs while the flag unrolls downwards in
 * scale and the group with it pops up. The shine turns from construction on, whereas the other
 * movements start with each initilize. The tweens act on child parts, so destroy has to remove
 * them part by part.
 */
import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { Tween } from "../../engine/Tween";

/** A flag unrolls, and says what is new. */
export class UnlockShowUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtDes: Label;
    declare readonly imgFlag: Image;
    declare readonly imgShine: Image;
    declare readonly group: Box;

    private readonly _title = new MovieClip(AssetDict.getAni("SEQ_TITLE_NEW_FUNC"));

    constructor() {
        super("UNLOCK_SHOW_UI");
        this._title.position.set(480, 115);
        this._title.scale.set(0.8);
        this.addChild(this._title);
        // A full turn ends at the angle where it began, so the loop repeats without a visible
        // jump.
        Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, 10_000);
    }

    initilize({ name, des }: UnlockInforVO): void {
        this.txtName.text = name;
        this.txtDes.text = des;
        this._title.play();
        this.imgFlag.scale.y = 0;
        Tween.get(this.imgFlag).to({ scaleY: 1 }, 500, Ease.backOut);
        this.group.scale.set(0);
        // Waits 250 ms and grows for 250 ms, so it ends together with the flag, which takes 500
        // ms.
        Tween.get(this.group).wait(250).to({ scale: 1 }, 250, Ease.backOut);
    }

    override destroy(): void {
        // The looping tween of the shine would not end by itself and would go on changing a
        // destroyed image, so the tweens go first.
        for (const part of [this.imgShine, this.imgFlag, this.group]) Tween.removeTweens(part);
        super.destroy();
    }
}
