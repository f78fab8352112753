/*
 * Keeps a fighter's labels and two health bars in step with its battle state. show binds the
 * fighter and must come first, and updateBar is then called after each change of health. The front
 * bar jumps to the new value while the trail slides after it.
 */
import type { Container } from "pixi.js";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import type { BirdBattleVO } from "../../model/bird/BirdBattleVO";
import { writeInQuality } from "./showBird";

/** A fighter's name and health bar, with a delayed second bar for recent damage. */
export class BirdHpItem {
    private vo!: BirdBattleVO;

    constructor(
        private readonly trail: Image,
        private readonly bar: Image,
        private readonly txtHP: Label,
        private readonly txtName: Label,
    ) {}

    show(vo: BirdBattleVO): void {
        this.vo = vo;
        writeInQuality(this.txtName, vo.quality, vo.name);
        // Both bars start full, so a fighter that enters wounded at 0.6 has its trail slide from 1
        // down to 0.6.
        this.bar.scale.x = this.trail.scale.x = 1;
        this.updateBar();
    }

    updateBar(): void {
        const { is_hp_hide, curHP, hpPer } = this.vo;
        // Rounding up keeps a fighter with 0.3 health from being shown as 0. Hidden health masks
        // the number only; the bar still moves.
        this.txtHP.text = is_hp_hide ? "？？？" : String(Math.ceil(curHP.v));
        this.bar.scale.x = hpPer;
        // A second hit within the 500 of the slide replaces it, and the trail goes on from where
        // it stands.
        Tween.removeTweens(this.trail);
        Tween.get<Container>(this.trail).to({ scaleX: hpPer }, 500);
    }

    destroy(): void {
        Tween.removeTweens(this.trail);
    }
}
