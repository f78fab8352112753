/*
 * Makes the small things that effects are composed of: weapons, letters, petals, coins, an eye, a
 * drum. Most are built from sizes and the colours of a tone, with layers painted from the dark
 * outline to the highlight. Fixed shapes compute their markup when they are made, or at the first
 * draw where weapon tables or letters are needed, and then return the same string for any time.
 * The eye and the drum are drawn anew for each time, and two wrappers at the end add movement to
 * another drawing without changing the time it gets.
 */
import { member } from "../../figures/draw/member";
import { group, outlined, path, place } from "../../figures/draw/svg";
import { WEAPONS } from "../../figures/people/weapons";
import { letters } from "../../letters";
import { gradient } from "../../svg";
import { type Art, out, over, polygon, swell, veil } from "../effect";
import { cel, fill, oval } from "./flashes";
import type { Tone } from "./tones";
import { FIRE } from "./tones";

/** A weapon of the figures, its grip at the origin, its tip to the right. */
export const weapon = (
    name: string,
    { colour, trim = "#f2c14a", size = 1 }: { colour?: string; trim?: string; size?: number } = {},
): Art => {
    let drawn = "";
    return () => {
        // The outline is drawn inside the scaled group, so its width is divided by the size first:
        // at size 0.5 it is 10 and shows as 5. Above a size of about 1.1 the floor of 4.5 takes
        // over and the outline grows with the weapon, to 9 at size 2. The table is looked up at
        // the first draw, not when the art is made.
        drawn ||= group(place(0, 0, 0, size), outlined(member(WEAPONS, name).draw(colour, trim, 4), Math.max(4.5, 5 / size)));
        return drawn;
    };
};

/** An arrow with its tip at the origin. */
export const arrow = (length: number, { ink, body, light }: Tone, thick = 1): Art => {
    const t = thick;
    // Shaft, feathers, then head, so that the head covers the front end of the shaft at -8. With
    // length 60 and thick 1 the feathers reach from -64 to -48, a little beyond the given length.
    const drawn =
        cel(path`M${-length} ${-1.3 * t}H-8V${1.3 * t}H${-length}Z`, body, ink, 1.8 * t) +
        cel(
            path`M${-length - 4 * t} ${-5 * t}L${-length + 7 * t} ${-5 * t}L${-length + 12 * t} 0L${-length + 7 * t} ${5 * t}L${-length - 4 * t} ${5 * t}L${-length + t} 0Z`,
            "#f4efe6",
            ink,
            1.6 * t,
        ) +
        cel(path`M0 0L${-13 * t} ${-5 * t}L${-10 * t} 0L${-13 * t} ${5 * t}Z`, light, ink, 1.8 * t);
    return () => drawn;
};

/** A blade of pure light, its tip at the origin, pointing right. */
export const lightBlade = (length: number, { ink, deep, body, core }: Tone, width = 0.16): Art => {
    // Half the width of the blade. Length 100 gives 8: the edges are parallel from about -19 back
    // to -74, the guard covers that square end from -70 to -78, and the grip runs on to -100. The
    // guard therefore has to be drawn after the blade.
    const w = (length * width) / 2;
    const drawn =
        cel(path`M0 0L${-w * 2.4} ${-w}L${-length * 0.74} ${-w * 0.8}L${-length * 0.74} ${w * 0.8}L${-w * 2.4} ${w}Z`, body, ink) +
        fill(path`M${-w * 0.6} 0L${-w * 2.4} ${w * 0.8}L${-length * 0.74} ${w * 0.65}V0Z`, deep) +
        fill(path`M${-w * 1.4} ${-w * 0.1}L${-length * 0.74} ${-w * 0.3}V${w * 0.1}Z`, core) +
        cel(
            path`M${-length * 0.7} ${-w * 2}L${-length * 0.78} ${-w * 2}L${-length * 0.78} ${w * 2}L${-length * 0.7} ${w * 2}Z`,
            body,
            ink,
        ) +
        cel(path`M${-length * 0.78} ${-w * 0.5}H${-length}V${w * 0.5}H${-length * 0.78}Z`, deep, ink);
    return () => drawn;
};

/** Big brush letters that are stamped into the air. */
export const brushed = (text: string, size: number, { ink, deep, body, light, core }: Tone, { come = 0.16, go = 0.75 } = {}): Art => {
    let drawn = "";
    return time => {
        if (!drawn) {
            // Letters are turned into outlines once, as only the scale and the opacity around them
            // depend on the time.
            const d = letters(text, 0, size * 0.36, { size });
            const edge = (colour: string, width: number): string =>
                `<path d="${d}" fill="${colour}" stroke="${colour}" stroke-width="${Math.round(size * width * 10) / 10}" stroke-linejoin="round"/>`;
            // Widest stroke first, since each layer covers the middle of the one before. Half of a
            // stroke lies outside the letter: at size 100 the strokes of 17 and 8 leave a rim of 4
            // in core and another 4.5 in ink.
            drawn = `${edge(ink, 0.17) + edge(core, 0.08)}<path d="${d}" fill="${gradient([light, body, deep])}"/>`;
        }
        // Comes down from double size, because over is 0 at the start and 1 at the end. In between
        // over exceeds 1, so the letters shrink slightly below their size before they settle.
        // After go they swell, to 1.15 at the end with the default of 0.75, while they fade to
        // nothing.
        const scale = time < come ? 2 - over(time / come) : 1 + Math.max(0, time - go) * 0.6;
        return veil(
            time < come ? 0.4 + (time / come) * 0.6 : time > go ? 1 - (time - go) / (1 - go) : 1,
            group(place(0, 0, 0, scale), drawn),
        );
    };
};

/**
 * Wraps finished markup as an Art. The argument is computed before the wrapper exists, so a shape
 * costs its path building once, however many frames show it.
 */
const still =
    (drawn: string): Art =>
    () =>
        drawn;

/**
 * Two mirrored curves between a point at the bottom and a notch at the top; for size 20 these lie
 * at 10 and -7.2.
 */
export const petal = (size: number, { ink, body, light }: Tone): Art =>
    still(
        cel(
            path`M0 ${size * 0.5}C${-size * 0.7} ${size * 0.1} ${-size * 0.34} ${-size * 0.6} 0 ${-size * 0.36}C${size * 0.34} ${-size * 0.6} ${size * 0.7} ${size * 0.1} 0 ${size * 0.5}Z`,
            body,
            ink,
            1.6,
        ) + fill(oval(size * 0.14, size * 0.2, -size * 0.12, -size * 0.06), light),
    );

/**
 * The vein starts at -0.62 of the size, beyond the leaf's end at -0.5, and so doubles as the
 * stalk. Anything that crops the drawing has to allow for it: size 24 reaches to about -15 on the
 * left.
 */
export const leaf = (size: number, { ink, deep, body, light }: Tone): Art =>
    still(
        cel(path`M${-size * 0.5} 0Q0 ${-size * 0.5} ${size * 0.5} 0Q0 ${size * 0.5} ${-size * 0.5} 0Z`, body, ink, 1.6) +
            fill(path`M${-size * 0.46} 0Q0 ${size * 0.44} ${size * 0.46} 0Z`, deep) +
            `<path d="${path`M${-size * 0.62} 0H${size * 0.3}`}" stroke="${light}" stroke-width="1.4"/>`,
    );

/**
 * The lower end is a half circle of radius 0.4 around y 0.2, so the drop is 1.2 times its size
 * high: size 10 goes from -6 to 6.
 */
export const drop = (size: number, { ink, body, light }: Tone): Art =>
    still(
        cel(
            path`M0 ${-size * 0.6}C${size * 0.12} ${-size * 0.2} ${size * 0.4} 0 ${size * 0.4} ${size * 0.2}A${size * 0.4} ${size * 0.4} 0 0 1 ${-size * 0.4} ${size * 0.2}C${-size * 0.4} 0 ${-size * 0.12} ${-size * 0.2} 0 ${-size * 0.6}Z`,
            body,
            ink,
            1.6,
        ) + fill(oval(size * 0.1, size * 0.15, -size * 0.14, size * 0.16), light),
    );

export const bubble = (size: number, { ink, body, light, core }: Tone): Art =>
    still(
        cel(oval(size / 2), body, ink, 1.7) +
            fill(oval(size * 0.34, size * 0.34, -size * 0.05, -size * 0.06), light) +
            fill(oval(size * 0.1, size * 0.1, -size * 0.17, -size * 0.18), core),
    );

export const plus = (size: number, { ink, body, core }: Tone): Art => {
    const [s, w] = [size / 2, size * 0.17];
    // One outline for both layers, walked through its twelve corners. For size 30 the body has
    // arms 15 long and 5.1 to each side, the core 9.9 and about 2, which leaves a coloured border
    // all round.
    const shape = (s1: number, w1: number): string =>
        path`M${-w1} ${-s1}H${w1}V${-w1}H${s1}V${w1}H${w1}V${s1}H${-w1}V${w1}H${-s1}V${-w1}H${-w1}Z`;
    return still(cel(shape(s, w), body, ink, 1.8) + fill(shape(s * 0.66, w * 0.4), core));
};

export const heart = (size: number, { ink, body, light }: Tone): Art =>
    still(
        cel(
            path`M0 ${size * 0.46}C${-size * 0.8} ${-size * 0.1} ${-size * 0.4} ${-size * 0.62} 0 ${-size * 0.24}C${size * 0.4} ${-size * 0.62} ${size * 0.8} ${-size * 0.1} 0 ${size * 0.46}Z`,
            body,
            ink,
            1.9,
        ) + fill(oval(size * 0.1, size * 0.08, -size * 0.24, -size * 0.2), light),
    );

export const coin = (size: number, { ink, body, light, deep }: Tone): Art => {
    const [r, q] = [size / 2, size * 0.13];
    // Joined with the disc into a single path, where the fill rule can leave the middle open.
    // Drawn as a shape of its own, the square would cover the coin instead of piercing it.
    const hole = path`M${-q} ${-q}V${q}H${q}V${-q}Z`;
    return still(
        cel(oval(r) + hole, body, ink, 1.9) +
            fill(oval(r * 0.78) + oval(r * 0.62), deep) +
            fill(path`M${-r * 0.5} ${-r * 0.5}Q0 ${-r} ${r * 0.5} ${-r * 0.5}Q0 ${-r * 0.72} ${-r * 0.5} ${-r * 0.5}Z`, light),
    );
};

export const note = (size: number, { ink, body }: Tone): Art =>
    still(
        cel(
            path`M${-size * 0.06} ${-size * 0.5}L${size * 0.36} ${-size * 0.36}V${-size * 0.18}L${size * 0.08} ${-size * 0.28}V${size * 0.26}A${size * 0.2} ${size * 0.15} -20 1 1 ${-size * 0.06} ${size * 0.14}Z`,
            body,
            ink,
            2,
        ),
    );

export const flake = (size: number, { ink, core }: Tone): Art => {
    const arm = path`M0 0V${-size / 2}M0 ${-size * 0.28}L${-size * 0.12} ${-size * 0.42}M0 ${-size * 0.28}L${size * 0.12} ${-size * 0.42}`;
    const all = (colour: string, width: number): string =>
        [0, 60, 120, 180, 240, 300]
            .map(
                turn =>
                    `<path d="${arm}" transform="rotate(${turn})" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`,
            )
            .join("");
    // The ink of the six arms goes down before any core. Finishing arm by arm would lay the ink of
    // one across the core of its neighbours at the centre. For size 20 the widths 4.4 and 2 leave
    // a rim of 1.2 on each side.
    return still(all(ink, size * 0.22) + all(core, size * 0.1));
};

/**
 * The shading follows the lower edge just inside the outline, and the shaft sticks out on the left
 * to -0.62 of the size as a quill.
 */
export const feather = (size: number, { ink, deep, body, light }: Tone): Art =>
    still(
        cel(
            path`M${-size * 0.5} ${size * 0.06}C${-size * 0.2} ${-size * 0.26} ${size * 0.3} ${-size * 0.22} ${size * 0.5} 0C${size * 0.3} ${size * 0.16} ${-size * 0.1} ${size * 0.2} ${-size * 0.26} ${size * 0.12}Z`,
            body,
            ink,
            1.6,
        ) +
            fill(
                path`M${-size * 0.4} ${size * 0.06}L${size * 0.46} 0C${size * 0.3} ${size * 0.14} ${-size * 0.1} ${size * 0.18} ${-size * 0.24} ${size * 0.1}Z`,
                deep,
            ) +
            `<path d="${path`M${-size * 0.62} ${size * 0.08}L${size * 0.3} 0`}" stroke="${light}" stroke-width="1.5"/>`,
    );

/** A paper charm with red writing. */
export const charm = (size: number, text = "敕"): Art => {
    let drawn = "";
    // The size is the height; the width follows from it, so 50 gives a slip 23 wide, and the
    // border, the writing and the marks are fractions of these two.
    const [w, h] = [size * 0.46, size];
    return () => {
        drawn ||=
            cel(path`M${-w / 2} ${-h / 2}H${w / 2}V${h / 2}H${-w / 2}Z`, "#ffd84a", "#6e3a0c", 2.2) +
            `<path d="${path`M${-w * 0.4} ${-h * 0.43}H${w * 0.4}V${h * 0.43}H${-w * 0.4}Z`}" fill="none" stroke="#c8321e" stroke-width="1.6"/>` +
            `<path d="${letters(text, 0, w * 0.28, { size: w * 0.84 })}" fill="#c8321e"/>` +
            `<path d="${path`M0 ${-h * 0.4}V${-h * 0.26}M${-w * 0.2} ${-h * 0.33}H${w * 0.2}M0 ${h * 0.24}V${h * 0.4}M${-w * 0.2} ${h * 0.3}H${w * 0.2}`}" stroke="#c8321e" stroke-width="2"/>`;
        return drawn;
    };
};

export const skull = (size: number, { ink, body, light }: Tone): Art => {
    // Half the size, the unit for the rest. For size 40 it is 20: the skull spans -20 to 20
    // across, and from about -19 at the crown to 18 at the teeth.
    const s = size / 2;
    return still(
        cel(
            path`M${-s} ${-s * 0.2}C${-s} ${-s * 1.2} ${s} ${-s * 1.2} ${s} ${-s * 0.2}C${s} ${s * 0.3} ${s * 0.6} ${s * 0.4} ${s * 0.55} ${s * 0.5}V${s * 0.9}H${-s * 0.55}V${s * 0.5}C${-s * 0.6} ${s * 0.4} ${-s} ${s * 0.3} ${-s} ${-s * 0.2}Z`,
            body,
            ink,
            2.4,
        ) +
            fill(oval(s * 0.5, s * 0.22, -s * 0.1, -s * 0.66), light) +
            fill(oval(s * 0.28, s * 0.32, -s * 0.42, -s * 0.04) + oval(s * 0.28, s * 0.32, s * 0.42, -s * 0.04), ink) +
            fill(
                polygon([
                    [0, s * 0.18],
                    [-s * 0.13, s * 0.42],
                    [s * 0.13, s * 0.42],
                ]),
                ink,
            ) +
            `<path d="${path`M${-s * 0.2} ${s * 0.6}V${s * 0.9}M${s * 0.2} ${s * 0.6}V${s * 0.9}`}" stroke="${ink}" stroke-width="2"/>`,
    );
};

/** An eye that opens, looks and shuts. */
export const eyeball = (size: number, { ink, deep, body, light, core }: Tone, { come = 0.25, go = 0.8 } = {}): Art => {
    const w = size / 2;
    return time => {
        // Never less than 0.06, so a shut eye remains as a slit rather than collapsing to a line
        // of no height.
        const open = Math.max(0.06, swell(time, come, go));
        const h = w * 0.56 * open;
        // A quadratic curve reaches half as far as its control point, hence twice the height here
        // to get a lid that rises to h.
        const lid = path`M${-w} 0Q${0} ${-h * 2} ${w} 0Q0 ${h * 2} ${-w} 0Z`;
        // The iris has to stay between the lids. With size 100 the open eye has h 28 and an iris
        // of 23, limited by the width; nearly shut, h is 1.68 and the iris shrinks with it to
        // 1.61.
        const iris = Math.min(h * 0.96, w * 0.46);
        return (
            cel(lid, core, ink, size * 0.03) +
            fill(oval(iris), body) +
            fill(oval(iris * 0.8, iris * 0.8, 0, iris * 0.1), light) +
            fill(oval(iris * 0.24, iris * 0.82), ink) +
            fill(oval(iris * 0.16, iris * 0.16, iris * 0.3, -iris * 0.4), core) +
            `<path d="${path`M${-w * 1.06} 0Q0 ${-h * 2.3} ${w * 1.06} 0`}" fill="none" stroke="${deep}" stroke-width="${Math.round(size * 0.05)}" stroke-linecap="round"/>`
        );
    };
};

/** A drum; `beats` is how often it is struck in its life. */
export const drum = (size: number, beats: number): Art => {
    const s = size / 2;
    return time => {
        // Squashed for the first 0.3 of each beat: with 4 beats from 0 to 0.075, again from 0.25
        // to 0.325, and so on. The width gets 2 - hit, so 0.93 in height goes with 1.07 across.
        const hit = (time * beats) % 1 < 0.3 ? 0.93 : 1;
        // Nine nails from -0.88 to 0.88 of the half size; the sine lets the row sag in the middle,
        // along the front rim of the skin.
        const nails = Array.from({ length: 9 }, (_, i) =>
            oval(s * 0.05, s * 0.05, -s * 0.88 + i * s * 0.22, -s * 0.38 + Math.sin((i / 8) * Math.PI) * s * 0.3),
        ).join("");
        return group(
            place(0, 0, 0, 2 - hit, hit),
            cel(
                path`M${-s} ${-s * 0.5}C${-s * 1.2} 0 ${-s * 1.1} ${s * 0.5} ${-s * 0.8} ${s * 0.7}Q0 ${s * 1.05} ${s * 0.8} ${s * 0.7}C${s * 1.1} ${s * 0.5} ${s * 1.2} 0 ${s} ${-s * 0.5}Z`,
                gradient(["#8a1f1c", "#d8402c@.4", "#a82a22@.75", "#6e1816"], "right"),
                "#3a1414",
                3,
            ) +
                cel(oval(s, s * 0.36, 0, -s * 0.5), "#fff0cc", "#3a1414", 3) +
                fill(oval(s * 0.66, s * 0.23, 0, -s * 0.5) + oval(s * 0.56, s * 0.19, 0, -s * 0.5), "#e0b878") +
                fill(nails, "#ffc62e"),
        );
    };
};

/** Falls from a height and lands with a bounce. */
export const landing =
    (height: number, art: Art, land = 0.3): Art =>
    time => {
        // Height above the ground, subtracted below because y grows downwards. From 100 with land
        // 0.3 it is 75 at time 0.15, 0 at 0.3, then a hop of 5 at 0.375, and it rests from 0.45
        // on. A land of 0 would skip the fall and the bounce.
        const drop =
            time < land
                ? height * (1 - (time / land) ** 2)
                : time < land * 1.5
                  ? Math.sin(((time - land) / (land * 0.5)) * Math.PI) * height * 0.05
                  : 0;
        return veil(time > 0.88 ? (1 - time) * 8 : 1, group(place(0, -drop), art(time)));
    };

/** The same thing, grown from nothing. */
export const grown =
    (art: Art, come = 0.2, go = 0.8): Art =>
    time => {
        // over(0) is 0, and the test below would leave the first frame empty; the floor of 0.03
        // starts at a size of about 0.14 instead. Shrinking drops under 0.04 about two thirds of
        // the way from go to the end, near 0.93 with the defaults, and nothing is drawn after
        // that.
        const size = time < come ? over(Math.max(0.03, time / come)) : time > go ? 1 - out((time - go) / (1 - go)) : 1;
        return size < 0.04 ? "" : group(place(0, 0, 0, size), art(time));
    };

/** A spark of fire. */
export const fire =
    (size: number): Art =>
    () =>
        fill(oval(size / 2), FIRE.body) + fill(oval(size * 0.3), FIRE.light);
