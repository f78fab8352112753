/*
 * Draws the looping signs that units carry while a buff lasts. A table from buff number to clip is
 * turned into one effect, SEQ_BUFF, whose clip names are "skin" plus the number, so a new buff
 * needs just a new entry in that table. Three helpers cover most entries: one puts a ring of
 * things at the feet, one lets an icon bob over the head, and one plays any arts together in the
 * common loop. Icons that stand still are drawn once at time 0 and moved as a whole.
 */
import { group, place } from "../../figures/draw/svg";
import { flame, rising, snaking } from "../draw/elements";
import { cel, fill, glow, oval, twinkle } from "../draw/flashes";
import { constant, plusArrow } from "../draw/marks";
import { shieldLight } from "../draw/pieces";
import { aura } from "../draw/scenes";
import { bubble, plus, skull, weapon } from "../draw/things";
import { BLOOD, BRASS, FIRE, GOLD, HEALTH, ICE, LEAF, POISON, ROSE, SHADOW, type Tone } from "../draw/tones";
import { type Art, at, type EffectClip, type Effects, effect, held, loop } from "../effect";

/**
 * One whole sine wave per loop lets the end meet the start; the icon moves between y -15.5 and
 * -10.5. The time is handed on, so an animated art keeps playing while it bobs.
 */
const bob =
    (art: Art): Art =>
    time =>
        group(place(0, -13 + 2.5 * Math.sin(time * Math.PI * 2)), art(time));
/**
 * Plays all the given arts in one shared loop of 30, as skin 217 does with its three flames.
 */
const small = (...arts: Art[]): EffectClip => held(3, loop(30, ...arts));
/**
 * Fixes the size and height so that the auras of different buffs match; a caller picks only tone,
 * thing and count.
 */
const feet = (tone: Tone, thing: Art, count = 3): EffectClip => aura(tone, thing, { size: 58, height: 46, count });
/** An icon over the head of units with a buff. */
const above = (art: Art): EffectClip => small(bob(art));
/**
 * Takes finished markup and not an art, so callers draw their icon first, as in swordSign(0). The
 * bar comes after the icon to lie on top, and its wide dark stroke comes before the narrow red
 * one, leaving a rim of 1.7 on both sides.
 */
const crossedOut =
    (drawn: string): Art =>
    () =>
        drawn +
        `<path d="M-11 -11L11 11" stroke="#4a1018" stroke-width="7" stroke-linecap="round"/><path d="M-11 -11L11 11" stroke="#ff4a3c" stroke-width="3.6" stroke-linecap="round"/>`;
/**
 * The zigzag is drawn last and starts at y -13, one above the plate's top edge at -12, so that it
 * also cuts through the outline.
 */
const cracked =
    (tone: Tone): Art =>
    () =>
        cel("M-11 -12H11V1Q10 10 0 14Q-10 10 -11 1Z", tone.body, tone.ink, 2.2) +
        fill("M-7 -9H-1V8Q-7 5 -7 0Z", tone.light) +
        `<path d="M3 -13L-3 -3L4 1L-1 14" fill="none" stroke="${tone.ink}" stroke-width="3.4" stroke-linejoin="miter"/>`;
/**
 * Mirrors the arrow across the horizontal axis: a tip at y -10 lands at y 10.
 */
const downward =
    (tone: Tone): Art =>
    () =>
        group("scale(1 -1)", plusArrow(tone)(0));
/**
 * Plays rising backwards, so at time 0.25 it shows the state of 0.75 and things move down.
 * Reversing the time does not turn the arrows themselves, which is why they are flipped by
 * downward.
 */
const sinking =
    (tone: Tone): Art =>
    time =>
        rising(3, 50, 40, 3, downward(tone))(1 - time);
/**
 * Smaller than the default use elsewhere and made once; skin 202 draws it at time 0.
 */
const swordSign = weapon("sword", { size: 0.34 });

/** Shown on a unit as long as it has the buff, by the numbers in the table of buffs. */
// biome-ignore format: one part a line
const skins: Record<number, EffectClip> = {
    100: feet(ICE, plusArrow(ICE)),
    101: feet(BLOOD, at(-10, 0, weapon("sword", { size: 0.32 }), { turn: -90 })),
    102: feet(HEALTH, plus(15, HEALTH)),
    105: feet(BRASS, () => cel("M-8 -9H8V1Q7 8 0 11Q-7 8 -8 1Z", BRASS.body, BRASS.ink, 2) + fill("M-5 -6H0V7Q-5 4 -5 0Z", BRASS.light)),
    108: feet(SHADOW, twinkle(24, SHADOW)),
    114: small(shieldLight(GOLD), rising(4, 60, 70, 2, twinkle(20, GOLD))),
    119: small(shieldLight(ICE)),
    201: above(cracked(ICE)),
    202: above(crossedOut(group("rotate(-45) translate(-10 0)", swordSign(0)))),
    205: above(crossedOut(cel("M-13 -8Q-13 -13 -8 -13H8Q13 -13 13 -8V3Q13 8 8 8H0L-7 14V8H-8Q-13 8 -13 3Z", "#ffffff", "#3a2a44", 2.2) + fill(
        oval(2, 2, -6, -2) + oval(2, 2, 0, -2) + oval(2, 2, 6, -2),
        "#3a2a44",
    ))),
    206: above(cracked(BRASS)),
    208: small(constant(glow(64, ICE, { flat: 0.4 })), sinking(ICE)),
    209: held(3, loop(30,
        constant(glow(70, LEAF, { flat: 0.4, alpha: 0.6 })),
        time => [-1, 1, 0].map((side, i) => snaking(part => [side * 26 * (1 - part * 0.7) + 3 * Math.sin(part * 6 + time * 6.28 + i), 4 - part * 26], LEAF, part => 5 * (1 - part * 0.7))(time)).join(""),
    )),
    210: above(time => group(
        place(1.5 * Math.sin(time * 44), 0),
        cel("M-3 -14L9 -14L4 2H-2Z", BLOOD.light, BLOOD.ink, 2.4) + cel(oval(3.4, 3.4, 1, 9), BLOOD.light, BLOOD.ink, 2.4),
    )),
    213: above(crossedOut(plus(24, HEALTH)(0))),
    214: small(
        rising(5, 46, 52, 3, bubble(12, POISON)),
        time => at(0, -44, skull(15, POISON), { alpha: 0.6 + 0.4 * Math.sin(time * 6.28) })(time),
    ),
    217: small(
        at(-12, 24, flame(22, 34, FIRE, { come: 0, flickers: 1, seed: 1 })),
        at(13, 22, flame(20, 30, FIRE, { come: 0, flickers: 1, seed: 2 })),
        at(1, 26, flame(24, 42, FIRE, { come: 0, flickers: 2 })),
    ),
    219: small(time => group(
        place(0, 0, 0, 1, 0.46),
        `<g transform="rotate(${time * 90})">${[0, 90, 180, 270].map(turn => `<g transform="rotate(${turn}) translate(34 0) rotate(90)">${cel(`${oval(15, 8)}${oval(9, 3.4)}`, ROSE.body, ROSE.ink, 2.4)}</g>`).join("")}</g>`,
    )),
    226: small(time => [0, 1, 2].map(i => group(place(Math.cos((time + i / 3) * 6.28) * 18, -8 + Math.sin((time + i / 3) * 6.28) * 6, 0, 0.8), bubble(13, SHADOW)(0))).join("")),
};

// biome-ignore format: one part a line
export const BUFFS: Effects = {
    SEQ_BUFF: effect("battle", Object.fromEntries(Object.entries(skins).map(([id, clip]) => [`skin${id}`, clip]))),
};
