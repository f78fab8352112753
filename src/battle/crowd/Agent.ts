/*
 * Holds the motion of one agent and works out its next velocity in three steps, which
 * Simulator.run calls in order. computeNeighbors fills the neighbour lists through the k-d tree,
 * computeNewVelocity turns them into half-planes and picks the allowed velocity nearest to
 * prefVelocity, and update applies it. orcaLines is refilled each time, and obstacleLine reads it
 * while it grows.
 */
import { agentLine } from "./agentLine";
import { KeyValuePair } from "./KeyValuePair";
import type { Line } from "./Line";
import { leastViolation, withinLines } from "./linearPrograms";
import type { Obstacle } from "./Obstacle";
import { obstacleLine } from "./obstacleLine";
import { RVOMath } from "./RVOMath";
import type { Simulator } from "./Simulator";
import { Vector2D } from "./Vector2D";

/** A disc that makes its way through the crowd. */
export class Agent {
    position = Vector2D.ZERO;
    velocity = Vector2D.ZERO;
    prefVelocity = Vector2D.ZERO;
    goal = Vector2D.ZERO;
    radius = 10;
    maxSpeed = 10;
    neighborDist = 60;
    maxNeighbors = 10;
    /** How far ahead it avoids other agents, and walls. */
    timeHorizon = 100;
    timeHorizonObst = 1;
    /** The nearest first. */
    readonly agentNeighbors: KeyValuePair<Agent>[] = [];
    readonly obstaclNeighbors: KeyValuePair<Obstacle>[] = [];
    readonly orcaLines: Line[] = [];
    /** To leave the crowd. */
    kill = false;
    /** Wants to stand still. */
    freeze = false;
    private newVelocity = Vector2D.ZERO;

    constructor(readonly simulator: Simulator) {}

    computeNeighbors(): void {
        const { kdTree } = this.simulator;
        this.obstaclNeighbors.length = 0;
        // The squared reach for walls: with the defaults (1 * 10 + 10)² = 400, so walls nearer
        // than 20 count.
        kdTree.computeObstacleNeighbors(this, RVOMath.sqr(this.timeHorizonObst * this.maxSpeed + this.radius));
        this.agentNeighbors.length = 0;
        if (this.maxNeighbors > 0) kdTree.computeAgentNeighbors(this, RVOMath.sqr(this.neighborDist));
    }

    computeNewVelocity(): void {
        const { orcaLines: lines, maxSpeed } = this;
        lines.length = 0;
        for (const { value } of this.obstaclNeighbors) {
            // Each line is pushed before the next wall is looked at, because obstacleLine skips
            // walls that earlier lines already cover. The list is sorted, so nearer walls get
            // their lines first.
            const line = obstacleLine(this, value);
            if (line) lines.push(line);
        }
        const walls = lines.length;
        for (const { value } of this.agentNeighbors) lines.push(agentLine(this, value));
        const { velocity, failed } = withinLines(lines, maxSpeed, this.prefVelocity, false);
        // The wall lines must come first in the list: leastViolation keeps the first ones, as many
        // as walls says, and relaxes only those after them.
        this.newVelocity = failed < lines.length ? leastViolation(lines, walls, failed, maxSpeed, velocity) : velocity;
    }

    update(): void {
        this.velocity = this.newVelocity;
        this.position = this.position.plus(this.velocity.scale(this.simulator.timeStep));
    }

    /** Gives back the range in which others are still of interest. */
    insertAgentNeighbor(agent: Agent, rangeSq: number): number {
        if (agent === this) return rangeSq;
        const distance = this.position.minus(agent.position).absSq();
        if (distance >= rangeSq) return rangeSq;
        const { agentNeighbors: list, maxNeighbors } = this;
        // A full list loses its farthest entry to make room. With maxNeighbors 2 and keys 100 and
        // 400, an agent at squared distance 225 replaces the 400, and the range given back shrinks
        // to 225.
        if (list.length === maxNeighbors) list.pop();
        insert(list, new KeyValuePair(distance, agent));
        return list.length === maxNeighbors ? list[maxNeighbors - 1].key : rangeSq;
    }

    insertObstacleNeighbor(obstacle: Obstacle, rangeSq: number): void {
        const distance = RVOMath.distSqPointLineSegment(obstacle.point, obstacle.next.point, this.position);
        if (distance < rangeSq) insert(this.obstaclNeighbors, new KeyValuePair(distance, obstacle));
    }
}

function insert<T>(list: KeyValuePair<T>[], pair: KeyValuePair<T>): void {
    let place = list.length;
    for (; place > 0 && pair.key < list[place - 1].key; place--) list[place] = list[place - 1];
    list[place] = pair;
}
