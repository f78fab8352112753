/*
 * Builds a new hero for the player's lord from a vassal's id, stars and loyalty, then drops the
 * vassal and asks for a save.
 */
import { SaveMark } from "../../core/scene/SaveMark";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { LordProxy } from "../lord/LordProxy";
import { HeroGameVO } from "./HeroGameVO";
import { VassalProxy } from "./VassalProxy";
import type { VassalVO } from "./VassalVO";

/** Turns a vassal into a fighting hero, with his stars and loyalty. */
export function recallVassal(vassal: VassalVO): void {
    const lord = LordProxy.instance.vo;
    const hero = new HeroGameVO(vassal.roleInfo.id, lord);
    hero.star.setv(vassal.star.v);
    hero.curLoyal.setv(vassal.loyal.v);
    // Follows the two setters, so it doesn't run on a new hero's values.
    hero.updateAtt();
    lord.hero.addNew(hero);
    ArrayUtils.remove(vassal, VassalProxy.instance.list);
    SaveMark.instance.willSave = true;
}
