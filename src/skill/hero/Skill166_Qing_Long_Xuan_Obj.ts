/*
 * Sends one blade from the caster to the edge he faces, and sweeps the area around it after each
 * step until it is gone.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { Skill_Slide_Seq } from "../Skill_Slide_Seq";

/** A blade flies over the field and weakens the units it hits. */
export class Skill166_Qing_Long_Xuan_Obj extends Skill_Run_Obj {
    private readonly blade = new Skill_Slide_Seq();

    protected override overCreate(): void {
        const { blade, facing, rect } = this;
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.hurtData.buffs.push(new BuffData(Buff.WEAKENED, this.getParam(3), [this.getParam(1), this.getParam(2)]));
        this.keep(blade).show(this.clip("main"), this.caster.x, this._center.y, this.layer.obj, facing);
        // The time depends on the full width, not on the way left: on a field 1000 wide the slide
        // takes 2 seconds from wherever the caster stands.
        blade.slideX(facing > 0 ? rect.right : rect.left, rect.width / 500);
        SoundManager.audio.play("SKILL_YIN_QIANG_JI");
    }

    override update(): void {
        super.update();
        // The flag is read after the base update, so a finished blade hits nothing more.
        if (!this.blade.kill) this.sweep(this.blade.view, 150, this.baseInfo.range);
    }
}
