/*
 * Defines the clips that a battle shows, from smoke and waves to gathering and mission events, as
 * a table from name to effect. An art here is a function from a time between 0 and 1 to SVG
 * markup; during gives it a span of steps, and once, loop or held make a clip of the parts. Some
 * entries hold one clip, others several under names such as row and col or stone and sleep, and
 * those names are part of what callers must ask for. When a span is changed, the length given to
 * its clip has to be kept in step.
 */
import { group, path, place } from "../../figures/draw/svg";
import { gradient } from "../../svg";
import { cut, drifting, flame, gusts, rising, rock, smoke, thrown, whirl } from "../draw/elements";
import { beam, burst, cel, fill, glow, oval, ring, sparks } from "../draw/flashes";
import { badge, circlingStars, constant, crossed, iceBlock, pointer, raysOf, twitching } from "../draw/marks";
import { spirit } from "../draw/spirits";
import { brushed, fire, lightBlade, plus, weapon } from "../draw/things";
import { BLOOD, DUST, FIRE, GOLD, HEALTH, ICE, LEAF, ROSE, STEEL, STONE, TIMBER, type Tone } from "../draw/tones";
import { type Art, at, changed, during, type Effects, effect, held, loop, moved, once, out, smooth, together, within } from "../effect";

/**
 * The position becomes the clip name: STEEL is quality0 and FIRE is quality5. Inserting a tone in
 * the middle would rename those after it, so the order has to match the quality numbers in use.
 */
const QUALITY = [STEEL, LEAF, ICE, ROSE, GOLD, FIRE];

/** A pie chart of a wave's or a pause's progress in percent, filled clockwise. */
const dial: Art = time => {
    // The time is the share that is done, so 0.25 is a quarter of a turn.
    const [r, angle] = [17, time * Math.PI * 2];
    // Sine for x and minus cosine for y start the hand at the top and move it clockwise, since y
    // grows downwards in SVG: at 0.25 it points to (17, 0).
    const [x, y] = [Math.sin(angle) * r, -Math.cos(angle) * r];
    // An SVG arc whose end meets its start is not drawn at all, so close to the full turn a whole
    // disc takes its place. Past one half the large-arc flag must be 1, or the arc would take the
    // short way round: at 0.75 the end is (-17, 0) and the wedge has to cover three quarters.
    const wedge = time > 0.985 ? oval(r) : path`M0 0V${-r}A${r} ${r} 0 ${time > 0.5 ? 1 : 0} 1 ${x} ${y}Z`;
    return (
        cel(oval(20), "#5a2a1c", "#2a100b", 2) +
        fill(oval(17), "#2c1410") +
        (time > 0.01 ? fill(wedge, gradient(["#ffe98a", "#ffb02e@.5", "#e0641c"])) : "") +
        fill(oval(5), "#5a2a1c") +
        fill(oval(2.6), "#ffe98a")
    );
};

/**
 * The count places ten of these one after another, each for a single step: "1" from 0 to 1, "10"
 * from 9 to 10.
 */
const digit = (text: string): Art => brushed(text, 74, GOLD, { come: 0, go: 1 });

/**
 * Swings the named tool above the origin. It shares its loop of 24 with chips, whose start is
 * tuned to this swing.
 */
const pick = (name: string): Art =>
    at(
        0,
        -34,
        changed(weapon(name, { size: 0.62 }), {
            // The first 60 percent draw the tool back from -150 to -188 degrees, given that smooth
            // runs from 0 to 1. The rest is half a sine wave that starts at the same -188, peaks
            // at -150 + 95 * 0.5 = -102.5 at time 0.8 and falls back. The -0.4 in both branches is
            // what joins them without a jump.
            turn: time => -150 + 95 * (time < 0.6 ? -smooth(time / 0.6) * 0.4 : Math.sin(((time - 0.6) / 0.4) * Math.PI) * 0.9 - 0.4),
        }),
    );
/**
 * The start at 0.72 falls into the forward swing, when the tool is at about -119 degrees and close
 * to its peak at 0.8. Change it together with the times in pick. The sizes cycle through 6, 8 and
 * 10.
 */
const chips = (tone: Tone): Art =>
    within(
        0.72,
        1,
        thrown(5, 70, 30, 3, i => rock(6 + (i % 3) * 2, tone)),
    );

/**
 * Differs from digit in its tone and in leaving the size to the caller; the sleep clip lets a "Z"
 * of size 17 rise with it.
 */
const ghostly = (text: string, size: number): Art => brushed(text, size, ICE, { come: 0, go: 1 });

/** What every battle shows. */
// biome-ignore format: one part a line
export const BATTLE: Effects = {
    SEQ_SMOKE: effect("battle", once(18, during(0, 18, smoke(8, 92, DUST, { rise: 0.35 })))),
    SEQ_CURE: effect("battle", once(24,
        during(0, 16, at(0, 0, ring(84, HEALTH))),
        during(0, 22, glow(90, HEALTH, { flat: 0.5, alpha: 0.7 })),
        during(0, 24, drifting(7, 62, 34, 5, plus(15, HEALTH), { rise: 54, turn: 0, sway: 4 })),
    )),
    SEQ_CAME_UP: effect("battle", once(20,
        during(0, 14, beam(54, 130, GOLD, { come: 0.15, go: 0.4 })),
        during(2, 18, ring(112, GOLD)),
        during(4, 20, smoke(7, 96, DUST, { rise: 0.2 })),
        during(2, 18, sparks(6, 120, GOLD, { flat: 0.6 })),
    )),
    SEQ_WAVE_OUT_TIP: effect("battle", once(40,
        during(0, 40, moved([60, 0], [-34, 0], spirit(311, "move", { size: 0.1 }), time => Math.min(1, time * 5))),
        during(4, 40, at(-74, 10, changed(brushed("敌袭", 40, BLOOD), { size: time => 1 + 0.06 * Math.sin(time * 38) }))),
    )),
    SEQ_ATTACK_JI: effect("battle", {
        row: once(14,
            during(0, 12, moved([10, 0], [120, 0], at(0, 0, lightBlade(150, GOLD, 0.2)), out)),
            during(2, 14, at(90, 0, cut(200, 0, GOLD, 0.1))),
            during(6, 14, at(176, 0, burst(50, GOLD))),
        ),
        col: once(14,
            during(0, 12, moved([0, 10], [0, 110], at(0, 0, lightBlade(130, GOLD, 0.2), { turn: 90 }), out)),
            during(2, 14, at(0, 80, cut(180, 90, GOLD, 0.1))),
            during(6, 14, at(0, 156, burst(50, GOLD))),
        ),
    }),
    SEQ_RIGOR: effect("battle", {
        stone: loop(24, at(0, -4, time => [-15, 0, 15].map((x, i) => group(place(x, i === 1 ? 3 : 0), rock(14 + 2 * Math.sin(time * Math.PI * 2 + i), STONE)(0))).join(""))),
        stun: loop(24, circlingStars(34, 12, GOLD)),
        ice: loop(30, iceBlock),
        palsy: loop(12, twitching),
        sleep: loop(36, rising(3, 26, 30, 4, ghostly("Z", 17), { sway: 5 })),
    }),
    SEQ_DROP_COLOR: effect("battle", {
        ...Object.fromEntries(QUALITY.map((tone, i) => [
            `quality${i}`,
            loop(24, time => together(at(0, -14, constant(glow(70, tone, { alpha: 0.9 }))), at(0, -14, changed(raysOf(tone), { turn: () => time * 45 })))(0)),
        ])),
        shadow: loop(2, () => fill(oval(19, 6), "#1c1410").replace("<path", '<path opacity=".35"')),
    }),
    SEQ_WAVE_COUNT: effect("battle", held(2, { length: 101, hold: 2, parts: [during(0, 101, dial)] })),
    SEQ_MATH_COUNT: effect("battle", held(1, {
        length: 10,
        hold: 1,
        parts: Array.from({ length: 10 }, (_, i) => during(i, i + 1, digit(`${i + 1}`))),
    })),
    SEQ_GATHER_MINE: effect("battle", loop(24, pick("pickaxe"), chips(STONE))),
    SEQ_GATHER_WOOD: effect("battle", loop(24, pick("axe"), chips(TIMBER))),
    SEQ_KILL_MINE: effect("battle", once(20,
        during(0, 10, burst(80, DUST)),
        during(1, 20, smoke(9, 120, DUST)),
        during(0, 20, thrown(8, 140, 70, 8, i => rock(10 + (i % 3) * 4, STONE))),
    )),
    SEQ_MISSION_EVENT_FIRE: effect("battle", once(60,
        during(0, 60, flame(90, 110, FIRE, { come: 0.1, go: 0.85, flickers: 7 })),
        during(8, 60, drifting(8, 70, 70, 2, fire(9), { rise: 60, share: 0.3 })),
    )),
    SEQ_MISSION_EVENT_SHABAO: effect("battle", once(60, during(0, 60, whirl(110, 92, DUST, { turns: 6, come: 0.12, go: 0.85 })))),
    SEQ_THROW_STONE: effect("battle", loop(8,
        at(-34, 0, gusts(3, 60, 22, DUST)),
        changed(rock(32, STONE), { turn: time => time * 360 }),
    )),
    SEQ_THROW_STONE_BOOM: effect("battle", once(20,
        during(0, 9, burst(100, DUST)),
        during(0, 12, ring(140, DUST)),
        during(2, 20, smoke(8, 120, DUST)),
        during(0, 20, thrown(8, 150, 60, 5, i => rock(10 + (i % 3) * 5, STONE))),
    )),
    SEQ_TRAIN_TIP: effect("battle", loop(30, time => group(
        place(0, -14 - 5 * Math.abs(Math.sin(time * Math.PI * 2))),
        badge(crossed("sword")),
    ))),
    SEQ_FJZ_START_TIP: effect("battle", loop(24, pointer(90, GOLD))),
};
