/*
 * Counts purchases for each configured tavern offer and clears the counts every day. An offer
 * belongs to one weekday through its row, and its `cur` cell holds the count that is saved and
 * loaded. Set the rows before loading, since saved counts are matched to the offers by id.
 */
import { Feature } from "../../config/ids/Feature";
import type { Tavern_Buy_Infor_VO } from "../../config/town/Tavern_Buy_Infor_VO";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { readRecords, writeValues } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { TavernBuyVO } from "./TavernBuyVO";

/** What the lord has bought in the tavern today. */
export class TavernBuyProxy implements Holder {
    static get instance(): TavernBuyProxy {
        return single(TavernBuyProxy);
    }

    private _list: TavernBuyVO[] = [];

    constructor() {
        once(TavernBuyProxy);
    }

    set configs(rows: Tavern_Buy_Infor_VO[]) {
        this._list = rows.map(row => new TavernBuyVO(row));
    }

    startNew(): void {
        for (const offer of this._list) offer.cur.setv(0);
    }

    dailyRefresh(): void {
        this.startNew();
    }

    set loadData(section: string | null | undefined) {
        // Offers without a saved record would otherwise keep the counts from before the load.
        this.startNew();
        for (const [id, count] of readRecords(section)) this.getVO(id)?.cur.setv(count);
    }

    get saveData(): string | null {
        return UnlockProxy.instance.isOpen(Feature.TAVERN) ? writeValues(this._list, "cur") : null;
    }

    getVO(id: number): TavernBuyVO | null {
        return this._list.find(offer => offer.baseInfo.id === id) ?? null;
    }

    /**
     * Returns the offers of the given day whether or not it is today; isOpen on the offer decides
     * that.
     */
    getList(week: number): TavernBuyVO[] {
        return this._list.filter(offer => offer.baseInfo.week === week);
    }
}
