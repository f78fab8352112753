/*
 * Draws single objects and a few larger pieces as SVG strings: crystals, a television, masts and
 * lamps, flats, curtains, pillars, cracks and ruins. Standing things have their foot at 0 0 and
 * grow into negative y, so a caller can move and scale them as a whole; the curtain instead hangs
 * down from 0, and cracks takes picture coordinates. Shadow and glow come first in a sum, because
 * later parts cover earlier ones. Only flats and cracks use a seed; the ruin varies its broken top
 * by i % 3.
 */
import { BRONZE } from "../../palette";
import { circle, ellipse, gradient, line, numbers, path, rect, type Stops } from "../../svg";
import { CONTOUR, d, edged, glow, put, round, shadow, times } from "./pen";

/** A cluster of glowing crystals. */
export const crystal = (colours: Stops = ["#ffffff", "#d88aff@.4", "#6a2ab8"], light = "#c878ff"): string =>
    shadow(30, 7) +
    glow(0, -20, 44, light, 0.5) +
    [
        [-15, 20, -8],
        [14, 26, 9],
        [-3, 46, -2],
        [6, 15, 3],
    ]
        .map(
            ([x, high, lean]) =>
                path(
                    d`M${x - 8} 0L${x - 9 + lean} ${-high * 0.72}L${x + lean} ${-high}L${x + 8 + lean} ${-high * 0.7}L${x + 8} 0Q${x} 3 ${x - 8} 0Z`,
                    gradient(colours, "fall"),
                    edged(2),
                ) + line(d`M${x + lean} ${-high}L${x + lean * 0.4 - 1} -1`, "#fff", 1.6, { opacity: 0.55 }),
        )
        .join("");

/** The box with the round glass that swallowed its viewer. */
export const television = (screen: Stops = ["#e8f4ff", "#7a9ab8"]): string =>
    shadow(30, 7) +
    line("M-14 0L-10 -6M14 0L10 -6M-6 -44L-20 -66M4 -44L20 -64", CONTOUR, 5) +
    line("M-6 -44L-20 -66M4 -44L20 -64", "#c8d0d8", 2) +
    rect(-27, -45, 54, 41, 6, gradient(["#d8824a", "#7a3a1c"]), edged(2.6)) +
    rect(-21, -39, 33, 28, 7, CONTOUR) +
    rect(-19, -37, 29, 24, 6, gradient(screen)) +
    line("M-16 -32Q-14 -35 -8 -35", "#fff", 2.4, { opacity: 0.9 }) +
    circle(19, -32, 3.4, gradient(BRONZE), edged(1.3)) +
    circle(19, -23, 3.4, gradient(BRONZE), edged(1.3)) +
    line("M15 -15H23M15 -11H23", CONTOUR, 1.6);

/**
 * The same path is drawn twice, dark at 5.4 and pale at 2.2 over it, which leaves a contour of 1.6
 * on both sides. Both paths have to change together. The legs part at half the height.
 */
export const aerial = (high = 90): string =>
    shadow(16, 4) +
    line(
        d`M0 0V${-high}M-24 ${-high}H24M-18 ${-high + 12}H18M-12 ${-high + 24}H12M0 ${-high * 0.5}L-16 0M0 ${-high * 0.5}L16 0`,
        CONTOUR,
        5.4,
    ) +
    line(
        d`M0 0V${-high}M-24 ${-high}H24M-18 ${-high + 12}H18M-12 ${-high + 24}H12M0 ${-high * 0.5}L-16 0M0 ${-high * 0.5}L16 0`,
        "#d0d8e0",
        2.2,
    );

/**
 * The post is outlined by a wide dark line under a narrow one. The glow comes before the shade, so
 * that the shade stays crisp against it, and the bright ellipse lies on top as the bulb.
 */
export const streetLamp = (): string =>
    shadow(12, 3) +
    line("M0 0V-88Q0 -98 12 -98H20", CONTOUR, 7) +
    line("M0 0V-88Q0 -98 12 -98H20", "#6a8a80", 3.4) +
    glow(24, -88, 46, "#ffe08a", 0.7) +
    path("M12 -98H34L30 -90H16Z", gradient(["#8aa89c", "#4a665c"]), edged(2)) +
    ellipse(23, -89, 7, 3, "#fff6c8");

/** A block of flats with lit windows. */
export function flats(w: number, floors: number, wall: Stops, seed: number): string {
    const random = numbers(seed);
    // One column for about 22 of width: 110 gives 5, set 20.8 apart. Below 11 there are no columns
    // and so no windows.
    const columns = Math.round(w / 22);
    const windows = times(floors * columns, i => {
        // Windows are counted from the lower left, row by row upwards, with 20 for a floor.
        const [x, y] = [-w / 2 + 6 + (i % columns) * ((w - 6) / columns), -20 - Math.floor(i / columns) * 20];
        // A little over half the windows are lit. Each window takes two draws, this one and one
        // for the bar below it.
        const lit = random() > 0.45;
        return (
            rect(Math.round(x), y, 13, 12, 1.5, lit ? gradient(["#fff2b0", "#ffc45a"]) : "#4a5a78", edged(1.3)) +
            (random() > 0.75 ? line(d`M${x - 1} ${y + 15}h15`, "#f4a0a0", 2.4) : "")
        );
    });
    // Five floors give 114. The top window then begins at -100, which leaves 14 of wall under the
    // roof.
    const high = floors * 20 + 14;
    return (
        rect(-w / 2, -high, w, high, 2, gradient(wall), edged(2.4)) +
        rect(-w / 2 - 3, -high - 5, w + 6, 8, 2, "#c8ccd4", edged(2)) +
        windows.join("") +
        put(w * 0.22, -high - 4, rect(-8, -12, 16, 12, 2, "#9aa4b0", edged(1.6)))
    );
}

/** A heavy curtain at the side of a stage. */
export const curtain = (w: number, high: number): string =>
    path(
        d`M0 0H${w}Q${w * 0.5} ${high * 0.4} ${w * 0.36} ${high}H0Z`,
        gradient(["#ff6a4a", "#c8281c@.4", "#8a1410"], "right"),
        edged(2.6),
    ) +
    line(
        times(5, i => d`M${w * (0.16 + i * 0.17)} 2Q${w * (0.12 + i * 0.08)} ${high * 0.5} ${w * (0.05 + i * 0.06)} ${high - 2}`).join(""),
        "#5a0c0a",
        2.6,
        { opacity: 0.5 },
    ) +
    line(d`M0 ${high * 0.62}H${w * 0.4}`, "#ffcf5a", 5);

/** A column of a hall, from the ceiling to the floor. */
export const pillar = (high: number, colour: [string, string, string] = ["#ff8a66", "#c8381f", "#74150d"]): string =>
    shadow(22, 5) +
    rect(-12, -high, 24, high, 0, round(...colour), edged(2.6)) +
    rect(-15, -high + 12, 30, 8, 2, gradient(BRONZE), edged(1.8)) +
    rect(-17, -9, 34, 11, 3, gradient(["#f0e4cc", "#9a8a74"]), edged(2.2));

/** Molten rock that shows through cracks. */
export function cracks(
    area: { w: number; y: number; h: number },
    [edge, own, bright]: [string, string, string],
    seed: number,
    count = 16,
): string {
    const random = numbers(seed);
    // All cracks are joined into one path, so that where they cross, a translucent layer does not
    // get darker.
    const ways = times(count, () => {
        let [x, y] = [random() * area.w, area.y + random() * area.h];
        let way = d`M${x} ${y}`;
        // The limit is drawn anew at each turn, so a crack has at least 6 pieces and at most 13,
        // and the long ones are rare.
        for (let i = 0; i < 6 + random() * 7; i++) {
            // x only grows, so cracks run to the right and may pass area.w.
            x += 7 + random() * 26;
            y += (random() - 0.5) * 24;
            // The corner is held between the upper and lower edge of the area, while y itself
            // drifts on unheld.
            way += d`L${x} ${Math.max(area.y, Math.min(area.y + area.h, y))}`;
            // About three pieces in ten send out a side crack; M then lifts the pen and takes up x
            // and y again.
            if (random() > 0.7) way += d`l${6 + random() * 16} ${(random() - 0.5) * 30}l${8 + random() * 8} ${random() * 6}M${x} ${y}`;
        }
        return way;
    }).join("");
    // From wide to narrow: a faint halo of 22, then the edge, the molten colour and a bright core
    // of 1.6. In another order the wide lines would hide the narrow ones.
    return line(ways, own, 22, { opacity: 0.13 }) + line(ways, edge, 7) + line(ways, own, 4) + line(ways, bright, 1.6);
}

/** A broken column of an old temple. */
export const ruin = (i: number): string =>
    shadow(22, 5) +
    rect(-16, -8, 32, 10, 2, gradient(["#f0ead8", "#a8a08c"]), edged(2.2)) +
    path(
        d`M-11 -8V${-44 - (i % 3) * 16}L-3 ${-50 - (i % 3) * 16}L3 ${-42 - (i % 3) * 16}L11 ${-48 - (i % 3) * 16}V-8Z`,
        gradient(["#fbf4e0", "#c4baa2@.5", "#8a8070"], "right"),
        edged(2.4),
    ) +
    line("M-4 -10V-38M4 -10V-38", "#8a8070", 1.6, { opacity: 0.6 }) +
    path("M-12 -22Q-4 -16 0 -24T12 -24L11 -16Q0 -8 -11 -14Z", "#6fae3c", { opacity: 0.8 });
