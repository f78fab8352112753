import { ArrayUtils } from "../../core/utils/ArrayUtils";

const BOARD_WIDTH = 16;

/** An enemy (type 1) or a chest on a cell of the maze. */
export class DxcElementData {
    readonly index: number;
    readonly type: number;
    /** The enemy's role, or the chest's reward row. */
    readonly value: number;

    constructor(record: string) {
        [this.index, this.type, this.value] = ArrayUtils.stringToNumArr(record);
    }

    get col(): number {
        return this.index % BOARD_WIDTH;
    }

    get row(): number {
        return Math.floor(this.index / BOARD_WIDTH);
    }
}
