/** What a medicine of the path defence does to the hero who takes it. */
export const Medicine = {
    SILK_SLOTS: 0,
    ATTACK: 1,
    ROF: 2,
    CRIT_PHY: 3,
    BEI_PHY: 4,
    CRIT_MAG: 5,
    BEI_MAG: 6,
    RANGE: 7,
    HEALTH: 8,
} as const;
