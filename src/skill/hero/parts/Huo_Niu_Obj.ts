/*
 * Runs an ox along a fixed height to endX, and lets the herd deal the damage around it.
 */
import { ShakeEffect } from "../../../ui/effects/ShakeEffect";
import type { Skill_Run_Obj } from "../../Skill_Run_Obj";
import { Skill_Slide_Seq } from "../../Skill_Slide_Seq";

/** An ox with burning horns, in its own lane. */
export class Huo_Niu_Obj extends Skill_Slide_Seq {
    constructor(
        private readonly herd: Skill_Run_Obj,
        x: number,
        y: number,
        endX: number,
        facing: number,
    ) {
        super();
        this.show(herd.clip("main"), x, y, herd.layer.obj, facing);
        this.slideX(endX, 5);
    }

    override update(): void {
        super.update();
        // The sweep follows the move, so it uses the new position; the screen shakes only in steps
        // where it returns somebody.
        if (!this.kill && this.herd.sweep(this.view, 90, 50).length) ShakeEffect.create(true);
    }
}
