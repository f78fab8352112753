/*
 * Renders a track's parts one by one into a dry stereo mix and a second mix that feeds the reverb,
 * then joins and masters the two. Both mixes are exactly one loop long, so echoes that run past
 * the end have to be folded back onto the start. Equalising comes first, because the levelling,
 * compression and limiting after it depend on the loudness it leaves.
 */
import { compress, limit } from "../dynamics";
import { type Filter, filter } from "../filters";
import { loudness } from "../loudness";
import { reverberate } from "../room";
import { amplify, factor, mix, RATE, samples, type Wave, wrap } from "../signal";
import { arrange, instrumentOf } from "./arrange";
import { playPart } from "./play";
import type { Track } from "./Track";

/** How loud every track is, in LUFS. */
const LOUDNESS = -16;
const CEILING = factor(-2);

const MASTER: Filter[] = [
    ["high", 30],
    ["peak", 320, 0.8, -1.5],
    ["peak", 3500, 0.7, 1.5],
    ["highShelf", 6500, 0.7, 4],
];

/** Renders and mixes all parts, adds the reverb and masters the result, which is a seamless loop. */
export async function record(track: Track): Promise<Wave> {
    const { parts, chords, beats, seconds } = arrange(track);
    const beat = seconds / (chords.length * beats);
    const length = samples(seconds);
    const stage = [new Float32Array(length), new Float32Array(length)];
    const room = [new Float32Array(length), new Float32Array(length)];
    for (const [part, notes] of parts) {
        const instrument = instrumentOf(part);
        const [level, side, send] = instrument.seat;
        const wave = await playPart(instrument, notes, beat, seconds, track.swing ?? 0.5);
        const louder = factor(-20 + level + (track.mix?.[part] ?? 0) - loudness(wave));
        // Maps a side from -1 to 1 onto a quarter circle, so the power stays the same wherever a
        // part sits: side 0 gives both ears 0.707 * 1.414 = 1, side -1 gives 1.414 and 0.
        const angle = ((side + 1) * Math.PI) / 4;
        [Math.cos(angle), Math.sin(angle)].forEach((ear, i) => {
            mix(stage[i], wave[i], 0, louder * ear * Math.SQRT2);
            mix(room[i], wave[i], 0, louder * ear * Math.SQRT2 * factor(send));
        });
    }
    reverberate(room, ...track.room).forEach((channel, i) => {
        mix(stage[i], wrap(channel, length));
    });
    for (const channel of stage) filter(channel, MASTER, RATE);
    level(stage);
    compress(stage, -17, 1.8, { loop: true });
    // Limiting can change the loudness just set, so a second round corrects it; the limiter has to
    // come last to hold the ceiling.
    for (let i = 0; i < 2; i++) {
        level(stage);
        limit(stage, CEILING, { loop: true });
    }
    return stage;
}

const level = (wave: Wave): void => amplify(wave, factor(LOUDNESS - loudness(wave)));
