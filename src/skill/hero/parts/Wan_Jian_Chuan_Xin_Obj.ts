/*
 * Moves a volley and sweeps around it, then stuns the comrades of each unit that the sweep has
 * killed.
 */
import type { BaseRole } from "../../../battle/role/BaseRole";
import { TargetUtils } from "../../../battle/target/TargetUtils";
import { Skill_Move_Seq } from "../../Skill_Move_Seq";
import { TargetHolder } from "../../TargetHolder";
import type { Skill146_Wan_Jian_Chuan_Xin_Obj } from "../Skill146_Wan_Jian_Chuan_Xin_Obj";

/** One volley over the whole field; each unit that it kills stuns those around. */
export class Wan_Jian_Chuan_Xin_Obj extends Skill_Move_Seq {
    override rotate = false;
    /**
     * Belongs to this volley alone and goes into each of its sweeps.
     */
    private readonly holder = new TargetHolder();

    constructor(private readonly storm: Skill146_Wan_Jian_Chuan_Xin_Obj) {
        super();
    }

    override update(): void {
        super.update();
        if (this.kill) return;
        // The sweep deals its damage before it returns, so isDead here means killed by this hit.
        for (const unit of this.storm.sweep(this.view, 200, this.storm.baseInfo.range, this.holder)) if (unit.isDead) this.checkStun(unit);
    }

    private checkStun(dead: BaseRole): void {
        // Searches the dead unit's own camp within 50, and gives all of them the storm's one buff
        // object.
        for (const unit of TargetUtils.circleCamp(dead.camp, dead.location, 50)) unit.buff.add(this.storm.buffData);
    }
}
