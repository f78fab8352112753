/*
 * Strikes the enemies in the area one after another on a 0.1 second timer. The targets are
 * collected once at creation, and strikeNext takes them from the front until the list is empty.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** Lightning hits the enemies one after the other. */
export class Skill125_Lei_Bao_Obj extends Skill_Run_Obj {
    private readonly timer = new LoopTimer();
    private targets: BaseRole[] = [];

    protected override overCreate(): void {
        this.setHit(null, "HIT_THUNDER");
        this.hurtData.buffs.push(new BuffData(Buff.SLOWED, this.getParam(2), [this.getParam(1)]));
        this.give(this.heroes(this.camp, Att.WIT), new BuffData(Buff.PHYSICAL_DEFENCE, this.getParam(4), [this.getParam(3)]));
        this.targets = this.collectTargets();
        if (this.targets.length) {
            this.keep(this.timer).start(0.1, this.strikeNext, this);
            // The timer must already run here: with a single target this call stops it at once,
            // while the other order would leave it ticking on an empty list.
            this.strikeNext();
        } else {
            EffectManager.addMovieClip(this.clip(), this._center.x, this._center.y, this.layer.obj);
            SoundManager.audio.play("HIT_THUNDER");
        }
    }

    private strikeNext(): void {
        const target = this.targets.shift()!;
        // Stopping comes before the death check, so a dead last target still ends the timer.
        if (!this.targets.length) this.timer.stop();
        if (target.isDead) return;
        this.confirmHurt(target);
        EffectManager.addMovieClip(this.clip(), target.x, target.y + 1, this.layer.obj);
    }
}
