/** The one source of chance: evenly from 0 up to, not including, 1; a test may take it over. */
export const Random = { next: (): number => Math.random() };
