import type { MallGrowInforVO } from "../../config/pay/MallGrowInforVO";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { MallGrowVO } from "./MallGrowVO";

/** The growth fund, which pays for every area won. */
export class MallGrowProxy implements Holder {
    static get instance(): MallGrowProxy {
        return single(MallGrowProxy);
    }

    list: MallGrowVO[] = [];

    constructor() {
        once(MallGrowProxy);
    }

    set configs(rows: MallGrowInforVO[]) {
        this.list = rows.map(row => new MallGrowVO(row));
    }

    startNew(): void {
        readClaims(this.list);
    }

    set loadData(section: string | null | undefined) {
        readClaims(this.list, section);
    }

    get saveData(): string | null {
        return writeClaims(this.list) || null;
    }

    getVO(id: number): MallGrowVO | null {
        return this.list.find(step => step.baseInfo.id === id) ?? null;
    }
}
