/*
 * Replaces the damage of an area skill with two debuffs, given when the clip reaches frame 2.
 */
import { ConstRole } from "../../battle/ConstRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Smoke that puts enemies to sleep and removes their defence. */
export class Skill501_Mi_Xiang_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.createSeq(null, this.layer.front, [2]);
        SoundManager.audio.play("SKILL_POSION_SMOKE");
    }

    /**
     * The base method is not called, so nobody loses health here. Both buffs go to the same list
     * of targets, each with its own time.
     */
    override countHurt(): void {
        const targets = this.collectTargets();
        this.give(targets, new BuffData(Buff.STUNNED, this.getParam(0), [ConstRole.RIGOR_SLEEP]));
        this.give(targets, new BuffData(Buff.DEFENCELESS, this.getParam(1)));
    }
}
