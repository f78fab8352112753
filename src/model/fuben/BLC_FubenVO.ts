/*
 * Tracks two numbers for the climb: the entries used, in curNum, and the floors cleared, in cur.
 * The cleared floors decide which floor comes next, and the used entries decide the price.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { Blc_Infor_VO } from "../../config/campaign/Blc_Infor_VO";
import { Privilege } from "../../config/ids/Privilege";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";
import type { FubenRecord } from "./FubenVO";

/** The climb: floor after floor each day; starting over costs a price. */
export class BLC_FubenVO extends FubenNumVO {
    /** Floors cleared in this climb. */
    readonly cur = new snum();
    private readonly prices: number[] = ArrayUtils.stringToNumArr(this.baseInfo.extraArg);

    /** New climbs a day. */
    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.BLC_AND_LFZD_ENTRIES);
    }

    get list(): Blc_Infor_VO[] {
        return ConfigGame.instance.dict.fuben_blc;
    }

    get isFinish(): boolean {
        return this.cur.v >= this.list.length;
    }

    get curInfo(): Blc_Infor_VO {
        // Floor ids have to run from 1 without gaps: after 4 cleared floors, row 5 is next. Past
        // the last floor there is no such row, and the first one stands in.
        return ConfigGame.instance.getInfo(this.cur.v + 1, "fuben_blc") ?? this.list[0];
    }

    get curPrice(): number {
        // While entries are left, their used number is the index into the prices; after that it is
        // the length of the price list, however high curNum is.
        return ArrayUtils.loadValue(this.curNum.v < this.maxEnterNum ? this.curNum.v : this.prices.length, this.prices);
    }

    override startNew(): void {
        super.startNew();
        this.cur.setv(0);
    }

    override get saveData(): FubenRecord {
        return [this.baseInfo.id, this.curNum.v, this.cur.v];
    }

    override set loadData([, curNum, cur]: FubenRecord) {
        // Record fields can also be text, hence the conversion.
        this.curNum.setv(Number(curNum));
        this.cur.setv(Number(cur));
    }

    override dailyRefresh(): void {
        this.startNew();
    }
}
