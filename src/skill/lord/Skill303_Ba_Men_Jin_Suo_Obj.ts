/*
 * Shows an opening clip, then swaps it for a loop, mutes the enemies found at that moment and
 * holds them in a rectangle until the timer ends. The list is taken once, so enemies who arrive
 * later are not held.
 */
import { Rectangle } from "pixi.js";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Traps the enemies in an area, and mutes them. */
export class Skill303_Ba_Men_Jin_Suo_Obj extends Skill_Seq_Obj {
    private readonly trap = new Rectangle();
    private trapped: readonly BaseRole[] = [];

    protected override overCreate(): void {
        const { _center, trap } = this;
        const { range } = this.baseInfo;
        // A range of 400 gives 200 by 100; around a centre of (500, 300) that spans x 400 to 600
        // and y 250 to 350.
        trap.width = Math.ceil(0.5 * range);
        trap.height = Math.ceil(0.25 * range);
        trap.x = _center.x - trap.width / 2;
        trap.y = _center.y - trap.height / 2;
        this.createSeq(this.clip("show"), this.layer.back, []);
        SoundManager.audio.play("SKILL_BUFF_GOLD");
    }

    protected override handleComplete(): void {
        const { _center, layer } = this;
        this.keep(this.addSeq(this.clip("loop"), _center.x, _center.y, layer.obj));
        this.trapped = this.collectTargets();
        // The mute has its own duration, parameter 1, and can end before or after the trap.
        this.give(this.trapped, new BuffData(Buff.MUTED, this.getParam(1)));
        this.keep(new FixTimer()).start(this.getParam(0), this.setKill, this);
    }

    override update(): void {
        super.update();
        const { left, right, top, bottom } = this.trap;
        // Pulls strays back to the nearest edge on each update; the list is empty until
        // handleComplete.
        for (const unit of this.trapped) {
            if (unit.isDead) continue;
            unit.x = Math.min(Math.max(unit.x, left), right);
            unit.y = Math.min(Math.max(unit.y, top), bottom);
        }
    }

    override destroy(): void {
        super.destroy();
        this.trapped = [];
    }
}
