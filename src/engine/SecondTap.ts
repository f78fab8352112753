import { type Container, EventBoundary, type PointData } from "pixi.js";
import { DOUBLE_TAP } from "./Touch";

/** Units of the stage from one tap to the other. */
const SAME_PLACE = 40;

/**
 * Impatient players tap twice. Where the first tap has brought something else under the finger, a new window or the next
 * row of a list, the second one did not mean that.
 */
export class SecondTap {
    private readonly boundary: EventBoundary;
    private last: { time: number; x: number; y: number; hit: Container | null } | null = null;

    constructor(stage: Container) {
        this.boundary = new EventBoundary(stage);
    }

    /** Of a finger that comes down, with the moment at which it did. */
    isStray(time: number, { x, y }: PointData): boolean {
        const { last } = this;
        const hit = this.boundary.hitTest(x, y);
        const isSecond = last !== null && time - last.time < DOUBLE_TAP && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
        if (isSecond && hit !== last.hit) return true;
        this.last = { time, x, y, hit };
        return false;
    }
}
