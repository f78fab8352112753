/*
 * Moves a figure by a fixed distance per update along one or two straight legs and calls back on
 * arrival. It stays in the render loop from construction until destroy, idle between walks.
 */
import type { Container, PointData } from "pixi.js";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { cellMiddle } from "./board";

const STEP = 6;
const NEAR = 12;
const IDLE = -1;

/** Walks the player's figure over the board: first along the row, then along the column. */
export class DxcMoveHandler implements IRender {
    private path: PointData[] = [];
    private index = IDLE;

    constructor(
        private readonly figure: Container,
        private readonly onArrive: () => void,
        private readonly owner: unknown,
    ) {
        GameCore.render.add(this, true);
    }

    start(fromCol: number, fromRow: number, col: number, row: number): void {
        // The corner is in the starting row and the final column. From column 2, row 1 to column
        // 5, row 3 the path is 330, 90 and then 330, 210; a straight walk has no corner.
        const corner = col !== fromCol && row !== fromRow ? [cellMiddle(col, fromRow)] : [];
        this.path = [...corner, cellMiddle(col, row)];
        this.index = 0;
    }

    get isMoving(): boolean {
        return this.index !== IDLE;
    }

    update(): void {
        if (!this.isMoving) return;
        const { figure } = this;
        const { x, y } = this.path[this.index];
        const [dx, dy] = [x - figure.x, y - figure.y];
        const angle = Math.atan2(dy, dx);
        figure.x += STEP * Math.cos(angle);
        figure.y += STEP * Math.sin(angle);
        figure.scale.x = x < figure.x ? -1 : 1;
        // The distance is the one before this step, so a leg ends up to 6 pixels from its point.
        // The view's next refresh sets the figure on the exact middle.
        if (Math.hypot(dx, dy) > NEAR || ++this.index < this.path.length) return;
        // Idle before the callback, so that a walk started from within it is not cancelled.
        this.index = IDLE;
        this.onArrive.call(this.owner);
    }

    destroy(): void {
        GameCore.render.remove(this);
    }
}
