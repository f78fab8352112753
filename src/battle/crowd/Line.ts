import { RVOMath } from "./RVOMath";
import type { Vector2D } from "./Vector2D";

/** The edge of a half-plane of velocities; those to its left are allowed. */
export class Line {
    constructor(
        readonly point: Vector2D,
        readonly direction: Vector2D,
    ) {}

    /** How far the velocity lies on the forbidden side; below 0 it is allowed. */
    violation(velocity: Vector2D): number {
        return RVOMath.det(this.direction, this.point.minus(velocity));
    }
}
