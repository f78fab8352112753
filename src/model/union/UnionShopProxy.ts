import type { UnionShopInforVO } from "../../config/union/UnionShopInforVO";
import type { TimeData } from "../../core/utils/TimeData";
import { once, single } from "../../engine/single";
import { TimeProxy } from "../../net/clock/TimeProxy";
import type { Holder } from "../Holder";
import { readRecords, writeValues } from "../records";
import { UnionShopVO } from "./UnionShopVO";

/** The number of the first Saturday, as 1970 began on a Thursday. */
const SATURDAY = 2;

/** What the lord has bought in the guild's shop this week. */
export class UnionShopProxy implements Holder {
    static get instance(): UnionShopProxy {
        return single(UnionShopProxy);
    }

    list: UnionShopVO[] = [];

    constructor() {
        once(UnionShopProxy);
    }

    set configs(rows: UnionShopInforVO[]) {
        this.list = rows.map(row => new UnionShopVO(row));
    }

    startNew(): void {
        for (const offer of this.list) offer.cur.setv(0);
    }

    /** New goods come on Saturday, also for whoever was away then. */
    dailyRefresh(): void {
        const { cur, record } = TimeProxy.instance;
        if (saturdays(cur) > saturdays(record)) this.startNew();
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const [id, count] of readRecords(section)) this.getVO(id)?.cur.setv(count);
    }

    /** Also outside a guild, or whoever leaves and joins again would buy everything twice. */
    get saveData(): string | null {
        return writeValues(this.list, "cur") || null;
    }

    getVO(id: number): UnionShopVO | null {
        return this.list.find(offer => offer.baseInfo.id === id) ?? null;
    }
}

/** Grows by one with every Saturday. */
const saturdays = ({ days }: TimeData): number => Math.floor((days - SATURDAY) / 7);
