import { Mixer } from "./Mixer";
import { single } from "./single";
import { Time } from "./Time";

/** Seconds of the loop's other end that music files repeat on both sides, as encoders and decoders add or lose samples there. */
const OVERLAP = 0.25;
/** Seconds of silence at the start of every file. */
const LEAD = 0.025;
const FADE = 0.6;

/** One playback of a sound. */
export class Channel {
    /** Called when the sound has ended by itself. */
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

    /** Starts a loop, or an effect: the buffer from `place` on, for some seconds or to its end. */
    begin(context: AudioContext, buffer: AudioBuffer, place = 0, seconds = 0): void {
        if (this.stopped) return;
        this.gain = context.createGain();
        this.gain.gain.value = this._volume;
        this.gain.connect(context.destination);
        this.source = context.createBufferSource();
        this.source.buffer = buffer;
        this.source.connect(this.gain);
        if (this.loop) this.beginLoop(this.source);
        else this.beginEffect(this.source, this.gain, LEAD + place + this.from, seconds || buffer.duration);
        this.started = this.clock();
    }

    private beginLoop(source: AudioBufferSourceNode): void {
        Object.assign(source, { loop: true, loopStart: OVERLAP, loopEnd: OVERLAP + this.loop, onended: () => this.end() });
        source.start(0, OVERLAP + (this.from % this.loop));
    }

    private beginEffect(source: AudioBufferSourceNode, gain: GainNode, from: number, seconds: number): void {
        const mixer = single(Mixer);
        mixer.playing++;
        source.onended = () => {
            mixer.playing--;
            this.end();
        };
        gain.gain.value *= mixer.share;
        source.playbackRate.value = mixer.pitch;
        source.start(0, from, seconds);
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
