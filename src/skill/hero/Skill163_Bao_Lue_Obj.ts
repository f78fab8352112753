/*
 * Gives the defence buff as soon as the skill is created, while the damage waits for frame 9 of
 * the clip.
 */
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Hits the area, and raises the physical defence of friendly heroes of strength. */
export class Skill163_Bao_Lue_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.setHit("SEQ_HIT_RED", "HIT_BREAK");
        // Takes only heroes of its own camp whose main attribute is POWER; parameter 2 is the
        // buff's time and parameter 1 its value.
        this.give(this.heroes(this.camp, Att.POWER), new BuffData(Buff.PHYSICAL_DEFENCE, this.getParam(2), [this.getParam(1)]));
        this.createSeq(null, this.layer.obj, [9]);
        SoundManager.audio.play("SKILL_NU_HOU");
    }
}
