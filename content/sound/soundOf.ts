/*
 * Synthesises sound effects from descriptions: the kind of an element picks its maker, which
 * returns raw samples, and the result is then scaled to a common peak. Most makers add up sines or
 * filter noise and then pass through a shared envelope, while tunes are played by an instrument's
 * preset. Curves for pitch, level and speed all go through the same interpolation. The makers draw
 * from the random source as they go, so adding, removing or reordering a draw changes what comes
 * after it.
 */
import { type Action, perform } from "./bank";
import type { Curve, Element, Grains, Hiss, Material, Struck, Thump, Tone, Tune, Voice, Vowel } from "./elements";
import { filter, sweep } from "./filters";
import { INSTRUMENTS, type Instrument } from "./instruments";
import { amplify, mix, peak, RATE, samples, silence } from "./signal";

type Random = () => number;

/** The partials of each material relative to the first: frequency, level and duration. */
const MATERIALS: Record<Material, [ratio: number, level: number, length: number][]> = {
    wood: [
        [1, 1, 1],
        [2.42, 0.5, 0.5],
        [4.1, 0.25, 0.3],
    ],
    steel: [
        [1, 1, 1],
        [2.756, 0.8, 0.6],
        [5.404, 0.6, 0.42],
        [8.933, 0.35, 0.3],
        [13.34, 0.15, 0.25],
    ],
    coin: [
        [1, 0.5, 1],
        [1.58, 0.9, 0.9],
        [2.33, 1, 0.7],
        [2.92, 0.5, 0.5],
        [3.91, 0.4, 0.35],
    ],
    glass: [
        [1, 1, 1],
        [2.76, 0.35, 0.5],
        [5.4, 0.12, 0.25],
    ],
    bell: [
        [0.5, 0.5, 1],
        [1, 1, 0.8],
        [1.19, 0.5, 0.6],
        [1.5, 0.35, 0.5],
        [2, 0.6, 0.4],
        [2.74, 0.3, 0.3],
        [4.1, 0.15, 0.2],
    ],
    stone: [
        [1, 1, 1],
        [1.47, 0.7, 0.8],
        [2.09, 0.6, 0.6],
        [2.56, 0.4, 0.5],
        [3.38, 0.3, 0.4],
    ],
    gong: [
        [1, 1, 1],
        [1.52, 0.7, 0.9],
        [2.08, 0.8, 0.7],
        [2.61, 0.6, 0.6],
        [3.4, 0.5, 0.5],
        [4.32, 0.4, 0.4],
        [5.7, 0.3, 0.3],
        [7.3, 0.2, 0.2],
    ],
};

/** The formants of each vowel. */
const VOWELS: Record<Vowel, [hertz: number, level: number][]> = {
    a: [
        [850, 1],
        [1250, 0.75],
        [2650, 0.4],
        [3600, 0.25],
    ],
    o: [
        [500, 1],
        [950, 0.7],
        [2400, 0.25],
        [3300, 0.15],
    ],
    u: [
        [340, 1],
        [750, 0.45],
        [2300, 0.12],
    ],
    e: [
        [520, 1],
        [1850, 0.6],
        [2600, 0.4],
        [3500, 0.2],
    ],
    i: [
        [300, 1],
        [2250, 0.6],
        [3000, 0.45],
        [3700, 0.2],
    ],
    beak: [
        [1900, 0.8],
        [3000, 1],
        [4600, 0.4],
    ],
};

/**
 * Semitones of the seven degrees of a major scale above its first.
 */
const LADDER = [0, 2, 4, 5, 7, 9, 11];

/** Renders an element, with a peak of 1. */
export async function soundOf(element: Element, random: Random): Promise<Float32Array> {
    const sound = await makers[element.kind](element as never, random);
    const most = peak([sound]);
    // Silence is left as it is, since multiplying 0 by 1 / 0 would fill it with NaN.
    if (most) amplify([sound], 1 / most);
    return sound;
}

const makers: { [kind in Element["kind"]]: (element: never, random: Random) => Float32Array | Promise<Float32Array> } = {
    hiss(element: Hiss, random) {
        const noise = silence(element.seconds).map(() => random() * 2 - 1);
        const pitch = along(element.hertz, noise.length, true);
        return shaped(sweep(noise, element.keep ?? "band", pitch, element.width ?? 1), element);
    },

    thump({ seconds, from, to }: Thump) {
        let turn = 0;
        const skin = silence(seconds).map((_, i) => {
            // The phase is summed step by step because the pitch keeps falling; a sine of pitch
            // times time would glide wrongly. From 200 to 50 Hz, the pitch is about 125 Hz after
            // 0.02 s.
            turn += (2 * Math.PI * (to + (from - to) * Math.exp((-35 * i) / RATE))) / RATE;
            return Math.sin(turn) + 0.25 * Math.sin(2 * turn);
        });
        return fade(skin);
    },

    struck({ seconds, material, hertz, bend = 0 }: Struck, random) {
        const out = silence(seconds);
        for (const [ratio, level, length] of MATERIALS[material]) {
            const pitch = hertz * ratio * (1 + (random() - 0.5) * 0.006);
            // Leaves out partials near or above half the sample rate, which would fold back as
            // false tones: steel at 1500 Hz loses its last partial at about 20,000 Hz but keeps
            // the one at 13,400.
            if (pitch > 16_000) continue;
            const fall = 6.91 / (seconds * length * RATE);
            let turn = random() * 6;
            for (let i = 0; i < out.length; i++) {
                // A positive bend starts sharp and settles quickly, a negative one starts flat and
                // rises more slowly. With 0.5, a 400 Hz partial starts at 600 Hz and is near 410
                // after 0.1 s.
                turn += (2 * Math.PI * pitch * (1 + bend * Math.exp((-i / RATE) * (bend < 0 ? 9 : 30)))) / RATE;
                out[i] += level * Math.sin(turn) * Math.exp(-i * fall) * Math.min(1, i / 25);
            }
        }
        return fade(out, 2);
    },

    grains(element: Grains, random) {
        const { seconds, perSecond, range, material } = element;
        const [low, high] = range;
        const length = material ? 0.25 : 0.02;
        // The extra length lets a grain that starts at the very end still ring out.
        const out = silence(seconds + length);
        for (let i = 0; i < seconds * perSecond; i++) {
            // Spreads the grains evenly by interval, not by hertz: in a range of 1000 to 4000, a
            // draw of 0.5 gives 2000.
            const pitch = low * (high / low) ** random();
            const grain = material
                ? makers.struck({ kind: "struck", seconds: length * (0.4 + random() * 0.6), material, hertz: pitch } as never, random)
                : fade(
                      filter(
                          silence(length).map(() => random() * 2 - 1),
                          [["band", pitch, 2]],
                      ),
                  );
            // Squaring the draw makes most grains quiet and a few stand out.
            mix(out, grain as Float32Array, samples(random() * seconds), random() ** 2);
        }
        return element.shape ? shaped(out, element) : out;
    },

    voice(element: Voice, random) {
        const { crowd = 1, seconds } = element;
        // Voices of a crowd start up to 0.12 s late, so they get extra room; what still runs past
        // the end is cut off by the mix.
        const out = silence(seconds * (crowd > 1 ? 1.2 : 1));
        for (let i = 0; i < crowd; i++) {
            const pitch = crowd > 1 ? 0.75 + random() * 0.6 : 1;
            mix(out, speak(element, pitch, random), samples(crowd > 1 ? random() * 0.12 : 0), 0.6 + random() * 0.4);
        }
        return out;
    },

    tone(element: Tone, random) {
        const out = silence(element.seconds);
        const pitch = wavering(element, out.length, 0, random);
        let turn = 0;
        for (let i = 0; i < out.length; i++) {
            turn += (2 * Math.PI * pitch(i)) / RATE;
            out[i] = Math.sin(turn);
            element.partials?.forEach((level, k) => {
                out[i] += level * Math.sin(turn * (k + 2));
            });
        }
        return shaped(out, element);
    },

    async tune({ instrument, notes, step, hold = step, force = 100 }: Tune) {
        const { preset, octave = 0, ring = 0, early = 0, filters }: Instrument = INSTRUMENTS[instrument];
        // Chords are separated by spaces, and the notes in one by +: "1+3+5" in octave 0 gives
        // keys 60, 64 and 67. A "." plays nothing but still takes up a step.
        const chords = notes.split(/\s+/);
        const strength = along(force, chords.length);
        const actions = chords.flatMap((chord, i): Action[] =>
            chord === "."
                ? []
                : chord.split("+").flatMap(note => {
                      const key = 60 + octave * 12 + keyOf(note);
                      const at = i * step + 0.05 - early;
                      return [
                          { at, on: key, force: strength(i) },
                          { at: at + Math.max(hold, ring), off: key },
                      ];
                  }),
        );
        const [left, right] = await perform(preset!, actions, chords.length * step + Math.max(hold, ring) + 0.6);
        // Notes are scheduled 0.05 s in, which leaves room to start an instrument `early`; cutting
        // 0.045 s here leaves about 5 ms before a first note that is not early.
        return filter(left.map((value, i) => value + right[i]).subarray(samples(0.045)), filters);
    },
};

/** Semitones above the first degree: "5'" is a twelfth, "6," a third below. */
export function keyOf(note: string): number {
    // Without a match the degree is undefined, so the error comes before the octave marks are
    // read.
    const [, sign, degree, octaves] = /^([#b]?)([1-7])([',]*)$/.exec(note) ?? [];
    if (!degree) throw new Error(`no note: "${note}"`);
    const up = [...octaves].reduce((sum, mark) => sum + (mark === "'" ? 12 : -12), 0);
    return LADDER[Number(degree) - 1] + up + (sign === "#" ? 1 : sign === "b" ? -1 : 0);
}

/** Interpolates a curve over `length` steps; frequencies by ratio. */
export function along(curve: Curve, length: number, ratio = false): (i: number) => number {
    if (typeof curve === "number") return () => curve;
    const last = curve.length - 1;
    return i => {
        // The lower bounds avoid 0 / 0 for a single step, and steps past the end hold the last
        // value. For [0, 1, 0.5] over 5 steps, step 3 lies at place 1.5 and gives 0.75.
        const place = Math.min(last, (i / Math.max(1, length - 1)) * last);
        const [a, b] = [curve[Math.floor(place)], curve[Math.ceil(place)]];
        const part = place % 1;
        // By ratio, halfway from 200 to 800 is 400 and not 500. A zero at either end has no usable
        // ratio and falls back to a straight line.
        return ratio && a && b ? a * (b / a) ** part : a + (b - a) * part;
    };
}

/** An exponential decay to a thousandth over the length. */
function fade(signal: Float32Array, softer = 1): Float32Array {
    const fall = 6.91 / softer / signal.length;
    // Short ramps at both ends keep the signal from clicking. With `softer` at 2, the decay itself
    // only reaches about a thirtieth by the end.
    return signal.map((value, i) => value * Math.exp(-i * fall) * Math.min(1, i / 30, (signal.length - i) / 100));
}

function shaped(signal: Float32Array, { shape, flutter }: { shape?: number[]; flutter?: [Curve, number] }): Float32Array {
    // A given shape replaces the natural decay; without one, the level curve is a constant 1.
    const out = shape ? signal : fade(signal);
    const level = along(shape ?? 1, signal.length);
    const speed = along(flutter?.[0] ?? 0, signal.length);
    const depth = flutter?.[1] ?? 0;
    let turn = 0;
    return out.map((value, i) => {
        turn += (2 * Math.PI * speed(i)) / RATE;
        // Flutter moves the level between 1 - depth and 1, so it only ever makes the sound
        // quieter.
        return value * level(i) * (1 - depth * (0.5 + 0.5 * Math.cos(turn))) * Math.min(1, i / 30);
    });
}

function wavering({ hertz, vibrato }: Voice | Tone, length: number, rough: number, random: Random): (i: number) => number {
    const pitch = along(hertz, length, true);
    const [speed, depth] = (vibrato ?? [0, 0]).map(curve => along(curve, length));
    let [turn, drift] = [0, 0];
    // Keeps its phase and drift between calls, so it has to be called once for each sample, in
    // order. With `rough` at 0 the drift stays 0.
    return i => {
        if (i % 64 === 0) drift = drift * 0.8 + (random() - 0.5) * rough;
        turn += (2 * Math.PI * speed(i)) / RATE;
        return pitch(i) * (1 + drift + depth(i) * Math.sin(turn));
    };
}

/** One voice: vocal cords and breath, filtered by the formants of the mouth. */
function speak(element: Voice, higher: number, random: Random): Float32Array {
    const { vowel, size = 1, rough = 0.04, breath = 0.2, seconds, shape = [0, 1, 0.9, 0.5, 0] } = element;
    const cords = silence(seconds);
    const pitch = wavering(element, cords.length, rough, random);
    let turn = 0;
    for (let i = 0; i < cords.length; i++) {
        const step = (pitch(i) * higher) / RATE;
        turn = (turn + step) % 1;
        // a sawtooth whose jump is rounded, as aliasing would be heard
        const [after, before] = [turn / step, (turn - 1) / step];
        // Corrects just the samples within one step of the jump. With a step of 0.01 and turn at
        // 0.005, `after` is 0.5 and the value becomes -0.74 instead of -0.99.
        const round = after < 1 ? 2 * after - after * after - 1 : before > -1 ? before * before + 2 * before + 1 : 0;
        cords[i] = 2 * turn - 1 - round + (random() * 2 - 1) * breath * (0.4 + turn);
    }
    // Each formant filters its own copy of the cords, as the filter changes its input; the bands
    // are added side by side, not chained. A larger `size` lowers them all, like a bigger mouth.
    const out = silence(seconds);
    for (const [hertz, level] of VOWELS[vowel])
        mix(out, filter(cords.slice(), [["band", (hertz / size) * (higher > 1 ? 1.08 : 1), 5]]), 0, level);
    return shaped(out, { shape, flutter: element.flutter });
}
