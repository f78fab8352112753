/*
 * Builds the hero table and the heroes' units from HERO_LIST.
 */
import { HERO_LIST } from "../heroList";
import { heroOf, unitOf } from "../heroRows";
import { ownUnits } from "../units";

export const hero = HERO_LIST.map(heroOf);
export const { role, role_skin } = ownUnits(HERO_LIST.map(unitOf));
