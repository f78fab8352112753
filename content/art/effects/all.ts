import type { Effects } from "./effect";
import { BATTLE } from "./sets/battle";
import { BUFFS } from "./sets/buffs";
import { SHOTS } from "./sets/bullets";
import { DEMONS } from "./sets/demons";
import { GRAILS } from "./sets/grails";
import { HEROES_1 } from "./sets/heroes1";
import { HEROES_2 } from "./sets/heroes2";
import { HEROES_3 } from "./sets/heroes3";
import { HEROES_4 } from "./sets/heroes4";
import { HITS } from "./sets/hits";
import { ITEMS } from "./sets/items";
import { TALENTS } from "./sets/lord";
import { PETS_RELEASED } from "./sets/pets";
import { SIGNALS } from "./sets/signals";
import { TRAITS } from "./sets/traits";
import { TROOPS } from "./sets/troops";
import { TOWN_CLIPS } from "./town";

/** Every atlas of effects by its resource key. */
export const EFFECTS: Effects = {
    ...HITS,
    ...BATTLE,
    ...BUFFS,
    ...SHOTS,
    ...HEROES_1,
    ...HEROES_2,
    ...HEROES_3,
    ...HEROES_4,
    ...TROOPS,
    ...TRAITS,
    ...TALENTS,
    ...GRAILS,
    ...ITEMS,
    ...DEMONS,
    ...PETS_RELEASED,
    ...SIGNALS,
    ...TOWN_CLIPS,
};
