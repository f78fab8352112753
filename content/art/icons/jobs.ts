import type { Job } from "../../jobs";
import { ICONS } from "./pictures";

/** What only one room shows comes with that room. Others are fetched when they are seen, together with their like; notes when somebody unfolds one. */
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
