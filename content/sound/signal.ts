/** Samples of a second. */
export const RATE = 44_100;

/** Its channels (one or two), equally long. */
export type Wave = Float32Array[];

export const samples = (seconds: number): number => Math.round(seconds * RATE);
export const silence = (seconds: number): Float32Array => new Float32Array(Math.ceil(seconds * RATE));

/** A level in decibels as a factor. */
export const factor = (decibels: number): number => 10 ** (decibels / 20);
export const decibels = (power: number): number => 10 * Math.log10(power + 1e-12);

export const hertz = (key: number): number => 440 * 2 ** ((key - 69) / 12);

/** Numbers from 0 to 1, the same ones for the same seed, and quick enough for noise. */
export function numbers(seed: number): () => number {
    let state = Math.imul(seed + 1, 0x9e3779b1) | 1;
    return () => {
        state ^= state << 13;
        state ^= state >>> 17;
        state ^= state << 5;
        return (state >>> 0) / 4294967296;
    };
}

export function peak(wave: Wave): number {
    let most = 0;
    for (const channel of wave) for (const value of channel) most = Math.max(most, Math.abs(value));
    return most;
}

export function amplify(wave: Wave, by: number): void {
    for (const channel of wave) for (let i = 0; i < channel.length; i++) channel[i] *= by;
}

/** Adds a signal to another from a sample on; what does not fit is cut off. */
export function mix(target: Float32Array, signal: Float32Array, at = 0, level = 1): void {
    const end = Math.min(signal.length, target.length - at);
    for (let i = Math.max(0, -at); i < end; i++) target[at + i] += signal[i] * level;
}

/** Lets what lies beyond a loop's ends sound at its other end; `before` samples come before its start. */
export function wrap(signal: Float32Array, length: number, before = 0): Float32Array {
    const loop = new Float32Array(length);
    for (let i = 0, at = (length - (before % length)) % length; i < signal.length; i++) {
        loop[at] += signal[i];
        if (++at === length) at = 0;
    }
    return loop;
}
