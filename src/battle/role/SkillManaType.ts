/** Where a unit's skills take their mana from, and where its blows bring it. */
export const SkillManaType = {
    /** They need none. */
    NONE: "none",
    /** The pool of the whole camp. */
    SHARE: "share",
    SELF: "self",
} as const;

export type ManaType = (typeof SkillManaType)[keyof typeof SkillManaType];
