import { DefineData } from "../../config/DefineData";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { row } from "../../config/row";
import { ClaimVO } from "../ClaimVO";
import { GoodProxy } from "../good/GoodProxy";

/** A hero in the book of heroes, who is consulted once for his tokens. */
export class ConsultVO extends ClaimVO<HeroInforVO> {
    get roleInfo(): RoleInforVO {
        return row("role", this.baseInfo.id);
    }

    /** Whether the player has enough tokens. */
    get isComplete(): boolean {
        return GoodProxy.instance.getNum(this.baseInfo.token.id) >= DefineData.CONSULT_NEED_TOKEN[this.baseInfo.rare].v;
    }

    get sortIndex(): number {
        return 1000 * (this.baseInfo.rare + 1) + this.baseInfo.id;
    }
}
