import { Channel } from "./Channel";
import { Mixer } from "./Mixer";
import { single } from "./single";
import { Time } from "./Time";
import { later } from "./Tween";

/** Milliseconds within which an effect is not played twice, as it would only sound louder. */
const APART = 50;
/** Seconds at the end of a variation in which the next one may already be heard, as MP3 files are not exact. */
const TRACE = 0.015;

/** A loaded sound file. Tracks loop endlessly; frequent effects have several variations in one file, which are played in turn. */
export class Sound {
    private buffer: Promise<AudioBuffer> | null = null;
    private last = Number.NEGATIVE_INFINITY;
    private number = 0;

    /**
     * `loop`: seconds of a track. `take`: seconds of each variation of an effect, 0 if there is only one.
     * `key`: semitones by which a track transposes the effects.
     */
    constructor(
        private readonly file: Blob | null,
        private readonly loop = 0,
        private readonly take = 0,
        private readonly key = 0,
    ) {}

    get isTrack(): boolean {
        return this.loop > 0;
    }

    /** Plays from a position in seconds, at a volume from 0 to 1. */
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

    /** Frees the decoded audio; the next `play` decodes it again. */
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
        // the device's clock may have been set back
        if (Math.abs(now - this.last) < APART) return false;
        this.last = now;
        return true;
    }
}
