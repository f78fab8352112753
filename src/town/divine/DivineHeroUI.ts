/*
 * Presents a hero won in the divination. The constructor chooses the pictures and the number of
 * stars, and `play` starts all tweens together, with waits that bring in figure, name and stars
 * one after another. The view fades out by itself and then calls `onEnd`; taking it down is left
 * to the caller.
 */
import type { Container } from "pixi.js";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import type { Divine_Reward_Hero_VO } from "../../model/town/Divine_Reward_Hero_VO";

const STARS = 6;
/** Milliseconds for which the hero stays. */
const STAY = 2200;

/** The animation for a new hero: light, figure, name and stars. */
export class DivineHeroUI extends LayoutEUI {
    declare readonly imgRays: Image;
    declare readonly imgSigns: Image;
    declare readonly imgRole: Image;
    declare readonly imgName: Image;
    declare readonly txtDes: Label;
    declare readonly groupStar: Box;
    private readonly stars: Container[];

    constructor({ heroInfo, roleInfo, star }: Divine_Reward_Hero_VO) {
        super("DIVINE_HERO_UI");
        this.imgRole.source = `AVATAR${heroInfo.id}_png`;
        this.imgName.source = `HERO_NAME${heroInfo.id}_png`;
        this.txtDes.text = roleInfo.des;
        // With `star` at 4 the first four stars are kept and the other two hidden; a value above 6
        // still gives six.
        this.stars = this.groupStar.children.slice(0, Math.min(star, STARS));
        for (const one of this.groupStar.children) one.visible = this.stars.includes(one);
    }

    play(onEnd: () => void): void {
        const { imgRays, imgSigns, imgRole, imgName, stars } = this;
        Tween.get(imgRays, { loop: true }).to({ angle: 360 }, 24_000);
        Tween.get(imgSigns, { loop: true }).to({ angle: -360 }, 40_000);
        this.alpha = 0;
        // Each star lengthens the stay by 120 milliseconds. With four stars `onEnd` comes after
        // 150 + 2200 + 480 + 250 = 3080 milliseconds.
        Tween.get(this)
            .to({ alpha: 1 }, 150)
            .wait(STAY + 120 * stars.length)
            .to({ alpha: 0 }, 250)
            .call(onEnd);
        enter(imgRole, 1.6, 100, "AUDIO_WORD_SHOW");
        enter(imgName, 3, 450, "AUDIO_DONGDONG");
        // The stars follow the name at 800, 920, 1040 milliseconds and so on, so each sound is
        // heard separately.
        stars.forEach((star, i) => void enter(star, 2.5, 800 + 120 * i, "AUDIO_STAR"));
    }

    /** Also ends the tweens, which would still play their sounds. */
    override destroy(): void {
        // Removing the tweens of the view itself also drops the pending `onEnd`, so it is not
        // called after an early end.
        for (const part of [this, this.imgRole, this.imgName, ...this.stars]) Tween.removeTweens(part);
        super.destroy();
    }
}

/** Zooms a part in from `scale` to 1, with a sound. */
function enter(part: Container, scale: number, after: number, sound: string): void {
    // Hidden and enlarged at once, not after the wait, or the part would be seen at its normal
    // size beforehand.
    part.alpha = 0;
    part.scale.set(scale);
    // The sound starts with the zoom. `backOut` carries the scale slightly past 1 before it
    // settles there.
    Tween.get(part)
        .wait(after)
        .call(() => SoundManager.audio.play(sound))
        .to({ alpha: 1, scale: 1 }, 250, Ease.backOut);
}
