import type { Obstacle } from "./Obstacle";

/** A wall that parts all others into those to its left and those to its right. */
export class ObstacleTreeNode {
    left: ObstacleTreeNode | null = null;
    right: ObstacleTreeNode | null = null;

    constructor(readonly obstacle: Obstacle) {}
}
