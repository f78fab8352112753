import { decibels, factor, RATE, type Wave } from "./signal";

/** `loop`: the levels at the end of the wave affect its beginning. */
interface Looped {
    loop?: boolean;
}

/** A compressor: lowers passages above the threshold, in decibels. */
export function compress(wave: Wave, threshold: number, ratio: number, { loop }: Looped = {}): void {
    const { length } = wave[0];
    const [rise, fall] = [0.03, 0.3].map(seconds => Math.exp(-1 / (seconds * RATE)));
    let power = 0;
    for (let i = loop ? -Math.min(length, 3 * RATE) : 0; i < length; i++) {
        let now = 0;
        for (const channel of wave) now += channel[i < 0 ? i + length : i] ** 2 / wave.length;
        power = now + (power - now) * (now > power ? rise : fall);
        const over = decibels(power) - threshold;
        if (i < 0 || over <= 0) continue;
        const level = factor(-over * (1 - 1 / ratio));
        for (const channel of wave) channel[i] *= level;
    }
}

/** A limiter with look-ahead: lowers the level smoothly before a peak would exceed the ceiling. */
export function limit(wave: Wave, ceiling: number, { loop }: Looped = {}): void {
    const { length } = wave[0];
    const ahead = Math.min(200, length);
    const release = Math.exp(-1 / (0.1 * RATE));
    const wanted = new Float32Array(length).fill(1);
    for (const channel of wave)
        for (let i = 0; i < length; i++)
            if (Math.abs(channel[i]) > ceiling) wanted[i] = Math.min(wanted[i], ceiling / Math.abs(channel[i]));
    // the reduction for a peak also applies to the `ahead` samples before it
    const held = wanted.slice();
    for (let i = 0; i < length; i++)
        if (wanted[i] < 1)
            for (let j = 1; j <= ahead && (loop || j <= i); j++) {
                const at = i - j < 0 ? i - j + length : i - j;
                held[at] = Math.min(held[at], wanted[i]);
            }
    const level = new Float32Array(length);
    let now = 1;
    for (let i = loop ? -Math.min(length, RATE) : 0; i < length; i++) {
        const at = i < 0 ? i + length : i;
        now = Math.min(held[at], 1 - (1 - now) * release);
        level[at] = now;
    }
    const before = (i: number) => (i >= 0 ? level[i] : loop ? level[i + length] : level[0]);
    let sum = 0;
    for (let i = -ahead; i < 0; i++) sum += before(i);
    for (let i = 0; i < length; i++) {
        sum += level[i] - before(i - ahead);
        for (const channel of wave) channel[i] *= Math.min(1, sum / ahead);
    }
}

/** A transient shaper: shortens the decay after each hit, so that dense drumming stays clear. */
export function tighten(wave: Wave, strength: number): void {
    const { length } = wave[0];
    const [quick, slow] = [0.07, 0.5].map(seconds => Math.exp(-1 / (seconds * RATE)));
    let [near, far] = [0, 0];
    for (let i = -Math.min(length, 2 * RATE); i < length; i++) {
        let now = 0;
        for (const channel of wave) now = Math.max(now, Math.abs(channel[i < 0 ? i + length : i]));
        near = Math.max(now, near * quick);
        far = Math.max(now, far * slow);
        if (i >= 0) for (const channel of wave) channel[i] *= (near / (far + 1e-9)) ** strength;
    }
}
