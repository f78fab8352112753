/*
 * Keeps a list of offers whose `status` is the number of purchases. Subclasses build their save
 * format on `readList` and `writeList` and may override the resets. All offers have to be created
 * before a save is read, as unknown ids are skipped.
 */
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { IndentVO } from "../good/IndentVO";
import { readRecords, writeValues } from "../records";

/** Pay offers that can be bought a limited number of times. */
export class Indent_Data_Handler {
    readonly list: IndentVO[] = [];

    create(row: IndentInforVO): void {
        this.list.push(new IndentVO(row));
    }

    startNew(): void {
        for (const offer of this.list) offer.status.setv(0);
    }

    dailyRefresh(): void {
        for (const offer of this.list) offer.status.setv(0);
    }

    getVO(id: number): IndentVO | null {
        return this.list.find(offer => offer.baseInfo.id === id) ?? null;
    }

    /** Counts a paid offer. */
    setBuy(id: number): void {
        this.getVO(id)?.status.add(1);
    }

    /**
     * Also true for an empty list, which makes the newcomer offers inactive when the table has
     * none.
     */
    get isAllBuy(): boolean {
        return this.list.every(offer => offer.isFinish);
    }

    /**
     * Sets only the offers named in the text, so callers run `startNew` first to clear the others.
     */
    protected readList(text: string): void {
        for (const [id, count] of readRecords(text)) this.getVO(id)?.status.setv(count);
    }

    protected writeList(): string {
        return writeValues(this.list, "status");
    }
}
