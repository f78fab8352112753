/*
 * On a successful roll, remembers the blow and the current target, and a short timer then deals
 * the same hurt data again.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import type { HurtData } from "../../battle/vo/HurtData";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";

/** May repeat an attack a moment later. */
export class Skill409_Lian_Ji extends AGrailSkill {
    private readonly timer = new FixTimer();
    private blow: HurtData | null = null;
    private target: BaseRole | null = null;

    override execute(blow: HurtData): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.blow = blow;
        // Fixed now, so the repeat stays on this unit even if the owner switches targets during
        // the delay.
        this.target = this.owner?.curTarget ?? null;
        this.timer.start(0.1, this.repeat, this);
        this.showName();
    }

    override update(): void {
        this.timer.update();
    }

    private repeat(): void {
        // The target may have died, or been missing from the start.
        if (!this.blow || !this.target || this.target.isDead) return;
        this.target.setHurt(this.blow);
        this.showName();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
        this.blow = this.target = null;
    }
}
