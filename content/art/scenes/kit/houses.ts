/*
 * Draws buildings seen from the front as strings of SVG, each standing on 0 0 at the middle of its
 * foot with its height in negative y. Nearly all measures are fractions of the width, so one
 * number sizes a whole building, though outlines and small fittings keep fixed sizes. house()
 * stacks floor() and roof() pieces upward, the pagoda and the hut set the same roof on simpler
 * walls, and the granary brings its own. Later strings cover earlier ones, so the order in which
 * pieces are joined is part of the drawing.
 */
import { BRONZE } from "../../palette";
import { circle, ellipse, gradient, group, line, path, rect, type Stops } from "../../svg";
import { CONTOUR, d, down, edged, glow, put, round, shadow, times } from "./pen";

/**
 * The satisfies clause checks each entry but keeps the exact names, from which RoofColour is made.
 * The name straw also changes the shape in roof(), which then leaves out tile ends and horns.
 */
export const ROOFS = {
    blue: ["#2b5c8a", "#56a0d0@.5", "#2f6a99"],
    red: ["#8a2a1c", "#de6042@.5", "#a33824"],
    green: ["#1f6b4c", "#54bb84@.5", "#24785a"],
    gold: ["#b46a10", "#ffcc54@.5", "#cf8418"],
    grey: ["#454e5c", "#8695a6@.5", "#525d6c"],
    purple: ["#4a2f78", "#9870d0@.5", "#56388a"],
    dark: ["#2c2434", "#5e5270@.5", "#372c44"],
    straw: ["#a8742c", "#f0cc70@.5", "#b88434"],
} satisfies Record<string, Stops>;
export type RoofColour = keyof typeof ROOFS;

/**
 * Only w is required. The whole object is passed on to each storey, so wall colours, and the dark
 * windows of a ruin, apply to the upper ones too.
 */
export interface House {
    /** Width of the walls. */
    w: number;
    roof?: RoofColour;
    /**
     * From 1 to 3; a larger number still draws three.
     */
    storeys?: number;
    wall?: Stops;
    /**
     * Shows a glow in the doorway instead of two closed leaves. It touches only the ground floor,
     * as upper storeys have no door.
     */
    open?: boolean;
    snow?: boolean;
    /** Without lamps nobody is at home. */
    lamps?: boolean;
    /** Burnt or blasted: dark windows and a hole in the roof. */
    ruined?: boolean;
}

/**
 * The point x, y is where it hangs: the cord starts 3 above, the body is centred 9 below and the
 * tassel ends at 22.
 */
export const lantern = (x: number, y: number, scale = 1): string =>
    put(
        x,
        y,
        glow(0, 9, 17, "#ffc45a", 0.6) +
            line("M0 -3V3", CONTOUR, 1.6) +
            ellipse(0, 9, 7.2, 6.8, gradient(["#ffb070", "#ea3a22@.5", "#a8180e"]), edged(1.6)) +
            line("M-3 3.4Q-5 9 -3 14.6M3 3.4Q5 9 3 14.6", "#ffc04a", 1) +
            rect(-3.6, 1.4, 7.2, 2.4, 1, "#ffc84a") +
            rect(-3.6, 14.4, 7.2, 2.4, 1, "#ffc84a") +
            line("M0 17v5", "#ffb03a", 2),
        scale,
    );

/** A swept roof whose eaves lie at y 0; `reach` is half its width, `ridge` half the length of its top. */
export function roof(reach: number, ridge: number, high: number, colour: RoofColour, snow = false): string {
    const tip = reach;
    // The tips stick out 5 beyond reach and curl upward, while the eaves sag a little below y 0
    // and so overlap the wall. With reach 62, ridge 34 and high 36 the right tip is at 67, -14.2.
    const outline = d`M${-ridge} ${-high}Q${-reach * 0.62} ${-high * 0.34} ${-tip - 5} ${-high * 0.2 - 7}Q${-tip + 2} 1 ${-reach * 0.78} 3Q0 8 ${reach * 0.78} 3Q${tip - 2} 1 ${tip + 5} ${-high * 0.2 - 7}Q${reach * 0.62} ${-high * 0.34} ${ridge} ${-high}Z`;
    // One rib for about every 8 of width. A reach of 62 gives a count of 8 and so 15 ribs, from
    // -7/8 to 7/8, leaving the outer edges free. The reach must be at least 4, or count is 0 and
    // the division below has no meaning.
    const count = Math.round(reach / 8);
    // Here t runs from -1 at the left to 1 at the right. The sixth power lifts only the outermost
    // ribs to follow the curling eaves: by 0.08 at t 0.5, but by 2.2 at 7/8.
    const rib = (t: number, shift: number) =>
        d`M${t * ridge * 0.97 + shift} ${-high + 2}Q${t * reach * 0.66 + shift} ${-high * 0.36} ${t * reach * 0.95 + shift} ${2 - Math.abs(t) ** 6 * 5}`;
    const ribs = times(2 * count - 1, i => (i + 1 - count) / count);
    const straw = colour === "straw";
    const tiles = straw
        ? ""
        : ribs
              .map(t =>
                  circle(
                      Math.round(t * reach * 0.95 * 10) / 10,
                      Math.round((3.4 - Math.abs(t) ** 6 * 6) * 10) / 10,
                      2.6,
                      gradient(["#ffe9a0", "#c8862e"]),
                      edged(1.1),
                  ),
              )
              .join("");
    // A part of 0 is the ridge and 1 the eaves. The power of 1.6 follows the hollow slope: at 0.45
    // a roof 36 high has its line at -13.8, not at -19.8 as on a straight one.
    const course = (part: number) =>
        d`M${-ridge - (reach - ridge) * part * 0.86} ${-high * (1 - part) ** 1.6}Q0 ${-high * (1 - part) ** 1.6 + 6} ${ridge + (reach - ridge) * part * 0.86} ${-high * (1 - part) ** 1.6}`;
    const drift = d`M${-ridge} ${-high}Q${-reach * 0.62} ${-high * 0.34} ${-tip - 4} ${-high * 0.2 - 8}Q${-reach * 0.6} ${-high * 0.16} ${-reach * 0.45} ${-high * 0.42}Q${-reach * 0.3} ${-high * 0.18} ${-reach * 0.15} ${-high * 0.48}Q${reach * 0.05} ${-high * 0.18} ${reach * 0.2} ${-high * 0.48}Q${reach * 0.36} ${-high * 0.16} ${reach * 0.5} ${-high * 0.4}Q${reach * 0.7} ${-high * 0.1} ${tip + 4} ${-high * 0.2 - 8}Q${reach * 0.62} ${-high * 0.34} ${ridge} ${-high}Z`;
    // Drawn for the right end; a side of -1 mirrors it and moves it to the left end of the ridge.
    const horn = (side: number) =>
        group(
            path("M-2 2Q-4 -12 8 -15Q14 -15 13 -9Q8 -11 7 -6Q8 -2 12 2Z", gradient(["#ffe9a0", "#c07a22"]), edged(2)),
            d`translate(${side * ridge} ${-high}) scale(${side} 1)`,
        );
    // Each dark rib gets a light one 2 to its right, which makes it look raised. Snow lies over
    // the tiles, and the ridge beam and horns come after it so that they stay visible.
    return (
        path(outline, gradient(ROOFS[colour]), edged(3)) +
        line(ribs.map(t => rib(t, 0)).join(""), CONTOUR, straw ? 1.3 : 2, { opacity: 0.36 }) +
        line(ribs.map(t => rib(t, 2)).join(""), "#fff", 1.3, { opacity: 0.24 }) +
        line(course(0.45) + course(0.72), CONTOUR, 1.4, { opacity: 0.22 }) +
        line(d`M${-ridge * 0.9} ${-high + 5}Q${-reach * 0.56} ${-high * 0.4} ${-reach * 0.9} ${-high * 0.2 - 4}`, "#fff", 3, {
            opacity: 0.34,
        }) +
        path(
            d`M${ridge * 0.5} ${-high}L${ridge} ${-high}Q${reach * 0.62} ${-high * 0.34} ${tip + 5} ${-high * 0.2 - 7}Q${tip - 2} 1 ${reach * 0.62} 4Z`,
            "#1a1030",
            { opacity: 0.16 },
        ) +
        tiles +
        (snow ? path(drift, gradient(["#fff", "#dbe9f4"]), { stroke: "#9fb8d0", "stroke-width": 1.4 }) : "") +
        rect(-ridge - 4, -high - 6, 2 * ridge + 8, 9, 3, snow ? gradient(["#ffffff", "#c8dcec"]) : gradient(BRONZE), edged(2)) +
        (straw ? "" : horn(-1) + horn(1))
    );
}

const LIT: Stops = ["#ffb84a", "#ffeaa4"];
const DARK: Stops = ["#1c1420", "#4a3440"];

/** Walls between red columns, with lattice windows and perhaps a door in the middle. */
function floor(w: number, high: number, door: boolean, { wall = ["#ecd09a", "#fff2d0"], open, ruined }: House): string {
    // Counts the bays, not the columns, of which there is one more. It must be odd, or no bay is
    // in the middle to take the door. A width of 94 gives three bays of 29.5, one of 118 gives
    // five of 22.2.
    const columns = w > 100 ? 5 : 3;
    const wide = (w * 0.94) / columns;
    const bays = times(columns, i => {
        const x = -w * 0.47 + wide * (i + 0.5);
        if (door && i === (columns - 1) / 2) {
            // Both numbers are fractions of the bay from its middle. The leaves cover -0.36 to
            // -0.02 and 0.02 to 0.36, leaving a dark seam, with a knob on each side of it.
            const leaf = (left: number, knob: number) =>
                rect(x + wide * left, -high * 0.78, wide * 0.34, high * 0.78, 1, gradient(["#dc5034", "#8f2014"]), {
                    stroke: CONTOUR,
                    "stroke-width": 0.8,
                }) + circle(x + wide * knob, -high * 0.36, 1.7, "#ffd45a");
            return (
                rect(x - wide * 0.42, -high * 0.84, wide * 0.84, high * 0.84, 2, gradient(["#2a0e08", "#7a2a14"]), edged(1.6)) +
                (open
                    ? ellipse(x, -high * 0.3, wide * 0.4, high * 0.5, gradient(["#ffe08a/.95", "#ff9a2a/0"], "round"))
                    : leaf(-0.36, -0.09) + leaf(0.02, 0.1))
            );
        }
        // The window takes 62% of its bay and half the height, from 74% up down to 24%, which
        // leaves room for the sill.
        const [ww, wh] = [wide * 0.62, high * 0.5];
        const [wx, wy] = [x - ww / 2, -high * 0.74];
        return (
            rect(wx, wy, ww, wh, 1.5, gradient(ruined ? DARK : LIT), { stroke: "#7a2a14", "stroke-width": 2.2 }) +
            line(d`M${wx + ww / 3} ${wy}v${wh}M${wx + (ww * 2) / 3} ${wy}v${wh}M${wx} ${wy + wh / 2}h${ww}`, "#7a2a14", 1.3) +
            rect(wx - 1, wy + wh + 1, ww + 2, 2.4, 1, "#8a4a22")
        );
    });
    const columnsDrawn = times(columns + 1, i =>
        rect(-w * 0.47 + wide * i - 3, -high, 6, high, 1, round("#ff8a66", "#c8381f", "#74150d"), edged(1.5)),
    );
    // Columns hide the joints between bays, and the beam hides the column tops. The two shades
    // come last so that they darken walls, windows and columns alike, under the eaves and towards
    // the right.
    return (
        rect(-w * 0.47, -high, w * 0.94, high, 1, gradient(wall), edged(2.4)) +
        bays.join("") +
        columnsDrawn.join("") +
        rect(-w * 0.5, -high - 1, w, 6, 1, gradient(["#48b0a8", "#1c6a72"]), edged(1.6)) +
        rect(-w * 0.47, -high + 5, w * 0.94, high * 0.28, 0, gradient(["#1a0804/.58", "#1a0804/0"])) +
        rect(w * 0.2, -high + 5, w * 0.27, high - 5, 0, gradient(["#1a0830/0", "#1a0830/.2"], "right"))
    );
}

/**
 * The top edge is at -9, level with the raised floor in house().
 */
export const steps = (w: number): string =>
    path(d`M${-w / 2} -9L${-w / 2 - 6} 6H${w / 2 + 6}L${w / 2} -9Z`, gradient(["#fff6e4", "#b9ad98"]), edged(2)) +
    line(d`M${-w / 2 - 2} -4H${w / 2 + 2}M${-w / 2 - 4} 1H${w / 2 + 4}`, "#8a7e6a", 1.4);

/** A hall of one to three storeys, seen from the front. */
export function house(look: House): string {
    // The default for lamps reads ruined, so ruined has to stand before it in this list. Passing
    // lamps outright overrules that default.
    const { w, roof: colour = "blue", storeys = 1, snow, ruined, lamps = !ruined } = look;
    const high = w * 0.3;
    let out =
        shadow(w * 0.72, w * 0.12) +
        rect(-w * 0.54, -9, w * 1.08, 12, 3, gradient(["#f3ebd8", "#a99d88"]), edged(2.4)) +
        line(d`M${-w * 0.5} -2.5H${w * 0.5}`, "#8a7e6a", 1.4, { "stroke-dasharray": "14 3" }) +
        steps(30) +
        put(0, -9, floor(w, high, true, look)) +
        put(0, -9 - high, roof(w * 0.62, w * 0.34, w * 0.36, colour, snow));
    // Holds the y of the highest ridge so far. For w 100 the walls are 30 and the roof 36 high, so
    // it starts at -75.
    let top = -9 - high - w * 0.36;
    for (const [storey, part] of [0.62, 0.4].slice(0, storeys - 1).entries()) {
        const wide = w * part;
        const tall = high * (storey ? 0.55 : 0.7);
        const cover = w * 0.36 * (storey ? 0.66 : 0.78);
        // Sinks the storey into the roof below so that no gap shows between them. For w 100 the
        // second storey stands at -62.76, 12.24 under the ridge, and its own ridge comes to
        // -111.84, from which the third one starts.
        const foot = top + w * 0.36 * (storey ? 0.26 : 0.34);
        out += put(0, foot, floor(wide, tall, false, look)) + put(0, foot - tall, roof(wide * 0.67, wide * 0.34, cover, colour, snow));
        top = foot - tall - cover;
    }
    // The hole and the broken beam are placed from the ground storey's measures, so they sit in
    // the lowest roof however many storeys there are.
    if (ruined)
        out +=
            path(
                d`M${w * 0.1} ${-9 - high - w * 0.3}l${w * 0.12} ${w * 0.05}l${w * 0.02} ${w * 0.12}l${-w * 0.1} ${w * 0.05}l${-w * 0.12} ${-w * 0.08}Z`,
                "#1c1018",
                edged(2),
            ) + line(d`M${w * 0.05} ${-9 - high - w * 0.1}l${w * 0.2} ${-w * 0.16}`, "#5a3a28", 3);
    return out + (lamps ? lantern(-w * 0.5, -9 - high + 5) + lantern(w * 0.5, -9 - high + 5) : "");
}

/** A farmer's hut under straw. */
export const hut = (w: number, stilts = 0): string =>
    shadow(w * 0.7, w * 0.13) +
    (stilts
        ? line(d`M${-w * 0.42} 2V${-stilts}M${-w * 0.14} 4V${-stilts}M${w * 0.14} 4V${-stilts}M${w * 0.42} 2V${-stilts}`, CONTOUR, 8) +
          line(d`M${-w * 0.42} 2V${-stilts}M${-w * 0.14} 4V${-stilts}M${w * 0.14} 4V${-stilts}M${w * 0.42} 2V${-stilts}`, "#a4703c", 4) +
          line(
              d`M${w * 0.08} 4L${w * 0.02} ${-stilts}M${w * 0.24} 4L${w * 0.18} ${-stilts}M${w * 0.07} ${-stilts * 0.3}h${w * 0.16}M${w * 0.05} ${-stilts * 0.65}h${w * 0.16}`,
              "#6d3818",
              2.6,
          )
        : "") +
    put(
        0,
        -stilts,
        rect(-w * 0.46, -w * 0.34, w * 0.92, w * 0.35, 2, gradient(["#c8965a", "#e8c084"]), edged(2.4)) +
            line(times(7, i => d`M${-w * 0.4 + i * w * 0.133} ${-w * 0.33}v${w * 0.33}`).join(""), "#8a5a2c", 1.6, { opacity: 0.6 }) +
            path(d`M${-w * 0.13} 1V${-w * 0.2}Q0 ${-w * 0.3} ${w * 0.13} ${-w * 0.2}V1Z`, gradient(["#2a0e08", "#7a3a18"]), edged(1.8)) +
            rect(w * 0.22, -w * 0.22, w * 0.14, w * 0.1, 1.5, gradient(LIT), edged(1.6)) +
            put(0, -w * 0.32, roof(w * 0.6, w * 0.2, w * 0.42, "straw")),
    );

/** A round store for grain. */
export const granary = (w: number, colour: RoofColour = "straw"): string =>
    shadow(w * 0.62, w * 0.13) +
    path(
        d`M${-w * 0.4} ${-w * 0.5}Q${-w * 0.5} ${-w * 0.2} ${-w * 0.42} 0Q0 ${w * 0.09} ${w * 0.42} 0Q${w * 0.5} ${-w * 0.2} ${w * 0.4} ${-w * 0.5}Z`,
        round("#ffe2a4", "#dca860", "#95612c"),
        edged(2.6),
    ) +
    line(
        d`M${-w * 0.46} ${-w * 0.32}Q0 ${-w * 0.2} ${w * 0.46} ${-w * 0.32}M${-w * 0.46} ${-w * 0.14}Q0 ${-w * 0.02} ${w * 0.46} ${-w * 0.14}`,
        "#7a4820",
        3,
    ) +
    rect(-w * 0.12, -w * 0.36, w * 0.24, w * 0.26, 2, gradient(["#7a3a1c", "#a85a2c"]), edged(2)) +
    path(
        d`M${-w * 0.58} ${-w * 0.44}Q${-w * 0.24} ${-w * 0.62} 0 ${-w * 0.98}Q${w * 0.24} ${-w * 0.62} ${w * 0.58} ${-w * 0.44}Q0 ${-w * 0.3} ${-w * 0.58} ${-w * 0.44}Z`,
        gradient(ROOFS[colour]),
        edged(2.8),
    ) +
    line(
        [-0.4, -0.2, 0, 0.2, 0.4]
            .map(t => d`M${t * 4} ${-w * 0.92}Q${w * t * 0.5} ${-w * 0.6} ${w * t} ${-w * 0.39 + Math.abs(t) * -4}`)
            .join(""),
        CONTOUR,
        1.6,
        { opacity: 0.35 },
    ) +
    line(d`M${-w * 0.04} ${-w * 0.84}Q${-w * 0.2} ${-w * 0.62} ${-w * 0.44} ${-w * 0.48}`, "#fff", 3, { opacity: 0.4 }) +
    circle(0, -w * 0.99, 4.5, gradient(BRONZE), edged(1.8));

/** A pagoda far away or near. */
export const pagoda = (w: number, storeys: number, colour: RoofColour = "red"): string => {
    // Here y is the foot of the next storey, beginning at -8 on top of the base.
    let [out, y] = [shadow(w * 0.7, w * 0.14) + rect(-w * 0.55, -8, w * 1.1, 10, 2, gradient(["#f3ebd8", "#a99d88"]), edged(2.2)), -8];
    for (let i = 0; i < storeys; i++) {
        // Storeys narrow evenly but stay wider than half of w: with w 62 and three of them they
        // are 62, 51.7 and 41.3 wide.
        const wide = w * (1 - (i * 0.5) / storeys);
        const high = wide * 0.34;
        out +=
            rect(-wide * 0.38, y - high, wide * 0.76, high + 2, 1, down("#ffeecb", "#dcb47c"), edged(2)) +
            rect(
                -wide * 0.1,
                y - high * 0.72,
                wide * 0.2,
                high * 0.72,
                wide * 0.1,
                gradient(i ? LIT : ["#3a120a", "#8a3418"]),
                edged(1.5),
            ) +
            rect(-wide * 0.38, y - high, wide * 0.76, high * 0.34, 0, gradient(["#1a0804/.5", "#1a0804/0"])) +
            put(0, y - high + 2, roof(wide * 0.56, wide * 0.34, wide * 0.22, colour));
        // Climbs by less than the roof's height of 0.22, so the next storey starts below this
        // ridge and its wall, drawn 2 longer, covers the join. The first step for w 62 is 31.6.
        y -= high + wide * 0.17;
    }
    return (
        out +
        line(d`M0 ${y - 2}v-16`, CONTOUR, 5) +
        line(d`M0 ${y - 2}v-16`, "#ffcf5a", 2.4) +
        circle(0, y - 17, 4, gradient(BRONZE), edged(1.6))
    );
};

/** The board with the name of a house. */
export const plate = (letters: string, w: number): string => {
    // The letters come as path data already centred on 0, since nothing here moves them. They are
    // painted twice, first with a thick dark stroke and then in plain light fill, which gives them
    // an outline.
    return (
        rect(-w / 2, -11, w, 23, 6, CONTOUR) +
        rect(-w / 2 + 1.7, -9.3, w - 3.4, 19.6, 4.8, gradient(BRONZE)) +
        rect(-w / 2 + 3.6, -7.4, w - 7.2, 15.8, 3.4, gradient(["#a83422", "#6a1610"])) +
        rect(-w / 2 + 5, -6.6, w - 10, 3, 1.5, "#fff", { opacity: 0.2 }) +
        path(letters, CONTOUR, { stroke: CONTOUR, "stroke-width": 2.6, "stroke-linejoin": "round" }) +
        path(letters, "#fff3cc")
    );
};
