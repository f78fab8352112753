/** Where a skill works. */
export const SkillRange = { TARGET: 0, AIMED: 1, AROUND_OWNER: 2, AROUND_TARGET: 3, ALL: 4 } as const;

/** How the player releases it. */
export const SkillRelease = { TAP: 0, CIRCLE: 1, LANE: 2 } as const;
