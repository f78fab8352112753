import { SkillUtils } from "../../battle/factory/SkillUtils";
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Restores a share of the lost health of friendly units in the area. */
export class Skill158_Mu_Yu_Chun_Feng_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.createSeq(null, this.layer.obj, [22]);
        SoundManager.audio.play("SKILL_MU_YU_CHUN_FENG");
    }

    protected override handleProcess(): void {
        for (const friend of SkillUtils.ellipseFriends(this.skill, this._center, this.baseInfo.range)) {
            const { curHP, maxHP } = friend.vo;
            friend.setCure(Math.max(1, (maxHP.v - curHP.v) * this.getParam(0) * 0.01));
        }
    }
}
