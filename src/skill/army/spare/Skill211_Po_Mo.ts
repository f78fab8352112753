/*
 * Gives the caster a magic immunity at once and renews it from a loop, which `update` has to
 * drive.
 */
import { Buff } from "../../../config/ids/Buff";
import { LoopTimer } from "../../../core/timer/LoopTimer";
import { ArmySkill } from "../../ArmySkill";
import { BuffData } from "../../buff/BuffData";

/** Immune to magic for a moment, again and again. No row has it yet. */
export class Skill211_Po_Mo extends ArmySkill {
    private readonly loop = new LoopTimer();

    protected override confirmExe(): void {
        this.loop.start(this.getParam(0), this.protect, this);
        // The first protection does not wait for the loop.
        this.protect();
    }

    private protect(): void {
        const { caster } = this;
        // The loop itself does not stop when the caster dies. Without this check `handleExeEnd`
        // would still run for a dead caster.
        if (caster.isDead) return;
        caster.buff.add(new BuffData(Buff.MAGIC_IMMUNE, 3));
        this.handleExeEnd();
    }

    override update(): void {
        super.update();
        this.loop.update();
    }

    override destroy(): void {
        super.destroy();
        this.loop.destroy();
    }
}
