import type { Sound } from "./Sound";
import { Time } from "./Time";

/** Megabytes of effects that stay decoded, and as much of music: a track alone takes more, so only the last one stays. */
const KEPT = 12;
/** Milliseconds from the beginning of a touch in which the browser lets the game be heard. */
const WAKING = 1000;
/** Effects that may play at full volume together. */
const CALM = 3;

/** What all sounds share. */
export class Mixer {
    /** Nothing can be heard here, such as in tests. */
    readonly silent = typeof AudioContext === "undefined";
    /** By address, so that each file is loaded once. */
    readonly files = new Map<string, Promise<unknown>>();
    paused = false;
    /** Effects that are heard now. */
    playing = 0;
    /** The speed of effects that puts their notes into the key of the music. */
    pitch = 1;
    /** Megabytes of what is decoded, the sound heard last at the end. */
    private readonly decoded = { music: new Map<Sound, number>(), effects: new Map<Sound, number>() };
    private opened: AudioContext | null = null;
    private touched = Number.NEGATIVE_INFINITY;

    /** Opened when the first sound is there, as it takes a weak phone long; null where all is silent. */
    get context(): AudioContext | null {
        if (!this.silent) this.opened ??= new AudioContext();
        return this.opened;
    }

    /** Before the first touch, and while a call interrupts the game, effects would only pile up. */
    get isAwake(): boolean {
        return this.context?.state === "running" || Time.now() - this.touched < WAKING;
    }

    /** Many effects at once are each softer, so that together they stay below full scale. */
    get share(): number {
        return Math.min(1, Math.sqrt(CALM / this.playing));
    }

    /** Browsers stay silent until the player's first touch, and phones after a call. */
    wake(): void {
        if (this.paused || !this.context || this.context.state === "running") return;
        this.touched = Time.now();
        // refused while the call lasts
        this.context.resume().catch(() => {});
    }

    /** Megabytes of sound that stay decoded. */
    get kept(): number {
        const { music, effects } = this.decoded;
        return [...music.values(), ...effects.values()].reduce((sum, size) => sum + size, 0);
    }

    /** Lets go of what was not heard for longest. */
    keep(sound: Sound, { length, numberOfChannels }: AudioBuffer): void {
        const list = this.decoded[sound.isTrack ? "music" : "effects"];
        list.delete(sound);
        list.set(sound, (4 * length * numberOfChannels) / (1 << 20));
        let room = KEPT;
        for (const [one, size] of [...list].reverse()) {
            room -= size;
            if (room >= 0 || one === sound) continue;
            one.forget();
            list.delete(one);
        }
    }
}
