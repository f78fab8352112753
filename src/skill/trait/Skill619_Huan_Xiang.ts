/*
 * Rolls the odds in parameter 0 and, on success, places a fragile but strong copy near the owner.
 * The copy starts from the owner's basic data, not from its live state, so the wanted stats are
 * carried over by hand.
 */
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BattleVO } from "../../battle/vo/BattleVO";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { ASkill } from "../ASkill";

/** May create a copy of the owner for a while. */
export class Skill619_Huan_Xiang extends ASkill {
    protected override confirmExe(): void {
        const { owner } = this;
        if (!owner || !MathUtils.checkOdds(this.getParam(0))) return;
        const vo = new BattleVO(owner.vo.baseInfo, owner.vo.skinInfo.id);
        vo.setHP(1);
        // The owner's current attack, bonuses included, becomes the copy's base: 100 turns into
        // 300.
        vo.baseATK.setv(3 * owner.vo.curATK.v);
        vo.baseSPD.setv(owner.vo.curSPD.v);
        // Comes after the base values, so that the derived stats take them in.
        vo.updateAll();
        const x = owner.x + MathUtils.randomDir() * MathUtils.randomIntWithMax(30, 50);
        const y = owner.y + MathUtils.randomDir() * MathUtils.randomIntWithMax(15, 25);
        RoleFactory.createMirror(owner.camp, vo, x, y, ConstRole.AI_STAND, this.getParam(1));
        SoundManager.audio.play("SKILL_FEN_SHEN");
    }
}
