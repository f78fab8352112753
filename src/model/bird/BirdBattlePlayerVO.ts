import { BirdBattleVO } from "./BirdBattleVO";
import type { BirdVO } from "./BirdVO";

/** A lord's bird as a fighter, at its hit points left or fully rested. */
export class BirdBattlePlayerVO extends BirdBattleVO {
    constructor(bird: BirdVO, full = false) {
        super(bird.baseInfo);
        this.quality = bird.quality.v;
        this.level.setv(bird.level.v);
        this.maxHP.setv(bird.hp.v);
        this.curHP.setv(full ? bird.hp.v : bird.curHP.v);
        this.copy(bird);
    }
}
