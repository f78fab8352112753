/** The attributes of heroes, units and gear; `Lang.ATT_NAME` has their names at these places. */
export const Att = {
    POWER: 0,
    AGILITY: 1,
    WIT: 2,
    HP: 3,
    ATTACK: 4,
    DEFEND_PHY: 5,
    DEFEND_MAG: 6,
    MISS: 7,
    /** Multipliers of critical hits, physical and magic. */
    BEI_PHY: 8,
    BEI_MAG: 9,
    CRIT_PHY: 10,
    CRIT_MAG: 11,
    REDUCE_PHY: 12,
    REDUCE_MAG: 13,
    SPEED: 14,
    /** Rate of fire. */
    ROF: 15,
    MANA: 16,
    POLICY: 17,
    LOYALTY: 18,
    ARMY: 19,
} as const;

/** What every fighter has, in the order in which players read it. */
export const BASIC_ATTS = [Att.HP, Att.ATTACK, Att.DEFEND_PHY, Att.DEFEND_MAG] as const;

/** Critical multipliers, critical chances and damage reductions. */
export const BLOW_ATTS = [Att.BEI_PHY, Att.BEI_MAG, Att.CRIT_PHY, Att.CRIT_MAG, Att.REDUCE_PHY, Att.REDUCE_MAG] as const;
