import type { BaseRole } from "../../battle/role/BaseRole";

/** A hero who has just moved into a barrack, as BARRACK_HERO_ADD tells it. */
export interface PlacedHero {
    readonly hero: BaseRole;
    readonly index: number;
}
