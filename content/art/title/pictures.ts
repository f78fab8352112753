/*
 * Draws the backgrounds and small pictures of the title and prologue as SVG markup, looked up by
 * resource key in `PICTURES`. Each picture states its size and builds its markup only when `draw`
 * is called; within it, parts are joined in painting order, so later ones cover earlier ones.
 * `person` brings in figures from the game's own rigs. The room, the show and the switched-off
 * light share `SCREEN`, so that the last two fit the glass of the set.
 */
import type { Action } from "../figures/actions";
import { contourAt } from "../figures/atlas";
import { picture } from "../figures/draw/svg";
import { ALL_SKINS } from "../figures/facts";
import { rigOf } from "../figures/rig";
import type { Picture, Pictures } from "../interface/picture";
import { inked, letters } from "../letters";
import { BRONZE, INK } from "../palette";
import { cloud } from "../scenes/kit/land";
import { crate, haystack, jar, sack } from "../scenes/kit/things";
import { sign } from "../signs";
import { circle, ellipse, gradient, group, line, numbers, path, rect, type Stops } from "../svg";

/**
 * A skin id for `person`; the rider and the sleeper in the cellar both use it, so they stay the
 * same character.
 */
const LORD = 360;

/** A person standing at a place; the gradients of his drawing are included in it. */
function person(id: number, x: number, y: number, size: number, { action = "stand" as Action, time = 0, flip = false } = {}): string {
    // The id has to be in `ALL_SKINS`: for an unknown one `find` gives undefined, and taking
    // `look` from it throws.
    const { look } = ALL_SKINS.find(skin => skin.id === id)!;
    const figure = picture(rigOf(look).draw(action, time, contourAt(size)), { x: -215, y: -265, w: 430, h: 315 }, 1);
    // Transforms apply from right to left: the box is shifted back by its corner, scaled, then
    // moved. The point 215, 265 of the box thus lands exactly on `x`, `y` at any size, and `flip`
    // mirrors the figure about that point without moving it sideways.
    return group(figure, `translate(${x} ${y}) scale(${flip ? -size : size} ${size}) translate(-215 -265)`);
}

/**
 * Drawn around 0, 0, so it has to be moved into place by a group.
 */
const CLOUD = "M-60 14Q-70 2 -50 -3Q-48 -22 -27 -17Q-14 -38 8 -25Q27 -35 36 -13Q58 -15 61 2Q70 14 52 15Z";

/**
 * The box does not follow from `scale`, so both must change together: 200 by 84 at 1.5 is about
 * 134 by 56 at 1.
 */
const drifting = (w: number, h: number, scale: number): Picture => ({ w, h, draw: () => cloud(w / 2, h * 0.66, scale) });

/** The lord looks for a signal, on what came along. */
const rider: Picture = {
    w: 150,
    h: 168,
    // The cloud comes after the person and its origin lies 10 below his, so it covers his feet and
    // he seems to ride on it.
    draw: () =>
        ellipse(75, 150, 62, 14, gradient(["#ffd98a/.5", "#ffd98a/0"], "round")) +
        person(LORD, 74, 130, 0.66, { action: "win", time: 0.3 }) +
        group(
            path(CLOUD, gradient(["#ffffff", "#fff6e0@.5", "#ffd9a0"]), { stroke: INK, "stroke-width": 2.6, "stroke-linejoin": "round" }) +
                line("M-44 5Q-40 -7 -28 -3M-18 -5Q-10 -19 4 -11M22 -1Q30 -9 40 -3", "#c8864a", 2.4, { opacity: 0.45 }),
            "translate(74 140)",
        ) +
        line("M122 30q8 6 8 16M130 22q13 10 13 26", "#7ae0ff", 3.4, { opacity: 0.9 }),
};

/** The rating that the law asks for. */
const age: Picture = {
    w: 50,
    h: 62,
    // The shadow reaches down to 62, hence a height of 62 for a plate of 60. The frames are nested
    // by equal steps of 1.8: a width of 50 leaves 46.4 for the white and 42.8 for the blue. The
    // blue ends at 39.6, and the small text stands on the white below it.
    draw: () =>
        rect(1, 3, 48, 59, 9, "#000", { opacity: 0.35 }) +
        rect(0, 0, 50, 60, 9, INK) +
        rect(1.8, 1.8, 46.4, 56.4, 7.4, "#ffffff") +
        rect(3.6, 3.6, 42.8, 36, 5.6, gradient(["#5ac8f0", "#1f86c8"])) +
        inked(letters("12+", 25, 31, { size: 24, font: "print" }), ["#ffffff", "#fffbe0"], "#0c3a6a", 3.6) +
        path(letters("适龄提示", 25, 53.5, { size: 10.4, font: "print" }), "#14405e"),
};

const glint: Picture = {
    w: 44,
    h: 44,
    // The four tips touch the edges of the box, while the curves are pulled to within 1.4 of the
    // centre, which makes the rays thin.
    draw: () =>
        circle(22, 22, 16, gradient(["#fffbe0/.9", "#ffe69a/.3@.5", "#ffe69a/0"], "round")) +
        path("M22 0Q23.4 20.6 44 22Q23.4 23.4 22 44Q20.6 23.4 0 22Q20.6 20.6 22 0Z", "#ffffff"),
};

/** Dark lacquer; small, as it has no details and is stretched. */
const dusk: Picture = {
    w: 240,
    h: 135,
    scale: 1,
    alone: true,
    draw: () =>
        rect(0, 0, 240, 135, 0, "#1c0a08") + ellipse(120, 46, 150, 92, gradient(["#a83420", "#6a1a12/.75@.45", "#1c0a08/0"], "round")),
};

/** The stage at its widest; the usual one is the middle 960. */
const WIDE = { w: 1200, h: 540, scale: 1.25, alone: true };
/**
 * The glass of the set within the wide room, centred as 186 + 828 / 2 = 600. `show` and `off` draw
 * from their own 0, 0, so they must be placed at this `x` and `y` over the room.
 */
const SCREEN = { x: 186, y: 74, w: 828, h: 392 };

/** A living room at night, seen from the sofa: an old set fills the view. */
const room: Picture = {
    ...WIDE,
    draw: () => {
        const { x, y, w, h } = SCREEN;
        const stripes = Array.from({ length: 30 }, (_, i) => rect(i * 40, 0, 20, 430, 0, "#fff", { opacity: 0.035 }));
        const grille = Array.from({ length: 15 }, (_, i) => `M${x + 20 + i * 9} ${y + h + 17}V${y + h + 41}`);
        // `turn` is in radians, clockwise from straight up, as y grows downwards. With `r` 11 and
        // `turn` 0.6 the mark runs about 5 to the right and 7.3 up.
        const knob = (kx: number, r: number, turn: number): string =>
            circle(kx, y + h + 29, r + 2, INK) +
            circle(kx, y + h + 29, r, gradient(BRONZE)) +
            line(`M${kx} ${y + h + 29}l${Math.sin(turn) * r * 0.8} ${-Math.cos(turn) * r * 0.8}`, INK, 2.6);
        // Painted from the wall forwards, with the darkened edges last. The lamp shade spans 52 to
        // 116 and so lies outside the usual stage, which begins at 120. The last rectangle is
        // enlarged 1.4 times about the centre: 600 * 1.4 - 240 is 600 again.
        return (
            rect(0, 0, 1200, 430, 0, gradient(["#3a2440", "#54324a@.6", "#6a3c48"])) +
            stripes.join("") +
            circle(80, 170, 210, gradient(["#ffcf7a/.55", "#ffb04a/.18@.5", "#ffb04a/0"], "round")) +
            path("M52 138L68 96H100L116 138Z", gradient(["#fff0c0", "#ffc45a"]), { stroke: INK, "stroke-width": 3 }) +
            line("M84 140V330", INK, 7) +
            line("M84 140V330", "#c8862e", 3) +
            ellipse(84, 332, 30, 7, "#8a5020", { stroke: INK, "stroke-width": 3 }) +
            group(sign("noto:potted-plant", 1078, 214, 112)) +
            rect(0, 424, 1200, 116, 0, gradient(["#a8683a", "#6a3a1e@.3", "#3a1c10"])) +
            rect(0, 424, 1200, 5, 0, "#ffd9a0", { opacity: 0.4 }) +
            line(`M600 30L505 -30M600 30L690 -40`, INK, 8) +
            line(`M600 30L505 -30M600 30L690 -40`, "#c8ccd8", 4) +
            rect(x - 38, 26, w + 76, 490, 34, "#000", { opacity: 0.35, transform: "translate(0 9)" }) +
            rect(x - 38, 26, w + 76, 490, 34, INK) +
            rect(x - 35, 29, w + 70, 484, 31, gradient(["#c87a42", "#8f4f26@.4", "#5e2e14"])) +
            rect(x - 30, 33, w + 60, 9, 5, "#fff", { opacity: 0.24 }) +
            rect(x - 14, y - 14, w + 28, h + 28, 44, INK) +
            rect(x - 11, y - 11, w + 22, h + 22, 41, gradient(["#4a3a3a", "#20181c"])) +
            rect(x, y, w, h, 34, gradient(["#30404a", "#101a22@.5", "#0a1016"])) +
            path(`M${x + 30} ${y + 190}Q${x + 40} ${y + 26} ${x + 260} ${y + 22}Q${x + 90} ${y + 60} ${x + 30} ${y + 190}Z`, "#fff", {
                opacity: 0.1,
            }) +
            line(grille.join(""), INK, 3.4, { opacity: 0.65 }) +
            path(letters("平安牌", 600, y + h + 36, { size: 21, gap: 5 }), "#ffd98a") +
            knob(x + w - 100, 11, 0.6) +
            knob(x + w - 64, 11, -0.9) +
            circle(x + w - 26, y + h + 29, 5, "#ff5a3a", { stroke: INK, "stroke-width": 2 }) +
            group(sign("noto:bowl-with-spoon", 24, 448, 74)) +
            group(sign("noto:teacup-without-handle", 1098, 456, 62)) +
            rect(0, 0, 1200, 540, 0, gradient(["#140810/0", "#140810/.1@.62", "#140810/.66"], "round"), {
                transform: "translate(-240 -108) scale(1.4)",
            })
        );
    },
};

/** The picture on the television. */
const show: Picture = {
    w: SCREEN.w,
    h: SCREEN.h,
    scale: 1.25,
    alone: true,
    draw: () => {
        const { w, h } = SCREEN;
        // The lances and both ridges draw from this one sequence, lances first; another call or
        // another order changes everything after it.
        const random = numbers(12);
        // Dividing by 23 puts the first of the 24 points at 0 and the last at `w`, so no gap is
        // left at the sides. Heights lie between `base - high` and `base`, for the far ridge 200
        // to 262.
        const ridge = (base: number, high: number, colours: Stops): string => {
            const points = Array.from({ length: 24 }, (_, i) => `${(i * w) / 23} ${base - random() * high}`);
            return path(`M0 ${h}L${points.join("L")}L${w} ${h}Z`, gradient(colours));
        };
        // The shafts end at 344, below the edge of the dark ground painted after them, so their
        // lower ends stay hidden.
        const lances = Array.from({ length: 46 }, (_, i) => {
            const x = i * 18 + random() * 8;
            const top = 286 - random() * 34;
            return `M${x} 344V${top}`;
        });
        const scene =
            rect(0, 0, w, h, 0, gradient(["#5e1a3a", "#c8442e@.35", "#ff9a3a@.62", "#ffe08a"])) +
            circle(w / 2, 230, 190, gradient(["#fff6c0/.95", "#ffd25a/.5@.45", "#ffb03a/0"], "round")) +
            circle(w / 2, 230, 74, "#fff3b8") +
            ridge(262, 62, ["#b8483a", "#d8703a"]) +
            ridge(302, 44, ["#7a2a34", "#9a3a34"]) +
            line(lances.join(""), "#2a0f1e", 3) +
            path(`M0 ${h}V334Q${w * 0.25} 318 ${w * 0.5} 332T${w} 326V${h}Z`, gradient(["#4a1a2a", "#1e0a16"])) +
            person(607, 118, 376, 1.1) +
            person(605, w - 112, 376, 1.2, { flip: true }) +
            ellipse(w / 2, 206, 250, 92, gradient(["#2a0a12/.62", "#2a0a12/.45@.5", "#2a0a12/0"], "round"));
        // The radius of 34 is that of the glass in `room` and of `off`; without the clip, the
        // square corners would stick out over the frame.
        return `<clipPath id="screen"><rect width="${w}" height="${h}" rx="34"/></clipPath><g clip-path="url(#screen)">${scene}</g>`;
    },
};

/** The last light on the screen when the television is switched off. */
const off: Picture = {
    w: SCREEN.w,
    h: SCREEN.h,
    scale: 0.5,
    alone: true,
    draw: () => rect(0, 0, SCREEN.w, SCREEN.h, 34, gradient(["#ffffff", "#e8f8ff/.95@.6", "#a8d8f0/.8"], "round")),
};

/** Under the town: a hole in the ceiling, straw below it, and somebody who has waited for any lord at all. */
const cellar: Picture = {
    ...WIDE,
    draw: () => {
        const random = numbers(5);
        // People speak over the lower third.
        const floor = 322;
        // Steps of 82 and 46 leave joints of 3 around bricks of 79 by 43, and odd rows shift by
        // half a step. The wall overshoots on purpose of cover: its last row ends at 331, and the
        // floor is painted over the rest.
        const bricks = Array.from({ length: 7 }, (_, row) =>
            Array.from({ length: 16 }, (_, i) => {
                const tone = ["#8a7a80", "#7c6c74", "#94848a", "#74646e"][Math.floor(random() * 4)];
                return (
                    rect(i * 82 - (row % 2) * 41 - 20, row * 46 + 12, 79, 43, 7, tone) +
                    rect(i * 82 - (row % 2) * 41 - 14, row * 46 + 15, 62, 5, 2.5, "#fff", { opacity: 0.12 })
                );
            }).join(""),
        );
        // The seams fan out from the middle for depth: 66 apart at the wall, 170 at the lower
        // edge. The one right of the middle runs from 666 to 770.
        const boards = Array.from({ length: 19 }, (_, i) => `M${600 + (i - 9) * 66} ${floor}L${600 + (i - 9) * 170} 540`);
        // Reaches from under the ceiling beam, which is painted later, to 12 below the edge of the
        // floor.
        const post = (x: number): string =>
            rect(x - 19, 40, 38, floor - 28, 3, gradient(["#c8843e", "#8a4e24@.5", "#5a2c12"], "right"), {
                stroke: INK,
                "stroke-width": 3,
            });
        const straw = Array.from({ length: 70 }, () => {
            const [x, y] = [330 + random() * 270, 466 + random() * 34];
            return `M${x} ${y}l${14 + random() * 18} ${-7 + random() * 14}`;
        });
        const at = (x: number, y: number, body: string, scale: number): string => group(body, `translate(${x} ${y}) scale(${scale})`);
        // The things in the inner group are placed as if the floor began at 420, and the group is
        // then moved by `floor - 420`, here -98: the ladder's foot goes from 424 to 326. Changing
        // `floor` therefore moves them along, but not the hole or its beam of light.
        return (
            rect(0, 0, 1200, floor, 0, "#4e4048") +
            bricks.join("") +
            rect(0, 0, 1200, floor, 0, gradient(["#1a0c1e/.72", "#1a0c1e/.3@.5", "#1a0c1e/.5"])) +
            rect(0, floor, 1200, 540 - floor, 0, gradient(["#9a6a42", "#4a2a1a"])) +
            line(boards.join(""), INK, 2.4, { opacity: 0.35 }) +
            line(`M0 ${floor}H1200`, INK, 4) +
            [60, 820, 1140].map(post).join("") +
            rect(0, 0, 1200, 52, 0, gradient(["#b06a34", "#6a3818"]), { stroke: INK, "stroke-width": 3 }) +
            path("M432 0L412 20L438 34L422 56L470 50L490 62L522 48L570 60L590 42L632 54L620 30L646 14L630 0Z", "#dff4ff", {
                stroke: INK,
                "stroke-width": 3,
                "stroke-linejoin": "round",
            }) +
            path("M444 0H620L710 412H356Z", gradient(["#e8f8ff/.75", "#fff0c0/.3@.6", "#fff0c0/0"])) +
            group(
                line("M905 130V424M965 130V424M905 170H965M905 220H965M905 270H965M905 320H965M905 370H965", INK, 9) +
                    line("M905 130V424M965 130V424M905 170H965M905 220H965M905 270H965M905 320H965M905 370H965", "#b4743a", 5) +
                    at(188, 440, jar("#c8683a"), 1.5) +
                    at(252, 452, jar("#5a7a8a"), 1.2) +
                    at(1050, 446, crate(), 1.7) +
                    at(1060, 396, sack(), 1.3) +
                    at(634, 486, haystack(), 2.3) +
                    ellipse(482, 482, 172, 26, gradient(["#ffe08a", "#d89a3a"]), { stroke: INK, "stroke-width": 3 }) +
                    line(straw.join(""), "#8a5a1e", 2.4, { opacity: 0.8 }) +
                    person(LORD, 512, 486, 1.25, { action: "dead", time: 1 }) +
                    ellipse(750, 500, 52, 11, "#1a0c10", { opacity: 0.35 }) +
                    person(413, 750, 500, 1.25, { flip: true }) +
                    group(sign("noto:candle", 798, 330, 54)) +
                    circle(826, 342, 120, gradient(["#ffd27a/.6", "#ffb04a/.16@.5", "#ffb04a/0"], "round")),
                `translate(0 ${floor - 420})`,
            ) +
            rect(0, 0, 1200, 540, 0, gradient(["#10060c/0", "#10060c/.1@.55", "#10060c/.7"], "round"), {
                transform: "translate(-240 -108) scale(1.4)",
            })
        );
    },
};

/** The title's own pictures and those of the prologue, by resource key. */
export const PICTURES: Pictures = {
    LOGO_BG_jpg: dusk,
    TITLE_ROLE_png: rider,
    TITLE_AGE_png: age,
    TITLE_GLINT_png: glint,
    TITLE_CLOUD1_png: drifting(200, 84, 1.5),
    TITLE_CLOUD2_png: drifting(134, 56, 1),
    PROLOGUE_ROOM_jpg: room,
    PROLOGUE_SHOW_jpg: show,
    PROLOGUE_OFF_png: off,
    PROLOGUE_CELLAR_jpg: cellar,
};
