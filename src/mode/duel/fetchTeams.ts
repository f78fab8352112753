/*
 * Collects the skins of the given heroes and, if wanted, of their soldiers, and loads them as one
 * group.
 */
import { Resources } from "../../engine/Resources";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** Loads the textures of heroes, with or without their soldiers. */
export async function fetchTeams(heroes: readonly HeroGameVO[], soldiers: boolean): Promise<void> {
    const skins = heroes.flatMap(({ skinID, armyVO }) => [skinID, ...(soldiers ? [armyVO.baseInfo.skinID] : [])]);
    // Heroes often share a kind of soldier, so the set keeps each picture once.
    const pictures = [...new Set(skins)].map(id => `ROLE_SKIN${id}_png`);
    // Skins without a registered picture are dropped before loading.
    Resources.createGroup("teams", pictures.filter(Resources.hasRes), true);
    await Resources.loadGroup("teams");
}
