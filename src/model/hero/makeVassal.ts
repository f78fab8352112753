/*
 * Copies a hero's stars and loyalty to the vassal list, then takes him out of his owner's heroes
 * and the hell team.
 */
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { LordProxy } from "../lord/LordProxy";
import { HellProxy } from "../unlock/HellProxy";
import type { HeroGameVO } from "./HeroGameVO";
import { HeroProxy } from "./HeroProxy";
import { VassalProxy } from "./VassalProxy";
import { VassalVO } from "./VassalVO";

/** Turns a fighting hero into a vassal, who keeps only stars and loyalty. */
export function makeVassal(hero: HeroGameVO): void {
    const { id } = hero.roleInfo;
    const vassals = VassalProxy.instance;
    // An existing vassal with this id keeps his own values.
    if (!vassals.isExist(id)) {
        const vassal = new VassalVO(id);
        vassal.star.setv(hero.star.v);
        vassal.loyal.setv(hero.curLoyal.v);
        vassals.list.push(vassal);
    }
    HeroProxy.instance.changeGrail(hero, null, false);
    ArrayUtils.remove(hero, hero.owner.hero.list);
    ArrayUtils.remove(id, HellProxy.instance.teamList);
    // Comes after the removal, as it drops team ids that the hero list can't find.
    LordProxy.instance.handleEnter();
}
