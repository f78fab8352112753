/*
 * An enemy boss that sends out two weaker copies when its health falls to a given share. The
 * living update feeds a health trigger, which calls the split; each attack also has a small chance
 * to set off the skill.
 */
import { ConstRole } from "../../battle/ConstRole";
import { BaseRole } from "../../battle/role/BaseRole";
import { HPTrigger } from "../../battle/role/HPTrigger";
import { SkillManaType } from "../../battle/role/SkillManaType";
import type { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Boss_Sheng_Ling_Dao_Mirror } from "./Boss_Sheng_Ling_Dao_Mirror";
import { comeUp } from "./comeUp";
import { copyUnit } from "./copyUnit";
import { giveSkill } from "./giveSkill";

const COPIES = 2;
/** Chance at each attack, in percent. */
const SKILL_ODDS = 3;

/** A keeper of the island, who splits off two copies once. */
export class Boss_Sheng_Ling_Dao extends BaseRole {
    private readonly trigger: HPTrigger;

    constructor(
        private readonly role: BattleRoleVO,
        threshold: number,
    ) {
        super(ConstRole.CAMP_ENEMY, role);
        this.bool.isPet = true;
        this.skill.open_count_cd = false;
        // Can only be built after the super call, since it needs the finished role as its owner.
        this.trigger = new HPTrigger(this, threshold, this.split, this);
    }

    protected override updateAlive(): void {
        super.updateAlive();
        this.trigger.update();
    }

    protected override confirmAttack(): void {
        super.confirmAttack();
        if (MathUtils.checkOdds(SKILL_ODDS)) this.skill.dispatchActive();
    }

    private split(): void {
        for (let i = 0; i < COPIES; i++) {
            // A keeper with 10000 full health and 800 current attack yields copies with 2000 and
            // 400. The other stats come from the base values, so changes to the current ones
            // aren't passed on.
            const copy = new Boss_Sheng_Ling_Dao_Mirror(this.camp, copyUnit(this, 0.2, 0.5, "base"));
            comeUp(copy);
            giveSkill(copy, this.role.argData);
            // giveSkill only adds the skill, so automatic use is switched on separately.
            copy.skill.setAuto(SkillManaType.SELF);
        }
        SoundManager.audio.play("SKILL_FEN_SHEN");
    }
}
