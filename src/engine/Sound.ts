import { Channel } from "./Channel";
import { Mixer } from "./Mixer";
import { single } from "./single";
import { Time } from "./Time";
import { later } from "./Tween";

/** Milliseconds: two copies of an effect closer together than this only sound like one that is too loud. */
const APART = 50;
/** Seconds at the end of a take in which the next one can already be heard. */
const TRACE = 0.015;

/** A loaded file. Tracks loop without end; effects that are heard often have several takes, which follow one another. */
export class Sound {
    private buffer: Promise<AudioBuffer> | null = null;
    private last = Number.NEGATIVE_INFINITY;
    private number = 0;

    /** Seconds of the loop, or of each take; 0 for an effect that is the whole file. The key of a track: semitones by which effects follow it. */
    constructor(
        private readonly file: Blob | null,
        private readonly loop = 0,
        private readonly take = 0,
        private readonly key = 0,
    ) {}

    get isTrack(): boolean {
        return this.loop > 0;
    }

    /** From a position in seconds, at a volume from 0 to 1. */
    play(position = 0, volume = 1): Channel {
        const channel = new Channel(position, volume, this.loop);
        const mixer = single(Mixer);
        const { context } = mixer;
        if (this.isTrack) mixer.pitch = 2 ** (this.key / 12);
        if (!context) {
            if (!this.isTrack) later(1000, () => channel.end());
        } else if (this.isTrack || (mixer.isAwake && this.isApart()))
            void this.decode(context).then(buffer => channel.begin(context, buffer, this.nextTake(buffer), this.take && this.take - TRACE));
        else queueMicrotask(() => channel.end());
        return channel;
    }

    /** It is decoded anew when it is heard again. */
    forget(): void {
        this.buffer = null;
    }

    private async decode(context: AudioContext): Promise<AudioBuffer> {
        this.buffer ??= this.file!.arrayBuffer().then(data => context.decodeAudioData(data));
        const buffer = await this.buffer;
        single(Mixer).keep(this, buffer);
        return buffer;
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
