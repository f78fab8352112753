/*
 * Draws signs and small figures: stars, ice, arrows, grass, a bomb, a seal. Most are an Art or a
 * function that makes one, while badge, crossed, fiveStar and letterOn return finished markup or
 * path data to be set inside other drawings. Shapes are put together from the cel, fill, oval and
 * star helpers, later pieces covering earlier ones. Movement comes from time alone, with no state
 * kept between frames, so frames can be drawn in any order.
 */
import { group, path, place } from "../../figures/draw/svg";
import { letters } from "../../letters";
import { gradient } from "../../svg";
import { type Art, type Point, polygon, swell } from "../effect";
import { cel, fill, oval, rays, star } from "./flashes";
import { weapon } from "./things";
import { BLOOD, FIRE, GOLD, ICE, LEAF, THUNDER, type Tone } from "./tones";

/** A drawing that does not change with time. */
export const constant =
    (art: Art, moment = 0.4): Art =>
    () =>
        art(moment);

/**
 * The moment 0.4 lies between the 0.2 and 0.55 that rays hands to swell, and turn 0 keeps the
 * beams from being rotated by that moment.
 */
export const raysOf = (tone: Tone): Art => constant(rays(8, 84, tone, { turn: 0 }), 0.4);

/** Stars that run round a head. */
export const circlingStars =
    (width: number, size: number, { ink, light, body }: Tone): Art =>
    time =>
        [0, 1, 2]
            .map(i => {
                // One full round as time goes from 0 to 1, so the last frame meets the first when
                // repeated.
                const angle = (time + i / 3) * Math.PI * 2;
                // The path is a flat ellipse, width across and 2/7 of that high. The sine also
                // serves as depth: the sort draws far stars first, and the scale runs from 0.65 at
                // the back to 1.05 in front.
                return { x: (Math.cos(angle) * width) / 2, y: (Math.sin(angle) * width) / 7, near: Math.sin(angle) };
            })
            .sort((a, b) => a.near - b.near)
            .map(({ x, y, near }) =>
                group(place(x, y, x * 2, 0.85 + 0.2 * near), cel(fiveStar(size / 2), near > -0.3 ? light : body, ink, 2)),
            )
            .join("");

export const fiveStar = (r: number): string =>
    polygon(
        Array.from({ length: 10 }, (_, i): Point => {
            // The quarter turn back puts the first point straight up; outer and inner points then
            // alternate every 36 degrees.
            const angle = (i / 10) * Math.PI * 2 - Math.PI / 2;
            const far = i % 2 ? r * 0.48 : r;
            return [Math.cos(angle) * far, Math.sin(angle) * far];
        }),
    );

/** Ice that has closed round a unit 60 high. */
export const iceBlock: Art = time => {
    // The gleam's position runs from -30 to 40, but the strip shows only between -18 and 22, about
    // time 0.18 to 0.73, so that it stays within the block.
    const gleam = Math.round(time * 70 - 30);
    return (
        `<path d="M-27 2L-31 -30L-18 -62L4 -70L25 -56L30 -22L24 3Q0 9 -27 2Z" fill="${ICE.light}" fill-opacity=".55" stroke="${ICE.ink}" stroke-width="3" stroke-linejoin="round"/>` +
        `<path d="M8 4L12 -34L4 -70L25 -56L30 -22L24 3Z" fill="${ICE.deep}" opacity=".42"/><path d="M-31 -30L-18 -62L-8 -58L-20 -26L-18 0L-27 2Z" fill="#fff" opacity=".65"/>` +
        `<path d="M${gleam - 6} -48L${gleam + 2} -52L${gleam - 10} -8L${gleam - 16} -6Z" fill="#fff" opacity="${gleam > -18 && gleam < 22 ? 0.8 : 0}"/>`
    );
};

/** Small lightnings round a unit. */
export const twitching: Art = time =>
    [0, 1, 2]
        .map(i => {
            // The floor holds each position for a sixth of the time and then jumps. At time 0.5
            // the step is 3, so the second lightning stands at (411 + 120) % 360 = 171 degrees.
            const turn = (Math.floor(time * 6) * 137 + i * 120) % 360;
            const d = "M10 0L20 -7L24 3L36 -4";
            return `<g transform="rotate(${turn})"><path d="${d}" fill="none" stroke="${THUNDER.ink}" stroke-width="6" stroke-linejoin="round" stroke-linecap="round"/><path d="${d}" fill="none" stroke="#fff27a" stroke-width="2.8" stroke-linejoin="round" stroke-linecap="round"/></g>`;
        })
        .join("");

/** A round badge that hovers over a place. */
export const badge = (content: string): string =>
    cel(path`M0 26L-8 15A20 20 0 1 1 8 15Z`, gradient(["#fff3b8", "#f2c250@.4", "#c87a1f"]), "#2a100b", 2.4) +
    fill(oval(15, 15, 0, -3), "#a8281c") +
    group("translate(0 -3)", content);

/**
 * The angle -45 points the x axis up to the right and 225 up to the left. The shift by -8 comes
 * after the turn, so each weapon slides back along its own axis.
 */
export const crossed = (name: string): string =>
    [-45, 225].map(turn => group(`rotate(${turn}) translate(-8 0)`, weapon(name, { size: 0.36 })(0))).join("");

/** An arrow that nods along its own direction; its origin lies 50 behind the tip at 0 degrees. */
export const pointer =
    (turn: number, { ink, deep, body, core }: Tone): Art =>
    time => {
        const nod = 7 * Math.sin(time * Math.PI * 2);
        const d = "M50 0L20 -24L21 -11H-2V11H21L20 24Z";
        // Because the shift follows the rotation, the nod of up to 7 runs along the arrow whatever
        // its direction.
        return group(
            `rotate(${turn}) translate(${Math.round(nod * 10) / 10} 0)`,
            cel(d, body, ink, 3.6) + fill("M50 0L20 24L21 11H-2V2H30Z", deep) + fill("M42 -2L24 -16L25 -7H2V-3Z", core),
        );
    };

/** The same drawing rotated by degrees; -1 flips it. */
export const turned = (turn: number, art: Art, flip = 1): Art => {
    // Only the sign of the angle changes with flip; the drawing itself is not mirrored.
    const where = `rotate(${turn * flip})`;
    return time => group(where, art(time));
};

export const grass: Art = time =>
    [-26, -16, -6, 5, 15, 26]
        .map((x, i) => {
            // The index shifts the phase so that the blades sway out of step, and x * 0.3 fans the
            // outer ones outwards.
            const lean = Math.sin(time * 30 + i) * 7 + x * 0.3;
            const size = swell(time, 0.15, 0.75);
            // The remainder gives uneven but fixed full heights: 26, 33, 28, 35, 30 and 37.
            const h = (26 + ((i * 7) % 12)) * size;
            return cel(
                path`M${x - 7} 2Q${x + lean * 0.3} ${-h * 0.5} ${x + lean} ${-h}Q${x + 5 + lean * 0.4} ${-h * 0.4} ${x + 7} 2Z`,
                i % 2 ? LEAF.body : LEAF.deep,
                LEAF.ink,
                2,
            );
        })
        .join("");

/**
 * The gap between wedge and dot is 4, less than their two outlines of 3 together, so the ink joins
 * them into one sign.
 */
export const exclamation: Art = () =>
    cel("M-6 -16L6 -16L3 5L-3 5Z", FIRE.light, BLOOD.ink, 3) + cel(oval(4, 4, 0, 13), FIRE.light, BLOOD.ink, 3);

/** A round bomb with a burning fuse. */
export const bomb = (size: number): Art => {
    // The fuse ends at 0.6 r, -1.4 r, which is where the spark is placed; change both together.
    // The spark's reach pulses between 0.36 and 0.64 of r.
    const r = size / 2;
    return time =>
        `<path d="M0 ${-r}q${r * 0.2} ${-r * 0.5} ${r * 0.6} ${-r * 0.4}" fill="none" stroke="#3c2a20" stroke-width="5"/>` +
        cel(oval(r), gradient(["#8a8496", "#4a4456@.35", "#2c2636"], "fall"), "#1c1420", 3) +
        fill(oval(r * 0.24, r * 0.16, -r * 0.36, -r * 0.44), "#e8e4f0") +
        group(
            place(r * 0.6, -r * 1.4),
            fill(star(7, r * (0.5 + 0.14 * Math.sin(time * 40)), 3), FIRE.light) + fill(oval(r * 0.15), "#fff"),
        );
};

/** Characters for the middle of a magic circle. */
export const letterOn = (text: string, size: number, { core, ink }: Tone): string => {
    // The 0.36 of size moves the text down from the origin, by 18 for a size of 50, so that it
    // sits round the middle.
    const d = letters(text, 0, size * 0.36, { size });
    return `<path d="${d}" fill="${core}" stroke="${ink}" stroke-width="5" stroke-linejoin="round" paint-order="stroke"/>`;
};

/** A square seal of gold with a beast's knob. */
export const stamp: Art = () =>
    cel("M-30 -34H30V0H-30Z", gradient(["#fff3b8", "#f2c250@.35", "#c87a1f"]), GOLD.ink, 3) +
    cel("M-14 -34C-20 -52 -8 -62 0 -62C8 -62 20 -52 14 -34Z", gradient(["#fff3b8", "#f2b23a"]), GOLD.ink, 3) +
    fill("M-26 -8H26V-4H-26Z", "#c8321e");

/** A small arrow that points up. */
export const plusArrow = ({ ink, body, core }: Tone): Art => {
    // Built once, as the arrow does not depend on time; each frame returns the same string.
    const drawn = cel("M0 -10L9 1H4V10H-4V1H-9Z", body, ink, 1.8) + fill("M0 -7L5 -1H-1V7H-3V-1H-5Z", core);
    return () => drawn;
};
