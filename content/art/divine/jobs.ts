import type { Job } from "../../jobs";
import { NAMES, PICTURES } from "./pictures";

const family = "art/divine";

/** The signature of each hero is loaded when he appears. */
export const jobs = (): Job[] => [
    ...Object.keys(PICTURES).map(key => ({ family, key, groups: ["npc"], arg: null })),
    ...Object.keys(NAMES).map(key => ({ family, key, groups: [], arg: null })),
];
