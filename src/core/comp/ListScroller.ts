import type { Collection } from "../../engine/Collection";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { List, type ListItem, type ListLayout } from "../../engine/List";
import { Scroller } from "../../engine/Scroller";
import { DOUBLE_TAP } from "../../engine/Touch";
import { later, Tween } from "../../engine/Tween";
import { LoopTimer } from "../timer/LoopTimer";

/** Pixels of hidden content from which on the arrow at that end shows. */
const HIDDEN = 20;
const ARROW = 30;

/** A list that scrolls; at first it may fill item by item. Arrows at the ends of a horizontal list scroll it on. */
export class ListScroller<T = unknown> extends Scroller {
    list!: List<T>;
    private timer: LoopTimer | null = null;
    private filled = false;
    private arrows: readonly Image[] = [];

    setPosition(x: number, y: number, width: number, height: number): void {
        this.position.set(x, y);
        this.resize(width, height);
    }

    setRender(itemRenderer: new () => ListItem<T>, layout?: ListLayout): void {
        this.list = new List(itemRenderer, layout);
        this.viewport = this.list;
        this.scrollPolicyH = layout?.kind === "horizontal" ? "auto" : "off";
        if (layout?.kind === "horizontal" && !this.arrows.length) {
            this.arrows = [-1, 1].map(direction => this.addArrow(direction));
            this.on("change" as never, this.showArrows, this);
        }
    }

    private addArrow(direction: number): Image {
        const arrow = new Image(direction < 0 ? "BTN_PREV_png" : "BTN_NEXT_png");
        arrow.width = arrow.height = ARROW;
        arrow.eventMode = "static";
        arrow.visible = false;
        arrow.on("pointertap", () => {
            const to = Math.max(0, Math.min(this.scrollH + 0.8 * direction * this.width, this.maxH));
            Tween.get<Scroller>(this).to({ scrollH: to }, 250, Ease.quadOut);
        });
        return this.addChild(arrow);
    }

    private showArrows(): void {
        const [back, on] = this.arrows;
        back.visible = this.scrollH > HIDDEN;
        on.visible = this.scrollH < this.maxH - HIDDEN;
        back.y = on.y = (this.height - on.height) / 2;
        on.x = this.width - on.width;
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

    /** Ignores touches for a moment, as the second tap of a double tap would hit the item that moved into this place. */
    removeData(item: T): void {
        const index = this.collection.getItemIndex(item);
        if (index < 0) return;
        this.collection.removeItemAt(index);
        const { list } = this;
        list.interactiveChildren = false;
        later(DOUBLE_TAP, () => {
            list.interactiveChildren = true;
        });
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
