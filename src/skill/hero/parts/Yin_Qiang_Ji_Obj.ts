/*
 * Moves the spear one step and then sweeps around its new place; the volley deals the damage.
 */
import { Skill_Move_Seq } from "../../Skill_Move_Seq";
import type { Skill_Run_Obj } from "../../Skill_Run_Obj";

/** A silver spear on its way out. */
export class Yin_Qiang_Ji_Obj extends Skill_Move_Seq {
    constructor(private readonly volley: Skill_Run_Obj) {
        super();
    }

    override update(): void {
        super.update();
        this.volley.sweep(this.view, 120, 80);
    }
}
