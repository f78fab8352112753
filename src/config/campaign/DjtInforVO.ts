import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface DjtInforVORow extends BaseInforVORow {
    /** The role the opponent takes; a main row's is a hero, whose tokens are the prize. */
    role_id: number;
    /** A skill it casts; 0 = none. */
    skill_id?: number;
    /** Factor on the stats copied from the player's strongest hero. */
    arg: number;
    /** Least&most tokens won; a row without it is a companion. */
    drop?: string;
}

/** An opponent of the three-on-three hero trial. */
export class DjtInforVO extends BaseInforVO {
    readonly roleID: number;
    readonly skillID: number;
    readonly attArg: number;
    private readonly drop: number[] | null;

    constructor(row: DjtInforVORow) {
        super(row);
        this.roleID = num(row.role_id);
        this.skillID = num(row.skill_id);
        this.attArg = num(row.arg);
        this.drop = row.drop ? ArrayUtils.stringToNumArr(row.drop) : null;
    }

    /** Only ever a companion of a main opponent. */
    get isOther(): boolean {
        return !this.drop;
    }

    /** How many tokens a win brings, different each time. */
    get randNum(): number {
        return this.drop ? MathUtils.randomIntWithMax(this.drop[0], this.drop[1]) : 0;
    }
}
