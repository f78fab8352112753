import { expect, test } from "vitest";
import { BATTLE } from "../../content/sound/effects/recipes/battle";
import { lengthOf as lengthOfTake, record as recordEffect } from "../../content/sound/effects/record";
import { hiss, thump } from "../../content/sound/elements";
import { loudness } from "../../content/sound/loudness";
import { lengthOf } from "../../content/sound/music/arrange";
import { record } from "../../content/sound/music/record";
import type { Track } from "../../content/sound/music/Track";
import { mix, numbers, peak, RATE, samples, silence } from "../../content/sound/signal";
import { Mixer } from "../../src/engine/Mixer";

const track = (parts: Track["sections"][string]["parts"]): Track => ({
    key: "F",
    tempo: 97,
    room: [1],
    form: ["A"],
    sections: { A: { chords: "1 4", parts } },
});

test("a track is as loud as all others and ends where it begins", async () => {
    const tune = track({ erhu: "1' 2' 3' 5' | 6' - - -", strings: "%60", taiko: "L:X...x... +" });
    const wave = await record(tune);
    expect(wave[0].length / RATE).toBe(lengthOf(tune));
    expect(loudness(wave)).toBeCloseTo(-16, 0);
    expect(peak(wave)).toBeLessThan(0.8);
    const [signal] = wave;
    const steps = signal.subarray(0, 2000).map((value, i) => Math.abs(signal[i + 1] - value));
    expect(Math.abs(signal[0] - signal[signal.length - 1])).toBeLessThanOrEqual(Math.max(...steps));
});

test.each([
    ["a bar too short", { dizi: "1 2 3 | 5 - - -" }, "A, dizi: bar 1 has 3 beats: 1 2 3"],
    ["a bar too few", { dizi: "1 2 3 5" }, "A, dizi: 1 bars for 2 chords"],
    ["an unknown sign", { dizi: "1 2 3 8 | 5 - - -" }, 'A, dizi: no notes: "8"'],
    ["an unknown drum pattern", { taiko: "L:X..z" }, 'A, taiko: no drums: "L:X..z"'],
])("%s is named with its part", async (_, parts, fault) => {
    await expect(record(track(parts))).rejects.toThrow(fault);
});

test("takes of an effect differ, are equally loud and lie at even distances", async () => {
    const effect = { loud: -23, takes: 3, elements: [thump(0.2, 200, 80), hiss(0.1, 2000)] };
    const length = lengthOfTake(effect);
    const [signal] = await recordEffect(effect);
    const takes = [0, 1, 2].map(i => signal.slice(Math.round(length * i * RATE), Math.round(length * (i + 1) * RATE)));
    const power = takes.map(take => take.reduce((sum, value) => sum + value * value, 0));
    expect(signal.length / RATE).toBeCloseTo(length * 3, 3);
    expect(Math.max(...power) / Math.min(...power)).toBeLessThan(1.6);
    expect(takes[0].slice(0, 2000)).not.toEqual(takes[1].slice(0, 2000));
});

test("a fight with twenty effects a second stays below full scale, music included", async () => {
    const waves = await Promise.all(Object.values(BATTLE).map(effect => recordEffect({ ...effect, takes: 1 })));
    const mixer = new Mixer();
    const random = numbers(1);
    const fight = silence(12);
    const ends: number[] = [];
    for (let at = 0; at < 10; at += 0.05) {
        const [wave] = waves[Math.floor(random() * waves.length)];
        ends.push(at + wave.length / RATE);
        mixer.playing = ends.filter(end => end > at).length;
        mix(fight, wave, samples(at), 0.75 * mixer.share);
    }
    const music = 0.5 * 0.8;
    expect(peak([fight]) + music).toBeLessThan(1);
});
