/*
 * Wraps an array, kept by reference, and tells listeners when it changes. The methods alter that
 * array in place and then emit "change", while "update" names a single entry. Code that edits the
 * array behind `source` directly has to call `refresh` itself, or listeners keep showing the old
 * entries.
 */
import { EventEmitter } from "pixi.js";

/** The entries of a list. Changes made with its methods update the list. */
export class Collection<T> extends EventEmitter<{ change: []; update: [item: T] }> {
    private _source: T[];

    constructor(source: T[] = []) {
        super();
        this._source = source;
    }

    get source(): T[] {
        return this._source;
    }
    set source(source: T[]) {
        this._source = source;
        this.refresh();
    }
    get length(): number {
        return this._source.length;
    }

    getItemIndex(item: T): number {
        return this._source.indexOf(item);
    }
    addItem(item: T): void {
        this._source.push(item);
        this.refresh();
    }
    removeItemAt(index: number): void {
        // A negative index counts from the end, so -1 removes the last entry.
        this._source.splice(index, 1);
        this.refresh();
    }
    removeAll(): void {
        this._source.length = 0;
        this.refresh();
    }
    /** Redraws one entry. */
    itemUpdated(item: T): void {
        this.emit("update", item);
    }
    /** Redraws all entries. */
    refresh(): void {
        this.emit("change");
    }
}
