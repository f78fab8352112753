import type { MallDaypayInforVO } from "../../config/pay/MallDaypayInforVO";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { MallDaypayVO } from "./MallDaypayVO";

/** The gifts for the money paid in a day. */
export class MallDaypayProxy implements Holder {
    static get instance(): MallDaypayProxy {
        return single(MallDaypayProxy);
    }

    list: MallDaypayVO[] = [];

    constructor() {
        once(MallDaypayProxy);
    }

    set configs(rows: MallDaypayInforVO[]) {
        this.list = rows.map(row => new MallDaypayVO(row));
    }

    startNew(): void {
        readClaims(this.list);
    }

    dailyRefresh(): void {
        this.startNew();
    }

    set loadData(section: string | null | undefined) {
        readClaims(this.list, section);
    }

    get saveData(): string | null {
        return writeClaims(this.list) || null;
    }

    getVO(id: number): MallDaypayVO | null {
        return this.list.find(gift => gift.baseInfo.id === id) ?? null;
    }
}
