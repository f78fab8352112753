/*
 * Builds the pictures for the map of dungeons: a sea 1600 wide, twelve small islands to lay on it
 * and three pages that explain the ambush. isle() and rules() each wrap a function for the varying
 * part in a fixed setting, and call it only when the picture is drawn. The place of an entry in
 * PREVIEWS or RULES numbers its key, so a new entry anywhere but at the end renames those behind
 * it. The sea itself holds no dungeons, only the dotted way between them and islets set off to the
 * other side.
 */
import { picture as portrait } from "../figures/draw/svg";
import { ALL_SKINS } from "../figures/facts";
import { rigOf } from "../figures/rig";
import type { Pictures } from "../interface/picture";
import { BRONZE } from "../palette";
import { sign } from "../signs";
import { circle, ellipse, gradient, line, path, rect } from "../svg";
import { house, hut, pagoda } from "./kit/houses";
import { cloud, wash } from "./kit/land";
import { MOODS, type Mood } from "./kit/moods";
import { crystal, ruin } from "./kit/odd";
import { CONTOUR, d, edged, glow, pick, put, shadow, stand, type Thing, times } from "./kit/pen";
import { bush, tree } from "./kit/plants";
import { banner, cart, cave, crate, drum, junk, noticeBoard, pennon, rack, rock, stoneLamp, torch } from "./kit/things";
import { bastion, gate, palisade } from "./kit/walls";

/** A dungeon as an island on the map of adventures. */
const isle = (things: (mood: Mood) => Thing[], mood: Mood = MOODS.spring) => ({
    w: 194,
    h: 156,
    // The origin moves to the middle of the island's top, so things are placed round 0 0 with
    // negative y going up. The foam reaches 42 below that point, which is y 154 of the 156
    // available. Things are sorted by y, so a larger y is painted later and stands in front; equal
    // ones keep the order of their list. The sort works in place, on the array that the builder
    // has just made.
    draw: () =>
        put(
            97,
            112,
            ellipse(0, 17, 92, 25, "#ffffff", { opacity: 0.5 }) +
                ellipse(0, 15, 86, 22, "#ffffff", { opacity: 0.6 }) +
                path("M-80 2Q-78 26 -40 32Q0 40 42 32Q78 26 80 2Z", gradient(["#d0a478", "#7c543c"]), edged(2.6)) +
                line("M-58 14L-54 24M-24 20L-22 32M14 22L12 33M48 16L44 28", CONTOUR, 1.8, { opacity: 0.4 }) +
                ellipse(0, 0, 80, 23, gradient([mood.ground[0], mood.ground[1]]), edged(2.6)) +
                ellipse(-16, -5, 44, 9, "#fff", { opacity: 0.22 }) +
                things(mood)
                    .sort((a, b) => a.y - b.y)
                    .map(({ svg }) => svg)
                    .join(""),
        ),
});

/** A great bronze mirror on its stand. */
const mirror = (): string =>
    shadow(34, 8) +
    path("M-24 0L-12 -16H12L24 0Z", gradient(["#b8703a", "#6a3416"]), edged()) +
    circle(0, -48, 37, CONTOUR) +
    circle(0, -48, 35, gradient(BRONZE)) +
    circle(0, -48, 28, gradient(["#ffffff", "#a8e4f4@.5", "#5a9ac0"], "fall"), edged(2)) +
    line("M-16 -50L2 -68M-10 -38L14 -62", "#fff", 4, { opacity: 0.7 });

/**
 * A thing's y decides what it covers, so something resting on another needs a slightly larger y
 * and an inner put() to lift it. The trophy stands at y 3, one more than its podium at 2, and is
 * raised by 42, the height of the podium; with a y of -39 it would be painted first and lie
 * behind. The ship's island swaps the ground colours for blues, so its top reads as water. An
 * island given no mood takes the one for spring.
 */
const PREVIEWS = [
    isle(() => [
        stand(
            0,
            4,
            path("M-46 0L-36 -22H36L46 0Z", gradient(["#f0dcb4", "#a88458"]), edged()) +
                path("M-36 -22H36L30 -30H-30Z", gradient(["#e8503a", "#a82a1c"]), edged(2)) +
                put(0, -26, drum(), 0.9),
        ),
        stand(-52, 6, banner(72, "red"), 0.86),
        stand(52, 6, banner(72, "blue"), 0.86),
    ]),
    isle(mood => [
        stand(0, 0, house({ w: 84, roof: "green", open: true })),
        stand(-54, 8, tree("bamboo", mood), 0.6),
        stand(52, 10, put(0, 0, noticeBoard(), 0.5)),
        stand(0, 16, sign("noto:scroll", -13, -24, 26)),
    ]),
    isle(() => [stand(0, 14, junk("red"), 0.96), stand(-58, 4, rock(MOODS.spring.rock, 1), 0.6), stand(58, 8, crate(), 0.8)], {
        ...MOODS.spring,
        ground: ["#9be4f4", "#4cb2e0", "#3592cc"],
    }),
    isle(
        mood => [
            stand(-26, 0, bastion(36, 60), 0.9),
            stand(20, 4, tree("round", { ...mood, bloom: mood.leaf }), 0.9),
            stand(50, 8, tree("pine", mood), 0.7),
            stand(10, 14, bush(mood.leaf), 0.8),
            stand(-54, 10, bush(mood.leaf), 0.7),
            stand(36, 16, rack(), 0.5),
        ],
        MOODS.summer,
    ),
    isle(
        () => [
            stand(0, 4, cave(["#1c0c3a", "#6a35d0@.7", "#e8a8ff"]), 0.92),
            stand(58, 12, sign("noto:gem-stone", -11, -20, 22)),
            stand(-56, 14, crate(), 0.7),
        ],
        MOODS.pass,
    ),
    isle(mood => [
        stand(0, 0, pagoda(62, 3, "gold"), 0.92),
        stand(-50, 6, tree("round", mood), 0.66),
        stand(48, 8, crystal(["#ffffff", "#7ae8d8@.4", "#2a8a9c"], "#7ae8d8"), 0.7),
        stand(-30, 14, put(0, 0, cloud(0, -4, 0.34))),
    ]),
    isle(
        () => [
            stand(-44, 2, ruin(1), 0.9),
            stand(44, 2, ruin(2), 0.9),
            stand(-14, 0, ruin(0), 0.7),
            stand(0, 14, crystal(["#ffffff", "#8ad0ff@.4", "#2a74c8"], "#8ad0ff"), 0.7),
            stand(30, 12, crystal(["#ffffff", "#ff9a6a@.4", "#c83a24"], "#ff9a6a"), 0.6),
            stand(-34, 14, crystal(["#ffffff", "#a8f0b0@.4", "#2a9a5a"], "#a8f0b0"), 0.6),
        ],
        MOODS.jungle,
    ),
    isle(mood => [
        stand(0, 6, mirror(), 0.98),
        stand(-54, 6, stoneLamp(), 0.7),
        stand(54, 6, stoneLamp(), 0.7),
        stand(-30, 14, bush(mood.bloom), 0.5),
    ]),
    isle(
        mood => [
            stand(0, 12, cart("none") + sign("own:ingot", -30, -50, 32) + sign("own:coin", -2, -48, 30), 0.95),
            stand(-54, 2, tree("pine", mood), 0.8),
            stand(56, 4, rock(mood.rock, 1), 0.7),
        ],
        MOODS.autumn,
    ),
    isle(
        () => [
            stand(
                0,
                2,
                path(
                    "M-50 0L-40 -14H40L50 0ZM-38 -14L-30 -28H30L38 -14ZM-26 -28L-20 -42H20L26 -28Z",
                    gradient(["#fbf1dc", "#b0a088"]),
                    edged(),
                ),
            ),
            stand(0, 3, put(0, -42, sign("noto:trophy", -14, -28, 30))),
            stand(-58, 10, torch(38), 0.8),
            stand(58, 10, torch(38), 0.8),
        ],
        MOODS.pass,
    ),
    isle(
        mood => [
            stand(-30, 0, tree("bare", mood), 0.9),
            stand(36, 4, pennon(88, "teal"), 0.9),
            stand(0, 12, sign("noto:cyclone", -20, -48, 42)),
            stand(56, 10, rock(mood.rock, 0), 0.6),
        ],
        { ...MOODS.pass },
    ),
    isle(mood => [
        stand(-12, 0, hut(72), 0.94),
        stand(40, 10, sign("noto:paw-prints", -13, -30, 28)),
        stand(-58, 8, tree("round", mood), 0.62),
        stand(10, 16, palisade(44, 14), 0.8),
    ]),
];

/** The sea of adventures, on which the islands lie. */
const archipelago = (w: number): string => {
    // Even islets go into the lower row at x 157, 392 and so on, odd ones into the upper row at
    // 275, 510 and so on. The way has its corners at the same x but in the opposite row. Islet 3,
    // for example, lies at 510, 105, while the way passes 510, 416. Each third islet, from the
    // first, carries a rock instead of a tree.
    const mood = MOODS.summer;
    // Where no dungeon lies: they stand in two rows, every 235.
    const islets = times(14, i =>
        put(
            (i % 2 ? 275 : 157) + Math.floor(i / 2) * 235,
            i % 2 ? 84 + ((i * 31) % 24) : 424 + ((i * 31) % 24),
            ellipse(0, 5, 30, 8, "#fff", { opacity: 0.5 }) +
                ellipse(0, 2, 24, 7, mood.ground[1], edged(2)) +
                put(0, 0, i % 3 ? tree(pick(["palm", "pine"], i), mood, i) : rock(mood.rock, 1), 0.42),
        ),
    );
    // Scatters 150 ripples, each 32 wide, a crest followed by its mirrored trough. The remainders
    // keep them starting between 0 and w and between y 70 and 529; they are joined into one path,
    // so they cost a single line element.
    const waves = times(150, i => d`M${(i * 137) % w} ${70 + ((i * 71) % 460)}q8 -5 16 0t16 0`);
    // Only the water, its washes and the ripples follow w. The way, islets and clouds are laid out
    // for 1600, so another width needs new numbers there. The way zigzags from 157, 216 down to
    // 275, 416 and up to 392, 216, repeating every 235 until x 1567. Clouds come last and lie over
    // the upper and lower edges.
    return (
        rect(0, 0, w, 540, 0, gradient(["#6ed0e8", "#3aa4d4@.5", "#2a7cb4"])) +
        wash({ w, y: 0, h: 540 }, "#a8f0f4", [260, 90], 4, 0.5) +
        wash({ w, y: 0, h: 540 }, "#1a5a94", [300, 80], 8, 0.4) +
        line(waves.join(""), "#fff", 2.4, { opacity: 0.42 }) +
        line(d`M157 216${times(6, i => d`L${275 + 235 * i} 416L${392 + 235 * i} 216`).join("")}`, "#fff6d0", 4, {
            "stroke-dasharray": "2 13",
            opacity: 0.75,
        }) +
        islets.join("") +
        times(9, i => cloud(i * 190 + 20, 10 + (i % 3) * 8, 0.9 + (i % 2) * 0.4)).join("") +
        times(10, i => cloud(i * 175, 542 - (i % 3) * 8, 1.2 + (i % 2) * 0.4)).join("")
    );
};

/** A figure of the game in a picture. */
const figure = (id: number, x: number, y: number, scale = 1, flip = false): string => {
    // The id must be in ALL_SKINS; an unknown one throws here, when the page is drawn and not when
    // the module loads.
    const { look, size } = ALL_SKINS.find(skin => skin.id === id)!;
    // The box runs from 230 above the figure's origin to 30 below it. Its corner also serves as
    // the translate, which is applied before the scale and so counts in the figure's own units. At
    // size 1 the 260 box comes out 114.4 wide, before the caller's scale.
    const view = { x: -130, y: -230, w: 260, h: 260 };
    return put(
        x,
        y,
        `<g transform="scale(${0.44 * size}) translate(${view.x} ${view.y})">${portrait(rigOf(look).draw("stand", 0, 6), view, 1)}</g>`,
        scale,
        flip,
    );
};

/** A page of the ambush's rules: the way with its town, and what the page is about. */
const rules = (things: () => string) => ({
    w: 420,
    h: 200,
    draw: () => {
        const mood = MOODS.summer;
        // Eight slabs, 48 wide and set every 50, leave joints of 2. The first starts at -20, so
        // the way seems to come in from beyond the left edge.
        const way = times(8, i =>
            put(
                i * 50 - 20,
                110,
                rect(0, 0, 48, 40, 5, gradient([mood.road[0], mood.road[1]]), { stroke: mood.road[2], "stroke-width": 2 }),
            ),
        );
        // The wash is inset by 4 to stay off the border. In the list of plants the third number
        // picks the kind, 1 for a bush and 0 for a pine. The gate is painted after the slabs, and
        // the page's own things come last, over all the rest.
        return (
            rect(0, 0, 420, 200, 10, gradient([mood.ground[0], mood.ground[2]]), edged(3)) +
            wash({ x: 4, w: 412, y: 4, h: 192 }, mood.ground[0], [120, 60], 3, 0.5) +
            way.join("") +
            [
                [30, 186, 0],
                [200, 188, 1],
                [390, 60, 0],
                [90, 50, 1],
                [400, 184, 0],
            ]
                .map(([x, y, kind]) => put(x, y, kind ? bush(mood.leaf) : tree("pine", mood), 0.62))
                .join("") +
            put(42, 146, gate({ w: 76, roof: "blue" }), 0.72) +
            things()
        );
    },
});

/**
 * Nothing here is sorted by depth, so the order of the terms decides what covers what. Signs are
 * placed by their corner: at x 160 the glow is centred on 160, 62 and the sign of 40 starts at
 * 140, 42, which centres it too. String() and Number() are needed because the mixed pairs are
 * typed as string or number in both places.
 */
const RULES = [
    rules(
        () =>
            figure(601, 190, 104, 0.98) +
            figure(231, 270, 142, 0.9, true) +
            figure(231, 330, 142, 0.9, true) +
            line("M214 66Q246 70 262 96", "#fff6c0", 5) +
            path("M254 92L268 102L266 84Z", "#fff6c0"),
    ),
    rules(
        () =>
            figure(231, 310, 142, 0.9, true) +
            [
                ["noto:test-tube", 160],
                ["noto:scroll", 220],
            ]
                .map(([name, x]) => glow(Number(x), 62, 30, "#fff0a0", 0.9) + sign(String(name), Number(x) - 20, 42, 40))
                .join("") +
            figure(602, 110, 104, 0.98),
    ),
    rules(
        () =>
            figure(607, 104, 150, 1.15) +
            figure(231, 300, 142, 0.9, true) +
            figure(231, 360, 142, 0.9, true) +
            ellipse(104, 150, 34, 9, "none", { stroke: "#aef04a", "stroke-width": 3 }),
    ),
];

/** The map of the dungeons, their places on it, and the rules of the ambush. */
export const ISLANDS: Pictures = {
    FUBEN_MAP_BG_jpg: { w: 1600, h: 540, scale: 1.5, draw: () => archipelago(1600) },
    ...Object.fromEntries(PREVIEWS.map((one, i) => [`FUBEN_PREVIEW${i + 1}_png`, one])),
    ...Object.fromEntries(RULES.map((one, i) => [`FJZ_HELP_PAGE${i + 1}_png`, one])),
};
