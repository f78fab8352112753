/*
 * Copies the wild bird's values into a fighter at its remaining hit points, and hides their number
 * when the first flag of hide is 1.
 */
import { BirdBattleVO } from "./BirdBattleVO";
import type { BirdEnemyData } from "./BirdEnemyData";

/** The wild bird as a fighter. */
export class BirdBattleEnemyVO extends BirdBattleVO {
    constructor(enemy: BirdEnemyData) {
        super(enemy.baseInfo);
        this.quality = enemy.quality.v;
        this.maxHP.setv(enemy.hp.v);
        this.curHP.setv(enemy.curHP.v);
        this.copy(enemy);
        this.is_hp_hide = enemy.hide[0] === 1;
    }
}
