/*
 * Paints the wide autumn scene behind the title as one SVG string. `TITLE.draw` joins the layers
 * from back to front: sky, rays, hills with the far wall, a band of trees, meadow, road and
 * leaves, then the city wall with its gate and the things close by. The helpers above it draw
 * single layers and share the size, the middle line and the mood, so that road, gate and sun stay
 * in one line. Scatter comes from index arithmetic or from `numbers(9)`.
 */
import type { Picture } from "../interface/picture";
import { letters } from "../letters";
import { BRONZE } from "../palette";
import { ellipse, gradient, group, line, numbers, path, rect } from "../svg";
import { hills, meadow, sky, wash } from "./kit/land";
import { MOODS } from "./kit/moods";
import { d, edged, inDepth, put, stand, times } from "./kit/pen";
import { bush, tree } from "./kit/plants";
import { drum, rack, rock, stoneLamp } from "./kit/things";
import { bastion, cityWall, gate, STONE } from "./kit/walls";

const W = 1200;
/**
 * The road's outline writes 540 out, and the meadow (398 + 142) and the shade (380 + 160) end
 * there too, so a new height has to be carried into all three.
 */
const H = 540;
const MIDDLE = W / 2;
const mood = MOODS.autumn;

/** Rays of the low sun behind the gate. */
const rays = (x: number, y: number): string =>
    path(
        times(22, i => {
            // The rays are 0.286 radians apart and each is 0.13 wide, so the gaps are a little
            // wider than the rays.
            const [from, to] = [0.05, 0.18].map(shift => (i / 22) * 2 * Math.PI + shift);
            // From (600, 150) the farthest corner of the picture is about 716 away, so a length of
            // 900 keeps the blunt ends out of sight.
            return d`M${x} ${y}L${x + 900 * Math.cos(from)} ${y + 900 * Math.sin(from)}L${x + 900 * Math.cos(to)} ${y + 900 * Math.sin(to)}Z`;
        }).join(""),
        gradient(["#fff6cc/.5", "#fff0b0/0"], "round"),
    );

/** The great wall on the hills, with a watchtower on each height. */
function farWall(heights: [x: number, y: number][]): string {
    const way = heights.map(([x, y], i) => {
        // The first height has none before it and falls back to itself; its values go unused,
        // since the way opens with a plain `M`.
        const [px, py] = heights[i - 1] ?? [x, y];
        // The control point lies 16 below the middle of the two heights, so the wall sags between
        // its towers. From (-20, 300) to (70, 282) it is (25, 307), and the curve passes 8 below
        // the straight line.
        return i ? d`Q${(px + x) / 2} ${(py + y) / 2 + 16} ${x} ${y}` : d`M${x} ${y}`;
    });
    // The dashes sit on the wall's upper rim as battlements. They need butt ends, as round ones
    // would eat up most of the gap of 4.
    return (
        line(way.join(""), "#7a5644", 11) +
        line(way.join(""), "#e2c39c", 7.4) +
        line(way.join(""), "#7a5644", 2.4, { "stroke-dasharray": "3 4", "stroke-linecap": "butt", transform: "translate(0 -5)" }) +
        heights.map(([x, y]) => put(x, y + 6, bastion(38, 50, ["#f2dcb8", "#cfa884@.6", "#a07c64"]), 0.5)).join("")
    );
}

/** The bowl in which a beacon burns. */
const bowl = (): string =>
    path("M-24 -12H24Q22 4 9 6L12 14H-12L-9 6Q-22 4 -24 -12Z", gradient(BRONZE), edged(2.4)) + ellipse(0, -12, 24, 5, "#3a1a10", edged(2));

const road = (): string => {
    // The rows lie at 400, 404.75, 413 and so on to 536, ever farther apart towards the viewer.
    const rows = times(9, i => 400 + i * 3 + i * i * 1.75);
    // Half the road's width: 28 at y 398 and 160 at y 540, as in the outline below. Above 398 the
    // power of a negative number would give `NaN`.
    const half = (y: number) => 28 + ((y - 398) / 142) ** 1.35 * 132;
    // A joint keeps its share of the width from one row to the next, so the joints spread with the
    // road. Odd rows are shifted by half a slab, and the last row runs on to `H`.
    const joints = rows.map((y, i) =>
        times(
            5,
            k =>
                d`M${MIDDLE + half(y) * ((k + 0.25 + (i % 2) / 2) / 2.6 - 1)} ${y}L${MIDDLE + half(rows[i + 1] ?? H) * ((k + 0.25 + (i % 2) / 2) / 2.6 - 1)} ${rows[i + 1] ?? H}`,
        ).join(""),
    );
    const slabs = rows.map(y => d`M${MIDDLE - half(y)} ${y}H${MIDDLE + half(y)}`).join("") + joints.join("");
    return (
        path(
            `M${MIDDLE - 160} 540Q${MIDDLE - 58} 470 ${MIDDLE - 28} 398H${MIDDLE + 28}Q${MIDDLE + 58} 470 ${MIDDLE + 160} 540Z`,
            gradient(["#fdf0d0", "#d8b47c"]),
            { stroke: "#7a4c24", "stroke-width": 4 },
        ) + group(line(slabs, "#946a3c", 2.2, { opacity: 0.6 }) + line(slabs, "#fff", 1.4, { opacity: 0.4, transform: "translate(1 1.8)" }))
    );
};

const leaves = (): string => {
    const random = numbers(9);
    // Each leaf takes four numbers in turn, for across, down, turn and size, so one more call in
    // between would change the leaves after it.
    return times(150, i =>
        group(
            path("M-4 0Q0 -4 5 0Q0 3 -4 0Z", ["#f07c28", "#ffc25a", "#c8441c"][i % 3]),
            d`translate(${random() * W} ${424 + random() * 112}) rotate(${random() * 180}) scale(${0.7 + random() * 0.7})`,
        ),
    ).join("");
};

/** The pass in autumn; what moves in front of it is drawn by the title itself. */
export const TITLE: Picture = {
    w: W,
    h: H,
    scale: 1.5,
    draw: () => {
        // Steps of 37 carry the trees past the right edge, and the remainders break up the row.
        // Tree 5 stands at (190, 343) with scale 0.57.
        const wood = times(34, i =>
            stand(i * 37 + ((i * 17) % 20), 342 + ((i * 11) % 18), tree(i % 2 ? "round" : "pine", mood, i), 0.46 + ((i * 7) % 24) / 100),
        );
        // The dark gradient comes after the gate but before the last `inDepth`, so the lamps,
        // trees and rocks in front keep their full colours.
        return (
            sky(mood, { w: W, h: H, base: 318, seed: 27, sun: 0.5, clouds: false }) +
            rays(MIDDLE, 150) +
            hills(W, 316, 40, ["#e8c47a", "#c08c4c"], 14, H) +
            farWall([
                [-20, 300],
                [70, 282],
                [150, 306],
                [270, 276],
                [390, 300],
                [480, 290],
            ]) +
            farWall([
                [720, 292],
                [830, 304],
                [930, 274],
                [1040, 302],
                [1130, 280],
                [1220, 298],
            ]) +
            hills(W, 344, 26, ["#e8b455", "#b47a30"], 4, H) +
            inDepth(wood) +
            meadow(mood, { w: W, y: 398, h: 142, seed: 4, lush: 7, bare: (x, y) => Math.abs(x - MIDDLE) < 40 + (y - 400) }) +
            road() +
            leaves() +
            put(-10, 404, cityWall(520, 72)) +
            put(690, 404, cityWall(520, 72)) +
            [233, 967].map(x => put(x, 408, bastion(66, 128)) + put(x, 268, bowl())).join("") +
            put(MIDDLE, 410, gate({ w: 196, stone: STONE, name: letters("雄关", 0, -66.5, { font: "print", size: 15 }) })) +
            rect(0, 380, W, 160, 0, gradient(["#4a1a08/0", "#4a1a08/.4"])) +
            inDepth([
                stand(MIDDLE - 128, 430, stoneLamp(), 0.9),
                stand(MIDDLE + 128, 430, stoneLamp(), 0.9),
                stand(296, 434, rack(), 0.95),
                stand(905, 436, drum(), 1.05),
                stand(86, 516, tree("grand", mood, 3), 2),
                stand(1118, 516, tree("grand", mood, 8), 2),
                stand(14, 470, tree("pine", mood, 5), 1.8),
                stand(1190, 474, tree("pine", mood, 6), 1.8, true),
                stand(190, 524, rock(mood.rock, 0), 1.1),
                stand(1014, 526, rock(mood.rock, 1), 0.9),
                stand(30, 534, bush(mood.bloom), 1.5),
                stand(1176, 534, bush(mood.leaf), 1.5),
            ]) +
            wash({ w: W, y: 0, h: 300 }, "#fff2c0", [500, 160], 5, 0.25)
        );
    },
};
