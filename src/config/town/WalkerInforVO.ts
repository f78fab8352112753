import { ArrayUtils } from "../../core/utils/ArrayUtils";

export interface WalkerInforVORow {
    /** Picks the walking clip. */
    id: number;
    /** Lines joined by "&", one said at a time. */
    list: string;
}

/** Somebody who strolls through the town. */
export class WalkerInforVO {
    readonly id: number;
    private readonly words: string[];

    constructor(row: WalkerInforVORow) {
        this.id = row.id;
        this.words = row.list.split("&");
    }

    get randomWord(): string {
        return ArrayUtils.randomOne(this.words);
    }
}
