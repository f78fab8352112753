/*
 * Draws a fighting bird and the effects of being hit. BaseBird decides when to stand, attack or
 * flinch and listens to the clip's events on body; this class picks the clips and places the
 * effects. The bird's clips are looked up once at construction, and where none are found null is
 * passed on in place of a clip.
 */
import type { Point } from "pixi.js";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { BaseSprite } from "../../core/panel/BaseSprite";
import { MathUtils } from "../../core/utils/MathUtils";
import type { ClipFactory } from "../../engine/ClipFactory";
import { Tween } from "../../engine/Tween";
import type { BirdBattleVO } from "../../model/bird/BirdBattleVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { HurtEffect } from "../../ui/effects/HurtEffect";

const ORIGIN = { x: 0, y: 0 };

/** The view of a fighting bird. */
export class BaseBirdView extends BaseSprite {
    readonly body = new MovieClipSeq();
    /**
     * Takes body as an argument, so body has to be declared above it: fields are initialised in
     * order.
     */
    private readonly flash = new HurtEffect(10, this.body);
    private readonly clips: ClipFactory | null;
    private readonly speed: number;

    constructor({ baseInfo, rof }: BirdBattleVO) {
        super();
        this.clips = AssetDict.getBirdFac(baseInfo.id);
        // Quick birds swing faster, but the speed never drops below 1.2: a rof.v of 0.5 gives 2,
        // while 2 would give 0.5 and is raised to 1.2.
        this.speed = Math.max(1.2, 1 / rof.v);
        this.addChild(this.body);
        this.stand();
    }

    /** Its position in stage coordinates. */
    get spot(): Point {
        // Converts the view's own origin into the top layer's coordinates, where BaseBird puts its
        // words and numbers.
        return Layers.topLayer.toLocal(ORIGIN, this);
    }

    stand(): void {
        this.body.setSquences(this.clips?.clip("stand") ?? null);
    }

    /** Plays the attack clip once, with `blow` as the marked frame. */
    attack(blow: number): void {
        this.body.setSquences(this.clips?.clip("attack") ?? null, false, [blow], this.speed);
    }

    /** A critical hit shows the attacker's own effect. */
    showHurt(critID: string | null): void {
        const { width, height } = this.body;
        this.flash.start();
        // Null or an empty id leads to the ordinary hit effect.
        if (critID) {
            const clip = AssetDict.getFac("SEQ_BIRD_CRIT")?.clip(`SEQ_BIRD_CRIT${critID}`) ?? null;
            EffectManager.addMovieClip(clip, 0.5 * width, -0.5 * height, this, this.scale.x);
        } else {
            // Scatters the ordinary effect so that repeated hits do not look alike. For a body of
            // 100 by 80, x falls within 20 to either side and y between -40 and -80, in the upper
            // half.
            const x = Math.floor(MathUtils.randomDir() * MathUtils.randomNum(0, 0.2 * width));
            const y = -Math.floor(MathUtils.randomNum(0.5 * height, height));
            EffectManager.addMovieClip("SEQ_BIRD_HURT", x, y, this);
        }
    }

    update(): void {
        this.flash.update();
        this.body.update();
    }

    override destroy(): void {
        // Entry and fade-out are tweens on this view and may still be running when the fight is
        // torn down.
        Tween.removeTweens(this);
        this.flash.destroy();
        super.destroy();
    }
}
