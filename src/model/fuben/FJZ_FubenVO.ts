import { Privilege } from "../../config/ids/Privilege";
import { snum } from "../../core/snum";
import { VipProxy } from "../pay/VipProxy";
import { type FubenRecord, FubenVO } from "./FubenVO";

/** The path defence: level after level, for energy. */
export class FJZ_FubenVO extends FubenVO {
    /** The level to play next. */
    readonly cur = new snum(1);

    get needEnergy(): number {
        return Math.max(0, this.baseInfo.getArg(0) - VipProxy.instance.getParam(Privilege.FJZ_ENERGY));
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
