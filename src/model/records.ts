import { ArrayUtils } from "../core/utils/ArrayUtils";

/** The records of a save text like "101&3|104&1"; none for an empty or missing one. */
export function readRecords(text: string | null | undefined): number[][] {
    return text ? text.split("|").map(record => ArrayUtils.stringToNumArr(record)) : [];
}

/** The ids of a save text like "101&104"; none for an empty or missing one. */
export function readIDs(text: string | null | undefined): number[] {
    return text ? ArrayUtils.stringToNumArr(text) : [];
}
