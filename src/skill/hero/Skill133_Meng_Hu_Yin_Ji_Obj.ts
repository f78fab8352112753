/*
 * Runs a tiger along the row of the aimed centre, from the edge behind the caster to the opposite
 * one. Each update sweeps around the tiger's present position, and confirmHurt pushes and hurts
 * what the sweep finds.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import type { HurtData } from "../../battle/vo/HurtData";
import { Att } from "../../config/ids/Att";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { isHero } from "../isHero";
import { Skill_Move_Seq } from "../Skill_Move_Seq";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { hurtAgain } from "./parts/hurtAgain";

/** A tiger runs across the field; heroes of wisdom may be hit twice. */
export class Skill133_Meng_Hu_Yin_Ji_Obj extends Skill_Run_Obj {
    private readonly tiger = new Skill_Move_Seq();
    private extra!: HurtData;

    protected override overCreate(): void {
        const { _center, facing, rect, tiger } = this;
        this.extra = this.newHit(this.getParam(2));
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        const [start, end] = facing > 0 ? [rect.left, rect.right] : [rect.right, rect.left];
        tiger.rotate = false;
        this.keep(tiger).show(this.clip(), start, _center.y, this.layer.obj, facing);
        tiger.setPos(end, _center.y, 10);
        SoundManager.audio.play("SKILL_TIGER");
    }

    override update(): void {
        super.update();
        // Once the tiger is gone the sweep ends with it, so nothing more is hit at the far edge.
        if (!this.tiger.kill) this.sweep(this.tiger.view, 300, this.baseInfo.range);
    }

    override confirmHurt(target: BaseRole): void {
        // The push goes against the target's own scale: with scale -1 at x = 400 it moves to 410,
        // with scale 1 to 390.
        target.move.setTweenX(target.x - 10 * target.view.scale, 0.2);
        super.confirmHurt(target);
        if (MathUtils.checkOdds(this.getParam(1)) && isHero(target, Att.WIT)) hurtAgain(target, this.extra);
    }
}
