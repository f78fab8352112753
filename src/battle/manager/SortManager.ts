/*
 * Gives the children of the battle layer a zIndex that follows their y, so that a larger y is
 * drawn in front. The timer calls the sort at intervals, not in every frame, and runs only while
 * `update` is called. It covers every child of the layer, units or not.
 */
import type { Container } from "pixi.js";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { once, single } from "../../engine/single";
import { BattleManager } from "../BattleManager";

/** Lets those who stand lower on the field stand in front. */
export class SortManager {
    static get instance(): SortManager {
        return single(SortManager);
    }

    private readonly list: Container[] = [];
    private readonly timer = new LoopTimer();
    private parent: Container | null = null;

    constructor() {
        once(SortManager);
    }

    initilize(): void {
        this.parent = BattleManager.instance.layer.obj;
        this.timer.start(0.1, this.sort, this);
    }

    update(): void {
        this.timer.update();
    }

    clean(): void {
        this.list.length = 0;
        this.parent = null;
        this.timer.stop();
    }

    /** Insertion sort, as the order hardly changes between two calls. */
    private sort(): void {
        const { list, parent } = this;
        if (!parent) return;
        // Puts the children in the order of the last zIndex values, so the loop below starts from
        // a nearly sorted row.
        parent.sortChildren();
        const { children } = parent;
        list.length = children.length;
        for (let i = 0; i < children.length; i++) {
            const child = children[i];
            let place = i;
            // Larger y values move up one place until the child fits: 30, 10, 20 becomes 10, 20,
            // 30. Equal values are not moved, so units at the same height do not flicker past each
            // other.
            for (; place > 0 && list[place - 1].y > child.y; place--) list[place] = list[place - 1];
            list[place] = child;
        }
        for (let i = 0; i < list.length; i++) list[i].zIndex = i;
    }
}
