/*
 * Makes reverb by convolving each channel with a synthetic impulse response of decaying noise and
 * a few early reflections. The convolution goes through a fast Fourier transform piece by piece
 * and adds up the overlapping results. The noise comes from fixed seeds, so the same settings give
 * the same room each time. The transform is also open to callers that need a spectrum.
 */
import { type Filter, filter } from "./filters";
import { numbers, RATE, type Wave } from "./signal";

/**
 * Cosines and sines by transform size, kept as long as the module lives. Transforms share these
 * arrays, so nothing may write to them.
 */
const turns = new Map<number, [cos: Float64Array, sin: Float64Array]>();

function turnsOf(length: number): [Float64Array, Float64Array] {
    let found = turns.get(length);
    if (!found) {
        const angles = Float64Array.from({ length: length / 2 }, (_, i) => (-2 * Math.PI * i) / length);
        found = [angles.map(Math.cos), angles.map(Math.sin)];
        turns.set(length, found);
    }
    return found;
}

/** Fast Fourier transform in place; the length is a power of two. */
export function transform(real: Float64Array, imaginary: Float64Array, back = false): void {
    const { length } = real;
    // Puts the values in bit-reversed order, with j counting as the mirror image of i: for length
    // 8, index 1 (001) swaps with 4 (100). Skipping i >= j keeps a pair from being swapped back.
    for (let i = 1, j = 0; i < length; i++) {
        let bit = length >> 1;
        for (; j & bit; bit >>= 1) j ^= bit;
        j ^= bit;
        if (i >= j) continue;
        [real[i], real[j]] = [real[j], real[i]];
        [imaginary[i], imaginary[j]] = [imaginary[j], imaginary[i]];
    }
    for (let size = 2; size <= length; size *= 2) {
        const half = size / 2;
        const [cos, sin] = turnsOf(size);
        for (let start = 0; start < length; start += size)
            for (let k = 0; k < half; k++) {
                const [a, b] = [start + k, start + k + half];
                const s = back ? -sin[k] : sin[k];
                const x = real[b] * cos[k] - imaginary[b] * s;
                const y = real[b] * s + imaginary[b] * cos[k];
                real[b] = real[a] - x;
                imaginary[b] = imaginary[a] - y;
                real[a] += x;
                imaginary[a] += y;
            }
    }
    if (!back) return;
    for (let i = 0; i < length; i++) {
        real[i] /= length;
        imaginary[i] /= length;
    }
}

/** Convolves a signal with the impulse response of a room. */
function convolve(signal: Float32Array, echo: Float32Array): Float32Array {
    let size = 1;
    while (size < echo.length * 2) size *= 2;
    // The longest piece whose convolution still fits the transform, so that its end does not wrap
    // round onto its start: an echo of 3 samples gives size 8 and step 6, and 6 + 3 - 1 = 8.
    const step = size - echo.length + 1;
    const out = new Float32Array(signal.length + echo.length);
    const [echoReal, echoImaginary] = [new Float64Array(size), new Float64Array(size)];
    echoReal.set(echo);
    transform(echoReal, echoImaginary);
    // two pieces of the signal share a transform, as its real and its imaginary part
    for (let start = 0; start < signal.length; start += 2 * step) {
        const [real, imaginary] = [new Float64Array(size), new Float64Array(size)];
        real.set(signal.subarray(start, start + step));
        imaginary.set(signal.subarray(start + step, start + 2 * step));
        transform(real, imaginary);
        for (let i = 0; i < size; i++) {
            const value = real[i] * echoReal[i] - imaginary[i] * echoImaginary[i];
            imaginary[i] = real[i] * echoImaginary[i] + imaginary[i] * echoReal[i];
            real[i] = value;
        }
        // The echo has no imaginary part of its own, so on the way back the first piece comes out
        // in the real part and the second in the imaginary part, unmixed.
        transform(real, imaginary, true);
        for (let i = 0; i < size && start + i < out.length; i++) out[start + i] += real[i];
        for (let i = 0; i < size && start + step + i < out.length; i++) out[start + step + i] += imaginary[i];
    }
    return out;
}

const EARLY = 9;

/** A synthetic impulse response, different for each ear: `seconds` until it has decayed by 60 dB, `bright` for hard walls. */
function echo(seconds: number, bright: number, seed: number): Float32Array {
    const random = numbers(seed);
    const before = 0.015 * RATE;
    const out = new Float32Array(Math.ceil(Math.min(4, seconds * 1.1) * RATE + before));
    const bands: [filters: Filter[], length: number, level: number][] = [
        [
            [
                ["low", 350, 0.6],
                ["low", 350, 0.6],
            ],
            1.15,
            0.9,
        ],
        [[["band", 800, 0.6]], 1, 1],
        [[["band", 2200, 0.6]], 0.75, 0.9],
        [
            [
                ["high", 4500, 0.6],
                ["high", 4500, 0.6],
            ],
            bright,
            0.45,
        ],
    ];
    for (const [filters, length, level] of bands) {
        const noise = filter(
            Float32Array.from(out, () => random() * 2 - 1),
            filters,
        );
        // 6.91 is about the natural logarithm of 1000, so a band falls by 60 dB in `seconds *
        // length`; a smaller length makes it die away sooner.
        const fall = 6.91 / (seconds * length * RATE);
        for (let i = Math.floor(before); i < out.length; i++)
            out[i] += noise[i] * level * Math.exp((before - i) * fall) * Math.min(1, (i - before) / 900 + 0.15);
    }
    for (let i = 0; i < EARLY; i++) {
        const at = (0.007 + random() * 0.055) * RATE;
        if (at < out.length) out[Math.floor(at)] += (random() < 0.5 ? -0.9 : 0.9) * Math.exp((-22 * at) / RATE);
    }
    filter(out, [
        ["high", 220],
        ["low", 10_000, 0.6],
    ]);
    // Scales the total energy to 1, so that a long decay is not louder merely for having more
    // samples: 3 and 4 would become 0.6 and 0.8.
    const power = Math.sqrt(out.reduce((sum, value) => sum + value * value, 0));
    return out.map(value => value / power);
}

/** Only the reverb, in stereo; it is longer than the wave by its decay. */
export function reverberate([left, right = left]: Wave, seconds: number, bright = 0.45): Wave {
    // Different seeds make the two echoes unlike each other, so even a mono wave, whose channel
    // then serves both ears, gets a wide reverb.
    return [convolve(left, echo(seconds, bright, 7)), convolve(right, echo(seconds, bright, 998))];
}
