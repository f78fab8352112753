/*
 * Computes what it costs to raise three sorts of skills. Level 1 is free, so there are TOP - 1
 * steps, and step 1 leads to level 2.
 */
import type { Skill_Grail_Infor_VORow } from "../../../src/config/hero/Skill_Grail_Infor_VO";
import type { Skill_Hero_Infor_VORow } from "../../../src/config/hero/Skill_Hero_Infor_VO";
import type { Skill_Pet_Infor_VORow } from "../../../src/config/hero/Skill_Pet_Infor_VO";
import { byLevel, goods, numbers } from "../cells";

const TOP = 10;

export const skill_hero: Skill_Hero_Infor_VORow[] = byLevel(TOP - 1, step => ({
    id: step + 1,
    need_level: 10 * step,
    need_list: goods("MANUSCRIPT", 10 * (step + 1)),
}));

/**
 * The rate falls from 92 at level 2 to 28 at level 10, while the price climbs from 2 to 18.
 */
export const skill_grail: Skill_Grail_Infor_VORow[] = byLevel(TOP - 1, step => ({
    id: step + 1,
    rate: 100 - 8 * step,
    need_list: goods("INSCRIPTION", 2 * step),
}));

/** The seven kinds of pets need the same levels, but the strong ones more books. */
export const skill_pet: Skill_Pet_Infor_VORow[] = [901, 902, 903, 904, 905, 906, 907].map(id => {
    // Applies from 905 on: the last step takes 27 books instead of 18.
    const dear = id > 904 ? 3 : 2;
    return {
        id,
        level_list: numbers(TOP - 1, step => 12 * step),
        need_list: byLevel(TOP - 1, step => goods("BEAST_BOOK", dear * step)).join("|"),
    };
});
