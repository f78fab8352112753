/*
 * Turns a track's written sections into one timeline of notes by part and one list of chords.
 * `arrange` walks through the form, has `read` pick the notation reader for each part, and moves
 * the notes from section time to track time. Times stay in beats here; only the total length is in
 * seconds.
 */
import { INSTRUMENTS, type Instrument, type InstrumentName } from "../instruments";
import { type Chord, type Note, readChords, readDrums, readHeld, readSteps, readTune } from "./notation";
import type { PartName, Track } from "./Track";

/** All notes of a track by part. */
export interface Arrangement {
    parts: Map<PartName, Note[]>;
    /**
     * One a bar, so the chord under a note is at index floor(at / beats).
     */
    chords: Chord[];
    /** Beats in a bar. */
    beats: number;
    /** Seconds that the track lasts. */
    seconds: number;
}

const TONICS = ["C", "Db", "D", "Eb", "E", "F", "Gb", "G", "Ab", "A", "Bb", "B"];

const STEP_BACK = 13;

export const instrumentOf = (part: PartName): Instrument => INSTRUMENTS[part.split(" ")[0] as InstrumentName];

/** In steps of 1/300 s, so that a loop is a whole number of samples at 44,100 and at 48,000 Hz, and has no gap. */
export function lengthOf(track: Track): number {
    // A section counts as often as the form names it, and its chords alone decide how many bars it
    // has.
    const bars = track.form.reduce((sum, name) => sum + track.sections[name].chords.trim().split(/\s+/).length, 0);
    return Math.round((bars * (track.beats ?? 4) * 60 * 300) / track.tempo) / 300;
}

export function arrange(track: Track): Arrangement {
    const { beats = 4, form, sections } = track;
    const tonic = TONICS.indexOf(track.key);
    const parts = new Map<PartName, Note[]>();
    const chords: Chord[] = [];
    for (const name of form) {
        const section = sections[name];
        const harmony = readChords(section.chords, tonic);
        // Must be taken before this section's chords are added: after 8 bars of 4 beats it is 32.
        const start = chords.length * beats;
        let led = false;
        for (const [part, text] of Object.entries(section.parts) as [PartName, string][]) {
            const instrument = instrumentOf(part);
            // the first melody of a section leads, further ones are played more softly
            const tune = instrument.play !== "drummed" && !/^[@%]/.test(text);
            // A second tune with a section force of 5 changes by 5 - 13 = -8.
            const louder = (section.force?.[part] ?? 0) - (tune && led ? STEP_BACK : 0);
            led ||= tune;
            try {
                // `start` also serves as the seed for drums, which therefore differs from one
                // section of the form to the next.
                const notes = read(text, instrument, harmony, beats, tonic, start);
                for (const note of notes) {
                    note.at += start;
                    note.force += louder;
                }
                parts.set(part, [...(parts.get(part) ?? []), ...notes]);
            } catch (error) {
                throw new Error(`${name}, ${part}: ${(error as Error).message}`);
            }
        }
        chords.push(...harmony);
    }
    return { parts, chords, beats, seconds: lengthOf(track) };
}

function read(text: string, instrument: Instrument, chords: Chord[], beats: number, tonic: number, seed: number): Note[] {
    const base = 60 + 12 * (instrument.octave ?? 0);
    if (instrument.play === "drummed") return readDrums(text, beats, chords.length, instrument.keys ?? {}, seed);
    if (text.startsWith("%")) return readHeld(text, beats, chords);
    if (text.startsWith("@")) return readSteps(text, beats, chords, base);
    const bars = text.split("|").length;
    // Only tunes need a bar for each chord; the other notations repeat or follow the chords by
    // themselves.
    if (bars !== chords.length) throw new Error(`${bars} bars for ${chords.length} chords`);
    // Keys above Gb go down instead of up: G (7) becomes -5, so that first degrees lie between 55
    // and 66 before the instrument's octave.
    return readTune(text, beats, base + (tonic > 6 ? tonic - 12 : tonic), instrument.glides);
}
