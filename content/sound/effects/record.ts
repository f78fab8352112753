/*
 * Renders an effect to samples. Its elements are mixed into one mono signal, which is saturated if
 * asked, filtered, copied to a second channel if wide, given reverb, set to its loudness, limited
 * and faded out. The order counts: loudness is measured with the reverb included, and the limiter
 * comes after the gain that may push peaks too high. Several takes are joined in slots of equal
 * length, and lengthOf gives that length both for rendering and for placing them.
 */
import { limit } from "../dynamics";
import type { Element } from "../elements";
import { filter } from "../filters";
import { loudest } from "../loudness";
import { reverberate } from "../room";
import { amplify, factor, mix, numbers, peak, samples, silence, type Wave } from "../signal";
import { soundOf } from "../soundOf";
import type { Effect } from "./Effect";

/**
 * Highest peak after the gain, 2 decibels below full scale or about 0.79; a recipe with sharp
 * peaks may thus end up quieter than its `loud`.
 */
const CEILING = factor(-2);
/** Amplitude below which the end of a sound is cut off. */
const FLOOR = 0.001;

/**
 * Brings `at` to a list, so that lengthOf and take agree on the repetitions: nothing becomes [0],
 * and 0.3 becomes [0.3].
 */
const momentsOf = ({ at = 0 }: Element): number[] => (Array.isArray(at) ? at : [at]);

/** Seconds that one take has in the file. */
export function lengthOf({ elements, room }: Effect): number {
    const ends = elements.map(element => {
        // A tune has no `seconds`, so its steps are counted, rests and chords included, and 0.9 s
        // is left for the last note to fade: "1 3 5 1'" at 0.04 gives 4 * 0.04 + 0.9 = 1.06. A
        // stray space at either end would count as a step.
        const lasts =
            element.kind === "tune" ? element.notes.split(/\s+/).length * element.step + (element.hold ?? 0) + 0.9 : element.seconds;
        return Math.max(...momentsOf(element)) + lasts;
    });
    // Leaves time for the reverb, 0.6 of its seconds, or a short margin without one, and rounds up
    // to hundredths so that nothing is cut: 1.175 + 0.03 becomes 1.21.
    return Math.ceil((Math.max(...ends) + (room ? room[0] * 0.6 : 0.03)) * 100) / 100;
}

/** All variations, one after the other. */
export async function record(effect: Effect): Promise<Wave> {
    const takes: Wave[] = [];
    for (let i = 0; i < (effect.takes ?? 1); i++) takes.push(await take(effect, i));
    // Only a single take is trimmed; joined takes keep their silence, since take i has to start at
    // exactly i times the slot length.
    if (takes.length === 1) return trim(takes[0]);
    return takes[0].map((_, channel) => {
        const all = silence(lengthOf(effect) * takes.length);
        takes.forEach((wave, i) => {
            mix(all, wave[channel], samples(lengthOf(effect) * i));
        });
        return all;
    });
}

async function take(effect: Effect, number: number): Promise<Wave> {
    const random = numbers(number);
    const length = lengthOf(effect);
    const dry = silence(length);
    // the first variation is as written, the others are played a little faster or slower, except for steady notes, which stay in tune
    const speed = number ? 1 + 0.045 * (number % 2 ? 1 : -1) * (1 - number / 8) : 1;
    // Repetitions are rendered anew from the same running random source, not copied, which is why
    // they differ a little.
    for (const element of effect.elements)
        for (const [i, at] of momentsOf(element).entries()) {
            const { level = 1 } = element;
            const isNote = element.kind === "tune" || (element.kind === "tone" && typeof element.hertz === "number");
            // Take 1 runs at 1 + 0.045 * 7/8, about 1.039, and take 2 at 1 - 0.045 * 6/8, about
            // 0.966. Changing the speed shifts the pitch as well, so tunes and tones of one fixed
            // frequency are left alone.
            const sound = faster(await soundOf(element, random), isNote ? 1 : speed);
            // A level list shorter than the list of starts repeats its last value: [0.6, 0.7] with
            // three starts gives the third 0.7.
            mix(dry, sound, samples(at), Array.isArray(level) ? (level[i] ?? level[level.length - 1]) : level);
        }
    if (effect.drive) {
        const most = peak([dry]);
        // Dividing by the peak makes the saturation independent of the levels: with a drive of 2,
        // the peak becomes tanh(2), about 0.96, and half the peak tanh(1), about 0.76.
        for (let i = 0; i < dry.length; i++) dry[i] = Math.tanh((dry[i] / most) * effect.drive);
    }
    filter(dry, [
        ["high", 60],
        ["lowShelf", 160, 0.7, -5],
        ["highShelf", 7000, 0.7, -4],
    ]);
    // The second channel must be a copy, or reverb mixed into one side would land in both.
    const wave = effect.wide ? [dry, dry.slice()] : [dry];
    if (effect.room) addRoom(wave, dry.slice(), ...effect.room);
    amplify(wave, factor(effect.loud - loudest(wave)));
    limit(wave, CEILING);
    fadeOut(wave);
    return wave;
}

function faster(sound: Float32Array, speed: number): Float32Array {
    if (speed === 1) return sound;
    // Stops early enough that sample `before + 1` exists: 1001 samples at speed 1.25 give 800, and
    // the last reads between 998 and 999.
    return Float32Array.from({ length: Math.floor((sound.length - 1) / speed) }, (_, i) => {
        const place = i * speed;
        const before = Math.floor(place);
        return sound[before] + (sound[before + 1] - sound[before]) * (place - before);
    });
}

const power = (signal: Float32Array): number => Math.sqrt(signal.reduce((sum, value) => sum + value * value, 0));

function addRoom(wave: Wave, dry: Float32Array, seconds: number, share: number): void {
    const room = reverberate([dry], seconds);
    // Scales the reverb to `share` of the dry signal's power, however long it rings. One level,
    // taken from the first channel, serves both sides and keeps their balance.
    const level = (share * power(dry)) / power(room[0]);
    wave.forEach((channel, i) => {
        mix(channel, room[i], 0, level);
    });
}

function fadeOut(wave: Wave): void {
    // At most a quarter of the sound is faded, so a very short one keeps its body.
    const fade = Math.min(1500, wave[0].length >> 2);
    for (const channel of wave) for (let i = 1; i <= fade; i++) channel[channel.length - i] *= i / fade;
}

function trim(wave: Wave): Wave {
    let end = wave[0].length;
    // Stops at the last sample that is loud enough in some channel, so the channels stay equally
    // long; one sample is kept even of silence.
    while (end > 1 && wave.every(channel => Math.abs(channel[end - 1]) < FLOOR)) end--;
    const cut = wave.map(channel => channel.slice(0, end));
    fadeOut(cut);
    return cut;
}
