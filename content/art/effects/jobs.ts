import type { Job } from "../../jobs";
import { EFFECTS } from "./all";
import { PARTICLES } from "./particles";
import { PICTURES } from "./pictures";

/** What one skill or weapon shows. */
const LATER = /^(SKILL|BULLET_SKIN)/;

export const jobs = (): Job[] =>
    Object.entries({ ...EFFECTS, ...PARTICLES, ...PICTURES }).map(([key, { groups }]) => ({
        family: "art/effects",
        key,
        groups,
        later: LATER.test(key),
        arg: null,
    }));
