/*
 * Puts words and numbers over a unit: addPop animates a pooled label, addHurtText starts a
 * HurtText, and showCrit hands an image to callOut. Each reads the owner's position once, so what
 * is shown does not follow a unit that moves on. After destroy the owner is null and all three do
 * nothing.
 */
import { MathUtils } from "../../core/utils/MathUtils";
import { Ease } from "../../engine/Ease";
import { Ink, OUTLINE } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { BaseRole } from "./BaseRole";
import { callOut } from "./callOut";
import { HurtText } from "./HurtText";

/** The words and numbers that pop up over a unit. */
export class WordController {
    constructor(private owner: BaseRole | null) {}

    /** Styled text, so high above the feet. */
    addPop(text: string, colour: Ink = Ink.bad, size = 16, height = 100): void {
        const { owner } = this;
        if (!owner) return;
        const label = EffectManager.pool.pop<Label>("Label");
        // A label from the pool keeps what its last use left, such as the alpha of 0 at the end of
        // the tween below, so everything is set anew.
        label.filters = [];
        label.text = "";
        label.size = size;
        label.textColor = colour;
        label.strokeColor = OUTLINE;
        label.stroke = 2;
        label.textFlow = text;
        // Needs the final text and size, as it centres the label on its measured extent.
        label.pivot.set(label.textWidth / 2, label.textHeight / 2);
        label.eventMode = "none";
        label.alpha = 1;
        label.angle = 0;
        label.position.set(owner.x, owner.y - height);
        label.scale.set(0.1);
        owner.layer.front.addChild(label);
        Tween.get(label)
            .to({ scale: 1 }, 200, Ease.backOut)
            .wait(700)
            .to({ y: label.y - 20, alpha: 0 }, 200)
            .call(() => {
                // Taken off the stage before it returns to the pool, where the next pop may hand
                // it out.
                label.removeFromParent();
                EffectManager.pool.push(label);
            });
    }

    addHurtText(text: string | number): void {
        const { owner } = this;
        if (!owner) return;
        const x = owner.x + MathUtils.randomDir() * MathUtils.randomIntWithMax(0, 0.3 * owner.width);
        // Between 1.1 and 1.2 heights up: 110 to 120 pixels for a unit 100 high. The scatter keeps
        // quick hits from covering each other.
        const y = owner.y - (owner.height * MathUtils.randomIntWithMax(110, 120)) / 100;
        HurtText.start(String(text), owner.camp, x, y, owner.layer.hurt);
    }

    showCrit(physical: boolean): void {
        const { owner } = this;
        if (!owner) return;
        const image = physical ? "IMG_WORD_CRIT_PHY_png" : "IMG_WORD_CRIT_MAG_png";
        callOut(image, owner.x, owner.y - 1.3 * owner.height, owner.layer.tip);
    }

    destroy(): void {
        this.owner = null;
    }
}
