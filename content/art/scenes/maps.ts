/*
 * Paints the map backgrounds for areas, realms, the guild war and the whole land. A Land gives
 * mood and scenery, an AreaMap gives the coordinates, and map joins the two when draw is called.
 * The river is routed first, then things are strewn where towns, roads, water and earlier things
 * leave room, and only then is the picture put together from back to front. Each map draws from
 * one seeded generator in a fixed order, so an added or removed random call changes what comes
 * after it.
 */
import { bend } from "../../../src/mission/world/bend";
import { type AreaMap, areaMap, realmMap, warMap } from "../../tables/maps";
import type { Picture, Pictures } from "../interface/picture";
import { circle, define, ellipse, gradient, group, line, numbers, path, rect } from "../svg";
import { granary, house, hut, pagoda } from "./kit/houses";
import { cloud, stream, wash } from "./kit/land";
import { MOODS, type Mood, type MoodName } from "./kit/moods";
import { aerial, crystal, flats, streetLamp, television } from "./kit/odd";
import { away, CONTOUR, d, edged, glow, inDepth, put, stand, type Thing, times } from "./kit/pen";
import { bush, crops, reeds, tree } from "./kit/plants";
import { bridge, campfire, cart, cave, charms, haystack, jar, junk, rack, rock, smoke, stoneLamp, tent, tombstone } from "./kit/things";
import { bastion, cityWall, palisade } from "./kit/walls";

/**
 * The river grid depends on this size: 49 columns 20 apart span 0 to 960, and 19 rows 30 apart
 * span 0 to 540. Several positions further down, such as the strip of clouds at y 544, are plain
 * numbers and do not follow a change here.
 */
const W = 960;
const H = 540;
type Point = [x: number, y: number];

/**
 * Scenery is cycled by the running number of placed things, so the list must not be empty. Hidden
 * is read by the index of the place in the plan and needs an entry for every hidden place there.
 * All these drawings are made around their own origin, with the foot near y 0.
 */
interface Land {
    mood: MoodName;
    /** What is strewn over the land, often things first. */
    scenery: ((mood: Mood, i: number) => string)[];
    /** What stands at the hidden places. */
    hidden: ((mood: Mood) => string)[];
    /** A hidden place through which the river runs; none: no river. */
    river?: 0 | 1 | "between";
    /** Mountains are rare, usual or many. */
    mountains?: number;
}

/** Mountains as on a painted map. */
const mountain = (mood: Mood, i: number): string => {
    // Uses the first and third far colours and skips the second. Even and odd i take turns between
    // them.
    const [far, , near] = mood.far;
    return (
        ellipse(4, 0, 50, 8, "#0c1408", { opacity: 0.2 }) +
        path(
            "M-46 0Q-34 -18 -30 -36Q-24 -50 -16 -36Q-10 -22 -4 -40Q4 -72 14 -58Q20 -40 26 -24Q40 -12 48 0Q0 10 -46 0Z",
            gradient([mood.snow ? "#ffffff" : "#f4f8ec", `${i % 2 ? near : far}@.5`, mood.ground[2]]),
            edged(2.5),
        ) +
        path(
            "M10 -60Q22 -44 26 -24Q36 -12 46 0Q24 4 14 2Q20 -14 12 -26Q14 -40 10 -60ZM-22 -44Q-12 -30 -8 -14Q-4 -4 -12 2Q-20 -10 -18 -22Z",
            "#1c2c40",
            { opacity: 0.26 },
        ) +
        line("M2 -44Q4 -56 9 -58M-28 -30Q-26 -42 -22 -44", "#fff", 3, { opacity: 0.75 }) +
        line("M-6 -22q2 8 -2 16M2 -30q3 10 0 20M-32 -18q1 6 -2 12", "#1c2c40", 1.6, { opacity: 0.3 })
    );
};

/**
 * The tables fix the kind, while map supplies mood and seed later. Without a kind the seed picks
 * from the trees of the mood: with two kinds, seed 3 gives the second.
 */
const grove =
    (kind?: Parameters<typeof tree>[0]) =>
    (mood: Mood, seed: number): string => {
        const random = numbers(seed + 3);
        const one = kind ?? mood.trees[seed % mood.trees.length];
        // Two rows of three, the back row first so that the front row overlaps it. For i = 4 the
        // column is 1 and the row 1, so x starts at 0 and y at 4 before the random shift.
        return times(6, i =>
            put(
                (i % 3) * 18 - 18 + random() * 7,
                Math.floor(i / 3) * 12 - 8 + random() * 4,
                tree(one, mood, seed + i),
                0.4 + random() * 0.08,
            ),
        ).join("");
    };

/**
 * The parts go from back to front, at y -6, 2 and 8. The roof follows i: as second of five scenery
 * entries a village gets i = 1, 6, 11 and so blue, grey, green. In a list of three entries it
 * would keep one colour.
 */
const village = (mood: Mood, i: number): string =>
    put(-16, -6, house({ w: 60, roof: (["grey", "blue", "green"] as const)[i % 3], snow: mood.snow }), 0.5) +
    put(18, 2, hut(54), 0.52) +
    put(2, 8, bush(mood.leaf), 0.4);
const field = (mood: Mood, i: number): string => put(-26, -8, crops(56, 18, mood, i, i % 2 === 0));
const boulders = (mood: Mood, i: number): string => put(-10, 0, rock(mood.rock, i), 0.6) + put(12, 4, rock(mood.rock, i + 1), 0.44);

/**
 * The position in this list counts: entry i takes plan, seed and picture key number i + 1.
 * Inserting or moving an entry therefore gives the lands after it other towns, other random
 * layouts and other keys. Where river is a number, the drawing at that index of hidden stands at
 * the water.
 */
const LANDS: Land[] = [
    {
        mood: "spring",
        scenery: [grove("round"), village, field, grove(), field],
        hidden: [
            ({ leaf }) => put(0, 0, tree("round", { ...MOODS.spring, bloom: leaf }), 0.8),
            () => put(0, 0, haystack(), 0.8) + put(26, 4, palisade(30, 12), 0.6),
        ],
        river: "between",
    },
    {
        mood: "yellow",
        scenery: [
            () => put(-30, 0, charms(60, 3), 0.6),
            grove("bare"),
            field,
            grove("pine"),
            (_, i) => put(0, 0, tent("gold", undefined, i % 2 === 0), 0.5),
        ],
        hidden: [
            () => put(0, 0, pagoda(54, 2, "gold"), 0.7) + put(0, -44, cloud(0, 0, 0.4, MOODS.yellow)),
            mood => put(0, 0, reeds(mood), 0.7),
        ],
        river: 1,
    },
    {
        mood: "ashes",
        scenery: [
            (_, i) =>
                put(0, 0, house({ w: 70, roof: "dark", ruined: true }), 0.56) + (i % 2 ? put(4, -34, smoke(60, 24, "#3a2c34"), 0.8) : ""),
            grove("bare"),
            boulders,
            () => put(0, 0, campfire(), 0.6),
        ],
        hidden: [
            () => put(-30, 0, cityWall(60, 22)) + put(20, 6, jar(), 0.8) + put(34, 8, jar("#a85a34"), 0.7),
            () => put(0, 0, grove("round")(MOODS.autumn, 2), 0.9),
        ],
        river: "between",
    },
    {
        mood: "pass",
        scenery: [
            boulders,
            grove("pine"),
            (_, i) => put(0, 0, bastion(30, 44), 0.6 + (i % 2) * 0.1),
            grove("round"),
            () => put(0, 0, rack(), 0.5),
        ],
        hidden: [
            ({ rock: stone }) => put(-10, 0, rock(stone, 1), 1) + put(16, 3, rock(stone, 0), 0.8),
            mood => put(0, 0, reeds(mood), 0.7),
        ],
        river: 1,
        mountains: 1.5,
    },
    {
        mood: "spring",
        scenery: [grove("willow"), field, village, grove("willow"), () => put(0, 0, granary(44), 0.6)],
        hidden: [
            mood => put(0, 0, tree("willow", mood), 0.85),
            () => put(-10, 0, jar("#f2c14a"), 0.9) + put(10, 3, jar("#f2c14a"), 0.8) + put(0, -6, house({ w: 60, roof: "gold" }), 0.5),
        ],
        river: "between",
        mountains: 0.6,
    },
    {
        mood: "autumn",
        scenery: [
            grove("round"),
            (_, i) => put(0, 0, tent(i % 2 ? "gold" : "white", undefined, false), 0.5),
            field,
            () => put(0, 0, cart("grain"), 0.5),
            grove(),
        ],
        hidden: [
            () => put(0, 0, granary(50, "dark"), 0.7) + put(6, -30, smoke(60, 20, "#3a2c34"), 0.8),
            () => rect(-24, -4, 48, 7, 2, gradient(["#d8a468", "#8a5a2c"]), edged(2)) + put(26, 8, junk("white"), 0.34),
        ],
        river: 1,
    },
    {
        mood: "summer",
        scenery: [grove("bamboo"), village, grove(), field, grove("round")],
        hidden: [
            mood =>
                path("M-44 4Q-20 -24 4 -22Q30 -20 46 4Z", gradient([mood.ground[0], mood.ground[2]]), edged(2.2)) +
                put(2, -16, hut(50), 0.7),
            () => put(0, 6, bridge(64, 12)),
        ],
        river: 1,
    },
    {
        mood: "night",
        scenery: [
            grove("pine"),
            boulders,
            () => put(0, 0, campfire(), 0.6),
            grove("willow"),
            () => put(0, 0, tent("red", undefined, false), 0.5),
        ],
        hidden: [
            () => put(0, 0, rock(["#ffb090", "#d84a34@.5", "#6a2030"], 1), 1.5),
            () => put(0, 6, junk("black"), 0.5) + put(4, -14, campfire(), 0.4),
        ],
        river: 1,
    },
    {
        mood: "evening",
        scenery: [field, grove("willow"), village, field, grove("bamboo")],
        hidden: [
            mood => put(-40, -10, crops(80, 24, mood, 3)),
            mood =>
                path("M-34 6L34 -8M-20 -12L22 10", "none", { stroke: mood.road[1], "stroke-width": 9, "stroke-linecap": "round" }) +
                line("M0 0V-26M-2 -22H18M0 -14H-16", CONTOUR, 5) +
                line("M0 0V-26M-2 -22H18M0 -14H-16", "#d8a468", 2.4),
        ],
        river: "between",
    },
    {
        mood: "winter",
        scenery: [
            grove("pine"),
            boulders,
            village,
            grove("bare"),
            (_, i) => put(0, 0, tent(i % 2 ? "blue" : "white", undefined, false), 0.5),
        ],
        hidden: [
            mood =>
                times(5, i =>
                    put(
                        i * 17 - 34,
                        (i % 2) * 5,
                        ellipse(0, 0, 9, 3, "#8aa4c0") +
                            path("M-9 0Q-6 -11 0 -11Q6 -11 9 0Z", gradient(["#ffffff", mood.ground[2]]), edged(1.8)),
                    ),
                ).join(""),
            () => ellipse(0, 0, 24, 9, "#d8f4ff", edged(1.6)) + line("M-14 -2L-2 2L6 -4M-2 2L4 7", "#6aa4c8", 1.8),
        ],
        river: 1,
        mountains: 1.3,
    },
    {
        mood: "pass",
        scenery: [grove("bamboo"), boulders, grove("pine"), village, grove("bamboo")],
        hidden: [
            () =>
                path("M-34 -6H4L10 0L2 4H-34Z", gradient(["#d8a468", "#8a5a2c"]), edged(2)) +
                line("M-26 4V18M-8 4V14M-26 -6V-18M-8 -6V-16M-30 -16H-4", CONTOUR, 3),
            ({ rock: stone }) =>
                [-22, -4, 14, 28]
                    .map((x, i) => put(x, (i % 2) * 7, rock(stone, 2), 0.42) + put(x, (i % 2) * 7 - 6, rock(stone, 0), 0.28))
                    .join(""),
        ],
        river: 1,
        mountains: 1.8,
    },
    {
        mood: "jungle",
        scenery: [
            grove("palm"),
            grove("bamboo"),
            () => put(0, 0, hut(54, 16), 0.66),
            grove("palm"),
            (mood, i) => put(0, 0, bush(i % 2 ? mood.bloom : mood.leaf), 0.8),
        ],
        hidden: [
            () => put(-34, 0, palisade(68, 18), 0.9),
            () => put(0, 2, cave(["#1c0c1a", "#6a4030@.7", "#ffd08a"], ["#c8b89c", "#8a7a62@.55", "#54483c"]), 0.6),
        ],
        river: "between",
    },
    {
        mood: "shades",
        scenery: [
            grove("bare"),
            () => put(-8, 0, tombstone(), 0.7) + put(12, 4, tombstone(), 0.6),
            grove("willow"),
            boulders,
            () => put(0, 0, stoneLamp("#9affd8"), 0.66),
        ],
        hidden: [() => put(0, 0, stoneLamp(), 1), () => put(0, 6, bridge(66, 13, "#7ab4a8"))],
        river: 1,
    },
];

/**
 * Numbered like the lands, but with plans from realmMap and seeds from 31 up, so a realm does not
 * share its seed with a land or the war map. Entries without river get none, and their roads no
 * bridges.
 */
const REALMS: Land[] = [
    {
        mood: "winter",
        scenery: [
            (_, i) => put(0, 0, television(i % 2 ? ["#ffffff", "#8a949e"] : ["#a8e0ff", "#3a6ab8"]), 0.6),
            grove("bare"),
            () => put(0, 0, aerial(60), 0.7),
            boulders,
        ],
        hidden: [boulders, boulders].map(one => (mood: Mood) => one(mood, 1)),
        mountains: 0.8,
    },
    {
        mood: "autumn",
        scenery: [
            (_, i) => put(0, 0, house({ w: 70, roof: i % 2 ? "gold" : "red" }), 0.6),
            grove("round"),
            () => put(0, 0, rack(), 0.5),
            () => put(0, 0, stoneLamp(), 0.6),
        ],
        hidden: [() => put(0, 0, television(["#ffe0a8", "#d8582c"]), 0.6), () => put(0, 0, television(["#ffe0a8", "#d8582c"]), 0.6)],
        river: "between",
        mountains: 0.6,
    },
    {
        mood: "night",
        scenery: [
            (_, i) => put(0, 0, house({ w: 70, roof: i % 2 ? "dark" : "purple", storeys: 2 }), 0.52),
            grove("pine"),
            grove("bamboo"),
            boulders,
        ],
        hidden: [() => put(0, 0, stoneLamp(), 0.7), () => put(0, 0, stoneLamp(), 0.7)],
        river: "between",
        mountains: 1.4,
    },
    {
        mood: "heaven",
        scenery: [
            () => cloud(0, 0, 0.7),
            (_, i) => put(0, 0, pagoda(46, 2 + (i % 2), "gold"), 0.6),
            () => cloud(0, 0, 0.5),
            grove("round"),
            () => put(0, 0, crystal(["#ffffff", "#ffe08a@.4", "#e8a04a"], "#ffe08a"), 0.5),
        ],
        hidden: [() => cloud(0, 0, 0.8), () => cloud(0, 0, 0.8)],
        mountains: 0.5,
    },
    {
        mood: "evening",
        scenery: [
            (_, i) =>
                put(
                    0,
                    0,
                    flats(
                        70,
                        3 + (i % 2),
                        [
                            ["#f4c8a8", "#c88a78"],
                            ["#c8d8e0", "#8a9cb0"],
                            ["#f0dca0", "#c0a468"],
                        ][i % 3],
                        i,
                    ),
                    0.62,
                ),
            grove("round"),
            () => put(0, 0, streetLamp(), 0.5),
            grove("poplar"),
        ],
        hidden: [() => put(0, 0, streetLamp(), 0.6), () => put(0, 0, streetLamp(), 0.6)],
        mountains: 0.2,
    },
];

/** From the upper to the lower edge, through a place if it must, round the towns by the cheapest way. */
function riverWay({ towns, tower, hidden }: AreaMap, through: Point | null, seed: number): Point[] {
    const [step, columns] = [30, 49];
    const rows = H / step + 1;
    const random = numbers(seed);
    // Cost of leading the river through one grid point. It is asked once per point, so the random
    // part stays the same for all ways that reach the point.
    const price = (x: number, y: number) => {
        // Forces the river through the chosen place: in rows at most 15 from its y, points more
        // than 14 to the side cost a million. The open window is 28 wide and columns are 20 apart,
        // so at least one column stays cheap. For a place at 500, 200 that leaves only x 500 in
        // the row y 210.
        if (through && Math.abs(y - through[1]) <= step / 2 && Math.abs(x - through[0]) > 14) return 1e6;
        // Distance is taken to a spot 22 above the given coordinates. The chosen place is left out
        // by identity, so through has to be the very array from hidden; a copy would make the
        // river shun the place it must reach.
        const near = Math.min(
            ...[...towns, tower, ...hidden.filter(place => place !== through)].map(([tx, ty]) => Math.hypot(tx - x, (ty - 22 - y) * 1.1)),
        );
        // Points nearer than 74 to a place grow dear: at 50 the surcharge is 24 * 9 = 216. The
        // pull to the middle is weak, at most 24 at the side edges, and the random share makes the
        // river wander.
        return (near < 74 ? (74 - near) * 9 : 0) + Math.abs(x - W / 2) * 0.05 + random() * 34;
    };
    // Holds, for each column, the cheapest way that ends there. Ways begin at y -20, above the
    // picture, so the start of the river is out of sight.
    let best = times(columns, i => ({ cost: price(i * 20, -10), way: [[i * 20, -20] as Point] }));
    // Works down row by row. The new list is complete before it replaces best, so all columns of a
    // row are reckoned from the row above.
    for (let row = 0; row < rows; row++)
        best = times(columns, i => {
            const [x, y] = [i * 20, row * step];
            // Any column of the row above may lead here, but the cost of a sideways step grows
            // faster than its length: 12 for one column, about 39 for two, about 78 for three. Two
            // single steps are cheaper than one double step, which keeps bends gentle. On equal
            // cost the leftmost column wins.
            const from = best.reduce(
                (found, one, k) =>
                    one.cost + Math.abs(k - i) ** 1.7 * 12 < found.cost
                        ? { cost: one.cost + Math.abs(k - i) ** 1.7 * 12, way: one.way }
                        : found,
                { cost: Number.POSITIVE_INFINITY, way: [] as Point[] },
            );
            // The way is copied, not extended in place, because several columns may continue from
            // the same one.
            return { cost: from.cost + price(x, y), way: [...from.way, [x, y] as Point] };
        });
    // The end is free: whichever column is cheapest at y 540 wins.
    return best.reduce((found, one) => (one.cost < found.cost ? one : found)).way;
}

/**
 * Smooths a list of points. Inner points become control points and the line passes through the
 * middles between them, so corners are rounded off and inner points are not touched exactly. For 0
 * 0, 10 20, 30 40 it gives M0 0, Q10 20 20 30, L30 40. An empty list gives an empty string.
 */
const curve = (points: Point[]): string =>
    points
        .map(([x, y], i) => {
            const next = points[i + 1];
            return i ? (next ? d`Q${x} ${y} ${(x + next[0]) / 2} ${(y + next[1]) / 2}` : d`L${x} ${y}`) : d`M${x} ${y}`;
        })
        .join("");

/**
 * Joins towns in the order of the plan, so n towns give n - 1 roads. The middle point of each is
 * the control point of a curve and in general not on the road.
 */
const roads = (towns: Point[]): Point[][] => towns.slice(1).map((to, i) => [towns[i], bend(towns[i], to), to]);

/**
 * Tests nine points along the curve, so the result can be larger than the true distance. On a
 * straight road of 160 with its control point halfway they lie 20 apart, and a spot on the road
 * itself may read as up to 10 away.
 */
const distance = ([x, y]: Point, [a, b, c]: Point[]): number =>
    Math.min(
        ...times(9, i => {
            const t = i / 8;
            const at = (p: number, q: number, r: number) => (1 - t) ** 2 * p + 2 * t * (1 - t) * q + t * t * r;
            return Math.hypot(at(a[0], b[0], c[0]) - x, at(a[1], b[1], c[1]) - y);
        }),
    );

/** An area seen from above: roads from town to town, and scenery where it hides none of them. */
const map = (land: Land, plan: AreaMap, seed: number): Picture => ({
    w: W,
    h: H,
    scale: 1.5,
    draw: () => {
        const mood: Mood = MOODS[land.mood];
        // Shared by the three rounds of strewing, the patches and the lights at night, in that
        // order. River and washes get seeds of their own and are not shifted by it.
        const random = numbers(seed * 7 + 1);
        const [lit, own, deep] = mood.ground;
        const all = { w: W, y: 0, h: H };
        const ways = roads(plan.towns);
        // Index 0 is a valid choice, hence the tests for type and undefined instead of truth. With
        // "between" there is no forced place, and the river keeps away from all hidden places.
        const through = typeof land.river === "number" ? plan.hidden[land.river] : null;
        const river = land.river === undefined ? [] : riverWay(plan, through, seed);
        // Without a river 999 stands for far away. It exceeds every limit used below, the largest
        // being 32 + 16 = 48 for mountains, so the same tests work for dry lands.
        const wet = (x: number, y: number) => (river.length ? away(river, x, y) : 999);
        // Circles that strewn things must keep out of. Towns and the tower are only kept free
        // here; nothing is drawn for them. Their circles lie 22 higher than the coordinates, as in
        // the price of the river.
        const taken: [x: number, y: number, room: number][] = [
            ...[...plan.towns, plan.tower].map(([x, y]) => [x, y - 22, 56] as [number, number, number]),
            ...plan.hidden.map(([x, y]) => [x, y, 46] as [number, number, number]),
        ];
        // Hidden things stand 12 below their coordinates and go in without any test, since the
        // plan decides their place.
        const things: Thing[] = plan.hidden.map(([x, y], i) => stand(x, y + 12, land.hidden[i](mood)));
        const strew = (count: number, room: number, each: (i: number) => string, scale = 1) => {
            // Gives up after 40 tries per wanted thing, so a crowded map ends up with fewer things
            // instead of an endless loop.
            for (let tries = 0, placed = 0; tries < count * 40 && placed < count; tries++) {
                const [x, y] = [random() * W, 60 + random() * 460];
                // Height differences count 1.15 times. A bush with room 11 below a town at 300,
                // 200 has to stay 56 + 11 = 67 from the spot 300, 178: at y 250 it reads 66.7 and
                // is refused, at y 251 it reads 67.9 and passes. It must also keep 27 from the
                // river and 18.8 from the roads.
                if (
                    taken.some(([tx, ty, tr]) => Math.hypot(tx - x, (ty - y + 14) * 1.15) < tr + room) ||
                    wet(x, y) < room + 16 ||
                    ways.some(way => distance([x, y], way) < room * 0.8 + 10)
                )
                    continue;
                // Stored 14 above the foot, which cancels the 14 in the test, so two strewn things
                // are compared foot to foot.
                taken.push([x, y - 14, room]);
                // The number moves on only when a thing is placed, so refused spots do not skip
                // entries of the scenery.
                things.push(stand(x, y, each(placed++), scale * (0.9 + random() * 0.25)));
            }
        };
        // The largest go first while there is room, and the smaller rounds fill what is left. The
        // count may be a fraction: 13 * 1.5 = 19.5 allows 20 mountains, as the loop runs while
        // placed is below it.
        strew(13 * (land.mountains ?? 1), 32, i => mountain(mood, i), 0.86);
        strew(34, 22, i => land.scenery[i % land.scenery.length](mood, i));
        strew(44, 11, i => [bush(mood.leaf), rock(mood.rock, i), bush(mood.bloom)][i % 3], 0.42);
        // All roads share one path, so where they meet at a town the half-transparent shadow
        // stroke does not darken twice.
        const road = ways.map(([[ax, ay], [x, y], [bx, by]]) => d`M${ax} ${ay}Q${x} ${y} ${bx} ${by}`).join("");
        // Walks each road in 16 steps and keeps the first point less than 9 from the river, so a
        // road gets at most one bridge.
        const crossings = river.length
            ? ways.flatMap(way =>
                  times(17, i => {
                      const t = i / 16;
                      const at = (k: 0 | 1) => (1 - t) ** 2 * way[0][k] + 2 * t * (1 - t) * way[1][k] + t * t * way[2][k];
                      return [at(0), at(1)] as Point;
                  })
                      .filter(([x, y]) => wet(x, y) < 9)
                      .slice(0, 1),
              )
            : [];
        // Made after the strewing although painted beneath it; moving this up would change the
        // random numbers of all strewn things.
        const patches = times(16, i =>
            ellipse(
                Math.round(random() * W),
                Math.round(60 + random() * 440),
                Math.round(60 + random() * 90),
                Math.round(22 + random() * 30),
                i % 2 ? lit : mood.leaf[1],
                { opacity: i % 2 ? 0.4 : 0.13 },
            ),
        );
        // Clear up to 62 percent of the radius, then darker towards the rim. The middles of the
        // edges reach an opacity of about 0.08, the corners about 0.4.
        const frame = define(
            id =>
                `<radialGradient id="${id}" cx=".5" cy=".5" r=".72"><stop offset=".62" stop-color="#1a0c20" stop-opacity="0"/><stop offset="1" stop-color="#1a0c20" stop-opacity=".42"/></radialGradient>`,
        );
        // Roads cover the river and bridges cover both. Standing things come later and may overlap
        // the roads. The clouds along the bottom hide the edge where the river ends. The lights at
        // night follow the dark frame, so it does not dim them.
        return (
            rect(0, 0, W, H, 0, gradient([lit, `${own}@.5`, own])) +
            patches.join("") +
            wash(all, lit, [260, 130], seed, 0.6) +
            wash(all, deep, [220, 110], seed + 1, 0.5) +
            wash(all, mood.leaf[1], [60, 30], seed + 2, 0.16) +
            (river.length ? stream(curve(river), mood, 27) : "") +
            line(road, mood.road[2], 17, { opacity: 0.55, transform: "translate(0 1.5)" }) +
            line(road, mood.road[1], 12.5) +
            line(road, mood.road[0], 7, { opacity: 0.8 }) +
            crossings.map(([x, y]) => put(x, y + 2, bridge(54, 8), 0.9)).join("") +
            inDepth(things) +
            [...times(9, i => cloud(i * 122 + 20, 544 - (i % 3) * 8, 1.1 + (i % 2) * 0.4, mood))].join("") +
            rect(0, 0, W, H, 0, frame) +
            (mood.night ? times(24, () => glow(random() * W, random() * H, 9, mood.sun, 0.6)).join("") : "")
        );
    },
});

/** The emblem of each area on the map of the whole land, at the place of its name. */
const EMBLEMS: [x: number, y: number, draw: () => string][] = [
    [770, 90, () => put(0, 0, tree("round", MOODS.spring), 0.8)],
    [820, 245, () => put(-22, 0, charms(45, 1), 0.7)],
    [560, 215, () => put(0, 0, house({ w: 72, roof: "gold", storeys: 2 }), 0.62)],
    [690, 160, () => put(0, 0, bastion(34, 50), 0.9)],
    [830, 355, () => put(0, 0, tree("willow", MOODS.spring), 0.74)],
    [690, 275, () => put(0, 0, tent("gold"), 0.6)],
    [590, 350, () => put(0, 0, hut(64), 0.8)],
    [690, 420, () => put(0, 0, junk("red"), 0.56)],
    [810, 455, () => put(0, 0, pagoda(52, 3, "blue"), 0.6)],
    [430, 165, () => put(0, 0, mountain(MOODS.winter, 1), 0.8)],
    [290, 320, () => put(0, 0, tree("bamboo", MOODS.summer), 0.66)],
    [370, 450, () => put(0, 0, tree("palm", MOODS.jungle), 0.8)],
    [140, 190, () => put(0, 0, cave(["#0c2430", "#2a9a8a@.7", "#c8fff0"]), 0.6)],
];

/** All areas on old paper, between the two great rivers. */
const WORLD: Picture = {
    w: W,
    h: H,
    scale: 1.5,
    draw: () => {
        const random = numbers(5);
        const all = { w: W, y: 0, h: H };
        // The land reaches past the left, upper and lower edges, so its shore shows only on the
        // right. The same outline serves as shadow, as land and as clip for the washes.
        const coast = "M905 -20Q880 40 908 84T872 150Q930 176 902 236T930 330Q948 380 914 430T850 506Q820 530 780 560H-20V-20Z";
        const yellow = "M-20 250Q80 226 160 250T300 214Q360 90 450 104T520 190T680 216T800 180T900 130";
        const long = "M-20 410Q90 380 180 402T330 380T470 400T610 392T740 376T860 404T930 380";
        // Keeps hills and trees 66 away from each emblem. The 30 added to x matches the shift with
        // which the emblems are set down.
        const free = (x: number, y: number) => EMBLEMS.every(([ex, ey]) => Math.hypot(ex + 30 - x, (ey + 4 - y) * 1.2) > 66);
        // Odd entries fall only in the left 360 units, so the west gets more hills. All 120 spots
        // are drawn before filtering, so another limit than 46 leaves the places of the trees as
        // they are. Fewer than 46 remain if too few spots are free.
        const hills = times(120, i => [random() * (i % 2 ? 360 : 860), 40 + random() * 490] as Point)
            .filter(([x, y]) => free(x, y))
            .slice(0, 46);
        const trees = times(160, () => [random() * 850, 40 + random() * 490] as Point)
            .filter(([x, y]) => free(x, y))
            .slice(0, 50);
        // The washes fill the whole canvas and are clipped to the land, or they would tint the
        // sea. Emblems get a depth pass of their own after hills and trees, so they lie on top of
        // them whatever their y. The border strokes come last and cover all that runs over the
        // edge.
        return (
            rect(0, 0, W, H, 0, gradient(["#7cc4d8", "#3f94bc"])) +
            times(60, () => line(d`M${860 + random() * 100} ${random() * H}q8 -5 16 0t16 0`, "#fff", 2, { opacity: 0.5 })).join("") +
            path(coast, "#8a5a2c", { transform: "translate(4 6)" }) +
            path(coast, gradient(["#f4e2ae", "#e4c884@.5", "#d8b46c"]), { stroke: "#fff6d8", "stroke-width": 5 }) +
            group(
                wash(all, "#fff4d0", [240, 120], 3, 0.7) +
                    wash(all, "#a87c3c", [200, 110], 8, 0.4) +
                    wash(all, "#8ab04a", [300, 160], 12, 0.4),
                "",
                { "clip-path": define(id => `<clipPath id="${id}"><path d="${coast}"/></clipPath>`) },
            ) +
            stream(yellow, { ...MOODS.pass, water: ["#fff0b0", "#dca040", "#b8782c"] }, 13) +
            stream(long, MOODS.pass, 14) +
            inDepth([
                ...hills.map(([x, y], i) => stand(x, y, mountain(i % 3 ? MOODS.pass : MOODS.summer, i), 0.52)),
                ...trees.map(([x, y], i) => stand(x, y, tree(i % 3 ? "pine" : "round", y > 380 ? MOODS.summer : MOODS.autumn, i), 0.34)),
            ]) +
            inDepth(EMBLEMS.map(([x, y, draw]) => stand(x + 30, y - 2, glow(0, -16, 44, "#fff6d0", 0.9) + draw()))) +
            put(
                900,
                480,
                circle(0, 0, 30, "#f4e2ae", edged(2.4)) +
                    path("M0 -26L7 0L0 26L-7 0Z", gradient(["#e83a24", "#5a2a1c"]), edged(1.8)) +
                    line("M-22 0H-10M10 0H22", CONTOUR, 3),
            ) +
            rect(0, 0, W, H, 0, "none", { stroke: "#5a2c12", "stroke-width": 20 }) +
            rect(9, 9, W - 18, H - 18, 3, "none", { stroke: "#f0c460", "stroke-width": 3 }) +
            rect(15, 15, W - 30, H - 30, 3, "none", { stroke: "#5a2c12", "stroke-width": 1.6, opacity: 0.6 })
        );
    },
};

/** The land that a guild takes stage by stage. */
const WAR: Land = {
    mood: "autumn",
    scenery: [
        grove("round"),
        (_, i) => put(0, 0, tent(i % 2 ? "red" : "blue", undefined, i % 3 === 0), 0.5),
        boulders,
        () => put(0, 0, campfire(), 0.6),
        (_, i) => put(0, 0, bastion(30, 44), 0.56 + (i % 2) * 0.1),
    ],
    hidden: [() => put(0, 0, rack(), 0.8), () => put(0, 0, cart("grain"), 0.7)],
    mountains: 0.7,
};

/**
 * The plans are fetched when this module loads, while the drawing waits for draw. Numbers in the
 * keys start at 1, so the first land becomes MISSION_BG1_jpg with areaMap(1) and seed 1.
 */
export const MAPS: Pictures = {
    UNION_FARWAR_BG_jpg: map(WAR, warMap, 51),
    UI_MISSION_BG_jpg: WORLD,
    ...Object.fromEntries(LANDS.map((land, i) => [`MISSION_BG${i + 1}_jpg`, map(land, areaMap(i + 1), i + 1)])),
    ...Object.fromEntries(REALMS.map((land, i) => [`REALM_BG${i + 1}_jpg`, map(land, realmMap(i + 1), i + 31)])),
};
