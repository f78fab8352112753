import type { snum } from "../../core/snum";

/** Raises a value by a percentage. */
export function addPercent(value: snum, percent: snum): void {
    value.add(value.v * percent.v * 0.01);
}
