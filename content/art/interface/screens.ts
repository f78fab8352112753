/*
 * Draws the large backgrounds as SVG markup from two adjustable scenes: an indoor hall with
 * windows, shelves and lanterns, and an open landscape with peaks, trees and grass. Both builders
 * return the size at once and leave the markup to `draw`, so loading the table of pictures draws
 * nothing. Inside `draw` the pieces are joined into one string, and the order of joining is the
 * order of painting: many pieces overlap and rely on a later one to cover their ends. The halls
 * share one fixed geometry and differ in colours and shelf goods, while the landscapes are laid
 * out from width, height and horizon.
 */
import { BRONZE, INK } from "../palette";
import { sign } from "../signs";
import { circle, ellipse, gradient, group, numbers, path, rect, type Stops } from "../svg";
import type { Picture, Pictures } from "./picture";

/**
 * What sets one hall apart from another. Positions are not part of it: they stand in `hall` and
 * its helpers.
 */
interface Hall {
    wall: Stops;
    /**
     * Colours the pillars, the shelf boards, the strip above the floor and the ceiling beam alike.
     */
    wood: Stops;
    floor: Stops;
    /** What is seen through the windows. */
    view: Stops;
    /** Icons that stand on the shelves, from left to right. */
    shelf: string[];
}

/**
 * The hall is laid out for exactly this size. Windows, pillars, shelves and lanterns stand at
 * plain numbers mirrored about x = 480, such as the pillars at 226 and 734, and do not follow a
 * change of `W`. At scale 1.5 the picture has 1440 by 810 pixels.
 */
const W = 960;
const H = 540;
/**
 * Height at which the wall meets the floor. The wooden strip, the planks and the pillar feet are
 * placed from it, but the shelves are not: the lower board ends at 345 and the strip begins at 430
 * - 46 = 384, so a much smaller value would push the strip over the board.
 */
const FLOOR = 430;

/**
 * The position and size are those of the pane; the frame lies outside it, 7 units of ink with 5 of
 * bronze on top, which leaves a dark rim of 2. Neighbours must leave that room: the window at 262
 * really begins at 255, next to a pillar shaft that ends at 246. The hills are one see-through
 * shape, so they take on the tint of whatever `view` is behind them.
 */
const lattice = (x: number, y: number, w: number, h: number, view: Stops): string => {
    // Bars at the quarters of the pane. For a pane at 262, 120 of 150 by 190 they run at x 299.5,
    // 337 and 374.5 and at y 167.5, 215 and 262.5. The diamond painted last uses the same
    // quarters, so its corners, such as (337, 167.5) and (374.5, 215), sit on crossings; the
    // shares must change in both places.
    const bars = [0.25, 0.5, 0.75].flatMap(part => [`M${x + w * part} ${y}V${y + h}`, `M${x} ${y + h * part}H${x + w}`]);
    return (
        rect(x - 7, y - 7, w + 14, h + 14, 6, INK) +
        rect(x - 5, y - 5, w + 10, h + 10, 5, gradient(BRONZE)) +
        rect(x, y, w, h, 2, gradient(view)) +
        path(
            `M${x} ${y + h * 0.72}Q${x + w * 0.2} ${y + h * 0.42} ${x + w * 0.38} ${y + h * 0.62}T${x + w * 0.72} ${y + h * 0.5}T${x + w} ${y + h * 0.66}V${y + h}H${x}Z`,
            "#24506a",
            { opacity: 0.35 },
        ) +
        path(bars.join(""), "none", { stroke: "#5a2c12", "stroke-width": 4 }) +
        path(
            `M${x + w / 2} ${y + h * 0.25}L${x + w * 0.75} ${y + h / 2}L${x + w / 2} ${y + h * 0.75}L${x + w * 0.25} ${y + h / 2}Z`,
            "none",
            {
                stroke: "#7a3d1a",
                "stroke-width": 4,
            },
        )
    );
};

/**
 * `x` is the middle. The shaft runs from 40 to 436, beyond both of its visible ends: the foot,
 * from 414 to 440, covers the lower one here, and the ceiling beam, which reaches down to 46,
 * covers the upper one later in `hall`.
 */
const pillar = (x: number, wood: Stops): string =>
    rect(x - 20, 40, 40, FLOOR - 34, 0, gradient(wood, "right"), { stroke: INK, "stroke-width": 3 }) +
    rect(x - 12, 40, 6, FLOOR - 40, 0, "#fff", { opacity: 0.16 }) +
    rect(x - 25, 62, 50, 14, 3, gradient(BRONZE), { stroke: INK, "stroke-width": 2 }) +
    rect(x - 27, FLOOR - 16, 54, 26, 5, gradient(["#d8c8ae", "#8a7a66"]), { stroke: INK, "stroke-width": 2.4 });

/**
 * `x` is the middle and `y` the lower end of the cord. The body spans y + 1 to y + 43, and the
 * caps come after it to cover its top and bottom. The cord is 30 long, so with the 66 that `hall`
 * passes it starts at 36, on the beam; a `y` above 76 would leave a gap, since the beam ends at
 * 46.
 */
const lantern = (x: number, y: number): string =>
    circle(x, y + 24, 52, gradient(["#ffd27a/.55", "#ffb04a/0"], "round")) +
    path(`M${x} ${y - 30}V${y}`, "none", { stroke: INK, "stroke-width": 2.4 }) +
    ellipse(x, y + 22, 25, 21, gradient(["#ff8a5a", "#d8301c@.55", "#98160e"]), { stroke: INK, "stroke-width": 2.4 }) +
    path(`M${x - 10} ${y + 3}Q${x - 17} ${y + 22} ${x - 10} ${y + 41}M${x + 10} ${y + 3}Q${x + 17} ${y + 22} ${x + 10} ${y + 41}`, "none", {
        stroke: "#ffcf6a",
        "stroke-width": 1.6,
        opacity: 0.8,
    }) +
    rect(x - 12, y - 3, 24, 7, 3, gradient(BRONZE), { stroke: INK, "stroke-width": 1.6 }) +
    rect(x - 12, y + 40, 24, 7, 3, gradient(BRONZE), { stroke: INK, "stroke-width": 1.6 }) +
    path(`M${x - 5} ${y + 48}v15M${x} ${y + 48}v18M${x + 5} ${y + 48}v15`, "none", {
        stroke: "#ffb02a",
        "stroke-width": 2.4,
        "stroke-linecap": "round",
    });

/** A hall in soft light, calm enough to stand behind a window. */
const hall = ({ wall, wood, floor, view, shelf }: Hall): Picture => ({
    w: W,
    h: H,
    scale: 1.5,
    draw: () => {
        // Middles of the icon places, 36 units to each side of a board's middle: the left board
        // runs from 64 to 200, so 132 gives 96 and 168.
        const places = [96, 168, 792, 864];
        // Icon 5 takes place 5 % 4 = 1, so it starts at x = 168 - 24 = 144 and y = 288, and its 48
        // units end at 336, the top of the lower board. Eight icons fill the shelves; a ninth
        // would land on the fifth, and a shorter list leaves places empty.
        const goods = shelf.map((name, i) => sign(name, places[i % 4] - 24, i < 4 ? 196 : 288, 48));
        // Floor lines that spread towards the viewer: 92 units apart at the top and 170 at the
        // bottom edge. Extended upwards they would all meet near y = 318 at x = 480, which gives
        // the depth. Both spacings must keep the factor i - 6, or the lines no longer share one
        // vanishing point.
        const planks = Array.from({ length: 13 }, (_, i) => `M${480 + (i - 6) * 92} ${FLOOR + 8}L${480 + (i - 6) * 170} ${H}`);
        // The step of 92 equals the distance between the icon rows at 196 and 288. Change one
        // without the other and goods float above their board or sink into it.
        const shelves = [0, 1].flatMap(row =>
            [64, 760].map(x => rect(x, 244 + row * 92, 136, 9, 3, gradient(wood), { stroke: INK, "stroke-width": 2.2 })),
        );
        // Painted from back to front. The floor comes before the pillars, so their feet stand over
        // the floor line, and the beam comes after them but before the lanterns, whose cords cross
        // it. The darkening goes last, over everything. Its rectangle is enlarged 1.5 times about
        // the middle (480 * 1.5 - 240 = 480), so it runs from -240 to 1200 and the darkest rim
        // falls outside the picture.
        return (
            rect(0, 0, W, FLOOR, 0, gradient(wall)) +
            lattice(262, 120, 150, 190, view) +
            lattice(548, 120, 150, 190, view) +
            shelves.join("") +
            goods.join("") +
            rect(0, FLOOR - 46, W, 46, 0, gradient(wood), { stroke: INK, "stroke-width": 3 }) +
            rect(0, FLOOR - 42, W, 8, 0, "#fff", { opacity: 0.12 }) +
            rect(0, FLOOR, W, H - FLOOR, 0, gradient(floor)) +
            path(planks.join(""), "none", { stroke: INK, "stroke-width": 2, opacity: 0.28 }) +
            path(`M0 ${FLOOR + 2}H${W}`, "none", { stroke: INK, "stroke-width": 4 }) +
            [22, 226, 734, 938].map(x => pillar(x, wood)).join("") +
            rect(0, 0, W, 46, 0, gradient(wood), { stroke: INK, "stroke-width": 3 }) +
            rect(0, 34, W, 7, 0, gradient(BRONZE), { stroke: INK, "stroke-width": 1.6 }) +
            [130, 480, 830].map(x => lantern(x, 66)).join("") +
            ellipse(480, 500, 420, 60, gradient(["#fff0c0/.4", "#fff0c0/0"], "round")) +
            group(
                rect(0, 0, W, H, 0, gradient(["#1a0a06/0", "#1a0a06/.08@.6", "#1a0a06/.62"], "round"), {
                    transform: "translate(-240 -135) scale(1.5)",
                }),
            )
        );
    },
});

/** A small landscape with a bronze edge, as the background of figures. The grass begins at `horizon`, a share of the height. */
const landscape = (w: number, h: number, horizon = 0.62): Picture => ({
    w,
    h,
    alone: true,
    draw: () => {
        // Made anew inside `draw`. The grass takes its numbers in a fixed order, x before depth,
        // so an extra call in between would move the tufts that follow.
        const random = numbers(7);
        const y = h * horizon;
        // `x` is the middle, `high` the rise above the horizon and `wide` half the width. The foot
        // lies 0.04 of the height below the horizon, because the far meadow dips by up to 0.032
        // there: at height 250 the foot is at 165 and the dip at 163, so no gap opens. `colour`
        // must be a plain colour, since an opacity is appended to it for the fade towards the
        // foot.
        const peak = (x: number, high: number, wide: number, colour: string): string => {
            const [top, foot] = [h * horizon - high, h * (horizon + 0.04)];
            return (
                path(
                    `M${x - wide} ${foot}Q${x - wide * 0.45} ${foot - high * 0.25} ${x - wide * 0.2} ${top + high * 0.16}Q${x} ${top - high * 0.1} ${x + wide * 0.22} ${top + high * 0.2}Q${x + wide * 0.5} ${foot - high * 0.2} ${x + wide} ${foot}Z`,
                    gradient([colour, `${colour}/.15`]),
                ) +
                path(
                    `M${x + wide * 0.04} ${top + 2}Q${x + wide * 0.3} ${top + high * 0.3} ${x + wide * 0.3} ${foot - high * 0.2}L${x + wide} ${foot}H${x + wide * 0.2}Q${x + wide * 0.02} ${top + high * 0.5} ${x + wide * 0.04} ${top + 2}Z`,
                    "#17324a",
                    { opacity: 0.16 },
                )
            );
        };
        // A crown of four overlapping circles on a trunk of length 2r. This `y` is the middle of
        // the crown and hides the horizon's `y` of the enclosing function.
        const tree = (x: number, y: number, r: number): string => {
            const puffs = [
                [-0.8, 0, 0.7],
                [0.8, 0, 0.7],
                [0, -0.6, 0.85],
                [0, 0.1, 0.9],
            ].map(([dx, dy, size]) => [x + dx * r, y + dy * r, size * r]);
            // Repeats the crown smaller and shifted up, and left by 0.4 of that, so the brighter
            // layers gather at the upper left as if lit from there.
            const layer = (grow: number, lift: number, colour: string) =>
                puffs.map(([px, py, size]) => circle(px - lift * 0.4, py - lift, size * grow, colour)).join("");
            // All dark circles come before any green one. Outlining each puff in turn would leave
            // dark arcs inside the crown; this way only the outer silhouette keeps its 2 unit
            // edge.
            return (
                rect(x - 3, y, 6, r * 2, 2, "#7a4a26", { stroke: INK, "stroke-width": 1.6 }) +
                puffs.map(([px, py, size]) => circle(px, py, size + 2, INK)).join("") +
                layer(1, 0, "#3f8a3a") +
                layer(0.86, r * 0.12, "#6fbe4a") +
                layer(0.45, r * 0.32, "#b4ea7a")
            );
        };
        // Feet lie between horizon + 0.12 and 0.98 of the height, for numbers from 0 to 1: 185 to
        // 245 at height 250. The near meadow's edge dips to about horizon + 0.111, so every tuft
        // is rooted on it. The range needs a horizon below 0.86.
        const grass = Array.from({ length: 26 }, () => {
            const [x, foot] = [random() * w, h * (horizon + 0.12 + random() * (0.86 - horizon))];
            return `M${x} ${foot}l-3 -6M${x} ${foot}v-8M${x} ${foot}l3 -6`;
        });
        // The inner svg has equal size and viewBox, so coordinates stay unscaled; it is there to
        // clip the scene to the frame. With horizon 0.34 and height 272 the middle peak rises 125
        // above a horizon at 92 and is cut off at the top. Trees stand between the two meadows:
        // their size ignores the height, so in a picture 130 high the left trunk ends near 103 and
        // the near meadow, starting around 92 there, covers its foot.
        return (
            rect(0, 0, w, h, 9, INK) +
            rect(1.6, 1.6, w - 3.2, h - 3.2, 7.6, gradient(BRONZE)) +
            `<svg x="4.5" y="4.5" width="${w - 9}" height="${h - 9}" viewBox="4.5 4.5 ${w - 9} ${h - 9}">${
                rect(0, 0, w, h, 0, gradient(["#6ec3ec", `#c5ecf2@${horizon * 0.72}`, `#fdf1d8@${horizon + 0.04}`])) +
                circle(w * 0.7, y * 0.39, 20, "#fff6d0") +
                circle(w * 0.7, y * 0.39, 60, gradient(["#fff6d0/.6", "#fff6d0/0"], "round")) +
                peak(w * 0.2, h * 0.36, w * 0.2, "#8fc0cf") +
                peak(w * 0.86, h * 0.34, w * 0.2, "#8fc0cf") +
                peak(w * 0.52, h * 0.46, w * 0.22, "#6fa9b8") +
                path(`M0 ${y}Q${w * 0.2} ${y - h * 0.08} ${w * 0.42} ${y}T${w} ${y - h * 0.04}V${h}H0Z`, gradient(["#a6d67a", "#79b850"])) +
                tree(w * 0.08, y - h * 0.06, 24 * horizon) +
                tree(w * 0.93, y - h * 0.07, 27 * horizon) +
                path(
                    `M0 ${y + h * 0.1}Q${w * 0.3} ${y + h * 0.04} ${w * 0.6} ${y + h * 0.09}T${w} ${y + h * 0.07}V${h}H0Z`,
                    gradient(["#b7e07c", "#7fbc48"]),
                ) +
                path(grass.join(""), "none", { stroke: "#4f9134", "stroke-width": 1.6, "stroke-linecap": "round", opacity: 0.7 })
            }</svg>`
        );
    },
});

const DAY = ["#8fd0ee", "#fdf1d8"];
const DUSK = ["#f2a65a", "#ffe0b0"];
const NIGHT = ["#1b1f52", "#a8628e"];
/**
 * Woods shared by several halls; `@.5` puts the middle colour halfway.
 */
const RED = ["#d8452a", "#8f2418@.5", "#5e1410"];
const BROWN = ["#b9713a", "#7a4220@.5", "#542a12"];

/** Full-screen pictures behind large views. */
export const SCREENS: Pictures = {
    LANDSCAPE_png: landscape(340, 250),
    // drawn for places of another shape, where the sun would become an egg
    LANDSCAPE_PHONE_png: landscape(556, 160),
    LANDSCAPE_LOW_png: landscape(380, 130),
    LANDSCAPE_BROAD_png: landscape(360, 170),
    LANDSCAPE_SQUARE_png: landscape(260, 250),
    /** A troop stands on its grass in three rows. */
    PARADE_png: landscape(340, 272, 0.34),
    UI_SCREEN_BG1_jpg: hall({
        wall: ["#e8c48a", "#c8945a"],
        wood: BROWN,
        floor: ["#a8683a", "#5e3418"],
        view: DAY,
        shelf: ["noto:scroll", "noto:books", "noto:hammer", "noto:memo", "noto:amphora", "noto:bell", "noto:old-key", "noto:abacus"],
    }),
    UI_SCREEN_BG2_jpg: hall({
        wall: ["#d8925a", "#a85a34"],
        wood: RED,
        floor: ["#9a5a34", "#54260f"],
        view: DUSK,
        shelf: [
            "noto:sake",
            "noto:amphora",
            "noto:teapot",
            "noto:sake",
            "noto:amphora",
            "noto:teacup-without-handle",
            "noto:moon-cake",
            "noto:amphora",
        ],
    }),
    UI_SCREEN_BG3_jpg: hall({
        wall: ["#f0c878", "#d0904a"],
        wood: RED,
        floor: ["#c08a52", "#7a4a22"],
        view: DAY,
        shelf: [
            "noto:wrapped-gift",
            "noto:gem-stone",
            "noto:honey-pot",
            "noto:crown",
            "noto:peach",
            "noto:books",
            "noto:folding-hand-fan",
            "noto:ring",
        ],
    }),
    UI_SCREEN_BG4_jpg: hall({
        wall: ["#b8d0c0", "#7aa08c"],
        wood: ["#6a8a78", "#3a5e4e@.5", "#22402f"],
        floor: ["#8a9a80", "#4a5a44"],
        view: DAY,
        shelf: [
            "game-icons:tied-scroll:red",
            "noto:scroll",
            "game-icons:tied-scroll:gold",
            "noto:amphora",
            "noto:scroll",
            "game-icons:scroll-quill:white",
            "noto:teapot",
            "game-icons:tied-scroll:jade",
        ],
    }),
    UI_SCREEN_BG5_jpg: hall({
        wall: ["#a8b4d0", "#6a7aa4"],
        wood: ["#5a74a8", "#34487a@.5", "#1e2c52"],
        floor: ["#7a84a0", "#3a4262"],
        view: NIGHT,
        shelf: [
            "noto:crystal-ball",
            "noto:key",
            "noto:jar",
            "noto:gem-stone",
            "noto:prayer-beads",
            "noto:scroll",
            "noto:ring",
            "noto:amphora",
        ],
    }),
    UI_SCREEN_BG6_jpg: hall({
        wall: ["#e0a878", "#a8643e"],
        wood: RED,
        floor: ["#b87a48", "#683a1c"],
        view: DUSK,
        shelf: [
            "game-icons:broadsword:blade",
            "game-icons:round-shield:gold",
            "game-icons:crested-helmet:gold",
            "game-icons:glaive:pole",
            "game-icons:bow-arrow:wood",
            "game-icons:chest-armor:steel",
            "game-icons:battle-axe:steel",
            "game-icons:visored-helm:steel",
        ],
    }),
    UI_SCREEN_BG7_jpg: hall({
        wall: ["#c8e0a0", "#86b468"],
        wood: BROWN,
        floor: ["#a8b060", "#5a6a2c"],
        view: DAY,
        shelf: [
            "noto:egg",
            "noto:bone",
            "noto:fish",
            "noto:potted-plant",
            "noto:honey-pot",
            "noto:meat-on-bone",
            "noto:nest-with-eggs",
            "noto:red-apple",
        ],
    }),
    UI_SCREEN_BG8_jpg: hall({
        wall: ["#e8b0c8", "#b06a90"],
        wood: ["#a84a8a", "#6e2a62@.5", "#44163e"],
        floor: ["#b07a98", "#5e3450"],
        view: NIGHT,
        shelf: ["noto:crown", "own:ingot", "noto:gem-stone", "own:purse", "own:gem", "noto:ring", "own:coin", "noto:wrapped-gift"],
    }),
    UNION_POP_BG_jpg: hall({
        wall: ["#d8b888", "#9a6a3e"],
        wood: BROWN,
        floor: ["#9a6a44", "#4e2c16"],
        view: DAY,
        shelf: [
            "noto:trophy",
            "noto:scroll",
            "noto:bell",
            "noto:amphora",
            "game-icons:flying-flag:red",
            "noto:old-key",
            "noto:books",
            "game-icons:flying-flag:blue",
        ],
    }),
    IMG_DUEL_ENTER_BG_jpg: hall({
        wall: ["#c87a5a", "#7a3426"],
        wood: RED,
        floor: ["#b08a5a", "#5e4022"],
        view: DUSK,
        shelf: [
            "noto:trophy",
            "game-icons:crossed-swords:steel",
            "game-icons:drum:red",
            "noto:trophy",
            "game-icons:spears:pole",
            "game-icons:round-shield:gold",
            "game-icons:gong:gold",
            "game-icons:crossed-axes:steel",
        ],
    }),
    IMG_FUBEN_BG_jpg: hall({
        wall: ["#8a8ab0", "#4c4a78"],
        wood: ["#6a6488", "#403a62@.5", "#231f40"],
        floor: ["#6a6684", "#2e2a48"],
        view: NIGHT,
        shelf: [
            "noto:old-key",
            "game-icons:locked-chest:steel",
            "noto:scroll",
            "noto:candle",
            "game-icons:skull-crossed-bones:white",
            "noto:gem-stone",
            "noto:amphora",
            "game-icons:locked-chest:wood",
        ],
    }),
    UI_CAPTURE_BG_jpg: hall({
        wall: ["#b8a078", "#6e5636"],
        wood: BROWN,
        floor: ["#8a7450", "#40321c"],
        view: DUSK,
        shelf: [
            "noto:sake",
            "noto:meat-on-bone",
            "game-icons:handcuffs:steel",
            "noto:old-key",
            "noto:memo",
            "own:purse",
            "noto:dumpling",
            "game-icons:rope-coil:wood",
        ],
    }),
};
