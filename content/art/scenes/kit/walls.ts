/*
 * Draws a gate, a long wall, a square tower and a row of stakes as SVG strings. Their foot lies
 * near y 0 and negative y goes up. The stone builders paint a body, lay the joints from courses
 * over it and set a row from merlons along the top; later strings cover earlier ones, so the order
 * of the sums matters. Joints are seeded from the size of the wall, so walls of equal size pass
 * equal seeds.
 */
import { circle, gradient, line, numbers, path, rect, type Stops } from "../../svg";
import { type House, house } from "./houses";
import { CONTOUR, d, edged, glow, put, shadow, times } from "./pen";

export const STONE: Stops = ["#ecdfc6", "#b3a084@.6", "#85705a"];

/** Joints of rough courses between two slanted sides. */
function courses(half: number, high: number, size: number, seed: number): string {
    const random = numbers(seed);
    // At least two rows, so there is always one joint. A wall 22 high with size 7 gives
    // round(3.14) = 3 rows and joints at about -7.3 and -14.7.
    const rows = Math.max(2, Math.round(high / size));
    const joints = times(rows - 1, j => d`M${-half} ${(-high * (j + 1)) / rows}H${half}`);
    // Odd rows start half a stone further right, so uprights do not line up from row to row. With
    // size 7 a stone is 14.7 long, and the random shift adds up to a quarter of that.
    const uprights = times(rows, j =>
        times(
            (half * 2) / (size * 2.1),
            i => d`M${-half + (i + (j % 2) * 0.5 + random() * 0.25) * size * 2.1} ${(-high * j) / rows}v${-high / rows}`,
        ).join(""),
    );
    // The number of tinted stones grows with the area. Adding 1 to y and taking 2 off the height
    // keeps each one inside its course, between two joints.
    const stones = times((half * high) / 420, () =>
        rect(
            Math.round(-half * 0.94 + random() * half * 1.76),
            Math.round((-high * Math.floor(1 + random() * rows)) / rows) + 1,
            Math.round(size * (1 + random())),
            Math.round(high / rows) - 2,
            2,
            random() > 0.5 ? "#fff" : "#4a3a30",
            { opacity: 0.14 },
        ),
    );
    // The white copy of the level joints sits 1.4 lower and gives each dark joint a lit lower
    // edge.
    return (
        stones.join("") +
        line(joints.join("") + uprights.join(""), "#57463a", 1.3, { opacity: 0.5 }) +
        line(joints.join(""), "#fff", 1.1, { opacity: 0.3, transform: "translate(0 1.4)" })
    );
}

const merlons = (half: number, y: number, stone: Stops, snow?: boolean, wide = 14): string => {
    // Three is the least, which also keeps the divisor of gap above zero. For half 30 and wide 9
    // this gives 4 blocks with a gap of 17, starting at -30, -13, 4 and 21; the last ends exactly
    // at 30.
    const count = Math.max(3, Math.round((half * 2) / (wide * 1.55)));
    const gap = (half * 2 - wide) / (count - 1);
    // Blocks reach from 9 above y to 4 below it, so they overlap the wall. The slice turns
    // "#b3a084@.6" into "#b3a084", so the middle stop must begin with a six-digit hex colour.
    return times(count, i =>
        rect(
            Math.round((-half + i * gap) * 10) / 10,
            y - 9,
            wide,
            13,
            1.6,
            gradient(snow ? ["#ffffff", "#dbe7f2@.4", "#a99d90"] : ["#f7eeda", stone[1].slice(0, 7)]),
            edged(2),
        ),
    ).join("");
};

export interface Gate extends Partial<House> {
    /**
     * All parts scale from this. The foot is 1.08 times as wide and the top 0.98 times.
     */
    w: number;
    stone?: Stops;
    /** The light of another world in the arch. */
    portal?: Stops;
    /** Ready letters for a board above the arch. */
    name?: string;
    hall?: boolean;
}

/** A city gate: slanted wall, arch and a hall on top. */
export function gate({ w, stone = STONE, portal, name, hall = true, roof = "red", storeys = 1, snow, ruined }: Gate): string {
    const high = w * 0.42;
    // Here half is in units, while rise, where the curve begins, and top, its crown, are shares of
    // the wall's height.
    const arch = (half: number, rise: number, top: number) =>
        d`M${-half} 2V${-high * rise}Q${-half} ${-high * (top - 0.02)} 0 ${-high * top}Q${half} ${-high * (top - 0.02)} ${half} ${-high * rise}V2Z`;
    // With side -1 or 1 the same shape is mirrored, leaving a slit of 2 units in the middle. The
    // six studs form two columns and three rows.
    const leaf = (side: number) =>
        path(
            d`M${side * w * 0.105} 1V${-high * 0.4}Q${side * w * 0.1} ${-high * 0.6} ${side} ${-high * 0.64}V1Z`,
            gradient(["#de5236", "#8a1e12"]),
            edged(1.4),
        ) +
        times(6, i =>
            circle(
                Math.round(side * w * (0.03 + 0.04 * (i % 2)) * 10) / 10,
                Math.round(-high * (0.12 + 0.14 * Math.floor(i / 2)) * 10) / 10,
                1.5,
                "#ffd45a",
            ),
        ).join("");
    // The hall comes first so that the wall hides its foot. Joints run across the full width, so
    // the arch has to follow them. A portal replaces both door leaves with a glow. The name is
    // path data drawn without any shift, so it must already lie in the gate's coordinates.
    return (
        shadow(w * 0.7, w * 0.1) +
        (hall ? put(0, -high - 4, house({ w: w * 0.72, roof, storeys, snow, ruined })) : "") +
        path(d`M${-w * 0.54} 2L${-w * 0.49} ${-high}H${w * 0.49}L${w * 0.54} 2Z`, gradient(stone), edged(2.6)) +
        put(0, 0, courses(w * 0.5, high, w < 100 ? 8 : 11, w)) +
        path(d`M${w * 0.3} 2V${-high}H${w * 0.49}L${w * 0.54} 2Z`, "#2a1430", { opacity: 0.16 }) +
        merlons(w * 0.52, -high, stone, snow, w * 0.078) +
        path(arch(w * 0.15, 0.42, 0.76), gradient(["#fbf1dc", "#b8a88c"]), edged(2.4)) +
        path(arch(w * 0.11, 0.4, 0.66), gradient(portal ?? ["#3a1208", "#8a3418"]), edged(2)) +
        (portal ? glow(0, -high * 0.3, w * 0.24, portal[portal.length - 1].slice(0, 7), 0.5) : leaf(-1) + leaf(1)) +
        (name
            ? rect(-w * 0.14, -high * 0.99, w * 0.28, w * 0.105, 2.4, CONTOUR) +
              rect(-w * 0.128, -high * 0.99 + 1.8, w * 0.256, w * 0.105 - 3.6, 1.6, gradient(["#2f6496", "#173a60"])) +
              path(name, "#ffe08a")
            : "")
    );
}

/** A wall along the horizon, from the left end at x 0. */
export const cityWall = (w: number, high: number, stone: Stops = STONE, snow?: boolean): string =>
    put(
        w / 2,
        0,
        rect(-w / 2, -high, w, high + 2, 0, gradient(stone), edged(2.6)) +
            courses(w / 2, high, Math.max(7, high / 6), Math.round(w)) +
            rect(-w / 2, -high, w, 5, 0, "#fff", { opacity: 0.24 }) +
            merlons(w / 2, -high, stone, snow, Math.max(9, high * 0.22)),
    );

/** A square tower of the wall. */
export const bastion = (w: number, high: number, stone: Stops = STONE, snow?: boolean): string =>
    shadow(w * 0.8, w * 0.16) +
    path(d`M${-w * 0.54} 2L${-w * 0.48} ${-high}H${w * 0.48}L${w * 0.54} 2Z`, gradient(stone), edged(2.8)) +
    courses(w * 0.5, high, Math.max(8, w / 6), Math.round(w + high)) +
    path(d`M${w * 0.16} 2V${-high}H${w * 0.48}L${w * 0.54} 2Z`, "#2a1430", { opacity: 0.2 }) +
    rect(-w * 0.56, -high - 6, w * 1.12, 9, 2, gradient(["#fbf1dc", "#a8967c"]), edged(2.2)) +
    merlons(w * 0.56, -high - 8, stone, snow, w * 0.2) +
    path(
        d`M${-w * 0.11} ${-high * 0.44}V${-high * 0.66}Q0 ${-high * 0.78} ${w * 0.11} ${-high * 0.66}V${-high * 0.44}Z`,
        gradient(["#1c0c10", "#5a2a14"]),
        edged(2),
    );

/** Pointed stakes side by side. */
export const palisade = (w: number, high: number, seed = 1): string => {
    const random = numbers(seed);
    // Stakes run right from x 0, not from the middle. The bands come after them; butt ends keep
    // the gaps of 4 open, as round ends would lengthen each dash by 3.4.
    return (
        times(w / 13, i => {
            const [x, y] = [i * 13, -high * (0.9 + random() * 0.2)];
            return path(
                d`M${x} 2V${y}L${x + 6.5} ${y - 9}L${x + 13} ${y}V2Z`,
                gradient(["#e8b478", "#a8682e@.4", "#74421c"], "right"),
                edged(2.2),
            );
        }).join("") +
        line(d`M0 ${-high * 0.62}H${w}M0 ${-high * 0.24}H${w}`, CONTOUR, 6.4) +
        line(d`M0 ${-high * 0.62}H${w}M0 ${-high * 0.24}H${w}`, "#e0c08a", 3.4, { "stroke-dasharray": "9 4", "stroke-linecap": "butt" })
    );
};
