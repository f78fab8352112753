/*
 * Draws a stepped altar with two flames and a ring of runes, and the night clearing behind it. The
 * altar is put together from small functions that draw round x = 0, and one group then moves the
 * whole into its frame. The clearing is made by `field`, which receives its layers as functions of
 * the mood. Fixed seeds go into the scenery.
 */
import type { Picture, Pictures } from "../interface/picture";
import { BRONZE, INK } from "../palette";
import { drifting, field, row } from "../scenes/field";
import { meadow, sky } from "../scenes/kit/land";
import { stand } from "../scenes/kit/pen";
import { tree } from "../scenes/kit/plants";
import { stoneLamp } from "../scenes/kit/things";
import { circle, ellipse, gradient, group, path, type Stops } from "../svg";

const STAGE = 960;

/** A round step of stone, by the middle of its upper side. */
const step = (y: number, rx: number, height: number, stone: Stops, top: Stops): string => {
    // The circle is seen at a slant, so its height is 0.3 of its width: a step of radius 118 gets
    // 35.4.
    const ry = rx * 0.3;
    // The arc runs from left to right through the lowest point, which gives the front a round
    // lower edge. The straight upper edge disappears under the ellipse drawn next.
    const side = `M${-rx} ${y}V${y + height}A${rx} ${ry} 0 0 0 ${rx} ${y + height}V${y}Z`;
    return (
        path(side, gradient(stone, "right"), { stroke: INK, "stroke-width": 2.6, "stroke-linejoin": "round" }) +
        ellipse(0, y, rx, ry, gradient(top), { stroke: INK, "stroke-width": 2.6 }) +
        ellipse(0, y + 1, rx - 6, ry - 3, "none", { stroke: "#ffffff", "stroke-width": 1.6, opacity: 0.5 })
    );
};

/**
 * Drawn round the middle of the bowl's rim, so `x` and `y` say where that rim goes.
 */
const flame = (x: number, y: number): string =>
    group(
        path("M-9 0H9L6 16H-6Z", gradient(BRONZE), { stroke: INK, "stroke-width": 2 }) +
            path("M0 -28Q12 -14 9 -4Q6 3 0 3Q-6 3 -9 -4Q-10 -12 -3 -16Q-3 -22 0 -28Z", gradient(["#fff3a0", "#ffb02a@.5", "#e8481a"]), {
                stroke: INK,
                "stroke-width": 2,
            }),
        `translate(${x} ${y})`,
    );

/** Runes that shine round the place of the egg. */
const runes = (y: number): string =>
    Array.from({ length: 12 }, (_, i) => {
        // Twelve runes stand 30 degrees apart on an ellipse of 58 by 16, which fits on the top
        // step of radius 66. Those with index 0, 3, 6 and 9 are larger: right, front, left and
        // back.
        const angle = (i / 12) * 2 * Math.PI;
        return circle(Math.cos(angle) * 58, y + Math.sin(angle) * 16, i % 3 ? 2.6 : 4.2, "#9affd8", {
            stroke: "#1b6a4a",
            "stroke-width": 1,
        });
    }).join("");

const altar: Picture = {
    w: 250,
    h: 190,
    // The lowest step comes first, as each higher one has to cover part of it. The second reaches
    // from 80 to 102, so it stands on the first, whose upper side has its middle at 104. The shift
    // of 125 is half the width.
    draw: () =>
        group(
            ellipse(0, 146, 122, 36, "#000", { opacity: 0.35 }) +
                step(104, 118, 26, ["#6a7886", "#aebac4@.4", "#4a5866"], ["#c8d2da", "#8c9aa6"]) +
                flame(-94, 92) +
                flame(94, 92) +
                step(80, 88, 22, ["#7a8896", "#c0ccd4@.4", "#566472"], ["#dce4ea", "#a0aeb8"]) +
                step(58, 66, 18, ["#2a8a66", "#6adca8@.4", "#146044"], ["#c8ffe4", "#4ab88a"]) +
                runes(58),
            "translate(125 0)",
        ),
};

/** A clearing at night, where the altars stand. */
const clearing = field({
    mood: "night",
    seed: 211,
    w: STAGE,
    behind: mood => sky(mood, { w: STAGE, h: 300, base: 250, seed: 12, sun: 0.78 }),
    ground: mood => meadow(mood, { w: STAGE, y: 240, h: 300, seed: 211, lush: 5 }),
    // The kinds of tree repeat when the mood has fewer than the row needs. The lamps mirror each
    // other about the middle of the stage: 24 and 936 add up to 960, as do 318 and 642.
    far: mood => [
        ...row(15, 262, 211, i => tree(mood.trees[i % mood.trees.length], mood, i), 1.3, STAGE),
        ...[24, 318, 642, 936].map(x => stand(x, 330, stoneLamp("#9affd8"), 1.5)),
    ],
    near: () => [],
    // Each speck is a small bright dot inside a wide, faint halo.
    over: () => drifting(46, 9, () => circle(0, 0, 2.2, "#e8ffd0", { opacity: 0.9 }) + circle(0, 0, 6, "#9aff9a", { opacity: 0.2 }), STAGE),
});

export const PICTURES: Pictures = { PET_ALTAR_png: altar, PET_ALTAR_BG_jpg: clearing };
