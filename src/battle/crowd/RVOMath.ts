/*
 * Plain vector arithmetic shared by the crowd code. Other files take functions off the class by
 * destructuring, so these must not rely on this.
 */
import type { Vector2D } from "./Vector2D";

/** Geometry of the crowd. */
export class RVOMath {
    static readonly RVO_EPSILON = 0.01;

    static absSq(vector: Vector2D): number {
        return vector.absSq();
    }

    static abs(vector: Vector2D): number {
        return vector.abs();
    }

    static normalize(vector: Vector2D): Vector2D {
        return vector.normalize();
    }

    static sqr(value: number): number {
        return value * value;
    }

    static det(a: Vector2D, b: Vector2D): number {
        return a.x * b.y - a.y * b.x;
    }

    /** Above 0 when the point lies to the left of the line from a to b. */
    static leftOf(a: Vector2D, b: Vector2D, point: Vector2D): number {
        // The result is the distance times the length of the line: a (0, 0), b (10, 0) and point
        // (5, 3) give 30, not 3.
        return RVOMath.det(a.minus(point), b.minus(a));
    }

    static distSqPointLineSegment(start: Vector2D, end: Vector2D, point: Vector2D): number {
        const way = end.minus(start);
        // Where the foot of the perpendicular falls, 0 at start and 1 at end. The two must differ,
        // or this is 0 / 0.
        const share = point.minus(start).multiply(way) / way.absSq();
        if (share < 0) return point.minus(start).absSq();
        if (share > 1) return point.minus(end).absSq();
        return point.minus(start.plus(way.scale(share))).absSq();
    }
}
