/*
 * Splits one role&skin record into the two numbers that Blc_Infor_VO searches by role.
 */
import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** The disguise of one role. */
export class Blc_Skin_Data {
    readonly heroID: number;
    readonly skinID: number;

    constructor(record: string) {
        [this.heroID, this.skinID] = ArrayUtils.stringToNumArr(record);
    }
}
