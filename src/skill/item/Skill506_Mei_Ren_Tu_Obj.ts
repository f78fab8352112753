/*
 * Stuns part of the units in its area at frame 10 of the clip, and deals no damage.
 */
import { ConstRole } from "../../battle/ConstRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A portrait that stuns male units. */
export class Skill506_Mei_Ren_Tu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.createSeq(null, this.layer.obj, [10]);
        SoundManager.audio.play("SKILL_BUFF");
        SoundManager.audio.play("SKILL_GIRL_SMILE");
    }

    override countHurt(): void {
        // Only a sex of 0 is left out; units with any other value are stunned.
        const men = this.collectTargets().filter(({ vo }) => vo.baseInfo.sex !== 0);
        this.give(men, new BuffData(Buff.STUNNED, this.getParam(0), [ConstRole.RIGOR_STUN]));
    }
}
