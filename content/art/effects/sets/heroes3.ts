/*
 * Puts together the moving pictures for the keys SKILL136 to SKILL150 from shared drawing helpers.
 * Pieces inside once share one count, and neighbouring events are joined by overlapping spans: in
 * SKILL141 the drawing-in ends at 24 and the blast starts at 23, so moving one number alone can
 * open a gap. Where like pieces repeat, a list of starts is mapped to during calls and spread into
 * once, as with the drum rings of SKILL143 at 14, 20 and 26. The helper arts stand before the
 * table because it reads them while the module loads.
 */
import { group, place } from "../../figures/draw/svg";
import { cracks, cut, drifting, fires, flame, gusts, rock, seal, slash, smoke, spikes, thrown } from "../draw/elements";
import { beam, burst, cel, drawnIn, fill, glow, rays, ring, twinkle } from "../draw/flashes";
import { bomb, constant, fiveStar } from "../draw/marks";
import { bellShape, ribbons, thorns } from "../draw/pieces";
import { aura, blast, shot } from "../draw/scenes";
import { dyedWeapon, spirit } from "../draw/spirits";
import { arrow, bubble, drum, fire, grown, landing, leaf, note, petal, plus, skull } from "../draw/things";
import { DUST, EARTH, FIRE, GOLD, HEALTH, LAVA, LEAF, POISON, ROSE, SHADOW, STEEL, WIND } from "../draw/tones";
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
    once,
    strewn,
    swell,
    together,
    within,
} from "../effect";

/**
 * Works in two stages: the outer function picks a place for an arrow, and the function it returns
 * draws that arrow for a given time. Calling random in the inner one instead would take new
 * numbers at each drawing, and the arrows would jump about.
 */
const volley = many(11, 6, random => {
    // With random from 0 up to 1, x lies between -110 and 60 and y between -39 and 39, so the
    // flock reaches further back than forward. Draws of 0.5 and 0.25 give -25 and -19.5. The order
    // of the two calls matters, since x takes the first number.
    const [x, y] = [60 - random() * 170, (random() - 0.5) * 78];
    // 6.28 is close to a full circle, so the sway of 5 ends about where it began and the loop
    // shows no jump. x also shifts the phase, and in effect just its fraction counts, so arrows
    // sway out of step. An arrow at -25 is near -20 at time 0.25. The same time is passed on to
    // arrow itself.
    return time => group(place(x + 5 * Math.sin((time + x) * 6.28), y), arrow(58, GOLD, 1.3)(time));
});
/**
 * i picks the shape and also shifts the swing by one radian, so the bells do not move as one: at
 * time 0 bell 0 hangs straight while bell 1 is already at about 20 degrees. The swing is put on
 * inside at, so the lift of 40 is not swung with it. From time 0 to 1 a bell makes nearly five
 * swings of 24 degrees to either side.
 */
const bell = (i: number): Art =>
    at(
        0,
        -40,
        changed(() => bellShape(i), { turn: time => 24 * Math.sin(time * 30 + i) }),
    );
/**
 * Ignores time, so the caller supplies the movement. SKILL140 turns and swells it in main; in buff
 * it calls the art with 0 and rotates by 72 degrees, a fifth of a circle, after which a regular
 * five-pointed star looks the same and the loop closes. The smaller star is added last because SVG
 * paints later shapes on top; the other way round, the big one would cover it.
 */
const starMark =
    (size: number): Art =>
    () =>
        cel(fiveStar(size / 2), SHADOW.light, SHADOW.ink, 3) + fill(fiveStar(size / 3.6), SHADOW.core);

/** What heroes release: skills 136 to 150. */
// biome-ignore format: one part a line
export const HEROES_3: Effects = {
    // a cloud of poison with a skull in it
    SKILL136: effect("skill", {
        main: once(32,
            during(0, 32, smoke(11, 250, POISON, { rise: 0.18 })),
            during(4, 28, at(0, -48, grown(skull(88, POISON), 0.25, 0.7))),
            during(8, 26, ring(260, POISON)),
            during(6, 32, drifting(9, 210, 60, 3, bubble(18, POISON), { rise: 60 })),
        ),
        hit: once(16,
            during(0, 9, burst(70, POISON)),
            during(2, 16, drifting(6, 60, 30, 2, bubble(16, POISON), { rise: 46, share: 0.8 })),
        ),
    }),
    // blades cross just above the ground
    SKILL137: effect("skill", once(24,
        ...[-8, 16, -26, 32, 4].map((turn, i) => during(2 + i * 2, 13 + i * 2, at(
            [0, -30, 40, -50, 20][i],
            [-10, 18, -26, 4, 30][i],
            at(0, 0, cut(270, turn, STEEL, 0.09)),
        ))),
        during(8, 22, ring(250, WIND, { width: 0.06 })),
        during(6, 24, drifting(8, 220, 40, 3, leaf(16, LEAF), { rise: 50, turn: 500 })),
    )),
    // a column of golden light
    SKILL138: effect("skill", {
        main: once(30,
            during(0, 30, seal(160, GOLD, { turn: 70 })),
            during(4, 26, beam(96, 230, GOLD, { come: 0.25 })),
            during(9, 24, ring(170, GOLD)),
            during(9, 30, at(0, -40, rays(12, 170, GOLD))),
        ),
        buff: aura(GOLD, twinkle(22, GOLD)),
    }),
    // a shadow that strikes
    SKILL139: effect("skill", {
        fly: loop(12,
            at(-50, 0, gusts(5, 120, 40, SHADOW)),
            at(0, 34, spirit({ kind: "hawk", main: "#5a3a8a" }, "move", { size: 0.62, tone: SHADOW })),
        ),
        hit: once(18,
            during(0, 13, slash(140, -130, 60, SHADOW, { width: 0.24 })),
            during(2, 12, cut(140, 40, SHADOW)),
            during(2, 18, smoke(5, 80, SHADOW)),
        ),
    }),
    // a star is drawn out of the foe
    SKILL140: effect("skill", {
        main: once(26,
            during(0, 26, seal(200, SHADOW, { turn: -120 })),
            during(0, 16, at(0, -24, drawnIn(14, 230, SHADOW))),
            during(4, 26, at(0, -50, changed(starMark(62), { turn: time => time * 180, size: time => swell(time, 0.2, 0.7) }))),
        ),
        buff: held(3, loop(30, time => group(`${place(0, 0, 0, 1, 0.5)} rotate(${time * 72})`, starMark(70)(0)))),
        cure: once(22,
            during(0, 22, at(0, -30, drawnIn(10, 110, SHADOW))),
            during(8, 22, drifting(6, 56, 40, 4, plus(15, HEALTH), { rise: 40, turn: 0 })),
        ),
    }),
    // it draws everybody in, then bursts
    SKILL141: effect("skill", once(42,
        during(0, 24, at(0, -4, shot(240, FIRE, { length: 84, thick: 2, land: 0.22 }))),
        during(6, 23, changed(seal(240, FIRE, { turn: -200, come: 0.2, go: 0.95 }), { size: time => 1 - 0.7 * into(time) })),
        during(7, 24, at(0, -10, together(within(0, 0.5, drawnIn(14, 250, FIRE)), within(0.5, 1, drawnIn(14, 250, FIRE, 9))))),
        during(23, 42, blast(270, FIRE)),
    )),
    SKILL142: effect("skill", {
        main: once(26, during(0, 26, seal(110, GOLD, { turn: 140 })), during(0, 20, at(0, -34, drawnIn(10, 120, GOLD)))),
        fly: loop(10,
            at(-60, 0, gusts(4, 120, 26, GOLD)),
            at(-14, 0, constant(glow(90, GOLD, { alpha: 0.8 }))),
            at(14, 0, arrow(96, GOLD, 2.2)),
        ),
    }),
    // a drum drops in and is beaten
    SKILL143: effect("skill", once(40,
        during(0, 40, at(0, -44, landing(240, drum(110, 7), 0.24))),
        during(9, 20, smoke(8, 170, DUST, { rise: 0.08 })),
        ...[14, 20, 26].map(start => during(start, start + 13, ring(310, GOLD, { width: 0.08 }))),
        during(14, 38, drifting(7, 230, 90, 3, note(30, GOLD), { rise: 60, turn: 30 })),
    )),
    SKILL144: effect("skill", once(34,
        during(0, 34, cracks(190, LAVA, { arms: 9 })),
        during(6, 32, strewn(9, 160, 76, 4, 0.7, i => flame(30, 62 + (i % 3) * 16, LAVA, { seed: i }))),
        during(8, 18, burst(90, FIRE, { flat: 0.6 })),
        during(9, 30, thrown(8, 180, 90, 3, i => rock(7 + (i % 3) * 3, LAVA))),
    )),
    SKILL145: effect("skill", once(28,
        during(0, 28, flame(70, 96, FIRE, { flickers: 3 })),
        during(0, 12, ring(100, FIRE)),
        during(6, 28, drifting(5, 60, 60, 2, fire(9), { rise: 60 })),
    )),
    SKILL146: effect("skill", loop(8, at(-40, 0, gusts(6, 220, 84, DUST)), volley)),
    // bells ring, ribbons tie the foes together
    SKILL147: effect("skill", once(36,
        during(0, 36, ribbons),
        during(0, 34, circling(4, 170, 84, bell)),
        ...[6, 14, 20].map(start => during(start, start + 13, at(0, -16, ring(290, ROSE, { width: 0.06 })))),
        during(6, 36, drifting(8, 250, 60, 5, petal(17, ROSE), { rise: 50 })),
    )),
    // thorns
    SKILL148: effect("skill", once(36,
        during(0, 36, cracks(240, EARTH)),
        during(2, 36, thorns),
        during(5, 36, strewn(7, 230, 104, 8, 0.85, i => spikes(34, 44 + (i % 3) * 12, LEAF, { cut: false }))),
        during(6, 20, smoke(8, 240, LEAF, { rise: 0.05, flat: 0.4, ball: 0.12 })),
    )),
    // the bomb shakes twice, then goes off
    SKILL149: effect("skill", once(46,
        during(0, 24, at(0, -26, landing(200,
            changed(
                bomb(58),
                {
                    // Stays at 1 until time 0.56, then pulses between 1 and 1.16; Math.abs keeps
                    // the bomb from shrinking below its own size. The brackets round the choice
                    // are needed: without them 1 + time would be compared with 0.56, which is true
                    // from the start, and the base size of 1 would be lost.
                    size: time => 1 + (time > 0.56 ? 0.16 * Math.abs(Math.sin(time * 26)) : 0),
                    // Begins a little before the pulsing, at 0.5, so the bomb comes down upright
                    // and trembles first. There is no Math.abs here, so it tips up to 8 degrees
                    // both ways, about seven times by time 1.
                    turn: time => (time > 0.5 ? 8 * Math.sin(time * 90) : 0),
                },
            ),
            0.3,
        ))),
        ...[13, 18].map(start => during(start, start + 9, ring(150, FIRE, { width: 0.08 }))),
        during(23, 46, blast(290, FIRE)),
        during(24, 44, fires(8, 250, 110, 60, FIRE, { share: 0.8 })),
    )),
    // a spear of light that carries everybody along
    SKILL150: effect("skill", loop(10,
        at(-30, 0, gusts(7, 300, 72, GOLD, { thick: 7 })),
        at(-70, 0, dyedWeapon("spear", 2.2, GOLD)),
        at(120, 0, constant(slash(76, -70, 70, GOLD, { width: 0.3 }), 0.35)),
    )),
};
