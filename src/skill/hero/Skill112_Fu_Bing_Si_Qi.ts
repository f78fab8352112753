/*
 * Takes the aimed point, draws a number of soldiers and scatters them around it. The soldiers are
 * built from the army data of the owner's hero, so an owner of another kind summons nothing. One
 * word image and one sound serve the whole group.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BattleHeroVO } from "../../battle/vo/BattleHeroVO";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ActiveSkill } from "../ActiveSkill";
import type { Aim } from "../ASkill";

/** Summons soldiers of the hero's troop, always for the player's camp. */
export class Skill112_Fu_Bing_Si_Qi extends ActiveSkill {
    protected override release([x, y]: Aim): void {
        const hero = this.owner?.vo;
        if (!(hero instanceof BattleHeroVO)) return;
        const { range } = this.baseInfo;
        // The number is drawn once, when the loop starts. Each soldier gets its own offset: with a
        // range of 200, up to 40 sideways and 20 up or down.
        for (let left = MathUtils.randomIntWithMax(this.getParam(0), this.getParam(1)); left > 0; left--)
            this.summon(hero, x + MathUtils.randomNum(-0.2, 0.2) * range, y + MathUtils.randomNum(-0.1, 0.1) * range);
        EffectManager.addPopImage("IMG_WORD_SHOWUP_png", x, y - 0.1 * range, this.layer.tip, 700, MathUtils.randomIntWithMax(-15, 15));
        SoundManager.audio.play("SKILL_BING_FU");
    }

    private summon({ heroVO }: BattleHeroVO, x: number, y: number): void {
        const soldier = RoleFactory.createArmy(ConstRole.CAMP_FRIEND, heroVO.armyVO);
        const { rect_back } = BattleManager.instance;
        // Each soldier gets its own random point in the back area, independent of where it
        // appears.
        soldier.move.backP.set(MathUtils.randRectX(rect_back), MathUtils.randRectY(rect_back));
        soldier.changeStatus(ConstRole.AI_STAND);
        soldier.setLocation(x, y);
        EffectManager.addMovieClip("SKILL112", x, y, this.layer.back);
    }
}
