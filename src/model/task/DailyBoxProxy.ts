import type { Daily_Box_Infor_VO } from "../../config/progress/Daily_Box_Infor_VO";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { DailyBoxVO } from "./DailyBoxVO";

/** The chests for the points of the day. */
export class DailyBoxProxy implements Holder {
    static get instance(): DailyBoxProxy {
        return single(DailyBoxProxy);
    }

    list: DailyBoxVO[] = [];

    constructor() {
        once(DailyBoxProxy);
    }

    set configs(rows: Daily_Box_Infor_VO[]) {
        this.list = rows.map(row => new DailyBoxVO(row));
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

    get saveData(): string {
        return writeClaims(this.list);
    }

    get hasDot(): boolean {
        return this.list.some(box => box.canGet && !box.hasGet);
    }

    get hasGetOne(): boolean {
        return this.list.some(box => box.hasGet);
    }

    getVO(id: number): DailyBoxVO | null {
        return this.list.find(box => box.baseInfo.id === id) ?? null;
    }
}
