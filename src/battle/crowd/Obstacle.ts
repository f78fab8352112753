import { Vector2D } from "./Vector2D";

/** A corner of an obstacle, standing for the wall from it to the next one. */
export class Obstacle {
    previous!: Obstacle;
    next!: Obstacle;
    /** Towards the next corner. */
    unitDir = Vector2D.ZERO;
    isConvex = true;

    constructor(
        readonly point: Vector2D,
        readonly id: number,
    ) {}
}
