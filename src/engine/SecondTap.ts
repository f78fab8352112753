import { Container, EventBoundary, type PointData } from "pixi.js";
import { DOUBLE_TAP, TREMBLE } from "./Touch";

/** Largest distance between the two taps, in stage units. */
const SAME_PLACE = 40;
/** Milliseconds that a touch may wait for a busy phone; if it seems to be older, the device's clock was set back. */
const LATEST = 5000;

const switches = new WeakSet<Container>();

/** For what a second tap would turn back, such as a switch, or pay for again: a double tap counts once. */
export function tapOnce(node: Container): void {
    switches.add(node);
}

/**
 * Impatient players tap twice. If the first tap has brought something else under the finger, such as a new window or the next
 * entry of a list, the second tap was not meant for it and is ignored.
 */
export class SecondTap {
    private readonly boundary: EventBoundary;
    /** `time` is null until what the tap brought is drawn. */
    private last: { time: number | null; x: number; y: number; seen: readonly unknown[] } | null = null;
    private isDown = false;
    /** Where the latest touch began. */
    private start: PointData = { x: 0, y: 0 };

    constructor(stage: Container) {
        this.boundary = new EventBoundary(stage);
    }

    /** Called when the touch ends. What it brings can only be seen in the next frame, which may take long on slow phones. */
    release({ x, y }: PointData): void {
        const { last, isDown } = this;
        this.isDown = false;
        if (!last || !isDown) return;
        last.time = null;
        // a swipe is no tap: the next one begins in the same place, where the list has moved on
        if (Math.hypot(x - last.x, y - last.y) > SAME_PLACE) this.last = null;
    }

    /** Called for each frame with its time. */
    draw(time: number): void {
        if (this.last) this.last.time ??= time;
    }

    /** Called for each touch that begins, with its time; true if it has to be ignored. */
    isStray(time: number, { x, y }: PointData): boolean {
        const { last } = this;
        this.start = { x, y };
        const seen = this.look(x, y);
        const passed = time - (last?.time ?? time);
        if (last && passed < DOUBLE_TAP && passed > -LATEST && Math.hypot(x - last.x, y - last.y) < SAME_PLACE) {
            if (!isSame(seen, last.seen)) {
                if (!isSame(this.look(last.x, last.y), last.seen)) return true;
            } else if (seen.some(part => switches.has(part as Container))) return true;
        }
        this.last = { time, x, y, seen };
        this.isDown = true;
        return false;
    }

    /** Called while an ignored touch moves; true once it is no tap but a swipe over what follows the finger, such as a list. */
    isSwipe({ x, y }: PointData): boolean {
        const { start } = this;
        if (Math.hypot(x - start.x, y - start.y) < TREMBLE) return false;
        if (!this.look(start.x, start.y).some(follows)) return false;
        this.last = null;
        return true;
    }

    /** What a place shows: the node that takes touches there, those around it, and their data, as lists reuse their items. */
    private look(x: number, y: number): unknown[] {
        const seen: unknown[] = [];
        for (let node: Container | null = this.boundary.hitTest(x, y); node; node = node.parent)
            seen.push(node, (node as { data?: unknown }).data);
        return seen;
    }
}

const follows = (part: unknown): boolean => part instanceof Container && part.listenerCount("globalpointermove") > 0;

const isSame = (one: readonly unknown[], other: readonly unknown[]): boolean =>
    one.length === other.length && one.every((part, i) => part === other[i]);
