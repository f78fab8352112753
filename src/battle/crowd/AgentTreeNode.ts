import type { Vector2D } from "./Vector2D";

/** A node of the k-d tree: a range of the agents and their bounding box. */
export class AgentTreeNode {
    begin = 0;
    end = 0;
    left = 0;
    right = 0;
    minX = 0;
    maxX = 0;
    minY = 0;
    maxY = 0;

    /** The squared distance from a point to the box. */
    distSq({ x, y }: Vector2D): number {
        const dx = Math.max(0, this.minX - x, x - this.maxX);
        const dy = Math.max(0, this.minY - y, y - this.maxY);
        return dx * dx + dy * dy;
    }
}
