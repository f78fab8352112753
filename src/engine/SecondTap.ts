import { type Container, EventBoundary, type PointData } from "pixi.js";
import { DOUBLE_TAP } from "./Touch";

/** Largest distance between the two taps, in stage units. */
const SAME_PLACE = 40;

/**
 * Impatient players tap twice. If the first tap has brought another node under the finger, such as a new window or the next
 * row of a list, the second tap was not meant for it and is ignored.
 */
export class SecondTap {
    /** The present tap follows another in the same place: for switches, which it would only turn back. */
    static isRepeated = false;
    private readonly boundary: EventBoundary;
    private last: { time: number; x: number; y: number; hit: Container | null } | null = null;
    private isDown = false;

    constructor(stage: Container) {
        this.boundary = new EventBoundary(stage);
    }

    /** Called for each pointerup. What it brings can only be seen in the next frame, which may take long on slow phones. */
    release(): void {
        if (this.isDown) this.last!.time = Number.POSITIVE_INFINITY;
        this.isDown = false;
    }

    /** Called for each frame with its time. */
    draw(time: number): void {
        if (this.last?.time === Number.POSITIVE_INFINITY) this.last.time = time;
    }

    /** Called for each pointerdown with its time; true if it has to be ignored. */
    isStray(time: number, { x, y }: PointData): boolean {
        const { last } = this;
        const hit = this.boundary.hitTest(x, y);
        const isSecond = last !== null && time - last.time < DOUBLE_TAP && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
        if (isSecond && hit !== last.hit) return true;
        SecondTap.isRepeated = isSecond;
        this.last = { time, x, y, hit };
        this.isDown = true;
        return false;
    }
}
