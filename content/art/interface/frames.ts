/*
 * Draws the parts that windows are put together from: frames, boards, panels, bubbles, dividers
 * and lights. FRAMES ties a key to a size and a draw function and, where a part may grow, to a
 * slice whose borders keep their size while the middle stretches; corners and ornaments therefore
 * belong inside the borders. Layers are painted from back to front, mostly as smaller shapes over
 * larger ones, so that a rim is what the next shape leaves uncovered. A scale other than 2, or
 * alone, makes outlined() choose a webp file that is not shared.
 */
import { beams } from "../beams";
import { BRONZE, DARK, INK, JADE, LACQUER, PAPER, SILK, WOOD } from "../palette";
import { blur, circle, define, ellipse, gradient, group, path, rect, type Stops } from "../svg";
import { edges, type Pictures } from "./picture";

/** A bronze corner for the upper left, 32 wide. */
const corner = (): string =>
    path(
        "M0 12Q0 0 12 0H30Q33 0 32 4Q30 9 24 8Q19 7 19 11Q19 14 15 15Q14 19 11 19Q7 19 8 24Q9 30 4 32Q0 33 0 30Z",
        gradient(BRONZE, "fall"),
        { stroke: INK, "stroke-width": 1.6 },
    ) +
    path("M4 22V12Q4 4 12 4H22", "none", { stroke: "#fff6c8", "stroke-width": 1.6, "stroke-linecap": "round", opacity: 0.85 }) +
    circle(12, 12, 3.4, gradient(["#ff8a6a", "#b81e14"]), { stroke: INK, "stroke-width": 1 });

/**
 * Draws one corner four times. The group moves the origin to a corner of the box, and a scale of
 * -1 mirrors the shape so that it always points inwards: at the lower right both axes are turned.
 */
const corners = (x: number, y: number, w: number, h: number, size: number): string =>
    [
        [x, y, 1, 1],
        [x + w, y, -1, 1],
        [x, y + h, 1, -1],
        [x + w, y + h, -1, -1],
    ]
        .map(([left, top, right, down]) => group(corner(), `translate(${left} ${top}) scale(${right * size} ${down * size})`))
        .join("");

/** Shadow, ink, bronze, lacquer, a bronze line, and the ground inside. */
function frame(x: number, y: number, w: number, h: number, lacquer: Stops, ground: Stops): string {
    // The numbers are distances from the outline: bronze from 1.8, lacquer from 5.2 to 12, the
    // thin bronze line from 13, the ground from 14.6. Corners come last, to lie over the rims.
    // They start 3 outside and are about 30 long, so in the picture of 112 they end near 35,
    // within the slice of 46.
    return (
        rect(x + 2, y + 7, w - 4, h, 14, "#000", { opacity: 0.5, filter: blur(2.4) }) +
        rect(x, y, w, h, 13, INK) +
        rect(x + 1.8, y + 1.8, w - 3.6, h - 3.6, 11.5, gradient(BRONZE)) +
        rect(x + 4.4, y + 4.4, w - 8.8, h - 8.8, 9, INK) +
        rect(x + 5.2, y + 5.2, w - 10.4, h - 10.4, 8.4, gradient(lacquer)) +
        rect(x + 6.4, y + 6, w - 12.8, 3, 2, "#ffffff", { opacity: 0.28 }) +
        rect(x + 12, y + 12, w - 24, h - 24, 6, INK) +
        rect(x + 13, y + 13, w - 26, h - 26, 5.4, gradient(["#8a4d17", "#f7cf6a"])) +
        rect(x + 14.6, y + 14.6, w - 29.2, h - 29.2, 4.4, gradient(ground)) +
        rect(x + 15.6, y + 15.6, w - 31.2, h - 31.2, 4, "none", { stroke: "#7a3d12", "stroke-width": 2, opacity: 0.28 }) +
        corners(x - 3, y - 3, w + 6, h + 6, 0.95)
    );
}

/** The frame is 8 inside the picture's sides and 5 below its top, to leave room for the shadow. */
const framed = (lacquer: Stops, ground: Stops) => ({ w: 112, h: 112, slice: edges(46), draw: () => frame(8, 5, 96, 96, lacquer, ground) });

/**
 * Returns the fill for watermark(). The tile has a fixed size of 72 by 48 in picture units, so a
 * larger window shows more clouds, not larger ones. The second cloud is the first moved by half a
 * tile. It runs past the right edge to 76, where the tile cuts it off; the last path draws the
 * same piece 72 further left, so that it goes on in the next tile.
 */
const clouds = (): string =>
    define(
        id => `<pattern id="${id}" width="72" height="48" patternUnits="userSpaceOnUse"><g fill="none" stroke="#a8641e" stroke-width="1.8" stroke-linecap="round">
<path d="M8 20H34Q40 20 40 15T33 10Q31 4 25 6Q20 2 16 7Q9 7 10 13M22 15Q22 11 26 11T29 15"/>
<path d="M44 44H70Q76 44 76 39T69 34Q67 28 61 30Q56 26 52 31Q45 31 46 37M58 39Q58 35 62 35T65 39"/><path d="M-28 44H-2Q4 44 4 39T-3 34"/></g></pattern>`,
    );

/** The faint clouds on a window's paper. They must not be stretched, so each window size has a picture of its own. */
const watermark = (w: number, h: number) => ({ w, h, scale: 1, alone: true, draw: () => rect(0, 0, w, h, 4, clouds(), { opacity: 0.12 }) });

/** A board that hangs over a window's upper edge, with a ribbon at each side. */
function board(): string {
    // Room for the ribbon on the left; 30 more on the right makes 30 + 130 + 30 = 190, the width
    // in TITLE_BOARD_png.
    const x = 30;
    const w = 130;
    // The shape is drawn to the left of the origin. A side of 1 puts it at x 36, and -1 mirrors it
    // at 154. Its inner 6 lie under the board, which hides the joint.
    const ribbon = (side: number): string =>
        group(
            path("M0 6L-26 9Q-20 20 -27 33L0 35Z", gradient(["#8f2418", "#4f0f0c"]), { stroke: INK, "stroke-width": 2 }) +
                path("M-3 9L-20 12M-3 32L-21 30", "none", { stroke: "#e8b04a", "stroke-width": 1.6 }),
            `translate(${side > 0 ? x + 6 : x + w - 6} 2) scale(${side} 1)`,
        );
    // The outline of the board with corners that curve inwards. inset moves all four sides towards
    // the middle, and deep is how far down the side a corner reaches.
    const plate = (inset: number, deep: number): string => {
        // For an inset of 0 the sides are 30, 160, 2 and 42; for 4 they are 34, 156, 6 and 38,
        // which leaves a bronze rim of 4.
        const [left, right, top, bottom] = [x + inset, x + w - inset, 2 + inset, 42 - inset];
        // The control points lie 9 inside both edges, which bends the curves inwards. The upper
        // right one runs from (150, 2) by (151, 11) to (160, 12) when inset is 0 and deep 10.
        return `M${left + 10} ${top}H${right - 10}Q${right - 9} ${top + 9} ${right} ${top + deep}V${bottom - deep}Q${right - 9} ${bottom - 9} ${right - 10} ${bottom}H${left + 10}Q${left + 9} ${bottom - 9} ${left} ${bottom - deep}V${top + deep}Q${left + 9} ${top + 9} ${left + 10} ${top}Z`;
    };
    // The ribbons must come before the board that covers their ends. The two diamonds span 48 to
    // 60 and 130 to 142, outside the part from 72 to 118 that stretches, so they keep their shape.
    return (
        rect(x + 8, 12, w - 16, 36, 10, "#000", { opacity: 0.4, filter: blur(2) }) +
        ribbon(1) +
        ribbon(-1) +
        path(plate(0, 10), gradient(BRONZE), { stroke: INK, "stroke-width": 2 }) +
        path(plate(4, 9), gradient(["#d2452c", "#8f2418@.5", "#6a1410"]), { stroke: "#4a0f0b", "stroke-width": 1.2 }) +
        rect(x + 18, 7.5, w - 36, 9, 4, "#fff", { opacity: 0.16 }) +
        [x + 24, x + w - 24].map(at => path(`M${at + 6} 22l-6 -5l-6 5l6 5z`, gradient(BRONZE), { stroke: INK, "stroke-width": 1 })).join("")
    );
}

/**
 * The pale line over the lower rim looks like light caught by an edge, which makes the field seem
 * to lie deeper than its surroundings.
 */
const inset = (ground: Stops): string =>
    rect(0, 0, 32, 32, 7, "#9a6a34") +
    rect(1, 1, 30, 30, 6, gradient(ground)) +
    rect(2, 2, 28, 28, 5, "none", { stroke: "#7a4a1c", "stroke-width": 1.6, opacity: 0.25 }) +
    rect(3, 30.6, 26, 1.2, 0.7, "#fff8e0", { opacity: 0.8 });

/**
 * The card is 42 high and its shadow 2 lower, which fills the 44 of the picture. A chosen card
 * differs in edge and ground alone, so it can replace a plain one in place.
 */
const card = (edge: string, ground: Stops): string =>
    rect(0, 2, 40, 42, 8, "#7a4518", { opacity: 0.35 }) +
    rect(0, 0, 40, 42, 8, edge) +
    rect(1.6, 1.6, 36.8, 38.8, 6.6, gradient(ground)) +
    rect(3, 3, 34, 13, 5, "#fff", { opacity: 0.4 });

/**
 * The radius has to stay below the slice of 14 in GLASS_png, or the round corners would be
 * stretched.
 */
const dark = (opacity: number, radius: number): string => rect(0, 0, 32, 32, radius, "#240e08", { opacity });

/** Parts of windows. */
export const FRAMES: Pictures = {
    FRAME_RED_png: framed(LACQUER, PAPER),
    FRAME_WOOD_png: framed(WOOD, PAPER),
    FRAME_SILK_png: framed(SILK, ["#eef8fb", "#cfe4ea"]),
    FRAME_JADE_png: framed(JADE, ["#f4fff2", "#d4ecd0"]),
    FRAME_DARK_png: framed(DARK, ["#4a2618", "#2c140c"]),
    CLOUDS_XL_png: watermark(904, 484),
    CLOUDS_L_png: watermark(848, 444),
    CLOUDS_M_png: watermark(628, 388),
    CLOUDS_S_png: watermark(398, 228),
    TITLE_BOARD_png: { w: 190, h: 52, slice: [72, 20, 72, 20], draw: board },
    /** Ribbon of a reward window, over which a word picture lies. */
    RIBBON_png: {
        w: 500,
        h: 110,
        draw: () => {
            // The curve passes half-way to its control point: the upper edge rises from 30 at the
            // ends to 12 in the middle, the lower one from 78 to 61.
            const band = "M56 30Q250 -6 444 30L444 78Q250 44 56 78Z";
            // Drawn for the left end; the right one is its mirror image at 438, which is 500 - 62.
            const tail = path("M0 0L-44 12L-30 34L-46 58L4 46Z", gradient(["#b8241a", "#6a0f0c"]), {
                stroke: INK,
                "stroke-width": 2.6,
                "stroke-linejoin": "round",
            });
            // Tails first: they reach 4 beyond their origin to x 66, and the band, which begins at
            // 56, covers that end.
            return (
                group(tail, "translate(62 38)") +
                group(tail, "translate(438 38) scale(-1 1)") +
                path(band, gradient(["#ff8a5a", "#d8301c@.45", "#98160e"]), { stroke: INK, "stroke-width": 2.6 }) +
                path("M60 36Q250 1 440 36M60 71Q250 37 440 71", "none", { stroke: "#ffd45a", "stroke-width": 2.2 })
            );
        },
    },
    /** The sheet under a row of tabs. */
    PANEL_png: {
        w: 40,
        h: 80,
        slice: edges(10),
        draw: () => rect(0, 0, 40, 80, 8, "#b8813c") + rect(1.5, 1.5, 37, 77, 7, gradient(["#fffdf0", "#f7e2b4"])),
    },
    /** A pale background for facts. */
    FIELD_png: {
        w: 40,
        h: 60,
        slice: edges(9),
        draw: () => rect(0, 0, 40, 60, 7, "#d8ac68", { opacity: 0.5 }) + rect(1, 1, 38, 58, 6, gradient(["#fffaea", "#fbe9c0"])),
    },
    /** A sunken background for lists and cells. */
    INSET_png: { w: 32, h: 32, slice: edges(9), draw: () => inset(["#e8cb94", "#f0d9aa"]) },
    INSET_DARK_png: { w: 32, h: 32, slice: edges(9), draw: () => inset(["#8a5a30", "#a87844"]) },
    CARD_png: { w: 40, h: 44, slice: edges(10, 12), draw: () => card("#a9743a", ["#fffaea", "#f6dfb2"]) },
    CARD_ON_png: { w: 40, h: 44, slice: edges(10, 12), draw: () => card("#c4501c", ["#fff2a8", "#ffcf5a"]) },
    /** Every second line of a table. */
    STRIPE_png: { w: 16, h: 16, slice: edges(6), draw: () => rect(0, 0, 16, 16, 4, "#e8c88c", { opacity: 0.35 }) },
    /** Dark glass over a scene. */
    GLASS_png: { w: 32, h: 32, slice: edges(14), draw: () => dark(0.58, 12) },
    /** A dark plate with a golden edge, for a few words over anything. */
    NOTE_png: {
        w: 40,
        h: 40,
        slice: edges(14),
        // The plate is 38 high; the last 2 of the picture belong to the shadow.
        draw: () =>
            rect(1, 3, 38, 37, 9, "#000", { opacity: 0.35 }) +
            rect(0, 0, 40, 38, 9, INK) +
            rect(1.4, 1.4, 37.2, 35.2, 7.8, gradient(BRONZE)) +
            rect(3, 3, 34, 32, 6.4, gradient(["#52291a", "#34170e"])),
    },
    /** A dark band that fades to both sides, for messages. */
    BAND_png: {
        w: 120,
        h: 34,
        slice: [50, 4, 50, 4],
        // The colour is even between .4 and .6, which is 48 to 72 of 120. The slice stretches 50
        // to 70, so a longer band keeps its fading ends as they are.
        draw: () => rect(0, 0, 120, 34, 0, gradient(["#240e08/0", "#240e08/.85@.4", "#240e08/.85@.6", "#240e08/0"], "right")),
    },
    HEADING_png: {
        w: 120,
        h: 22,
        slice: [8, 2, 8, 2],
        // The golden bar is 4 wide and stays so within the left border of 8, while the fade lies
        // mostly in the middle and grows with the heading.
        draw: () => rect(0, 0, 120, 22, 3, gradient(["#b23a22/.95", "#b23a22/0"], "right")) + rect(0, 0, 4, 22, 2, "#ffcf5a"),
    },
    DIVIDER_png: {
        w: 160,
        h: 12,
        draw: () =>
            rect(0, 5, 160, 1.6, 0.8, gradient(["#8a4d17/0", "#b8772c/.9", "#8a4d17/0"], "right")) +
            path("M80 1l5 5l-5 5l-5 -5z", "#c8862e", { stroke: "#7a3f10", "stroke-width": 1 }),
    },
    /** A small name board, as at the houses of the town. */
    PLAQUE_png: {
        w: 40,
        h: 30,
        slice: edges(9),
        draw: () =>
            rect(0, 3, 40, 27, 6, "#000", { opacity: 0.3 }) +
            rect(0, 0, 40, 28, 6, INK) +
            rect(1.5, 1.5, 37, 25, 5, gradient(BRONZE)) +
            rect(3.5, 3.5, 33, 21, 3.4, gradient(["#a83220", "#6a1712"])),
    },
    /** Of speech; the tail covers the lower edge where it begins. */
    BUBBLE_png: {
        w: 44,
        h: 40,
        slice: edges(12),
        // The lower colour of the gradient is that of the tail, so the two join without a visible
        // edge.
        draw: () => rect(1.2, 1.2, 41.6, 37.6, 9, gradient(["#fffdf0", "#fbe7ba"]), { stroke: INK, "stroke-width": 2.2 }),
    },
    BUBBLE_TAIL_png: {
        w: 18,
        h: 15,
        // The fill begins at the top without a line, and the ink starts 2.8 lower and stays open
        // above. The fill thus hides the bubble's lower line where the tail joins it.
        draw: () =>
            path("M2 0L9 13L16 0Z", "#fbe7ba") +
            path("M1.4 2.8L9 13.4L16.6 2.8", "none", { stroke: INK, "stroke-width": 2.2, "stroke-linejoin": "round" }),
    },
    /** The plinth under a figure. */
    PLINTH_png: {
        w: 180,
        h: 44,
        // The red top lies 4 higher than the bronze and is smaller, which gives the plinth its
        // thickness.
        draw: () =>
            ellipse(90, 24, 86, 18, gradient(BRONZE), { stroke: INK, "stroke-width": 2 }) +
            ellipse(90, 20, 76, 14, gradient(["#d2452c", "#7a1a12"]), { stroke: INK, "stroke-width": 1.5 }),
    },
    /** Light that turns behind a prize; a soft glow that does not. */
    RAYS_png: {
        w: 440,
        h: 440,
        scale: 1,
        // The 18 beams are 20 degrees apart and are made around the origin, so the group has to
        // move them to the centre. The even spacing keeps the rays alike on all sides as they
        // turn.
        draw: () =>
            circle(220, 220, 200, gradient(["#ffe69a/.7", "#ffb83a/0"], "round")) +
            group(
                beams(
                    Array.from({ length: 18 }, (_, i) => (i * Math.PI) / 9),
                    218,
                    0.08,
                    gradient(["#ffe08a/.85", "#ffd76a/.35@.6", "#ffd76a/0"], "round"),
                    6,
                ),
                "translate(220 220)",
            ),
    },
    GLOW_png: {
        w: 120,
        h: 120,
        scale: 1,
        // The glow has faded to nothing where the circle meets the picture's edge, so no cut
        // shows. Its scale of 1 keeps it out of the shared pictures in spite of its small size.
        draw: () => circle(60, 60, 60, gradient(["#ffe69a/.9", "#ffc23a/.45@.5", "#ffb83a/0"], "round")),
    },
    /** The dimmed stage behind a window; even at full strength a hint of it stays. */
    UI_LOCK_BG_jpg: { w: 80, h: 80, slice: edges(10), draw: () => rect(0, 0, 80, 80, 0, "#120806", { opacity: 0.86 }) },
};
