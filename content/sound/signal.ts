/** Samples per second. */
export const RATE = 44_100;

/** Samples of one or two channels of equal length. */
export type Wave = Float32Array[];

export const samples = (seconds: number): number => Math.round(seconds * RATE);
export const silence = (seconds: number): Float32Array => new Float32Array(Math.ceil(seconds * RATE));

/** Converts decibels to a factor. */
export const factor = (decibels: number): number => 10 ** (decibels / 20);
export const decibels = (power: number): number => 10 * Math.log10(power + 1e-12);

export const hertz = (key: number): number => 440 * 2 ** ((key - 69) / 12);

/** A seeded random generator from 0 to 1, fast enough for noise. */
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

/** Adds a signal to another from a sample on; the rest is cut off. */
export function mix(target: Float32Array, signal: Float32Array, at = 0, level = 1): void {
    const end = Math.min(signal.length, target.length - at);
    for (let i = Math.max(0, -at); i < end; i++) target[at + i] += signal[i] * level;
}

/** Makes a loop: adds what is before its start and after its end to its other end. The loop starts at the sample `before`. */
export function wrap(signal: Float32Array, length: number, before = 0): Float32Array {
    const loop = new Float32Array(length);
    for (let i = 0, at = (length - (before % length)) % length; i < signal.length; i++) {
        loop[at] += signal[i];
        if (++at === length) at = 0;
    }
    return loop;
}
