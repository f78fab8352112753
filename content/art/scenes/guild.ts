/*
 * Draws the guild's ground, a picture for each house in GUILD_HOUSES and a small marker for the
 * guild war, and hands them out as one map from picture key to size and drawing. Ground and houses
 * stay separate pictures that share only the plan: the ground reads it to keep plants off the
 * houses, while each house is drawn round the middle of its foot and then shifted into its own
 * frame. Plants are scattered by arithmetic on their index, not by chance, so the layout is the
 * same on each call.
 */
import type { Picture, Pictures } from "../interface/picture";
import { letters } from "../letters";
import { sign } from "../signs";
import { ellipse, gradient, line, rect } from "../svg";
import { GUILD_HOUSES } from "./guildPlan";
import { granary, house, plate } from "./kit/houses";
import { hills, meadow, sky, streets } from "./kit/land";
import { MOODS } from "./kit/moods";
import { away, d, inDepth, put, stand, times } from "./kit/pen";
import { bush, tree } from "./kit/plants";
import { banner, crate, drum, jar, noticeBoard, pennon, rack, rock, sack, stoneLamp, torch } from "./kit/things";
import { bastion, cityWall, gate } from "./kit/walls";
import { FOOT } from "./townPlan";

const W = 960;
const H = 540;
const mood = MOODS.summer;

/**
 * Allots 15 to each character, its size of 14 plus the gap of 1, and 20 for the two ends: 商店 gets
 * a board 50 wide, 军团战 one of 65.
 */
const nameBoard = (name: string, y = 12): string =>
    put(0, y, plate(letters(name, 0, 5, { font: "print", size: 14, gap: 1 }), name.length * 15 + 20));

/** The houses, each round the middle of its foot. */
const DRAWN: Record<keyof typeof GUILD_HOUSES, () => string> = {
    btnHall: () =>
        put(0, -2, house({ w: 118, roof: "green", storeys: 2, open: true })) +
        put(-66, 5, stoneLamp(), 0.66) +
        put(66, 5, stoneLamp(), 0.66) +
        nameBoard("大厅"),
    btnShop: () =>
        put(0, 0, house({ w: 94, roof: "purple", open: true })) +
        sign("noto:shopping-bags", -14, -62, 28) +
        put(-58, 5, jar("#f2c14a"), 0.8) +
        put(56, 6, crate(), 0.8) +
        nameBoard("商店"),
    btnDonate: () =>
        put(0, 0, granary(66, "gold")) +
        put(-42, 6, sack(), 0.74) +
        put(42, 6, sack(), 0.66) +
        sign("own:coin", -11, -48, 22) +
        nameBoard("捐献"),
    btnFarwar: () =>
        put(0, 0, gate({ w: 128, roof: "red", hall: false }), 0.9) +
        put(-66, 6, banner(70, "red"), 0.8) +
        put(50, 6, banner(70, "red"), 0.8) +
        nameBoard("军团战"),
    btnTask: () => put(0, 0, noticeBoard(), 0.98) + put(50, 6, drum(), 0.56) + nameBoard("任务"),
    btnAtt: () =>
        put(0, 0, house({ w: 78, roof: "blue", open: true })) +
        sign("noto:martial-arts-uniform", -13, -56, 26) +
        put(-54, 7, rack(), 0.6) +
        put(52, 7, drum(), 0.6) +
        nameBoard("技能", 10),
};

/** The trodden ways between the houses. */
const WAYS = [
    "M392 190Q470 240 520 300T500 560",
    "M92 230Q220 250 330 240T520 300",
    "M340 350Q420 360 510 380",
    "M676 214Q640 270 520 300",
    "M856 238Q850 330 700 370T510 400",
    "M652 536Q600 470 510 430",
    "M-20 400Q120 410 230 450T500 520",
    "M900 560Q800 440 846 290",
];

/**
 * Reads each "x y" pair out of the path text, control points included, so a way is measured along
 * straight lines through them and not along its curve. Pairs must be whole numbers parted by one
 * space.
 */
const corners = (way: string): number[][] => [...way.matchAll(/(-?\d+) (-?\d+)/g)].map(([, x, y]) => [Number(x), Number(y)]);

/** The guild's own ground behind its wall. */
const GROUND: Picture = {
    w: W,
    h: H,
    scale: 1.5,
    draw: () => {
        const onWay = (x: number, y: number, room: number) => WAYS.some(way => away(corners(way), x, y) < room);
        // A plant needs 46 of room from the ways, and must miss a box round each house: half its
        // width plus 10 to either side, from 60 above its foot to 50 below. For the shop that is x
        // 7 to 177 and y 146 to 256.
        const free = (x: number, y: number) =>
            !onWay(x, y, 46) &&
            Object.values(GUILD_HOUSES).every(({ x: hx, y: hy, w }) => Math.abs(x - hx) > w / 2 + 10 || y < hy - 60 || y > hy + 50);
        // Candidates fall on x 10 to 949 and y 150 to 529; number 1 lands on 407, 361. One is
        // dropped if it lies within 56 of an earlier free candidate, even one that was itself
        // dropped, with height counted 1.5 times. The kind goes by the index after filtering, so
        // moving a house can change plants elsewhere. Trees stand only above y 400; below it their
        // turn gives a rock.
        const garden = times(200, i => [((i * 397) % 940) + 10, 150 + ((i * 211) % 380)] as const)
            .filter(([x, y]) => free(x, y))
            .filter(([x, y], i, all) => all.slice(0, i).every(([ox, oy]) => Math.hypot(x - ox, (y - oy) * 1.5) > 56))
            .map(([x, y], i) =>
                i % 3 === 1 && y < 400
                    ? stand(x, y, tree(mood.trees[i % mood.trees.length], mood, i), 0.66)
                    : stand(x, y, [bush(mood.leaf, "#ff7a5a"), rock(mood.rock, i), bush(mood.bloom)][i % 3], 0.52),
            );
        // Painted from back to front: the meadow starts at the wall's foot, y 124, and covers what
        // hangs below it. Torches share one inDepth call with the garden so that both are ordered
        // together.
        return (
            sky(mood, { w: W, h: H, base: 84, seed: 17, sun: 0.7, peaks: 1 }) +
            hills(W, 92, 14, mood.hill, 5, H) +
            inDepth([
                ...times(24, i => stand(i * 41 + ((i * 17) % 20), 112, tree(mood.trees[i % mood.trees.length], mood, i), 0.5)),
                stand(0, 124, cityWall(W, 26)),
                ...times(5, i => stand(60 + i * 210, 126, bastion(40, 58), 0.86)),
                ...times(4, i => stand(165 + i * 210, 124, pennon(80, (["red", "gold", "teal", "red"] as const)[i]), 0.8)),
            ]) +
            meadow(mood, { w: W, y: 124, h: H - 124, seed: 23, lush: 5, bare: (x, y) => onWay(x, y, 30) }) +
            streets(
                WAYS.map(way => ({ d: way, w: 30 })),
                mood.road,
                1,
            ) +
            square(520, 320) +
            inDepth([
                ...garden,
                ...[
                    [430, 262],
                    [612, 262],
                    [424, 388],
                    [700, 326],
                ].map(([x, y]) => stand(x, y, torch(46), 0.8)),
            ]) +
            rect(0, 420, W, 120, 0, gradient(["#0f2a10/0", "#0f2a10/.3"]))
        );
    },
};

/** Where the guild gathers. */
const square = (x: number, y: number): string => {
    const [lit, own, edge] = mood.road;
    // Twenty spokes, 18 degrees apart, run from the rim of the green disc to just inside the
    // paving. The first goes from x + 46 to x + 124.
    const spokes = times(20, i => {
        const angle = (i / 20) * 2 * Math.PI;
        const [across, down] = [Math.cos(angle), Math.sin(angle)];
        return d`M${x + across * 46} ${y + down * 26}L${x + across * 124} ${y + down * 70}`;
    });
    return (
        ellipse(x, y + 4, 134, 78, "#2c4a1c", { opacity: 0.2 }) +
        ellipse(x, y, 131, 75, edge) +
        ellipse(x, y, 127, 72, gradient([lit, own])) +
        line(spokes.join(""), edge, 2, { opacity: 0.4 }) +
        ellipse(x, y, 88, 50, "none", { stroke: edge, "stroke-width": 2.4, opacity: 0.5 }) +
        ellipse(x, y, 46, 26, gradient(["#58b888", "#2c7a58"]), { stroke: "#ffe08a", "stroke-width": 3 }) +
        sign("game-icons:flying-flag:gold", x - 17, y - 17, 34)
    );
};

/**
 * Joins plan and drawing by button name. The Record type of DRAWN makes a house without a drawing
 * a type error.
 */
const places = Object.entries(GUILD_HOUSES).map(([name, place]) => ({ ...place, draw: DRAWN[name as keyof typeof DRAWN] }));

/** A stronghold on the map of the guild war; its foot is 10 px above the lower edge. */
const STAGE: Picture = {
    w: 64,
    h: 80,
    // The pennon comes first, so the bastion covers its lower end.
    draw: () => put(32, 70, put(0, -44, pennon(24, "red")) + put(0, 0, bastion(40, 42))),
};

export const GUILD: Pictures = {
    UNION_BG_jpg: GROUND,
    UNION_STAGE_png: STAGE,
    ...Object.fromEntries(places.map(({ key, w, h, draw }) => [key, { w, h, draw: () => put(w / 2, h - FOOT, draw()) }])),
};

/** The ground with its houses, for contact sheets. */
export const wholeGuild = (): string => GROUND.draw() + inDepth(places.map(({ x, y, draw }) => stand(x, y, draw())));
