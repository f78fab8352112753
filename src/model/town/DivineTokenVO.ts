import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { row } from "../../config/row";
import type { Divine_Token_Infor_VO } from "../../config/town/Divine_Token_Infor_VO";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";

/** A hero whose tokens divination may bring. */
export class DivineTokenVO {
    /** 1 while he is on the board. */
    readonly status = new snum();
    /** The chance of many tokens at once, in percent. */
    readonly rate = new snum();

    constructor(readonly baseInfo: Divine_Token_Infor_VO) {
        this.reset();
    }

    get isActive(): boolean {
        return this.status.v >= 1;
    }

    get heroInfo(): HeroInforVO {
        return row("hero", this.baseInfo.id);
    }

    get roleInfo(): RoleInforVO {
        return row("role", this.baseInfo.id);
    }

    add(percent: number): void {
        this.rate.setv(Math.min(100, this.rate.v + percent));
    }

    reset(): void {
        this.rate.setv(this.baseInfo.rate > 0 ? this.baseInfo.rate : MathUtils.randomIntWithMax(1, 15));
    }
}
