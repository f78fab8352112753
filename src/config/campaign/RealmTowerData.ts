import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** The enemy watchtowers of a realm battle. */
export class RealmTowerData {
    private readonly list: snum[];

    constructor(text: string) {
        this.list = ArrayUtils.stringToSnumArr(text);
    }

    /** Seconds until the towers wake. */
    get delay(): number {
        return this.list[0].v;
    }

    get amount(): number {
        return this.list[1].v;
    }

    /** Hit points of each. */
    get hp(): number {
        return this.list[2].v;
    }
}
