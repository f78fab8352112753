/*
 * Builds the battle animations of seven skills as SVG markup, layering drawn spirits with rings,
 * cracks, flames and the like. Time within a part runs from 0 to 1 over its during span, so moving
 * a span also changes the speed of what happens in it. SKILL906 shows the timing pattern: its
 * whirls belong to the steps 14, 24 and 34, start 10 earlier and last until 9 after, and a ring
 * starts on the step itself. SKILL904's tortoise follows -70 * (1 - time * time), so it speeds up
 * as it falls: -70, then -52.5 halfway, then 0 at step 8. SKILL903 has two named clips, boom and
 * loop.
 */
import { group, place } from "../../figures/draw/svg";
import { snapping } from "../draw/creatures";
import { bolt, cracks, drifting, fires, flame, rock, seal, spikes, thrown, whirl } from "../draw/elements";
import { beam, burst, ring, sparks } from "../draw/flashes";
import { constant, turned } from "../draw/marks";
import { paperSeal, veiled } from "../draw/pieces";
import { blast } from "../draw/scenes";
import { dragon, spirit } from "../draw/spirits";
import { leaf } from "../draw/things";
import { BLOOD, FIRE, GOLD, ICE, LEAF, STONE, THUNDER, WIND } from "../draw/tones";
import { type Art, at, circling, during, type Effects, effect, held, loop, once, strewn, swell, veil, within } from "../effect";

/**
 * Gives the stones that SKILL904 throws their sizes: 9, 13 and 17 in turn, so seven stones
 * numbered from 0 are three small, two middling and two large. The remainder bounds the size
 * however many stones are thrown; a plain 9 + i * 4 would reach 33 at index 6. The table below
 * passes the function by name and is filled while the module loads, so this constant must stay
 * above it.
 */
const thunderRock = (i: number): Art => rock(9 + (i % 3) * 4, STONE);

/** The guardians of the sky. */
// biome-ignore format: one part a line
export const PETS_RELEASED: Effects = {
    SKILL901: effect("skill", once(30,
        during(0, 26, veiled(dragon(
            (part, time) => [-96 - part * 210 + 30 * time, -96 + part * -34 + 18 * Math.sin(part * 8 - time * 5)],
            { main: "#3f9ab8", belly: "#d8f6e8", thick: 17 },
        ))),
        during(3, 26, at(24, 2, turned(-46, flame(104, 160, ICE, { flickers: 5 })))),
        during(4, 22, ring(250, ICE)),
        during(4, 30, strewn(7, 210, 96, 3, 0.8, i => spikes(30, 40 + (i % 3) * 10, ICE))),
    )),
    SKILL902: effect("skill", once(30,
        during(0, 30, at(-10, 0, time => veil(
            swell(time, 0.15, 0.7),
            spirit({ kind: "tiger", main: "#eef2f8", iris: "#5ac8f0" }, "attack", { size: 1.3, tone: GOLD, contour: 4 })(0.3 + time * 0.6),
        ))),
        ...[3, 8, 13].map(start => during(start, start + 14, at(0, -10, ring(270, GOLD, { width: 0.09 })))),
        during(3, 20, sparks(12, 270, GOLD, { flat: 0.5, width: 0.03 })),
    )),
    SKILL903: effect("skill", {
        boom: once(30,
            during(0, 30, at(0, -50, time => veil(
                swell(time, 0.12, 0.75),
                spirit({ kind: "phoenix", main: "#ee5a34", second: "#ffd45a", trim: "#ffb52e" }, "stand", { size: 1.35, contour: 4 })(time),
            ))),
            during(3, 22, blast(270, FIRE)),
        ),
        loop: held(3, loop(30,
            constant(seal(250, FIRE, { come: 0, turn: 0 })),
            circling(9, 236, 112, i => flame(26, 34, FIRE, { come: 0, flickers: 1 + (i % 2), seed: i })),
        )),
    }),
    SKILL904: effect("skill", once(26,
        during(0, 8, at(0, 0, time => group(
            place(0, -70 * (1 - time * time)),
            spirit({ kind: "tortoise", main: "#4a6a5a", second: "#c8b070", trim: "#7ad8a0" }, "stand", { size: 0.46, contour: 4 })(0),
        ))),
        during(3, 18, ring(134, THUNDER)),
        during(3, 22, cracks(124, THUNDER)),
        during(3, 13, burst(70, THUNDER, { flat: 0.7 })),
        during(4, 24, thrown(7, 130, 46, 3, thunderRock)),
        ...[-44, 46].map((x, i) => during(4 + i * 3, 15 + i * 3, at(x, 0, bolt(110, THUNDER, { seed: i + 3, width: 0.5 })))),
    )),
    SKILL905: effect("skill", once(36,
        during(0, 36, seal(250, FIRE, { turn: 60 })),
        during(0, 36, circling(5, 190, 90, i => within(i * 0.05, 1, at(0, -36, paperSeal(150))))),
        during(14, 30, beam(120, 260, GOLD)),
        during(14, 30, ring(270, GOLD)),
        during(15, 34, fires(8, 220, 100, 50, FIRE, { share: 0.8 })),
    )),
    SKILL906: effect("skill", once(44,
        ...[14, 24, 34].map((start, i) => during(start - 10, start + 9, at(
            [-38, 36, 0][i],
            [6, 0, 10][i],
            whirl(70, 78, WIND, { turns: 3 }),
        ))),
        ...[14, 24, 34].map(start => during(start, start + 9, ring(150, WIND, { width: 0.07 }))),
        during(2, 44, drifting(9, 140, 50, 3, leaf(11, LEAF), { rise: 30, turn: 500 })),
    )),
    SKILL907: effect("skill", once(28,
        during(0, 28, at(0, -26, snapping)),
        during(14, 26, at(0, -20, sparks(10, 120, BLOOD))),
        during(14, 26, ring(116, BLOOD)),
    )),
};
