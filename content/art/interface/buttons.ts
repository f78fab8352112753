/*
 * Draws the controls a player presses as SVG text and lists them in BUTTONS by key. An entry holds
 * a size, in some cases a slice of borders that keep their size, and a draw function that runs
 * when drawn() renders the picture; outlined() reads the size and slice without drawing. Shapes
 * are joined from back to front, so the order of the strings is the order of the layers. Two
 * states of one control share size and slice and can be swapped in place. Suffixes matter: jobs()
 * replaces _DOWN_ with _ or _UP_ to find a pressed key's raised partner.
 */
import { BRONZE, INK } from "../palette";
import { sign } from "../signs";
import { circle, ellipse, gradient, line, path, rect, type Stops } from "../svg";
import { edges, type Picture, type Pictures } from "./picture";

/**
 * What sets one dye of the long buttons from another; button() takes ink, white and the brown of
 * the pressed state from fixed values.
 */
interface Dye {
    /**
     * From top to bottom. The middle stops stand at .48 and .52, so the colour jumps within 4% of
     * the body's height: about 1.6 of the 39.6 that a raised button of 50 has. Further apart they
     * would give a soft blend.
     */
    body: Stops;
    /**
     * Lies under the body and shows where the body ends short of it: 3.8 high at the foot of a
     * raised button, 2.3 at that of a pressed one.
     */
    lip: string;
}

/** One gold button a group; red fights or spends, jade grows, wood is for all else. */
const DYES: Record<string, Dye> = {
    GOLD: { body: ["#fff08a", "#ffc62e@.48", "#f59a14@.52", "#ffb62c"], lip: "#a8500a" },
    RED: { body: ["#ff9a70", "#ee4a2c@.48", "#cf2a18@.52", "#e8452a"], lip: "#7d110c" },
    JADE: { body: ["#c9f58a", "#6fc52e@.48", "#4ba31c@.52", "#66bd2c"], lip: "#2a6410" },
    WOOD: { body: ["#ffeec2", "#eccb8a@.48", "#dcb06a@.52", "#e8c484"], lip: "#8f5a26" },
};

/** Heights of a button with its shadow. */
const HEIGHTS = { "": 50, M: 42, S: 32 };

/** Layers of a button: outline, dark lower edge, body with a hard break in its middle, gloss. Pressed it is 3 lower and darker. */
function button(w: number, full: number, { body, lip }: Dye, pressed: boolean): string {
    // full counts the 4 that the shadow needs below. For 50, h is 46: the shadow runs from 4 to 50
    // and the outline ends at 47, pressed or not. Pressing thus lowers the top by 3 while the foot
    // stays.
    const h = full - 4;
    const radius = Math.min(10, h * 0.3);
    const y = pressed ? 3 : 0;
    return (
        (pressed ? "" : rect(1, 4, w - 2, h, radius, "#000", { opacity: 0.3 })) +
        rect(0, y, w, h - y + 1, radius, INK) +
        rect(1.8, 1.8 + y, w - 3.6, h - 2.6 - y, radius - 1.5, lip) +
        rect(1.8, 1.8 + y, w - 3.6, h - (pressed ? 7.9 : 6.4), radius - 1.5, gradient(body)) +
        rect(4, 3.6 + y, w - 8, (h - 8) * 0.42, radius * 0.6, "#fff", { opacity: pressed ? 0.08 : 0.34 }) +
        rect(2.8, 2.8 + y, w - 5.6, h - 8.4, radius - 2.4, "none", { stroke: "#fff", "stroke-width": 1, opacity: 0.35 }) +
        (pressed ? rect(1.8, 1.8 + y, w - 3.6, h - 6.4, radius - 1.5, "#5a1e00", { opacity: 0.22 }) : "")
    );
}

/**
 * Four dyes, three heights and two states give 24 pictures. The empty size adds no suffix:
 * BTN_GOLD_png, but BTN_GOLD_M_DOWN_png, which FIRST in jobs.ts also names. The slice keeps half
 * the height less 1 above and below, so 24 and 24 of 50 leave a strip of 2 to stretch.
 */
const buttons: Pictures = Object.fromEntries(
    Object.entries(DYES).flatMap(([dye, colours]) =>
        Object.entries(HEIGHTS).flatMap(([size, h]) =>
            [false, true].map((pressed): [string, Picture] => [
                `BTN_${dye}${size && `_${size}`}${pressed ? "_DOWN" : ""}_png`,
                { w: 44, h, slice: edges(14, Math.floor(h / 2) - 1), draw: () => button(44, h, colours, pressed) },
            ]),
        ),
    ),
);

/** Paper-coloured and touching its panel when chosen, else a wooden tab that lies lower. */
const tab = (chosen: boolean): string =>
    chosen
        ? path("M1 36V10Q1 1 10 1H50Q59 1 59 10V36Z", gradient(BRONZE), { stroke: INK, "stroke-width": 1.8 }) +
          path("M4 37V11Q4 4 11 4H49Q56 4 56 11V37Z", gradient(["#ffe27a", "#ffcf5a@.4", "#fff0c4"])) +
          rect(7, 5.5, 46, 6, 3, "#fff", { opacity: 0.5 })
        : path("M3 36V14Q3 6 11 6H49Q57 6 57 14V36Z", gradient(["#a9683a", "#6b3718"]), { stroke: INK, "stroke-width": 1.8 }) +
          rect(7, 8.5, 46, 5, 2.5, "#fff", { opacity: 0.16 });

/**
 * Both tab states spread this into their entries. Borders of 15 above and below leave 6 of the 36
 * to stretch; a height of 30 would leave nothing.
 */
const tabs = (height = 36): Pick<Picture, "w" | "h" | "slice"> => ({ w: 60, h: height, slice: [14, 15, 14, 15] });

/** A tab that stands by itself: in a column or along the lower edge. */
const plate = (w: number, h: number, chosen: boolean): string =>
    rect(0, 2, w, h - 2, 8, "#000", { opacity: 0.25 }) +
    rect(0, 0, w, h - 2, 8, INK) +
    rect(1.8, 1.8, w - 3.6, h - 5.6, 6.6, gradient(chosen ? BRONZE : ["#c98a50", "#7a4420"])) +
    rect(4, 4, w - 8, h - 10, 5, gradient(chosen ? ["#ff9a70", "#d8371f@.5", "#b0230f"] : ["#9a5a30", "#6b3718"])) +
    rect(6, 5.5, w - 12, (h - 10) * 0.38, 4, "#fff", { opacity: chosen ? 0.3 : 0.13 });

/**
 * Here DOWN means chosen, with a bronze rim and a red face, and nothing shifts. The borders of 12
 * hold the corner radius of 8.
 */
const plates = (name: string, w: number, h: number): Pictures => ({
    [`${name}_UP_png`]: { w, h, slice: edges(12), draw: () => plate(w, h, false) },
    [`${name}_DOWN_png`]: { w, h, slice: edges(12), draw: () => plate(w, h, true) },
});

/** A lantern with a face for a word. */
const lantern = (lit: boolean): string =>
    path("M30 0V8", "none", { stroke: INK, "stroke-width": 3 }) +
    rect(18, 6, 24, 8, 3, gradient(BRONZE), { stroke: INK, "stroke-width": 1.8 }) +
    path(
        "M16 14H44Q59 24 59 45T44 76H16Q1 66 1 45T16 14Z",
        gradient(lit ? ["#ffcf6a", "#ff7a2e@.45", "#d8301c"] : ["#b8452e", "#7a1e14@.5", "#561410"]),
        {
            stroke: INK,
            "stroke-width": 2,
        },
    ) +
    path("M22 15Q12 30 12 45T22 75M38 15Q48 30 48 45T38 75", "none", {
        stroke: lit ? "#fff0a8" : "#d88a4a",
        "stroke-width": 1.4,
        opacity: 0.5,
    }) +
    rect(18, 75, 24, 7, 3, gradient(BRONZE), { stroke: INK, "stroke-width": 1.8 }) +
    path("M24 83V94M30 83V97M36 83V94", "none", { stroke: lit ? "#ffc02a" : "#b8702a", "stroke-width": 2.6, "stroke-linecap": "round" });

/**
 * The keys are also the type of the second argument of round(), so a colour added here can be used
 * there at once.
 */
const FACES = {
    red: ["#e8684a", "#9a2418"],
    jade: ["#7fe0a8", "#1b7a58"],
    silk: ["#7cc8ea", "#1e5f8c"],
    gold: ["#ffe48a", "#d0811a"],
};

/** A round bronze button with an icon that is a little larger than its face. */
/** Without an icon it is the background of one that code chooses. */
export const round = (name: string | undefined, face: keyof typeof FACES, size = 56): Picture => ({
    w: size,
    h: size + 4,
    draw: () => {
        // For the default size of 56, r is 26 and the centre (28, 29); the shadow, 3 lower, ends
        // at 58 of the 60 high picture.
        const r = size / 2 - 2;
        const [x, y] = [size / 2, size / 2 + 1];
        return (
            circle(x, y + 3, r, "#000", { opacity: 0.32 }) +
            circle(x, y, r, INK) +
            circle(x, y, r - 1.6, gradient(BRONZE)) +
            circle(x, y, r - 4.4, INK) +
            circle(x, y, r - 5.2, gradient(FACES[face])) +
            ellipse(x, y - r * 0.38, r * 0.56, r * 0.3, "#fff", { opacity: 0.28 }) +
            (name ? sign(name, x - r * 0.72, y - r * 0.78, r * 1.44) : "")
        );
    },
});

/**
 * Centred on the origin, so it needs the translate to (20, 20). The m0 -9 lifts the pen from the
 * lower right end to the upper right one.
 */
const cross = "M-4.5 -4.5l9 9m0 -9l-9 9";
/**
 * The cross is drawn twice, 6 wide in ink and then 3.4 wide in cream, which leaves 1.3 of ink on
 * both sides.
 */
const close = (): string =>
    circle(20, 22, 17, "#000", { opacity: 0.35 }) +
    circle(20, 20, 17, INK) +
    circle(20, 20, 15.2, gradient(BRONZE)) +
    circle(20, 20, 12.2, INK) +
    circle(20, 20, 11.4, gradient(["#ff8660", "#d8301c@.5", "#9c1510"])) +
    ellipse(20, 14.5, 7.5, 4, "#fff", { opacity: 0.35 }) +
    line(cross, INK, 6, { transform: "translate(20 20)" }) +
    line(cross, "#fff2cf", 3.4, { transform: "translate(20 20)" });

/** A small round button with a drawn symbol: plus, minus, an arrow. */
const knob = (mark: string, face: Stops = ["#d2f58a", "#4ba31c"]): Picture => ({
    w: 36,
    h: 38,
    // Unlike the cross above, mark is given in the picture's own coordinates, around (18, 18).
    draw: () =>
        circle(18, 20, 16, "#000", { opacity: 0.3 }) +
        circle(18, 18, 16, INK) +
        circle(18, 18, 14.4, gradient(BRONZE)) +
        circle(18, 18, 12, gradient(face), { stroke: INK, "stroke-width": 1 }) +
        ellipse(18, 12.5, 8, 4.4, "#fff", { opacity: 0.35 }) +
        line(mark, INK, 6.6) +
        line(mark, "#fff", 3.8),
});

const toggle = (on: boolean): Picture => ({
    w: 64,
    h: 32,
    // The knob's centre is 16 from the left end or, at 48, 16 from the right end of the track, so
    // its radius of 14 leaves 2 free in both states.
    draw: () =>
        rect(0, 2, 64, 28, 14, INK) +
        rect(1.6, 3.6, 60.8, 24.8, 12.4, gradient(on ? ["#3f8a1a", "#7ccf3a"] : ["#5a3a2a", "#8a6248"])) +
        circle(on ? 48 : 16, 16, 14, INK) +
        circle(on ? 48 : 16, 16, 12.2, gradient(["#fffbe0", "#ffd658@.5", "#d8901e"])) +
        ellipse(on ? 48 : 16, 11, 7, 4, "#fff", { opacity: 0.6 }),
});

const box = (ticked: boolean): Picture => ({
    w: 28,
    h: 28,
    // The ticked picture includes its box. The tick ends at (24, 5), and half of its 6 wide ink
    // carries it past the box's edge at 26 into the margin.
    draw: () =>
        rect(2, 2, 24, 24, 5, INK) +
        rect(3.8, 3.8, 20.4, 20.4, 3.6, gradient(["#f7e2b4", "#fffdf0"])) +
        (ticked ? line("M7.5 14l5 6L24 5", "#1f5a0a", 6) + line("M7.5 14l5 6L24 5", "#6fd22a", 3.4) : ""),
});

/** What players press. */
export const BUTTONS: Pictures = {
    ...buttons,
    BTN_CLOSE_png: { w: 40, h: 42, draw: close },
    BTN_TAB_UP_png: { ...tabs(), draw: () => tab(false) },
    BTN_TAB_DOWN_png: { ...tabs(), draw: () => tab(true) },
    ...plates("BTN_RADIO", 60, 38),
    BTN_RADIO_DISABLE_png: { w: 60, h: 38, slice: edges(12), draw: () => `<g opacity=".5">${plate(60, 38, false)}</g>` },
    ...plates("BTN_MALL_TAB", 60, 46),
    ...plates("COMMON_MENU", 60, 60),
    BTN_LANTERN_UP_png: { w: 60, h: 98, draw: () => lantern(false) },
    BTN_LANTERN_DOWN_png: { w: 60, h: 98, draw: () => lantern(true) },
    BTN_ADD_png: knob("M11.5 18h13M18 11.5v13"),
    BTN_REDUCE_png: knob("M11.5 18h13", ["#ffb08a", "#cf2a18"]),
    BTN_PREV_png: knob("M21 11l-7 7l7 7", ["#ffe48a", "#d0811a"]),
    BTN_NEXT_png: knob("M15 11l7 7l-7 7", ["#ffe48a", "#d0811a"]),
    BTN_HELP_png: knob("M13.5 14Q14 10.5 18 10.5T22.5 14Q22.5 17 18 18.5V20.5M18 25.2v.1", ["#7cc8ea", "#1e5f8c"]),
    BTN_DICE_png: round("noto:game-die", "silk", 48),
    BTN_PAUSE_png: knob("M14 12v12M22 12v12", ["#ff9a70", "#cf2a18"]),
    BTN_OPTION_png: round("noto:gear", "silk", 48),
    BTN_NOTICE_png: round("noto:loudspeaker", "silk"),
    BTN_ACCOUNT_png: round("noto:bust-in-silhouette", "silk"),
    RADIO_SWITCH0_png: toggle(false),
    RADIO_SWITCH1_png: toggle(true),
    CHECK_BOX_png: box(false),
    CHECK_png: box(true),
};
