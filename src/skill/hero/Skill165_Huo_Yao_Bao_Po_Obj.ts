/*
 * Plays one clip with three hit frames, and adds a debuff to soldiers as each hit is confirmed.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Three explosions, which lower the magic defence of soldiers. */
export class Skill165_Huo_Yao_Bao_Po_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.setHit("SEQ_HIT_FIRE_BOOM");
        // Matches the three hit frames below: 3 x 0.3333 is about one full hit, so a change in
        // their number needs a new share.
        this.shareHurt(0.3333);
        this.createSeq(null, this.layer.obj, [5, 15, 25]);
        SoundManager.audio.play("SKILL_BUFF");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        // Checked after the damage, so the dead get nothing, and a later explosion does not renew
        // a cut that is still active.
        if (!target.isDead && target.vo.unitType === Unit.SOLDIER && !target.buff.isExist(Buff.MAGIC_DEFENCE_CUT))
            target.buff.add(new BuffData(Buff.MAGIC_DEFENCE_CUT, this.getParam(2), [this.getParam(1)]));
    }
}
