import type { Collection } from "../../engine/Collection";
import { List, type ListItem, type ListLayout } from "../../engine/List";
import { Scroller } from "../../engine/Scroller";
import { LoopTimer } from "../timer/LoopTimer";

/** A list in its window; the first time it may fill item by item. */
export class ListScroller<T = unknown> extends Scroller {
    list!: List<T>;
    private timer: LoopTimer | null = null;
    private filled = false;

    setPosition(x: number, y: number, width: number, height: number): void {
        this.position.set(x, y);
        this.resize(width, height);
    }

    setRender(itemRenderer: new () => ListItem<T>, layout?: ListLayout): void {
        this.list = new List(itemRenderer, layout);
        this.viewport = this.list;
        this.scrollPolicyH = layout?.kind === "horizontal" ? "auto" : "off";
    }

    get collection(): Collection<T> {
        return this.list.dataProvider;
    }

    get dataList(): T[] {
        return this.collection.source;
    }
    set dataList(list: T[]) {
        this.collection.source = list;
        this.list.selectedIndex = -1;
    }

    removeData(item: T): void {
        const index = this.collection.getItemIndex(item);
        if (index >= 0) this.collection.removeItemAt(index);
    }

    /** Redraws the items where they are. */
    refresh(keepSelection = false): void {
        this.collection.refresh();
        if (!keepSelection) this.list.selectedIndex = -1;
    }

    /** Back to the start of the list. */
    reset(): void {
        this.stopAnimation();
        this.scrollH = this.scrollV = 0;
    }

    showListDelay(list: T[]): void {
        this.timer?.stop();
        if (this.filled || !list.length) {
            this.dataList = list;
            return;
        }
        this.filled = true;
        this.dataList = [list[0]];
        let next = 1;
        const { collection } = this;
        this.timer ??= new LoopTimer(2);
        this.timer.start(0.01, () => {
            if (next < list.length) collection.addItem(list[next++]);
            else this.timer?.stop();
        });
    }

    override onLeave(): void {
        super.onLeave();
        this.timer?.destroy();
        this.timer = null;
    }
}
