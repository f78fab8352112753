import type { Sound } from "./Sound";

/** What all sounds share. */
export class Mixer {
    /** Null where there is no sound, such as in tests. */
    readonly context = typeof AudioContext === "undefined" ? null : new AudioContext();
    /** By list: seconds after which a track begins again, or that each of an effect's takes has in its file. */
    readonly lengths = new Map<string, Promise<Record<string, number>>>();
    /** Tracks take much memory once they are decoded: only the last two stay so. */
    readonly tracks: Sound[] = [];
    paused = false;
}
