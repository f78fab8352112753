import { Line } from "./Line";
import { RVOMath } from "./RVOMath";
import { Vector2D } from "./Vector2D";

const { RVO_EPSILON, det } = RVOMath;

/** The best velocity on one line, within the circle and left of all lines before it; null when there is none. */
function onLine(lines: readonly Line[], index: number, radius: number, wish: Vector2D, asDirection: boolean): Vector2D | null {
    const { point, direction } = lines[index];
    const along = point.multiply(direction);
    const room = along * along + radius * radius - point.absSq();
    if (room < 0) return null;
    let left = -along - Math.sqrt(room);
    let right = -along + Math.sqrt(room);
    for (const other of lines.slice(0, index)) {
        const denominator = det(direction, other.direction);
        const numerator = det(other.direction, point.minus(other.point));
        if (Math.abs(denominator) <= RVO_EPSILON) {
            if (numerator < 0) return null;
            continue;
        }
        if (denominator >= 0) right = Math.min(right, numerator / denominator);
        else left = Math.max(left, numerator / denominator);
        if (left > right) return null;
    }
    const place = asDirection
        ? wish.multiply(direction) > 0
            ? right
            : left
        : Math.min(Math.max(direction.multiply(wish.minus(point)), left), right);
    const best = point.plus(direction.scale(place));
    return Number.isNaN(best.x) || Number.isNaN(best.y) ? null : best;
}

/** The velocity nearest to the wish, or farthest in its direction; `failed` is the first line that cannot be kept. */
export function withinLines(
    lines: readonly Line[],
    radius: number,
    wish: Vector2D,
    asDirection: boolean,
): { velocity: Vector2D; failed: number } {
    let velocity = asDirection ? wish.scale(radius) : wish.absSq() > radius * radius ? wish.normalize().scale(radius) : wish;
    for (let i = 0; i < lines.length; i++) {
        if (lines[i].violation(velocity) <= 0) continue;
        const next = onLine(lines, i, radius, wish, asDirection);
        if (!next) return { velocity, failed: i };
        velocity = next;
    }
    return { velocity, failed: lines.length };
}

/** When not all lines can be kept: the walls hold, the other agents' lines are crossed as little as possible. */
export function leastViolation(lines: readonly Line[], walls: number, from: number, radius: number, start: Vector2D): Vector2D {
    let velocity = start;
    let distance = 0;
    for (let i = from; i < lines.length; i++) {
        const line = lines[i];
        if (line.violation(velocity) <= distance) continue;
        const equal = lines.slice(0, walls);
        for (const other of lines.slice(walls, i)) {
            const between = equalLine(line, other);
            if (between) equal.push(between);
        }
        const inward = new Vector2D(-line.direction.y, line.direction.x);
        const found = withinLines(equal, radius, inward, true);
        if (found.failed === equal.length) velocity = found.velocity;
        distance = line.violation(velocity);
    }
    return velocity;
}

/** Where both lines are crossed equally far; null for lines of the same direction. */
function equalLine(line: Line, other: Line): Line | null {
    const determinant = det(line.direction, other.direction);
    const direction = other.direction.minus(line.direction).normalize();
    if (Math.abs(determinant) > RVO_EPSILON) {
        const share = det(other.direction, line.point.minus(other.point)) / determinant;
        return new Line(line.point.plus(line.direction.scale(share)), direction);
    }
    if (line.direction.multiply(other.direction) > 0) return null;
    return new Line(line.point.plus(other.point).scale(0.5), direction);
}
