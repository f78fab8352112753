export interface UnionInforVORow {
    /** 1, 2, 3 ... */
    level: number;
    /** Guild experience at which it is reached; rising from 0. */
    exp: number;
    /** The most members. */
    amount: number;
}

/** A guild level. */
export class UnionInforVO {
    readonly level: number;
    readonly exp: number;
    readonly amount: number;

    constructor(row: UnionInforVORow) {
        this.level = row.level;
        this.exp = row.exp;
        this.amount = row.amount;
    }
}
