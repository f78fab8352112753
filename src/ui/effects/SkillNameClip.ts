/*
 * Slides a skill's name in beside a unit, holds it and lets it rise and fade. `start` takes a clip
 * from the shared pool, places it and calls `initilize`, whose tween ends in `handleComplete`,
 * which pools the clip again.
 */
import type { Container } from "pixi.js";
import { GamePool } from "../../core/clip/GamePool";
import { PoolFactory } from "../../core/clip/PoolFactory";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { Tween } from "../../engine/Tween";

/** The fields of the caster that the portrait needs. */
interface Caster {
    readonly vo: { readonly baseInfo: { readonly icon: string } };
}

/** The name of a skill over the unit that casts it. */
export class SkillNameClip extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly imgIcon: Image;

    constructor() {
        super("SKILL_NAME_CLIP", false, 80, 20, false);
        setTouch(this, "none");
        // Each run starts and ends transparent, so a clip from the pool needs no reset.
        this.alpha = 0;
        this.scale.set(0.8);
    }

    /** Camp 0 is the player's. */
    static start(name: string, camp: number, caster: Caster | null, x: number, y: number, parent: Container): void {
        const clip = GamePool.shared.pop<SkillNameClip>("SkillNameClip");
        parent.addChild(clip);
        // Has to come before `initilize`, which takes this position as the goal of the slide.
        clip.position.set(x + 50, y);
        clip.initilize(name, camp, caster);
    }

    initilize(name: string, camp: number, caster: Caster | null): void {
        this.txtName.text = name;
        this.txtName.textColor = camp === 0 ? Ink.good : Ink.bad;
        // Leaves room for the portrait if there is a caster.
        this.txtName.x = caster ? 46 : 30;
        this.imgIcon.visible = !!caster;
        if (caster) this.imgIcon.source = caster.vo.baseInfo.icon;
        const { x, y } = this;
        // Starts to one side and slides back: with a goal of 150 and direction -1 it begins at
        // 100.
        this.x = x + 50 * MathUtils.randomDir();
        Tween.get(this)
            .to({ x, alpha: 1 }, 200)
            .wait(500)
            .to({ y: y - 30, alpha: 0 }, 300)
            .call(() => this.handleComplete());
    }

    handleComplete(): void {
        // If this is called early, a tween still running would otherwise go on moving the pooled
        // clip.
        Tween.removeTweens(this);
        this.removeFromParent();
        GamePool.shared.push(this);
    }
}

PoolFactory.register({ SkillNameClip });
