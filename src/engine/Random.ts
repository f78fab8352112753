/** The only source of random numbers: from 0 up to, not including, 1. Tests may replace it. */
export const Random = { next: (): number => Math.random() };
