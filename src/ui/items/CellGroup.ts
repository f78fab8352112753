import type { Container } from "pixi.js";
import { Box } from "../../engine/Box";
import { place, settle } from "../../engine/Place";

/** A cell that shows one thing or stands empty. */
interface Cell extends Container {
    data: unknown;
    shrinkTo(scale: number): void;
}

/** A row of cells, of which it shows as many as it has things for. */
export abstract class CellGroup<T extends Cell> extends Box {
    protected cells: T[];

    /** `centred`: the row is centred in its parent. If `hides`, empty cells are hidden. */
    constructor(
        count: number,
        x: number,
        y: number,
        private readonly gap: number,
        scale: number,
        protected centred: boolean,
        parent: Container,
        newCell: (index: number) => T,
    ) {
        super();
        this.position.set(x, y);
        if (centred) place(this, { centerX: 0 });
        this.cells = Array.from({ length: count }, (_, index) => {
            const cell = newCell(index);
            if (scale !== 1) cell.shrinkTo(scale);
            cell.x = centred ? 0 : index * gap;
            return this.addChild(cell);
        });
        parent.addChild(this);
    }

    protected abstract get hides(): boolean;

    setNull(): void {
        for (const cell of this.cells) {
            cell.data = null;
            if (this.hides || this.centred) cell.visible = false;
        }
        settle(this);
    }

    /** The first cells take their data, the others stay empty. */
    protected fill(list: readonly T["data"][]): void {
        this.setNull();
        list.slice(0, this.cells.length).forEach((data, index) => {
            const cell = this.cells[index];
            cell.data = data;
            cell.visible = true;
            cell.x = index * this.gap;
        });
        settle(this);
    }

    /** Only removed from the stage, as a late reply may still write to it. */
    override destroy(): void {
        this.cells = [];
        this.removeFromParent();
    }
}
