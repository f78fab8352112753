/*
 * Listens for the owner's active skills and, when the odds allow, releases the same skill again
 * after a short delay. The delay runs only while update is called.
 */
import { RoleEvent } from "../../battle/role/RoleEvent";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { APetTalentSkill } from "../APetTalentSkill";
import type { ASkill } from "../ASkill";
import type { PetActiveSkill } from "../PetActiveSkill";

/** Its active skill may be released twice. */
export class Skill813_Qi_Yun extends APetTalentSkill {
    private readonly timer = new FixTimer();
    private released: PetActiveSkill | null = null;

    override execute(): void {
        this.owner?.on(RoleEvent.DISPATCH_PET_ACTIVE, this.onRelease, this);
    }

    private onRelease(skill: ASkill): void {
        // While a repeat is waiting, further releases are ignored, so the remembered skill is not
        // replaced.
        if (this.timer.running || !MathUtils.checkOdds(this.getParam(0))) return;
        this.released = skill as PetActiveSkill;
        this.timer.start(0.1, this.repeat, this);
    }

    private repeat(): void {
        this.showName();
        this.released?.release();
    }

    override update(): void {
        this.timer.update();
    }

    override destroy(): void {
        // Needs the same method and context as the on call, or the listener would stay.
        this.owner?.off(RoleEvent.DISPATCH_PET_ACTIVE, this.onRelease, this);
        this.timer.destroy();
        super.destroy();
    }
}
