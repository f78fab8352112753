import { num } from "../cells";

export interface RegionInforVORow {
    /** not 0 */
    id: number;
    name: string;
}

/** A region that lords on the boards come from. */
export class RegionInforVO {
    readonly id: number;
    readonly name: string;

    constructor(row: RegionInforVORow) {
        this.id = num(row.id);
        this.name = row.name ?? "";
    }
}
