import { ids, type RowID } from "../../core/ids";

/** Heroes that the story brings; each has a role of the same id. */
export type Hero = RowID<"hero" | "role">;

export const Hero = ids(["hero", "role"], {
    FIRST: 413,
    ZHAO_YUN: 607,
});

/** Pools from which a hero is drawn at random. */
export type HeroPool = RowID<"divine_hero">;

export const HeroPool = ids("divine_hero", { DRAWS: 1 });
