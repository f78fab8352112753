import type { Container } from "pixi.js";
import type { DropInforVO } from "../../config/goods/DropInforVO";
import { CellGroup } from "./CellGroup";
import { DropItem } from "./DropItem";

/** A row of what a drop may give. */
export class DropGroup extends CellGroup<DropItem> {
    /** Hide the cells that show nothing. */
    isHide = false;

    constructor(count: number, x: number, y: number, gap: number, scale: number, centred: boolean, parent: Container) {
        super(count, x, y, gap, scale, centred, parent, index => new DropItem(index));
    }

    protected get hides(): boolean {
        return this.isHide;
    }

    show(drop: DropInforVO): void {
        this.fill(drop.idArr.map(() => drop));
    }
}
