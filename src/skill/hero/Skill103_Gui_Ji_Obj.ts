/*
 * The halberd slides along the ground while update sweeps the area around its current position for
 * units to hit. Each confirmed hit adds a push to the normal damage.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { Skill_Slide_Seq } from "../Skill_Slide_Seq";

/** A halberd moves along the ground and pushes back the units it hits. */
export class Skill103_Gui_Ji_Obj extends Skill_Run_Obj {
    private readonly halberd = new Skill_Slide_Seq();

    protected override overCreate(): void {
        const { caster, facing, halberd, rect } = this;
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        // Starts at the caster's front edge: at x 200 with width 80, facing right, that is 240. An
        // area 600 wide then ends the slide at 540.
        const x = caster.x + 0.5 * caster.width * facing;
        this.keep(halberd).show(this.clip(), x, this._center.y, this.layer.obj, facing);
        halberd.slideX(x + 0.5 * rect.width * facing, 2);
        SoundManager.audio.play("SKILL_THROW");
    }

    override update(): void {
        super.update();
        if (!this.halberd.kill) this.sweep(this.halberd.view, 100, this.baseInfo.range);
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        // The sign of facing makes the push go away from the caster's side.
        target.move.setTweenX(target.x + 50 * this.facing, 0.3);
    }
}
