import { Channel } from "./Channel";
import { Mixer } from "./Mixer";
import { single } from "./single";
import { Time } from "./Time";
import { later } from "./Tween";

/** Milliseconds: two copies of an effect closer together than this only sound like one that is too loud. */
const APART = 50;

/** A loaded file. Tracks loop without end; effects that are heard often have several takes, which follow one another. */
export class Sound {
    buffer: AudioBuffer | null = null;
    private last = Number.NEGATIVE_INFINITY;
    private number = 0;

    /** Seconds of the loop, or of each take; 0 for an effect that is the whole file. */
    constructor(
        private readonly data: ArrayBuffer | null,
        private readonly loop = 0,
        private readonly take = 0,
    ) {}

    /** From a position in seconds, at a volume from 0 to 1. */
    play(position = 0, volume = 1): Channel {
        const channel = new Channel(position, volume, this.loop);
        const { context } = single(Mixer);
        if (!context) {
            if (!this.loop) later(1000, () => channel.end());
        } else if (this.loop || (context.state === "running" && this.isApart()))
            void this.decode(context).then(buffer => channel.begin(context, buffer, this.nextTake(buffer), this.take || undefined));
        else queueMicrotask(() => channel.end());
        return channel;
    }

    async decode(context: AudioContext): Promise<AudioBuffer> {
        const { tracks } = single(Mixer);
        if (this.loop) {
            const at = tracks.indexOf(this);
            if (at >= 0) tracks.splice(at, 1);
            tracks.push(this);
            if (tracks.length > 2) tracks.shift()!.buffer = null;
        }
        this.buffer ??= await context.decodeAudioData(this.data!.slice(0));
        return this.buffer;
    }

    private nextTake({ duration }: AudioBuffer): number {
        return this.take ? this.take * (this.number++ % Math.floor(duration / this.take)) : 0;
    }

    private isApart(): boolean {
        const now = Time.now();
        if (now - this.last < APART) return false;
        this.last = now;
        return true;
    }
}
