import { SoundManager } from "../../core/sound/SoundManager";
import { Skill901_Long_Zhi_Tan_Xi_Obj } from "./Skill901_Long_Zhi_Tan_Xi_Obj";

/** The white tiger's skill, with the same effect as the dragon's. */
export class Skill902_Hu_Xiao_Zhen_Tian_Obj extends Skill901_Long_Zhi_Tan_Xi_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.createSeq(null, this.layer.obj, [4]);
        SoundManager.audio.play("SKILL_BAI_HU");
    }
}
