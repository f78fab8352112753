import type { Job } from "../../jobs";
import { EFFECTS } from "./all";
import { PARTICLES } from "./particles";
import { PICTURES } from "./pictures";

/** Effects of single skills and weapons: their pictures are loaded when they are first shown. */
const SINGLE = /^(SKILL|BULLET_SKIN)/;
/** Effects that are needed as soon as the scene is shown. */
const FIRST = /^SEQ_(WAVE_COUNT|GATHER|DIALOG|GUIDE|SECRET|ROLE_LOADING)/;
/** The pictures of all other effects in these groups are loaded after the scene is shown, with these other groups. */
const FOLLOWING: Record<string, string> = { animation: "windows", battle: "fighting" };

export const jobs = (): Job[] =>
    Object.entries({ ...EFFECTS, ...PARTICLES, ...PICTURES }).map(([key, { groups }]) => ({
        family: "art/effects",
        key,
        groups,
        later: laterOf(key, groups),
        arg: null,
    }));

function laterOf(key: string, groups: string[]): string[] | undefined {
    if (SINGLE.test(key)) return [];
    const follows = key in EFFECTS && !FIRST.test(key) && groups.some(group => FOLLOWING[group]);
    return follows ? groups.map(group => FOLLOWING[group] ?? group) : undefined;
}
