/*
 * Creates a beast at the aimed point and remembers it, so that the next use can kill it before
 * another appears. Its health and attack are shares of the highest values among the camp's heroes,
 * fixed at the moment of summoning.
 */
import type { Role_Tao_Tie } from "../../battle/build/Role_Tao_Tie";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { BattleVO } from "../../battle/vo/BattleVO";
import { Role, Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { Aim } from "../ASkill";
import { TalentSkill } from "../TalentSkill";

/** Summons a beast with stats based on the best heroes; replaces an earlier one. */
export class Skill305_Shui_Jing_Zhi_Shu extends TalentSkill {
    private beast: Role_Tao_Tie | null = null;

    protected override confirmExe([x, y]: Aim): void {
        this.handleExeEnd();
        const { beast: last, layer } = this;
        // A beast that has already died needs no blow; a living one gets far more damage than its
        // maximum health.
        if (last && !last.isDead) last.setDirectHurt(100 * last.vo.maxHP.v);
        const beast = RoleFactory.createRole(this.camp, this.newVO(), x, y, ConstRole.AI_STAND) as Role_Tao_Tie;
        beast.bool.isCall = true;
        beast.amount = this.getParam(2);
        this.beast = beast;
        EffectManager.addMovieClip("SEQ_CAME_UP", beast.x, beast.centerY, layer.front);
        SoundManager.audio.play("SKILL_BING_FU");
    }

    private newVO(): BattleVO {
        const heroes = TargetUtils.getType(this.camp, Unit.HERO);
        // The two maxima may come from different heroes: 1000 health and 50 attack beside 600 and
        // 90 give 1000 and 90. The 0 matters without heroes, when Math.max alone would return
        // -Infinity.
        const health = Math.max(0, ...heroes.map(hero => hero.vo.maxHP.v));
        const attack = Math.max(0, ...heroes.map(hero => hero.vo.curATK.v));
        const vo = new BattleVO(Role.SKILL_BEAST);
        vo.setHP((this.getParam(0) * health) / 100);
        vo.baseATK.setv((this.getParam(1) * attack) / 100);
        vo.baseSPD.setv(MathUtils.randomIntWithMax(100, 200));
        // Comes after the base values, which it has to take into account.
        vo.updateAll();
        return vo;
    }

    override destroy(): void {
        super.destroy();
        this.beast = null;
    }
}
