/*
 * Turns a table of battle names into finished background pictures, keyed by image name. An entry
 * gives a mood and a seed and replaces the default layers of a field it wants different with
 * callbacks that return SVG text or lists of standing things. Nothing is painted while the table
 * is built: field() keeps the callbacks and runs them when draw() is called, handing them the
 * resolved mood. That delay matters, since hatch and cloudRows are constants declared below the
 * table and would fail if a callback ran at once. Randomness comes from fixed numbers, so a field
 * looks the same at each drawing.
 */
import { FIELDS, type Field as FieldName } from "../../tables/fields";
import type { Pictures } from "../interface/picture";
import { circle, ellipse, gradient, line, path, rect } from "../svg";
import { drifting, type Field, field, openGround, row, WIDE, wood } from "./field";
import { granary, house, hut, lantern, pagoda, roof } from "./kit/houses";
import { cliff, cloud, hall, hills, light, meadow, mountains, paving, planks, sky, wash, water } from "./kit/land";
import type { Mood } from "./kit/moods";
import { aerial, cracks, crystal, curtain, flats, pillar, streetLamp, television } from "./kit/odd";
import { CONTOUR, d, edged, glow, pick, put, stand, type Thing, times } from "./kit/pen";
import { bush, crops, reeds, tree } from "./kit/plants";
import {
    banner,
    bridge,
    campfire,
    cart,
    charms,
    crate,
    drum,
    haystack,
    jar,
    junk,
    pennon,
    rack,
    rock,
    sack,
    shelf,
    smoke,
    stoneLamp,
    tent,
    tombstone,
    torch,
} from "./kit/things";
import { bastion, cityWall, gate, palisade, STONE } from "./kit/walls";

/**
 * The band runs from x -20 to 1940, so its left and right ends lie outside the picture. foot must
 * be greater than top, because the difference is handed on as the height.
 */
const river = (mood: Mood, top: number, foot: number, seed: number): string =>
    water(d`M-20 ${top}H1940V${foot}H-20Z`, mood, { w: WIDE, y: top, h: foot - top, seed });

/**
 * The counterpart of row for buildings that need an exact place: no random shift, no random size.
 * One foot line serves the whole list, and a place without a third value stands at scale 1.
 */
const along = (y: number, places: [x: number, svg: string, scale?: number][]): Thing[] =>
    places.map(([x, svg, scale = 1]) => stand(x, y, svg, scale));

/** In the order of the campaign: what is behind, what stands along the far edge, what is in the air. */
const DRAWN: Record<FieldName, Field> = {
    road: {
        mood: "spring",
        seed: 31,
        // Giving far drops the default wood, so a field that still wants trees calls wood itself.
        // Callbacks receive the mood but not the seed, which is why 31 is written again here;
        // changing the entry's seed alone would leave these trees where they are.
        far: mood => [
            ...wood(mood, 31, 52),
            ...row(7, 97, 5, i => (i % 3 ? hut(74) : house({ w: 92, roof: pick(["grey", "blue"], i) })), 0.62),
            ...row(9, 104, 9, i => pick([put(0, 0, palisade(80, 18)), haystack(), cart("hay")], i), 0.52),
        ],
        // The callback draws from the same random stream that drifting then uses for x, y and
        // rotation. One more or one fewer random() in here therefore moves the petals that follow,
        // not just their look.
        over: () =>
            drifting(90, 3, random =>
                path("M0 -4Q4 -2 3 2Q0 5 -3 2Q-4 -1 0 -4Z", pick(["#ffd0de", "#ffffff", "#f98fb2"], Math.floor(random() * 3)), {
                    opacity: 0.85,
                }),
            ),
    },
    yellowSky: {
        mood: "yellow",
        seed: 47,
        // The two pagodas need fixed places and come from along, while row scatters the rest
        // within slots: 8 charms over 1920 get slots of 240 and shift by at most 60 to either
        // side.
        far: mood => [
            ...wood(mood, 47, 40, 0.58),
            ...row(8, 100, 3, i => charms(110, i), 0.7),
            ...row(12, 98, 8, () => pennon(76, "gold"), 0.72),
            ...along(100, [
                [610, pagoda(90, 2, "gold"), 0.7],
                [1320, pagoda(90, 2, "gold"), 0.7],
            ]),
        ],
        // The height of 96 replaces the default 540, so these slips are placed between y 0 and 96,
        // about the horizon, and stay off the ground where people fight.
        over: () =>
            wash({ w: WIDE, y: 0, h: 160 }, "#fff08a", [380, 50], 7, 0.4) +
            drifting(26, 8, () => rect(-4, -8, 8, 16, 1, "#ffe05a", edged(1.1)) + line("M0 -4V4M-2 0H2", "#d8301c", 1.3), WIDE, 96),
    },
    sea: {
        mood: "summer",
        seed: 12,
        // The river is laid down to y 120 although the deck begins at 92. The ground is painted
        // afterwards and covers the overlap, so no gap can open between water and planks.
        behind: mood =>
            sky(mood, { w: WIDE, h: 70, base: 52, seed: 3, peaks: 0.4 }) +
            river(mood, 50, 120, 5) +
            times(7, i => put(130 + i * 270, 66, junk(pick(["white", "red", "gold"], i)), 0.34)).join(""),
        // Planks start at 92 and are 448 high, which ends exactly at the picture's lower edge of
        // 540. The gratings are added after them because later SVG lies on top.
        ground: () =>
            planks({ w: WIDE, y: 92, h: 448 }, ["#f0c488", "#d09a5c", "#7a4a24"], 4) + [520, 1010, 1500].map(x => hatch(x)).join(""),
        // The rail is a single thing standing at x 0 that spans the full width: 64 posts at steps
        // of 30 make 1920. Foot lines grow from rail (100) over shields (101) and masts (106) to
        // cargo (112), from the back to the front.
        far: () => [
            stand(
                0,
                100,
                rect(0, -26, WIDE, 7, 3, gradient(["#d8844a", "#8a4a22"]), edged(2.4)) +
                    rect(0, -6, WIDE, 9, 3, gradient(["#b8683a", "#6a3416"]), edged(2.4)) +
                    times(64, i => rect(i * 30 + 4, -20, 7, 16, 2, gradient(["#e8a868", "#96562a"]), edged(1.6))).join(""),
            ),
            ...row(
                13,
                101,
                4,
                i =>
                    circle(
                        0,
                        -14,
                        13,
                        gradient(
                            pick(
                                [
                                    ["#ff8a5a", "#b8241a"],
                                    ["#8ad0ff", "#1f5c98"],
                                    ["#ffe08a", "#b06c14"],
                                ],
                                i,
                            ),
                            "round",
                        ),
                        edged(2.4),
                    ) + circle(0, -14, 5, "#ffe9a0", edged(1.6)),
                0.95,
            ),
            ...along(106, [
                [
                    560,
                    put(
                        0,
                        0,
                        line("M0 0V-110", CONTOUR, 17) +
                            line("M0 0V-110", "#b8783e", 11) +
                            line("M-60 -84L0 -108L60 -84M-30 0L0 -104L30 0", CONTOUR, 2.4),
                    ),
                ],
                [
                    1240,
                    line("M0 0V-110", CONTOUR, 17) +
                        line("M0 0V-110", "#b8783e", 11) +
                        line("M-60 -84L0 -108L60 -84M-30 0L0 -104L30 0", CONTOUR, 2.4),
                ],
            ]),
            ...row(8, 112, 6, i => pick([crate(), jar(), drum(), crate()], i), 0.72),
        ],
        // Replaces the default bushes and rocks at the near edge. With a foot line of 452 to 459
        // these stand below y 420, where field lays its darkening strip over them.
        near: () =>
            row(
                16,
                452,
                7,
                i => pick([crate(), "", jar(), ellipse(0, -3, 22, 8, "none", { stroke: "#d8b07a", "stroke-width": 6 }), "", crate()], i),
                0.9,
            ),
    },
    ashes: {
        mood: "ashes",
        seed: 53,
        // Of the eleven ruins, numbers 1, 5 and 9 get two storeys. Odd numbers get smoke, so the
        // tall ones smoke too. The smoke is part of the house's own drawing and shrinks with it by
        // the row's scale.
        far: mood => [
            ...row(14, 90, 2, () => tree("bare", mood), 0.6),
            ...row(
                11,
                98,
                5,
                i =>
                    house({ w: 96, roof: "dark", ruined: true, storeys: i % 4 === 1 ? 2 : 1 }) +
                    (i % 2 ? put(10, -66, smoke(120, 60, "#3a2c34")) : ""),
                0.66,
            ),
            ...row(8, 106, 9, i => pick([campfire(), rock(mood.rock, i), cart("none")], i), 0.6),
        ],
        over: () =>
            drifting(120, 4, random =>
                circle(0, 0, 1 + random() * 2, pick(["#ffb03a", "#ff7a2a", "#ffe08a"], Math.floor(random() * 3)), { opacity: 0.9 }),
            ),
    },
    pass: {
        mood: "pass",
        seed: 61,
        behind: mood =>
            sky(mood, { w: WIDE, h: 100, base: 60, seed: 5, clouds: false }) + cliff(["#e8dcc0", "#b09a7c@.5", "#86705a"], 3, 14),
        // The walls are moved left by 110, half their width of 220, to centre them on their place:
        // about 540 that means 430 to 650, with bastions at 430 and 660 to close the ends. Change
        // a wall's width and both the shift and the bastions must follow.
        far: mood => [
            ...row(9, 92, 7, () => tree("pine", mood), 0.6),
            ...along(97, [
                [540, put(-110, 0, cityWall(220, 40)), 1],
                [960, gate({ w: 150, roof: "red" }), 0.72],
                [1380, put(-110, 0, cityWall(220, 40)), 1],
                [430, bastion(44, 70)],
                [660, bastion(44, 70)],
                [1260, bastion(44, 70)],
                [1500, bastion(44, 70)],
            ]),
            ...row(10, 106, 3, i => pick([rock(mood.rock, i), banner(70, "red"), rock(mood.rock, i + 1)], i), 0.66),
        ],
    },
    willows: {
        mood: "spring",
        seed: 71,
        // The water reaches from 56 to 100, but the default ground begins at 84 and is painted
        // later, so the visible strip is 28 high. The junks come after the river in the sum, or
        // the water would cover them.
        behind: mood =>
            sky(mood, { w: WIDE, h: 80, base: 46, seed: 9, peaks: 0.9 }) +
            hills(WIDE, 50, 8, mood.hill, 5, 70) +
            river(mood, 56, 100, 8) +
            times(6, i => put(190 + i * 310, 76, junk(pick(["white", "gold", "blue"], i)), 0.36)).join(""),
        // Every fourth tree, starting with number 3, is a round one: 7 of the 30, against 23
        // willows.
        far: mood => [
            ...row(30, 97, 5, i => tree(i % 4 === 3 ? "round" : "willow", mood, i), 0.68),
            ...row(16, 100, 2, () => reeds(mood), 0.7),
            ...along(99, [
                [720, bridge(120, 22), 0.8],
                [1330, house({ w: 90, roof: "green" }), 0.6],
            ]),
        ],
    },
    camp: {
        mood: "autumn",
        seed: 83,
        // undefined fills the place of tent's second argument so that the third can be given. That
        // one is true for tents 0, 3, 6, 9 and 12.
        far: mood => [
            ...wood(mood, 83, 44, 0.6),
            ...row(14, 101, 4, i => tent(pick(["gold", "white", "red"], i), undefined, i % 3 === 0), 0.66),
            ...row(13, 110, 7, i => pick([cart("grain"), haystack(), rack(), sack(), campfire()], i), 0.6),
        ],
        over: () =>
            drifting(60, 6, random => path("M-4 0Q0 -4 5 0Q0 3 -4 0Z", pick(["#f07c28", "#ffc25a", "#c8441c"], Math.floor(random() * 3)))),
    },
    glade: {
        mood: "summer",
        seed: 91,
        // This layer must be plain text, so the things from row are reduced to their svg and
        // joined. They skip inDepth that way, and the order of joining decides what covers what:
        // the rows have to go from the rear at 62 to the front at 82. Seeds 20 to 22 keep the
        // three rows from looking alike, and the pale veil comes last to lie over them.
        behind: mood =>
            rect(0, 0, WIDE, 100, 0, gradient(["#2c6a4a", "#6ab068"])) +
            times(3, i =>
                row(
                    34,
                    62 + i * 10,
                    20 + i,
                    k =>
                        tree(
                            pick(["round", "poplar", "pine"], k),
                            { ...mood, leaf: ["#5a9a5a", "#3a7a50", "#245a44"], bloom: ["#5aa25a", "#3a7a50", "#245a44"] },
                            k,
                        ),
                    0.8,
                )
                    .map(({ svg }) => svg)
                    .join(""),
            ).join("") +
            rect(0, 0, WIDE, 100, 0, gradient(["#d8ffb0/.0", "#d8ffb0/.4"])),
        far: mood => [
            ...wood(mood, 91, 44, 0.72),
            ...row(7, 100, 8, () => hut(78), 0.68),
            ...row(14, 106, 3, i => pick([bush(mood.leaf, "#ff5a4a"), haystack(), rock(mood.rock, 2)], i), 0.62),
        ],
        // Nine shafts of light in one path. A shaft is 100 wide at the top and 180 at y 470 and
        // leans to the left: number 1 goes from 180 to 280 above and from -60 to 120 below.
        over: () =>
            path(
                times(9, i => d`M${i * 240 - 60} 0L${i * 240 + 40} 0L${i * 240 - 120} 470L${i * 240 - 300} 470Z`).join(""),
                gradient(["#fff8c0/.3", "#fff8c0/0"]),
            ),
    },
    cliffs: {
        mood: "night",
        seed: 103,
        // The river gets a copy of the mood with its own water colours; the shared mood stays
        // untouched for the other layers. The dashed line that links the ships continues with T,
        // which mirrors the previous control point, so after the first dip to 92 it swings up and
        // down in turn at steps of 172, the same step as the ships. A torch at 1.5 inside a ship
        // at 0.52 ends up at 0.78.
        behind: mood =>
            sky(mood, { w: WIDE, h: 90, base: 50, seed: 12, sun: 0.3, clouds: false, peaks: 0.6 }) +
            mountains({ w: WIDE, base: 66, high: 70, count: 7, colour: "#c8503c", mist: "#e88a5a", seed: 4 }) +
            river({ ...mood, water: ["#ff9a5a", "#8a4a7a@.5", "#2c2c6a"] }, 58, 102, 8) +
            times(11, i => put(90 + i * 172, 88, junk(pick(["black", "red"], i)) + (i % 2 ? put(-8, -40, torch(0), 1.5) : ""), 0.52)).join(
                "",
            ) +
            line("M60 84Q146 92 232 84T404 84T576 84T748 84T920 84T1092 84T1264 84T1436 84T1608 84T1780 84", CONTOUR, 3, {
                "stroke-dasharray": "5 3",
            }),
        far: mood => [
            ...row(14, 101, 3, i => pick([rock(["#e8a080", "#a85440@.5", "#5c2c34"], i), tree("pine", mood, i), reeds(mood)], i), 0.72),
            ...row(9, 106, 6, () => torch(48), 0.8),
        ],
        over: () =>
            wash({ w: WIDE, y: 40, h: 180 }, "#ff7a3a", [420, 90], 4, 0.22) +
            drifting(80, 4, random => circle(0, 0, 1 + random() * 1.8, "#ffb04a", { opacity: 0.9 })),
    },
    rice: {
        mood: "evening",
        seed: 113,
        // The crops stand at 84, right on the horizon, so they close the edge between sky and
        // ground. Their slots are about 174 wide for a width of 150, and the random shift may make
        // neighbours overlap.
        far: mood => [
            ...wood(mood, 113, 30, 0.56),
            ...row(11, 84, 4, i => crops(150, 16, mood, i, i % 3 === 0), 1),
            ...row(6, 98, 8, i => pick([hut(76), granary(56)], i), 0.66),
            ...row(9, 107, 2, i => pick([haystack(), reeds(mood), cart("hay")], i), 0.6),
        ],
        near: mood => [...row(10, 446, 5, i => crops(150, 20, mood, i), 1)],
    },
    snow: {
        mood: "winter",
        seed: 127,
        // The walls are 300 wide here and shifted by 150, so they reach from 410 to 710 and from
        // 1210 to 1510. The bastions at 700 and 1220 stand at the inner ends, towards the gate at
        // 960. STONE is passed by name only to reach the argument for snow behind it.
        far: mood => [
            ...wood(mood, 127, 46, 0.64),
            ...along(97, [
                [960, gate({ w: 150, roof: "blue", snow: true }), 0.72],
                [560, put(-150, 0, cityWall(300, 36, STONE, true))],
                [1360, put(-150, 0, cityWall(300, 36, STONE, true))],
                [700, bastion(42, 66, STONE, true)],
                [1220, bastion(42, 66, STONE, true)],
            ]),
            ...row(12, 106, 3, i => pick([rock(mood.rock, i), tree("pine", mood, i), banner(66, "blue")], i), 0.6),
        ],
        over: () => drifting(420, 5, random => circle(0, 0, 1 + random() * 2.2, "#fff", { opacity: 0.9 })),
    },
    bamboo: {
        mood: "summer",
        seed: 137,
        // The white wash belongs to the back layer: it veils the mountains but lies behind the
        // bamboo, which comes with the far things.
        behind: mood =>
            sky(mood, { w: WIDE, h: 100, base: 74, seed: 15, peaks: 1.05, sun: null }) +
            wash({ w: WIDE, y: 20, h: 90 }, "#ffffff", [400, 30], 3, 0.8),
        // The fence is one thing over the full width, 48 posts at steps of 40 from 12 to 1892. A
        // post is two lines, a wide dark one and a thinner one a unit shorter on top, which leaves
        // an outline.
        far: mood => [
            ...row(64, 95, 6, i => tree("bamboo", mood, i), 0.78),
            ...row(9, 103, 4, i => pick([rock(mood.rock, 1), bush(mood.leaf), hut(70)], i), 0.66),
            stand(
                0,
                108,
                rect(0, -7, WIDE, 8, 2, gradient(["#d8a468", "#8a5a2c"]), edged(2)) +
                    times(48, i => line(`M${i * 40 + 12} 0V-28`, CONTOUR, 6) + line(`M${i * 40 + 12} 0V-27`, "#c08a4e", 3)).join("") +
                    line(times(48, i => `${i ? "T" : "M"}${i * 40 + 12} -25${i === 0 ? "Q32 -16 52 -25" : ""}`).join(""), "#8a5a2c", 2.6),
            ),
        ],
    },
    jungle: {
        mood: "jungle",
        seed: 149,
        // As in the glade, rows of trees are flattened to text and have to be joined from the rear
        // (60) to the front (74). The leaves get paler, bluish colours of their own through a copy
        // of the mood.
        behind: mood =>
            rect(0, 0, WIDE, 100, 0, gradient(mood.sky)) +
            times(2, i =>
                row(36, 60 + i * 14, 40 + i, k => tree("palm", { ...mood, leaf: ["#6cc09a", "#3a8a70", "#22665a"] }, k), 0.95)
                    .map(({ svg }) => svg)
                    .join(""),
            ).join("") +
            rect(0, 0, WIDE, 110, 0, gradient(["#e8ffd0/0", "#e8ffd0/.5"])),
        far: mood => [
            ...row(40, 95, 8, i => tree(pick(mood.trees, i), mood, i), 0.82),
            ...row(6, 102, 3, () => hut(78, 24), 0.7),
            ...row(18, 107, 5, i => pick([bush(mood.bloom), bush(mood.leaf, "#ff5a6a"), rock(mood.rock, i)], i), 0.68),
        ],
        near: mood =>
            row(22, 452, 9, i => pick([bush(mood.leaf, "#ffb03a"), tree("palm", mood, i), bush(mood.bloom), rock(mood.rock, 1)], i), 0.8),
    },
    shades: {
        mood: "shades",
        seed: 157,
        // Trees 0, 3, 6 and so on are willows, 8 of 24; the rest are bare. The red blossoms are
        // open curves fanning out from the top of the stem, so they are stroked and have no fill.
        far: mood => [
            ...row(24, 92, 3, i => tree(i % 3 ? "bare" : "willow", mood, i), 0.72),
            ...row(18, 101, 7, i => pick([tombstone(), stoneLamp("#9affd8"), tombstone()], i), 0.76),
            ...along(100, [
                [960, bridge(230, 34, "#7ab4a8"), 0.9],
                [480, gate({ w: 120, roof: "dark", portal: ["#0c2430", "#2a9a8a@.7", "#c8fff0"] }), 0.62],
                [1450, pagoda(70, 3, "dark"), 0.7],
            ]),
            ...row(
                40,
                110,
                5,
                () =>
                    line("M0 0V-16", "#3a6a5a", 2) +
                    path("M0 -16Q-10 -18 -9 -26M0 -16Q-5 -22 -3 -29M0 -16Q5 -22 4 -29M0 -16Q10 -18 9 -26", "none", {
                        stroke: "#ff3a4e",
                        "stroke-width": 2.4,
                        "stroke-linecap": "round",
                    }),
                0.74,
            ),
        ],
        // The glow is laid first and the bright core over it. Both are round, so the rotation that
        // drifting adds has no visible effect.
        over: () =>
            wash({ w: WIDE, y: 60, h: 420 }, "#c8fff0", [520, 40], 6, 0.2) +
            drifting(34, 5, () => glow(0, 0, 13, "#9affd8", 0.8) + circle(0, 0, 2.4, "#f0fff8")),
    },
    towerHall: {
        mood: "night",
        seed: 163,
        behind: () => hall(["#6a5a6e", "#4a3e56"], "#8a4a34"),
        // The ten pools of light are centred at 96, 288, 480 and so on, the same places as the
        // pillars in far. The two step widths must change together.
        ground: () =>
            paving({ w: WIDE, y: 92, h: 448 }, ["#c0b0b4", "#94848e", "#574a5c"], 4) +
            times(10, i => ellipse(96 + i * 192, 130, 120, 36, gradient(["#ffd27a/.4", "#ffd27a/0"], "round"))).join(""),
        // Even spacing is wanted indoors, so times is used and not row. In a bay of 192 the pillar
        // stands at 96, the shelf halfway to the next one at 192, and lanterns hang at 140 and 245
        // on either side of the shelf. The last shelf is centred on 1920 and half of it leaves the
        // picture.
        far: () => [
            ...times(10, i => stand(i * 192 + 96, 99, pillar(100))),
            ...times(10, i => stand(i * 192 + 192, 94, shelf(i))),
            ...times(10, i => stand(i * 192 + 140, 99, put(0, -82, lantern(0, 0, 1.1)) + put(105, -82, lantern(0, 0, 1.1)))),
        ],
        near: () => row(14, 456, 3, i => pick([stoneLamp(), "", crate(), jar(), ""], i), 1),
    },
    towerFire: {
        mood: "ashes",
        seed: 173,
        // The eight streams come after the cliff so that they run over its face. They widen on the
        // way down, from 18 at y 30 to 60 at y 100, and their lower ends vanish under the paving
        // that starts at 92.
        behind: () =>
            rect(0, 0, WIDE, 100, 0, gradient(["#3a0c14", "#d8481e"])) +
            cliff(["#a84a38", "#6a2a2c@.5", "#3c1820"], 5, 10) +
            times(8, i =>
                path(
                    d`M${i * 240 + 90} 30Q${i * 240 + 84} 70 ${i * 240 + 70} 100H${i * 240 + 130}Q${i * 240 + 112} 60 ${i * 240 + 108} 30Z`,
                    gradient(["#fff08a", "#ff8a1e@.5", "#ff4a1e"]),
                    edged(2),
                ),
            ).join(""),
        // The cracks cover y 112 to 512, inside the paving, and must follow it in the sum to stay
        // visible.
        ground: () =>
            paving({ w: WIDE, y: 92, h: 448 }, ["#8a5c58", "#6a444a", "#341c26"], 6) +
            cracks({ w: WIDE, y: 112, h: 400 }, ["#3a1018", "#ff6a1e", "#ffe88a"], 5, 15),
        far: () => [
            ...row(
                16,
                102,
                3,
                i => pick([rock(["#c86a54", "#7a3638@.5", "#3c1c28"], i), torch(50), rock(["#c86a54", "#7a3638@.5", "#3c1c28"], 1)], i),
                0.85,
            ),
        ],
        near: () => row(20, 452, 4, i => rock(["#c86a54", "#7a3638@.5", "#3c1c28"], i), 0.95),
        // Count, seed and shape match the sparks of the ashes field, so they fall in the very same
        // places there and here.
        over: () =>
            drifting(120, 4, random =>
                circle(0, 0, 1 + random() * 2, pick(["#ffb03a", "#ff7a2a", "#ffe08a"], Math.floor(random() * 3)), { opacity: 0.9 }),
            ),
    },
    towerDepth: {
        mood: "night",
        seed: 181,
        behind: () => rect(0, 0, WIDE, 100, 0, gradient(["#140a34", "#5a2a94"])) + cliff(["#7a5ab8", "#4a3484@.5", "#281c54"], 8, 10),
        ground: () =>
            paving({ w: WIDE, y: 92, h: 448 }, ["#8c7cc0", "#645498", "#33265e"], 8) +
            cracks({ w: WIDE, y: 112, h: 400 }, ["#2a1a54", "#a05af0", "#f0d0ff"], 9, 12),
        far: () => [
            ...row(
                26,
                102,
                3,
                i =>
                    pick(
                        [
                            crystal(),
                            rock(["#b8a8e0", "#6a5a9c@.5", "#33285c"], i),
                            crystal(["#ffffff", "#7ae8ff@.4", "#2a6ac8"], "#7ad8ff"),
                        ],
                        i,
                    ),
                0.85,
            ),
        ],
        near: () => row(18, 454, 4, i => pick([crystal(), "", rock(["#b8a8e0", "#6a5a9c@.5", "#33285c"], i), ""], i), 0.95),
        over: () => drifting(70, 4, () => glow(0, 0, 8, "#e8b0ff", 0.7) + circle(0, 0, 1.5, "#fff")),
    },
    static: {
        mood: "winter",
        seed: 191,
        behind: mood =>
            sky({ ...mood, sky: ["#5c6470", "#b8c0c8@.6", "#f0f2f4"] }, { w: WIDE, h: 104, base: 78, seed: 6, sun: null, clouds: false }) +
            // a test card fades into the sky
            times(7, i => {
                // Seven stripes of 274.5 make 1921.5, just enough to cover 1920 without a gap at
                // the right. The list has one colour per stripe; with more stripes than colours
                // the text undefined would end up in the gradient. The fade reaches zero at 84,
                // where the ground begins.
                const colour = ["#f4f4f4", "#f0d43a", "#3ad0d8", "#4ac83a", "#d84ac8", "#e03a2a", "#3a4ae0"][i];
                return rect(i * 274.5, 0, 274.5, 84, 0, gradient([`${colour}/.6`, `${colour}/.4@.5`, `${colour}/0`]));
            }).join(""),
        // Keeps the default ground with its road, grass islands and litter, but feeds it a
        // bleached palette. The seed has to be repeated because the callback is not given it.
        ground: mood =>
            openGround(
                {
                    ...mood,
                    ground: ["#ffffff", "#e4e8ec", "#aab2bc"],
                    road: ["#f0f0f2", "#c8ccd2", "#7c848e"],
                    leaf: ["#f4f6f8", "#b0b8c0", "#6c747e"],
                },
                191,
            ),
        far: mood => [
            ...row(20, 92, 5, i => tree("bare", mood, i), 0.66),
            ...row(13, 99, 3, () => aerial(76), 0.85),
            ...row(
                12,
                107,
                7,
                i =>
                    television(
                        pick(
                            [
                                ["#ffffff", "#8a949e"],
                                ["#a8e0ff", "#3a6ab8"],
                                ["#ffd0a8", "#c8582a"],
                            ],
                            i,
                        ),
                    ),
                0.82,
            ),
        ],
        // A speck uses two random numbers for width and colour, then three more in drifting. The
        // scan lines, 90 at steps of 6 down to y 534, share one path element, which keeps the
        // output small.
        over: () =>
            drifting(900, 5, random => rect(0, 0, 3 + random() * 3, 2, 0, random() > 0.5 ? "#fff" : "#2a2e36", { opacity: 0.5 })) +
            path(times(90, i => `M0 ${i * 6}H1920`).join(""), "none", { stroke: "#10141c", "stroke-width": 1, opacity: 0.08 }),
    },
    palace: {
        mood: "autumn",
        seed: 197,
        behind: () =>
            hall(["#e8b45a", "#b87a2c"], "#a83422") + times(5, i => put(192 + i * 384, 88, roof(130, 70, 40, "gold"), 1)).join(""),
        // The carpet lies between 196 and 356. Its two lines of diamonds run 20 inside the edges,
        // at 216 and 336, and repeat at 60, so 32 of them fill the width. The wash comes last and
        // shades carpet and pattern together.
        ground: () =>
            paving({ w: WIDE, y: 92, h: 448 }, ["#f8e4b8", "#e0bc80", "#a07440"], 4) +
            path("M0 196H1920V356H0Z", gradient(["#d8402c", "#b82a1c"]), { stroke: "#ffcf5a", "stroke-width": 7 }) +
            path(times(32, i => d`M${i * 60 + 30} 216l14 -9l14 9l-14 9ZM${i * 60 + 30} 336l14 -9l14 9l-14 9Z`).join(""), "#ffcf5a", {
                opacity: 0.8,
            }) +
            wash({ w: WIDE, y: 190, h: 170 }, "#5a0c0a", [200, 40], 4, 0.3),
        // Eleven pillars from 0 to 1920 put half a pillar at both ends, and the furnishings stand
        // midway between them. The curtains have a foot line of 60 and are lifted by 60, so they
        // hang from the top edge while their foot line stays behind that of the pillars.
        far: () => [
            ...times(11, i => stand(i * 192, 99, pillar(100))),
            ...times(10, i => stand(i * 192 + 96, 101, pick([jar("#4a8ad0"), drum(), torch(40), lantern(0, -60, 1.4)], i), 0.95)),
            ...times(6, i => stand(i * 384, 60, put(0, -60, curtain(84, 96)) + put(0, -60, curtain(84, 96), 1, true))),
        ],
        near: () => row(14, 456, 3, i => pick([torch(40), "", jar("#c83a2a"), ""], i), 1),
        // Three beams, 28 wide at the top and 380 at y 440, centred on 300, 960 and 1620. They
        // fade from 0.42 to nothing.
        over: () =>
            path(
                [300, 960, 1620].map(x => d`M${x - 14} 0H${x + 14}L${x + 190} 440H${x - 190}Z`).join(""),
                gradient(["#fffbe0/.42", "#fffbe0/0"]),
            ),
    },
    roofs: {
        mood: "night",
        seed: 211,
        behind: mood => sky(mood, { w: WIDE, h: 104, base: 70, seed: 7, sun: null, peaks: 0.7, clouds: false }) + light(1180, 34, 24, mood),
        ground: () => tiles(["#6f7cb4", "#4c588e", "#262c58"]),
        // Houses 1, 4, 7, 10 and 13 get a second storey, which breaks up the skyline between the
        // two pagodas.
        far: () => [
            ...row(15, 98, 5, i => house({ w: 100, roof: pick(["dark", "blue", "purple"], i), storeys: i % 3 === 1 ? 2 : 1 }), 0.7),
            ...along(98, [
                [420, pagoda(76, 4, "dark"), 0.7],
                [1500, pagoda(76, 4, "dark"), 0.7],
            ]),
        ],
        near: () => [
            stand(0, 470, rect(0, -10, WIDE, 16, 4, gradient(["#a8b0d8", "#4a5288"]), edged(2.6))),
            ...row(10, 462, 4, i => pick([jar(), "", lantern(0, -26, 1.2), ""], i), 1),
        ],
    },
    clouds: {
        mood: "heaven",
        seed: 223,
        behind: mood => sky(mood, { w: WIDE, h: 104, base: 74, seed: 9, peaks: 0.8 }),
        // Emptying the flowers and whitening the leaves goes into a copy of the mood, so trees in
        // the far layer keep their colours. Because this does not go through openGround, there is
        // no road, island or litter. The rows of cloud lie over the meadow.
        ground: mood =>
            meadow({ ...mood, leaf: ["#ffffff", "#e8dcf8", "#c8bce8"], flowers: [] }, { w: WIDE, y: 84, h: 456, seed: 5, lush: 0 }) +
            cloudRows(mood),
        far: mood => [
            ...row(9, 97, 6, i => house({ w: 100, roof: pick(["gold", "blue", "red"], i), storeys: 1 + (i % 2) }), 0.7),
            ...along(99, [[960, gate({ w: 140, roof: "gold", storeys: 2, portal: ["#fff8d0", "#ffd87a"] }), 0.66]]),
            ...row(14, 104, 2, i => tree(pick(["pine", "round"], i), mood, i), 0.58),
            ...row(30, 110, 4, () => cloud(0, 0, 0.62)),
        ],
        near: () => row(20, 462, 4, () => cloud(0, 0, 1.1)),
        over: () => drifting(40, 4, () => glow(0, 0, 8, "#fff0a0", 0.8) + circle(0, 0, 1.6, "#fff")),
    },
    street: {
        mood: "evening",
        seed: 227,
        behind: mood => sky(mood, { w: WIDE, h: 104, base: 74, seed: 9, peaks: 0.5, sun: 0.8 }),
        ground: () => asphalt(),
        // Fifteen blocks at steps of 128 fill the 1920 exactly, the first centred at 64. Sizes and
        // colours come from lists of three and go together, while the list of four runs against
        // them, so neighbours vary more than the short lists suggest. The street trees take leaf
        // colours for their bloom.
        far: mood => [
            ...times(15, i =>
                stand(
                    64 + i * 128,
                    90,
                    flats(
                        pick([104, 90, 116], i),
                        pick([3, 4, 3, 2], i),
                        pick(
                            [
                                ["#f4c8a8", "#c88a78"],
                                ["#c8d8e0", "#8a9cb0"],
                                ["#f0dca0", "#c0a468"],
                            ],
                            i,
                        ),
                        i,
                    ),
                    0.92,
                ),
            ),
            ...row(12, 99, 3, i => tree(pick(["round", "poplar"], i), { ...mood, bloom: mood.leaf }, i), 0.6),
            ...times(8, i => stand(120 + i * 240, 110, streetLamp(), 0.82)),
        ],
        // The light strip spans the whole width from y 454 to 464; the bushes with a foot line of
        // 474 or more stand in front of it.
        near: mood => [
            stand(0, 462, rect(0, -8, WIDE, 10, 2, gradient(["#e8e4dc", "#a8a49c"]), edged(2))),
            ...row(12, 474, 5, i => pick([bush(mood.leaf), "", bush(mood.bloom)], i), 0.9),
        ],
    },
};

/** A grating in the deck. */
const hatch = (x: number): string =>
    rect(x - 74, 214, 148, 78, 4, gradient(["#8a5228", "#5e3416"]), edged(2.6)) +
    rect(x - 66, 221, 132, 64, 2, "#3a1c0e") +
    line(
        times(10, i => `M${x - 60 + i * 13.3} 222V284`).join("") + times(4, i => `M${x - 65} ${232 + i * 14}H${x + 65}`).join(""),
        "#c08a50",
        4.4,
        { "stroke-linecap": "butt" },
    );

/** Roof tiles from the ridge down to the eaves. */
function tiles([lit, own, dark]: [string, string, string]): string {
    const rows: string[] = [];
    // Rows grow by 1.3 towards the viewer. y must advance by the old height before high is raised,
    // or gaps would open: the rows start at 92, 109, 127.3 and 146.9. The seventeenth starts at
    // 520 and runs past the lower edge, and the next start, 557.8, ends the loop.
    for (let y = 92, high = 17, i = 0; y < 540; y += high, high += 1.3, i++) {
        const wide = high * 1.5;
        // Odd rows move left by half a tile, so the joints are staggered; the two extra tiles make
        // up for that at the right edge. The sides of a tile go down half its height, and the
        // curve, whose control point lies a full height lower, sinks by the other half. The tip
        // therefore just touches the start of the next row.
        rows.push(
            path(
                times(
                    WIDE / wide + 2,
                    k => d`M${(k - (i % 2) / 2) * wide} ${y}h${wide}v${high * 0.5}q${-wide / 2} ${high} ${-wide} 0Z`,
                ).join(""),
                gradient([own, lit]),
                { stroke: dark, "stroke-width": 2.2 },
            ),
        );
    }
    const area = { w: WIDE, y: 92, h: 448 };
    // The rows are reversed so that upper ones are painted later and their rounded tips with the
    // outline lie over the row below. The dark base shows between the tips. The ridge comes last
    // and hides the straight top of the first row.
    return (
        rect(0, 88, WIDE, 452, 0, dark) +
        rows.reverse().join("") +
        wash(area, dark, [340, 80], 5, 0.55) +
        wash(area, "#c8d0ff", [420, 70], 6, 0.3) +
        rect(0, 88, WIDE, 9, 3, gradient(["#a8b0d8", "#4a5288"]), edged(2.2))
    );
}

const cloudRows = (mood: Mood): string =>
    times(9, i => {
        // Nearer rows are lower and larger: from y 150 at scale 1 to y 470 at scale 1.8.
        const [y, scale] = [150 + i * 40, 1 + i * 0.1];
        // Odd rows are offset by half a step of 260 and a further 37 per row, so no columns form.
        // The remainder brings back clouds that run out at the right: in row 3 the last one would
        // be at 2061 and lands at 61.
        return times(8, k =>
            put(
                ((k + (i % 2) / 2) * 260 + i * 37) % 2000,
                y,
                ellipse(0, 0, 92, 13, gradient([mood.ground[0], mood.ground[2]]), { opacity: 0.55 }) +
                    line("M-60 -5Q-40 -12 -20 -5T20 -5T60 -5", "#fff", 3.4, { opacity: 0.9 }),
                scale,
            ),
        ).join("");
    }).join("") + wash({ w: WIDE, y: 100, h: 420 }, "#ffd8ec", [360, 60], 4, 0.4);

/** A street with kerb, crossing and worn lines. */
function asphalt(): string {
    const area = { w: WIDE, y: 120, h: 340 };
    // The road lies between 132 and 440, and the kerbs, 8 high, are centred on these two edges and
    // painted last to cover its outline. The crossings at 620 and 1400 have eight bars at steps of
    // 36; a bar starts 2 further right than the one above and slants by 4, which gives the
    // crossing a slight lean.
    return (
        paving({ w: WIDE, y: 88, h: 452 }, ["#dccdbc", "#b8a898", "#7a6c6a"], 3) +
        rect(0, 132, WIDE, 308, 0, gradient(["#8a8696", "#6a6678"]), { stroke: "#4a4658", "stroke-width": 3 }) +
        wash(area, "#a8a4b4", [300, 60], 4, 0.4) +
        wash(area, "#3c384c", [200, 40], 5, 0.34) +
        times(24, i => rect(i * 84 + 10, 281, 46, 7, 2, "#fff2c8", { opacity: 0.75 })).join("") +
        [620, 1400]
            .map(x => times(8, i => path(d`M${x + i * 2} ${146 + i * 36}h104l4 20h-104Z`, "#fffaf0", { opacity: 0.78 })).join(""))
            .join("") +
        rect(0, 128, WIDE, 8, 2, gradient(["#f0e8dc", "#b0a89c"]), edged(2)) +
        rect(0, 436, WIDE, 8, 2, gradient(["#f0e8dc", "#b0a89c"]), edged(2))
    );
}

/**
 * The number in the key comes from FIELDS, so the order of the table has no influence on it. Two
 * names with the same number would collide and the later entry would win. Object.entries gives
 * back plain strings, hence the cast; the Record type makes sure that no field name lacks an
 * entry.
 */
export const FIELD_PICTURES: Pictures = Object.fromEntries(
    Object.entries(DRAWN).map(([name, one]) => [`BATTLE_BG${FIELDS[name as FieldName]}_jpg`, field(one)]),
);
