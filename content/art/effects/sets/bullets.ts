/*
 * Gives the shots of ranged units their looks: a clip for the flight and one for the hit per kind
 * of bullet. The clips are first written down by bullet name, then the last step walks the table
 * of bullets and files them under "BULLET_SKIN" plus the id, so ids live in that table alone. The
 * record is typed over the bullet names, which makes the compiler demand clips for each of them.
 * Flights are short loops, except for the breath, a single beam of 16 steps that grows from its
 * left end. That beam's function stands below its use, which works because function declarations
 * are hoisted.
 */
import { BULLETS, type BulletName } from "../../../tables/bullets";
import { ribbon } from "../../figures/draw/ribbon";
import { group, place } from "../../figures/draw/svg";
import { fireBall } from "../draw/creatures";
import { drifting, fires, flame, gusts, rock, slash, smoke, spike, thrown } from "../draw/elements";
import { burst, cel, fill, oval, ring, sparks } from "../draw/flashes";
import { fiveStar, turned } from "../draw/marks";
import { moon } from "../draw/scenes";
import { arrow, charm, feather, leaf, petal } from "../draw/things";
import { BLOOD, DUST, FIRE, GOLD, ICE, LEAF, ROSE, SHADOW, STEEL, STONE, THUNDER, type Tone, WIND } from "../draw/tones";
import {
    type Art,
    at,
    changed,
    during,
    type Effect,
    type EffectClip,
    type Effects,
    effect,
    loop,
    once,
    type Point,
    swell,
    together,
} from "../effect";

/**
 * The general hit: the burst ends at step 8, while the sparks start one step later and carry on to
 * the end at 10.
 */
const struck = (tone: Tone): EffectClip => once(10, during(0, 8, burst(44, tone, { spikes: 8 })), during(1, 10, sparks(5, 64, tone)));
/** Arrows come by the dozen: a glint that is gone before the next one strikes. */
const pricked = (tone: Tone): EffectClip => once(8, during(0, 6, burst(28, tone, { spikes: 6 })), during(1, 8, sparks(4, 48, tone)));
/**
 * In a loop the last picture has to match the first, so turns should be whole unless the art looks
 * the same sooner. The dart's 0.4 is 144 degrees, twice the 72 after which a star with five equal
 * points repeats.
 */
const spinning = (art: Art, turns = 1): Art => changed(art, { turn: time => time * 360 * turns });
/**
 * Both arguments have the same type, so swapping flight and hit would compile without a word.
 */
const bulletOf = (fly: EffectClip, hit: EffectClip): Effect => effect("bullet", { fly, hit });
/**
 * The burst is kept at 0.8 of the smoke's size, 48 for the default 60, and is over at step 7,
 * while the smoke lasts until 14.
 */
const puffed = (tone: Tone, size = 60): EffectClip => once(14, during(0, 7, burst(size * 0.8, tone)), during(1, 14, smoke(6, size, tone)));

// biome-ignore format: one part a line
const shotClips: Record<BulletName, Effect> = {
    arrow: bulletOf(loop(2, at(16, 0, arrow(34, STEEL))), pricked(GOLD)),
    bolt: bulletOf(loop(2, at(15, 0, arrow(28, BLOOD, 1.25))), pricked(STEEL)),
    stone: bulletOf(
        loop(12, spinning(rock(17, STONE))),
        once(16,
            during(0, 8, burst(66, DUST, { flat: 0.7 })),
            during(0, 16, thrown(6, 90, 34, 3, i => rock(6 + (i % 3) * 2, STONE))),
            during(2, 16, smoke(6, 90, DUST, { rise: 0.1 })),
        ),
    ),
    dart: bulletOf(loop(8, spinning(() => cel(fiveStar(12), STEEL.light, STEEL.ink, 2) + fill(oval(3), STEEL.ink), 0.4)), struck(STEEL)),
    spirit: bulletOf(
        loop(12,
            at(-6, 0, turned(90, flame(20, 44, SHADOW, { come: 0, flickers: 1 }), -1)),
            () => cel(oval(8.5), SHADOW.light, SHADOW.ink, 2) + fill(oval(4.5, 4.5, 1, -1), SHADOW.core),
        ),
        puffed(SHADOW),
    ),
    fireBall: bulletOf(loop(12, fireBall(18)), puffed(FIRE)),
    petals: bulletOf(
        loop(12, time => [0, 1, 2, 3].map(i => group(place(Math.cos((time + i / 4) * 6.28) * 10, Math.sin((time + i / 4) * 6.28) * 8, time * 360 + i * 90), petal(13, ROSE)(0))).join("")),
        once(14, during(0, 14, drifting(6, 60, 30, 3, petal(12, ROSE), { rise: -20, share: 0.8 })), during(0, 8, burst(44, ROSE))),
    ),
    herbs: bulletOf(
        loop(12, spinning(together(at(0, 0, leaf(24, LEAF)), at(0, 0, leaf(24, LEAF), { turn: 90 })))),
        once(14, during(0, 14, smoke(5, 56, LEAF)), during(1, 14, drifting(5, 50, 24, 2, leaf(13, LEAF), { rise: 30, share: 0.8 }))),
    ),
    charm: bulletOf(
        loop(8,
            at(-16, 0, gusts(2, 36, 16, GOLD)),
            time => group(place(0, 0, 90, 1, 0.92 + 0.08 * Math.sin(time * 6.28)), charm(32)(0)),
        ),
        struck(GOLD),
    ),
    wind: bulletOf(
        loop(8, at(-18, 0, gusts(3, 44, 26, WIND)), moon(38, WIND)),
        once(12, during(0, 10, slash(66, -90, 90, WIND, { width: 0.26 })), during(2, 12, sparks(5, 60, WIND))),
    ),
    boulder: bulletOf(
        loop(12, spinning(rock(34, STONE))),
        once(20,
            during(0, 9, burst(120, DUST, { flat: 0.7 })),
            during(0, 14, ring(170, DUST)),
            during(2, 20, smoke(9, 150, DUST, { rise: 0.15 })),
            during(0, 20, thrown(9, 170, 60, 3, i => rock(9 + (i % 3) * 5, STONE))),
        ),
    ),
    towerArrow: bulletOf(loop(2, at(20, 0, arrow(44, FIRE, 1.3))), struck(GOLD)),
    towerFire: bulletOf(
        loop(12, fireBall(26)),
        once(20, during(0, 10, burst(96, FIRE)), during(0, 20, fires(5, 90, 36, 44, FIRE, { share: 0.9 }))),
    ),
    feather: bulletOf(
        loop(8, at(-18, 0, turned(90, flame(13, 34, FIRE, { come: 0, flickers: 1 }), -1)), feather(36, FIRE)),
        once(14, during(0, 8, burst(52, FIRE)), during(0, 14, drifting(4, 46, 20, 3, feather(20, FIRE), { rise: -16, share: 0.8 }))),
    ),
    breath: bulletOf(once(16, during(0, 16, breath)), struck(THUNDER)),
    ice: bulletOf(
        loop(8,
            at(-16, 0, gusts(2, 30, 14, ICE)),
            () => cel("M20 0L4 -7L-16 -4L-10 0L-16 4L4 7Z", ICE.body, ICE.ink, 2) + fill("M18 -1L4 -5L-12 -3L4 -1Z", ICE.core),
        ),
        once(14, during(0, 8, burst(48, ICE)), during(0, 14, thrown(6, 60, 30, 3, i => spike(7, 12 + (i % 3) * 3, ICE, { come: 0 })))),
    ),
};

/** A beam 200 long from its left end. */
function breath(time: number): string {
    // This factor scales the width of the three layers together, so the beam swells and thins as
    // one.
    const now = swell(time, 0.2, 0.55);
    // Thirteen points, 200 / 12 apart, reach from x 0 to exactly 200. The second sine is 0 at both
    // ends, which pins them to the axis and lets only the middle sway, by at most 3.4. Subtracting
    // the time from the phase makes the waves run to the right. The width grows along the beam:
    // for w 11 and a factor of 1 it goes from 11 * 0.55 + 0.2 = 6.25 to 11.2. The added 0.2 keeps
    // the ribbon from collapsing to no width when the factor is 0.
    const wave = (w: number, shift: number): string =>
        ribbon(
            Array.from(
                { length: 13 },
                (_, i): Point => [i * (200 / 12), Math.sin(i * 1.3 - time * 24 + shift) * 3.4 * Math.sin((i / 12) * Math.PI)],
            ),
            part => w * now * (0.55 + 0.45 * part) + 0.2,
        );
    // The layers go from wide to narrow, or the widest would cover the others. Their shifts of 0,
    // 1 and 2 put the waves out of step, so the bright core wanders inside the body.
    return cel(wave(11, 0), THUNDER.body, THUNDER.ink, 2) + fill(wave(7, 1), THUNDER.light) + fill(wave(3, 2), THUNDER.core);
}

/** What ranged units shoot: it flies to the right, its middle at the origin. */
export const SHOTS: Effects = Object.fromEntries(
    Object.entries(BULLETS).map(([name, id]) => [`BULLET_SKIN${id}`, shotClips[name as BulletName]]),
);
