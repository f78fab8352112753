import type { UnionShopInforVO } from "../../config/union/UnionShopInforVO";
import { once, single } from "../../engine/single";
import { TimeProxy } from "../../net/clock/TimeProxy";
import type { Holder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { readRecords, writeValues } from "../records";
import { UnionShopVO } from "./UnionShopVO";

const SATURDAY = 6;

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

    dailyRefresh(): void {
        if (TimeProxy.instance.cur.week === SATURDAY) this.startNew();
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const [id, count] of readRecords(section)) this.getVO(id)?.cur.setv(count);
    }

    get saveData(): string | null {
        return (LordProxy.instance.vo.isUnion && writeValues(this.list, "cur")) || null;
    }

    getVO(id: number): UnionShopVO | null {
        return this.list.find(offer => offer.baseInfo.id === id) ?? null;
    }
}
