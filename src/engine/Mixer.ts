import type { Sound } from "./Sound";

/** What all sounds share. */
export class Mixer {
    /** Nothing can be heard here, such as in tests. */
    readonly silent = typeof AudioContext === "undefined";
    /** By list: seconds after which a track begins again, or that each of an effect's takes has in its file. */
    readonly lengths = new Map<string, Promise<Record<string, number>>>();
    /** Tracks take much memory once they are decoded: only the last two stay so. */
    readonly tracks: Sound[] = [];
    paused = false;
    private opened: AudioContext | null = null;

    /** Opened when the first sound is there, as it takes a weak phone long; null where all is silent. */
    get context(): AudioContext | null {
        if (!this.silent) this.opened ??= new AudioContext();
        return this.opened;
    }
}
