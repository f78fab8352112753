import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

/** The id is the troop's role id. */
export interface ArmyInforVORow extends BaseInforVORow {
    /** Wood and ore that a barrack spends on one soldier. */
    wood?: number;
    mine?: number;
    /** seconds to train one */
    time?: number;
    /**
     * 13 numbers, the first four for each level of the leading hero: hit points&attack&physical defence&magic defence&
     * dodge&physical&magic critical multiplier&physical&magic critical chance&physical&magic reduction&speed&rate of fire.
     */
    att_list: string;
}

/** The soldiers that a hero leads. */
export class ArmyInforVO extends BaseInforVO {
    readonly needWood: number;
    readonly needMine: number;
    readonly time: number;
    readonly attArr: snum[];

    constructor(row: ArmyInforVORow) {
        super(row);
        this.needWood = num(row.wood);
        this.needMine = num(row.mine);
        this.time = num(row.time);
        this.attArr = ArrayUtils.stringToSnumArr(row.att_list);
    }
}
