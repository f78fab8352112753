import { Channel } from "./Channel";
import { Mixer } from "./Mixer";
import { single } from "./single";
import { Time } from "./Time";
import { later } from "./Tween";

/** Of one effect: copies at once, and milliseconds between two. */
const MOST = 4;
const APART = 50;

/** A loaded file; tracks that loop do so without end. */
export class Sound {
    buffer: AudioBuffer | null = null;
    private readonly channels = new Set<Channel>();
    private last = Number.NEGATIVE_INFINITY;

    constructor(
        private readonly data: ArrayBuffer | null,
        private readonly loop: number,
    ) {}

    /** From a position in seconds, at a volume from 0 to 1. */
    play(position = 0, volume = 1): Channel {
        const channel = new Channel(position, volume, this.loop);
        const { context } = single(Mixer);
        if (!context) {
            if (!this.loop) later(1000, () => channel.end());
        } else if (this.loop || (context.state === "running" && this.free(channel)))
            void this.decode(context).then(buffer => channel.begin(context, buffer));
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

    /** The ear hears no more than a few copies of one effect, and none that come at the same moment. */
    private free(channel: Channel): boolean {
        const now = Time.now();
        for (const one of this.channels) if (one.position > (this.buffer?.duration ?? 1)) this.channels.delete(one);
        if (this.channels.size >= MOST || now - this.last < APART) return false;
        this.last = now;
        this.channels.add(channel);
        return true;
    }
}
