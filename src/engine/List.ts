/*
 * Shows the entries of a collection with a pool of reusable items. A change of the collection, the
 * size or the visible window leads to `build`, which puts away items outside the window, takes
 * items for the entries inside it and positions them. `fill` is the one place where an item
 * receives its entry, and taps travel back from the item through its current index. The size of
 * the first entry stands for all, unless the layout is uneven.
 */
import type { Container } from "pixi.js";
import { Box } from "./Box";
import { Collection } from "./Collection";
import { settle } from "./Place";
import { Scroller, type Windowed } from "./Scroller";
import { tapOnce } from "./SecondTap";

/** Draws one entry; it is reused for other entries. */
export interface ListItem<T> extends Container {
    /**
     * Assigned again whenever the item is reused or its entry is redrawn, so nothing from the
     * previous entry may remain. `itemIndex` is set before it and `selected` after it.
     */
    data: T;
    selected: boolean;
    itemIndex?: number;
}

export interface ListLayout {
    /** "tile" fills rows, as many columns as given or as fit. */
    kind: "vertical" | "horizontal" | "tile";
    gap?: number;
    /** Between the rows of tiles; `gap` unless given. */
    rowGap?: number;
    columns?: number;
    /** Entries have heights (or widths) of their own; all are built then. */
    uneven?: boolean;
}

interface Tap<T> {
    item: T;
    itemIndex: number;
    itemRenderer: ListItem<T>;
}

/** A list whose entries are drawn by items of one class; only the visible ones exist. Emits "itemTap" and "change" (of the selection). */
export class List<T> extends Box implements Windowed {
    /**
     * Assigning a layout redraws nothing by itself; the next build reads it.
     */
    layout: ListLayout;
    private several = false;
    private readonly items = new Map<number, ListItem<T>>();
    private readonly spare: ListItem<T>[] = [];
    private _collection = new Collection<T>();
    /**
     * Holds indices, not entries: after an insertion or removal the same index can stand for
     * another entry.
     */
    private selection: number[] = [];
    /**
     * Infinite until `showWindow` is called, so a list that no one scrolls draws all its entries.
     */
    private view = { x: 0, y: 0, width: Number.POSITIVE_INFINITY, height: Number.POSITIVE_INFINITY };
    /**
     * Measured once from the first entry and then kept, even when the collection is replaced.
     */
    private cell: { w: number; h: number } | null = null;

    constructor(
        public itemRenderer: new () => ListItem<T>,
        layout: ListLayout = { kind: "vertical" },
    ) {
        super();
        this.layout = layout;
        this.listen(true);
    }

    get dataProvider(): Collection<T> {
        return this._collection;
    }
    set dataProvider(collection: Collection<T>) {
        // The old collection must be released before the field changes, as `listen` acts on the
        // current one.
        this.listen(false);
        this._collection = collection;
        this.listen(true);
        this.redraw();
    }

    /** Each tap on an entry chooses it or gives it up again. */
    chooseSeveral(): void {
        this.several = true;
        tapOnce(this);
    }

    get selectedIndex(): number {
        return this.selection[0] ?? -1;
    }
    set selectedIndex(index: number) {
        this.selectedIndices = index < 0 ? [] : [index];
    }
    get selectedIndices(): number[] {
        return this.selection;
    }
    set selectedIndices(indices: number[]) {
        // Emits nothing: "change" comes from taps alone, so code that sets the selection gets no
        // event back.
        this.selection = indices;
        for (const [index, item] of this.items) item.selected = indices.includes(index);
    }
    get selectedItem(): T | null {
        return this._collection.source[this.selectedIndex] ?? null;
    }
    set selectedItem(item: T | null) {
        this.selectedIndex = item === null ? -1 : this._collection.getItemIndex(item);
    }
    get selectedItems(): T[] {
        return this.selection.map(index => this._collection.source[index]);
    }

    /** The item that shows an entry, if it is visible. */
    getItem(index: number): ListItem<T> | null {
        return this.items.get(index) ?? null;
    }

    /** Redraws every entry and keeps the scroll position, if possible. */
    redraw(): void {
        const { length } = this._collection;
        this.selection = this.selection.filter(index => index < length);
        // Surplus items go first, as the loop below would otherwise fill them with undefined. That
        // loop is needed because `build` leaves items that are already shown as they are.
        for (const index of [...this.items.keys()]) if (index >= length) this.put(index);
        for (const [index, item] of this.items) this.fill(item, index);
        this.build();
        if (this.parent instanceof Scroller) this.parent.clamp();
    }

    showWindow(x: number, y: number, width: number, height: number): void {
        this.view = { x, y, width, height };
        this.build();
    }

    protected override resized(): void {
        this.build();
    }

    protected override natural(axis: "x" | "y"): number {
        const { length } = this._collection;
        if (!length || !this.cell) return 0;
        if (this.layout.uneven) return super.natural(axis);
        const { columns, stepX, stepY } = this.grid();
        // There is one gap fewer than there are rows: 7 tiles in 3 columns make 3 rows, so with a
        // height of 50 and a row gap of 10 the list is 60 * 2 + 50 = 170 high. A horizontal list
        // has infinite columns, which gives 0 rows, hence the minimum of 1.
        const [step, count, size] =
            axis === "x" ? [stepX, Math.min(columns, length), this.cell.w] : [stepY, Math.max(1, Math.ceil(length / columns)), this.cell.h];
        return step * (count - 1) + size;
    }

    private grid(): { columns: number; stepX: number; stepY: number } {
        const { kind, gap = 0, rowGap = gap, columns } = this.layout;
        const { w, h } = this.cell ?? { w: 1, h: 1 };
        const room = this.fixedWidth ?? this.view.width;
        // The last column needs no gap, so one is added to the room: with 320 of room, tiles of
        // 100 and a gap of 10, 330.5 / 110 gives 3 columns. The extra 0.5 forgives rounding in the
        // sizes.
        const fitting = Number.isFinite(room) ? Math.max(1, Math.floor((room + gap + 0.5) / (w + gap))) : 1;
        return {
            columns: kind === "vertical" ? 1 : kind === "horizontal" ? Number.POSITIVE_INFINITY : (columns ?? fitting),
            stepX: w + gap,
            stepY: h + (kind === "tile" ? rowGap : gap),
        };
    }

    private build(): void {
        const { length } = this._collection;
        if (length && !this.cell) {
            // The grid needs a cell size, so the first entry is built even if it is out of view;
            // the loop below then puts it away.
            const first = this.take(0);
            this.cell = { w: first.width, h: first.height };
        }
        const { columns, stepX, stepY } = this.grid();
        const { x, y, width, height } = this.view;
        const { uneven } = this.layout;
        const seen = (index: number): boolean => {
            if (uneven) return true;
            const left = columns === Number.POSITIVE_INFINITY ? index * stepX : (index % columns) * stepX;
            const top = columns === Number.POSITIVE_INFINITY ? 0 : Math.floor(index / columns) * stepY;
            // Entries that merely touch the edge do not count. In a vertical list with steps of
            // 50, a window from 100 to 300 shows the indices 2 to 5.
            return left < x + width && left + stepX > x && top < y + height && top + stepY > y;
        };
        // Done before any item is taken, so that items that leave the window serve the entries
        // that enter it.
        for (const index of [...this.items.keys()]) if (!seen(index)) this.put(index);
        let end = 0;
        for (let index = 0; index < length; index++) {
            if (!seen(index)) continue;
            const item = this.take(index);
            if (uneven) {
                const across = this.layout.kind === "horizontal";
                item.position.set(across ? end : 0, across ? 0 : end);
                end += (across ? item.width : item.height) + (this.layout.gap ?? 0);
            } else if (columns === Number.POSITIVE_INFINITY) item.position.set(index * stepX, 0);
            else item.position.set((index % columns) * stepX, Math.floor(index / columns) * stepY);
        }
        settle(this);
    }

    private take(index: number): ListItem<T> {
        let item = this.items.get(index);
        if (item) return item;
        item = this.spare.pop();
        if (!item) {
            item = new this.itemRenderer();
            const made = item;
            made.eventMode = "static";
            // Attached once, when the item is made. The handler reads the item's index at the time
            // of the tap, so it stays right after reuse.
            made.on("pointertap", () => this.tap(made));
            this.addChild(made);
        }
        item.visible = true;
        this.items.set(index, item);
        this.fill(item, index);
        return item;
    }

    /** Hides an item that was scrolled out, to be reused. */
    private put(index: number): void {
        const item = this.items.get(index);
        if (!item) return;
        item.visible = false;
        this.items.delete(index);
        this.spare.push(item);
    }

    private fill(item: ListItem<T>, index: number): void {
        item.itemIndex = index;
        item.data = this._collection.source[index];
        item.selected = this.selection.includes(index);
    }

    private tap(itemRenderer: ListItem<T>): void {
        const itemIndex = itemRenderer.itemIndex ?? -1;
        // Read before the selection changes, as it decides below whether a single choice is new.
        // Tapping the chosen entry again then emits only "itemTap". Listeners of both events
        // already see the new selection.
        const chosen = this.selection.includes(itemIndex);
        const event: Tap<T> = { item: itemRenderer.data, itemIndex, itemRenderer };
        if (this.several)
            this.selectedIndices = chosen ? this.selection.filter(index => index !== itemIndex) : [...this.selection, itemIndex];
        else this.selectedIndex = itemIndex;
        if (!chosen || this.several) this.emit("change" as never, event as never);
        this.emit("itemTap" as never, event as never);
    }

    private listen(on: boolean): void {
        // The same function and context are passed both times, as `off` finds a listener by them.
        this._collection[on ? "on" : "off"]("change", this.redraw, this);
        this._collection[on ? "on" : "off"]("update", this.update, this);
    }

    private update(data: T): void {
        // Compares by identity, so an entry that occurs twice is redrawn in both places. Entries
        // out of view are skipped, as they are filled when they appear.
        for (const [index, item] of this.items) if (this._collection.source[index] === data) this.fill(item, index);
    }

    override destroy(): void {
        // The collection may outlive the list and would go on calling it.
        this.listen(false);
        super.destroy();
    }
}
