/*
 * Draws single figures for effects, such as a gate, a toad, a ring of chains or a pair of jaws, as
 * SVG text. Moving ones take the time of their life, from 0 to 1, and work out their pose from it
 * alone, so frames can be drawn in any order. SVG paints in the order of the text and negative y
 * is up, so figures made of several standing parts sort them by y, which puts the nearer ones in
 * front.
 */
import { curve, ribbon } from "../../figures/draw/ribbon";
import { group, path, place } from "../../figures/draw/svg";
import { ALL_SKINS } from "../../figures/facts";
import type { PersonLook } from "../../figures/people/look";
import { bust } from "../../figures/people/person";
import { type Art, at, out, type Point, swell, veil } from "../effect";
import { flame, snaking } from "./elements";
import { cel, fill, oval } from "./flashes";
import { turned } from "./marks";
import { falling } from "./scenes";
import { lightBlade } from "./things";
import { BLOOD, FIRE, GOLD, HEALTH, POISON, SHADOW, STEEL, type Tone } from "./tones";

/** A dark spiral on the ground that turns. */
export const spiral = (size: number, { ink, body, light }: Tone): Art => {
    // The arm winds outwards through 9 radians, about 1.4 turns, and is half as high as wide so
    // that it lies on the ground. The power 0.7 moves its thickest place inwards, to about 37% of
    // its length.
    const arm = (turn: number, width: number): string =>
        ribbon(
            Array.from({ length: 18 }, (_, i): Point => {
                const angle = (i / 17) * 9 + turn;
                return [Math.cos(angle) * (i / 17) * size * 0.48, Math.sin(angle) * (i / 17) * size * 0.24];
            }),
            part => 0.4 + width * size * Math.sin(Math.PI * part ** 0.7),
        );
    // Three arms stand a third of a turn apart, since 2.1 radians is about 120 degrees. Taking
    // time * 9 away turns them all together, and the thin light ribbon uses the same angle so that
    // it stays inside its arm.
    return time =>
        veil(
            swell(time, 0.2, 0.75),
            [0, 2.1, 4.2].map(turn => cel(arm(turn - time * 9, 0.026), body, ink, 2) + fill(arm(turn - time * 9, 0.01), light)).join(""),
        );
};

/** One of the eight golden gates. */
export const gate = (i: number): string =>
    cel("M-17 0V-34H17V0H11V-26H-11V0Z", "#c8402a", "#4a1a14", 2.4) +
    cel("M-24 -34Q0 -40 24 -34L20 -44Q0 -48 -20 -44Z", GOLD.body, GOLD.ink, 2.4) +
    fill("M-11 -26H11V0H-11Z", "#6d3818") +
    fill("M-1 -26H1V0H-1Z", "#3a1a14") +
    fill(oval(2.6, 2.6, i % 2 ? 0 : 0, -12), GOLD.light);

/** An oil lamp with a small flame. */
export const lamp: Art = time =>
    group(place(0, -22), flame(18, 32, FIRE, { come: 0, flickers: 4 })(time)) +
    cel("M-20 -20H20Q18 -6 6 -4V4L14 10H-14L-6 4V-4Q-18 -6 -20 -20Z", GOLD.body, GOLD.ink, 2.6) +
    fill("M-15 -17H8Q2 -10 -8 -9Z", GOLD.light);

/** A ball of fire with its tail behind it, flying right. */
export const fireBall = (size: number): Art => {
    // The tail is set up once and shared by all frames. With come at 0 it keeps its full size, and
    // a whole number of flickers brings it back to its first shape at the end, so the ball can
    // loop.
    const tail = turned(90, flame(size * 1.1, size * 2.6, FIRE, { come: 0, flickers: 3 }), -1);
    return time =>
        tail(time) +
        cel(oval(size * 0.5), FIRE.body, FIRE.ink, 2.4) +
        fill(oval(size * 0.36, size * 0.36, size * 0.06), FIRE.light) +
        fill(oval(size * 0.2, size * 0.2, size * 0.1), FIRE.core);
};

/**
 * A jar with a lid, the same at every time. Its base is on y 0, and the scale makes it about 59
 * high.
 */
export const jar: Art = () =>
    group(
        "scale(1.4)",
        cel("M-14 0C-22 -12 -18 -26 -8 -30V-36H8V-30C18 -26 22 -12 14 0Z", "#6a8a3a", "#1f3a14", 2.4) +
            fill("M-15 -16Q0 -12 15 -16V-9Q0 -5 -14 -9Z", "#c8e87a") +
            cel("M-9 -36L-6 -42H6L9 -36Z", "#c8402a", "#4a1a14", 2),
    );

/**
 * Even indexes give the blade 74 and odd ones 88, so that neighbours differ.
 */
export const dagger = (i: number): Art => falling(lightBlade(74 + (i % 2) * 14, HEALTH, 0.2), 170, 0.62);

/** A ring of chain links that closes. */
export const chains: Art = time => {
    const now = swell(time, 0.25, 0.8);
    return Array.from({ length: 18 }, (_, i) => {
        const angle = (i / 18 + time * 0.12) * Math.PI * 2;
        // As now goes from 0 to 1 the ring tightens from radius 156 to 96. The same value sets the
        // veil, so the ring fades in while it closes.
        const r = 96 + 60 * (1 - now);
        // The turn follows the tangent of the flattened ring: at angle 0, far right, it is 90
        // degrees and the link stands upright. The index travels along because it picks the link's
        // form, a ring or a bar, and the sort by y below would otherwise lose it.
        return {
            x: Math.cos(angle) * r,
            y: (Math.sin(angle) * r) / 2,
            turn: (Math.atan2(Math.cos(angle) / 2, -Math.sin(angle)) * 180) / Math.PI,
            i,
        };
    })
        .sort((a, b) => a.y - b.y)
        .map(({ x, y, turn, i }) =>
            veil(
                now,
                group(place(x, y - 5, turn), cel(i % 2 ? `${oval(15, 8)}${oval(9, 3)}` : "M-13 -3H13V3H-13Z", STEEL.body, SHADOW.ink, 2.2)),
            ),
        )
        .join("");
};

/** A dark stain that wobbles. */
export const blot = (time: number): string =>
    `M${curve(
        Array.from({ length: 13 }, (_, i): Point => {
            const angle = (i / 12) * Math.PI * 2;
            const r = 30 + 4 * Math.sin(i * 2 + time * Math.PI * 2) * (i === 0 || i === 12 ? 0 : 1);
            return [Math.cos(angle) * r, Math.sin(angle) * r];
        }),
    )}Z`;

/** A scroll that unrolls and shows a lady. */
export const scrollPicture: Art = time => {
    const open = swell(time, 0.22, 0.8);
    const w = 62 * open;
    // The skin with id 611 must exist and hold a person's look. It is looked up at each drawing,
    // so a missing one fails here and not at load.
    const lady = ALL_SKINS.find(({ id }) => id === 611)!.look as PersonLook;
    const h = 92;
    // The clip grows with the paper while the lady keeps her size and place, so she is uncovered
    // and not stretched. Its edges are rounded in the same way as those of the paper, to keep the
    // two together.
    return (
        `<clipPath id="scrollEdge"><path d="M${Math.round(-w)} ${-h - 20}H${Math.round(w)}V6H${Math.round(-w)}Z"/></clipPath>` +
        cel(`M${Math.round(-w)} ${-h - 14}H${Math.round(w)}V0H${Math.round(-w)}Z`, "#fbe9c3", "#5a2a1c", 3) +
        `<g clip-path="url(#scrollEdge)"><path d="M-54 -98H54V-8H-54Z" fill="#ffd8e4"/>${group(place(0, -38, 0, 0.74), bust(lady, 5))}</g>` +
        [-1, 1]
            .map(
                side =>
                    cel(path`M${side * w - 7} ${-h - 22}H${side * w + 7}V8H${side * w - 7}Z`, "#c8402a", "#3a1414", 2.6) +
                    cel(oval(5, 5, side * w, -h - 26) + oval(5, 5, side * w, 12), GOLD.body, "#3a1414", 2),
            )
            .join("")
    );
};

/** It hops on the spot, facing right. */
export const toad: Art = time => {
    // The toad is in the air for the first half of its life and sits for the second, where the
    // sine is cut off at 0.
    const hop = Math.max(0, Math.sin(time * Math.PI * 2));
    // Sitting, it is squashed to 1.12 wide and 0.78 high; at the top of the hop it is 1 wide and
    // 0.9 high. The shadow is outside the group, so it stays on the ground and just shrinks.
    const wide = 1 + 0.12 * (1 - hop);
    return (
        `<ellipse rx="${Math.round(26 - 6 * hop)}" ry="7" fill="#1c2a14" opacity=".3"/>` +
        group(
            place(0, -20 * hop, 0, wide, 2 - wide - 0.1),
            cel("M-30 0C-38 -4 -36 -16 -24 -16L-14 -4L-18 2ZM14 2L18 -8L30 0L26 3Z", POISON.deep, POISON.ink, 2.6) +
                cel(
                    "M-28 -8C-28 -28 -8 -36 6 -34C10 -44 24 -42 24 -32C34 -28 36 -14 28 -6C18 2 -14 4 -28 -8Z",
                    POISON.body,
                    POISON.ink,
                    2.8,
                ) +
                fill("M-14 -4C0 -12 22 -12 29 -8C20 1 -2 2 -14 -4Z", POISON.core) +
                fill(oval(3, 2.4, -16, -18) + oval(2.4, 2, -8, -26) + oval(2, 2, -20, -10), POISON.deep) +
                cel(oval(6.4, 6.4, 16, -34), "#ffffff", POISON.ink, 2) +
                fill(oval(3, 4, 18, -34), POISON.ink) +
                `<path d="M8 -16Q22 -10 33 -19" fill="none" stroke="${POISON.ink}" stroke-width="2.6" stroke-linecap="round"/>`,
        )
    );
};

/** Dark arms that grasp out of the ground. */
export const tentacles: Art = time => {
    const now = swell(time, 0.25, 0.78);
    return [
        [-84, -6, 92],
        [84, -10, 86],
        [-46, 16, 112],
        [48, 18, 104],
        [0, -22, 120],
    ]
        .sort((a, b) => a[1] - b[1])
        .map(([x, y, h], i) => {
            // Arms on the right bend left and the others bend right. Until time 0.25 the bend is
            // reversed and weaker, so they swing outwards before they grasp inwards.
            const lean = x > 0 ? -1 : 1;
            // The body is set up anew for each frame because its path uses the outer time. Its tip
            // reaches 0.7 of h: 84 for the arm of 120.
            return at(
                x,
                y,
                snaking(
                    part => [
                        lean * (10 * Math.sin(part * 4 + time * 12 + i) + part ** 2 * 34 * (time > 0.25 ? 1 : -0.6)),
                        -h * now * (part - 0.3 * part ** 3),
                    ],
                    SHADOW,
                    part => (13 * (1 - part) + 2.4) * Math.max(0.1, now),
                ),
            )(time);
        })
        .join("");
};

/** The moon without its light. */
export const darkMoon: Art = () =>
    cel(oval(26), SHADOW.ink, SHADOW.light, 2.4) +
    fill("M-18 -18A26 26 0 0 0 8 24A22 22 0 0 1 -18 -18Z", SHADOW.light) +
    fill(oval(4, 4, 6, -8) + oval(3, 3, 12, 6), SHADOW.deep);

/** Two rows of teeth that open and snap. */
export const snapping: Art = time => {
    // The jaws ease open until 0.42, snap shut by 0.5 and stay shut. At 0.46 they are half closed.
    const open = time < 0.42 ? out(time / 0.42) : time < 0.5 ? 1 - (time - 0.42) / 0.08 : 0;
    // Side 1 is the upper jaw with its points down, and -1 mirrors it. The teeth take turns at 13
    // and 8 long. When shut, the upper points reach y 9 and the lower ones -9, so the rows
    // overlap.
    const teeth = (side: number): string => {
        const edge = Array.from(
            { length: 7 },
            (_, i) => path`L${-36 + i * 12 + 6} ${side * (i % 2 ? 8 : 13)}L${-36 + i * 12 + 12} ${side * -2}`,
        ).join("");
        return (
            cel(
                path`M-44 ${side * -2}C-44 ${side * -34} 48 ${side * -34} 48 ${side * -2}${""}L48 ${side * -2}Z`,
                BLOOD.deep,
                SHADOW.ink,
                3,
            ) + cel(path`M-36 ${side * -2}${edge}Z`, "#fff8ea", SHADOW.ink, 2)
        );
    };
    return veil(
        time > 0.7 ? (1 - time) * 3.3 : Math.min(1, time * 8),
        group(place(0, -30 * open - 4), teeth(1)) + group(place(0, 26 * open + 4), teeth(-1)),
    );
};
