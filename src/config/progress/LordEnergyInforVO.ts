import { num } from "../cells";

export interface LordEnergyInforVORow {
    /** Lord level from which it applies, rising. */
    level: number;
    energy: number;
}

/** The most energy a lord can hold from some level on. */
export class LordEnergyInforVO {
    readonly level: number;
    readonly energy: number;

    constructor(row: LordEnergyInforVORow) {
        this.level = num(row.level);
        this.energy = num(row.energy);
    }
}
