/*
 * Strikes with a reduced blow through `PetBlow`, and replaces the follow-up in `strikeAgain` by
 * two chances taken from the skill's parameters.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { PetBlow } from "./PetBlow";

/** Qiongqi's skill; may hit again and mute its targets. */
export class Skill907_Qiong_Xiong_Ji_E_Obj extends PetBlow {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.scaleHurt(0.3333);
        this.createSeq(null, this.layer.obj, [15], 1, 2);
        SoundManager.audio.play("SKILL_QIONG_QI");
    }

    protected override strikeAgain(target: BaseRole): void {
        // The two rolls are independent: a target may suffer the extra damage, the muting, both or
        // neither. Parameters 2 and 4 are the odds, 3 and 5 the strength of each effect.
        if (MathUtils.checkOdds(this.getParam(2))) this.hurtMore(target, this.getParam(3));
        if (MathUtils.checkOdds(this.getParam(4))) target.buff.add(new BuffData(Buff.MUTED, this.getParam(5)));
    }
}
