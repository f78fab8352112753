/** As many heroes fight together. */
export const TEAM = 5;
