/*
 * Creates a grail from its config row and, for a new one, draws a random number of attributes from
 * the row's candidates.
 */
import { AttData } from "../../config/AttData";
import type { GrailAttInfo } from "../../config/GrailAttInfo";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { GrailProxy } from "./GrailProxy";
import { GrailVO } from "./GrailVO";

/** The greatest roll of 1 to 100 for each smaller number of attributes, by the number of candidates. */
const CHANCES: Record<number, number[]> = { 4: [30, 65, 90], 5: [24, 59, 83, 95], 6: [20, 60, 80, 91, 97] };

/** Creates grails and rolls their attributes. */
export class GrailUtils {
    static create(id: number, roll: boolean): GrailVO | null {
        const row = GrailProxy.instance.getInfo(id);
        if (!row) return null;
        const grail = new GrailVO(row);
        // Without a roll attArr stays empty, ready for a saved record to fill.
        if (roll) grail.attArr = GrailUtils.newAttList(row.attList);
        return grail;
    }

    static newAttList(candidates: readonly GrailAttInfo[]): AttData[] {
        // The draws use a copy, so the row's candidates stay complete.
        const rest = [...candidates];
        return ArrayUtils.createNumArr(GrailUtils.countNum(candidates.length))
            .map(() => ArrayUtils.randomOne(rest, true))
            .map(range => new AttData([range.id, range.randValue, range.per]))
            .sort((a, b) => a.id - b.id);
    }

    static countNum(candidates: number): number {
        if (candidates <= 3) return MathUtils.randomIntWithMax(1, candidates);
        const roll = MathUtils.randomIntWithMax(1, 100);
        // With 5 candidates a roll of 60 passes 24 and 59, giving 3 attributes. More than 6
        // candidates share the limits for 6, so 6 attributes is the most.
        return 1 + CHANCES[Math.min(6, candidates)].filter(limit => roll > limit).length;
    }
}
