/*
 * Turns one wall into a Line that bounds the agent's velocity, or null if another line covers it.
 * Walls already covered are dropped first, then an agent touching the wall or a corner gets a line
 * through zero velocity. Otherwise the velocities that hit the wall within timeHorizonObst form a
 * cone with a cut-off tip, and the part of its edge nearest to the current velocity gives the
 * line.
 */
import type { Agent } from "./Agent";
import { Line } from "./Line";
import type { Obstacle } from "./Obstacle";
import { RVOMath } from "./RVOMath";
import { Vector2D } from "./Vector2D";

const { RVO_EPSILON, det, sqr } = RVOMath;

/** The two edges of the cone of velocities that lead to a disc around the point, as directions. */
function legsOf(way: Vector2D, radius: number): { left: Vector2D; right: Vector2D } {
    // This is the squared length. The point must lie outside the radius, or the root below is NaN.
    // Way (5, 0) with radius 3 gives leg 4 and a left edge of (0.8, 0.6).
    const length = way.absSq();
    const leg = Math.sqrt(length - sqr(radius));
    return {
        left: new Vector2D(way.x * leg - way.y * radius, way.x * radius + way.y * leg).scale(1 / length),
        right: new Vector2D(way.x * leg + way.y * radius, -way.x * radius + way.y * leg).scale(1 / length),
    };
}

const turnLeft = ({ x, y }: Vector2D): Vector2D => new Vector2D(-y, x);

/** The half-plane of velocities that keep an agent off a wall; null when other lines see to it. */
export function obstacleLine(agent: Agent, wall: Obstacle): Line | null {
    const { position, velocity, radius, timeHorizonObst } = agent;
    const inverse = 1 / timeHorizonObst;
    const toStart = wall.point.minus(position);
    const toEnd = wall.next.point.minus(position);
    const size = inverse * radius;
    // True when both ends of the wall, scaled to velocities, lie at least size deep on the line's
    // forbidden side, within the tolerance.
    const covers = ({ point, direction }: Line): boolean =>
        [toStart, toEnd].every(way => det(way.scale(inverse).minus(point), direction) - size >= -RVO_EPSILON);
    if (agent.orcaLines.some(covers)) return null;

    const along = wall.next.point.minus(wall.point);
    // Where the agent stands along the wall, 0 at its start and 1 at its end. For a wall from (0,
    // 0) to (10, 0) and an agent at (4, -3) it is 0.4.
    const share = -toStart.multiply(along) / along.absSq();
    const touches = toStart.plus(along.scale(share)).absSq() <= sqr(radius);
    if (share < 0 && toStart.absSq() <= sqr(radius)) return wall.isConvex ? new Line(Vector2D.ZERO, turnLeft(toStart).normalize()) : null;
    if (share > 1 && toEnd.absSq() <= sqr(radius)) {
        // The determinant tells the agent's side of the next wall. At 0 or above KdTree does not
        // list that wall, so the shared corner is handled here.
        const ours = wall.next.isConvex && det(toEnd, wall.next.unitDir) >= 0;
        return ours ? new Line(Vector2D.ZERO, turnLeft(toEnd).normalize()) : null;
    }
    // Allows only velocities along the wall or away from it: for a wall towards +x the line runs
    // towards -x, with -y on its left.
    if (share >= 0 && share <= 1 && touches) return new Line(Vector2D.ZERO, wall.unitDir.scale(-1));

    // For an agent beyond the end of the wall only the nearer corner counts.
    const start = share > 1 && touches ? wall.next : wall;
    const end = share < 0 && touches ? wall : wall.next;
    const corner = start === end;
    if (corner && !start.isConvex) return null;
    const toFirst = start.point.minus(position);
    const toLast = end.point.minus(position);
    let left = start.isConvex ? legsOf(toFirst, radius).left : start.unitDir.scale(-1);
    let right = end.isConvex ? legsOf(toLast, radius).right : start.unitDir;

    // An edge of the cone that points into the neighbouring wall is left to that wall's own line.
    const before = start.previous.unitDir.scale(-1);
    const leftForeign = start.isConvex && det(left, before) >= 0;
    const rightForeign = end.isConvex && det(right, end.unitDir) <= 0;
    if (leftForeign) left = before;
    if (rightForeign) right = end.unitDir;

    const leftEnd = toFirst.scale(inverse);
    const rightEnd = toLast.scale(inverse);
    const cut = rightEnd.minus(leftEnd);
    // The velocity's place along the cut-off, 0 at the left end and 1 at the right. For a single
    // corner the cut has no length, so a fixed value avoids 0 / 0.
    const onCut = corner ? 0.5 : velocity.minus(leftEnd).multiply(cut) / cut.absSq();
    const onLeft = velocity.minus(leftEnd).multiply(left);
    const onRight = velocity.minus(rightEnd).multiply(right);
    const round = (centre: Vector2D): Line => {
        const out = velocity.minus(centre).normalize();
        return new Line(centre.plus(out.scale(size)), new Vector2D(out.y, -out.x));
    };
    if ((onCut < 0 && onLeft < 0) || (corner && onLeft < 0 && onRight < 0)) return round(leftEnd);
    if (onCut > 1 && onRight < 0) return round(rightEnd);

    // Edges that the velocity does not project onto count as infinitely far. After the two returns
    // above, at least one distance is finite.
    const away = (valid: boolean, foot: Vector2D): number => (valid ? velocity.minus(foot).absSq() : Number.POSITIVE_INFINITY);
    const fromCut = away(onCut >= 0 && onCut <= 1 && !corner, leftEnd.plus(cut.scale(onCut)));
    const fromLeft = away(onLeft >= 0, leftEnd.plus(left.scale(onLeft)));
    const fromRight = away(onRight >= 0, rightEnd.plus(right.scale(onRight)));
    // Shifts the edge outwards by the agent's scaled radius, towards the allowed left side.
    const beside = (point: Vector2D, direction: Vector2D): Line => new Line(point.plus(turnLeft(direction).scale(size)), direction);
    if (fromCut <= fromLeft && fromCut <= fromRight) return beside(leftEnd, start.unitDir.scale(-1));
    if (fromLeft <= fromRight) return leftForeign ? null : beside(leftEnd, left);
    // The right edge is reversed so that the outside of the cone lies to the left of the line.
    return rightForeign ? null : beside(rightEnd, right.scale(-1));
}
