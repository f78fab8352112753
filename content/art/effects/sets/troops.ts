/*
 * Maps skill keys to effects that play once, each put together from shared drawing helpers with a
 * tone, sizes and a time window. Windows overlap or follow on to link cause and result: in
 * SKILL232 dust is drawn in from 0 to 9, and smoke, ring and burst set in at 9. Each window ends
 * no later than the length given to its once. Callbacks with an index vary the copies, so the
 * rocks of SKILL227 get 8, 11 and 14 in turn. SKILL233 alone holds two clips, first and second;
 * the others hand over a single one.
 */
import { group, place } from "../../figures/draw/svg";
import { spiral } from "../draw/creatures";
import { bolt, cracks, fires, flame, rock, seal, slash, smoke, spikes, splash, thrown } from "../draw/elements";
import { beam, burst, cel, drawnIn, fill, ring } from "../draw/flashes";
import { circlingStars } from "../draw/marks";
import { paperSeal } from "../draw/pieces";
import { running } from "../draw/scenes";
import { drop } from "../draw/things";
import { DUST, EARTH, FIRE, GOLD, ICE, LAVA, SHADOW, THUNDER, type Tone, WATER } from "../draw/tones";
import { type Art, at, during, type Effects, effect, once, out, swell, veil } from "../effect";

/**
 * The picture ignores time, so its user supplies all movement: SKILL225 scales it from 0.5 towards
 * 1.6 as out goes from 0 to 1, with a jolt of 1.16 between times 0.5 and 0.62, and veils it.
 * Layers run from back to front: the body with its ragged hem, the eyes, the mouth in ink, then
 * the teeth, which the mouth would cover if they came before it. With the scale of 1.2 the shape
 * reaches from -60 to about 13, so it grows mostly upwards from an origin near the hem.
 */
const ghostFace =
    (tone: Tone): Art =>
    () =>
        group(
            "scale(1.2)",
            cel("M-26 4C-34 -34 -14 -50 0 -50C16 -50 34 -34 27 6L20 -2L13 10L5 0L-3 11L-11 0L-19 10Z", tone.body, tone.ink, 3) +
                fill("M-17 -28L-3 -20L-14 -14ZM17 -28L3 -20L14 -14Z", tone.core) +
                fill("M-13 -8Q0 -14 13 -8Q8 4 0 4Q-8 4 -13 -8Z", tone.ink) +
                fill("M-9 -9L-6 -3L-3 -10ZM3 -10L6 -3L9 -9Z", tone.core),
        );

/** What soldiers have learned. */
// biome-ignore format: one part a line
export const TROOPS: Effects = {
    SKILL213: effect("skill", once(20,
        during(0, 14, ring(190, DUST, { width: 0.13 })),
        during(0, 20, running(9, 40, 170, i => smoke(3, 40, DUST, { seed: i, ball: 0.34 }))),
        during(0, 18, cracks(130, EARTH)),
    )),
    SKILL215: effect("skill", once(16,
        during(0, 12, bolt(220, THUNDER, { seed: 6 })),
        during(1, 10, burst(84, THUNDER)),
        during(1, 14, ring(130, THUNDER)),
    )),
    SKILL225: effect("skill", once(26,
        during(0, 26, at(0, -30, time => group(
            place(0, 0, 0, (0.5 + out(time) * 1.1) * (time > 0.5 && time < 0.62 ? 1.16 : 1)),
            veil(swell(time, 0.2, 0.7), ghostFace(SHADOW)(time)),
        ))),
        during(14, 24, at(0, -26, burst(110, SHADOW))),
        during(14, 26, ring(150, SHADOW)),
    )),
    SKILL226: effect("skill", once(24,
        during(0, 22, splash(140, 90, WATER)),
        during(8, 24, ring(140, WATER)),
        during(4, 22, thrown(7, 140, 90, 3, () => drop(13, WATER))),
    )),
    SKILL227: effect("skill", once(26,
        during(0, 26, cracks(120, LAVA)),
        during(4, 26, spikes(72, 96, LAVA)),
        during(5, 15, burst(90, FIRE, { flat: 0.6 })),
        during(5, 24, thrown(6, 120, 70, 2, i => rock(8 + (i % 3) * 3, LAVA))),
    )),
    SKILL228: effect("skill", once(26,
        during(2, 26, running(9, 50, 140, i => flame(34, 58, FIRE, { seed: i }))),
        during(8, 24, ring(150, FIRE)),
    )),
    SKILL229: effect("skill", once(28,
        during(0, 28, spiral(160, SHADOW)),
        during(9, 26, ring(170, SHADOW, { width: 0.07 })),
        during(8, 28, at(0, -50, circlingStars(60, 20, GOLD))),
    )),
    SKILL230: effect("skill", once(22,
        during(4, 18, at(0, -30, slash(150, -120, 70, FIRE, { width: 0.26 }))),
        during(8, 22, fires(5, 110, 40, 44, FIRE, { share: 0.9 })),
        during(9, 18, at(0, -14, burst(80, FIRE))),
    )),
    SKILL231: effect("skill", once(24,
        during(0, 24, seal(110, GOLD, { turn: 80 })),
        during(0, 24, at(0, -34, paperSeal(90))),
        during(4, 18, ring(120, GOLD)),
    )),
    SKILL232: effect("skill", once(28,
        during(0, 9, at(0, -20, drawnIn(10, 130, DUST))),
        during(9, 28, smoke(11, 160, DUST)),
        during(9, 22, ring(170, DUST)),
        during(9, 18, at(0, -10, burst(120, DUST))),
    )),
    SKILL233: effect("skill", {
        first: once(26,
            during(4, 26, beam(60, 210, GOLD, { come: 0.5, go: 0.6 })),
            during(14, 26, ring(140, GOLD)),
            during(13, 22, at(0, -10, burst(100, GOLD))),
        ),
        second: once(18,
            during(0, 16, beam(84, 210, ICE, { come: 0.15, go: 0.3 })),
            during(0, 16, ring(150, ICE)),
            during(0, 10, at(0, -10, burst(120, ICE))),
        ),
    }),
};
