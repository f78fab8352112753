/*
 * Shows a dropped good for a moment beside the place where it fell. initData sets its looks, and
 * fall plays the whole movement and reports its end through onEnd.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import type { FjzGoodVO } from "./FjzGoodVO";

/** A good that jumps out of a fallen enemy and flies into the bag. */
export class FjzDropItem extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor() {
        super("FJZ_DROP_ITEM", false, 35, 56, false);
        this.eventMode = "none";
    }

    initData({ icon, name, quality }: FjzGoodVO): void {
        this.imgIcon.source = icon;
        this.txtName.text = name;
        this.txtName.textColor = ConstData.COLOR[quality];
    }

    fall(x: number, y: number, onEnd: () => void): void {
        const field = BattleManager.instance;
        // Lands 50 to 100 to either side, kept within the field: from 400 with direction -1 and a
        // distance of 80 it aims at 320.
        const toX = field.keepRectX(x + MathUtils.randomDir() * MathUtils.randomIntWithMax(50, 100));
        const toY = field.keepRectY(y + MathUtils.randomDir() * MathUtils.randomIntWithMax(0, 50));
        // The last tween leaves alpha at 0, so an item that falls again must first be made
        // visible.
        this.alpha = 1;
        this.position.set(x, y);
        field.layer.obj.addChild(this);
        Tween.get(this)
            .to({ x: toX, y: toY }, 500, Ease.quadOut)
            .wait(1000)
            .to({ y: toY - 30, alpha: 0 }, 100)
            .call(() => {
                this.removeFromParent();
                // Comes about 1.6 seconds after the start, when the item has already left its
                // parent.
                onEnd();
            });
    }

    override destroy(): void {
        // A tween left running would go on moving the destroyed item and still call onEnd.
        Tween.removeTweens(this);
        super.destroy();
    }
}
