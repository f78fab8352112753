import type { Job } from "../../jobs";
import { EFFECTS } from "./all";
import { PARTICLES } from "./particles";
import { PICTURES } from "./pictures";

/** What one skill or weapon shows comes when it is used. */
const SINGLE = /^(SKILL|BULLET_SKIN)/;
/** What stands there from the first moment. */
const FIRST = /^SEQ_(WAVE_COUNT|GATHER|DIALOG|GUIDE|SECRET|ROLE_LOADING)/;
/** All other clips of these groups come once the scene stands, with the groups that follow it. */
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
