import type { Job } from "../../jobs";
import { ICONS } from "./pictures";

/** Groups by key. Icons of a single scene are loaded with it, others when one of their group is first shown, and notes one by one. */
const ROOMS: [RegExp, string[]][] = [
    [/^IMG_(ESCORT|GEN)_/, ["npc"]],
    [/^ICON_PHONE/, ["phone"]],
    [/^MALL_/, ["mall"]],
    [/^PET_SOUL/, ["windows"]],
    [/^GOOD_IMAGE/, []],
    [/^ICON\d/, ["goodIcons"]],
    [/^\d/, ["gearIcons"]],
    [/^SKILL/, ["skillIcons"]],
];

export const jobs = (): Job[] =>
    Object.keys(ICONS).map(key => ({
        family: "art/icons",
        key,
        groups: ROOMS.find(([names]) => names.test(key))?.[1] ?? ["otherIcons"],
        arg: null,
    }));
