import type { Job } from "../../jobs";
import { EFFECTS } from "./all";
import { PARTICLES } from "./particles";
import { PICTURES } from "./pictures";

export const jobs = (): Job[] =>
    Object.entries({ ...EFFECTS, ...PARTICLES, ...PICTURES }).map(([key, { groups }]) => ({
        family: "art/effects",
        key,
        groups,
        arg: null,
    }));
