/** Sounds of hits and shots, which tables name for each unit and projectile. */
export type HitSound =
    | "HIT_SWORD"
    | "HIT_PUNCH"
    | "HIT_CLAW"
    | "HIT_MAGIC"
    | "HIT_STONE"
    | "SKILL_ARROW"
    | "SKILL_THROW"
    | "SKILL_FAN"
    | "SKILL_BURN"
    | "SKILL_BOOM0";

/** Death sounds by kind of unit. */
export const CRIES = {
    man: "DEAD_MAN",
    woman: "DEAD_WOMAN",
    beast: "DEAD_BEAST",
    bones: "DEAD_BONES",
    ghost: "DEAD_GHOST",
    building: "DEAD_BUILDING",
} as const;

export type Cry = keyof typeof CRIES;
