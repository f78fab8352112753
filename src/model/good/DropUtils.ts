import type { Container } from "pixi.js";
import type { DropInforVO } from "../../config/goods/DropInforVO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { DropItem } from "../../ui/items/DropItem";

/** Cells that show the possible goods of a drop with their chances. */
export class DropUtils {
    /** Creates a cell; set by `connect`, as `model` must not import the display. */
    static newItem: (index: number) => DropItem;

    static create(count: number, x: number, y: number, gap: number, parent: Container): DropItem[] {
        return ArrayUtils.createNumArr(count).map(index => {
            const item = DropUtils.newItem(index);
            item.position.set(x + index * gap, y);
            parent.addChild(item);
            return item;
        });
    }

    static show(cells: readonly DropItem[], drop: DropInforVO): void {
        DropUtils.setNull(cells);
        for (const cell of cells.slice(0, drop.idArr.length)) cell.data = drop;
    }

    static setNull(cells: readonly DropItem[]): void {
        for (const cell of cells) cell.data = null;
    }

    /** The chance of a good in whole percent. */
    static countRate(goodID: number, drop: DropInforVO): number {
        if (drop.sureData?.id === goodID) return 100;
        const weight = drop.dropArr.reduce((sum, entry) => sum + (entry.goodID === goodID ? entry.weight : 0), 0);
        return Math.floor((weight / drop.maxWeight) * 100);
    }
}
