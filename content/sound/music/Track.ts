import type { InstrumentName } from "../instruments";

/** Usually eight bars: the chords and the notes of all parts, in numbered notation. */
export interface Section {
    /** One a bar: "1", "6m" (minor), "5s" (fourth for the third), "15" (fifth alone), "1/3" (another bass). */
    chords: string;
    /**
     * By instrument; "violins 2" is a second group of violins.
     * A tune: "5^ 61' 6 5 | 3~ - 53 2", one token a beat, symbols in a token share it. 0 rests, - holds, ' and , are octaves;
     * ^ grace note, ~ slide from below, * many strokes, ! accent, G and g sweep over the strings.
     * "@02 34 | …" steps through the tones of each chord, "%60" holds chords around a key,
     * "L:X..x o..." drums (X loud, x, o soft, r roll; "@2": the pattern lasts two bars; "+": a fill at the end).
     */
    parts: { [part in InstrumentName | `${InstrumentName} 2`]?: string };
    /** Makes parts louder or softer in this section, in steps of MIDI velocity. */
    force?: { [part in InstrumentName | `${InstrumentName} 2`]?: number };
}

export type PartName = keyof Section["parts"];

/** A piece of music that begins again when it ends. */
export interface Track {
    key: "C" | "Db" | "D" | "Eb" | "E" | "F" | "Gb" | "G" | "Ab" | "A" | "Bb" | "B";
    /** Beats a minute. */
    tempo: number;
    /** In a bar: 4 if not given. */
    beats?: number;
    /** The share of a beat that its first half takes; 0.5 is even. */
    swing?: number;
    /** Reverb: its length in seconds, and its brightness. */
    room: [seconds: number, bright?: number];
    form: string[];
    sections: Record<string, Section>;
    /** Decibels louder than these instruments usually are. */
    mix?: { [part in PartName]?: number };
}
