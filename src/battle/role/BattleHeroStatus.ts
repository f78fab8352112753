import { snum } from "../../core/snum";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** Whether one of the player's heroes can be sent into the running battle. */
export class BattleHeroStatus {
    /** 0 free, 1 on the field, 2 fallen, 3 refuses, 4 guards a town. */
    readonly status: snum;
    /** Ticked in the hero picker. */
    isChoose = false;

    constructor(
        readonly vo: HeroGameVO,
        status = 0,
    ) {
        this.status = new snum(status);
    }

    get br(): snum {
        return this.vo.br;
    }

    /** Who can be sent stands first, the rarest before the others. */
    get sortIndex(): number {
        const status = this.status.v;
        return status > 0 && status !== 3 ? status : this.vo.sortIndex;
    }
}
