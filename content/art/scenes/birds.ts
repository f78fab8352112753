/*
 * Describes the backgrounds for bird fights, the bird house and the wood at night, and draws two
 * trees with eyes and bait. A ground is a recipe of layer functions that build shapes, mostly from
 * the mood they are handed, and field turns each recipe into a picture when BIRD_PICTURES is
 * built. The trees skip field and draw themselves on a smaller canvas. In the grounds, a smaller y
 * stands for farther away, and the land is drawn down to 540.
 */
import type { Picture, Pictures } from "../interface/picture";
import { sign } from "../signs";
import { circle, ellipse, gradient, line, path } from "../svg";
import { drifting, type Field, field, row } from "./field";
import { hut, lantern } from "./kit/houses";
import { hills, paving, sky, wash } from "./kit/land";
import { MOODS, type Mood } from "./kit/moods";
import { edged, glow, pick, put, stand, times } from "./kit/pen";
import { bush, tree } from "./kit/plants";
import { haystack, jar, pennon, sack, stoneLamp } from "./kit/things";

const W = 960;

/** The boards on which birds fight. */
const ring = (): string =>
    put(
        480,
        384,
        ellipse(0, 14, 420, 96, "#5a3416", { opacity: 0.4 }) +
            ellipse(0, 6, 410, 92, gradient(["#b87a42", "#7a4420"]), edged(3)) +
            ellipse(0, -8, 410, 90, gradient(["#f4dca8", "#d8b070"]), edged(2.6)) +
            ellipse(0, -8, 330, 68, "none", { stroke: "#c8502e", "stroke-width": 5, opacity: 0.7 }) +
            line("M0 -74V58", "#c8502e", 4, { opacity: 0.6 }),
    );

const GROUNDS: Record<string, Field> = {
    IMG_BIRD_PK_BG_jpg: {
        mood: "spring",
        seed: 101,
        w: W,
        behind: mood => sky(mood, { w: W, h: 300, base: 210, seed: 14, sun: 0.5 }) + hills(W, 220, 26, mood.hill, 5, 540),
        ground: mood => ring() + wash({ w: W, y: 230, h: 60 }, mood.ground[0], [200, 30], 4, 0.4),
        far: mood => [
            ...row(16, 246, 3, i => tree(pick(mood.trees, i), mood, i), 0.9, W),
            ...row(7, 280, 5, i => pick([pennon(92, "red"), lantern(0, -30, 1.4), pennon(92, "gold")], i), 1, W),
        ],
        near: mood => [stand(40, 530, tree("grand", mood, 3), 1.5), stand(930, 530, tree("grand", mood, 5), 1.5)],
    },
    /** The yard behind the bird house. */
    BIRD_HOUSE_BG_jpg: {
        mood: "evening",
        seed: 103,
        w: W,
        behind: mood => sky(mood, { w: W, h: 300, base: 190, seed: 21, sun: 0.24 }) + hills(W, 200, 20, mood.hill, 7, 540),
        // The paving fills 250 to 540 and has to come first, or it would cover the ring, which
        // lies between about 286 and 494.
        ground: () => paving({ w: W, y: 250, h: 290 }, ["#e8c090", "#c08c5c", "#6a4228"], 6) + ring(),
        // Odd places get a haystack, even ones a hut, whose size goes 116, 92, 116 for i = 0, 2,
        // 4. The lamps start at 202 with the same step of 185, which puts them halfway between.
        far: mood => [
            ...row(9, 232, 5, i => tree(pick(mood.trees, i), mood, i), 0.95, W),
            ...times(5, i => stand(110 + 185 * i, 268, i % 2 ? haystack() : hut(116 - 12 * (i % 4)), i % 2 ? 1.7 : 1.2)),
            ...times(4, i => stand(202 + 185 * i, 276, stoneLamp(), 1.3)),
        ],
        near: () => [
            stand(46, 520, haystack(), 1.7),
            stand(126, 528, jar(), 1.5),
            stand(912, 520, haystack(), 1.7),
            stand(836, 530, sack(), 1.5),
        ],
    },
    /** A wood at night, where the birds sleep. */
    BIRD_CATCH_BG_jpg: {
        mood: "night",
        seed: 109,
        w: W,
        behind: mood => sky(mood, { w: W, h: 320, base: 270, seed: 33, sun: 0.5 }) + hills(W, 290, 24, mood.hill, 9, 540),
        ground: mood => wash({ w: W, y: 330, h: 190 }, mood.ground[0], [220, 34], 8, 0.5),
        // The nearer row is larger and stands lower. Its indexes are shifted so that the two rows
        // do not run through the same trees in step.
        far: mood => [
            ...row(22, 318, 7, i => tree(pick(mood.trees, i), mood, i), 1.05, W),
            ...row(14, 352, 9, i => tree(pick(mood.trees, i + 1), mood, i + 3), 1.35, W),
        ],
        near: mood => row(10, 532, 5, i => bush(pick([mood.leaf, mood.bloom], i)), 1.5, W),
        over: () => drifting(34, 9, () => glow(0, 0, 12, "#e8ff8a", 0.8) + circle(0, 0, 2.2, "#fbffd8"), W),
    },
};

/** Eyes of a bird that is awake. */
const eyes = (x: number, y: number): string =>
    [-7, 7].map(dx => circle(x + dx, y, 5.4, "#ffe45a", edged(1.6)) + circle(x + dx, y, 2, "#2a1408")).join("") +
    path(`M${x - 3} ${y + 5}L${x + 3} ${y + 5}L${x} ${y + 10}Z`, "#f2a13c", edged(1.2));

/** A tree with bait below it: the more there is, the more look down. */
const roost = (mood: Mood, seed: number, watching: [x: number, y: number][], baits: number): Picture => ({
    w: 280,
    h: 320,
    // Eyes are placed on the canvas, not on the tree, so a new seed or scale of the tree needs new
    // positions. Worms are 34 wide and centred on 140: a single one starts at 123, five start at
    // 55 and end at 225. Every second one sits 6 lower.
    draw: () =>
        glow(140, 140, 138, "#bcd8ff", 0.4) +
        put(140, 282, tree("grand", mood, seed), 2.1) +
        watching.map(([x, y]) => eyes(x, y)).join("") +
        times(baits, i => sign("noto:worm", 140 - 17 * baits + 34 * i, 276 + 6 * (i % 2), 34)).join(""),
});

const TREES: Pictures = {
    BIRD_TREE0_png: roost(MOODS.night, 4, [[120, 130]], 1),
    BIRD_TREE1_png: roost(
        MOODS.spring,
        9,
        [
            [98, 140],
            [150, 96],
            [188, 142],
        ],
        5,
    ),
};

export const BIRD_PICTURES: Pictures = {
    ...Object.fromEntries(Object.entries(GROUNDS).map(([key, one]) => [key, field(one)])),
    ...TREES,
};
