/*
 * Shapes the spectrum of a signal in place, in two ways. filter is for fixed settings: it turns
 * each description into biquad coefficients and runs them one after the other, so a later filter
 * works on the result of the earlier ones. sweep is for a cutoff that moves while the sound lasts,
 * and uses a different structure whose state stays valid when the tuning changes.
 */
import { RATE } from "./signal";

/** A biquad filter: low-pass, high-pass or band-pass, or one that raises a part of the spectrum by some decibels. */
export type Filter = [kind: "low" | "high" | "band" | "peak" | "lowShelf" | "highShelf", hertz: number, width?: number, decibels?: number];

type Coefficients = [b0: number, b1: number, b2: number, a0: number, a1: number, a2: number];

/**
 * The usual formulas for second-order filters, not yet divided by a0. A larger `width` makes
 * `alpha` smaller and the band narrower, contrary to its name. With 0 decibels, peak and shelf
 * filters leave the signal unchanged.
 */
function coefficients([kind, hertz, width = 0.7, decibels = 0]: Filter): Coefficients {
    // Held below half the sample rate, where the sine would reach zero and then turn negative,
    // making the filter unstable.
    const turn = (2 * Math.PI * Math.min(hertz, RATE * 0.49)) / RATE;
    const cos = Math.cos(turn);
    const alpha = Math.sin(turn) / (2 * width);
    // The square root of the gain, as it acts once in the numerator and once in the denominator:
    // for 6 decibels it is about 1.41, and 1.41 * 1.41 is about 2.
    const lift = 10 ** (decibels / 40);
    if (kind === "low") return [(1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha];
    if (kind === "high") return [(1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha];
    if (kind === "band") return [alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha];
    if (kind === "peak") return [1 + alpha * lift, -2 * cos, 1 - alpha * lift, 1 + alpha / lift, -2 * cos, 1 - alpha / lift];
    // Both shelves share one set of formulas; -1 flips the signs that turn the low shelf into the
    // high one.
    const side = kind === "lowShelf" ? 1 : -1;
    const [more, less] = [lift + 1, side * (lift - 1)];
    const slope = 2 * Math.sqrt(lift) * alpha;
    return [
        lift * (more - less * cos + slope),
        side * 2 * lift * (lift - 1 - side * more * cos),
        lift * (more - less * cos - slope),
        more + less * cos + slope,
        -side * 2 * (lift - 1 + side * more * cos),
        more + less * cos - slope,
    ];
}

/** Filters in place. For a loop, the filter first runs over its last `lead` samples, so that there is no click at the start. */
export function filter(signal: Float32Array, filters: Filter[], lead = 0): Float32Array {
    for (const one of filters) {
        const [b0, b1, b2, a0, a1, a2] = coefficients(one);
        // Each filter needs its own memory, which carries over from the lead to the real run.
        const memory = new Float64Array(2);
        const run = (input: Float32Array, output: Float32Array) =>
            biquad(input, output, memory, b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);
        // Its output is thrown away; only the memory matters, which is then as if the loop had
        // just come round. The check is needed because subarray(-0) is the whole signal, not an
        // empty one.
        if (lead) run(signal.subarray(-lead), new Float32Array(lead));
        // Input and output may be the same array, because biquad reads a sample before it writes
        // that place.
        run(signal, signal);
    }
    return signal;
}

/**
 * Expects coefficients already divided by a0. Two stored values are enough for the whole past, and
 * they are written back at the end so that a following call continues without a jump.
 */
function biquad(
    input: Float32Array,
    output: Float32Array,
    memory: Float64Array,
    b0: number,
    b1: number,
    b2: number,
    a1: number,
    a2: number,
): void {
    let near = memory[0];
    let far = memory[1];
    for (let i = 0; i < input.length; i++) {
        const value = input[i];
        const out = b0 * value + near;
        near = b1 * value - a1 * out + far;
        far = b2 * value - a2 * out;
        output[i] = out;
    }
    memory[0] = near;
    memory[1] = far;
}

/** A filter with a changing cutoff, given in hertz for each sample. */
export function sweep(signal: Float32Array, kind: "low" | "high" | "band", hertz: (i: number) => number, width = 1): Float32Array {
    let [first, second] = [0, 0];
    let tuning = 0;
    for (let i = 0; i < signal.length; i++) {
        // The tangent is costly, so the cutoff is read at samples 0, 16, 32 and so on and held in
        // between; `hertz` is not asked for the others.
        if (i % 16 === 0) tuning = Math.tan((Math.PI * Math.min(hertz(i), 18_000)) / RATE);
        // Solves for the high-pass part first, from the input and the two stored states; band and
        // low then follow from it in this order.
        const high = (signal[i] - (tuning + 1 / width) * first - second) / (1 + tuning * (tuning + 1 / width));
        const band = tuning * high + first;
        const low = tuning * band + second;
        first = tuning * high + band;
        second = tuning * band + low;
        // Dividing by `width` keeps the band at full level at its centre, however narrow it is.
        signal[i] = kind === "low" ? low : kind === "high" ? high : band / width;
    }
    return signal;
}
