/*
 * Draws set pieces for particular skills, from crossing swords and a shield to a whirl over the
 * whole stage. Moving pieces work out one strength from the time, mostly with swell, and multiply
 * sizes or opacity by it, so that they grow in and shrink away. Long curved shapes are given as
 * functions or lists of points along a spine and handed to snaking or ribbon, which thicken them.
 * The wall, bell, fist, hand and raindrop do not move by themselves.
 */
import { ribbon } from "../../figures/draw/ribbon";
import { group, path, place } from "../../figures/draw/svg";
import { gradient } from "../../svg";
import { type Art, mix, over, type Point, swell, veil } from "../effect";
import { snaking } from "./elements";
import { cel, fill, oval } from "./flashes";
import { charm, landing, lightBlade, petal } from "./things";
import { BRASS, GOLD, HEALTH, ICE, LEAF, ROSE, SHADOW, THUNDER, type Tone, WATER } from "./tones";

/** Drawings that only one or two skills need. */

/** A shape that fades in and out. */
export const veiled =
    (art: Art, come = 0.12, go = 0.8): Art =>
    time =>
        veil(swell(time, come, go), art(time));

/** Twin swords that cross. */
export const crossing: Art = time =>
    veil(
        Math.min(1, time * 5),
        [-1, 1]
            .map(side =>
                group(place(side * mix(90, 42, over(time)), mix(30, -44, over(time)), -90 + side * 45), lightBlade(130, HEALTH, 0.2)(0)),
            )
            .join(""),
    );

/**
 * Odd and even numbers take different colours, so pieces numbered in a row can be told apart. The
 * result is markup, not an Art.
 */
export const wall = (i: number): string =>
    cel("M-30 6V-52H-20V-60H-8V-52H8V-60H20V-52H30V6Z", i % 2 ? BRASS.body : "#c87e32", BRASS.ink, 3) +
    fill("M-30 -40H30V-34H-30ZM-30 -8H30V-2H-30Z", BRASS.deep) +
    fill(oval(8, 8, 0, -21), BRASS.light) +
    fill(oval(4, 4, 0, -21), BRASS.deep) +
    fill("M-27 -49H-22V3H-27Z", BRASS.light);

/** A bubble of light round a unit's body. */
export const shieldLight =
    ({ ink, body, light, core }: Tone): Art =>
    time => {
        // The radius breathes between 37 and 39 in one whole sine wave, so time 0 and time 1 look
        // alike. The highlights have fixed places and do not follow it.
        const r = 38 + Math.sin(time * Math.PI * 2);
        return `<ellipse rx="${r}" ry="${r * 1.12}" fill="${gradient([`${core}/0@.45`, `${light}/.25@.75`, `${body}/.6`], "round")}" stroke="${ink}" stroke-width="1.6" stroke-opacity=".7"/><path d="M-22 -26Q-8 -38 8 -35" fill="none" stroke="${core}" stroke-width="4" stroke-linecap="round"/><circle cx="-28" cy="-16" r="2.4" fill="${core}"/>`;
    };

/** The same with plates that turn round it. */
export const shield = (tone: Tone): Art => {
    const bubble = shieldLight(tone);
    return time =>
        bubble(time) +
        [0, 1, 2, 3]
            .map(i => {
                // In one run the plates move a quarter turn, exactly the distance between two of
                // them. Each ends where the next began, so a repeat shows no jump.
                const angle = (time / 4 + i / 4) * Math.PI * 2;
                const near = Math.sin(angle);
                // Plates at the back are left out, since all plates are drawn over the bubble. The
                // rest are narrowed to 0.3 at the sides and have full width in front, as if seen
                // edge on and face on.
                return near < -0.1
                    ? ""
                    : group(
                          place(Math.cos(angle) * 40, 8 + near * 9, 0, 0.3 + 0.7 * Math.abs(near), 1),
                          cel("M-9 -11H9V3Q0 14 -9 3Z", tone.body, tone.ink, 2) + fill("M-5 -7H0V6Q-5 3 -5 1Z", tone.light),
                      );
            })
            .join("");
};

/**
 * The clapper is painted last and hangs over the bell's lower edge. As with the wall, the number
 * only picks the main colour.
 */
export const bellShape = (i: number): string =>
    cel("M-14 8C-13 -4 -11 -20 0 -22C11 -20 13 -4 14 8L17 12H-17Z", i % 2 ? GOLD.body : GOLD.light, GOLD.ink, 2.4) +
    fill("M4 -19C11 -16 12 -4 13 8L15 11H6Z", GOLD.deep) +
    cel(oval(4, 4, 0, 15), ROSE.deep, GOLD.ink, 2);

/** Pink ribbons that wind round a circle. */
export const ribbons: Art = time => {
    const now = swell(time, 0.25, 0.75);
    return [0, 1, 2]
        .map(i =>
            snaking(
                part => {
                    // A fully open ribbon covers 0.62 of a turn while the three start a third
                    // apart, so neighbours overlap. The time term carries them all half a turn
                    // further.
                    const angle = (part * 0.62 * now + i / 3 + time * 0.5) * Math.PI * 2;
                    // A flat ellipse raised by 14, with a wave of 12 that travels along the
                    // ribbon.
                    return [Math.cos(angle) * 130, Math.sin(angle) * 62 - 14 - 12 * Math.sin(part * 12 + time * 9)];
                },
                ROSE,
                part => 7 * Math.sin(Math.PI * part) * now + 0.3,
            )(time),
        )
        .join("");
};

/** Vines that creep out from the middle. */
export const thorns: Art = time => {
    // Grows during the first fifth, holds at 1, and draws back evenly in the last fifth: at time
    // 0.9 it is 0.5.
    const now = time < 0.2 ? over(time / 0.2) : time > 0.8 ? (1 - time) * 5 : 1;
    return [0, 1, 2, 3, 4, 5]
        .map(i => {
            const turn = (i / 6) * Math.PI * 2 + 0.4;
            // Maps a part from 0 at the root to 1 at the tip. Hooks and vine both read it, which
            // keeps the hooks on the vine as it bends and grows.
            const spine = (part: number): Point => {
                const angle = turn + Math.sin(part * 5) * 0.5;
                return [Math.cos(angle) * part * 125 * now, Math.sin(angle) * part * 60 * now - Math.sin(part * Math.PI * 2) * 14 * now];
            };
            const hooks = [0.25, 0.45, 0.65, 0.85].map((part, k) => {
                const [x, y] = spine(part);
                // Hooks lean left and right in turn. Their height grows with the vine, but the
                // base stays 10 wide.
                return path`M${x - 5} ${y}L${x + (k % 2 ? 7 : -7)} ${y - 17 * now}L${x + 5} ${y}Z`;
            });
            // The vine comes after the hooks so that it covers their bases.
            return cel(hooks.join(""), LEAF.light, LEAF.ink, 2) + snaking(spine, LEAF, part => 7.5 * (1 - part * 0.7) * now + 0.3)(time);
        })
        .join("");
};

/** The sky turned to one great whirl, for a stage of 480 x 270; the fight shows through. */
export const waterSky: Art = time => {
    const arms = [0, 1, 2, 3, 4, 5]
        .map(i =>
            ribbon(
                Array.from({ length: 16 }, (_, k): Point => {
                    // Divided by 15, not 16, so that the last point reaches 1 and the arm its full
                    // length.
                    const part = k / 15;
                    // Over one run the whirl turns by a sixth, the distance between two arms, so
                    // the end matches the start. Each arm bends through 0.55 of a turn on its way
                    // out.
                    const angle = (i / 6 + time / 6 + part * 0.55) * Math.PI * 2;
                    // The arms end at 274 by 140, beyond half the stage of 240 by 135, so their
                    // tips lie outside the picture.
                    return [Math.cos(angle) * (24 + part * 250), Math.sin(angle) * (12 + part * 128)];
                }),
                part => 1 + 19 * part,
            ),
        )
        .join("");
    return `<ellipse rx="272" ry="142" fill="${gradient([`${WATER.core}/.6`, `${WATER.light}/.42@.25`, `${WATER.body}/.34@.6`, `${WATER.deep}/0`], "round")}"/><path d="${arms}" fill="${WATER.light}" opacity=".5" stroke="${WATER.deep}" stroke-width="2.4"/>`;
};

/**
 * The origin lies inside the drop, which reaches from 19 above to 15 below it.
 */
export const rainDrop: Art = () =>
    `<path d="M0 -19Q6 9 0 15Q-6 9 0 -19Z" fill="${HEALTH.light}" stroke="${HEALTH.deep}" stroke-width="1"/>`;

/** A bud that opens. */
export const blossom =
    (i: number): Art =>
    time => {
        const open = swell(time, 0.35, 0.8);
        // Three tones in rotation; the index must be a whole number from 0 up, or there is no tone
        // to find.
        const tone = [ROSE, GOLD, ICE][i % 3];
        const petals = [0, 72, 144, 216, 288]
            .map(turn => `<g transform="rotate(${turn}) translate(0 ${-8 * open})">${petal(15, tone)(0)}</g>`)
            .join("");
        // A barely open bud is skipped, as its stem's stroke would show as a mark of fixed width.
        // The stem rises to 20 and the flower sits at 22, both scaled by the same opening, so they
        // stay joined.
        return open < 0.06
            ? ""
            : `<path d="M0 0V${Math.round(-20 * open)}" stroke="${LEAF.ink}" stroke-width="5"/><path d="M0 0V${Math.round(-20 * open)}" stroke="${LEAF.body}" stroke-width="2.4"/>` +
                  group(place(0, -22 * open, time * 40, open, open * 0.8), petals + fill(oval(4), GOLD.light));
    };

/** The strings of a zither, seen from above. */
export const strings: Art = time => {
    const now = swell(time, 0.2, 0.75);
    // The ends stay fixed at 70 on either side and only the control point swings. A quadratic
    // curve moves half as far as that point, so a string strays at most 6.5. The index puts the
    // strings out of step.
    const lines = [-24, -14, -4, 6, 16].map((y, i) => path`M-70 ${y}Q0 ${y + 13 * Math.sin(time * 50 + i * 2) * now} 70 ${y}`).join("");
    // The same strength fades the instrument, scales it and damps the strings, so they come to
    // rest as it vanishes.
    return veil(
        now,
        group(
            place(0, -34, -8, now, now * 0.7),
            cel("M-84 -32H70L84 -22V24L70 34H-84Z", "#8a4a2a", "#3a1a14", 3) +
                fill("M-78 -27H66V-22H-78Z", "#b8703c") +
                `<path d="${lines}" fill="none" stroke="#fff0b8" stroke-width="2.6"/>` +
                fill("M-60 -28H-54V29H-60ZM54 -28H60V29H54Z", GOLD.body),
        ),
    );
};

export const thunderBall =
    (size: number): Art =>
    time => {
        const r = size / 2;
        const arcs = [0, 1, 2, 3].map(i => {
            // Jumps six times in a run instead of turning smoothly: at time 0.5 the third arc
            // stands at (201 + 180) % 360 = 21 degrees.
            const turn = (Math.floor(time * 6) * 67 + i * 90) % 360;
            return `<path d="${path`M${r * 0.5} 0L${r * 0.9} ${-r * 0.24}L${r} ${r * 0.1}L${r * 1.5} ${-r * 0.06}`}" transform="rotate(${turn})" fill="none" stroke="${THUNDER.ink}" stroke-width="6" stroke-linejoin="round"/><path d="${path`M${r * 0.5} 0L${r * 0.9} ${-r * 0.24}L${r} ${r * 0.1}L${r * 1.5} ${-r * 0.06}`}" transform="rotate(${turn})" fill="none" stroke="${THUNDER.core}" stroke-width="3" stroke-linejoin="round"/>`;
        });
        const swirl = ribbon(
            Array.from({ length: 10 }, (_, k): Point => {
                // Ten points cover 9/14 of a turn while the radius grows from 0.2 to 0.74 of r,
                // which makes a spiral inside the ball. It turns once per run.
                const a = (time + k / 14) * Math.PI * 2;
                return [Math.cos(a) * r * (0.2 + k * 0.06), Math.sin(a) * r * (0.2 + k * 0.06)];
            }),
            part => 1 + r * 0.13 * Math.sin(Math.PI * part),
        );
        // The ball goes first because it would hide the rest; the arcs start inside its edge, at
        // half of r, and reach out to 1.5 r.
        return (
            cel(oval(r), gradient([THUNDER.core, `${THUNDER.light}@.35`, `${THUNDER.body}@.7`, THUNDER.deep], "round"), THUNDER.ink, 3) +
            fill(swirl, "#ffffff") +
            arcs.join("")
        );
    };

/**
 * The scale enlarges outlines too, so the ink of 3 shows as 4.5.
 */
export const fist: Art = () =>
    group(
        "scale(1.5)",
        cel("M-24 -50C-28 -64 -14 -72 -4 -68C8 -74 24 -68 24 -54L25 -24C24 -8 12 0 -2 0C-18 0 -26 -10 -25 -24Z", "#f2b884", "#3a1a14", 3) +
            `<path d="M-24 -30H-12V-2M-11 -30H1V0M2 -30H13V-2M14 -30H25" fill="none" stroke="#8a4a2c" stroke-width="2.6"/>` +
            fill("M-23 -54Q-4 -66 22 -54V-47Q0 -58 -23 -46Z", GOLD.body),
    );

/** A paper charm that falls and sticks. */
export const paperSeal = (height: number): Art => landing(height, charm(66), 0.3);

/** A hand that reaches out of the ground. */
export const ghostHand: Art = () =>
    cel(
        "M-9 0C-11 -20 -12 -26 -19 -36C-22 -42 -15 -45 -12 -39L-8 -33L-10 -54C-10 -60 -3 -60 -3 -54L-1 -38L2 -58C3 -63 10 -62 9 -56L7 -38L13 -50C16 -55 22 -51 19 -46L10 -24L9 0Z",
        SHADOW.light,
        SHADOW.ink,
        2.4,
    );
