import { num } from "../cells";

export interface CoordInforVORow {
    /** 1 a place for wood, 2 for a mine */
    type: number;
    posx: number;
    posy: number;
}

/** A place on the battle field where a gather point may stand. */
export class CoordInforVO {
    readonly type: number;
    readonly x: number;
    readonly y: number;

    constructor(row: CoordInforVORow) {
        this.type = num(row.type);
        this.x = num(row.posx);
        this.y = num(row.posy);
    }
}
