/*
 * Counts the entries used today and derives the rest from that count and the arguments of the
 * dungeon's row. Subclasses raise the limit by overriding maxEnterNum, and the entries left and
 * the status follow because they read it through the getter. Just the count is saved, and a new
 * day sets it back to 0.
 */
import type { DropInforVO } from "../../config/goods/DropInforVO";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { type FubenRecord, FubenVO } from "./FubenVO";

/** A dungeon with a daily number of entries, the first of them free. */
export class FubenNumVO extends FubenVO {
    /** Entries used today. */
    readonly curNum = new snum();

    get leftEnterNum(): number {
        return this.maxEnterNum - this.curNum.v;
    }

    get maxEnterNum(): number {
        return this.baseInfo.getArg(0);
    }

    override get status(): string {
        return `${this.leftEnterNum}/${this.maxEnterNum}`;
    }

    /** Free entries a day. */
    protected get freeNum(): number {
        return this.baseInfo.getArg(1);
    }

    get isFree(): boolean {
        return this.curNum.v < this.freeNum;
    }

    get enterPrice(): number {
        return this.baseInfo.getArg(2);
    }

    /** What that many more entries cost together. */
    countPrice(amount: number): number {
        // With 2 free entries, 1 of them used, and a price of 50, three more cost (3 - 1) × 50 =
        // 100.
        const free = Math.max(0, this.freeNum - this.curNum.v);
        return Math.max(0, amount - free) * this.enterPrice;
    }

    get dropInfo(): DropInforVO {
        return row("drop", this.baseInfo.getArg(3));
    }

    override startNew(): void {
        this.curNum.setv(0);
    }

    override get saveData(): FubenRecord {
        return [this.baseInfo.id, this.curNum.v];
    }

    override set loadData([, curNum]: FubenRecord) {
        this.curNum.setv(Number(curNum));
    }

    override dailyRefresh(): void {
        this.curNum.setv(0);
    }
}
