/*
 * Offers a random selection of table rows, each of which remembers whether it was bought. A new
 * game draws the default number, while the countdown's refresh adds the offers granted by the VIP
 * privilege. A save restores the exact offers in their order, so the table must be set before
 * loading.
 */
import { DefineData } from "../../config/DefineData";
import { Feature } from "../../config/ids/Feature";
import { Privilege } from "../../config/ids/Privilege";
import type { Divine_Shop_Infor_VO } from "../../config/town/Divine_Shop_Infor_VO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { ModelText } from "../ModelText";
import { VipProxy } from "../pay/VipProxy";
import { readRecords } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { DivineShopVO } from "./DivineShopVO";
import { tellHome } from "./tellHome";

/** The divination shop. */
export class DivineShopProxy implements Holder {
    static get instance(): DivineShopProxy {
        return single(DivineShopProxy);
    }

    configs: Divine_Shop_Infor_VO[] = [];
    list: DivineShopVO[] = [];

    constructor() {
        once(DivineShopProxy);
    }

    startNew(): void {
        this.reset(DefineData.DEFAULT_DIVINE_SHOP_NUM.v);
    }

    set loadData(section: string | null | undefined) {
        // Drawn first so that an empty save still leaves a filled shop.
        this.startNew();
        if (!section) return;
        this.list = [];
        for (const [id, status] of readRecords(section)) {
            const row = this.getInfo(id);
            // An offer whose row is gone from the table is dropped, which leaves the list shorter.
            if (!row) continue;
            const offer = new DivineShopVO(row);
            offer.status.setv(status);
            this.list.push(offer);
        }
    }

    get saveData(): string {
        // Nothing is stored until the feature opens; loading the empty text then draws new offers.
        if (!UnlockProxy.instance.isOpen(Feature.PAYMENT)) return "";
        return this.list.map(({ baseInfo, status }) => `${baseInfo.id}&${status.v}`).join("|");
    }

    /** New offers when the countdown ends. */
    resetList(): void {
        this.reset(DefineData.DEFAULT_DIVINE_SHOP_NUM.v + VipProxy.instance.getParam(Privilege.DIVINE_OFFERS));
        tellHome(ModelText.NEW_DIVINE_SHOP);
    }

    reset(count: number): void {
        // A table with fewer rows than the count gives fewer offers, without repeats.
        this.list = ArrayUtils.randomSort(this.configs)
            .slice(0, count)
            .map(row => new DivineShopVO(row));
    }

    getInfo(id: number): Divine_Shop_Infor_VO | null {
        return this.configs.find(row => row.id === id) ?? null;
    }
}
