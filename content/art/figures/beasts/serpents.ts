/*
 * Draws the dragon and the snake as strings of SVG. Each takes the pose for the given moment,
 * bends a chain of points with it, lays a ribbon along the chain and sets a head on one end. SVG
 * paints later shapes over earlier ones, so the order of the joined strings decides what lies in
 * front. No state is kept between calls.
 */
import type { Action } from "../actions";
import { lineOf, shade, tint } from "../draw/colour";
import type { Point } from "../draw/joints";
import { curve, ribbon } from "../draw/ribbon";
import { group, INK, outlined, oval, patch, path, place, solid, stroke } from "../draw/svg";
import type { BeastLook } from "./beast";
import { eye, jaws } from "./features";
import { type BeastPose, beastPose } from "./instinct";

/** It swims through the air in one long wave. */
export function dragon(look: BeastLook, action: Action, time: number, contour: number): string {
    const pose = beastPose(action, time);
    const { main, second = tint(main, 2), trim = "#f2c14a" } = look;
    // In an attack the wave follows the lunge instead of the clock: it rests while x is negative,
    // and an x of 26 gives 3.25 radians. Otherwise one unit of time is a full turn, so the cycle
    // closes without a jump; a dying dragon gets only 0.3 of a turn.
    const wave = action === "attack" ? Math.max(0, pose.x / 8) : time * Math.PI * 2 * (action === "dead" ? 0.3 : 1);
    const fallen = pose.sink;
    // Point 0 is the head and point 18 the tail. The lunge is weighted by 1 - part, so the head
    // moves fully and the tail tip not at all. With fallen at 1 the arch vanishes and all heights
    // settle around -62 + 46 = -16, with 30% of the swing left.
    const spine = Array.from({ length: 19 }, (_, i): Point => {
        const part = i / 18;
        const swing = Math.sin(part * 8.4 - wave) * (1 - fallen * 0.7);
        return [
            24 - 104 * part + pose.x * (1 - part),
            -62 + 42 * part ** 1.4 * (1 - fallen) + swing * (8 + 15 * part) * (1 - part * 0.3) + fallen * 46,
        ];
    });
    // Runs from 16.5 at the head to 1.5 at the tail tip. A part above 1 would raise a negative
    // number to a fraction and give NaN.
    const thickness = (part: number): number => 15 * (1 - part) ** 0.55 + 1.5;
    const fins = spine
        .slice(1, 16)
        .map(([x, y], i) =>
            i % 2
                ? ""
                : solid(
                      path`M${x - 8} ${y - thickness(i / 18) + 5}L${x - 12} ${y - thickness(i / 18) - 10}L${x + 7} ${y - thickness(i / 18) + 4}Z`,
                      trim,
                      "flat",
                      1.5,
                  ),
        )
        .join("");
    // The fixed indices here and in the claws below rely on the spine having 19 points.
    const [tipX, tipY] = spine[18];
    // The claws at 12 and 5 are darker and come before the ribbon, so they pass behind the body;
    // those at 13 and 6 come after it. Their offsets to the wave keep the four out of step. After
    // a slice the index starts at 0 again, hence i + 1 and i + 2 for the true place on the spine.
    const body =
        fins +
        claw(spine[12], shade(main, 0.6), trim, wave) +
        claw(spine[5], shade(main, 0.6), trim, wave + 2) +
        solid(
            path`M${tipX + 6} ${tipY - 3}L${tipX - 22} ${tipY - 14}L${tipX - 14} ${tipY - 2}L${tipX - 24} ${tipY + 8}L${tipX - 8} ${tipY + 6}L${tipX + 4} ${tipY + 5}Z`,
            trim,
            "side",
        ) +
        solid(ribbon(spine, thickness), main, "soft") +
        stroke(`M${curve(spine.slice(1).map(([x, y], i): Point => [x, y + thickness((i + 1) / 18) * 0.55]))}`, second, 7, 0.95) +
        spine
            .slice(2, 16)
            .map(([x, y], i) => stroke(path`M${x} ${y - thickness((i + 2) / 18) * 0.5}q4 4 0 8`, lineOf(main), 1.6, 0.6))
            .join("") +
        claw(spine[13], main, trim, wave + 1) +
        claw(spine[6], main, trim, wave + 3);
    const [hx, hy] = spine[0];
    return outlined(body + group(place(hx + 8, hy - 10, pose.neck), dragonHead(look, pose)), contour);
}

/**
 * Foot and nails share the same sine term, up to 3 units either way, so the nails stay on the
 * toes.
 */
const claw = ([x, y]: Point, colour: string, nails: string, wave: number): string =>
    solid(
        path`M${x - 5} ${y + 4}C${x - 8} ${y + 16} ${x - 2} ${y + 22} ${x + 4 + 3 * Math.sin(wave)} ${y + 24}L${x + 10} ${y + 18}C${x + 4} ${y + 14} ${x + 6} ${y + 8} ${x + 7} ${y + 2}Z`,
        colour,
        "soft",
    ) + solid(path`M${x + 3 + 3 * Math.sin(wave)} ${y + 19}l-3 10l6 -3l3 5l3 -6l6 1l-4 -9Z`, nails, "flat", 1.4);

export function dragonHead(look: BeastLook, pose: BeastPose): string {
    const { main, second = tint(main, 2), trim = "#f2c14a", iris = "#ffe14a" } = look;
    const { sway } = pose;
    // Mane tips move by 1.4 times the sway and the notches by 1: a sway of 10 takes the first tip
    // from -42 to -56 and the notch from -32 to -42. The mouth opens only above 0.3, so a jaw of
    // exactly 0.3 still gets the plain line.
    return (
        solid(
            path`M6 -24C-14 -34 ${-30 - sway} -28 ${-42 - sway * 1.4} -34L${-32 - sway} -18L${-48 - sway * 1.4} -12L${-32 - sway} -4L${-44 - sway * 1.4} 10L${-24 - sway} 10L${-28 - sway} 24C-8 24 4 16 8 4Z`,
            trim,
            "side",
        ) +
        solid("M-4 -26C-8 -42 -22 -48 -36 -50C-32 -56 -24 -56 -18 -54C-22 -62 -18 -70 -14 -74C-8 -62 4 -54 8 -32Z", "#f2e6c8", "side") +
        solid("M18 -28C20 -42 28 -50 38 -56C38 -44 32 -34 28 -24Z", "#f2e6c8", "side") +
        solid(
            "M-26 0C-28 -20 -12 -31 6 -30C22 -30 30 -22 34 -13C48 -18 62 -10 61 2C60 14 46 18 32 16C20 24 0 24 -12 18C-22 13 -26 7 -26 0Z",
            main,
            "soft",
        ) +
        patch("M-14 16C-2 8 10 8 20 8C32 2 48 2 59 6C56 13 44 16 32 15C20 22 0 22 -12 17Z", second) +
        solid("M44 -14C48 -23 60 -21 61 -10C60 -4 50 -4 46 -8Z", main, "ball", 1.6) +
        patch(oval(56, -9, 2.2, 2.8), INK) +
        eye(4, -6, iris, pose) +
        eye(27, -9, iris, pose, { far: true, size: 0.84 }) +
        (pose.jaw > 0.3 ? group("translate(15 -6)", jaws(20, 13, pose)) : stroke("M18 12q20 4 40 -7", INK, 2.2)) +
        stroke(path`M54 4q${16 - sway * 0.4} 4 ${16 - sway} 22M46 9q${6 - sway * 0.4} 10 ${-4 - sway} 22`, trim, 2.8)
    );
}

/** It stands on its own coils and strikes with the whole neck. */
export function snake(look: BeastLook, action: Action, time: number, contour: number): string {
    const pose = beastPose(action, time);
    const { main, second = tint(main, 2) } = look;
    const lean = pose.x * 0.9 + 3 * Math.sin(time * Math.PI * 2);
    // 62 when upright and about 13.6 when fully sunk, which lowers the head from -74 to about
    // -25.6.
    const height = 62 * (1 - pose.sink * 0.78);
    // The first two points stay in the coils whatever the lean. A lean of 10 moves the fourth by 4
    // and the head by 8, so the neck bends rather than slides.
    const neck: Point[] = [
        [14, -22],
        [-12, -22],
        [-21, -10 - height * 0.42],
        [-2 + lean * 0.4, -10 - height * 0.72],
        [4 + lean * 0.8, -12 - height],
    ];
    const smooth = Array.from({ length: 13 }, (_, i) => along(neck, i / 12));
    const slither = action === "move" ? 6 * Math.sin(time * Math.PI * 2) : 0;
    // The upper coil comes after the neck and hides where it begins.
    const body =
        solid(
            path`M-30 -6C${-52 - slither} -2 ${-62 - slither} -14 ${-74 - slither} -8C${-62 - slither} -22 -48 -18 -34 -18Z`,
            main,
            "side",
        ) +
        solid("M-42 -12C-42 -26 -20 -30 2 -30C26 -30 42 -24 42 -12C42 -2 24 1 0 1C-26 1 -42 -2 -42 -12Z", main, "under") +
        solid(
            ribbon(smooth, part => 12 - 3 * part),
            main,
            "soft",
        ) +
        stroke(`M${curve(smooth.slice(2).map(([x, y]): Point => [x + 6, y]))}`, second, 5) +
        solid("M-32 -22C-30 -32 -14 -34 2 -34C20 -34 32 -30 32 -22C30 -14 16 -12 0 -12C-18 -12 -32 -14 -32 -22Z", main, "under") +
        stroke("M-34 -5Q0 7 34 -6M-25 -18Q0 -9 26 -19", second, 4);
    const [hx, hy] = neck[4];
    const head =
        flames(look, pose.sway) +
        solid("M-24 2C-26 -16 -8 -24 8 -22C24 -22 40 -10 40 0C38 12 22 16 6 16C-10 16 -22 12 -24 2Z", main, "soft") +
        patch("M-14 10C2 4 22 4 38 3C32 12 20 15 6 15C-4 15 -12 13 -14 10Z", second) +
        eye(6, -6, look.iris ?? "#fff3a0", pose) +
        eye(25, -7, look.iris ?? "#fff3a0", pose, { far: true, size: 0.8 }) +
        (pose.jaw > 0.3 ? jaws(24, 5, pose) : stroke("M12 6q14 2 26 -4", INK, 2.2) + stroke("M38 4l10 2l5 -4M48 6l4 5", "#e8433c", 2.4));
    return outlined(body + group(place(hx, hy, pose.neck), head), contour);
}

/**
 * Has its own fallback colour, so without a second colour the flames are yellow while the belly is
 * a tint of the main one.
 */
const flames = ({ second = "#ffd45a" }: BeastLook, sway: number): string =>
    solid(
        path`M8 -20C-6 -24 ${-14 - sway} -36 ${-20 - sway} -44L${-22 - sway} -28L${-36 - sway * 1.3} -30L${-28 - sway} -14L${-42 - sway * 1.3} -8L-22 2Z`,
        second,
        "side",
    );

/** A point on a smooth line through a few points. */
function along(points: Point[], part: number): Point {
    const at = part * (points.length - 1);
    // At part 1 the floor would give the last point, which has no successor. The cap picks the
    // last stretch with t = 1 instead, and that lands exactly on the end. It needs at least two
    // points.
    const i = Math.min(points.length - 2, Math.floor(at));
    const t = at - i;
    const [a, b, c, d] = [points[Math.max(0, i - 1)], points[i], points[i + 1], points[Math.min(points.length - 1, i + 2)]];
    // A Catmull-Rom curve: t = 0 gives b and t = 1 gives c, so the line passes through the points
    // themselves.
    const mix = (k: 0 | 1): number =>
        0.5 *
        (2 * b[k] + (c[k] - a[k]) * t + (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t + (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t ** 3);
    return [mix(0), mix(1)];
}
