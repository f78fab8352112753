/** What buffs do to a unit beyond its numbers. */
export const BuffEffect = {
    /** Stands as it is. */
    RIGOR: "RIGOR",
    STUCK: "STUCK",
    IMM_DEBUFF: "IMM_DEBUFF",
    IMM_PHY: "IMM_PHY",
    IMM_MAG: "IMM_MAG",
    IMM_RIGOR: "IMM_RIGOR",
    /** Releases no skill. */
    MUTE: "MUTE",
    NO_CRIT: "NO_CRIT",
    NO_MISS: "NO_MISS",
    NO_PASSIVE: "PASSIVE_OFF",
    /** Its blows bring no mana. */
    NO_POWER: "NO_POWER",
    NO_CURE: "NO_CURE",
    NO_ATK: "NO_ATK",
    /** Nothing harms it. */
    WUDI: "WUDI",
} as const;

export type BuffFlag = (typeof BuffEffect)[keyof typeof BuffEffect];
