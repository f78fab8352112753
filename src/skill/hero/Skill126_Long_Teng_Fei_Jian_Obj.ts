/*
 * Wins over a limited number of random soldiers and hurts the remaining enemies, all within
 * countHurt. Friendly heroes get their skill damage buff earlier, at creation.
 */
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Some of the soldiers in the area change sides; the other enemies are hit. */
export class Skill126_Long_Teng_Fei_Jian_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.sound = "SKILL_BOOM1";
        this.boom = true;
        this.setHit("SEQ_HIT_RED");
        this.createSeq(null, this.layer.obj, [15], this.facing);
        this.give(this.heroes(this.camp), new BuffData(Buff.SKILL_DAMAGE, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_BUFF");
    }

    override countHurt(): void {
        const targets = this.collectTargets();
        const soldiers = targets.filter(({ vo }) => vo.unitType === Unit.SOLDIER);
        // The count is fixed before the loop: with 3 soldiers and a parameter of 5 it is 3, so no
        // more are drawn than there are.
        for (let left = Math.min(this.getParam(1), soldiers.length); left > 0; left--) this.turn(ArrayUtils.randomOne(soldiers, true));
        // Turned soldiers now have this skill's camp and drop out here, so the skill that won them
        // over does not hurt them.
        super.countHurt(targets.filter(({ camp }) => camp !== this.camp));
    }

    private turn(soldier: BaseRole): void {
        soldier.camp = this.camp;
        // Each skill holds a camp of its own, which has to change together with the soldier's.
        for (const skill of soldier.skill.list) skill.camp = this.camp;
        soldier.curTarget = null;
        soldier.changeStatus(ConstRole.AI_STAND, true);
        soldier.view.headBar.initBarSkin(this.camp);
        CampManager.instance.removeHatred(soldier);
    }
}
