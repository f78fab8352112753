/*
 * Works as a chain: the rising arrow calls aim when its slide ends, aim collects the targets and
 * starts a timer, and each tick drops one arrow until the list is empty. Targets are thus chosen
 * after the ascent, not at the cast.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { SoundManager } from "../../core/sound/SoundManager";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { Skill_Slide_Seq } from "../Skill_Slide_Seq";
import { Skill_Luo_Ri_Jian_Seq } from "./parts/Skill_Luo_Ri_Jian_Seq";

/** One arrow goes up, and down comes one for each enemy in the area. */
export class Skill102_Luo_Ri_Jian_Obj extends Skill_Run_Obj {
    private readonly timer = new LoopTimer();
    private targets: BaseRole[] = [];

    protected override overCreate(): void {
        const { x, y, height } = this.caster;
        const arrow = this.keep(new Skill_Slide_Seq());
        arrow.show(this.clip("fly"), x, y - height, this.layer.front);
        // The y axis points down, so both the angle and the slide are negative to go up.
        arrow.view.angle = -90;
        arrow.setFunc(this.aim, this);
        arrow.slideY(-100, 0.5);
        SoundManager.audio.play("SKILL_ARROW");
    }

    private aim(): void {
        this.targets = this.collectTargets();
        if (this.targets.length) this.keep(this.timer).start(0.3, this.drop, this);
    }

    private drop(): void {
        // The assertion holds because the timer starts only with a filled list and stops with the
        // last target.
        this.keep(new Skill_Luo_Ri_Jian_Seq(this.targets.shift()!, this.hurtData));
        if (!this.targets.length) this.timer.stop();
    }
}
