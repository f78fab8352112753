/*
 * Lights five lamps at random places, then checks all friends after half a second and ends a
 * second later. Both timers start together, so the check must keep the shorter time to run before
 * setKill.
 */
import { SkillUtils } from "../../battle/factory/SkillUtils";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ASkillObj } from "../ASkillObj";
import { BuffData } from "../buff/BuffData";

/** Makes friendly units with little health invincible for a while. */
export class Skill304_Qi_Xing_Deng_Obj extends ASkillObj {
    protected override overCreate(): void {
        const { rect } = this;
        for (let i = 0; i < 5; i++) this.light(MathUtils.randRectX(rect), MathUtils.randRectY(rect));
        this.keep(new FixTimer()).start(0.5, this.check, this);
        this.keep(new FixTimer()).start(1.5, this.setKill, this);
        SoundManager.audio.play("SKILL_BUFF");
    }

    private check(): void {
        const spared = new BuffData(Buff.INVINCIBLE, this.getParam(1));
        for (const friend of SkillUtils.allFriends(this.skill)) {
            // The parameter is a percentage and hpPer a fraction: 30 becomes 0.3, and a unit at
            // exactly 0.3 still qualifies.
            if (friend.vo.hpPer <= this.getParam(0) / 100) friend.buff.add(spared);
            // Outside the condition, so friends who get no buff are lit as well.
            this.light(friend.x, friend.y + 1);
        }
        SoundManager.audio.play("SKILL_BUFF_GOLD");
    }

    private light(x: number, y: number): void {
        EffectManager.addMovieClip("SKILL304", x, y, this.layer.obj);
    }
}
