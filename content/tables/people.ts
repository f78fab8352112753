import { HERO_LIST } from "./heroList";
import { role as beasts } from "./units/beasts";
import { role as buildings } from "./units/buildings";
import { role as common } from "./units/common";
import { role as factions } from "./units/factions";
import { role as generals } from "./units/generals";
import { role as helpers } from "./units/helpers";
import { role as shades } from "./units/tower";
import { role as troops } from "./units/troops";

const ROLES = new Map(
    [HERO_LIST, beasts, buildings, common, factions, generals, helpers, shades, troops].flat().map(({ id, name }) => [name, id] as const),
);

/** Whether somebody of that name fights in this game. */
export const isUnit = (name: string): boolean => ROLES.has(name);

/** The role id of a hero, a soldier, an enemy or a building. */
export function roleNamed(name: string): number {
    const id = ROLES.get(name);
    if (id === undefined) throw new Error(`nobody is called ${name}`);
    return id;
}
