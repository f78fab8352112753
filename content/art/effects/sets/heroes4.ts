/*
 * Composes the moving pictures for the keys SKILL151 to SKILL167. Pieces that play through once
 * sit in once with during spans; lasting ones, such as the buff entries, wrap a loop in held.
 * Cause and result are tied by their counts alone: in SKILL151 the flames run inwards until 19,
 * and the blast starts at 19. Repeated pieces come from small tables of numbers mapped to spans,
 * as in SKILL165, where a row holds start, x, y and size. The buff of SKILL166 gets sinking arrows
 * out of rising by feeding it 1 - time and flipping the arrow upside down.
 */
import { group } from "../../figures/draw/svg";
import type { Look } from "../../figures/look";
import { bolt, cracks, cut, drifting, flame, gusts, rising, seal, slash, smoke, splash, thrown, whirl } from "../draw/elements";
import { beam, burst, drawnIn, glow, ring, sparks } from "../draw/flashes";
import { bomb, constant, plusArrow } from "../draw/marks";
import { blossom, fist, ghostHand, rainDrop, shieldLight, strings, thunderBall, waterSky } from "../draw/pieces";
import { blast, falling, running } from "../draw/scenes";
import { dragon, spirit } from "../draw/spirits";
import { arrow, brushed, coin, drop, landing, leaf, lightBlade, note, plus } from "../draw/things";
import { BLOOD, DUST, FIRE, GOLD, HEALTH, ICE, LEAF, ROSE, SHADOW, STEEL, THUNDER, type Tone, WATER, WIND } from "../draw/tones";
import { type Art, at, changed, during, type Effects, effect, held, into, loop, moved, once, out, smooth, strewn, swell } from "../effect";

/**
 * Joins a blade of light to a fall from the given height. land is a share of the span the art
 * plays in, not a count, so it must be worked out against the pieces that show the impact.
 * SKILL153 plays it from 4 to 42 with 0.4: 4 + 38 * 0.4 is about 19, where its ring, burst and
 * cracks start. SKILL164 plays it from 0 to 26 with 0.18, which is about 4.7, and its impact
 * pieces start at 4. Whoever changes a span or land has to move those starts too, or the ground
 * breaks before or after the sword arrives.
 */
const swordFall = (length: number, height: number, tone: Tone, land = 0.35): Art => falling(lightBlade(length, tone), height, land);
/**
 * The figure that SKILL157 shows in both stand and attack. Those two entries also pass the same
 * size 0.42 and the same tone, and the three should be changed together, or the ghost would change
 * its looks or its size when it goes from standing to striking. In attack the figure plays from 0
 * to 22 and the slash is laid over it from 8 to 20, so the slash starts after the figure has begun
 * to move. The closing "as Look" makes the compiler accept the object even if a required field is
 * absent, so a field added to Look later is not reported here.
 */
const GHOST: Look = {
    kind: "person",
    ghost: true,
    hair: "long",
    eye: "glow",
    wear: "robe",
    main: "#7a5ac0",
    second: "#c0a0f0",
    skin: "pale",
} as Look;
/**
 * The one crescent shape behind the three cuts of SKILL154, so a change to its angles, colour or
 * width shows in all of them. It sweeps from -150 to 40, which is 190 degrees, a little more than
 * half a circle. The caller varies size and turn: the second cut, turned by 160, runs from 10 to
 * 200, and the third, turned by 60, from -90 to 100, so the cuts cross instead of lying on each
 * other. They start at 4, 10 and 16, and a cut is still playing when the next begins.
 */
const scythe = (size: number): Art => slash(size, -150, 40, BLOOD, { width: 0.24, quick: 0.5 });

/** What heroes release: skills 151 to 167. */
// biome-ignore format: one part a line
export const HEROES_4: Effects = {
    // flames shrink to a dot, then burst
    SKILL151: effect("skill", once(40,
        during(0, 19, running(10, 260, 20, i => flame(36, 60, FIRE, { go: 0.97, flickers: 4, seed: i }), { ease: into })),
        during(4, 20, at(0, -34, changed(constant(glow(120, FIRE)), { size: time => 1.4 - time }))),
        during(6, 20, at(0, -34, drawnIn(14, 240, FIRE))),
        during(19, 40, at(0, 0, blast(280, FIRE, { seed: 6 }))),
        during(20, 38, running(12, 60, 250, i => flame(34, 54, FIRE, { seed: i }))),
    )),
    SKILL152: effect("skill", loop(24,
        at(0, 4, whirl(190, 200, WIND, { turns: 3, come: 0, bands: 9 })),
        at(0, -8, time => rising(8, 190, 170, 4, leaf(20, LEAF), { sway: 46, turn: 600 })(time)),
        at(0, 0, constant(ring(210, DUST), 0.5)),
    )),
    // an old sword of light falls from the sky
    SKILL153: effect("skill", once(42,
        during(2, 24, at(0, 0, beam(70, 330, ICE, { come: 0.3, go: 0.9 }))),
        during(4, 42, swordFall(250, 400, ICE, 0.4)),
        during(0, 40, seal(270, ICE, { turn: 50 })),
        during(19, 36, ring(290, ICE)),
        during(19, 29, at(0, -14, burst(150, ICE))),
        during(19, 42, cracks(220, ICE)),
        during(20, 36, sparks(12, 290, ICE, { flat: 0.5, width: 0.03 })),
    )),
    // huge crescents cut across the screen
    SKILL154: effect("skill", once(36,
        during(4, 22, scythe(330)),
        during(10, 28, at(0, 0, scythe(300), { turn: 160 })),
        during(16, 36, at(0, -10, scythe(360), { turn: 60 })),
        during(18, 32, ring(340, BLOOD)),
        during(0, 34, at(0, -20, brushed("杀", 130, BLOOD, { come: 0.2 }))),
    )),
    // the sky is one whirl of water
    SKILL155: effect("skill", {
        whirl: held(3, loop(30, at(0, 20, waterSky))),
        // for both sides from left to right
        words: held(30, loop(30, at(0, 10, constant(brushed("太平", 84, GOLD, { come: 0, go: 1 }))))),
    }),
    SKILL156: effect("skill", {
        main: once(24,
            during(0, 9, moved([0, -130], [0, -4], drop(20, WATER), into)),
            during(8, 20, splash(50, 34, WATER)),
            during(8, 22, ring(90, WATER, { width: 0.08 })),
            during(12, 24, ring(120, WATER, { width: 0.06 })),
        ),
        buff: held(3, loop(30, shieldLight(WATER), rising(4, 50, 60, 2, plus(13, HEALTH)))),
    }),
    SKILL157: effect("skill", {
        main: once(30,
            during(0, 30, glow(90, SHADOW, { flat: 0.4 })),
            during(2, 28, at(0, 4, changed(ghostHand, { size: time => swell(time, 0.3, 0.7), turn: time => 10 * Math.sin(time * 14) }))),
            during(4, 24, smoke(5, 76, SHADOW, { rise: 0.1, flat: 0.3, ball: 0.14 })),
        ),
        stand: held(3, loop(30, spirit(GHOST, "stand", { size: 0.42, tone: SHADOW }))),
        attack: once(22,
            during(0, 22, spirit(GHOST, "attack", { size: 0.42, tone: SHADOW })),
            during(8, 20, at(26, -30, slash(80, -80, 60, SHADOW, { width: 0.3 }))),
        ),
        hit: once(16, during(0, 12, at(0, -30, burst(80, SHADOW, { spikes: 9 }))), during(2, 16, at(0, -30, smoke(5, 80, SHADOW)))),
    }),
    // soft rain, buds open
    SKILL158: effect("skill", once(42,
        during(0, 30, at(0, -60, drifting(20, 290, 150, 4, rainDrop, { rise: -130, share: 0.3, turn: 0, sway: 0 }))),
        during(4, 42, glow(320, LEAF, { flat: 0.5, alpha: 0.55 })),
        during(10, 42, strewn(9, 280, 128, 5, 0.8, blossom)),
        during(20, 36, ring(310, HEALTH)),
        during(20, 42, drifting(9, 270, 50, 2, plus(18, HEALTH), { rise: 60, turn: 0 })),
    )),
    SKILL159: effect("skill", {
        main0: once(18,
            during(0, 13, bolt(320, THUNDER, { seed: 5, width: 1.2 })),
            during(1, 11, at(0, -14, burst(110, THUNDER))),
            during(1, 18, ring(140, THUNDER)),
        ),
        main1: once(18,
            during(0, 13, bolt(320, GOLD, { seed: 8, width: 1.2, lean: 50 })),
            during(1, 11, at(0, -14, burst(110, GOLD))),
            during(1, 18, cracks(130, GOLD)),
        ),
    }),
    // a ring of notes
    SKILL160: effect("skill", {
        main: once(40,
            during(0, 40, at(0, -30, running(10, 60, 320,
                i => changed(
                    note(34, [GOLD, ICE, ROSE][i % 3]),
                    { turn: time => 14 * Math.sin(time * 20 + i), size: time => swell(time, 0.15, 0.75) },
                ),
                { ease: smooth },
            ))),
            during(0, 34, strings),
            ...[6, 13, 19].map(start => during(start, start + 15, ring(330, ROSE, { width: 0.05 }))),
        ),
        buff: held(3, loop(30, rising(3, 50, 34, 4, note(20, ROSE), { sway: 6 }))),
    }),
    // a ball of thunder
    SKILL161: effect("skill", {
        fly: loop(12, at(0, -34, constant(glow(150, THUNDER))), at(0, -34, thunderBall(76))),
        boom: once(26,
            during(0, 13, at(0, -14, burst(170, THUNDER, { spikes: 13 }))),
            during(0, 18, ring(210, THUNDER)),
            ...[-60, 10, 66].map((x, i) => during(i * 2, 13 + i * 2, at(x,
                [6, -20, 12][i],
                bolt(150, THUNDER, { seed: i + 2, width: 0.8 }),
            ))),
            during(4, 26, sparks(10, 220, THUNDER, { flat: 0.6 })),
        ),
    }),
    // three cuts, no sword to be seen
    SKILL162: effect("skill", once(30,
        ...[[-28, 0], [24, -16], [-4, 8]].map(([turn, y], i) => during(8 + i * 5, 19 + i * 5, at(0, y - 20, cut(290, turn, WIND, 0.06)))),
        during(0, 12, at(0, -20, drawnIn(8, 190, WIND))),
        during(19, 30, ring(250, WIND, { width: 0.05 })),
    )),
    // the ground breaks, coins fly
    SKILL163: effect("skill", once(32,
        during(0, 9, at(0, -10, landing(170, fist, 0.9))),
        during(8, 32, cracks(260, GOLD, { arms: 9 })),
        during(8, 17, at(0, -16, burst(150, GOLD))),
        during(8, 24, ring(290, DUST)),
        during(8, 32, thrown(13, 270, 130, 4, i => coin(20 + (i % 3) * 4, GOLD))),
    )),
    // a sword falls into the circle
    SKILL164: effect("skill", once(26,
        during(0, 26, at(0, 0, swordFall(120, 200, STEEL, 0.18))),
        during(4, 18, ring(140, STEEL)),
        during(4, 13, at(0, -8, burst(86, STEEL))),
        during(4, 26, cracks(110, STEEL)),
    )),
    // three blasts, each bigger
    SKILL165: effect("skill", once(44,
        during(0, 5, moved([-20, -90], [-70, 0], bomb(34))),
        ...[[4, -76, 10, 130], [14, 70, -16, 180], [24, 0, 8, 290]].map(([start, x, y, size], i) => during(start, start + 20, at(x, y, blast(size, FIRE, { seed: i + 2 })))),
    )),
    // a whirl with a dragon in it
    SKILL166: effect("skill", {
        main: loop(20,
            at(0, 10, whirl(120, 130, HEALTH, { turns: 2, come: 0 })),
            dragon(
                (part, time) => { const a = (time - part * 1.3) * Math.PI * 2; return [Math.cos(a) * (64 - part * 36), -96 + part * 96 + Math.sin(a) * 15]; },
                { main: "#2f9a62", belly: "#e8ffd0", thick: 11 },
            ),
        ),
        buff: held(3, loop(30,
            constant(glow(70, SHADOW, { flat: 0.4 })),
            time => rising(4, 56, 40, 3, () => group("scale(1 -1)", plusArrow(SHADOW)(0)))(1 - time),
        )),
    }),
    // bolts fan out
    SKILL167: effect("skill", once(16,
        ...[-20, -10, 0, 10, 20].map((turn, i) => during(i % 3,
            13 + (i % 3),
            at(-130, 0, moved([40, 0], [300, 0], arrow(66, SHADOW, 1.5), out), { turn }),
        )),
        during(0, 8, at(-120, 0, burst(70, GOLD, { flat: 0.8 }))),
        during(2, 16, at(-10, 0, gusts(7, 260, 120, SHADOW))),
    )),
};
