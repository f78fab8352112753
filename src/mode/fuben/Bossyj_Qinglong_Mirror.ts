import type { BaseRole } from "../../battle/role/BaseRole";
import { MirrorRole } from "../../battle/role/MirrorRole";
import type { BattleVO } from "../../battle/vo/BattleVO";
import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";

/** A copy of the dragon: only skills can hurt it, and its death may heal the dragon. */
export class Bossyj_Qinglong_Mirror extends MirrorRole {
    constructor(
        camp: number,
        vo: BattleVO,
        private readonly dragon: BaseRole,
    ) {
        super(camp, vo);
    }

    override setHurt(packet: HurtData): void {
        if (!packet.normal) super.setHurt(packet);
    }

    override confirmDead(): void {
        if (MathUtils.checkOdds(50)) this.dragon.setCure(0.1 * this.dragon.vo.maxHP.v);
        super.confirmDead();
    }
}
