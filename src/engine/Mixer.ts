import type { Sound } from "./Sound";
import { Time } from "./Time";

/** Megabytes of decoded effects that are kept, and as much of music. A track alone is larger, so only the last one is kept. */
const KEPT = 12;
/** Milliseconds after the start of a touch in which the browser lets the audio context start. */
const WAKING = 1000;
/** Number of effects that can play at full volume at the same time. */
const CALM = 3;

/** State that all sounds share. */
export class Mixer {
    /** There is no audio, such as in tests. */
    readonly silent = typeof AudioContext === "undefined";
    /** Files by URL, so that each is loaded once. */
    readonly files = new Map<string, Promise<unknown>>();
    paused = false;
    /** Number of effects that are playing. */
    playing = 0;
    /** Playback rate of effects, which transposes them into the key of the music. */
    pitch = 1;
    /** Megabytes of each decoded sound, the last played one at the end. */
    private readonly decoded = { music: new Map<Sound, number>(), effects: new Map<Sound, number>() };
    private opened: AudioContext | null = null;
    private touched = Number.NEGATIVE_INFINITY;

    /** Created with the first sound, as it takes slow phones long; null without audio. */
    get context(): AudioContext | null {
        if (!this.silent) this.opened ??= new AudioContext();
        return this.opened;
    }

    /** False before the first touch and during a phone call: effects would be queued and all play at once later. */
    get isAwake(): boolean {
        return this.context?.state === "running" || Time.now() - this.touched < WAKING;
    }

    /** Volume of an effect when many play at once, so that the mix does not clip. */
    get share(): number {
        return Math.min(1, Math.sqrt(CALM / this.playing));
    }

    /** Browsers only start audio on the player's first touch, and phones stop it during a call. */
    wake(): void {
        if (this.paused || !this.context || this.context.state === "running") return;
        this.touched = Time.now();
        // rejected during a phone call
        this.context.resume().catch(() => {});
    }

    /** Megabytes of decoded sound that are kept. */
    get kept(): number {
        const { music, effects } = this.decoded;
        return [...music.values(), ...effects.values()].reduce((sum, size) => sum + size, 0);
    }

    /** Frees the least recently played sounds. */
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
