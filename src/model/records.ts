import type { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";

/** The records of a save text like "101&3|104&1"; none for an empty or missing one. */
export function readRecords(text: string | null | undefined): number[][] {
    return text ? text.split("|").map(record => ArrayUtils.stringToNumArr(record)) : [];
}

/** The ids of a save text like "101&104"; none for an empty or missing one. */
export function readIDs(text: string | null | undefined): number[] {
    return text ? ArrayUtils.stringToNumArr(text) : [];
}

/** The save text of those whose value is above 0: "101&3|104&1". */
export function writeValues<Key extends string>(list: Iterable<{ baseInfo: { id: number } } & Record<Key, snum>>, key: Key): string {
    return Array.from(list)
        .filter(one => one[key].v > 0)
        .map(one => `${one.baseInfo.id}&${one[key].v}`)
        .join("|");
}
