/*
 * Draws the town: one large picture of the ground and one small picture for each house in
 * `HOUSES`. `STREETS` guides the ground twice, as rounded paths to paint and as straight corners
 * from which `away` tells how near a point is, so that plants keep off the streets and the houses.
 * The houses are not part of the ground picture; `building` puts each drawing from `DRAWN` on a
 * canvas of its own, and `wholeTown` sets the same drawings on the ground at their places. Both
 * draw a house round the middle of its foot, so the two ways agree.
 */
import type { Picture, Pictures } from "../interface/picture";
import { letters } from "../letters";
import { BRONZE } from "../palette";
import { sign } from "../signs";
import { circle, ellipse, gradient, line, path, rect } from "../svg";
import { granary, house, hut, lantern, pagoda, plate, roof } from "./kit/houses";
import { cloud, hills, meadow, sky, streets, water } from "./kit/land";
import { MOODS } from "./kit/moods";
import { away, CONTOUR, d, edged, glow, inDepth, put, shadow, stand, times } from "./kit/pen";
import { bush, lotus, reeds, tree } from "./kit/plants";
import { bridge, cave, crate, drum, haystack, jar, junk, noticeBoard, rack, rock, sack, stall, stoneLamp } from "./kit/things";
import { palisade } from "./kit/walls";
import { FOOT, HOUSES, TOWN } from "./townPlan";

/**
 * Both the ground and the houses take colours from this mood, such as the smithy's turf and the
 * rocks at the cave.
 */
const mood = MOODS.spring;

/** The streets, on which `PathProxy` lets people walk. */
const STREETS = [
    "M60 560L170 502L396 394L452 428L570 440",
    "M396 394L317 291L419 254",
    "M396 394L524 335L462 288",
    "M524 335L569 270L470 225L492 165",
    "M524 335L648 285L640 205",
    "M524 335L724 370L810 376",
    "M648 285L724 370L855 291L953 349L1080 350",
    "M648 285L729 233L800 186",
    "M855 291L729 233L710 156L590 148",
    "M953 349L967 448L850 434",
    "M967 448L1150 434",
    // To the houses at the edge, where nobody strolls.
    "M317 291L210 250",
    "M317 430L205 400",
];

/**
 * Turns a way of straight lines into a path with rounded corners. The result is only for painting;
 * distances are still measured along the straight way.
 */
const crossing = (way: string): string => {
    const points = corners(way);
    return points
        .map(([x, y], i) => {
            // The two ends stay where they are, so that streets which start or stop at the same
            // crossing still meet there. A way of two points has no other corners and comes out
            // unchanged.
            if (!i || i === points.length - 1) return `${i ? "L" : "M"}${x} ${y}`;
            // A point 22% of the way to the neighbouring corner. As this is less than half, the
            // curves at both ends of a stretch cannot run into each other.
            const toward = ([tx, ty]: number[]) => [x + (tx - x) * 0.22, y + (ty - y) * 0.22];
            const [[ax, ay], [bx, by]] = [toward(points[i - 1]), toward(points[i + 1])];
            // A straight line up to the curve, then a bend with the old corner as its control
            // point. At (170, 502), between (60, 560) and (396, 394), the bend starts near (145.8,
            // 514.8) and ends near (219.7, 478.2).
            return d`L${ax} ${ay}Q${x} ${y} ${bx} ${by}`;
        })
        .join("");
};

/** The round place before the mansion, with a compass of stone. */
const plaza = (x: number, y: number): string => {
    const [lit, own, edge] = mood.road;
    // Sixteen lines from the edge of the inner disc, 22 by 13, to just inside the paved one, 63 by
    // 37.5. Down is shortened against across, so that the round place seems to lie flat.
    const spokes = times(16, i => {
        const angle = (i / 16) * 2 * Math.PI;
        return d`M${x + Math.cos(angle) * 22} ${y + Math.sin(angle) * 13}L${x + Math.cos(angle) * 62} ${y + Math.sin(angle) * 37}`;
    });
    // The edge colour fills an ellipse 3 wider than the paving and shows as its rim. The inner
    // disc is painted after the spokes and covers their inner ends.
    return (
        ellipse(x, y + 3, 68, 42, "#2c4a1c", { opacity: 0.2 }) +
        ellipse(x, y, 66, 40, edge) +
        ellipse(x, y, 63, 37.5, gradient([lit, own])) +
        line(spokes.join(""), edge, 1.8, { opacity: 0.5 }) +
        ellipse(x, y, 46, 27, "none", { stroke: edge, "stroke-width": 2, opacity: 0.6 }) +
        ellipse(x, y, 22, 13, gradient(["#fff6dc", "#e8c888"]), { stroke: edge, "stroke-width": 2 }) +
        path(d`M${x - 22} ${y}A22 13 0 0 1 ${x + 22} ${y}A11 6.5 0 0 1 ${x} ${y}A11 6.5 0 0 0 ${x - 22} ${y}Z`, "#b8683a", {
            opacity: 0.75,
        }) +
        ellipse(x - 11, y, 2.6, 1.6, "#fff6dc") +
        ellipse(x + 11, y, 2.6, 1.6, "#b8683a")
    );
};

/**
 * `corners` and `riverAt` are constants declared further down. That works because they are first
 * needed inside `draw`, which must not be called before the module has finished loading.
 */
const GROUND: Picture = {
    w: TOWN.w,
    h: TOWN.h,
    scale: 1.5,
    draw: () => {
        const { w, h } = TOWN;
        // True if the point is nearer than `wide` to at least one street. The meadow asks with 30,
        // the plants with 30 or 44, and `shades` with 38.
        const street = (x: number, y: number, wide: number) => STREETS.some(way => away(corners(way), x, y) < wide);
        // Besides the distance to the streets, this keeps a box round each house empty: half its
        // width and 8 more to either side, from 34 above its foot to 44 below, where the name
        // board hangs.
        const free = (x: number, y: number, room: number) =>
            !street(x, y, room) &&
            !Object.values(HOUSES).some(({ x: hx, y: hy, w: hw }) => Math.abs(x - hx) < hw * 0.5 + 8 && y > hy - 34 && y < hy + 44);
        /** A tree here would hide the feet of people who walk behind it, so that they seem to stand on its top. */
        const shades = (x: number, y: number): boolean => [20, 40, 60, 80].some(up => street(x, y - up, 38));
        // The skyline beyond the river. Numbers 3, 8, 13 and 18 are pagodas; the others are houses
        // whose roofs go through four colours, with two storeys on the blue ones.
        const far = times(19, i =>
            stand(
                20 + i * 70 + ((i * 23) % 30),
                122 + (i % 3) * 3,
                i % 5 === 3
                    ? pagoda(44, 4, "grey")
                    : house({ w: 82, roof: (["grey", "blue", "red", "green"] as const)[i % 4], storeys: i % 4 === 1 ? 2 : 1 }),
                i % 5 === 3 ? 0.62 : 0.44,
            ),
        );
        // These trees stand at nearly the same height as the far houses and share one `inDepth`
        // list with them, so that houses and trees mix.
        const groves = times(34, i =>
            stand(i * 39 + ((i * 13) % 26), 126 + (i % 4) * 3, tree(mood.trees[i % 3], mood, i), 0.38 + (i % 3) * 0.05),
        );
        // Multiplying and taking remainders scatters 260 spots that are the same at every drawing;
        // spot 1 is (411, 376). Height counts 1.6 times in the distance, so 30 straight up or down
        // is as far as 48 sideways. `all` is the list left by the first filter, so a spot is also
        // measured against earlier ones that this step drops. The index in `map` counts the spots
        // that remain: a moved street or house can change the kind of many plants.
        const garden = times(260, i => [((i * 397) % 1280) + ((i * 31) % 17), 165 + ((i * 211) % 300)] as const)
            .filter(([x, y]) => free(x, y, 30) && y > riverAt(x) + 26)
            .filter(([x, y], i, all) => all.slice(0, i).every(([ox, oy]) => Math.hypot(x - ox, (y - oy) * 1.6) > 48))
            .map(([x, y], i) => {
                // A tree needs more room than a bush, must hide nobody and falls only on even
                // numbers, which also keeps `i / 2` whole for the list. Number 6 picks entry 3, a
                // bamboo. "round" is listed twice and so comes up twice in five.
                if (free(x, y, 44) && !shades(x, y) && i % 2 === 0)
                    return stand(x, y, tree((["round", "pine", "willow", "bamboo", "round"] as const)[(i / 2) % 5], mood, i), 0.74);
                // What cannot be a tree, odd spots as well as even ones too close to a street,
                // becomes a bush, a flowering bush or a rock by turns.
                return [
                    stand(x, y, bush(mood.leaf, i % 2 ? "#ff7a5a" : undefined), 0.62),
                    stand(x, y, bush(mood.bloom), 0.5),
                    stand(x, y, rock(mood.rock, i), 0.5),
                ][i % 3];
            });
        // The near bank is followed to the right as far as 1320, then the far bank back to the
        // left, 17 higher. Left of 260 the river widens step by step: at 0 the near bank lies at
        // 222 and the far one at 192, which is 30 apart.
        const river = `M-20 ${riverAt(-20)}${times(34, i => d`L${i * 40} ${riverAt(i * 40)}`).join("")}V${140}${times(34, i => d`L${1320 - i * 40} ${riverAt(1320 - i * 40) - 17 - Math.max(0, 260 - 1320 + i * 40) * 0.05}`).join("")}Z`;
        // The plaza comes after the streets and covers the point where several of them meet at
        // (648, 285). All that stands upright goes into one `inDepth` list after the flat ground,
        // and the dark gradient at the lower edge lies over everything.
        return (
            sky(mood, { w, h, base: 104, seed: 11, sun: 0.36, peaks: 0.95 }) +
            hills(w, 106, 14, mood.hill, 3, h) +
            inDepth([...far, ...groves]) +
            meadow(mood, { w, y: 128, h: h - 128, seed: 21, lush: 5, bare: (x, y) => street(x, y, 30) }) +
            water(river, mood, { w, y: 134, h: 24, seed: 8 }) +
            put(250, 152, bridge(76, 14)) +
            put(905, 148, bridge(70, 13)) +
            streets(
                STREETS.map(way => ({ d: crossing(way), w: 27 })),
                mood.road,
                1,
            ) +
            plaza(648, 285) +
            inDepth([
                ...garden,
                stand(470, 150, put(0, 0, junk("white")), 0.3),
                stand(1010, 146, put(0, 0, junk("red")), 0.34),
                ...[
                    [210, 148],
                    [620, 148],
                    [1190, 146],
                ].map(([x, y]) => stand(x, y, lotus(), 0.7)),
                ...[
                    [60, 236],
                    [150, 176],
                    [560, 160],
                    [1240, 162],
                ].map(([x, y]) => stand(x, y, reeds(mood), 0.6)),
                ...[
                    [592, 316],
                    [704, 316],
                    [592, 252],
                    [700, 250],
                ].map(([x, y]) => stand(x, y, stoneLamp(), 0.62)),
                ...[
                    [255, 470],
                    [420, 446],
                    [890, 466],
                    [1030, 462],
                ].map(([x, y]) => stand(x, y, stoneLamp(), 0.7)),
                stand(20, 470, tree("willow", mood, 5), 1),
                stand(80, 218, tree("willow", mood, 7), 0.95),
                stand(1262, 520, tree("round", mood, 6), 1.2),
                stand(700, 520, bush(mood.bloom), 1),
                stand(760, 506, bush(mood.leaf, "#ff7a5a"), 0.9),
                stand(360, 520, bush(mood.leaf), 1.1),
                stand(500, 512, rock(mood.rock, 2), 0.9),
                stand(1080, 520, bush(mood.leaf), 1.1),
            ]) +
            rect(0, 430, w, 110, 0, gradient(["#0f2a10/0", "#0f2a10/.34"]))
        );
    },
};

/** The near bank of the river, which bends down at the left. */
const riverAt = (x: number): number => 152 + Math.sin(x / 140) * 3 + (x < 130 ? ((130 - x) / 130) ** 2 * 70 : 0);

/**
 * Reads only ways written with one `M` and then `L`, with one space between the numbers: "M60
 * 560L170 502" becomes [60, 560] and [170, 502]. Another letter, such as an `H`, would end up
 * inside a number and give `NaN`.
 */
const corners = (way: string): number[][] =>
    way
        .slice(1)
        .split("L")
        .map(point => point.split(" ").map(Number));

/**
 * Each sign takes 15, its size of 14 and the gap of 1, and 20 is added for the margins. Two signs
 * make a board 50 wide, three make 65.
 */
const nameBoard = (name: string, y = 12): string =>
    put(0, y, plate(letters(name, 0, 5, { font: "print", size: 14, gap: 1 }), name.length * 15 + 20));

/** A portal of bronze and cloud that leads to other worlds. */
const portal = (): string =>
    shadow(52, 10) +
    path("M-46 2L-40 -10H40L46 2Z", gradient(["#f3ebd8", "#a99d88"]), edged()) +
    glow(0, -62, 66, "#7ad8ff", 0.6) +
    circle(0, -62, 45, CONTOUR) +
    circle(0, -62, 43, gradient(BRONZE)) +
    circle(0, -62, 36, CONTOUR) +
    circle(0, -62, 34.4, gradient(["#ffffff", "#9af0ff@.3", "#4a8af0@.65", "#3a2a9a"], "round")) +
    line("M-22 -62A22 22 0 0 1 14 -80M22 -62A22 22 0 0 1 -14 -44M-11 -62A11 11 0 0 1 6 -72M11 -62A11 11 0 0 1 -6 -52", "#fff", 3, {
        opacity: 0.75,
    }) +
    times(8, i => {
        // Eight gems at a radius of 39.6, the middle of the bronze ring between 36 and 43.
        const angle = (i / 8) * 2 * Math.PI;
        // Rounded to tenths to keep the SVG text short: for the second gem 39.6 times the cosine
        // of 45 degrees becomes 28.
        return circle(
            Math.round(Math.cos(angle) * 39.6 * 10) / 10,
            Math.round((-62 + Math.sin(angle) * 39.6) * 10) / 10,
            3.6,
            gradient(["#d8fff0", "#2a9a7a"], "round"),
            edged(1.2),
        );
    }).join("") +
    put(0, -104, roof(34, 12, 16, "blue")) +
    put(-44, 2, cloud(0, -6, 0.46)) +
    put(46, 2, cloud(0, -6, 0.5));

/** A smithy that floats on a rock of its own. */
const smithy = (): string =>
    ellipse(0, 8, 40, 6, "#0c1408", { opacity: 0.2 }) +
    path(
        "M-58 -32Q-52 -18 -34 -14Q-22 -2 -4 0Q12 -4 30 -14Q52 -18 58 -32Q0 -22 -58 -32Z",
        gradient(["#c8a884", "#7a5a48@.6", "#4e3a38"]),
        edged(),
    ) +
    line("M-30 -24L-22 -12M4 -22L0 -6M32 -24L26 -14", "#3a2828", 1.8, { opacity: 0.6 }) +
    ellipse(0, -32, 59, 10, gradient([mood.ground[0], mood.ground[2]]), edged(2)) +
    put(-6, -32, house({ w: 74, roof: "dark", open: true })) +
    put(
        38,
        -30,
        path("M-9 0H9L6 -8H12V-14H-14Q-12 -8 -6 -8Z", gradient(["#a8b4c4", "#4c5868"]), edged(2)) + glow(0, -16, 14, "#ff9a3a", 0.8),
    ) +
    rect(16, -100, 12, 24, 2, gradient(["#c88a6a", "#7a4030"]), edged(2)) +
    glow(22, -102, 15, "#ff9a3a", 0.7) +
    cloud(-48, -10, 0.36) +
    cloud(48, -6, 0.4);

/** The houses, each round the middle of its foot. */
export const DRAWN: Record<keyof typeof HOUSES, () => string> = {
    // The terrace is 22 high, so the house is raised by 22 to stand on it. The steps are painted
    // over the terrace, and the board comes last, in front of them.
    btnMansion: () =>
        path("M-70 -2L-62 -22H62L70 -2Z", gradient(["#fbf1dc", "#b8a88c"]), edged()) +
        line("M-66 -12H66", "#8a7e6a", 1.6) +
        path("M-20 -22L-26 2H26L20 -22Z", gradient(["#fff8e6", "#c8b898"]), edged(2)) +
        line("M-21 -16H21M-23 -10H23M-24 -4H24", "#8a7e6a", 1.4) +
        put(0, -22, house({ w: 108, roof: "gold", storeys: 2 })) +
        [-48, 48].map(x => put(x, -1, stoneLamp(), 0.62)).join("") +
        nameBoard("府邸"),
    btnPet: () =>
        put(0, 0, hut(74)) +
        put(-58, 4, palisade(30, 14)) +
        put(30, 4, palisade(30, 14)) +
        sign("noto:paw-prints", -11, -62, 22) +
        put(50, 0, haystack(), 0.4) +
        nameBoard("宠物"),
    btnShop: () =>
        put(0, 0, house({ w: 92, roof: "purple", open: true })) +
        sign("own:ingot", -15, -64, 30) +
        put(-58, 4, jar("#f2c14a"), 0.8) +
        put(58, 4, jar("#f2c14a"), 0.8) +
        nameBoard("元宝铺"),
    btnFuben: () =>
        put(0, 0, cave(["#1c0c3a", "#6a35d0@.7", "#e8a8ff"]), 1.08) +
        put(-66, 4, rock(mood.rock, 1), 0.7) +
        put(70, 6, rock(mood.rock, 0), 0.6) +
        put(0, -78, sign("game-icons:crowned-skull:gold", -13, -16, 26)) +
        nameBoard("秘境"),
    btnDoor: () => portal() + nameBoard("归途"),
    btnTavern: () =>
        put(0, 0, house({ w: 92, roof: "red", storeys: 2, open: true })) +
        put(-56, 4, jar(), 0.9) +
        put(-66, 8, jar("#a85a34"), 0.74) +
        nameBoard("酒馆"),
    // The board hangs at 8 instead of 12, closer under the floating rock.
    btnMake: () => smithy() + nameBoard("打造", 8),
    btnDepot: () =>
        put(-22, 0, granary(78, "green")) +
        put(40, 2, granary(58)) +
        put(-58, 8, sack(), 0.8) +
        put(20, 12, sack(), 0.7) +
        put(58, 12, crate(), 0.8) +
        nameBoard("仓库"),
    btnBarrack: () =>
        put(0, 0, house({ w: 118, roof: "blue" })) +
        put(64, 8, rack(), 0.8) +
        put(-50, 10, drum(), 0.62) +
        put(0, -106, sign("noto:crossed-swords", -15, -14, 30)) +
        nameBoard("军营"),
    // These parts are plain strings, not items for `inDepth`, so their order in the code is their
    // depth. The stall at the back has to come first, and the crate and the sack after both
    // stalls.
    btnMarket: () =>
        put(34, -22, stall(["noto:teapot", "noto:books", "noto:amphora", "noto:wrapped-gift"], "blue"), 0.9) +
        put(-30, 0, stall(["noto:red-apple", "noto:peach", "noto:fish", "noto:tangerine"])) +
        put(44, 4, crate(), 0.8) +
        put(64, 6, sack(), 0.8) +
        nameBoard("集市"),
    btnUnion: () => put(0, 0, house({ w: 108, roof: "green", storeys: 2 })) + put(50, 6, stoneLamp(), 0.7) + nameBoard("军团"),
    btnWanted: () => put(0, 0, noticeBoard(), 0.94) + put(46, 4, lantern(0, -30), 0.8) + nameBoard("悬赏"),
};

/**
 * The foot lies `FOOT` above the lower edge of the canvas, which leaves room for the name board
 * below the house. `DRAWN` is looked up only when the picture is drawn.
 */
const building = (name: keyof typeof HOUSES): Picture => {
    const { w, h } = HOUSES[name];
    return { w, h, draw: () => put(w / 2, h - FOOT, DRAWN[name]()) };
};

/**
 * The pictures are filed under the `key` of each house, not under its name in `HOUSES`. The cast
 * is needed because `Object.entries` returns names as plain strings. A new house also needs an
 * entry in `DRAWN`, and the type of `DRAWN` makes the compiler ask for it.
 */
export const TOWN_PICTURES: Pictures = {
    [TOWN.key]: GROUND,
    ...Object.fromEntries(Object.entries(HOUSES).map(([name, { key }]) => [key, building(name as keyof typeof HOUSES)])),
};

/** The town with its houses, for contact sheets. */
export const wholeTown = (): string =>
    GROUND.draw() + inDepth(Object.entries(HOUSES).map(([name, { x, y }]) => stand(x, y, DRAWN[name as keyof typeof HOUSES]())));
