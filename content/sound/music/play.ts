/*
 * Renders the notes of one part to a wave that loops. `playPart` turns beats into seconds, then
 * picks a source: synthetic strokes, short cuts from long tones, or sampled notes performed from
 * timed actions. Synthetic attacks and strings are mixed in next, then the wave is wrapped to the
 * loop, and saturation, dynamics and filters follow.
 */
import { type Action, perform } from "../bank";
import { tighten } from "../dynamics";
import { type Filter, filter } from "../filters";
import type { Instrument } from "../instruments";
import { loudness } from "../loudness";
import { amplify, factor, hertz, mix, numbers, peak, RATE, samples, silence, type Wave, wrap } from "../signal";
import { soundOf } from "../soundOf";
import type { Note } from "./notation";

/** Seconds rendered before the first beat and after the last, for early notes and for the decay. */
const BEFORE = 0.4;
const AFTER = 4.5;

/** Renders one part without reverb, as a loop. */
export async function playPart(instrument: Instrument, notes: Note[], beat: number, seconds: number, swing: number): Promise<Wave> {
    const random = numbers(notes.length);
    const loose = instrument.play === "drummed" ? 0.004 : 0.007;
    // Copies the notes, so the arrangement keeps its beats. From here on `at` is in seconds and
    // includes BEFORE, but `beats` is still in beats. The random shift is at most 4 ms for drums
    // and 7 ms for others.
    const timed = notes.map(note => ({ ...note, at: BEFORE + straight(note.at, swing) * beat + (random() - 0.5) * 2 * loose }));
    const length = BEFORE + seconds + AFTER;
    const wave = instrument.strokes
        ? await strike(instrument, timed, length)
        : instrument.spiccato
          ? await cutShort(instrument, timed, length)
          : await perform(
                instrument.preset!,
                timed.flatMap(note => actionsOf(note, instrument, beat)),
                length,
            );
    if (instrument.stick) addSticks(wave, timed, instrument.stick);
    if (instrument.string) addStrings(wave, timed, instrument.string);
    // Sticks and strings must be in the wave by now, because their times count from before the
    // first beat.
    const loop = wave.map(channel => wrap(channel, samples(seconds), samples(BEFORE)));
    if (instrument.drive) drive(loop, instrument.drive);
    if (instrument.tight) tighten(loop, instrument.tight);
    // Comes after `drive`, so that the filters also shape the harmonics it adds.
    for (const channel of loop) filter(channel, [["high", 28], ...instrument.filters] as Filter[], RATE);
    return loop;
}

/** Applies the swing: moves the second half of each beat. */
function straight(at: number, swing: number): number {
    // With a swing of 0.6, beat 3.5 moves to 3.6 and 3.75 to 3.8; whole beats stay.
    const part = at % 1;
    return at - part + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing));
}

const GRACE = 0.07;

/**
 * Turns one note into key, bend and breath actions. Tremolos, accompaniment and held instruments
 * need only keys. Plucked melody notes may also slide, and the other melody notes get vibrato and
 * breath, which on tones of half a second or more swells from about 106 to 127 and is back at 96
 * after four fifths.
 */
function actionsOf(note: Note, instrument: Instrument, beat: number): Action[] {
    const { play, early = 0, ring, tremolo, vibrato } = instrument;
    const { key, force, from } = note;
    const start = note.at - early + (note.graced ? GRACE : 0);
    // The grace note overlaps the main one by 0.02 s, and the main note loses at its start what it
    // gives up, so its end stays in place.
    let length = note.grace ? GRACE + 0.02 : note.beats * beat - (note.graced ? GRACE : 0);
    if (note.trembles && tremolo) {
        // `tremolo` is in strokes a second; even a very short note gets two.
        const count = Math.max(2, Math.round(length * tremolo));
        return Array.from({ length: count }, (_, i) => (i * length) / count).flatMap((at, i) => [
            { at: start + at, on: key, force: force * (i ? 0.62 + (0.3 * i) / count : 0.82) },
            { at: start + at + 0.3, off: key },
        ]);
    }
    // Plucked strings ring on past the written length, held chords overlap the next by 0.12 s, and
    // others leave a small gap for the new attack.
    if (play === "plucked") length = Math.max(length, ring ?? 0);
    else if (play === "held") length += 0.12;
    else if (play !== "drummed") length = length * (note.beats < 0.6 ? 0.93 : 0.97) + (instrument.glides ? 0.04 : 0);

    const actions: Action[] = [
        { at: start, on: key, force },
        { at: start + length + (play === "bowed" ? early * 0.45 : 0), off: key },
    ];
    if (!note.leads || play === "held") return actions;
    if (from !== undefined) actions.push(...slide(start, from, key, play === "plucked", early));
    if (play === "plucked") return actions;
    // Clears the bend left by the previous note, 0.2 ms before the first bend of a slide, which
    // would be lost in the opposite order.
    actions.push({ at: start - 0.0006, bend: 0 });
    if (vibrato && length > 0.42) {
        const [speed, depth] = vibrato;
        // Vibrato starts 0.22 s into the tone and reaches its full depth 0.35 s later.
        for (let at = 0.22; at < length; at += 0.02)
            actions.push({ at: start + at, bend: depth * Math.min(1, (at - 0.22) / 0.35) * Math.sin(2 * Math.PI * speed * (at - 0.22)) });
    }
    // long tones get a crescendo
    if (length < 0.5) actions.push({ at: start - 0.0004, breath: 116 });
    else
        for (let i = 0; i <= 10; i++)
            actions.push({ at: start + (i / 10) * length, breath: 96 + 31 * Math.sin(Math.PI * Math.min(1, i * 0.115 + 0.1)) });
    return actions;
}

/**
 * The bend is set just before the note sounds, stays for `wait`, and then falls to 0 in a curve: a
 * slide from -2 is at -0.76 halfway.
 */
function slide(start: number, from: number, key: number, plucked: boolean, early: number): Action[] {
    const steps = 8;
    const length = plucked ? 0.11 : from === -2 ? 0.11 : 0.075;
    const wait = plucked ? 0.07 : early * 0.7;
    return Array.from({ length: steps + 1 }, (_, i) => ({
        at: i ? start + wait + (length * i) / steps : start - 0.0004,
        bend: from * (1 - i / steps) ** 1.4,
        key,
    }));
}

/** Synthetic drums: each kind of stroke is rendered once. */
async function strike({ strokes }: Instrument, notes: Note[], seconds: number): Promise<Wave> {
    const out = silence(seconds);
    for (const [letter, elements] of Object.entries(strokes!)) {
        const stroke = silence(1.6);
        for (const element of elements) mix(stroke, await soundOf(element, numbers(letter.charCodeAt(0))), 0, Number(element.level ?? 1));
        // Force 112, a loud stroke, plays at full level; 78 gives 0.56.
        for (const note of notes) if (note.stroke === letter) mix(out, stroke, samples(note.at), (note.force / 112) ** 1.6);
    }
    // The second channel is a copy, since later steps change each channel in place and would
    // otherwise treat one array twice.
    return [out, out.slice()];
}

/** Short bow strokes, cut from the middle of long tones, since the samples have an attack of half a second. */
async function cutShort({ preset }: Instrument, notes: Note[], seconds: number): Promise<Wave> {
    // Each key is performed once, in a slot of 2 s, however many notes use it.
    const keys = [...new Set(notes.map(note => note.key))];
    const long = await perform(
        preset!,
        keys.flatMap((key, i) => [
            { at: i * 2, on: key, force: 100 },
            { at: i * 2 + 1.2, off: key },
        ]),
        keys.length * 2,
    );
    const random = numbers(8);
    const length = samples(0.34);
    const stroke = Float32Array.from({ length }, (_, i) => Math.min(1, i / 260, (length - i) / 400) * Math.exp((-5 * i) / length));
    // Cuts begin 0.38 to 0.5 s into the tone, past its attack, and end before its release at 1.2
    // s. The random place makes repeated notes differ, and both channels share it to stay aligned.
    const places = notes.map(({ key }) => samples(keys.indexOf(key) * 2 + 0.38 + random() * 0.12));
    return long.map(channel => {
        const out = silence(seconds);
        notes.forEach(({ at, force }, i) => {
            const cut = channel.slice(places[i], places[i] + length).map((value, k) => value * stroke[k]);
            mix(out, cut, samples(at), (force / 100) ** 1.5);
        });
        return out;
    });
}

/** Adds an attack to the sampled drums, which lack one: a burst of noise and a short tone of falling pitch. */
function addSticks(wave: Wave, notes: Note[], level: number): void {
    const random = numbers(4);
    const slap = filter(
        silence(0.16).map((_, i) => (random() * 2 - 1) * Math.exp(-i / RATE / 0.007)),
        [["band", 1700, 0.6]],
    );
    let turn = 0;
    const stick = slap.map((value, i) => {
        // The phase is summed sample by sample because the pitch falls, from 278 Hz towards 88.
        turn += (2 * Math.PI * (88 + 190 * Math.exp((-55 * i) / RATE))) / RATE;
        return value * 1.5 + Math.sin(turn) * Math.exp(-i / RATE / 0.035) * Math.min(1, i / 25);
    });
    // Dropping every fourth sample raises the pitch by a third of its frequency, for drums from
    // key 40 upwards.
    const high = stick.filter((_, i) => i % 4 !== 3);
    const sticks = silence(wave[0].length / RATE);
    for (const { at, key, force } of notes) mix(sticks, key < 40 ? stick : high, samples(at), (force / 112) ** 1.6 * (key < 40 ? 1 : 0.8));
    for (const channel of wave) mix(channel, sticks, 0, (level * peak(wave)) / peak([sticks]));
}

/** Adds synthetic steel strings to the sampled ones: noise in a feedback delay as long as the tone's period (Karplus-Strong). */
function addStrings(wave: Wave, notes: Note[], [level, seconds]: [number, number]): void {
    const strings = silence(wave[0].length / RATE);
    // Notes that slide are left out, as a plucked string here has one fixed pitch.
    for (const note of notes) if (note.from === undefined) pluck(strings, samples(note.at), hertz(note.key), note.force / 110, seconds);
    // `level` is relative to the loudness of the sampled part, so the balance holds for quiet and
    // loud parts.
    const louder = factor(level + loudness(wave) - loudness([strings, strings]));
    for (const channel of wave) mix(channel, strings, 0, louder);
}

function pluck(out: Float32Array, start: number, pitch: number, force: number, seconds: number): void {
    const random = numbers(start);
    // The averaging in the loop delays by half a sample, which is taken off here to keep the
    // string in tune.
    const period = RATE / pitch - 0.5;
    const length = Math.floor(period - 0.3);
    // The buffer has a whole number of samples, and an all-pass filter adds the rest, between 0.3
    // and 1.3. A period of 100.5 gives 100 samples and a coefficient of 1/3.
    const tuning = (1 - (period - length)) / (1 + (period - length));
    const lasts = seconds * (220 / pitch) ** 0.45;
    // The loss in each period, so that the tone is 60 dB down after `lasts` seconds; higher
    // strings fade sooner.
    const loss = 10 ** (-3 / (pitch * lasts));
    let soft = 0;
    const noise = Float32Array.from({ length }, () => {
        // A stronger pluck follows the noise more closely and sounds brighter.
        soft += (random() * 2 - 1 - soft) * (0.25 + 0.5 * force);
        return soft;
    });
    // a string plucked near its end lacks some harmonics
    const place = Math.max(1, Math.round(length * 0.14));
    const string = noise.map((value, i) => (value - noise[(i + length - place) % length]) * force);
    const end = Math.min(out.length - start, samples(lasts));
    let [before, input, output] = [0, 0, 0];
    for (let i = 0, at = 0; i < end; i++) {
        // Averaging neighbours dampens high harmonics faster than low ones, as in a real string.
        const average = (loss * (string[at] + before)) / 2;
        before = string[at];
        output = tuning * average + input - tuning * output;
        input = average;
        string[at] = output;
        at = at + 1 === length ? 0 : at + 1;
        out[start + i] += before * Math.min(1, i / 60, (end - i) / 2000);
    }
}

/** Saturation, which adds harmonics: flutes with a membrane buzz. */
function drive(wave: Wave, strength: number): void {
    // The strength sets how far peaks reach into the curve. The offset of 0.15 makes it uneven,
    // which adds even harmonics, and subtracting its tanh keeps silence at 0.
    const most = peak(wave);
    amplify(wave, strength / most);
    for (const channel of wave) for (let i = 0; i < channel.length; i++) channel[i] = Math.tanh(channel[i] + 0.15) - Math.tanh(0.15);
}
