import { snum } from "../../core/snum";
import { UnlockManager } from "../unlock/UnlockManager";
import { Indent_Data_Handler } from "./Indent_Data_Handler";

/** Three days. */
const TOTAL = 259_200;

/** Seconds played, offers bought. */
export type FreshRecord = [curTime: number, bought: string];

/** The offers for newcomers, which last three days of play. */
export class Fresh_Data_Handler extends Indent_Data_Handler {
    /** Seconds played while they were on offer. */
    readonly curTime = new snum();
    isActive = true;

    override startNew(): void {
        super.startNew();
        this.curTime.setv(0);
        this.isActive = true;
    }

    set loadData([curTime, bought]: FreshRecord) {
        this.startNew();
        this.curTime.setv(curTime || 0);
        this.readList(bought);
    }

    get saveData(): FreshRecord {
        return [this.curTime.v, this.writeList()];
    }

    checkActive(): void {
        this.isActive = UnlockManager.isPayOpen() && !this.isTimeout && !this.isAllBuy;
    }

    get isTimeout(): boolean {
        return this.leftTime <= 0;
    }

    get leftTime(): number {
        return TOTAL - this.curTime.v;
    }
}
