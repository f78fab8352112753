import { Privilege } from "../../config/ids/Privilege";
import { snum } from "../../core/snum";
import { VipProxy } from "../pay/VipProxy";
import { type FubenRecord, FubenVO } from "./FubenVO";

export interface Materials {
    wood: number;
    mine: number;
}

/** The path defence: level after level, for energy. */
export class FJZ_FubenVO extends FubenVO {
    /** The level to play next. */
    readonly cur = new snum(1);

    get needEnergy(): number {
        return Math.max(0, this.baseInfo.getArg(0) - VipProxy.instance.getParam(Privilege.FJZ_ENERGY));
    }

    /** Cost of placing a hero on a stand. */
    get standCost(): Materials {
        return { wood: this.baseInfo.getArg(1), mine: this.baseInfo.getArg(2) };
    }

    /** Cost of raising him by a level there. */
    get levelCost(): Materials {
        return { wood: this.baseInfo.getArg(3), mine: this.baseInfo.getArg(4) };
    }

    override startNew(): void {
        this.cur.setv(1);
    }

    override get saveData(): FubenRecord {
        return [this.baseInfo.id, this.cur.v];
    }

    override set loadData([, cur]: FubenRecord) {
        this.cur.setv(Number(cur));
    }
}
