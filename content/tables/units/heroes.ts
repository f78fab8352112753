import { HERO_LIST } from "../heroList";
import { heroOf, unitOf } from "../heroRows";
import { units } from "../units";

export const hero = HERO_LIST.map(heroOf);
export const { role, role_skin } = units(HERO_LIST.map(unitOf));
