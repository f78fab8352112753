import { num } from "./cells";

/** What every row with an id has. */
export interface BaseInforVORow {
    id: number;
}

/** A row of a configuration table that is known by its id. */
export class BaseInforVO {
    readonly id: number;

    constructor(row: BaseInforVORow) {
        this.id = num(row.id);
    }
}
