/*
 * Composes battle animations as SVG markup and exports them in tables keyed by skill. An art maps
 * a time share from 0 to 1 to markup; during gives it a span of the clip, at shifts it, and once,
 * loop or held make the clip. A skill has one clip or several named ones, such as SKILL903's boom
 * and loop. A falling thing starts before its impact: SKILL425's first sword spans 4 to 23 and its
 * burst 16 to 24, so the paired numbers must move together. Copies vary through their index, by i
 * % 3 or a seed, so shapes stay fixed between frames.
 */
import { group, place } from "../../figures/draw/svg";
import {
    blot,
    chains,
    darkMoon,
    fireBall,
    gate,
    jar,
    lamp,
    scrollPicture,
    snapping,
    spiral,
    swordFall2,
    tentacles,
    toad,
} from "../draw/creatures";
import { bolt, cracks, drifting, fires, flame, rising, rock, seal, slash, smoke, spikes, splash, thrown, whirl } from "../draw/elements";
import { beam, burst, cel, drawnIn, fill, glow, ring, sparks, twinkle } from "../draw/flashes";
import { circlingStars, constant, turned } from "../draw/marks";
import { veiled } from "../draw/pieces";
import { blast, running } from "../draw/scenes";
import { dragon, spirit } from "../draw/spirits";
import { arrow, brushed, bubble, charm, drop, fire, flake, grown, heart, landing, leaf, lightBlade, weapon } from "../draw/things";
import {
    BLOOD,
    DUST,
    EARTH,
    FIRE,
    GOLD,
    HEALTH,
    ICE,
    LAVA,
    LEAF,
    POISON,
    ROSE,
    SHADOW,
    SMOKE,
    STEEL,
    STONE,
    THUNDER,
    type Tone,
    WATER,
    WIND,
} from "../draw/tones";
import {
    type Art,
    at,
    circling,
    during,
    type Effects,
    effect,
    held,
    into,
    loop,
    moved,
    once,
    out,
    over,
    strewn,
    swell,
    together,
    veil,
    within,
} from "../effect";
import { ghostHand } from "./heroes4";

/**
 * Takes a tone first and gives back a still picture that ignores its time argument. The pieces are
 * joined in painting order: the body with its ragged lower edge, two slanted eyes, the dark mouth,
 * then two teeth. The teeth must follow the mouth, or its ink would cover them. All movement comes
 * from SKILL225, which grows the face by 0.5 + out(time) * 1.1 and enlarges it by a further 1.16
 * while time lies between 0.5 and 0.62. On that clip of 26 this is about step 13 to 16, so the
 * jolt meets the burst and the ring that start at 14.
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
/**
 * Fixes the charm's size at 66 and the last landing argument at 0.3, so that callers choose just
 * the height. SKILL231 drops one from 90. SKILL905 places five in a circle, drops them from 150
 * and delays them by within(i * 0.05, 1, ...): the shares 0, 0.05, 0.1, 0.15 and 0.2 of a clip of
 * 36 are steps 0, 1.8, 3.6, 5.4 and 7.2. The last has therefore begun before the beam and the ring
 * start at 14. It has to stand above the tables, because they call it while the module loads.
 */
const paperSeal = (height: number): Art => landing(height, charm(66), 0.3);
/**
 * Turns an index into a stone of one of three sizes: i % 3 gives 9, 13 or 17, so indexes 0 to 6
 * give 9, 13, 17, 9, 13, 17, 9. The size depends on nothing but the index, which keeps a stone the
 * same size from frame to frame. SKILL904 hands the function itself to thrown, so its signature
 * must go on fitting what thrown expects of a maker: an index in, an art out. The tone is STONE
 * although the rest of that skill's impact is drawn in THUNDER.
 */
const thunderRock = (i: number): Art => rock(9 + (i % 3) * 4, STONE);
/**
 * The function gives the point of the body at a given part and time. The height works out as -120
 * + 160 * time - 120 * part, so part 0 leads downwards and higher parts trail above it: at time 0
 * they stand at -120 and, for part 1, -240; at time 1 at 40 and -80. The sideways swing widens
 * from 12 at part 0 to 28 at part 1, and subtracting time * 5 makes the wave run along the body
 * towards higher parts. In SKILL622 part 0 crosses height 0 at time 0.75, step 18 of its 24, while
 * the splash has been running since 14.
 */
const waterDragon = dragon((part, time) => [Math.sin(part * 9 - time * 5) * (12 + part * 16), -150 + 160 * time + part * -120 + 30], {
    main: "#3a9ce8",
    belly: "#d8f6ff",
    trim: "#b8ecff",
    thick: 12,
});

/** Traits of the tower's masters and of helpers. */
export const TRAITS: Effects = {
    SKILL600: effect(
        "skill",
        once(16, during(0, 16, drifting(5, 46, 36, 3, flake(20, ICE), { rise: 20, share: 0.7 })), during(0, 10, burst(54, ICE))),
    ),
    SKILL621: effect("skill", once(24, during(0, 24, flame(60, 84, FIRE, { flickers: 3 })), during(0, 10, ring(90, FIRE)))),
    SKILL622: effect(
        "skill",
        once(30, during(0, 24, veiled(waterDragon)), during(14, 28, splash(110, 60, WATER)), during(15, 30, ring(130, WATER))),
    ),
};

/** What soldiers have learned. */
export const TROOPS: Effects = {
    SKILL213: effect(
        "skill",
        once(
            20,
            during(0, 14, ring(190, DUST, { width: 0.13 })),
            during(
                0,
                20,
                running(9, 40, 170, i => smoke(3, 40, DUST, { seed: i, ball: 0.34 })),
            ),
            during(0, 18, cracks(130, EARTH)),
        ),
    ),
    SKILL215: effect(
        "skill",
        once(16, during(0, 12, bolt(220, THUNDER, { seed: 6 })), during(1, 10, burst(84, THUNDER)), during(1, 14, ring(130, THUNDER))),
    ),
    SKILL225: effect(
        "skill",
        once(
            26,
            during(
                0,
                26,
                at(0, -30, time =>
                    group(
                        place(0, 0, 0, (0.5 + out(time) * 1.1) * (time > 0.5 && time < 0.62 ? 1.16 : 1)),
                        veil(swell(time, 0.2, 0.7), ghostFace(SHADOW)(time)),
                    ),
                ),
            ),
            during(14, 24, at(0, -26, burst(110, SHADOW))),
            during(14, 26, ring(150, SHADOW)),
        ),
    ),
    SKILL226: effect(
        "skill",
        once(
            24,
            during(0, 22, splash(140, 90, WATER)),
            during(8, 24, ring(140, WATER)),
            during(
                4,
                22,
                thrown(7, 140, 90, 3, () => drop(13, WATER)),
            ),
        ),
    ),
    SKILL227: effect(
        "skill",
        once(
            26,
            during(0, 26, cracks(120, LAVA)),
            during(4, 26, spikes(72, 96, LAVA)),
            during(5, 15, burst(90, FIRE, { flat: 0.6 })),
            during(
                5,
                24,
                thrown(6, 120, 70, 2, i => rock(8 + (i % 3) * 3, LAVA)),
            ),
        ),
    ),
    SKILL228: effect(
        "skill",
        once(
            26,
            during(
                2,
                26,
                running(9, 50, 140, i => flame(34, 58, FIRE, { seed: i })),
            ),
            during(8, 24, ring(150, FIRE)),
        ),
    ),
    SKILL229: effect(
        "skill",
        once(
            28,
            during(0, 28, spiral(160, SHADOW)),
            during(9, 26, ring(170, SHADOW, { width: 0.07 })),
            during(8, 28, at(0, -50, circlingStars(60, 20, GOLD))),
        ),
    ),
    SKILL230: effect(
        "skill",
        once(
            22,
            during(4, 18, at(0, -30, slash(150, -120, 70, FIRE, { width: 0.26 }))),
            during(8, 22, fires(5, 110, 40, 44, FIRE, { share: 0.9 })),
            during(9, 18, at(0, -14, burst(80, FIRE))),
        ),
    ),
    SKILL231: effect(
        "skill",
        once(24, during(0, 24, seal(110, GOLD, { turn: 80 })), during(0, 24, at(0, -34, paperSeal(90))), during(4, 18, ring(120, GOLD))),
    ),
    SKILL232: effect(
        "skill",
        once(
            28,
            during(0, 9, at(0, -20, drawnIn(10, 130, DUST))),
            during(9, 28, smoke(11, 160, DUST)),
            during(9, 22, ring(170, DUST)),
            during(9, 18, at(0, -10, burst(120, DUST))),
        ),
    ),
    SKILL233: effect("skill", {
        first: once(
            26,
            during(4, 26, beam(60, 210, GOLD, { come: 0.5, go: 0.6 })),
            during(14, 26, ring(140, GOLD)),
            during(13, 22, at(0, -10, burst(100, GOLD))),
        ),
        second: once(
            18,
            during(0, 16, beam(84, 210, ICE, { come: 0.15, go: 0.3 })),
            during(0, 16, ring(150, ICE)),
            during(0, 10, at(0, -10, burst(120, ICE))),
        ),
    }),
};

/** The lord's own tricks. */
export const TALENTS: Effects = {
    SKILL301: effect(
        "skill",
        once(
            22,
            during(0, 14, bolt(330, GOLD, { seed: 4, width: 1.7 })),
            during(0, 12, at(-70, 6, bolt(250, THUNDER, { seed: 7, width: 0.8 }))),
            during(2, 14, at(80, -6, bolt(250, THUNDER, { seed: 9, width: 0.8 }))),
            during(1, 22, blast(260, GOLD)),
        ),
    ),
    SKILL303: effect("skill", {
        show: once(
            26,
            during(0, 27, seal(290, GOLD, { come: 0.5, go: 1.1, turn: 0 })),
            during(
                6,
                200,
                circling(8, 170, 84, i => time => group(place(0, 0, 0, 1, over(Math.min(1, time * 10))), gate(i))),
            ),
        ),
        loop: held(
            3,
            loop(
                24,
                circling(8, 170, 84, i => () => gate(i)),
                at(0, -34, rising(6, 160, 60, 3, twinkle(22, GOLD))),
            ),
        ),
    }),
    SKILL304: effect(
        "skill",
        once(
            36,
            during(
                0,
                36,
                at(0, -30, time => group(place(0, -26 * time), veil(swell(time, 0.15, 0.75), constant(glow(120, GOLD))(0) + lamp(time)))),
            ),
            during(0, 16, ring(90, GOLD)),
        ),
    ),
};

/** What grails do of themselves. */
export const GRAILS: Effects = {
    SKILL422: effect(
        "skill",
        once(
            34,
            during(
                0,
                34,
                strewn(11, 400, 190, 5, 0.5, i =>
                    together(
                        time => (time < 0.5 ? moved([-70, -230], [0, 0], at(0, 0, fireBall(26), { turn: 73 }))(time * 2) : ""),
                        within(0.5, 1, burst(60 + (i % 3) * 12, FIRE, { flat: 0.7 })),
                    ),
                ),
            ),
        ),
    ),
    SKILL423: effect(
        "skill",
        once(
            32,
            during(0, 10, moved([0, 0], [0, -96], fire(14), out)),
            during(9, 28, at(0, -96, sparks(18, 240, FIRE, { width: 0.05 }))),
            during(9, 24, at(0, -96, sparks(14, 170, ICE, { width: 0.05, seed: 8 }))),
            during(9, 18, at(0, -96, burst(120, GOLD, { spikes: 14 }))),
            during(14, 32, at(0, -70, drifting(10, 190, 60, 3, twinkle(24, ROSE), { rise: -40 }))),
        ),
    ),
    SKILL424: effect("skill", once(26, during(0, 7, at(0, 0, landing(90, jar, 1))), during(6, 26, blast(190, POISON, { cloud: POISON })))),
    SKILL425: effect(
        "skill",
        once(
            36,
            ...[16, 19, 22, 25, 28].map((start, i) => during(start - 12, start + 7, at((i - 2) * 24, (i % 2) * 12 - 6, swordFall2(i)))),
            ...[16, 19, 22, 25, 28].map((start, i) => during(start, start + 8, at((i - 2) * 24, -10, burst(54, HEALTH, { seed: i })))),
        ),
    ),
    SKILL426: effect(
        "skill",
        once(
            24,
            ...[4, 9, 14].map((start, i) =>
                during(
                    start,
                    start + 10,
                    at(0, -20 + i * 4, slash(210, i % 2 ? 330 : -30, i % 2 ? -30 : 330, GOLD, { flat: 0.5, width: 0.2 })),
                ),
            ),
            during(4, 24, ring(220, DUST, { width: 0.05 })),
        ),
    ),
    SKILL427: effect(
        "skill",
        once(
            32,
            during(0, 7, moved([-200, -200], [0, 0], at(0, 0, arrow(130, ICE, 3.4), { turn: 45 }), into)),
            during(4, 14, burst(230, ICE)),
            during(4, 20, ring(300, ICE)),
            during(
                4,
                32,
                strewn(7, 210, 90, 3, 0.95, i => spikes(80 + (i % 3) * 20, 110 + (i % 2) * 30, ICE)),
            ),
        ),
    ),
    SKILL428: effect(
        "skill",
        once(
            30,
            during(0, 26, time =>
                group(
                    place(-70, -20, -120 + 130 * into(Math.min(1, time * 2.6))),
                    veil(
                        time > 0.7 ? (1 - time) * 3.3 : 1,
                        weapon("hammer", { size: 1.7, colour: "#e0642c" })(0) +
                            at(74, 0, turned(90, flame(44, 66, FIRE, { come: 0, flickers: 4 })))(time),
                    ),
                ),
            ),
            during(9, 30, at(30, 0, blast(200, FIRE))),
        ),
    ),
    SKILL429: effect(
        "skill",
        once(
            34,
            during(
                0,
                34,
                strewn(8, 260, 110, 4, 0.94, i => spikes(90 + (i % 3) * 20, 130 + (i % 2) * 40, STONE)),
            ),
            during(0, 18, smoke(9, 300, DUST, { rise: 0.1 })),
            during(2, 16, ring(320, DUST)),
        ),
    ),
    SKILL430: effect(
        "skill",
        once(
            36,
            during(0, 36, seal(190, SHADOW, { turn: 90 })),
            during(0, 36, chains),
            ...[9, 19, 29].map(start => during(start, start + 10, ring(210, SHADOW, { width: 0.1 }))),
        ),
    ),
};

/** Battle items. */
export const ITEMS: Effects = {
    SKILL501: effect(
        "skill",
        once(
            40,
            during(0, 40, smoke(14, 260, ROSE, { rise: 0.12, flat: 0.5, ball: 0.17 })),
            during(2, 40, drifting(7, 220, 60, 3, constant(brushed("Z", 30, SHADOW, { come: 0, go: 1 })), { rise: 60, turn: 20 })),
        ),
    ),
    SKILL504: effect("skill", {
        main: once(
            26,
            during(0, 26, seal(190, SHADOW, { turn: 140 })),
            during(
                2,
                24,
                at(
                    0,
                    0,
                    grown(() => group("scale(1.9)", ghostHand(0)), 0.4, 0.8),
                ),
            ),
            during(12, 26, ring(250, SHADOW)),
        ),
        shadow: loop(
            16,
            time => group(place(0, 0, 0, 1, 0.55), cel(blot(time), SHADOW.deep, SHADOW.ink, 2)),
            at(0, 2, time => group(place(0, 0, 12 * Math.sin(time * 6.28), 0.62), ghostHand(0))),
        ),
        hole: loop(
            18,
            time =>
                `<ellipse rx="46" ry="21" fill="${SHADOW.ink}"/><ellipse rx="40" ry="16" cy="2" fill="#0c0614"/>${group(place(0, 0, 0, 1, 0.44), constant(spiral(86, SHADOW))(0))}${[-24, 2, 24].map((x, i) => group(place(x, 4 + i * 2, 14 * Math.sin(time * 6.28 + i), 0.4), ghostHand(0))).join("")}`,
        ),
    }),
    SKILL505: effect(
        "skill",
        loop(
            24,
            time =>
                group(
                    place(0, -128 + 5 * Math.sin(time * 6.28), 90),
                    constant(glow(110, ICE, { alpha: 0.6 }))(0) + lightBlade(84, ICE, 0.24)(0),
                ),
            at(0, 0, time =>
                [0, 1, 2, 3]
                    .map(i => {
                        // Four blades stand a quarter turn apart, and one loop carries each of
                        // them just a quarter turn on. Blade 0 at time 1 has the angle π/2, which
                        // is where blade 1 stood at time 0, so the loop closes without a jump
                        // although no blade has gone the whole way round. The divisor of time and
                        // the number of blades belong together: with five blades spaced by i / 5,
                        // time / 4 would leave a visible skip at the seam.
                        const a = (time / 4 + i / 4) * Math.PI * 2;
                        // The path is a flat ellipse, 58 to either side and 16 up or down around
                        // height -30, which reads as a circle seen from a low angle. An angle of 0
                        // puts a blade at 58, -30 and a quarter turn later it is at 0, -14; since
                        // y grows downwards, the blades go clockwise on the screen. The turn of 90
                        // is constant, so they keep pointing the same way while they circle. The
                        // blade art is taken at time 0 for every frame, which leaves the orbit as
                        // its sole movement.
                        return group(place(Math.cos(a) * 58, -30 + Math.sin(a) * 16, 90), lightBlade(46, STEEL, 0.26)(0));
                    })
                    .join(""),
            ),
        ),
    ),
    SKILL506: effect(
        "skill",
        once(
            44,
            during(0, 44, at(0, -20, scrollPicture)),
            during(8, 26, ring(320, ROSE, { width: 0.06 })),
            during(8, 44, drifting(12, 280, 70, 4, heart(24, ROSE), { rise: 70, turn: 0 })),
        ),
    ),
    SKILL510: effect("skill", { main: loop(24, toad), smoke: once(18, during(0, 18, smoke(8, 130, POISON, { rise: 0.15, ball: 0.17 }))) }),
    SKILL513: effect("skill", {
        cloud: loop(
            2,
            constant(smoke(9, 150, SMOKE, { rise: 0, flat: 0.3, seed: 5 }), 0.3),
            at(-14, 6, () => fill("M0 0L14 0L8 12L18 12L-2 36L4 18L-6 18Z", GOLD.light)),
        ),
        thunder: once(
            16,
            during(0, 13, bolt(420, THUNDER, { seed: 2, width: 1.3 })),
            during(1, 11, burst(110, THUNDER)),
            during(1, 16, ring(220, THUNDER)),
        ),
    }),
};

/** The masters of the tower. */
export const DEMONS: Effects = {
    SKILL701: effect(
        "skill",
        once(
            34,
            during(0, 34, cracks(200, SHADOW)),
            during(4, 34, tentacles),
            during(11, 24, ring(210, SHADOW)),
            during(4, 18, smoke(8, 190, EARTH, { rise: 0.08 })),
        ),
    ),
    SKILL702: effect(
        "skill",
        once(
            30,
            during(0, 24, time => group(place(0, -20 - 34 * out(time)), seal(84, SHADOW, { turn: 300, come: 0.2, go: 0.95 })(time))),
            during(
                0,
                24,
                at(0, 0, time => rising(6, 60, 80, 4, bubble(14, SHADOW))(time)),
            ),
            during(22, 30, burst(120, SHADOW)),
        ),
    ),
    SKILL703: effect(
        "skill",
        once(
            22,
            during(0, 10, moved([-50, -210], [0, -16], darkMoon, into)),
            during(9, 20, at(0, -14, burst(110, SHADOW, { spikes: 13 }))),
            during(9, 22, ring(140, SHADOW)),
            during(10, 22, smoke(6, 100, SHADOW)),
        ),
    ),
};

/** The guardians of the sky. */
export const PETS_RELEASED: Effects = {
    SKILL901: effect(
        "skill",
        once(
            30,
            during(
                0,
                26,
                veiled(
                    dragon((part, time) => [-30 - part * 210 + 60 * time, -96 + part * -34 + 18 * Math.sin(part * 8 - time * 5)], {
                        main: "#3f9ab8",
                        belly: "#d8f6e8",
                        thick: 17,
                    }),
                ),
            ),
            during(3, 26, at(20, -40, turned(-52, flame(90, 150, ICE, { flickers: 5 }), -3.4))),
            during(4, 22, ring(250, ICE)),
            during(
                4,
                30,
                strewn(7, 210, 96, 3, 0.8, i => spikes(30, 40 + (i % 3) * 10, ICE)),
            ),
        ),
    ),
    SKILL902: effect(
        "skill",
        once(
            30,
            during(
                0,
                30,
                at(-10, 0, time =>
                    veil(
                        swell(time, 0.15, 0.7),
                        spirit({ kind: "tiger", main: "#eef2f8", iris: "#5ac8f0" }, "attack", { size: 1.3, tone: GOLD, contour: 4 })(
                            0.3 + time * 0.6,
                        ),
                    ),
                ),
            ),
            ...[3, 8, 13].map(start => during(start, start + 14, at(0, -10, ring(270, GOLD, { width: 0.09 })))),
            during(3, 20, sparks(12, 270, GOLD, { flat: 0.5, width: 0.03 })),
        ),
    ),
    SKILL903: effect("skill", {
        boom: once(
            30,
            during(
                0,
                30,
                at(0, -50, time =>
                    veil(
                        swell(time, 0.12, 0.75),
                        spirit({ kind: "phoenix", main: "#ee5a34", second: "#ffd45a", trim: "#ffb52e" }, "stand", {
                            size: 1.35,
                            contour: 4,
                        })(time),
                    ),
                ),
            ),
            during(3, 22, blast(270, FIRE)),
        ),
        loop: held(
            3,
            loop(
                30,
                constant(seal(250, FIRE, { come: 0, turn: 0 })),
                circling(9, 236, 112, i => flame(26, 34, FIRE, { come: 0, flickers: 1 + (i % 2), seed: i })),
            ),
        ),
    }),
    SKILL904: effect(
        "skill",
        once(
            26,
            during(
                0,
                8,
                at(0, 0, time =>
                    group(
                        place(0, -70 * (1 - time * time)),
                        spirit({ kind: "tortoise", main: "#4a6a5a", second: "#c8b070", trim: "#7ad8a0" }, "stand", {
                            size: 0.46,
                            contour: 4,
                        })(0),
                    ),
                ),
            ),
            during(3, 18, ring(134, THUNDER)),
            during(3, 22, cracks(124, THUNDER)),
            during(3, 13, burst(70, THUNDER, { flat: 0.7 })),
            during(4, 24, thrown(7, 130, 46, 3, thunderRock)),
            ...[-44, 46].map((x, i) => during(4 + i * 3, 15 + i * 3, at(x, 0, bolt(110, THUNDER, { seed: i + 3, width: 0.5 })))),
        ),
    ),
    SKILL905: effect(
        "skill",
        once(
            36,
            during(0, 36, seal(250, FIRE, { turn: 60 })),
            during(
                0,
                36,
                circling(5, 190, 90, i => within(i * 0.05, 1, at(0, -36, paperSeal(150)))),
            ),
            during(14, 30, beam(120, 260, GOLD)),
            during(14, 30, ring(270, GOLD)),
            during(15, 34, fires(8, 220, 100, 50, FIRE, { share: 0.8 })),
        ),
    ),
    SKILL906: effect(
        "skill",
        once(
            44,
            ...[14, 24, 34].map((start, i) =>
                during(start - 10, start + 9, at([-38, 36, 0][i], [6, 0, 10][i], whirl(70, 78, WIND, { turns: 3 }))),
            ),
            ...[14, 24, 34].map(start => during(start, start + 9, ring(150, WIND, { width: 0.07 }))),
            during(2, 44, drifting(9, 140, 50, 3, leaf(11, LEAF), { rise: 30, turn: 500 })),
        ),
    ),
    SKILL907: effect(
        "skill",
        once(28, during(0, 28, at(0, -26, snapping)), during(14, 26, at(0, -20, sparks(10, 120, BLOOD))), during(14, 26, ring(116, BLOOD))),
    ),
};
