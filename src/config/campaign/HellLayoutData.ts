import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** Who stands on one place of the enemy's three-by-three formation. */
export class HellLayoutData {
    readonly index: number;
    readonly roleID: snum;
    readonly amount: snum;

    constructor(record: string) {
        const [index, roleID, amount] = ArrayUtils.stringToSnumArr(record);
        this.index = index.v;
        this.roleID = roleID;
        this.amount = amount;
    }
}
