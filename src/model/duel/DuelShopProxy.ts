/*
 * Draws random offers from the configured rows and keeps them, with the bought count of each, in
 * the save. A load without a saved section, a new day and a paid redraw all go through startNew.
 * The configs have to be filled before startNew or loadData runs, as both build the offers from
 * them.
 */
import type { Duel_Shop_Infor_VO } from "../../config/arena/Duel_Shop_Infor_VO";
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import { GoodUtils } from "../good/GoodUtils";
import type { Holder } from "../Holder";
import { MarkProxy } from "../mark/MarkProxy";
import { readRecords } from "../records";
import { DuelShopVO } from "./DuelShopVO";

const OFFERS = 6;
/** The saved value of a sold-out shop, as an empty one would load as a new shop. */
const SOLD_OUT = "0";

/** The duel shop, which has six other offers each day. */
export class DuelShopProxy implements Holder {
    static get instance(): DuelShopProxy {
        return single(DuelShopProxy);
    }

    configs: Duel_Shop_Infor_VO[] = [];
    list: DuelShopVO[] = [];

    constructor() {
        once(DuelShopProxy);
    }

    startNew(): void {
        this.list = ArrayUtils.randomSort(this.configs)
            .slice(0, OFFERS)
            .map(row => new DuelShopVO(row));
    }

    set loadData(section: string | null | undefined) {
        // Draws first, so that a player without a saved section still gets offers; a saved section
        // then replaces them.
        this.startNew();
        if (!section) return;
        this.list = [];
        for (const [id, bought] of readRecords(section)) {
            const row = this.getInfo(id);
            // An offer whose row is gone is dropped. SOLD_OUT also ends here as long as no row has
            // id 0, which leaves the list empty.
            if (!row) continue;
            const offer = new DuelShopVO(row);
            offer.cur.setv(bought);
            this.list.push(offer);
        }
    }

    get saveData(): string {
        return this.list.map(offer => `${offer.baseInfo.id}&${offer.cur.v}`).join("|") || SOLD_OUT;
    }

    dailyRefresh(): void {
        this.startNew();
    }

    /** What other offers cost now. */
    get redrawPrice(): number {
        return ArrayUtils.loadValue(MarkProxy.instance.getValue(Counter.DUEL_SHOP_REFRESHES), DefineData.DUEL_SHOP_REFRESH_NEED).v;
    }

    redraw(): boolean {
        const redraws = MarkProxy.instance.row(Counter.DUEL_SHOP_REFRESHES);
        // The limit is tested first, so no price is asked once the redraws are used up. The price
        // depends on the counter and is therefore read before add raises it.
        if (redraws.isFinish || !GoodUtils.checkUse(Good.INGOT, this.redrawPrice)) return false;
        redraws.add();
        this.startNew();
        return true;
    }

    getInfo(id: number): Duel_Shop_Infor_VO | null {
        return this.configs.find(row => row.id === id) ?? null;
    }
}
