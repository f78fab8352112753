import type { snum } from "../core/snum";

/** Sorts heroes, pets or birds by battle rating, the strongest first. */
export const byStrength = (a: { br: snum }, b: { br: snum }): number => b.br.v - a.br.v;
