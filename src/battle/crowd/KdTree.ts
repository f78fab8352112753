/*
 * Keeps two trees for the crowd: one over the agents, split by position, and one over the walls,
 * split by the lines the walls lie on. The agent tree is rebuilt on each Simulator.run before
 * agents query it, the wall tree only when buildObstacleTree is called. Queries walk a tree from
 * the nearer side and hand what they find to the agent's insert methods, which keep the sorted
 * lists. Building changes shared data: it reorders the simulator's agents and may add cut walls to
 * its obstacles.
 */
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { Agent } from "./Agent";
import { AgentTreeNode } from "./AgentTreeNode";
import { FloatPair } from "./FloatPair";
import { Obstacle } from "./Obstacle";
import { ObstacleTreeNode } from "./ObstacleTreeNode";
import { RVOMath } from "./RVOMath";
import type { Simulator } from "./Simulator";
import type { Vector2D } from "./Vector2D";

const { RVO_EPSILON, det, leftOf, sqr } = RVOMath;

/** Finds the neighbours of an agent. */
export class KdTree {
    /**
     * Up to this many agents stay in one leaf and are compared one by one.
     */
    static readonly MAXLEAF_SIZE = 300;

    agentTree: AgentTreeNode[] = [];
    obstacleTree: ObstacleTreeNode | null = null;

    /** The agents are the simulator's own list. */
    constructor(
        private readonly simulator: Simulator,
        readonly agents: Agent[],
    ) {}

    /** `grown`: agents joined since the last time. */
    buildAgentTree(grown: boolean): void {
        // A tree over n agents needs at most 2n - 1 nodes. When agents only leave, the old array
        // is still long enough, and its nodes are filled anew from index 0.
        if (grown) this.agentTree = Array.from({ length: 2 * this.agents.length }, () => new AgentTreeNode());
        if (this.agents.length) this.buildAgentNode(0, this.agents.length, 0);
    }

    private buildAgentNode(begin: number, end: number, index: number): void {
        const { agents } = this;
        const node = this.agentTree[index];
        node.begin = begin;
        node.end = end;
        node.minX = node.minY = Number.POSITIVE_INFINITY;
        node.maxX = node.maxY = Number.NEGATIVE_INFINITY;
        for (let i = begin; i < end; i++) {
            const { x, y } = agents[i].position;
            node.minX = Math.min(node.minX, x);
            node.maxX = Math.max(node.maxX, x);
            node.minY = Math.min(node.minY, y);
            node.maxY = Math.max(node.maxY, y);
        }
        if (end - begin <= KdTree.MAXLEAF_SIZE) return;
        const axis = node.maxX - node.minX > node.maxY - node.minY ? "x" : "y";
        const middle = axis === "x" ? (node.minX + node.maxX) / 2 : (node.minY + node.maxY) / 2;
        let split = begin;
        // Gathers the agents below the middle at the front of the range. This works on the
        // simulator's own list, so an agent's index there does not last.
        for (let i = begin; i < end; i++) if (agents[i].position[axis] < middle) ArrayUtils.switchParam(i, split++, agents);
        // Agents that all share one position leave nothing below the middle. Moving one over keeps
        // both halves non-empty, so the recursion ends.
        if (split === begin) split++;
        node.left = index + 1;
        // The left half fills at most 2 * (split - begin) - 1 nodes, and the right one starts just
        // after them. At index 0 with 150 agents on the left, they may take nodes 1 to 299, and
        // the right half starts at 300.
        node.right = index + 2 * (split - begin);
        this.buildAgentNode(begin, split, node.left);
        this.buildAgentNode(split, end, node.right);
    }

    computeAgentNeighbors(agent: Agent, rangeSq: number): void {
        if (this.agents.length) this.queryAgents(agent, rangeSq, this.agentTree[0]);
    }

    /** Returns the squared range still to search: once the neighbour list is full, only nearer agents matter. */
    private queryAgents(agent: Agent, rangeSq: number, node: AgentTreeNode): number {
        let range = rangeSq;
        if (node.end - node.begin <= KdTree.MAXLEAF_SIZE) {
            for (let i = node.begin; i < node.end; i++) range = agent.insertAgentNeighbor(this.agents[i], range);
            return range;
        }
        const children = [this.agentTree[node.left], this.agentTree[node.right]];
        // The nearer box goes first, because agents found there may shrink the range enough to
        // skip the other box altogether.
        if (children[1].distSq(agent.position) < children[0].distSq(agent.position)) children.reverse();
        for (const child of children) if (child.distSq(agent.position) < range) range = this.queryAgents(agent, range, child);
        return range;
    }

    buildObstacleTree(): void {
        // The list is copied because cut appends to simulator.obstacles while the tree is being
        // built.
        this.obstacleTree = this.buildObstacleNode([...this.simulator.obstacles]);
    }

    private buildObstacleNode(walls: readonly Obstacle[]): ObstacleTreeNode | null {
        if (!walls.length) return null;
        const splitter = bestSplitter(walls);
        const node = new ObstacleTreeNode(splitter);
        const left: Obstacle[] = [];
        const right: Obstacle[] = [];
        for (const wall of walls) {
            if (wall === splitter) continue;
            const [start, end] = sidesOf(splitter, wall);
            // The tolerance lets walls that merely touch the splitter's line stay whole. A wall
            // lying along that line goes left.
            if (start >= -RVO_EPSILON && end >= -RVO_EPSILON) left.push(wall);
            else if (start <= RVO_EPSILON && end <= RVO_EPSILON) right.push(wall);
            else {
                const rest = this.cut(wall, splitter);
                // After the cut, wall is the part from its old start to the crossing and rest the
                // part beyond it, so the sign of start tells which goes where.
                left.push(start > 0 ? wall : rest);
                right.push(start > 0 ? rest : wall);
            }
        }
        node.left = this.buildObstacleNode(left);
        node.right = this.buildObstacleNode(right);
        return node;
    }

    /** Ends the wall where it crosses the line of another; the rest begins there. */
    private cut(wall: Obstacle, { point, next }: Obstacle): Obstacle {
        const { obstacles } = this.simulator;
        const line = next.point.minus(point);
        const way = wall.next.point.minus(wall.point);
        // The share of the wall before the crossing. For the line from (0, 0) to (10, 0) and a
        // wall from (5, 4) to (5, -4) it is 40 / 80 = 0.5, so the cut is at (5, 0).
        const share = det(line, wall.point.minus(point)) / det(line, way.scale(-1));
        // The id equals the index at which the new corner is pushed below. Its isConvex stays
        // true, as it lies within a straight wall.
        const rest = new Obstacle(wall.point.plus(way.scale(share)), obstacles.length);
        rest.unitDir = wall.unitDir;
        rest.previous = wall;
        rest.next = wall.next;
        // Must come before wall.next is changed, or rest would become its own previous corner.
        wall.next.previous = rest;
        wall.next = rest;
        obstacles.push(rest);
        return rest;
    }

    computeObstacleNeighbors(agent: Agent, rangeSq: number): void {
        this.queryObstacles(agent, rangeSq, this.obstacleTree);
    }

    private queryObstacles(agent: Agent, rangeSq: number, node: ObstacleTreeNode | null): void {
        if (!node) return;
        const { point, next } = node.obstacle;
        const side = leftOf(point, next.point, agent.position);
        this.queryObstacles(agent, rangeSq, side >= 0 ? node.left : node.right);
        // This is the squared distance to the wall's endless line. If that is out of range, so is
        // everything on the far side. A wall from (0, 0) to (10, 0) and an agent at (5, -3) give
        // side -30 and 900 / 100 = 9.
        if (sqr(side) / next.point.minus(point).absSq() >= rangeSq) return;
        // Walls are seen from their right only.
        if (side < 0) agent.insertObstacleNeighbor(node.obstacle, rangeSq);
        this.queryObstacles(agent, rangeSq, side >= 0 ? node.right : node.left);
    }

    /**
     * True when a strip reaching radius to each side of the sight line meets no blocking wall;
     * without a tree nothing blocks.
     */
    queryVisibility(from: Vector2D, to: Vector2D, radius: number, node = this.obstacleTree): boolean {
        if (!node) return true;
        const { point, next } = node.obstacle;
        const start = leftOf(point, next.point, from);
        const end = leftOf(point, next.point, to);
        const look = (part: ObstacleTreeNode | null): boolean => part === null || this.queryVisibility(from, to, radius, part);
        const room = sqr(radius);
        // Both ends lie on the same side of this wall's line, so the wall itself is not crossed.
        // The other side needs a look only if an end is closer to the line than radius.
        if (start * end >= 0 && (start !== 0 || end !== 0)) {
            const left = start > 0 || end > 0;
            const length = next.point.minus(point).absSq();
            const far = sqr(start) / length >= room && sqr(end) / length >= room;
            return look(left ? node.left : node.right) && (far || look(left ? node.right : node.left));
        }
        // Walls block the view only from their right side.
        if (start >= 0) return look(node.left) && look(node.right);
        const sight = to.minus(from).absSq();
        const near = leftOf(from, to, point);
        const distant = leftOf(from, to, next.point);
        const passes = near * distant >= 0 && sqr(near) / sight > room && sqr(distant) / sight > room;
        return passes && look(node.left) && look(node.right);
    }
}

/** On which side of the first wall's line the second one starts and ends. */
const sidesOf = ({ point, next }: Obstacle, wall: Obstacle): [number, number] => [
    leftOf(point, next.point, wall.point),
    leftOf(point, next.point, wall.next.point),
];

/** The wall that parts the others most evenly. */
function bestSplitter(walls: readonly Obstacle[]): Obstacle {
    let best = walls[0];
    // Neither side can hold more than walls.length - 1 walls, so the first candidate already beats
    // this.
    let least = new FloatPair(walls.length, walls.length);
    for (const candidate of walls) {
        let left = 0;
        let right = 0;
        for (const wall of walls) {
            if (wall === candidate) continue;
            const [start, end] = sidesOf(candidate, wall);
            const isLeft = start >= -RVO_EPSILON && end >= -RVO_EPSILON;
            // A wall that crosses the candidate's line counts on both sides, since it would be cut
            // in two.
            if (isLeft || start > RVO_EPSILON || end > RVO_EPSILON) left++;
            if (!isLeft) right++;
        }
        // The fuller side decides, then the emptier one: 3 left and 5 right give (5, 3), which
        // beats (6, 1) but loses to (5, 2).
        const load = new FloatPair(Math.max(left, right), Math.min(left, right));
        if (!load.isLess(least)) continue;
        least = load;
        best = candidate;
    }
    return best;
}
