import type { InstrumentName } from "./instruments";

/** A value, or several that follow one another evenly while the sound lasts. */
export type Curve = number | number[];

/** What a struck thing is made of. */
export type Material = "wood" | "steel" | "coin" | "glass" | "bell" | "stone" | "gong";

/** How the mouth is shaped. */
export type Vowel = "a" | "o" | "u" | "e" | "i" | "beak";

interface When {
    /** Seconds from the beginning; several moments repeat the element, each time a little differently. */
    at?: number | number[];
    /** Its peak against the other elements; a list for repetitions. */
    level?: number | number[];
}

interface Shaped extends When {
    /** How loud it is over its length; without it, a blow that fades. */
    shape?: number[];
    /** Grows and shrinks a number of times a second, by a share of its level. */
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
    /** Higher (or lower) by this share at the moment of the blow. */
    bend?: number;
}

export interface Grains extends Shaped {
    kind: "grains";
    seconds: number;
    perSecond: number;
    range: [low: number, high: number];
    /** Without it they are crackles. */
    material?: Material;
}

export interface Voice extends Shaped {
    kind: "voice";
    seconds: number;
    hertz: Curve;
    vowel: Vowel;
    /** Of the head: 1 for a man, less for something larger. */
    size?: number;
    /** How unsteady the pitch is. */
    rough?: number;
    breath?: number;
    vibrato?: [hertz: Curve, depth: Curve];
    /** Several at once, none quite like the others. */
    crowd?: number;
}

export interface Tone extends Shaped {
    kind: "tone";
    seconds: number;
    hertz: Curve;
    /** Strength of the partials above the first. */
    partials?: number[];
    vibrato?: [hertz: Curve, depth: Curve];
}

export interface Tune extends When {
    kind: "tune";
    instrument: InstrumentName;
    notes: string;
    step: number;
    /** Seconds that each note is held; plucked ones ring on. */
    hold?: number;
    force?: Curve;
}

export type Element = Hiss | Thump | Struck | Grains | Voice | Tone | Tune;

type Options<T, Given extends string> = Omit<T, Given | "kind" | "seconds">;

/** Moving air, dust, fire, cloth: noise around a frequency. */
export const hiss = (seconds: number, hertz: Curve, options: Options<Hiss, "hertz"> = {}): Hiss => ({
    kind: "hiss",
    seconds,
    hertz,
    ...options,
});

/** A body, a drum skin, the ground: a falling low tone. */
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

/** Embers, splinters, pebbles, coins: many small blows at random. */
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
