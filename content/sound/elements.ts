import type { InstrumentName } from "./instruments";

/** A value, or several at equal distances between which it is interpolated while the sound lasts. */
export type Curve = number | number[];

/** What a struck thing is made of. */
export type Material = "wood" | "steel" | "coin" | "glass" | "bell" | "stone" | "gong";

/** How the mouth is shaped. */
export type Vowel = "a" | "o" | "u" | "e" | "i" | "beak";

interface When {
    /** Start in seconds; several repeat the element, each time a little differently. */
    at?: number | number[];
    /** Its peak relative to the other elements; a list for repetitions. */
    level?: number | number[];
}

interface Shaped extends When {
    /** Volume envelope, as a curve over its length; without it the sound starts at once and decays. */
    shape?: number[];
    /** Tremolo: its frequency, and its depth as a share of the level. */
    flutter?: [hertz: Curve, depth: number];
}

export interface Hiss extends Shaped {
    kind: "hiss";
    seconds: number;
    hertz: Curve;
    keep?: "low" | "high" | "band";
    width?: number;
}

export interface Thump extends When {
    kind: "thump";
    seconds: number;
    from: number;
    to: number;
}

export interface Struck extends When {
    kind: "struck";
    seconds: number;
    material: Material;
    hertz: number;
    /** Pitch change at the moment of the hit, as a share of the frequency; it decays quickly. */
    bend?: number;
}

export interface Grains extends Shaped {
    kind: "grains";
    seconds: number;
    perSecond: number;
    range: [low: number, high: number];
    /** Without it the grains are short bursts of noise. */
    material?: Material;
}

export interface Voice extends Shaped {
    kind: "voice";
    seconds: number;
    hertz: Curve;
    vowel: Vowel;
    /** Size of the throat: 1 for a man, more for larger animals. */
    size?: number;
    /** Random changes of the pitch. */
    rough?: number;
    breath?: number;
    vibrato?: [hertz: Curve, depth: Curve];
    /** Number of voices at once, each a little different. */
    crowd?: number;
}

export interface Tone extends Shaped {
    kind: "tone";
    seconds: number;
    hertz: Curve;
    /** Levels of the second and further harmonics. */
    partials?: number[];
    vibrato?: [hertz: Curve, depth: Curve];
}

export interface Tune extends When {
    kind: "tune";
    instrument: InstrumentName;
    notes: string;
    step: number;
    /** Seconds that each note is held; plucked strings decay by themselves. */
    hold?: number;
    force?: Curve;
}

export type Element = Hiss | Thump | Struck | Grains | Voice | Tone | Tune;

type Options<T, Given extends string> = Omit<T, Given | "kind" | "seconds">;

/** Noise around a frequency: air, dust, fire, cloth. */
export const hiss = (seconds: number, hertz: Curve, options: Options<Hiss, "hertz"> = {}): Hiss => ({
    kind: "hiss",
    seconds,
    hertz,
    ...options,
});

/** A low tone of falling pitch: a body, a drum, the ground. */
export const thump = (seconds: number, from: number, to: number, options: Options<Thump, "from" | "to"> = {}): Thump => ({
    kind: "thump",
    seconds,
    from,
    to,
    ...options,
});

export const struck = (
    material: Material,
    seconds: number,
    hertz: number,
    options: Options<Struck, "material" | "hertz"> = {},
): Struck => ({ kind: "struck", material, seconds, hertz, ...options });

/** Many small hits at random times: embers, splinters, pebbles, coins. */
export const grains = (
    seconds: number,
    perSecond: number,
    range: [low: number, high: number],
    options: Options<Grains, "perSecond" | "range"> = {},
): Grains => ({ kind: "grains", seconds, perSecond, range, ...options });

export const voice = (vowel: Vowel, seconds: number, hertz: Curve, options: Options<Voice, "vowel" | "hertz"> = {}): Voice => ({
    kind: "voice",
    vowel,
    seconds,
    hertz,
    ...options,
});

export const tone = (seconds: number, hertz: Curve, options: Options<Tone, "hertz"> = {}): Tone => ({
    kind: "tone",
    seconds,
    hertz,
    ...options,
});

/** Notes on an instrument, one each `step` seconds: degrees of C with ' and , for octaves, + for chords and . for rests. */
export const tune = (
    instrument: InstrumentName,
    notes: string,
    step: number,
    options: Options<Tune, "instrument" | "notes" | "step"> = {},
): Tune => ({ kind: "tune", instrument, notes, step, ...options });
