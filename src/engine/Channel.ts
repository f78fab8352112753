import { Time } from "./Time";

/** Music files repeat this much of their other end on both sides, so that the loop has no seam. */
const OVERLAP = 0.25;
/** The silence that the files begin with. */
const LEAD = 0.025;
const FADE = 0.6;

/** One sound while it plays. */
export class Channel {
    /** Told when the sound came to its end by itself. */
    onEnd: (() => void) | null = null;
    private gain: GainNode | null = null;
    private source: AudioBufferSourceNode | null = null;
    private started = Time.now();
    private stopped = false;

    constructor(
        private readonly from: number,
        private _volume: number,
        private readonly loop: number,
    ) {}

    get volume(): number {
        return this._volume;
    }
    set volume(volume: number) {
        this._volume = volume;
        this.gain?.gain.setTargetAtTime(volume, this.gain.context.currentTime, 0.02);
    }

    /** Seconds from the start of the sound. */
    get position(): number {
        const position = this.from + (this.clock() - this.started) / 1000;
        return this.loop ? position % this.loop : position;
    }

    stop(): void {
        if (this.stopped) return;
        this.stopped = true;
        const { gain, source } = this;
        if (!gain || !source) return;
        const fade = this.loop ? FADE : 0.02;
        gain.gain.setTargetAtTime(0, gain.context.currentTime, fade / 4);
        source.stop(gain.context.currentTime + fade);
    }

    /** Plays a loop, or an effect: what the buffer holds for some seconds from a place on. */
    begin(context: AudioContext, buffer: AudioBuffer, place = 0, seconds?: number): void {
        if (this.stopped) return;
        this.gain = context.createGain();
        this.gain.gain.value = this._volume;
        this.gain.connect(context.destination);
        this.source = context.createBufferSource();
        this.source.buffer = buffer;
        this.source.connect(this.gain);
        this.source.onended = () => this.end();
        this.source.loop = this.loop > 0;
        this.source.loopStart = OVERLAP;
        this.source.loopEnd = OVERLAP + this.loop;
        if (this.loop) this.source.start(0, OVERLAP + (this.from % this.loop));
        else this.source.start(0, LEAD + place + this.from, seconds);
        this.started = this.clock();
    }

    end(): void {
        this.gain?.disconnect();
        if (this.stopped) return;
        this.stopped = true;
        this.onEnd?.();
    }

    private clock(): number {
        return this.gain ? this.gain.context.currentTime * 1000 : Time.now();
    }
}
