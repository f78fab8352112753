/*
 * Arranges a track and returns a message for each doubtful note, or an empty list. Every undrummed
 * part is checked against its instrument's range, but only melody notes against the chord of the
 * bar in which they start.
 */
import { arrange, instrumentOf } from "./arrange";
import type { Track } from "./Track";

/** Lowest and highest key of each instrument. */
const RANGES: Partial<Record<string, [low: number, high: number]>> = {
    dizi: [60, 93],
    piccolo: [64, 100],
    xiao: [57, 86],
    xun: [57, 84],
    suona: [60, 90],
    clarinet: [50, 89],
    bassoon: [34, 72],
    tuba: [28, 58],
    horns: [45, 79],
    trumpets: [55, 84],
    trombones: [36, 70],
    erhu: [57, 91],
    violins: [57, 98],
    cello: [36, 76],
    basses: [24, 55],
    pipa: [45, 91],
};

/** Long dissonant notes on strong beats, and notes that the instrument cannot play. */
export function checkTrack(track: Track): string[] {
    const { parts, chords, beats } = arrange(track);
    const faults: string[] = [];
    for (const [part, notes] of parts) {
        if (instrumentOf(part).play === "drummed") continue;
        const [low, high] = RANGES[part.split(" ")[0]] ?? [24, 105];
        for (const { at, beats: length, key, leads } of notes) {
            const place = `${part}, bar ${Math.floor(at / beats) + 1}`;
            if (key < low || key > high) faults.push(`${place}: key ${key} is out of range`);
            const { tones } = chords[Math.floor(at / beats)];
            // A rub is a semitone from a chord tone without being one itself: over C major (0, 4,
            // 7), key 65 is one above the 4 and rubs.
            const rubs = tones.some(tone => [1, 11].includes((key - tone + 120) % 12)) && !tones.includes(key % 12);
            if (leads && rubs && at % 2 === 0 && length >= 0.75) faults.push(`${place}: key ${key} rubs against the chord`);
        }
    }
    // The same key repeated in one bar gives equal messages, which are reported once.
    return [...new Set(faults)];
}
