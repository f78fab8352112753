/*
 * Draws the challengers, each with two companions, and keeps their state and the number of
 * refreshes used. A new day resets both through startNew. The limit and the price of a refresh are
 * only reported here: refreshList neither tests them nor raises cur_reset, so its caller has to.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Privilege } from "../../config/ids/Privilege";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { VipProxy } from "../pay/VipProxy";
import { readRecords } from "../records";
import { DJT_Hero_VO } from "./DJT_Hero_VO";
import { type FubenRecord, FubenVO } from "./FubenVO";

const CHALLENGERS = 3;

/** The heroes' challenge: three challengers a day, and others for a price. */
export class DJT_FubenVO extends FubenVO {
    /** Refreshes used today. */
    readonly cur_reset = new snum();
    list: DJT_Hero_VO[] = [];

    get maxResetNum(): number {
        return this.baseInfo.getArg(0) + VipProxy.instance.getParam(Privilege.TRIAL_RENEWALS);
    }

    get leftResetNum(): number {
        return this.maxResetNum - this.cur_reset.v;
    }

    /** The first refresh of a day is free. */
    get resetPrice(): number {
        return this.cur_reset.v > 0 ? this.baseInfo.getArg(1) : 0;
    }

    /** The challengers not yet beaten. */
    get freeList(): DJT_Hero_VO[] {
        return this.list.filter(hero => hero.status.v <= 0);
    }

    refreshList(): void {
        const rows = ConfigGame.instance.dict.fuben_djt;
        const others = rows.filter(row => row.isOther);
        // Challengers come from the rows not marked isOther, and companions from the marked ones.
        // The shuffle keeps challengers distinct, but the companions are two separate draws, so
        // both can be the same.
        this.list = ArrayUtils.randomSort(rows.filter(row => !row.isOther))
            .slice(0, CHALLENGERS)
            .map(row => new DJT_Hero_VO(row, [ArrayUtils.randomOne(others).id, ArrayUtils.randomOne(others).id]));
    }

    override startNew(): void {
        this.cur_reset.setv(0);
        this.refreshList();
    }

    override dailyRefresh(): void {
        this.startNew();
    }

    override get saveData(): FubenRecord {
        // A beaten challenger 12 with companions 31 and 34 is written as 12&1&31&34.
        const heroes = this.list.map(({ baseInfo, status, otherArr }) => [baseInfo.id, status.v, ...otherArr].join("&"));
        return [this.baseInfo.id, this.cur_reset.v, heroes.join("|")];
    }

    /** New challengers are drawn if a saved one no longer exists in the tables. */
    override set loadData([, reset, heroes]: FubenRecord) {
        this.cur_reset.setv(Number(reset));
        const records = readRecords(heroes as string);
        const rowOf = (id: number) => ConfigGame.instance.getInfo(id, "fuben_djt");
        // One missing row, be it of a challenger or a companion, rejects the whole saved list. The
        // list then stays as it was, so a draw has to come before loading; the refresh count is
        // already restored by then.
        if (!records.length || !records.every(([id, , ...others]) => [id, ...others].every(rowOf))) return;
        this.list = records.map(([id, status, ...others]) => {
            const hero = new DJT_Hero_VO(rowOf(id)!, others);
            hero.status.setv(status);
            return hero;
        });
    }
}
