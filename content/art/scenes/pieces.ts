/*
 * Draws the pieces that stand on the maps and fields: the camp's fences and tents, the enemy's
 * strongholds, wood and ore to gather, town and realm markers, signal tower, seal and path tiles.
 * Each picture is a size and a `draw` function, mostly made by `standing`, which shifts a drawing
 * made round (0, 0) to the point where it touches the ground. Helpers return SVG text that is
 * joined with `+`, so what is written later covers what came before; where stakes, towers and
 * tents mix, items from `stand` go through `inDepth` instead. Nothing is drawn until `draw` is
 * called.
 */
import type { Picture, Pictures } from "../interface/picture";
import { BRONZE } from "../palette";
import { sign } from "../signs";
import { circle, ellipse, gradient, line, path, rect, type Stops } from "../svg";
import { roof } from "./kit/houses";
import { MOODS, type Mood } from "./kit/moods";
import { aerial, crystal } from "./kit/odd";
import { CONTOUR, d, edged, glow, inDepth, put, round, shadow, stand, times } from "./kit/pen";
import { tree } from "./kit/plants";
import { banner, type Cloth, crate, pennon, rack, rock, sack, tent, torch } from "./kit/things";
import { bastion, gate } from "./kit/walls";

/** A picture of something that stands on the point (x, y) of it. */
const standing = (w: number, h: number, x: number, y: number, draw: () => string): Picture => ({ w, h, draw: () => put(x, y, draw()) });

/** Stakes along a way, the nearer ones in front. */
const stockade = (way: [x: number, y: number][]) =>
    way.slice(1).flatMap(([bx, by], i) => {
        // Because the first corner was sliced off, `way[i]` is the corner before (bx, by), so each
        // round handles one stretch between two corners.
        const [ax, ay] = way[i];
        // About one stake for every 11 units. The first stretch of the upper fence runs from
        // (-196, 2) to (-60, -4), some 136 long, which gives 12 stakes. The lower limit of 1 keeps
        // a stake at the corner even where two corners lie less than 5.5 apart.
        const count = Math.max(1, Math.round(Math.hypot(bx - ax, by - ay) / 11));
        return times(count, k => {
            // `k` stops one short of `count`, so a stretch never sets a stake on its own end; the
            // next stretch starts there with its first one. No corner gets two stakes, and the
            // very last corner of the way gets none.
            const [x, y] = [ax + ((bx - ax) * k) / count, ay + ((by - ay) * k) / count];
            // Uneven heights without chance, so the fence looks the same at every drawing. In the
            // first stretch the stakes are 34, 36, 38, 35 and 37 high, then the row repeats.
            const high = 34 + ((k * 7 + i * 3) % 5);
            // Each stake is an item of its own, not part of one long string, so that the caller
            // can spread them into the same `inDepth` list as the rack, the crate or the banners.
            return stand(
                x,
                y,
                path(d`M-6 2V${-high}L0 ${-high - 9}L6 ${-high}V2Z`, round("#f0c088", "#b4743a", "#74421c"), edged(2.2)) +
                    line("M-5 -13H5M-5 -25H5", "#ecd0a0", 3),
            );
        });
    });

/**
 * The legs and braces are drawn twice, first 7 wide in the contour colour and then 3.4 wide in
 * wood, which leaves a dark rim of 1.8 on both sides. The platform comes after the legs and hides
 * their tops at -66, and the roof comes last to cover the ends of the two posts.
 */
const lookout = (): string =>
    shadow(26, 6) +
    line("M-16 2L-12 -66M16 2L12 -66M-15 -10L13 -40M15 -10L-13 -40", CONTOUR, 7) +
    line("M-16 1L-12 -66M16 1L12 -66M-15 -10L13 -40M15 -10L-13 -40", "#b07a3e", 3.4) +
    rect(-20, -80, 40, 17, 2, gradient(["#dca05e", "#8a5226"]), edged()) +
    line("M-14 -79V-100M14 -79V-100", CONTOUR, 5) +
    put(0, -97, roof(27, 8, 20, "blue"));

/** The camp's fences: one behind the barracks, one before them; between their ends the soldiers march out. */
const CAMP: Pictures = {
    IMG_BARRACK_TOP_png: standing(400, 118, 193, 48, () =>
        inDepth([
            ...stockade([
                [-196, 2],
                [-60, -4],
                [90, -2],
                [164, 18],
                [190, 58],
            ]),
            stand(-120, 8, rack(), 0.7),
            stand(40, 8, crate(), 0.75),
            stand(60, 12, sack(), 0.75),
        ]),
    ),
    IMG_BARRACK_BTM_png: standing(430, 238, 220, 228, () =>
        inDepth([
            stand(174, -108, lookout(), 0.84),
            ...stockade([
                [176, -104],
                [172, -60],
                [140, -22],
                [60, -2],
                [-80, 2],
                [-222, -4],
            ]),
            stand(120, -4, banner(74, "blue"), 0.86),
            stand(-30, 6, banner(74, "blue"), 0.86),
        ]),
    ),
    IMG_BARRACK_RED_png: standing(84, 70, 41, 60, () => put(0, 0, tent("red", undefined, false), 0.74)),
    IMG_BARRACK_BLUE_png: standing(120, 94, 60, 83, () => put(0, 0, tent("blue", "noto:crossed-swords", false), 1.02)),
};

/**
 * Both bastions and the gate of the first stronghold take these stops, so a change here recolours
 * all three together. The second stronghold brings its own.
 */
const DARK_STONE: Stops = ["#b8a4a8", "#7c6a78@.6", "#52445a"];

/** What the enemy comes out of, at the far end of the field. */
const STRONGHOLDS: Pictures = {
    BATTLE_ENEMY_TOWN1_png: standing(214, 262, 108, 226, () =>
        inDepth([
            stand(-77, -20, bastion(48, 100, DARK_STONE)),
            stand(77, -20, bastion(48, 100, DARK_STONE)),
            stand(0, 0, gate({ w: 150, roof: "dark", stone: DARK_STONE })),
            stand(-62, 14, pennon(80, "red"), 0.9),
            stand(50, 14, pennon(80, "red"), 0.9),
            stand(-84, 18, torch(34)),
            stand(86, 18, torch(34)),
        ]),
    ),
    BATTLE_ENEMY_TOWN2_png: standing(214, 262, 108, 226, () =>
        inDepth([
            stand(-90, -10, crystal(), 1.3),
            stand(92, -12, crystal(), 1.4),
            stand(
                0,
                0,
                gate({ w: 156, roof: "purple", stone: ["#b4a4d4", "#7462a0@.6", "#483a74"], portal: ["#1a0a3c", "#7a35e0@.7", "#f0b0ff"] }),
            ),
            stand(-74, 16, rock(["#b8a8e0", "#6a5a9c@.5", "#33285c"], 1)),
            stand(72, 18, crystal(["#ffffff", "#7ae8ff@.4", "#2a6ac8"], "#7ad8ff"), 0.8),
        ]),
    ),
};

/**
 * (x, y) is near the lower left end of the log, which reaches 24 to the right. The pale cut end is
 * drawn after the trunk and sits on its right end, at half its thickness.
 */
const log = (x: number, y: number): string =>
    rect(x, y - 8, 24, 9, 4, round("#c8905a", "#a46a38", "#7a4822"), edged(1.7)) +
    ellipse(x + 23, y - 3.6, 3.4, 4.4, "#f4d8a4", edged(1.4)) +
    circle(x + 23, y - 3.6, 1.5, "#b47a40");

/**
 * The logs and the axe come after the tree, so they lie in front of its trunk. They are placed
 * from the foot of the picture, 68 down and 35 across, and leave 12 below it for the lower log.
 */
const timber = (draw: () => string): Picture =>
    standing(70, 80, 35, 68, () => draw() + log(-28, 4) + log(-22, -3) + sign("game-icons:wood-axe:steel", 8, -16, 20));

/**
 * Only the tree is scaled. The logs and the axe from `timber` keep their size, so the five kinds
 * of wood match each other although their trees are shrunk by different amounts, from 0.5 to 0.8.
 */
const wood = (kind: "round" | "pine" | "poplar" | "willow" | "grand", mood: Mood, scale: number) =>
    timber(() => put(0, -3, tree(kind, mood, 3), scale));

/** Ore in its rock, richer with each grade. */
const ore = (colours: [light: string, own: string, dark: string], lumps: number): Picture =>
    standing(70, 80, 35, 68, () => {
        // The order counts, because `lumps` takes places from the front: 3 lumps fill the first
        // three, 4 add the one at the top, 5 the one at the foot. A number above 5 would still
        // draw five.
        const places = [
            [-12, -14],
            [8, -22],
            [14, -8],
            [-2, -34],
            [-4, -5],
        ];
        // The glow in the ore's own colour lies behind the rocks, the lumps lie on them and the
        // pick comes last. A lump is 14 wide and 13 high round its place, so the one at (-12, -14)
        // spans -19 to -5 across.
        return (
            glow(0, -20, 34, colours[1], 0.35) +
            put(0, 0, rock(["#dcd8d8", "#96909c@.5", "#5a5468"], 1), 1.16) +
            put(-22, 3, rock(["#dcd8d8", "#96909c@.5", "#5a5468"], 0), 0.5) +
            places
                .slice(0, lumps)
                .map(
                    ([x, y]) =>
                        path(
                            d`M${x - 7} ${y + 1}L${x - 4} ${y - 7}L${x + 3} ${y - 8}L${x + 7} ${y - 1}L${x + 2} ${y + 5}Z`,
                            gradient([...colours], "fall"),
                            edged(1.7),
                        ) + line(d`M${x - 3} ${y - 5}L${x + 2} ${y - 6}`, "#fff", 1.7, { opacity: 0.9 }),
                )
                .join("") +
            sign("noto:pick", 8, -14, 20)
        );
    });

/**
 * Where a mood is changed, it is first copied by the spread and the new `bloom` is written after
 * it. That order lets the new colours win, and the shared entry in `MOODS` stays as it is for
 * other pictures.
 */
const GATHER: Pictures = {
    IMG_GATHER1_png: wood("round", { ...MOODS.summer, bloom: MOODS.summer.leaf }, 0.8),
    IMG_GATHER2_png: wood("pine", MOODS.summer, 0.73),
    IMG_GATHER3_png: wood("poplar", MOODS.summer, 0.65),
    IMG_GATHER4_png: wood("round", MOODS.autumn, 0.79),
    IMG_GATHER5_png: wood("grand", { ...MOODS.spring, bloom: ["#f0d0ff", "#b080e0", "#64409c"] }, 0.5),
    IMG_GATHER11_png: ore(["#ffd0a0", "#d8803c", "#8a4420"], 3),
    IMG_GATHER12_png: ore(["#e8f4ff", "#8ab4d8", "#45688e"], 3),
    IMG_GATHER13_png: ore(["#ffffff", "#c8d4e4", "#7a88a4"], 4),
    IMG_GATHER14_png: ore(["#fffac0", "#ffc42e", "#b86e10"], 4),
    IMG_GATHER15_png: ore(["#d8fff0", "#3fd8a0", "#127a60"], 5),
};

/**
 * Used only where the colour is "grey". The other towns pass `undefined` and leave the stone to
 * `gate` and `bastion`.
 */
const GREY: Stops = ["#d8d6d2", "#a4a19c@.6", "#7c7974"];

/** A small town is a gate, a large one a city with walls and two towers. */
const small = (colour: "grey" | "red" | "blue", cloth?: Cloth): Picture =>
    standing(
        84,
        76,
        40,
        65,
        () =>
            put(0, 0, gate({ w: 74, roof: colour, stone: colour === "grey" ? GREY : undefined, lamps: colour !== "grey" }), 0.68) +
            (cloth ? put(-39, 3, pennon(66, cloth), 0.6) + put(39, 3, pennon(66, cloth), 0.6, true) : ""),
    );

/**
 * `colour` picks the roof and, by the test for "grey", also the stone and the lamps. `cloth` is a
 * separate choice: with it a pennon stands at each side, without it none. So `large("gold",
 * "blue")` has a golden roof and blue pennons.
 */
const large = (colour: "grey" | "red" | "gold", cloth?: Cloth): Picture =>
    standing(100, 102, 47, 90, () => {
        // Worked out once, so that the towers and the gate between them cannot differ.
        const stone = colour === "grey" ? GREY : undefined;
        return (
            put(-32, -4, bastion(26, 34, stone), 0.8) +
            put(32, -4, bastion(26, 34, stone), 0.8) +
            put(0, 0, gate({ w: 84, roof: colour, storeys: 2, stone, lamps: colour !== "grey" }), 0.7) +
            (cloth ? put(-45, 4, pennon(74, cloth), 0.66) + put(45, 4, pennon(74, cloth), 0.66, true) : "")
        );
    });

/**
 * Shared by both sizes of realm door, for the gate as well as for the towers of the large one.
 */
const DREAM: Stops = ["#d4c4f0", "#8a76bc@.6", "#54448a"];
/**
 * Close to the portal of the second stronghold but not tied to it; that one is written out there,
 * with its middle stop at .7.
 */
const PORTAL: Stops = ["#1a0a3c", "#7a35e0@.6", "#f0b0ff"];

/** The stages of the realms are doors into somewhere else; behind the large ones somebody plays the lead. */
const doors = {
    small: standing(
        84,
        76,
        40,
        65,
        () =>
            put(0, 0, gate({ w: 74, roof: "purple", stone: DREAM, portal: PORTAL }), 0.68) +
            put(-34, 3, crystal(), 0.34) +
            put(34, 3, crystal(), 0.34),
    ),
    large: standing(
        100,
        102,
        47,
        90,
        () =>
            put(-32, -4, bastion(26, 34, DREAM), 0.8) +
            put(32, -4, bastion(26, 34, DREAM), 0.8) +
            put(0, 0, gate({ w: 84, roof: "purple", storeys: 2, stone: DREAM, portal: PORTAL }), 0.7) +
            put(-42, 4, crystal(["#ffffff", "#7ae8ff@.4", "#2a6ac8"], "#7ad8ff"), 0.42) +
            put(42, 4, crystal(["#ffffff", "#7ae8ff@.4", "#2a6ac8"], "#7ad8ff"), 0.42),
    ),
};

/**
 * The path tiles are generated: the colour triples at index 0, 1 and 2 become the keys ending in
 * `TILE1_png`, `TILE2_png` and `TILE3_png`. Changing the order of the triples therefore swaps the
 * tiles, and a fourth triple would add a fourth key.
 */
const MARKERS: Pictures = {
    BTN_REALM_MINI_png: doors.small,
    BTN_REALM_LARGE_png: doors.large,
    BTN_TOWN_MINI_GRAY_png: small("grey"),
    BTN_TOWN_MINI_DOWN_png: small("red", "red"),
    BTN_TOWN_MINI_UP_png: small("blue", "blue"),
    BTN_TOWN_LARGE_GRAY_png: large("grey"),
    BTN_TOWN_LARGE_DOWN_png: large("red", "red"),
    BTN_TOWN_LARGE_UP_png: large("gold", "blue"),
    /** The signal tower of an area, and the ring of its two turning seals. */
    AREA_TOWER_png: standing(
        64,
        100,
        32,
        88,
        () =>
            put(0, 0, bastion(34, 48)) +
            put(0, -56, roof(24, 8, 15, "purple")) +
            put(0, -68, aerial(20), 0.9) +
            glow(0, -84, 12, "#7ad8ff", 0.8),
    ),
    AREA_SEAL_png: standing(96, 96, 48, 48, () => {
        // The numbers 0 to 7 have three bits each, and each bit decides one bar, so the eight
        // signs come out all different.
        const trigrams = times(8, i => {
            // Row 0 is the outermost bar and reads the lowest bit. A set bit gives one whole bar,
            // a clear one two pieces with a gap of 4. For 5, which is 101 in binary, the outer and
            // inner bars are whole and the middle one is broken.
            const bars = [0, 1, 2].map(row =>
                (i >> row) & 1 ? d`M-7 ${-40 + row * 4.4}H7` : d`M-7 ${-40 + row * 4.4}H-2M2 ${-40 + row * 4.4}H7`,
            );
            // Each sign is drawn above the centre and then turned about (0, 0), which works only
            // because the whole seal is drawn round that point. Sign 2 turns by 90 degrees and
            // ends at the right.
            return path(bars.join(""), "none", { stroke: "#fff0a8", "stroke-width": 2.4, transform: `rotate(${i * 45})` });
        });
        // Both rings are drawn dark and 5 wide first, then orange and 2.6 wide, which leaves a
        // dark rim of 1.2. The signs fit between the rings of radius 46 and 26. Of the two dots,
        // the orange one lies outside the filled half and the dark one inside it.
        return (
            ["#5a0c0a", "#ff6a3a"]
                .map((colour, i) => [46, 26].map(r => circle(0, 0, r, "none", { stroke: colour, "stroke-width": 5 - i * 2.4 })).join(""))
                .join("") +
            trigrams.join("") +
            path("M0 -22A22 22 0 0 1 0 22A11 11 0 0 1 0 0A11 11 0 0 0 0 -22Z", "#ff6a3a", { opacity: 0.85 }) +
            circle(0, -11, 3.4, "#ff6a3a") +
            circle(0, 11, 3.4, "#5a0c0a")
        );
    }),
    /** A stone of the path in the path defence; its middle is (30, 20). */
    ...Object.fromEntries(
        (
            [
                ["#fff0cc", "#e4c48c", "#9a7440"],
                ["#e8ecf0", "#b4bcc8", "#6a7484"],
                ["#ffe0d0", "#d89a84", "#8a5248"],
            ] as const
        ).map(([lit, own, dark], i) => [
            `FJZ_GROUND_TILE${i + 1}_png`,
            standing(
                60,
                40,
                30,
                20,
                () =>
                    rect(-30, -20, 60, 40, 0, own) +
                    rect(-28, -18, 56, 36, 5, gradient([lit, own]), { stroke: dark, "stroke-width": 1.6 }) +
                    line("M-22 -13H6M-12 12H4M12 6H20", "#fff", 1.8, { opacity: 0.5 }) +
                    line("M-18 8l8 -5M10 -6l8 5", dark, 1.5, { opacity: 0.4 }),
            ),
        ]),
    ),
    FJZ_STAND_ITEM_BG_png: standing(
        52,
        42,
        26,
        21,
        () =>
            ellipse(0, 4, 24, 14, "#20140a", { opacity: 0.3 }) +
            ellipse(0, 2, 24, 14, gradient(BRONZE), edged(2)) +
            ellipse(0, -2, 22, 12, gradient(["#6aa8d8", "#2a5a8a"]), edged(1.8)) +
            ellipse(0, -2, 14, 7, "none", { stroke: "#c8ecff", "stroke-width": 1.8 }),
    ),
};

/**
 * The four groups share no key. If two ever did, the later spread would win without an error.
 */
export const PIECES: Pictures = { ...CAMP, ...STRONGHOLDS, ...GATHER, ...MARKERS };
