/** Effects of buffs other than changed stats. */
export const BuffEffect = {
    /** Cannot move or act. */
    RIGOR: "RIGOR",
    STUCK: "STUCK",
    IMM_DEBUFF: "IMM_DEBUFF",
    IMM_PHY: "IMM_PHY",
    IMM_MAG: "IMM_MAG",
    IMM_RIGOR: "IMM_RIGOR",
    /** Cannot release skills. */
    MUTE: "MUTE",
    NO_CRIT: "NO_CRIT",
    NO_MISS: "NO_MISS",
    NO_PASSIVE: "PASSIVE_OFF",
    /** Its attacks bring no mana. */
    NO_POWER: "NO_POWER",
    NO_CURE: "NO_CURE",
    NO_ATK: "NO_ATK",
    /** Invincible. */
    WUDI: "WUDI",
} as const;

export type BuffFlag = (typeof BuffEffect)[keyof typeof BuffEffect];
