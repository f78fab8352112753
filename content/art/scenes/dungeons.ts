/*
 * Describes the stages for fights, far wars and lobbies and turns them into pictures by name. Each
 * recipe names a mood, a seed and functions for its layers, from which field composes the picture;
 * arena supplies three of these functions for the fights before a crowd. Recipes with w set to
 * STAGE are 960 wide and the others are drawn for 1920, so the width handed to the helpers has to
 * match. Floors begin near y 90 in the fights and farther down in the lobbies, and paving runs to
 * 540 in both.
 */
import type { Pictures } from "../interface/picture";
import { sign } from "../signs";
import { circle, ellipse, gradient, line, path, rect, type Stops } from "../svg";
import { drifting, type Field, field, openGround, row, wood } from "./field";
import { hut, lantern, pagoda, roof } from "./kit/houses";
import { cliff, hall, paving, sky, wash, water } from "./kit/land";
import type { Mood } from "./kit/moods";
import { aerial, cracks, crystal, pillar, ruin, television } from "./kit/odd";
import { CONTOUR, d, edged, glow, pick, put, stand, times } from "./kit/pen";
import { tree } from "./kit/plants";
import { banner, crate, drum, haystack, jar, pennon, rack, rock, shelf, stoneLamp, tombstone, torch } from "./kit/things";
import { bastion, cityWall, gate, palisade } from "./kit/walls";

const STAGE = 960;
const GREY: Stops = ["#d8d4e0", "#8e88a0@.5", "#4c465e"];

/** A fighting ground with ropes of banners and people behind a barrier. */
const arena = (
    w: number,
    floor: [string, string, string],
    carpet: [string, string],
    seed: number,
): Pick<Field, "ground" | "far" | "near"> => ({
    ground: () =>
        paving({ w, y: 88, h: 452 }, floor, seed) +
        ellipse(w / 2, 268, w * 0.4, 140, gradient([...carpet]), { stroke: "#ffd87a", "stroke-width": 8 }) +
        ellipse(w / 2, 268, w * 0.4 - 18, 124, "none", { stroke: "#fff0b8", "stroke-width": 2.6, opacity: 0.7 }) +
        put(
            w / 2,
            268,
            ellipse(0, 0, 74, 40, "none", { stroke: "#ffd87a", "stroke-width": 5, opacity: 0.8 }) +
                path("M0 -38A74 38 0 0 1 0 38A37 19 0 0 1 0 0A37 19 0 0 0 0 -38Z", "#ffd87a", { opacity: 0.4 }),
        ) +
        wash({ w, y: 110, h: 330 }, "#2a0c10", [240, 50], seed, 0.2),
    // Counts grow with w, so the crowd is as dense on the wide stage: w / 44 is about 22 heads at
    // 960 and 44 at 1920. A head at 62 ends its shoulders at 74, close to the top of a wall 24
    // high that stands on 97, so the people look over it. Each row has a seed of its own.
    far: () => [
        stand(0, 97, cityWall(w, 24)),
        ...row(w / 44, 62, seed, i => put(0, 0, person(i)), 1, w),
        ...row(w / 160, 100, seed + 1, i => pick([banner(86, "red"), drum(), banner(86, "blue"), torch(48)], i), 0.86, w),
    ],
    near: () => row(w / 150, 470, seed + 2, i => pick([stoneLamp(), "", drum(), ""], i), 1.1, w),
});

/** A head in the crowd. */
const person = (i: number): string =>
    path("M-11 12Q-11 -2 0 -3Q11 -2 11 12Z", pick(["#d8583c", "#4a8ac0", "#6aa84a", "#e0a83a", "#8a62b8"], i * 3), edged(1.8)) +
    circle(0, -11, 9.5, pick(["#ffe0c0", "#f4c8a0"], i), edged(1.8)) +
    path("M-10 -12Q-9 -23 0 -23Q9 -23 10 -12Q0 -17 -10 -12Z", pick(["#3a2a2e", "#6a4028", "#c8c0c0"], i), edged(1.5)) +
    circle(-3.4, -9.5, 1.2, CONTOUR) +
    circle(3.4, -9.5, 1.2, CONTOUR) +
    circle(0, -25, i % 2 ? 3 : 0, "#3a2a2e");

/**
 * The sky is painted 90 high and the water over it from the horizon at 54, so no gap can show
 * between them. The water runs 20 past both sides.
 */
const sea = (mood: Mood, w: number, seed: number): string =>
    sky(mood, { w, h: 90, base: 54, seed, peaks: 0.7 }) + water(d`M-20 54H${w + 20}V110H-20Z`, mood, { w, y: 54, h: 56, seed });

/**
 * Returns the layer function instead of calling drifting at once, so the result can stand directly
 * as over in a recipe. w / 14 gives about 69 sparks at 960 and 137 at 1920; their radius lies
 * between 1 and 3.
 */
const embers = (w: number, colours: string[]) => () =>
    drifting(w / 14, 4, random => circle(0, 0, 1 + random() * 2, colours[Math.floor(random() * colours.length)], { opacity: 0.9 }), w);

/**
 * arena and embers are called while this object is built and must be declared above it; the code
 * inside the layer functions runs later.
 */
const FIGHTS: Record<string, Field> = {
    IMG_BATTLE_DJT_BG_jpg: {
        mood: "autumn",
        seed: 41,
        w: STAGE,
        ...arena(STAGE, ["#f4e0b8", "#d8b884", "#8e6a40"], ["#d8482e", "#a82a1c"], 5),
    },
    BATTLE_SOLO_BG_jpg: {
        mood: "evening",
        seed: 43,
        w: STAGE,
        ...arena(STAGE, ["#e0d0dc", "#b8a0b8", "#6c5478"], ["#5a6ac8", "#3a3a8a"], 7),
    },
    BATTLE_DUEL_BG_jpg: { mood: "summer", seed: 45, ...arena(1920, ["#e4ecd8", "#b8c8a8", "#6a8268"], ["#4aa86a", "#2a6c4c"], 9) },
    IMG_DXC_BG_jpg: {
        mood: "night",
        seed: 51,
        w: STAGE,
        // The backdrop reaches down to 100 and the paving starts at 92, so the overlap of 8 hides
        // the seam.
        behind: () =>
            rect(0, 0, STAGE, 100, 0, gradient(["#1c1630", "#4a3c60"])) + cliff(["#9a8aa8", "#5c4e70@.5", "#30263e"], 4, 6, STAGE),
        ground: () =>
            paving({ w: STAGE, y: 92, h: 448 }, ["#b4a8bc", "#827690", "#423650"], 5) +
            times(3, i => ellipse(190 + i * 290, 150, 150, 50, gradient(["#ffb04a/.34", "#ffb04a/0"], "round"))).join(""),
        far: () => [
            ...row(5, 100, 3, () => torch(52), 0.95, STAGE),
            ...row(
                9,
                104,
                6,
                i => pick([rock(GREY, i), crate(), jar(), rock(GREY, 1), sign("noto:gem-stone", -12, -26, 24)], i),
                0.9,
                STAGE,
            ),
        ],
        near: () => row(9, 470, 4, i => pick([rock(GREY, i), "", rock(GREY, 1)], i), 1.2, STAGE),
    },
    IMG_SLYJ_BG_jpg: {
        mood: "jungle",
        seed: 57,
        w: STAGE,
        ground: () =>
            paving({ w: STAGE, y: 88, h: 452 }, ["#dce4c4", "#b0bc98", "#66785a"], 8) +
            wash({ w: STAGE, y: 90, h: 440 }, "#5aa040", [150, 44], 6, 0.62),
        // The colour light serves twice, as the middle stop of the crystal with @.4 added and as
        // its second argument, so it has to be a bare colour without a stop of its own. The four
        // crystals stand 200 apart, from 180 to 780.
        far: mood => [
            ...row(18, 92, 3, i => tree(pick(mood.trees, i), mood, i), 0.8, STAGE),
            ...row(8, 100, 5, i => ruin(i), 0.95, STAGE),
            ...[
                ["#ff8a5a", "#d83a24"],
                ["#8ad0ff", "#2a74c8"],
                ["#ffffff", "#b8c8d8"],
                ["#a8f0b0", "#2a9a5a"],
            ].map(([light, own], i) => stand(180 + i * 200, 108, crystal(["#ffffff", `${light}@.4`, own], light), 0.7)),
        ],
    },
    IMG_SLD_BG_jpg: {
        mood: "spring",
        seed: 63,
        w: STAGE,
        behind: mood => sea(mood, STAGE, 6),
        far: mood => [
            ...row(16, 97, 3, i => tree(pick(["round", "pine"], i), mood, i), 0.66, STAGE),
            stand(480, 100, pagoda(70, 3, "gold"), 0.72),
            ...row(6, 105, 4, i => pick([crystal(["#ffffff", "#7ae8d8@.4", "#2a8a9c"], "#7ae8d8"), rock(mood.rock, i)], i), 0.7, STAGE),
        ],
        over: () => drifting(40, 4, () => glow(0, 0, 9, "#c8fff0", 0.8) + circle(0, 0, 1.6, "#fff"), STAGE),
    },
    FUBEN_LFZD_BG_jpg: {
        mood: "pass",
        seed: 69,
        w: STAGE,
        far: mood => [
            ...row(7, 95, 3, () => tree("bare", mood), 0.8, STAGE),
            ...row(9, 102, 5, i => pick([rock(mood.rock, 1), pennon(80, "teal"), rock(mood.rock, i)], i), 0.86, STAGE),
        ],
        over: () =>
            line(
                times(22, i => {
                    // Multiplying by 173 and 97 and taking the remainder scatters the gusts
                    // without a random source, so they fall the same way each time: i = 0 starts
                    // at (-40, 70), i = 1 at (133, 167), i = 6 at (98, 252). Every third stroke,
                    // beginning with i = 0, ends in a curl.
                    const [x, y] = [((i * 173) % 900) - 40, 70 + ((i * 97) % 400)];
                    return d`M${x} ${y}q70 -16 130 0t${60 + (i % 4) * 26} -6${i % 3 ? "" : "q20 -4 18 -16q-6 -12 -16 -4"}`;
                }).join(""),
                "#ffffff",
                3,
                { opacity: 0.5 },
            ),
    },
    BATTLE_SECRET_TOWER_BG_jpg: {
        mood: "night",
        seed: 73,
        w: STAGE,
        behind: () => hall(["#4a5a86", "#2c3660"], "#6a4a34", STAGE),
        ground: () =>
            paving({ w: STAGE, y: 92, h: 448 }, ["#a8b4d4", "#74809f", "#3a4464"], 6) +
            times(5, i => ellipse(96 + i * 192, 134, 130, 40, gradient(["#7ad8ff/.36", "#7ad8ff/0"], "round"))).join(""),
        // The pillars stand at every 192 from 0 to 960, so the outer two are cut by the edges. The
        // things between them stand at 96 + 192 * i, midway from pillar to pillar and on the light
        // pools of ground, which use the same step.
        far: () => [
            ...times(6, i => stand(i * 192, 99, pillar(100, ["#9ab8e8", "#4a6aa8", "#24386a"]))),
            ...times(5, i =>
                stand(
                    96 + i * 192,
                    100,
                    pick([television(["#a8e0ff", "#3a6ab8"]), aerial(62), shelf(3), aerial(62), television()], i),
                    0.95,
                ),
            ),
        ],
        near: () => row(6, 474, 4, i => pick([aerial(70), "", crate()], i), 1, STAGE),
    },
    BG_SECRET_ROOM_jpg: {
        mood: "autumn",
        seed: 79,
        w: STAGE,
        behind: () => hall(["#a8643c", "#7a3c24"], "#5a2a18", STAGE),
        ground: () =>
            paving({ w: STAGE, y: 92, h: 448 }, ["#f0cc90", "#cc9c60", "#7a4a2a"], 9) +
            ellipse(480, 250, 330, 130, gradient(["#c83a2a", "#8a1c18"]), { stroke: "#ffcf5a", "stroke-width": 7 }) +
            ellipse(480, 250, 300, 114, "none", { stroke: "#ffe9a0", "stroke-width": 2.4, opacity: 0.6 }) +
            ellipse(480, 230, 220, 90, gradient(["#fff0a8/.55", "#fff0a8/0"], "round")),
        far: () => [
            ...times(6, i => stand(i * 192, 99, pillar(100))),
            ...times(5, i => stand(96 + i * 192, 98, shelf(i * 2), 1.05)),
            ...times(5, i => stand(150 + i * 192, 99, put(0, -82, lantern(0, 0, 1.2)))),
            ...row(9, 112, 4, i => pick([jar("#f2c14a"), sign("own:ingot", -15, -26, 30), crate(), jar("#4a8ad0")], i), 0.9, STAGE),
        ],
        near: () => row(7, 476, 4, i => pick([jar("#f2c14a"), "", sign("own:ingot", -16, -28, 34)], i), 1.1, STAGE),
    },
    IMG_EVIL_ENTER_BG_jpg: {
        mood: "shades",
        seed: 83,
        w: STAGE,
        behind: () =>
            rect(0, 0, STAGE, 100, 0, gradient(["#3a0c1c", "#a83a3a"])) + cliff(["#8a5058", "#58303e@.5", "#2c1824"], 7, 10, STAGE),
        ground: () =>
            paving({ w: STAGE, y: 92, h: 448 }, ["#a47c80", "#74525c", "#381e2a"], 5) +
            cracks({ w: STAGE, y: 116, h: 380 }, ["#2a0c18", "#ff4a3a", "#ffc08a"], 6, 8),
        far: () => [
            stand(
                480,
                104,
                gate({ w: 190, roof: "dark", stone: ["#a07c84", "#6a4a56@.6", "#3c2430"], portal: ["#3a0414", "#e83a2a@.7", "#ffd08a"] }),
                0.62,
            ),
            ...row(8, 100, 5, i => pick([torch(54), tombstone(), tombstone()], i), 0.9, STAGE),
        ],
        over: embers(STAGE, ["#ff7a4a", "#ffb03a"]),
    },
    IMG_SHEEP_GAME_BG_jpg: {
        mood: "spring",
        seed: 89,
        w: STAGE,
        // Spreads the mood into a new object and then replaces road, so the green reaches only
        // openGround and the mood shared with the trees stays as it is.
        ground: mood => openGround({ ...mood, road: ["#d8f090", "#b4e070", "#7cb848"] }, 89, STAGE),
        // Panels 80 wide at steps of 82, from -6 to 896, make one fence across the stage; count
        // and step have to change together.
        far: mood => [
            ...wood(mood, 89, 24, 0.62, STAGE),
            ...times(12, i => stand(i * 82 - 6, 104, palisade(80, 18), 1)),
            stand(760, 101, hut(90), 0.9),
            stand(180, 102, haystack(), 0.9),
            stand(235, 106, haystack(), 0.7),
        ],
    },
    IMG_SERVER_BOSS_BG_jpg: {
        mood: "ashes",
        seed: 97,
        behind: mood => sky(mood, { w: 1920, h: 100, base: 70, seed: 5, peaks: 1 }) + cliff(["#a87464", "#6a4848@.5", "#38262e"], 5, 26),
        ground: () =>
            paving({ w: 1920, y: 92, h: 448 }, ["#c0a89c", "#8e766e", "#44343a"], 7) +
            ellipse(960, 270, 560, 136, "none", { stroke: "#ff9a4a", "stroke-width": 6, opacity: 0.55 }) +
            ellipse(960, 270, 500, 118, "none", { stroke: "#ffd08a", "stroke-width": 2.6, opacity: 0.55 }) +
            cracks({ w: 1920, y: 116, h: 380 }, ["#2a1418", "#ff7a2a", "#ffe0a0"], 8, 14),
        far: () => row(15, 102, 4, i => pick([torch(56), ruin(i), pennon(92, "black"), ruin(i + 1)], i), 1),
        over: embers(1920, ["#ff9a4a", "#ffd08a"]),
    },
};

/**
 * The place in this list gives the name: the first becomes BATTLE_FARWAR_BG1_jpg, so inserting or
 * reordering moves the pictures to other names.
 */
const WARS: Field[] = [
    {
        mood: "summer",
        seed: 107,
        far: mood => [...wood(mood, 107), ...row(12, 102, 3, i => pick([banner(82, "blue"), rack(), palisade(70, 20)], i), 0.74)],
    },
    {
        mood: "evening",
        seed: 109,
        far: mood => [
            ...row(40, 92, 5, i => tree(pick(mood.trees, i), mood, i), 0.62),
            ...row(9, 101, 3, i => pick([bastion(40, 60), banner(82, "gold"), torch(44)], i), 0.8),
        ],
    },
    {
        mood: "winter",
        seed: 113,
        far: mood => [...wood(mood, 113, 50), ...row(10, 101, 3, i => pick([banner(82, "red"), torch(44), rock(mood.rock, i)], i), 0.8)],
        over: () => drifting(300, 5, random => circle(0, 0, 1 + random() * 2.2, "#fff", { opacity: 0.9 })),
    },
];

/** Quiet grounds behind the lobbies, whose middle is covered by lists and figures. */
const LOBBIES: Record<string, Field> = {
    HELL_BG_jpg: {
        mood: "shades",
        seed: 131,
        w: STAGE,
        behind: mood => sky(mood, { w: STAGE, h: 300, base: 250, seed: 8, sun: 0.5 }),
        // The ground is moved down by 170 to meet the taller sky of this scene. The tower has its
        // foot at 300 in the middle of the stage, and each of its six floors is 44 higher and 22
        // narrower than the one below, from 184 to 74 wide, with the top one standing at 80.
        ground: mood => put(0, 170, openGround(mood, 131, STAGE)) + put(480, 300, tower()),
        far: mood => [
            ...row(9, 300, 4, () => tree("bare", mood), 1.1, STAGE),
            ...row(8, 330, 5, i => pick([tombstone(), stoneLamp("#9affd8")], i), 1.1, STAGE),
        ],
        over: () => drifting(40, 5, () => glow(0, 0, 14, "#9affd8", 0.8) + circle(0, 0, 2.4, "#f0fff8"), STAGE),
    },
    REALM_ENTRY_BG_jpg: {
        mood: "night",
        seed: 137,
        w: STAGE,
        behind: mood => sky(mood, { w: STAGE, h: 340, base: 290, seed: 3, sun: null }) + glow(480, 240, 420, "#b48aff", 0.6),
        ground: () => paving({ w: STAGE, y: 330, h: 210 }, ["#b4a8d8", "#7a6ca8", "#3c3068"], 4),
        // The lamps stand at 170 and 790, the two ends of a gate 620 wide around 480, and the
        // crystals at 84 and 876 are mirrored about the same middle.
        far: () => [
            stand(
                480,
                404,
                gate({
                    w: 620,
                    roof: "purple",
                    hall: false,
                    stone: ["#c8b8e4", "#7a68a8@.6", "#483a78"],
                    portal: ["#12083a", "#5a2ab8@.6", "#f0c8ff"],
                }),
            ),
            stand(84, 420, crystal(), 1.9),
            stand(876, 420, crystal(["#ffffff", "#7ae8ff@.4", "#2a6ac8"], "#7ad8ff"), 1.9),
            stand(170, 452, stoneLamp("#e8b0ff"), 1.6),
            stand(790, 452, stoneLamp("#e8b0ff"), 1.6),
        ],
        // An explicit empty list: this scene asks for nothing in front instead of leaving near
        // out.
        near: () => [],
    },
};

/** The tower that counts its floors downwards. */
const tower = (): string =>
    times(6, i =>
        put(
            0,
            -i * 44,
            rect(-92 + i * 11, -36, 184 - i * 22, 38, 2, gradient(["#8aa4b0", "#44606e"]), edged(2.6)) +
                times(5, k =>
                    rect(
                        -64 + i * 8 + k * (30 - i * 3.6),
                        -28,
                        13,
                        20,
                        6,
                        (k + i) % 3 ? gradient(["#c8fff0", "#4ab89c"]) : "#1c3440",
                        edged(1.6),
                    ),
                ).join("") +
                put(0, -34, roof(118 - i * 14, 74 - i * 9, 22, "dark")),
        ),
    ).join("");

/**
 * Recipes become pictures here, once, when the module loads. LOBBIES is spread last and would win
 * over a fight of the same key, so the keys have to differ.
 */
export const DUNGEONS: Pictures = {
    ...Object.fromEntries(Object.entries({ ...FIGHTS, ...LOBBIES }).map(([key, one]) => [key, field(one)])),
    ...Object.fromEntries(WARS.map((one, i) => [`BATTLE_FARWAR_BG${i + 1}_jpg`, field(one)])),
};
