import type { MarkInforVO } from "../../config/progress/MarkInforVO";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { readRecords, writeValues } from "../records";
import { MarkVO } from "./MarkVO";
import { MARKS } from "./marks";

/** All counters of the game by number. */
export class MarkProxy implements Holder {
    static get instance(): MarkProxy {
        return single(MarkProxy);
    }

    /** In the order of the table. */
    private readonly _list = new Map<number, MarkVO>();

    constructor() {
        once(MarkProxy);
    }

    set configs(rows: MarkInforVO[]) {
        for (const row of rows) if (!this._list.has(row.id)) this._list.set(row.id, this.newMarkVO(row));
    }

    newMarkVO(row: MarkInforVO): MarkVO {
        return new (MARKS[row.id] ?? MarkVO)(row);
    }

    startNew(): void {
        for (const mark of this._list.values()) mark.startNew();
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const [id, value] of readRecords(section)) this.getVO(id)?.cur.setv(value);
    }

    get saveData(): string {
        return writeValues(this._list.values(), "cur");
    }

    dailyRefresh(): void {
        this.addValue(100);
        for (const mark of this._list.values()) if (mark.baseInfo.isDaily) mark.dailyRefresh();
    }

    getVO(id: number): MarkVO | null {
        const mark = this._list.get(id);
        if (!mark) console.log(`mark not find:${id}`);
        return mark ?? null;
    }

    addValue(id: number, count = 1): void {
        this.getVO(id)?.add(count);
    }

    getValue(id: number): number {
        return this.getVO(id)?.cur.v ?? 0;
    }

    isFinish(id: number): boolean {
        return this.getVO(id)?.isFinish ?? false;
    }
}
