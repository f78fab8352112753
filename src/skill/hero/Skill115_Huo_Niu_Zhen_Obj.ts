/*
 * Sends one ox down each of five lanes and grants the buffs at once, without waiting for hits. The
 * caster's own buff is separate from the one for heroes of agility.
 */
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { Huo_Niu_Obj } from "./parts/Huo_Niu_Obj";

/** Five burning oxen run across the whole field. */
export class Skill115_Huo_Niu_Zhen_Obj extends Skill_Run_Obj {
    protected override overCreate(): void {
        const { facing, rect } = this;
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        // The oxen enter at the edge behind the facing direction and leave at the opposite one.
        const [start, end] = facing > 0 ? [rect.left, rect.right] : [rect.right, rect.left];
        // In a height of 300 the lanes are 60 high, with the oxen at 30, 90, 150, 210 and 270.
        const lane = Math.floor(rect.height / 5);
        for (let i = 0; i < 5; i++) this.keep(new Huo_Niu_Obj(this, start, rect.top + (i + 0.5) * lane, end, facing));
        this.give(this.heroes(this.camp, Att.AGILITY), new BuffData(Buff.ATTACK, this.getParam(2), [this.getParam(1)]));
        this.caster.buff.add(new BuffData(Buff.BULL, this.getParam(5), [this.getParam(3), this.getParam(4)]));
        for (const sound of ["SKILL_HUO_NIU", "SKILL_HUO_NIU_ZHEN", "SKILL_BUFF"]) SoundManager.audio.play(sound);
    }
}
