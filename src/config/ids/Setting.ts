/** What the player switches on and off, by its place in his save. */
export const Setting = {
    SHAKE: 0,
    STAR_GOALS: 1,
    QUICK_WAVES: 2,
    PAUSE_FOR_ORDERS: 3,
    AUTO_SKILLS: 4,
    AUTO_CHALLENGE: 5,
    DAMAGE_NUMBERS: 6,
    HELL_AUTO_SKILLS: 7,
} as const;

export type Setting = (typeof Setting)[keyof typeof Setting];
