/*
 * Keeps one MarkVO per table row, keyed by id, and creates, resets, loads, saves and queries them.
 * `configs` has to be set before `loadData`, which writes only into counters that already exist.
 * Access by id logs a missing counter and falls back to 0, false or no action, while `row` goes
 * through `must` for callers that need the object itself.
 */
import { Counter } from "../../config/ids/Counter";
import type { MarkInforVO } from "../../config/progress/MarkInforVO";
import { must } from "../../config/row";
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
        // An id that is already present keeps its MarkVO, so assigning the table again doesn't
        // clear any count.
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
        // Writes `cur` directly, past the maximum check of `add`. Counters that the section lacks
        // keep the value from `startNew`, which is not 0 for some of them.
        for (const [id, value] of readRecords(section)) this.getVO(id as Counter)?.cur.setv(value);
    }

    get saveData(): string {
        return writeValues(this._list.values(), "cur");
    }

    dailyRefresh(): void {
        // This counter starts at 1, so the first refresh adds up to 2.
        this.addValue(Counter.DAYS_PLAYED);
        for (const mark of this._list.values()) if (mark.baseInfo.isDaily) mark.dailyRefresh();
    }

    getVO(id: Counter): MarkVO | null {
        const mark = this._list.get(id);
        if (!mark) console.log(`mark not find:${id}`);
        return mark ?? null;
    }

    /** The counter that must exist. */
    row(id: Counter): MarkVO {
        return must(this._list.get(id), "mark", id);
    }

    addValue(id: Counter, count = 1): void {
        this.getVO(id)?.add(count);
    }

    getValue(id: Counter): number {
        return this.getVO(id as Counter)?.cur.v ?? 0;
    }

    isFinish(id: Counter): boolean {
        return this.getVO(id)?.isFinish ?? false;
    }
}
