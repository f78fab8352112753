/*
 * Picks one friendly hero at random, creates soldiers from his armyVO and scatters them around the
 * aimed point. The enlist method gives each soldier his patrol area, a random back position and a
 * place.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleHeroVO } from "../../battle/vo/BattleHeroVO";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { Aim } from "../ASkill";
import { PackSkill } from "../PackSkill";

/** Summons soldiers of a random hero on the field; half as many if they are machines. */
export class Skill517_Zeng_Yuan_Ling extends PackSkill {
    protected override confirmExe([x, y]: Aim): void {
        const leaders = CampManager.instance.friendHero;
        // Without a hero there is no armyVO to copy, so nothing is summoned and handleExeEnd is
        // not reached.
        if (!leaders.length) return;
        const { armyVO } = (ArrayUtils.randomOne(leaders).vo as BattleHeroVO).heroVO;
        const { range } = this.baseInfo;
        // Rounded down: a parameter of 5 gives 5 soldiers, but floor(2.5) = 2 for army type 2.
        const count = Math.floor(this.getParam(0) * (armyVO.baseInfo.type === 2 ? 0.5 : 1));
        for (let i = 0; i < count; i++) this.enlist(RoleFactory.createArmy(this.camp, armyVO), x, y);
        const angle = MathUtils.randomIntWithMax(-15, 15);
        EffectManager.addPopImage("IMG_WORD_SHOWUP_png", x, y - 0.1 * range, this.layer.tip, 700, angle);
        SoundManager.audio.play("SKILL_BING_FU");
        this.handleExeEnd();
    }

    private enlist(soldier: BaseRole, x: number, y: number): void {
        const { rect_far, rect_near, rect_back } = BattleManager.instance;
        const { range } = this.baseInfo;
        const { move, vo } = soldier;
        move.patrol = vo.skinInfo.isFar ? rect_far : rect_near;
        move.backP.set(MathUtils.randRectX(rect_back), MathUtils.randRectY(rect_back));
        soldier.changeStatus(ConstRole.AI_STAND);
        // With a range of 200 a soldier lands at most 40 away horizontally and 20 vertically.
        soldier.setLocation(x + offset(0.2 * range), y + offset(0.1 * range));
        EffectManager.addMovieClip("SEQ_CAME_UP", soldier.x, soldier.y, this.layer.front);
    }
}

/**
 * The constant may stand below the class, because enlist reads it only when a skill is executed,
 * after the module has loaded.
 */
const offset = (most: number): number => MathUtils.randomNum(0, most) * MathUtils.randomDir();
