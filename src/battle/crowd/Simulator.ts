import { Agent } from "./Agent";
import { KdTree } from "./KdTree";
import { Obstacle } from "./Obstacle";
import { RVOMath } from "./RVOMath";
import { Vector2D } from "./Vector2D";

/** A crowd and the walls around it. */
export class Simulator {
    readonly agents: Agent[] = [];
    readonly obstacles: Obstacle[] = [];
    readonly timeStep = 0.25;
    time = 0;
    readonly kdTree = new KdTree(this, this.agents);
    /** Agents joined since the tree was built. */
    private grown = false;

    addAgent(position = Vector2D.ZERO): Agent {
        const agent = new Agent(this);
        agent.position = position;
        this.agents.push(agent);
        this.grown = true;
        return agent;
    }

    /** Agents move one after the other, so each sees the new positions of those before it. */
    run(): void {
        this.kdTree.buildAgentTree(this.grown);
        this.grown = false;
        for (const agent of this.agents) {
            agent.computeNeighbors();
            agent.computeNewVelocity();
            agent.update();
        }
        this.time += this.timeStep;
    }

    /** A closed polygon, or a wall with two ends. Gives the index of its first corner, -1 when there is no second. */
    addObstacle(vertices: readonly Vector2D[]): number {
        if (vertices.length < 2) return -1;
        const first = this.obstacles.length;
        const corners = vertices.map((point, i) => new Obstacle(point, first + i));
        corners.forEach((corner, i) => {
            corner.next = corners[(i + 1) % corners.length];
            corner.next.previous = corner;
            corner.unitDir = corner.next.point.minus(corner.point).normalize();
        });
        for (const corner of corners)
            corner.isConvex = corners.length === 2 || RVOMath.leftOf(corner.previous.point, corner.point, corner.next.point) >= 0;
        this.obstacles.push(...corners);
        return first;
    }

    processObstacles(): void {
        this.kdTree.buildObstacleTree();
    }

    queryVisibility(from: Vector2D, to: Vector2D, radius: number): boolean {
        return this.kdTree.queryVisibility(from, to, radius);
    }
}
