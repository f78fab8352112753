/*
 * Each time it executes, the camp picks one kind of soldier from the current wave's list and sends
 * out a group of that kind beside itself.
 */
import { BattleManager } from "../../battle/BattleManager";
import { MissionBuild } from "../../battle/build/MissionBuild";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { Unit } from "../../config/ids/Role";
import { row } from "../../config/row";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";

/** A camp that sends soldiers out. */
export class Build_Bing_Ying extends MissionBuild {
    protected override executeFunc(): void {
        // The wave's list may hold other units too. If it names no soldiers, nobody is sent.
        const soldiers = this._mission.wave.argList.filter(({ id }) => row("role", id).type === Unit.SOLDIER);
        if (!soldiers.length) return;
        // Drawn once before the loop, so the whole group is of one kind.
        const arg = ArrayUtils.randomOne(soldiers);
        for (let i = 0; i < this.getParam(1); i++) {
            // The offset follows the building's scale: a draw of 10 at scale 2 gives (50 + 10) * 2
            // = 120.
            const x = this.x + (50 + MathUtils.randomIntWithMax(0, 20)) * this.view.scale;
            const y = this.y + MathUtils.randomIntWithMax(1, 10);
            // Each soldier gets his own data object, so that they do not share their health.
            const soldier = RoleFactory.createRole(this.camp, new BattleRoleVO(arg), x, y, ConstRole.AI_STAND);
            soldier.move.patrol = BattleManager.instance.rect;
            EffectManager.addMovieClip("SEQ_CAME_UP", x, soldier.centerY, this.layer.front);
        }
    }
}
