import type { DjtInforVORow } from "../../../src/config/campaign/DjtInforVO";
import { HERO_LIST } from "../heroList";

const STRENGTH = [0.9, 1, 1.1];
const TOKENS = ["3&5", "2&4", "1&3"];
const COMPANION_STRENGTH = 0.7;
const COMPANIONS = 100;

/** Each hero is the opponent with his own skill on some days, and an assistant on others; both get the stats of the player's best hero. */
export const fuben_djt: DjtInforVORow[] = [
    ...HERO_LIST.map(({ id, skill, rare }, index) => ({
        id: index + 1,
        role_id: id,
        skill_id: skill,
        arg: STRENGTH[rare],
        drop: TOKENS[rare],
    })),
    ...HERO_LIST.map(({ id }, index) => ({ id: COMPANIONS + index + 1, role_id: id, arg: COMPANION_STRENGTH })),
];
