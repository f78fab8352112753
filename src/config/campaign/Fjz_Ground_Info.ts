import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** A ground tile of the path-defence dungeon. */
export class Fjz_Ground_Info {
    readonly posx: number;
    readonly posy: number;
    readonly id: number;
    readonly skin: number;

    constructor(record: string) {
        [this.posx, this.posy, this.id, this.skin] = ArrayUtils.stringToNumArr(record);
    }
}
