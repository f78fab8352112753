/*
 * Runs the caster forward, turns him round and runs him back to his starting place, with half of
 * the damage for each way. One tween serves both runs and passes control on by callback:
 * overCreate starts the first charge, turnBack the second, and arrive ends the skill. Meanwhile
 * each update sweeps the area around the caster for units to hurt.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import type { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { SoundManager } from "../../core/sound/SoundManager";
import { TweenMoveX } from "../../ui/effects/TweenMoveX";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** Pixels a second. */
const SPEED = 500;

/** The hero charges through the enemy, turns and charges back. */
export class Skill130_Chong_Feng_Obj extends Skill_Run_Obj {
    private readonly run = new TweenMoveX();
    private aura!: MovieClipSeq;
    private home = 0;
    private returning = false;

    protected override overCreate(): void {
        const { caster } = this;
        const { width, height, view, x } = caster;
        this.setHit("SEQ_HIT_BREAK", "HIT_PUNCH");
        this.shareHurt(0.5);
        caster.buff.add(new BuffData(Buff.PHYSICAL_DEFENCE, this.getParam(2), [this.getParam(1)]));
        this.aura = this.keep(this.addSeq(this.clip(), 0.5 * width * view.scale, -0.5 * height, view.frontContainer, view.scale));
        this.home = x;
        caster.changeStatus(ConstRole.AI_IDLE, true);
        this.charge(BattleManager.instance.keepRectX(x + 300 * view.scale), this.turnBack);
    }

    private charge(x: number, callback: () => void): void {
        // The duration follows from the distance, so the speed stays the same: 300 pixels take 0.6
        // seconds, and a run cut short by the edge of the field takes less.
        this.run.to(this.caster, x, Math.abs(x - this.caster.x) / SPEED, callback, this);
        SoundManager.audio.play("SKILL_RUSH");
    }

    private turnBack(): void {
        const { aura, caster } = this;
        this.returning = true;
        this.holder.clean();
        caster.view.scale = -caster.view.scale;
        aura.x = -aura.x;
        aura.scale.x = -aura.scale.x;
        this.charge(this.home, this.arrive);
    }

    private arrive(): void {
        this.setKill();
        this.caster.changeStatus(ConstRole.AI_STAND, true);
    }

    override update(): void {
        const { caster } = this;
        if (caster.isDead) {
            this.setKill();
            return;
        }
        super.update();
        this.run.update();
        // The tween may just have called arrive, which ends the skill, so kill is checked before
        // another sweep.
        if (!this.kill) this.sweep(caster.location, 160, 70);
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        // On the way back units are pushed 100 pixels away from the caster's row; one exactly on
        // that row goes towards larger y.
        if (this.returning) target.move.setTweenY(target.y + (target.y >= this.caster.y ? 100 : -100), 0.5);
    }

    override destroy(): void {
        super.destroy();
        this.run.destroy();
    }
}
