/*
 * Draws the parts of a phone as SVG strings, from the case with its wallpaper to status icons,
 * cards and keys. A picture gives a size and a draw function that joins its shapes in paint order,
 * so what comes later in a string covers what came before. SCREEN and CORNER tie parts together:
 * the case clips the wallpaper to them, and the app pages round their corners by the same radius.
 * PICTURES gathers everything by name, and the job list is made from its keys, so an entry added
 * there becomes a job too.
 */
import { edges, type Picture, type Pictures } from "../interface/picture";
import { letters } from "../letters";
import { BRONZE, INK } from "../palette";
import { blur, circle, ellipse, gradient, group, line, numbers, path, rect, type Stops } from "../svg";

/** Where the screen lies in the case. */
const SCREEN = { x: 50, y: 18, w: 790, h: 480 };
const CORNER = 20;

/** A beacon's smoke: there is no mobile network here. */
const beacon = (x: number, y: number): string => {
    // Each arc is about a quarter of a circle around the point 62 above y, since 0.7 is close to
    // the sine of 45 degrees: radius 40 runs from 28 left to 28 right, 28 above that point. The
    // opacities pair with the radii by index and fade outwards.
    const arcs = [22, 40, 58].map((r, i) =>
        line(`M${x - r * 0.7} ${y - 62 - r * 0.7}A${r} ${r} 0 0 1 ${x + r * 0.7} ${y - 62 - r * 0.7}`, "#fff4d8", 9, {
            opacity: [0.95, 0.5, 0.22][i],
        }),
    );
    return (
        circle(x, y - 58, 70, gradient(["#ffe08a/.8", "#ff9a3a/.25@.5", "#ff9a3a/0"], "round")) +
        arcs.join("") +
        path(`M${x - 34} ${y + 100}L${x - 20} ${y - 22}H${x + 20}L${x + 34} ${y + 100}Z`, gradient(["#5a3a5e", "#33244a"], "right")) +
        path(`M${x - 27} ${y - 22}v-16h10v7h9v-7h16v7h9v-7h10v16Z`, gradient(["#75507a", "#3e2c56"], "right")) +
        path(
            `M${x - 9} ${y - 38}Q${x - 15} ${y - 56} ${x} ${y - 72}Q${x + 15} ${y - 56} ${x + 9} ${y - 38}Z`,
            gradient(["#fff3a0", "#ff8a2a"]),
        ) +
        rect(x - 6, y + 4, 12, 20, 6, "#ffd27a")
    );
};

/** Dusk over the hills, with room for the icons in its sky. */
function wallpaper(): string {
    const { w, h } = SCREEN;
    // One sequence feeds the whole picture: the stars take four values each, then the ridges take
    // one for each peak, from back to front. Changing the number of stars or the order of calls
    // therefore reshapes the hills.
    const random = numbers(21);
    const ridge = (base: number, high: number, step: number, colours: Stops): string => {
        const points: string[] = [];
        // The flag up flips between 0 and 1, so a valley on the base line alternates with a peak
        // raised by half to all of high. Running to w + step puts the last point past the right
        // edge: with step 88 it is 792 for a width of 790.
        for (let x = 0, up = 0; x <= w + step; x += step, up ^= 1) points.push(`${x} ${base - (up ? high * (0.5 + random() / 2) : 0)}`);
        const [first, ...rest] = points;
        // Both control points sit halfway between two neighbours, each at the height of its own
        // end, so the curve is level at the points and joins without a kink. For i = 0 the point
        // before is first, because rest starts at the second one.
        const curve = rest.map((point, i) => {
            const [px, py] = (i ? rest[i - 1] : first).split(" ").map(Number);
            const [x, y] = point.split(" ").map(Number);
            return `C${(px + x) / 2} ${py} ${(px + x) / 2} ${y} ${x} ${y}`;
        });
        return path(`M${first}${curve.join("")}V${h}H0Z`, gradient(colours));
    };
    const stars = Array.from({ length: 34 }, () =>
        circle(random() * w, random() * 230, 0.8 + random() * 1.3, "#fff", { opacity: 0.3 + random() * 0.5 }),
    );
    // Painted from far to near, with the beacon between the second and third ridge. Its foot at
    // 396 + 100 = 496 lies below the screen's height of 480, so the clip in body cuts it off and
    // no lower end shows.
    return (
        rect(0, 0, w, h, 0, gradient(["#27366e", "#5b4d94@.38", "#c8749a@.7", "#ffbf8a"])) +
        stars.join("") +
        circle(338, 338, 28, "#fff0c8", { opacity: 0.92 }) +
        circle(338, 338, 66, gradient(["#fff0c8/.5", "#fff0c8/0"], "round")) +
        ridge(420, 92, 88, ["#a06a9e/.85", "#d88a9a/.7"]) +
        ridge(446, 62, 70, ["#6d4a86", "#8a5a90"]) +
        beacon(640, 396) +
        ridge(478, 46, 104, ["#43306a", "#2a2050"])
    );
}

/** A case of black glass in red lacquer, mended where it fell into another age, with a knot for luck. */
const body: Picture = {
    w: 900,
    h: 524,
    scale: 1.5,
    draw: () => {
        const { x, y, w, h } = SCREEN;
        // The lower right corner of the screen, (840, 498). The crack and the plaster are measured
        // from it and follow when SCREEN changes, while the case around them has fixed numbers.
        const [cx, cy] = [x + w, y + h];
        const crack = `M${cx - 4} ${cy - 66}L${cx - 26} ${cy - 44}L${cx - 22} ${cy - 30}L${cx - 52} ${cy - 3}M${cx - 26} ${cy - 44}L${cx - 50} ${cy - 38}L${cx - 70} ${cy - 44}M${cx - 22} ${cy - 30}L${cx - 5} ${cy - 16}`;
        return (
            rect(4, 9, 884, 510, 46, "#000", { opacity: 0.45, filter: blur(4) }) +
            rect(2, 2, 886, 512, 46, INK) +
            rect(4.4, 4.4, 881.2, 507.2, 43.6, gradient(["#e0563a", "#b02c1e@.4", "#7a1712"])) +
            rect(48, 6.5, 794, 3.5, 1.7, "#fff", { opacity: 0.35 }) +
            rect(10, 10, 870, 496, 38, INK) +
            rect(12, 12, 866, 492, 36, gradient(["#3a3f4c", "#171a24@.3", "#0c0e16"])) +
            `<clipPath id="screen"><rect width="${w}" height="${h}" rx="${CORNER}"/></clipPath>` +
            group(`<g clip-path="url(#screen)">${wallpaper()}</g>`, `translate(${x} ${y})`) +
            line(crack, "#fff", 1.4, { opacity: 0.55 }) +
            rect(x, y, w, h, CORNER, "none", { stroke: "#000", "stroke-width": 2, opacity: 0.6 }) +
            rect(26, 224, 8, 68, 4, "#05060a") +
            line("M30 230V286", "#5a6272", 2, { "stroke-dasharray": "0.1 6" }) +
            circle(30, 200, 7, "#05060a", { stroke: "#4a5162", "stroke-width": 2 }) +
            circle(28, 198, 2.2, "#7fb8ff") +
            group(
                rect(-25, -9, 50, 18, 9, "#f4cfa0", { stroke: INK, "stroke-width": 1.8 }) +
                    rect(-9, -9, 18, 18, 2, "#e8b47c") +
                    [-4, 0, 4].flatMap(dx => [-3, 3].map(dy => circle(dx, dy, 1, "#a8703c"))).join(""),
                `translate(${cx + 6} ${cy - 8}) rotate(-42)`,
            )
        );
    },
};

/** Hangs from the case: a knot that wishes peace. */
const charm: Picture = {
    w: 44,
    h: 128,
    // Cord, threads and loops are stroked twice on the same path, first wide and dark, then narrow
    // and bright, which leaves an even outline. The threads start 2 apart and end 3 apart, so the
    // tassel spreads.
    draw: () => {
        const knot = "M22 34L38 50L22 66L6 50Z";
        const threads = Array.from({ length: 7 }, (_, i) => `M${16 + i * 2} 86Q${15 + i * 2.2} 104 ${13 + i * 3} 122`);
        return (
            line("M22 2Q28 16 22 34", INK, 5) +
            line("M22 2Q28 16 22 34", "#ee4a2c", 2.4) +
            line(threads.join(""), "#8a1710", 3.4) +
            line(threads.join(""), "#f0583a", 1.8) +
            [
                [9, 37],
                [35, 37],
                [9, 63],
                [35, 63],
            ]
                .map(
                    ([x, y]) =>
                        circle(x, y, 5, "none", { stroke: INK, "stroke-width": 5 }) +
                        circle(x, y, 5, "none", { stroke: "#ee4a2c", "stroke-width": 2.6 }),
                )
                .join("") +
            path(knot, gradient(["#ff8a5a", "#d8301c@.5", "#98160e"]), { stroke: INK, "stroke-width": 2.4, "stroke-linejoin": "round" }) +
            path(letters("安", 22, 57, { size: 20 }), "#ffe07a") +
            rect(15, 68, 14, 18, 4, gradient(BRONZE), { stroke: INK, "stroke-width": 2 })
        );
    },
};

/** One bar of four. */
const signal: Picture = {
    w: 24,
    h: 18,
    // Top and height change by the same 3.6, so each bar ends at 17: the first is 12 + 5, the last
    // 1.2 + 15.8. Only i = 0 is falsy and gets full opacity.
    draw: () => [0, 1, 2, 3].map(i => rect(1 + i * 6, 12 - i * 3.6, 4, 5 + i * 3.6, 1.4, "#fff", { opacity: i ? 0.35 : 1 })).join(""),
};

/** Almost empty. */
const battery: Picture = {
    w: 32,
    h: 18,
    draw: () =>
        rect(1.2, 3, 25, 12, 4, "none", { stroke: "#fff", "stroke-width": 1.8 }) +
        rect(28, 6.4, 2.6, 5, 1.3, "#fff") +
        rect(3.6, 5.4, 4, 7.2, 1.6, "#ff6a4a"),
};

/**
 * The place of a character is its digit, which both digit and the PHONE_KEY names rely on, so the
 * order and the count of ten must stay.
 */
const NUMERALS = "零壹贰叁肆伍陆柒捌玖";

const round = (stops: Stops, face: string): Picture => ({
    w: 84,
    h: 84,
    draw: () =>
        circle(42, 45, 38, "#6a4a2a", { opacity: 0.28 }) +
        circle(42, 42, 38, INK) +
        circle(42, 42, 36.2, gradient(stops)) +
        ellipse(42, 25, 25, 14, "#fff", { opacity: 0.3 }) +
        face,
});

const PAPER_KEY = ["#ffffff", "#f7ead0@.6", "#e8d2a8"];

const digit = (value: number): Picture =>
    round(
        PAPER_KEY,
        path(letters(String(value), 42, 47, { font: "print", size: 32 }), "#4a2112") +
            path(letters(NUMERALS[value], 42, 67, { size: 17 }), "#b8461a"),
    );

/** The receiver of the call buttons: lying it ends a call, upright it starts one. */
const handset = (turn: number): string =>
    group(
        path("M-20 7Q-22 -11 0 -11Q22 -11 20 7Q19 11 14 10L9 9Q6 8 7 3Q7 -1 0 -1Q-7 -1 -7 3Q-6 8 -9 9L-14 10Q-19 11 -20 7Z", "#fff", {
            stroke: "#fff",
            "stroke-width": 2,
            "stroke-linejoin": "round",
        }),
        `translate(42 42) rotate(${turn})`,
    );

/** A page that an app fills; the lid lies over its upper end and takes the colour of the app. */
const sheet = (down: number, fill: string): Picture => ({
    w: 60,
    h: 60,
    slice: edges(22),
    // The radius down belongs to the lower corners only; the upper ones use CORNER. With 0 the
    // lower arcs shrink to nothing and the lid ends in a straight edge, which can meet the page
    // below it.
    draw: () =>
        path(
            `M0 60V${CORNER}A${CORNER} ${CORNER} 0 0 1 ${CORNER} 0H${60 - CORNER}A${CORNER} ${CORNER} 0 0 1 60 ${CORNER}V${60 - down}A${down} ${down} 0 0 1 ${60 - down} 60H${down}A${down} ${down} 0 0 1 0 ${60 - down}Z`,
            fill,
        ),
});

export const PICTURES: Pictures = {
    PHONE_BODY_png: body,
    PHONE_CHARM_png: charm,
    PHONE_SIGNAL_png: signal,
    PHONE_BATTERY_png: battery,
    PHONE_DARK_png: sheet(CORNER, "#05060a"),
    PHONE_PAGE_png: sheet(CORNER, gradient(["#fffdf6", "#fbf0d8"])),
    PHONE_LID_png: sheet(0, gradient(["#ffffff", "#e4e4e4"])),
    /** A flat white card, as only a phone has it. */
    PHONE_CARD_png: {
        w: 44,
        h: 44,
        slice: edges(16),
        draw: () =>
            rect(1, 3, 42, 41, 13, "#8a5a2e", { opacity: 0.25 }) +
            rect(1, 1, 42, 40, 13, "#ffffff", { stroke: "#ead8b4", "stroke-width": 1.4 }),
    },
    PHONE_CARD_ON_png: {
        w: 44,
        h: 44,
        slice: edges(16),
        // The thicker stroke goes on a smaller rectangle, so the outer edge stays nearly that of
        // the plain card: 0.5 to 43.5 across against 0.3 to 43.7. With the same size and slice,
        // the two can be swapped without a visible jump.
        draw: () =>
            rect(1, 3, 42, 41, 13, "#8a5a2e", { opacity: 0.25 }) +
            rect(2, 2, 40, 39, 12, gradient(["#fff6c8", "#ffdf80"]), { stroke: "#f08a1e", "stroke-width": 3 }),
    },
    PHONE_TICK_png: {
        w: 44,
        h: 44,
        draw: () =>
            circle(22, 22, 20, "#ffffff") +
            circle(22, 22, 17.5, gradient(["#8fe04e", "#3f9a1c"])) +
            line("M13.5 22.5L19.5 29L31 16", "#fff", 5),
    },
    PHONE_NOTE_png: {
        w: 60,
        h: 60,
        slice: edges(20),
        draw: () =>
            rect(3, 5, 55, 54, 3, "#8a5a2e", { opacity: 0.3 }) +
            rect(2, 2, 55, 54, 3, gradient(["#fff3a0", "#ffe268"])) +
            path("M57 40V56H41Q52 52 57 40Z", "#e8bc3a"),
    },
    ...Object.fromEntries([...NUMERALS].map((_, value) => [`PHONE_KEY${value}_png`, digit(value)])),
    PHONE_KEY_DEL_png: round(
        PAPER_KEY,
        path("M24 42L35 30H58Q61 30 61 33V51Q61 54 58 54H35Z", "#8a5a2e") + line("M42 37L52 47M52 37L42 47", "#fff", 3.6),
    ),
    PHONE_KEY_DIAL_png: round(["#a8ee6a", "#4fb422@.5", "#2f8a14"], handset(-135)),
    PHONE_KEY_OFF_png: round(["#ff9a7a", "#e8402a@.5", "#b01e14"], handset(0)),
};
