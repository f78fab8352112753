/*
 * Gives projectiles fixed ids by name and assigns each name the sound of its shot. The ids link to
 * the rows in the battle table, so they must stay unique and in step with it.
 */
import type { HitSound } from "./sounds";

/** Projectiles of ranged units, by name; their rows are in battle/bullets.ts. */
export const BULLETS = {
    arrow: 1,
    bolt: 2,
    stone: 3,
    dart: 4,
    spirit: 5,
    fireBall: 6,
    petals: 7,
    herbs: 8,
    charm: 9,
    wind: 10,
    boulder: 11,
    towerArrow: 12,
    towerFire: 13,
    feather: 14,
    breath: 15,
    ice: 16,
} as const;

/**
 * Derived from the keys above, so a new projectile does not compile until SHOT_SOUNDS has an entry
 * for it.
 */
export type BulletName = keyof typeof BULLETS;

/** The sound of the shot. */
export const SHOT_SOUNDS: Record<BulletName, HitSound> = {
    arrow: "SKILL_ARROW",
    bolt: "SKILL_ARROW",
    stone: "SKILL_THROW",
    dart: "SKILL_THROW",
    spirit: "HIT_MAGIC",
    fireBall: "SKILL_BURN",
    petals: "SKILL_FAN",
    herbs: "SKILL_THROW",
    charm: "HIT_MAGIC",
    wind: "SKILL_FAN",
    boulder: "SKILL_THROW",
    towerArrow: "SKILL_ARROW",
    towerFire: "SKILL_BURN",
    feather: "SKILL_BURN",
    breath: "HIT_MAGIC",
    ice: "HIT_MAGIC",
};
