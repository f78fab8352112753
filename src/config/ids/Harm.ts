/** Damage types, each with a defence of its own. */
export const Harm = { PHYSICAL: 0, MAGIC: 1 } as const;
