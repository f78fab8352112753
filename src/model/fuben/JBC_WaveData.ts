import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** Carts that come together. */
export class JBC_WaveData {
    readonly amount: number;
    /** Hit points per level of the lord. */
    readonly hp: number;
    /** Reduction of physical and magic damage. */
    readonly def: number;
    readonly mag: number;
    readonly speed: number;

    /** amount & hit points & physical reduction & magic reduction & speed */
    constructor(text: string) {
        [this.amount, this.hp, this.def, this.mag, this.speed] = ArrayUtils.stringToNumArr(text);
    }
}
