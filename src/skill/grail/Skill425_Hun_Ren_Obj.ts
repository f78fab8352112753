/*
 * Splits the damage over a five-step sequence and rolls once for the mana block.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Five hits, which may keep the target from gaining mana for a while. */
export class Skill425_Hun_Ren_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GREEN", "HIT_SWORD");
        // Five shares of 0.2 make up the full damage.
        this.shareHurt(0.2);
        this.createSeq(null, this.layer.obj, [17, 20, 23, 26, 29]);
        // Rolled at the start, not per hit, so the block does not wait for a blow to land.
        if (MathUtils.checkOdds(this.getParam(2))) this.caster.curTarget?.buff.add(new BuffData(Buff.NO_MANA, this.getParam(3)));
        SoundManager.audio.play("SKILL_BUFF");
    }
}
