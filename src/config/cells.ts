import { MathUtils } from "../core/utils/MathUtils";

/** Two decimals, as a number cell reads; for records of which there are thousands. */
export function exact(value: number): number {
    return MathUtils.toFixed(value, 2);
}

/** A number column as the game's rules read it: a blank is 0, fractions have two decimals. */
export function num(column: number | undefined): number {
    return exact(Number(column || 0));
}

/** A flag column: on at 1 or more. */
export function flag(column: number | undefined): boolean {
    return Number(column) >= 1;
}
