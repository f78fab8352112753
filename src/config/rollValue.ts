import { MathUtils } from "../core/utils/MathUtils";

/** A random value of a range in steps of one hundredth; a whole one is rounded down. */
export function rollValue(min: number, max: number, whole: boolean): number {
    const value = 0.01 * MathUtils.randomIntWithMax(Math.round(100 * min), Math.round(100 * max));
    return whole ? Math.floor(value) : MathUtils.toFixed(value, 2);
}
