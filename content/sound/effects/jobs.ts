/*
 * Turns the table of effects into jobs, one for each effect and one more for the lengths.
 */
import type { Job } from "../../jobs";
import { EFFECTS } from "./all";
import { lengthOf } from "./record";

export function jobs(): Job[] {
    const effects = Object.entries(EFFECTS);
    // Only effects with variations are listed, each with its length from lengthOf.
    const takes = Object.fromEntries(effects.filter(([, { takes }]) => takes).map(([key, effect]) => [key, lengthOf(effect)]));
    // The key "takes" is used up by the first job, so no effect should have that name.
    return [["takes", takes] as const, ...effects].map(([key, arg]) => ({ family: "sound/effects", key, groups: [], arg }));
}
