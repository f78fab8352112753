/*
 * Parses the text notations for chords, tunes, steps, held chords and drums into chords and notes.
 * Chords are read first, because steps and held voices are derived from them. All times are in
 * beats from the start of the section, and arrange.ts shifts them later. Text that does not fit
 * the patterns throws an error that quotes it.
 */
import { numbers } from "../signal";
import { keyOf } from "../soundOf";

export interface Chord {
    /** Semitones above C, from 0 to 11. */
    root: number;
    bass: number;
    /**
     * Semitones from 0 to 11 with the root first; `readSteps` relies on the second being the third
     * or its substitute.
     */
    tones: number[];
}

export interface Note {
    /** Beats from the beginning. */
    at: number;
    /**
     * May still grow after the note is in the list, when a hold or a common tone extends it.
     */
    beats: number;
    key: number;
    force: number;
    /** Part of a melody, not of the accompaniment. */
    leads?: boolean;
    /** A grace note, just before the next one. */
    grace?: boolean;
    /** Starts later, after its grace note. */
    graced?: boolean;
    /** Slides to its pitch from this many semitones away. */
    from?: number;
    /** Played as a tremolo. */
    trembles?: boolean;
    /** Letter of a synthetic drum sound, which has no key. */
    stroke?: string;
}

const PENTATONIC = [0, 2, 4, 7, 9];
/**
 * Semitones above the root. The last one has no third, so the octave fills its place and the root
 * appears twice among the tones.
 */
const QUALITIES: Record<string, number[]> = { "": [0, 4, 7], m: [0, 3, 7], s: [0, 5, 7], "5": [0, 7, 12] };
const LOUD: Record<string, number> = { o: 52, x: 78, X: 112 };

const bars = (text: string): string[][] => text.split("|").map(bar => bar.trim().split(/\s+/));
const modulo = (value: number, by: number): number => ((value % by) + by) % by;

/** The key closest to `to` that is this tone (0 to 11) in any octave. */
const nearest = (name: number, to: number): number => to + modulo(name - to + 6, 12) - 6;

export function readChords(text: string, tonic: number): Chord[] {
    return text
        .trim()
        .split(/\s+/)
        .map(chord => {
            // Without a slash the bass is the degree itself. For a minor chord on root 9 the tones
            // become 9, 0 and 4.
            const [, degree, quality, bass = degree] = /^(b?[1-7])(m|s|5|)(?:\/([1-7]))?$/.exec(chord) ?? [];
            if (!degree) throw new Error(`no chord: "${chord}"`);
            const [root, low] = [degree, bass].map(one => modulo(tonic + keyOf(one), 12));
            return { root, bass: low, tones: QUALITIES[quality].map(tone => modulo(root + tone, 12)) };
        });
}

/** Strong beats are a little louder, and each phrase of four bars has a crescendo and a decrescendo. */
function accent(at: number, beats: number): number {
    // The swell peaks at about 45% of the phrase and is over at 91%. In bars of 4 beats, beat 8
    // gets 9.9 + 8, while beat 0 gets only the 8.
    const phrase = modulo(at, beats * 4) / (beats * 4);
    return 10 * Math.sin(Math.PI * Math.min(1, phrase * 1.1)) + (at % beats === 0 ? 8 : at % 1 === 0 ? 3 : -3);
}

/** A melody; `base` is the key of its first degree. */
export function readTune(text: string, beats: number, base: number, glides = false): Note[] {
    const notes: Note[] = [];
    // The note that a hold would lengthen and a glide would start from; null after a rest or a
    // sweep, so that neither reaches across.
    let last: Note | null = null;
    let at = 0;
    for (const [number, bar] of bars(text).entries()) {
        if (bar.length !== beats) throw new Error(`bar ${number + 1} has ${bar.length} beats: ${bar.join(" ")}`);
        for (const beat of bar) {
            const symbols = beat.match(/[#b]?[0-7][',]*[~^*!]*|-|[Gg]/g) ?? [];
            // `match` skips characters it does not know, so joining the symbols again reveals
            // them.
            if (symbols.join("") !== beat) throw new Error(`no notes: "${beat}"`);
            for (const symbol of symbols) {
                const length = 1 / symbols.length;
                if (symbol === "-") {
                    if (last) last.beats += length;
                } else if (/g/i.test(symbol)) {
                    notes.push(...sweepStrings(at, base, symbol === "G"));
                    last = null;
                } else if (symbol.startsWith("0")) last = null;
                else {
                    const [, name, marks] = /^(.*?[',]*)([~^*!]*)$/.exec(symbol)!;
                    const key = base + keyOf(name);
                    const graced = marks.includes("^");
                    // It shares its time with the main note and has no length of its own; play.ts
                    // gives it one and delays the main note.
                    if (graced) notes.push({ at, beats: 0, key: above(key, base), force: 66, grace: true });
                    const step: number = last ? last.key - key : 0;
                    // A glide starts on the previous pitch: from key 67 to 64 it is 3. Repeated
                    // keys and leaps of more than 5 semitones do not glide.
                    const from = marks.includes("~") ? -2 : glides && step && Math.abs(step) <= 5 ? step : undefined;
                    const force = 80 + accent(at, beats) + (marks.includes("!") ? 16 : 0);
                    last = { at, beats: length, key, force, leads: true, graced, from, trembles: marks.includes("*") };
                    notes.push(last);
                }
                at += length;
            }
            // Removes the rounding errors of thirds and the like, since `accent` and checkTrack.ts
            // compare beat positions exactly.
            at = Math.round(at);
        }
    }
    return notes;
}

/** The next key of the pentatonic scale. */
const above = (key: number, base: number): number => key + (PENTATONIC.includes(modulo(key + 2 - base, 12)) ? 2 : 3);

/** A glissando over fifteen strings within one beat. */
function sweepStrings(at: number, base: number, up: boolean): Note[] {
    // Runs from 8 semitones below the base to 26 above it: for 60, from 52 to 86.
    const keys = Array.from({ length: 15 }, (_, i) => base + 12 * Math.floor((i - 3) / 5) + PENTATONIC[modulo(i - 3, 5)]);
    if (!up) keys.reverse();
    // The exponent below 1 makes the sweep accelerate: the first gap is 0.11 of a beat, the last
    // about 0.05.
    return keys.map((key, i) => ({ at: at + (i / 15) ** 0.8, beats: 0.3, key, force: 46 + i * 2.4 }));
}

/** Steps through each chord: 0 is its bass, 1 the fifth, 2 the octave, 3 the tenth, and so on. */
export function readSteps(text: string, beats: number, chords: Chord[], base: number): Note[] {
    const notes: Note[] = [];
    const pattern = bars(text.slice(1));
    chords.forEach((chord, number) => {
        const bar = pattern[number % pattern.length];
        if (bar.length !== beats) throw new Error(`a pattern has ${bar.length} beats: ${bar.join(" ")}`);
        // Keeps the lowest step within 17 to 6 semitones below the base, from 43 to 54 for a base
        // of 60.
        const root = nearest(chord.bass, base - 11);
        const third = modulo(chord.tones[1] - chord.root, 12);
        // A chord without a third has 7 here, and the step becomes a ninth (14), as 19 would
        // double the next one. Major gives 16, minor 15.
        const tenth = third === 7 ? 14 : 12 + third;
        const ladder = [0, 7, 12, tenth, 19, 24, tenth + 12, 31, 36].map(step => root + step);
        bar.forEach((beat, i) => {
            const symbols = beat.match(/[0-8]!?|-|\./g) ?? [];
            if (symbols.join("") !== beat) throw new Error(`no steps: "${beat}"`);
            symbols.forEach((symbol, k) => {
                const at = number * beats + i + k / symbols.length;
                // Lengthens the latest note, even one from the bar before, so a step must have
                // sounded earlier in the section.
                if (symbol === "-") notes[notes.length - 1].beats += 1 / symbols.length;
                else if (symbol !== ".") {
                    // The bar's first step has 86, other beats 76, steps within a beat 68.
                    const force = 72 + (k ? -4 : i ? 4 : 14) + (symbol.endsWith("!") ? 18 : 0);
                    notes.push({ at, beats: 1 / symbols.length, key: ladder[Number(symbol[0])], force });
                }
            });
        });
    });
    return notes;
}

/** Three voices around a key that move as little as they can; common tones are held. */
export function readHeld(text: string, beats: number, chords: Chord[]): Note[] {
    const centre = Number(text.slice(1));
    // "%60" gives 55, 60 and 64.
    const home = [centre - 5, centre, centre + 4];
    const notes: Note[] = [];
    let [before, held]: [number[], Note[]] = [home, []];
    chords.forEach(({ tones }, bar) => {
        const orders = [
            [0, 1, 2],
            [0, 2, 1],
            [1, 0, 2],
            [1, 2, 0],
            [2, 0, 1],
            [2, 1, 0],
        ];
        // Each voice aims at a point a quarter of the way back to its home, so that the chords do
        // not drift up or down over many bars.
        const choices = orders.map(order => order.map((tone, i) => nearest(tones[tone], Math.round(before[i] * 0.75 + home[i] * 0.25))));
        // The 20 keeps two voices from meeting on one key unless the alternatives move much
        // further.
        const moves = (voices: number[]) =>
            voices.reduce((sum, key, i) => sum + Math.abs(key - before[i]), new Set(voices).size < 3 ? 20 : 0);
        // With "%60", C major is 55, 60, 64. F major then becomes 57, 60, 65, at a cost of 2 + 0 +
        // 1, and the 60 is extended instead of struck again.
        before = choices.reduce((best, one) => (moves(one) < moves(best) ? one : best));
        held = [...new Set(before)].map(key => {
            const same = held.find(note => note.key === key);
            if (same) same.beats += beats;
            else notes.push({ at: bar * beats, beats, key, force: 74 });
            return same ?? notes[notes.length - 1];
        });
    });
    return notes;
}

/** Drums: each word is one drum's pattern, repeated until the section ends. */
export function readDrums(text: string, beats: number, count: number, keys: Record<string, number>, seed: number): Note[] {
    const random = numbers(seed);
    const end = count * beats;
    const words = text.trim().split(/\s+/);
    // The fill takes the last half bar, and all patterns stop before it.
    const fill = words.includes("+") ? beats / 2 : 0;
    const notes: Note[] = [];
    const hit = (letter: string, at: number, force: number) =>
        notes.push({ at, beats: 0.25, key: keys[letter] ?? 0, stroke: letter, force: force + (random() - 0.5) * 10 });
    for (const word of words) {
        if (word === "+") continue;
        const [, letter, pattern, lasts = "1"] = /^(\w):([.oxXr]+)(?:@(\d+))?$/.exec(word) ?? [];
        if (!letter) throw new Error(`no drums: "${word}"`);
        const step = (Number(lasts) * beats) / pattern.length;
        // The 0.01 absorbs rounding in the summed steps, which could otherwise add a stroke at the
        // very end.
        for (let at = 0, i = 0; at < end - fill - 0.01; at += step, i++) {
            const sign = pattern[i % pattern.length];
            if (sign === "r") for (let k = 0; k < 4; k++) hit(letter, at + (k * step) / 4, 60 + k * 9);
            else if (sign !== ".") hit(letter, at, LOUD[sign]);
        }
    }
    const letters = Object.keys(keys);
    // Four strokes a beat, each louder, move from the third drum in `keys` to the first; the
    // modulo lets instruments with fewer drums play it too.
    for (let k = 0; k < fill * 4; k++) hit(letters[[2, 1, 1, 0][k % 4] % letters.length], end - fill + k / 4, 58 + k * 7);
    return notes;
}
