/*
 * Draws the square grounds and frames that goods and heroes are shown on. numbered() calls cell
 * and ground with the qualities 0 to 5, which pick the palette colours, and keys the results; the
 * shapes are made later, when draw is called. ground fills the same inner square as cell, 5.6 from
 * the edge, so the two fit over each other.
 */
import { BRONZE, INK, QUALITY, QUALITY_GROUND } from "../palette";
import { circle, gradient, path, rect } from "../svg";
import { edges, type Picture, type Pictures } from "./picture";

/**
 * Not everything follows this number: the rays start at a fixed (40, 40), and CELL_ON_png is 88
 * because it adds 4 on both sides of 80. Change them together.
 */
export const CELL = 80;
const RADIUS = CELL * 0.15;

/** The quality is the edge; a darker ground inside keeps the picture readable. */
const cell = (quality: number): Picture => ({
    w: CELL,
    h: CELL,
    // Quality 0 gets a cream edge instead of a colour from QUALITY, but its ground still comes
    // from QUALITY_GROUND, which needs an entry 0.
    draw: () =>
        rect(0, 0, CELL, CELL, RADIUS, INK) +
        rect(1.5, 1.5, CELL - 3, CELL - 3, RADIUS - 1, quality ? QUALITY[quality] : "#f6ead0") +
        rect(1.5, CELL / 2, CELL - 3, CELL / 2 - 1.5, RADIUS - 1, gradient(["#000000/0", "#3a1400/.38"])) +
        rect(4.6, 4.6, CELL - 9.2, CELL - 9.2, RADIUS - 2.6, INK) +
        rect(5.6, 5.6, CELL - 11.2, CELL - 11.2, RADIUS - 3, gradient(QUALITY_GROUND[quality])) +
        circle(CELL / 2, CELL * 0.46, CELL * 0.36, gradient(["#ffffff/.85", "#ffffff/0"], "round")) +
        path(`M5.6 ${CELL * 0.42}V9Q5.6 5.6 9 5.6H${CELL * 0.72}Z`, "#fff", { opacity: 0.2 }),
});

/** A sunken place that waits for something. */
const empty = (): string =>
    rect(0, 0, CELL, CELL, RADIUS, INK) +
    rect(1.5, 1.5, CELL - 3, CELL - 3, RADIUS - 1, gradient(["#b98a52", "#e8c88c"])) +
    rect(4, 4, CELL - 8, CELL - 8, RADIUS - 2.4, gradient(["#b08a5c", "#cfae7c"])) +
    rect(5, 5, CELL - 10, CELL - 10, RADIUS - 3, "none", { stroke: "#6a3d18", "stroke-width": 1.4, opacity: 0.35 });

/** Light behind a portrait, to lie inside a cell's edge. */
const ground = (quality: number): Picture => ({
    w: CELL,
    h: CELL,
    draw: () => {
        const rays = Array.from({ length: 10 }, (_, i) => {
            // Rays start 36 degrees apart and are 0.3 radians, about 17 degrees, wide. Their
            // length of 60 takes them past the square's corners, about 48.6 from the centre.
            const [from, to] = [(i * Math.PI) / 5, (i * Math.PI) / 5 + 0.3];
            return `M40 40L${40 + 60 * Math.cos(from)} ${40 + 60 * Math.sin(from)}L${40 + 60 * Math.cos(to)} ${40 + 60 * Math.sin(to)}Z`;
        });
        // The nested svg has the same numbers in its viewBox as in its place and size, so
        // coordinates keep their scale and the rays are cut off at the square's edge.
        const side = CELL - 11.2;
        return (
            rect(5.6, 5.6, side, side, RADIUS - 3, gradient(QUALITY_GROUND[quality])) +
            `<svg x="5.6" y="5.6" width="${side}" height="${side}" viewBox="5.6 5.6 ${side} ${side}">${path(rays.join(""), gradient(["#ffffff/.55", "#ffffff/.05"], "round"))}</svg>` +
            circle(CELL / 2, CELL / 2, CELL * 0.34, gradient(["#ffffff/.7", "#ffffff/0"], "round"))
        );
    },
});

const numbered = (name: string, make: (n: number) => Picture): Pictures =>
    Object.fromEntries(Array.from({ length: 6 }, (_, n) => [`${name}${n}_png`, make(n)]));

/** Frames of the cells for goods and heroes. */
export const CELLS: Pictures = {
    ...numbered("GOOD_COLOR_KUANG", cell),
    ...numbered("HERO_COLOR_BG", ground),
    DEPOT_ITEM_BG_png: { w: CELL, h: CELL, draw: empty },
    /** Round the chosen cell, 4 outside its edge. */
    CELL_ON_png: {
        w: 88,
        h: 88,
        slice: edges(18),
        // The yellow line covers 0 to 3 and the orange one 2.6 to 5, so no gap shows and the
        // orange reaches 1 over the cell.
        draw: () =>
            rect(1.5, 1.5, 85, 85, 15, "none", { stroke: "#fff3a0", "stroke-width": 3 }) +
            rect(3.8, 3.8, 80.4, 80.4, 13, "none", { stroke: "#ff8a00", "stroke-width": 2.4 }),
    },
    GRID_BOX_UP_BG_png: {
        w: 100,
        h: 100,
        draw: () =>
            rect(0, 2, 100, 98, 12, "#000", { opacity: 0.3 }) +
            rect(0, 0, 100, 98, 12, INK) +
            rect(2, 2, 96, 94, 10.5, gradient(BRONZE)) +
            rect(6, 6, 88, 86, 8, gradient(["#e8684a", "#a02414"]), { stroke: INK, "stroke-width": 1.4 }) +
            path("M50 14l34 35l-34 35l-34 -35z", "none", { stroke: "#ffd45a", "stroke-width": 2.4, opacity: 0.8 }) +
            circle(50, 49, 15, gradient(BRONZE), { stroke: INK, "stroke-width": 2 }) +
            rect(43, 42, 14, 14, 2, "#7a1a12", { stroke: "#ffe890", "stroke-width": 1.6 }) +
            rect(9, 8, 82, 30, 8, "#fff", { opacity: 0.14 }),
    },
    GRID_BOX_DOWN_BG_png: {
        w: 100,
        h: 100,
        // Without a shadow, but its outline of 100 by 98 lies where the raised box has it, so
        // nothing jumps when they are swapped.
        draw: () =>
            rect(0, 0, 100, 98, 12, INK) +
            rect(2, 2, 96, 94, 10.5, gradient(["#b98a52", "#e8c88c"])) +
            rect(6, 6, 88, 86, 8, gradient(["#c9a06a", "#ecd2a0"]), { stroke: "#6a3d18", "stroke-width": 1.4 }),
    },
};
