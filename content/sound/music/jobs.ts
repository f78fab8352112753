import type { Job } from "../../jobs";
import { lengthOf } from "./arrange";
import { TRACKS } from "./tracks/all";

/** Only the title's music is there from the start; the rest follows while the first players see the prologue. */
export function jobs(): Job[] {
    const loops = Object.fromEntries(Object.entries(TRACKS).map(([key, track]) => [key, lengthOf(track)]));
    const job = (key: string, arg: unknown, background = false): Job => ({ family: "sound/music", key, groups: [], arg, background });
    return [job("loops", loops), ...Object.entries(TRACKS).map(([key, track]) => job(key, track, key !== "BGM_TITLE"))];
}
