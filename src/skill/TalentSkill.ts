/*
 * Limits a talent to the uses given by initTalent, which must run before execute. Only the
 * friendly camp may execute it, and the inherited confirmExe calls handleExeEnd to count a use
 * before the release.
 */
import { ConstRole } from "../battle/ConstRole";
import { snum } from "../core/snum";
import type { TalentVO } from "../model/lord/TalentVO";
import { EffectManager } from "../ui/effects/EffectManager";
import { ActiveSkill } from "./ActiveSkill";
import type { Aim } from "./ASkill";
import { SkillText } from "./SkillText";

/** A skill of the lord, with a limited number of uses in a battle. */
export class TalentSkill extends ActiveSkill {
    readonly total = new snum();
    /** Uses left. */
    readonly cur = new snum();

    initTalent({ baseInfo }: TalentVO): void {
        const uses = baseInfo.funcArg[1].v;
        this.total.setv(uses);
        this.cur.setv(uses);
    }

    override execute(arg: Aim | null = null): void {
        if (this.camp !== ConstRole.CAMP_FRIEND) return;
        // A cd of 0 or less skips the cooldown check.
        if (this.isUsedUp) EffectManager.addPopLang(SkillText.USED_UP);
        else if (this.baseInfo.cd <= 0 || !this.isCooldown) this.confirmExe(arg);
    }

    override get isUsedUp(): boolean {
        return this.cur.v <= 0;
    }

    override handleExeEnd(): void {
        this.cur.reduce(1);
        const { cd } = this.baseInfo;
        // No cooldown starts after the last use: with 2 uses, the first starts the timer and the
        // second does not.
        if (cd > 0 && this.hasCD && this.cur.v > 0) this.cdTimer.start(cd);
    }

    override get isLackMana(): boolean {
        return false;
    }
}
