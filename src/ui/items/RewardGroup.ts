/*
 * Lays out rewards in a row. A null list counts as an empty one and empties the cells, and rewards
 * beyond the number of cells are not shown.
 */
import type { Container } from "pixi.js";
import type { RewardVO } from "../../model/good/RewardVO";
import { CellGroup } from "./CellGroup";
import { RewardItem } from "./RewardItem";

/** A row of rewards. */
export class RewardGroup extends CellGroup<RewardItem> {
    /** Hide the cells that show nothing. */
    isHide: boolean;

    constructor(count: number, x: number, y: number, gap: number, scale: number, centred: boolean, parent: Container) {
        super(count, x, y, gap, scale, centred, parent, () => new RewardItem());
        // A centred row starts with hiding on; otherwise empty cells stay visible unless isHide is
        // set.
        this.isHide = centred;
    }

    protected get hides(): boolean {
        return this.isHide;
    }

    show(list: readonly RewardVO[] | null): void {
        this.fill(list ?? []);
    }
}
