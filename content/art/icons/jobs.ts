import type { Job } from "../../jobs";
import { ICONS } from "./pictures";

/** What only one room shows comes with that room; notes are fetched when somebody unfolds one. */
const ROOMS: [RegExp, string[]][] = [
    [/^IMG_(ESCORT|GEN)_/, ["npc"]],
    [/^ICON_PHONE/, ["phone"]],
    [/^MALL_/, ["mall"]],
    [/^PET_SOUL/, ["pet"]],
    [/^GOOD_IMAGE/, []],
];

export const jobs = (): Job[] =>
    Object.keys(ICONS).map(key => ({
        family: "art/icons",
        key,
        groups: ROOMS.find(([names]) => names.test(key))?.[1] ?? ["home"],
        arg: null,
    }));
