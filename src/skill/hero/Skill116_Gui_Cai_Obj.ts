/*
 * Does everything at creation: damage first, then the confusion and the healing buff, and finally
 * its own end. One clip serves both as hit effect and as the picture on friends.
 */
import { SkillUtils } from "../../battle/factory/SkillUtils";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Hurt_Obj } from "../Skill_Hurt_Obj";

/** Confuses one enemy hero, and increases healing for all friendly units. */
export class Skill116_Gui_Cai_Obj extends Skill_Hurt_Obj {
    protected override overCreate(): void {
        const clip = this.clip();
        this.setHit(clip, "HIT_PUNCH");
        this.countHurt();
        const rivals = this.heroes(this.targetCamp);
        // Drawn from all heroes of the target camp, whether or not the damage reached them; the
        // check keeps randomOne from drawing from an empty list.
        if (rivals.length)
            ArrayUtils.randomOne(rivals).buff.add(new BuffData(Buff.CONFUSED, this.getParam(3), [this.getParam(1), this.getParam(2)]));
        const friends = SkillUtils.allFriends(this.skill);
        this.give(friends, new BuffData(Buff.CURE, this.getParam(5), [this.getParam(4)]));
        for (const { x, centerY } of friends) EffectManager.addMovieClip(clip, x, centerY, this.layer.front);
        SoundManager.audio.play("SKILL_BUFF");
        this.setKill();
    }
}
