/*
 * Composes the effects of the hero skills from shared elements such as bursts, seals, smoke and
 * spirits. Most skills are one clip; others hold several under names that callers rely on: fly and
 * hit, kill and hit, seq alone, or main with a buff to stay on a unit. Many clips have two acts
 * whose spans overlap by a step or so, for example fires closing in until step 29 and a blast from
 * step 28, or a bomb falling until 9 and bursting from 8. Moving one act means moving its partner,
 * and the clip's length must still cover the last span.
 */
import { group, place } from "../../figures/draw/svg";
import { cracks, flame, gusts, rock, seal, slash, smoke, spike, spikes, thrown } from "../draw/elements";
import { beam, burst, cel, drawnIn, glow, rays, ring, sparks } from "../draw/flashes";
import { bomb, constant, exclamation, grass, letterOn, plusArrow, stamp, turned } from "../draw/marks";
import { ox } from "../draw/ox";
import { aura, blast, running, shot } from "../draw/scenes";
import { dyedWeapon, spirit } from "../draw/spirits";
import { arrow, brushed, eyeball, fire, grown, landing, skull } from "../draw/things";
import { BLOOD, DUST, EARTH, FIRE, GOLD, ICE, LEAF, SHADOW, SMOKE, STEEL, STONE, type Tone, WIND } from "../draw/tones";
import {
    type Art,
    at,
    changed,
    during,
    type Effects,
    effect,
    into,
    loop,
    mix,
    moved,
    once,
    strewn,
    swell,
    together,
    veil,
} from "../effect";

/**
 * Start steps of the four falls in SKILL101, used twice there: for the arrows, which last 13
 * steps, and for the ring on the ground, which runs from 4 to 11 steps after the same start. With
 * starts 5 apart and spans of 13, up to three falls overlap, as between steps 10 and 13. The last
 * one ends at 15 + 13 = 28, within the clip's 30, so a start beyond 17 would need a longer clip.
 * The index plus 2 goes to strewn, giving the falls different numbers from 2 to 5.
 */
const SHOT = [0, 5, 10, 15];

/**
 * The riders cross from x -80 to x 96 over the whole time, so with an even blend they are at x 8
 * halfway. The place is set outside the veil and the spirit, so the figure's own movement, played
 * twice through times, goes on while the group travels. The smoke is a separate part at x -20 and
 * does not travel along: it stays behind as the dust of the ride. The tone colours only the
 * spirit, and the dust keeps its own.
 */
const riders = (tone: Tone): Art =>
    together(
        time =>
            group(
                place(mix(-80, 96, time), 0),
                veil(swell(time, 0.2, 0.65) * 0.92, spirit(607, "move", { size: 0.4, times: 2, tone })(time)),
            ),
        at(-20, 0, smoke(6, 120, DUST, { rise: 0.12, flat: 0.3 })),
    );

/**
 * Draws piece number i for thrown, which asks for the nine pieces of SKILL120. The outline changes
 * with i % 3 and the colour with i % 2, so a pair comes back only after six: piece 0 is the first
 * outline in BLOOD, piece 3 the same outline in STEEL, and piece 6 equals piece 0. Odd pieces are
 * STEEL, even ones BLOOD, and both share the STEEL ink so that they read as one suit. The index
 * must be a whole number from 0 up, because a negative remainder would find no outline.
 */
const armour = (i: number): Art =>
    at(0, 0, () =>
        cel(
            ["M-12 -8L10 -11L13 7L-9 11Z", "M-9 -9A13 13 0 0 1 9 -9L6 8L-6 8Z", "M-13 -4L13 -7L11 5L-12 6Z"][i % 3],
            i % 2 ? STEEL.body : BLOOD.body,
            STEEL.ink,
            2,
        ),
    );

/** What heroes release: skills 101 to 120. */
// biome-ignore format: one part a line
export const HEROES_1: Effects = {
    // four falls of arrows
    SKILL101: effect("skill", once(30,
        ...SHOT.map((start, i) => during(start, start + 13, strewn(9, 240, 116, i + 2, 0.72, () => shot(250, GOLD, { length: 52, thick: 1.25 })))),
        ...SHOT.map(start => during(start + 4, start + 11, at(0, 0, ring(250, DUST, { width: 0.05 })))),
    )),
    SKILL102: effect("skill", {
        fly: loop(12, at(-34, 0, turned(90, flame(26, 92, FIRE, { come: 0, flickers: 1 }), -1)), at(14, 0, arrow(64, GOLD, 1.7))),
        hit: once(18,
            during(0, 12, burst(104, FIRE, { spikes: 13 })),
            during(0, 16, rays(10, 170, GOLD)),
            during(2, 18, sparks(8, 150, FIRE)),
        ),
    }),
    // a spinning ghost halberd
    SKILL103: effect("skill", loop(12,
        at(0, -30, constant(glow(120, ICE, { alpha: 0.6 }))),
        at(0, -30, changed(together(at(-62, 0, dyedWeapon("halberd", 1.25, ICE))), { turn: time => time * 360 })),
        at(0, -30, changed(constant(slash(128, -70, 70, ICE, { width: 0.2 }), 0.35), { turn: time => time * 360 })),
    )),
    // eight fires close in, then flare
    SKILL104: effect("skill", once(46,
        during(0, 29, running(8, 270, 70, i => flame(46, 84, FIRE, { come: 0.2, go: 0.96, flickers: 5, seed: i }), { ease: into })),
        during(0, 30, seal(230, FIRE, { turn: 90 })),
        during(28, 46, blast(300, FIRE)),
        during(29, 44, running(8, 60, 270, i => flame(44, 90, FIRE, { seed: i }))),
    )),
    // spears out of the soil
    SKILL105: effect("skill", once(26,
        during(0, 26, cracks(120, EARTH)),
        during(5, 26, strewn(9, 110, 46, 5, 0.86, i => together(spike(13, 78 + (i % 3) * 16, STEEL, { lean: ((i * 7) % 5) * 5 - 10 })))),
        during(6, 18, smoke(7, 130, DUST, { rise: 0.1 })),
        during(6, 24, thrown(6, 130, 60, 3, i => rock(8 + (i % 3) * 4, EARTH))),
    )),
    // a dark wave, the weak fall with a skull
    SKILL110: effect("skill", {
        kill: once(30,
            during(0, 10, burst(110, SHADOW)),
            during(2, 22, smoke(8, 110, SHADOW)),
            during(4, 30, moved([0, -6], [0, -64], changed(
                skull(46, SMOKE),
                { size: time => swell(time, 0.3, 0.8), turn: time => 10 * Math.sin(time * 12) },
            ))),
        ),
        hit: once(20,
            during(0, 14, slash(130, 210, -30, SHADOW, { width: 0.24 })),
            during(2, 12, burst(80, SHADOW)),
            during(2, 20, at(0, -40, brushed("怒", 48, BLOOD))),
        ),
    }),
    // a wall of flame runs outwards
    SKILL111: effect("skill", {
        seq: once(28,
            during(0, 8, at(0, -30, drawnIn(10, 150, FIRE))),
            during(6, 24, running(14, 40, 250, i => flame(44, 70, FIRE, { seed: i, go: 0.6 }))),
            during(7, 24, ring(262, FIRE)),
            during(6, 15, at(0, -20, burst(130, FIRE))),
        ),
    }),
    // grass shakes, somebody is there
    SKILL112: effect("skill", once(22,
        during(0, 18, at(0, 0, grass)),
        during(3, 18, smoke(5, 60, LEAF, { rise: 0.2 })),
        during(5, 22, at(0, -86, grown(exclamation, 0.3))),
    )),
    // one big blast
    SKILL113: effect("skill", once(32,
        during(0, 9, moved([-30, -230], [0, -16], changed(bomb(46), { turn: time => time * 300 }), into)),
        during(8, 32, blast(340, FIRE)),
        during(8, 30, thrown(8, 300, 120, 4, i => rock(12 + (i % 3) * 5, EARTH))),
    )),
    SKILL114: effect("skill", once(20, during(0, 20, riders(WIND)))),
    // a bull with a burning tail
    SKILL115: effect("skill", { main: loop(20, at(-50, 0, gusts(3, 100, 40, DUST)), ox(0.62)), buff: aura(FIRE, fire(9)) }),
    // a ghostly eye
    SKILL116: effect("skill", once(26,
        during(0, 26, at(0, 14, seal(92, ICE, { turn: 90 }))),
        during(3, 26, at(0, -14, eyeball(56, ICE, { go: 0.72 }))),
        during(2, 22, sparks(6, 104, ICE)),
    )),
    // golden seals stamp the ground
    SKILL117: effect("skill", once(28,
        during(6, 28, seal(150, GOLD, { come: 0.15, middle: letterOn("镇", 44, GOLD) })),
        during(0, 14, at(0, -10, landing(150, stamp, 0.55))),
        during(8, 20, ring(190, GOLD)),
        during(8, 24, smoke(7, 130, DUST, { rise: 0.1 })),
        during(8, 22, beam(70, 150, GOLD)),
    )),
    // a giant shadow behind the hero
    SKILL118: effect("skill", {
        main: once(32,
            during(0, 32, at(-10, 6, time => veil(
                swell(time, 0.2, 0.6) * 0.9,
                spirit(501, "attack", { size: 1.02, tone: BLOOD, contour: 5 })(Math.min(1, time * 1.5)),
            ))),
            during(8, 26, ring(290, BLOOD)),
            during(9, 24, at(0, -8, sparks(12, 300, BLOOD, { flat: 0.5, width: 0.03 }))),
            during(8, 28, cracks(230, BLOOD)),
        ),
        buff: aura(BLOOD, fire(18), { size: 130, height: 110, count: 6 }),
    }),
    // rocks shoot up
    SKILL119: effect("skill", once(34,
        during(0, 34, cracks(220, DUST)),
        during(2, 34, strewn(9, 200, 88, 8, 0.8, i => spikes(44 + (i % 3) * 14, 58 + (i % 4) * 18, STONE))),
        during(3, 18, smoke(10, 230, DUST, { rise: 0.1, flat: 0.4 })),
        during(3, 26, thrown(9, 230, 90, 5, i => rock(9 + (i % 3) * 4, STONE))),
    )),
    // the armour flies off
    SKILL120: effect("skill", {
        main: once(28,
            during(0, 9, at(0, -34, drawnIn(10, 130, GOLD))),
            during(8, 28, at(0, -34, thrown(9, 230, 90, 7, armour))),
            during(8, 26, ring(290, GOLD)),
            during(8, 17, at(0, -34, burst(120, GOLD))),
            during(9, 26, sparks(12, 290, GOLD, { flat: 0.5, width: 0.03 })),
        ),
        buff: aura(GOLD, plusArrow(GOLD)),
    }),
};
