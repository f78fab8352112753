/*
 * Builds a table of moving pictures, keyed SKILL121 to SKILL135, out of shared drawing helpers. An
 * entry hands effect either one art or several named ones, such as main and buff or fly and hit.
 * Inside once, during places a piece between two counts of the total, and a story holds together
 * because those counts agree: in SKILL127 the blade starts at 0, the cut at 11, the dragon at 15.
 * The time given to the small functions runs from 0 to 1 instead. The table reads the constants
 * above it while the module loads, so they must come first.
 */
import { bolt, cracks, drifting, fires, gusts, seal, slash, smoke, spikes, splash, thrown, whirl } from "../draw/elements";
import { beam, burst, glow, ring, sparks, twinkle } from "../draw/flashes";
import { constant } from "../draw/marks";
import { crossing, shield, veiled, wall } from "../draw/pieces";
import { aura, moon } from "../draw/scenes";
import { dragon, dyedWeapon, spirit } from "../draw/spirits";
import { arrow, brushed, drop, eyeball, flake, grown, heart, leaf, lightBlade, weapon } from "../draw/things";
import {
    BLOOD,
    BRASS,
    DUST,
    FIRE,
    GOLD,
    HEALTH,
    ICE,
    LEAF,
    ROSE,
    SHADOW,
    SMOKE,
    STEEL,
    THUNDER,
    type Tone,
    WATER,
    WIND,
} from "../draw/tones";
import {
    type Art,
    at,
    changed,
    circling,
    during,
    type Effects,
    effect,
    held,
    into,
    loop,
    many,
    mix,
    once,
    out,
    type Point,
    together,
    within,
} from "../effect";

/**
 * SKILL126 and SKILL127 spread these colours into a new object and add their own thick, 19 and 14,
 * so the shared constant stays unchanged. SKILL166 in heroes4.ts writes the same main and belly by
 * hand, so a new green here does not reach it.
 */
const GREEN_DRAGON = { main: "#2f9a62", belly: "#e8ffd0", trim: "#f2c14a" };
/**
 * Has the same three keys as GREEN_DRAGON, so either can be spread into a dragon's options;
 * SKILL124 adds thick 17.
 */
const FIRE_DRAGON = { main: "#e8502c", belly: "#ffe07a", trim: "#ffb02e" };

/** A dragon's way round an ellipse; its head goes ahead. */
const round =
    (w: number, h: number, turns: number, length = 0.8, lift = 16): ((part: number, time: number) => Point) =>
    (part, time) => {
        // time carries the whole body round, and part holds a point back, which puts the head in
        // front. In SKILL124, with 1.6 turns and length 0.8, part 1 starts 0.8 of a turn behind
        // part 0, and the head ends one round and 216 degrees further on. A length of 1 would lay
        // the tail on the head.
        const angle = (time * turns - part * length) * Math.PI * 2;
        // w and h are full widths, halved into radii: 250 and 118 give 125 and 59. SVG counts y
        // downwards, so subtracting lift raises the path. The last sine is a ripple that travels
        // from part 0 towards part 1 as time grows. With lift 16, y stays between -80 and 48.
        return [(Math.cos(angle) * w) / 2, (Math.sin(angle) * h) / 2 - lift - 5 * Math.sin(part * 16 - time * 20)];
    };

/**
 * Places both pieces by length, so they move together when it changes; the 34 of the gusts stays
 * fixed. For the 130 of SKILL129 the gusts sit at -13 with size 143, the blade at 65.
 */
const spearOfLight = (length: number, tone: Tone): Art =>
    together(at(-length * 0.1, 0, gusts(4, length * 1.1, 34, tone)), at(length * 0.5, 0, lightBlade(length, tone, 0.13)));

/**
 * SKILL134 hands this to circling uncalled, and i picks the wall. The inner arrow ignores time, so
 * wall(i) itself stands still and the change over time comes from grown.
 */
const tower = (i: number): Art => grown(() => wall(i), 0.2, 0.84);

/**
 * Has no spin of its own: SKILL135 turns it by time * 360. The slash beside it uses the same
 * formula, so blade and arc stay together, and a full turn lets the loop close without a jump.
 */
const fanBlade = at(0, 0, dyedWeapon("fan", 1.35, SHADOW));

/**
 * Sits to the left of the middle, as a trail. SKILL135 keeps it outside the turning parts, so the
 * fan spins while the wisps hold their direction.
 */
const wisps = (tone: Tone): Art => at(-26, 0, gusts(4, 86, 36, tone));

/** What heroes release: skills 121 to 135. */
// biome-ignore format: one part a line
export const HEROES_2: Effects = {
    SKILL121: effect("skill", loop(8, at(-50, 0, gusts(5, 110, 74, GOLD)), moon(120, GOLD))),
    // an eye opens in the sky and looks down
    SKILL122: effect("skill", once(40,
        during(2, 34, at(0, -250, smoke(9, 270, SMOKE, { flat: 0.3, rise: 0 }))),
        during(3, 38, at(0, -252, eyeball(200, BLOOD, { go: 0.84 }))),
        during(16, 32, at(0, 0, beam(92, 232, BLOOD))),
        during(18, 32, ring(270, BLOOD)),
        during(18, 27, burst(120, BLOOD, { flat: 0.6 })),
        during(18, 34, sparks(9, 230, BLOOD, { flat: 0.5, width: 0.03 })),
    )),
    SKILL123: effect("skill", {
        main: once(28,
            during(0, 28, at(0, 8, splash(230, 150, WATER))),
            during(2, 22, ring(270, WATER)),
            during(3, 26, thrown(10, 250, 150, 3, () => drop(15, WATER))),
        ),
        buff: aura(WATER, drop(14, BLOOD)),
    }),
    // a fire dragon runs round on the ground and bites three times
    SKILL124: effect("skill", once(34,
        during(0, 34, seal(280, FIRE, { turn: 60 })),
        during(0, 30, veiled(dragon(round(250, 118, 1.6), { ...FIRE_DRAGON, thick: 17 }))),
        ...[9, 14, 19].map((start, i) => during(start, start + 10, at([70, -80, 10][i], [10, -6, 26][i], burst(110, FIRE, { seed: i })))),
        during(8, 32, fires(9, 250, 116, 54, FIRE, { share: 0.5 })),
    )),
    SKILL125: effect("skill", once(18,
        during(0, 13, bolt(280, THUNDER, { seed: 3 })),
        during(1, 10, at(0, -12, burst(86, THUNDER, { spikes: 9 }))),
        during(1, 16, ring(110, THUNDER)),
        during(3, 18, sparks(6, 110, THUNDER)),
    )),
    // two swords cross and become a dragon
    SKILL126: effect("skill", once(36,
        during(0, 12, at(0, -60, crossing)),
        during(10, 30, veiled(dragon(
            (part, time) => [
                mix(-250, 250, time) - part * 260,
                -70 + 62 * Math.sin(part * 7 - time * 5.5) * (0.4 + part * 0.6) + 46 * time,
            ],
            { ...GREEN_DRAGON, thick: 19 },
        ))),
        during(13, 28, ring(290, HEALTH)),
        during(13, 23, at(0, -16, burst(160, HEALTH))),
        during(14, 36, drifting(8, 240, 60, 4, heart(20, ROSE), { rise: 50, turn: 0 })),
    )),
    // the green blade falls, a dragon coils out of the cut
    SKILL127: effect("skill", once(36,
        during(0, 22, at(-150, 0, changed(
            weapon("glaive", { size: 2 }),
            { turn: time => -110 + 118 * into(Math.min(1, time * 1.55)), alpha: time => Math.min(1, (1 - time) * 4) },
        ))),
        during(11, 24, at(-150, 0, slash(400, -100, 14, HEALTH, { width: 0.16, quick: 0.35 }))),
        during(14, 30, ring(240, HEALTH)),
        during(14, 24, at(0, -10, burst(150, HEALTH))),
        during(14, 36, cracks(200, HEALTH)),
        during(15, 36, veiled(dragon(
            (part, time) => [Math.cos(part * 7 - time * 7) * (22 + part * 40), -130 * out(time) + part * 150 - 10],
            { ...GREEN_DRAGON, thick: 14 },
        ))),
    )),
    // a shout that shakes the field
    SKILL128: effect("skill", once(28,
        ...[0, 4, 8, 12].map(start => during(start, start + 14, at(0, -20, ring(340, GOLD, { width: 0.07 })))),
        during(2, 28, at(0, -76, changed(brushed("吼", 110, BLOOD), { turn: time => 5 * Math.sin(time * 70) }))),
        during(3, 20, sparks(14, 340, GOLD, { flat: 0.5, width: 0.025 })),
    )),
    SKILL129: effect("skill", loop(8, spearOfLight(130, STEEL))),
    SKILL130: effect("skill", loop(10,
        at(-30, 0, gusts(7, 190, 76, GOLD, { thick: 8 })),
        at(34, 0, constant(slash(120, -66, 66, GOLD, { width: 0.34 }), 0.35)),
        at(20, 0, constant(glow(130, GOLD, { alpha: 0.5 }))),
    )),
    SKILL131: effect("skill", {
        fly: loop(8, at(-46, 0, gusts(4, 90, 26, ICE)), arrow(84, ICE, 2)),
        boom: once(24,
            during(0, 10, burst(140, ICE, { flat: 0.8 })),
            during(0, 18, ring(220, ICE)),
            during(1, 22, at(0, 6, whirl(130, 110, WIND, { turns: 3 }))),
            during(2, 24, drifting(10, 190, 50, 6, leaf(18, LEAF), { rise: 60, turn: 400 })),
        ),
    }),
    // snow above, spikes of ice below
    SKILL132: effect("skill", {
        main: once(26, during(0, 26, at(0, 40, drifting(8, 130, 130, 4, flake(26, ICE), { rise: -70, turn: 160 })))),
        single: once(34,
            during(0, 34, spikes(74, 92, ICE)),
            during(1, 14, ring(110, ICE)),
            during(3, 34, at(0, -60, many(4, 2, (random, i) => at(
                (random() - 0.5) * 70,
                random() * 50,
                within(i * 0.2, i * 0.2 + 0.35, twinkle(26, ICE)),
            )))),
        ),
    }),
    // a golden tiger runs the whole lane
    SKILL133: effect("skill", loop(20,
        at(-60, -50, gusts(6, 260, 100, GOLD)),
        spirit({ kind: "tiger", main: "#ffa52e", iris: "#ff5a2c" }, "move", { size: 1.05, times: 2, contour: 5 }),
        at(0, 0, constant(glow(240, GOLD, { flat: 0.25, alpha: 0.5 }))),
    )),
    SKILL134: effect("skill", {
        main: once(30,
            during(0, 30, circling(8, 220, 104, tower)),
            during(2, 20, ring(260, BRASS)),
            during(2, 18, smoke(9, 250, DUST, { rise: 0.06, flat: 0.45 })),
            during(2, 12, at(0, -20, burst(110, GOLD))),
        ),
        buff: held(3, loop(30, shield(BRASS))),
    }),
    SKILL135: effect("skill", {
        fly: loop(12,
            wisps(SHADOW),
            changed(fanBlade, { turn: time => time * 360 }),
            changed(constant(slash(110, -80, 60, SHADOW, { width: 0.14 }), 0.35), { turn: time => time * 360 }),
        ),
        hit: once(16, during(0, 12, slash(100, 200, -40, SHADOW, { width: 0.26 })), during(1, 16, smoke(5, 76, SHADOW))),
    }),
};
