import { type Filter, filter } from "./filters";
import { decibels, RATE, type Wave } from "./signal";

/** Frequency weighting of ITU-R BS.1770, which imitates the ear. */
const EAR: Filter[] = [
    ["highShelf", 1500, 0.7, 4],
    ["high", 38, 0.5],
];
const WINDOW = 0.4 * RATE;

/** The power in each window of 0.4 s. */
function windows(wave: Wave, step: number): number[] {
    const length = Math.max(wave[0].length, WINDOW);
    const powers = new Float64Array(Math.ceil(length / step));
    for (const channel of wave) {
        const heard = new Float32Array(length);
        heard.set(channel);
        filter(heard, EAR);
        for (let i = 0; i < length; i++) powers[Math.floor(i / step)] += heard[i] ** 2;
    }
    const count = Math.round(WINDOW / step);
    return Array.from(
        { length: powers.length - count + 1 },
        (_, i) => powers.subarray(i, i + count).reduce((sum, one) => sum + one, 0) / WINDOW,
    );
}

const mean = (powers: number[]): number => powers.reduce((sum, one) => sum + one, 0) / Math.max(1, powers.length);

/** Loudness of the whole wave without its pauses, in LUFS. */
export function loudness(wave: Wave): number {
    const powers = windows(wave, RATE / 10).filter(power => decibels(power) > -70);
    const floor = mean(powers) / 10;
    return decibels(mean(powers.filter(power => power > floor))) - 0.691;
}

/** Loudness of the loudest 0.4 s, the measure for short sounds. */
export const loudest = (wave: Wave): number => decibels(Math.max(...windows(wave, RATE / 100))) - 0.691;
