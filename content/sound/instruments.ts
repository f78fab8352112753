/*
 * Describes how the instruments of the music are played, filtered and placed in the mix, as plain
 * data for whatever renders them. An entry takes its sound from a preset of the bank or, like
 * `opera`, builds it from synthetic elements. The keys of the table also become the type of
 * instrument names that tune in elements.ts accepts, so the two files depend on each other. That
 * works because the import there is of a type only and vanishes at run time; a real import in that
 * direction could run this table before hiss, struck and thump exist.
 */
import type { Preset } from "./bank";
import { type Element, hiss, struck, thump } from "./elements";
import type { Filter } from "./filters";

/** An instrument of the game's music. */
export interface Instrument {
    /** Preset of the sound bank; without it, `strokes` are all that it plays. */
    preset?: Preset;
    /**
     * How a note is sounded, not the family of the instrument: horns, trumpets and trombones are
     * "bowed" here, and the sheng is "held" like the choir. Other fields go with it in the table.
     * Blown, bowed and held entries have an `early`, plucked ones a `ring` except for `spiccato`,
     * and drummed ones name their sounds by letter in `keys` or `strokes`.
     */
    play: "plucked" | "blown" | "bowed" | "held" | "drummed";
    /** Its place in the mix: volume in decibels, panning from -1 (left) to 1, and reverb send in decibels. */
    seat: [level: number, side: number, room: number];
    /**
     * Listed in the form that filter takes, which applies them in order. In the table the list
     * opens with a high-pass, from 30 Hz for the great drum to 500 Hz for the glockenspiel, which
     * clears away what lies below the instrument's range so that it does not muddy the mix.
     */
    filters: Filter[];
    /**
     * Counted in whole octaves, not semitones: -1 for low instruments such as the cello and tuba,
     * 1 for high ones such as the celesta. It is also part of what sets guqin and zheng apart, as
     * both use program 107.
     */
    octave?: number;
    /** Seconds that its notes start before the beat, to make up for a slow attack. */
    early?: number;
    /** Plucked: seconds that a string sounds. */
    ring?: number;
    /**
     * The depth is in semitones: for the dizi, 5.2 waves a second of 0.16 semitones, a change of
     * about 0.9 percent in frequency. The `vibrato` of tones and voices in elements.ts has no such
     * unit, so do not carry numbers from one to the other.
     */
    vibrato?: [hertz: number, semitones: number];
    /** Slides from note to note (portamento). */
    glides?: boolean;
    /** Notes a second when a note is played as a tremolo. */
    tremolo?: number;
    /** Adds a synthetic steel string: decibels relative to the samples, and seconds until it has decayed. */
    string?: [level: number, seconds: number];
    /** Short strokes, cut from long tones. */
    spiccato?: boolean;
    /** Saturation, which adds harmonics. */
    drive?: number;
    /** Drums: the MIDI key of each letter in a pattern. */
    keys?: Record<string, number>;
    /** Drums: synthetic sounds by letter, in place of a preset. */
    strokes?: Record<string, Element[]>;
    /** Drums: how much of the decay is cut off, and how loud the attack of the stick is. */
    tight?: number;
    /**
     * Both work together: the taiko, with 0.8 and 1, is short and sharp, while the great drum,
     * with 0.35 for both, keeps more of its decay and a softer attack, though the two share
     * program 116 in different banks.
     */
    stick?: number;
}

/**
 * Named after what it removes: the result is a high-pass, which lets through what lies above
 * `hertz`. As no width is given, coefficients uses its default of 0.7. Do not mistake it for the
 * "low" kind, which would keep the bass and drop the rest.
 */
const low = (hertz: number): Filter => ["high", hertz];
/**
 * Raises or lowers everything above `hertz`: 3 decibels make it about 1.41 times as strong, -3
 * about 0.71 times. The 0.7 equals the default width but has to be written out, because the
 * decibels come after it in the tuple.
 */
const air = (hertz: number, decibels: number): Filter => ["highShelf", hertz, 0.7, decibels];

/**
 * Checked with `satisfies` rather than given a type, so that a wrong field is an error while the
 * exact keys survive for InstrumentName. Letters of drums are case-sensitive: `S` and `s` of the
 * kit are different keys. The layers of an `opera` stroke have no `at` and so start together.
 * Their `bend` gives the direction of the glide: `x` starts near 620 * 0.86 = 533 Hz and rises to
 * 620, and `D` starts near 240 * 1.1 = 264 Hz and falls to 240.
 */
export const INSTRUMENTS = {
    dizi: {
        preset: { program: 73 },
        play: "blown",
        seat: [0, -0.1, -9],
        early: 0.035,
        vibrato: [5.2, 0.16],
        drive: 2.2,
        filters: [low(300), ["peak", 3200, 0.9, 4], air(6000, 3)],
    },
    piccolo: { preset: { program: 72 }, play: "blown", seat: [-3, 0.15, -9], early: 0.02, vibrato: [5.6, 0.12], filters: [low(400)] },
    xiao: {
        preset: { program: 77 },
        play: "blown",
        seat: [0, -0.1, -5],
        early: 0.05,
        vibrato: [4.6, 0.22],
        filters: [low(180), air(5000, -2)],
    },
    /** Clay flute. */
    xun: {
        preset: { program: 79 },
        play: "blown",
        seat: [0, 0.1, -6],
        early: 0.03,
        vibrato: [4.4, 0.15],
        filters: [low(180), air(5000, -2)],
    },
    suona: {
        preset: { program: 111 },
        play: "blown",
        seat: [-1.5, 0.1, -9],
        early: 0.015,
        vibrato: [5.8, 0.2],
        filters: [low(250), ["peak", 2600, 1, -2], air(6000, -5)],
    },
    /** Mouth organ. */
    sheng: { preset: { program: 20 }, play: "held", seat: [-9, -0.25, -9], early: 0.03, filters: [low(180), air(5000, -3)] },
    oboe: { preset: { program: 68 }, play: "blown", seat: [0, 0.15, -9], early: 0.03, vibrato: [5, 0.12], filters: [low(200)] },
    clarinet: { preset: { program: 71 }, play: "blown", seat: [0, -0.2, -10], early: 0.03, filters: [low(130)] },
    bassoon: { preset: { program: 70 }, play: "blown", octave: -1, seat: [0, 0.2, -11], early: 0.025, filters: [low(70), air(4000, 2)] },
    tuba: { preset: { program: 58 }, play: "blown", octave: -1, seat: [-5, 0.1, -13], early: 0.03, filters: [low(40)] },
    whistle: {
        preset: { program: 78 },
        play: "blown",
        seat: [-2, 0, -6],
        early: 0.03,
        vibrato: [5.4, 0.15],
        filters: [low(400), air(6000, -4)],
    },
    horns: {
        preset: { program: 60 },
        play: "bowed",
        seat: [0, 0.2, -8],
        early: 0.04,
        filters: [low(110), ["peak", 500, 1, -2], air(3000, 2)],
    },
    trumpets: { preset: { program: 56 }, play: "bowed", seat: [-2, 0.2, -9], early: 0.02, filters: [low(180), air(5000, -3)] },
    trombones: { preset: { program: 57 }, play: "bowed", octave: -1, seat: [-6, 0.3, -9], early: 0.05, filters: [low(60)] },

    erhu: {
        preset: { program: 40, skip: [0.12, 0.035] },
        play: "bowed",
        seat: [0, 0.12, -8],
        early: 0.045,
        glides: true,
        filters: [low(220), ["peak", 750, 1.1, 4], ["peak", 1700, 1.4, 3], ["peak", 3200, 1, -3], air(7000, -5)],
    },
    violins: {
        preset: { program: 48, bank: 20, skip: [0.11, 0.03] },
        play: "bowed",
        seat: [0, -0.25, -9],
        early: 0.025,
        filters: [low(180), air(6000, -2)],
    },
    cello: {
        preset: { program: 42, skip: [0.14, 0.04] },
        play: "bowed",
        octave: -1,
        seat: [-4, 0.22, -9],
        early: 0.03,
        filters: [low(60)],
    },
    basses: {
        preset: { program: 48, bank: 50, skip: [0.12, 0.025] },
        play: "bowed",
        octave: -1,
        seat: [-11, 0.05, -16],
        early: 0.02,
        filters: [low(36), ["peak", 250, 1, -2]],
    },
    strings: {
        preset: { program: 49, skip: [0.06, 0.12] },
        play: "held",
        seat: [-10, 0, -8],
        early: 0.08,
        filters: [low(110), ["peak", 400, 1, -2], air(6000, -2)],
    },
    tremolo: { preset: { program: 44 }, play: "held", seat: [-9, -0.2, -8], early: 0.05, filters: [low(140)] },
    choir: {
        preset: { program: 52, skip: [0.15, 0.1] },
        play: "held",
        seat: [-8, 0, -6],
        early: 0.07,
        filters: [low(140), air(6000, -2)],
    },
    pad: { preset: { program: 89 }, play: "held", seat: [-10, 0, -9], early: 0.2, filters: [low(120), air(4000, -3)] },
    spiccato: {
        preset: { program: 48, bank: 40 },
        play: "plucked",
        seat: [-7, -0.2, -13],
        spiccato: true,
        filters: [low(75), ["peak", 300, 1, -2], ["peak", 2200, 1, 3]],
    },

    zheng: {
        preset: { program: 107 },
        play: "plucked",
        seat: [-4, 0.35, -11],
        ring: 2.2,
        string: [-8, 3.2],
        filters: [low(90), ["peak", 260, 1, -1.5], air(4500, 4)],
    },
    guqin: {
        preset: { program: 107 },
        play: "plucked",
        octave: -1,
        seat: [-3, 0.3, -5],
        ring: 3.5,
        string: [-6, 4.5],
        filters: [low(60), ["peak", 180, 1, 2], air(5000, -1)],
    },
    pipa: {
        preset: { program: 25, bank: 16 },
        play: "plucked",
        seat: [-8, 0.4, -12],
        ring: 0.7,
        tremolo: 13,
        filters: [low(160), ["peak", 2400, 1, 3]],
    },
    /** Hammered dulcimer. */
    yangqin: { preset: { program: 15 }, play: "plucked", seat: [-10, -0.45, -10], ring: 1.4, tremolo: 11, filters: [low(160)] },
    /** Moon lute. */
    ruan: { preset: { program: 24 }, play: "plucked", seat: [-9, -0.3, -14], ring: 1.2, filters: [low(70)] },
    sanxian: { preset: { program: 105 }, play: "plucked", seat: [-7, 0.3, -13], ring: 0.5, filters: [low(130), air(5000, -3)] },
    harp: { preset: { program: 46 }, play: "plucked", seat: [-7, -0.35, -9], ring: 2.5, filters: [low(80)] },
    piano: { preset: { program: 0 }, play: "plucked", seat: [-4, -0.1, -10], ring: 1.8, filters: [low(60), air(4000, -3)] },
    pizzicato: { preset: { program: 45 }, play: "plucked", seat: [-11, 0.1, -12], early: 0.04, ring: 0.5, filters: [low(60)] },
    marimba: { preset: { program: 12 }, play: "plucked", seat: [-7, -0.3, -10], ring: 0.8, filters: [low(90)] },
    xylophone: { preset: { program: 13 }, play: "plucked", seat: [-9, 0.35, -11], ring: 0.5, filters: [low(250), air(7000, -3)] },
    glockenspiel: {
        preset: { program: 9 },
        play: "plucked",
        octave: 1,
        seat: [-12, 0.3, -8],
        ring: 1.8,
        filters: [low(500), air(7000, -3)],
    },
    celesta: { preset: { program: 8 }, play: "plucked", octave: 1, seat: [-9, 0.3, -7], ring: 2, filters: [low(250)] },
    musicBox: { preset: { program: 10 }, play: "plucked", octave: 1, seat: [-8, -0.2, -7], ring: 1.8, filters: [low(250), air(6000, -3)] },
    bells: { preset: { program: 14 }, play: "plucked", seat: [-12, -0.4, -5], ring: 3, filters: [low(200), air(4000, -2)] },

    taiko: {
        preset: { program: 116 },
        play: "drummed",
        seat: [-4, 0, -13],
        keys: { L: 36, M: 45, H: 52 },
        tight: 0.8,
        stick: 1,
        filters: [["high", 46, 0.8], ["lowShelf", 75, 0.7, -4], ["peak", 130, 0.9, 2], ["peak", 380, 1, -3], air(1800, 7)],
    },
    greatDrum: {
        preset: { program: 116, bank: 8 },
        play: "drummed",
        seat: [-7, 0, -6],
        keys: { L: 36, M: 43 },
        tight: 0.35,
        stick: 0.35,
        filters: [low(30)],
    },
    blocks: {
        preset: { program: 115, bank: 1 },
        play: "drummed",
        seat: [-17, 0.4, -7],
        keys: { L: 62, M: 67, H: 72 },
        filters: [low(300)],
    },
    /** Crash, splash, China cymbal, tam-tam, snare, triangle, tambourine. */
    kit: {
        preset: { program: 48, drums: true },
        play: "drummed",
        seat: [-13, 0.15, -9],
        keys: { C: 57, S: 55, H: 52, W: 49, s: 38, t: 81, j: 54 },
        filters: [low(250), air(9000, -2)],
    },
    /** The opera's metal: the small gong that rises, the large one that falls, and hand cymbals, open or choked. */
    opera: {
        play: "drummed",
        seat: [-12, -0.3, -11],
        strokes: {
            x: [struck("gong", 0.5, 620, { bend: -0.14 }), hiss(0.03, 3000, { level: 0.3 })],
            D: [struck("gong", 1.4, 240, { bend: 0.1 }), thump(0.2, 200, 110, { level: 0.4 }), hiss(0.05, 1800, { level: 0.3 })],
            b: [hiss(0.35, 5200, { width: 0.7 }), struck("gong", 0.35, 1150, { level: 0.4 })],
            c: [hiss(0.07, 4300, { width: 0.8 }), struck("gong", 0.08, 1150, { level: 0.5 })],
        },
        filters: [low(180), air(6500, -3)],
    },
} satisfies Record<string, Instrument>;

/**
 * Follows the table by itself: a new entry is at once a valid name for tune, and after renaming or
 * removing one, the compiler points out calls such as tune("zheng", ...) that still use the old
 * name.
 */
export type InstrumentName = keyof typeof INSTRUMENTS;
