import type { Job } from "../../jobs";
import { lengthOf } from "./arrange";
import type { Track } from "./Track";
import { TRACKS } from "./tracks/all";

/** Semitones by which effects, whose notes are in C, are transposed to match a track: to its key or the nearest related one. */
const SHIFTS: Record<Track["key"], number> = { C: 0, Db: 1, D: 2, Eb: -2, E: -1, F: 0, Gb: 1, G: 0, Ab: 1, A: 2, Bb: -2, B: -1 };

/** Only the title's music is part of the build; the other tracks are made in the background, while the first players see the prologue. */
export function jobs(): Job[] {
    const loops = Object.fromEntries(Object.entries(TRACKS).map(([key, track]) => [key, [lengthOf(track), SHIFTS[track.key]]]));
    const job = (key: string, arg: unknown, background = false): Job => ({ family: "sound/music", key, groups: [], arg, background });
    return [job("loops", loops), ...Object.entries(TRACKS).map(([key, track]) => job(key, track, key !== "BGM_TITLE"))];
}
