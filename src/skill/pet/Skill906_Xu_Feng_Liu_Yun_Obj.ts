/*
 * Spreads one blow over three hits through `PetBlow`, and rolls a heal for nearby friends as soon
 * as the skill is created, without waiting for the hits.
 */
import { SkillUtils } from "../../battle/factory/SkillUtils";
import { Att } from "../../config/ids/Att";
import { Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { PetBlow } from "./PetBlow";

/** Baize's skill; three hits, more for heroes of strength, and may heal heroes of its camp around. */
export class Skill906_Xu_Feng_Liu_Yun_Obj extends PetBlow {
    protected override readonly weak = Att.POWER;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIREBALL", "HIT_PUNCH");
        // Each of the three hits carries a third, so a blow of 300 lands as 99.99 three times.
        this.scaleHurt(0.3333);
        this.createSeq(null, this.layer.obj, [15, 25, 35], 1, 2);
        SoundManager.audio.play("SKILL_BAI_ZE");
        // The odds are rolled for each hero separately; with 1000 maximum health and parameter 4
        // at 5, a lucky one regains 50.
        for (const friend of SkillUtils.ellipseFriends(this.skill, this._center, this.baseInfo.range))
            if (friend.vo.unitType === Unit.HERO && MathUtils.checkOdds(this.getParam(3)))
                friend.setCure(friend.vo.maxHP.v * this.getParam(4) * 0.01);
    }
}
