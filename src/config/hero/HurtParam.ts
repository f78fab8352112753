import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** How a skill does damage. */
export class HurtParam {
    /** A `Harm`. */
    readonly type: number;
    /** The hit cannot be dodged. */
    readonly noMiss: boolean;
    /** The target's defence does not count. */
    readonly noDef: boolean;
    /** Where the damage percentage stands among the level's numbers. */
    readonly index: number;

    constructor(text: string) {
        const [type, noMiss, noDef, index] = ArrayUtils.stringToNumArr(text);
        this.type = type;
        this.noMiss = noMiss >= 1;
        this.noDef = noDef >= 1;
        this.index = index;
    }
}
