/*
 * Turns a neighbour's position and velocity into one Line for Agent.computeNewVelocity. It finds
 * the smallest change of relative velocity that reaches the edge of the colliding velocities,
 * which form a cone with a rounded tip, and halfway gives this agent half of it.
 */
import type { Agent } from "./Agent";
import { Line } from "./Line";
import { RVOMath } from "./RVOMath";
import { Vector2D } from "./Vector2D";

const { det, sqr } = RVOMath;

/** The half-plane of velocities by which an agent does its half of avoiding another. */
export function agentLine(agent: Agent, other: Agent): Line {
    const way = other.position.minus(agent.position);
    const speed = agent.velocity.minus(other.velocity);
    const distance = way.absSq();
    const radius = agent.radius + other.radius;
    const overlaps = distance <= sqr(radius);
    // Agents that already overlap should part within one time step; others look ahead over
    // timeHorizon.
    const inverse = 1 / (overlaps ? agent.simulator.timeStep : agent.timeHorizon);
    const offset = speed.minus(way.scale(inverse));
    const back = offset.multiply(way);
    if (overlaps || (back < 0 && sqr(back) > sqr(radius) * offset.absSq())) {
        const length = offset.abs();
        const out = offset.scale(1 / length);
        // The rounded tip is nearest. With way (100, 0), radius 20, horizon 100 and speed (0.5,
        // 0), offset is (-0.5, 0) and the change (0.3, 0), of which half is taken.
        return halfway(agent, out.scale(radius * inverse - length), new Vector2D(out.y, -out.x));
    }
    const leg = Math.sqrt(distance - sqr(radius));
    const direction =
        det(way, offset) > 0
            ? new Vector2D(way.x * leg - way.y * radius, way.x * radius + way.y * leg).scale(1 / distance)
            : new Vector2D(way.x * leg + way.y * radius, -way.x * radius + way.y * leg).scale(-1 / distance);
    return halfway(agent, direction.scale(speed.multiply(direction)).minus(speed), direction);
}

const halfway = (agent: Agent, change: Vector2D, direction: Vector2D): Line => new Line(agent.velocity.plus(change.scale(0.5)), direction);
