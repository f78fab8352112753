/** The size of a team of heroes. */
export const TEAM = 5;
