/*
 * Supplies the enemies for a wave entry: createEnemy builds each with the entry's HP and attack
 * factors, gives it a path and hands it to CampManager.
 */
import { CampManager } from "../../battle/manager/CampManager";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { ArgData } from "../../config/ArgData";
import type { Fjz_Enemy_Data } from "../../config/campaign/Fjz_Enemy_Data";
import type { Fjz_Infor_VO } from "../../config/campaign/Fjz_Infor_VO";
import { MathUtils } from "../../core/utils/MathUtils";
import { EnemyOutObj } from "../../mission/wave/EnemyOutObj";
import { TD_Enemy } from "./TD_Enemy";

/** Sends the enemies of one entry along one path, one a second. */
export class Fjz_EnemyOutObj extends EnemyOutObj {
    private readonly path: number;

    constructor(
        private readonly info: Fjz_Infor_VO,
        private readonly entry: Fjz_Enemy_Data,
        arg: ArgData,
    ) {
        super(entry, arg, 1);
        // A negative pathIndex means a random path. It is drawn once here, so all enemies of this
        // entry share it.
        this.path = entry.pathIndex >= 0 ? entry.pathIndex : MathUtils.randomIntWithMax(0, info.pathArr.length - 1);
    }

    protected override createEnemy(): void {
        const { info, entry, path } = this;
        // The last id on the path is the town the enemy heads for, so a path must not be empty.
        const enemy = new TD_Enemy(new BattleRoleVO(this._arg, entry.hpArg, entry.atkArg), info.pathArr[path].at(-1)!);
        // The path is set before the enemy joins the battle.
        enemy.setPath(info.createPath(path));
        CampManager.instance.add(enemy);
    }
}
