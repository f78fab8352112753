/*
 * Walks a unit through a list of points. start places it on the first one and sets AI_OUT; each
 * update then takes one step, and goes on to the next point on arrival, until isFinish is true.
 */
import type { PointData } from "pixi.js";
import { ConstRole } from "../ConstRole";
import type { BaseRole } from "./BaseRole";

/** Leads a unit onto the field. */
export class OutController {
    private path: readonly PointData[] = [];
    private index = 0;

    constructor(private readonly owner: BaseRole) {}

    start(path: readonly PointData[]): void {
        this.path = path;
        // The unit already stands on point 0, so a path of one point is finished at once.
        this.index = 1;
        this.owner.location = path[0];
        this.owner.changeStatus(ConstRole.AI_OUT);
    }

    update(): void {
        if (this.isFinish) return;
        const { x, y } = this.path[this.index];
        const { move } = this.owner;
        move.setTargetP(x, y);
        move.updateToPoint(false);
        if (move.isArrived) this.index++;
    }

    get isFinish(): boolean {
        return this.index >= this.path.length;
    }

    clean(): void {
        this.path = [];
    }
}
