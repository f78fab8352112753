import { snum } from "../core/snum";

/** A number column as the game's rules read it: a blank is 0, fractions have two decimals. */
export function num(column: number | undefined): number {
    return new snum(Number(column || 0)).v;
}

/** A flag column: on at 1 or more. */
export function flag(column: number | undefined): boolean {
    return Number(column) >= 1;
}
