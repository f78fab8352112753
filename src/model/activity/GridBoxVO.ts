import { snum } from "../../core/snum";

/** A box of the grid: points, or one of the hearts that end the game. */
export class GridBoxVO {
    readonly status = new snum();
    readonly score = new snum();
    readonly heart = new snum();

    get isActive(): boolean {
        return this.status.v >= 1;
    }

    get isHeart(): boolean {
        return this.heart.v >= 1;
    }
}
