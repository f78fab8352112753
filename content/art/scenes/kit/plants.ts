/*
 * Draws trees, bushes, grass, reeds, crops and lotus as SVG strings, with the foot near 0 0 and
 * height as negative y; crops instead runs down from its upper left corner. For a tree, the caller
 * names a kind and a mood, and tree lays the shadow and hands the mood and a seeded random source
 * to the matching drawer in KINDS. Leafy drawers build their crowns with clump or canopy, or paint
 * their own fronds and pads. Later strings cover earlier ones, so the order of the joined parts
 * matters. Random numbers are used up in sequence, so an added draw changes whatever is drawn from
 * the source afterwards.
 */
import { circle, ellipse, gradient, line, numbers, path } from "../../svg";
import type { Crown, Mood, TreeKind } from "./moods";
import { CONTOUR, d, edged, round, shadow, times } from "./pen";

/**
 * Up is negative y. The radius is that of the dark disc, and the outline is added outside it.
 */
type Puff = [x: number, y: number, radius: number];

/** Leaves in clumps: one outline round them all, dark below, light on the upper left. */
export function clump(puffs: Puff[], [light, own, dark]: Crown, edge = 2.6): string {
    // Paints one disc per puff in a single colour. Each layer covers all puffs before the next
    // starts, which melts their outlines into one contour; painting puff by puff would leave rings
    // inside the crown. With a shift, the disc moves up by r * shift and left by half of that: for
    // r 10 and shift 0.15 it goes 1.5 up and about 0.75 left, leaving a dark rim at the lower
    // right.
    const discs = (grow: (radius: number) => number, colour: string, shift = 0) =>
        puffs.map(([x, y, r]) => circle(round1(x - r * shift * 0.5), round1(y - r * shift), round1(grow(r)), colour)).join("");
    // Two small sagging arcs per puff hint at leaves. For r 10 at 0 0 they start at -7.2 -0.5 and
    // end at 0.8 1.1, so they stay inside the disc.
    const leaves = puffs.map(
        ([x, y, r]) =>
            d`M${x - r * 0.72} ${y - r * 0.05}q${r * 0.16} ${r * 0.3} ${r * 0.4} ${r * 0.12}q${r * 0.12} ${r * 0.26} ${r * 0.4} ${r * 0.04}`,
    );
    // The highlights sit up and to the left, on the side the light comes from, and scale with the
    // puff so small ones are not washed out.
    const lights = puffs.map(([x, y, r]) => ellipse(round1(x - r * 0.26), round1(y - r * 0.42), round1(r * 0.5), round1(r * 0.36), light));
    return (
        discs(r => r + edge, CONTOUR) +
        discs(r => r, dark) +
        discs(r => r * 0.88, own, 0.15) +
        line(leaves.join(""), dark, 1.7, { opacity: 0.55 }) +
        lights.join("") +
        puffs.map(([x, y, r]) => circle(round1(x - r * 0.4), round1(y - r * 0.52), round1(r * 0.14), "#fff", { opacity: 0.55 })).join("")
    );
}

/** The wide crown of an old tree: lit boughs above, shadow below, leaf upon leaf. */
function canopy([light, own, dark]: Crown, random: () => number): string {
    // Turning by 2.4 radians, close to the golden angle, keeps successive boughs from lining up,
    // and the square root spreads them evenly over the area instead of crowding the middle.
    // Sorting by falling y paints the lower boughs first, so the upper ones overlap them. The
    // radii, 11 to 17, are drawn before the sort, so sorting does not affect the random sequence.
    const boughs = times(22, i => {
        const [angle, reach] = [i * 2.4, Math.sqrt((i + 0.6) / 22)];
        return [Math.cos(angle) * reach * 46, -78 + Math.sin(angle) * reach * 31, 11 + random() * 6] as Puff;
    }).sort((a, b) => b[1] - a[1]);
    const all = (grow: number, colour: string) =>
        boughs.map(([x, y, r]) => circle(round1(x), round1(y), round1(r + grow), colour)).join("");
    // Brightness of a point: 0.5 in the middle at 0 -78, rising upwards and to the left. It is not
    // clamped; straight below at 0 -47 it is about -0.24.
    const lit = (x: number, y: number) => (-y - 78) / 42 - x / 110 + 0.5;
    // A closed leaf of two curves, out to a tip 6.4 away and back to x y. The second curve must
    // undo the first one's end offset exactly, or Z would add a straight edge.
    const leaf = (x: number, y: number, turn: number) =>
        d`M${x} ${y}q${3.4 * Math.cos(turn) + 1.5} ${3.4 * Math.sin(turn) - 2} ${6.4 * Math.cos(turn)} ${6.4 * Math.sin(turn)}q${-4 * Math.cos(turn) - 1} ${-2 * Math.sin(turn) + 2} ${-6.4 * Math.cos(turn)} ${-6.4 * Math.sin(turn)}Z`;
    // The margin of 5 keeps leaves from poking out: a leaf 6.4 long that starts less than r - 5
    // from the centre ends less than r + 1.4 away, within the outline at r + 2.
    const inside = (x: number, y: number) => boughs.some(([bx, by, r]) => Math.hypot(x - bx, y - by) < r - 5);
    // Scatters 420 points evenly over an ellipse a little larger than the boughs; those that miss
    // yield an empty string. The turn is drawn only for points inside, so moving a bough also
    // shifts the random numbers of later leaves. Turns run from 0.4 to 2.6, which makes the tips
    // point downwards. The jitter of up to 0.55 either way mixes the tones at their borders.
    const leaves = times(420, () => {
        const [angle, reach] = [random() * 6.3, Math.sqrt(random())];
        const [x, y] = [Math.cos(angle) * reach * 56, -79 + Math.sin(angle) * reach * 42];
        const bright = lit(x, y) + (random() - 0.5) * 1.1;
        return { bright, d: inside(x, y) ? leaf(x, y, 0.4 + random() * 2.2) : "" };
    });
    // Gathers the leaves of one brightness band into a single path. The lower bound is included
    // and the upper is not, so bands that meet never paint a leaf twice.
    const tone = (from: number, to: number, colour: string, opacity: number) =>
        path(
            leaves
                .filter(({ bright }) => bright >= from && bright < to)
                .map(one => one.d)
                .join(""),
            colour,
            { opacity },
        );
    // Outline and dark discs come first, then the shaded boughs, then leaves from dark to light so
    // that the bright ones end on top. The first bough sits at about 7.6 -78, where lit gives
    // 0.43, so it takes the middle gradient. The outer bounds -9 and 9 lie far beyond any
    // brightness reached here, so no leaf falls out.
    return (
        all(2, CONTOUR) +
        all(0, dark) +
        boughs
            .map(([x, y, r]) =>
                circle(
                    round1(x - 1.5),
                    round1(y - 2.5),
                    round1(r * 0.96),
                    gradient(
                        lit(x, y) > 0.5
                            ? [light, `${own}@.7`, own]
                            : lit(x, y) > 0.1
                              ? [own, `${own}@.6`, dark]
                              : [`${own}/.75`, `${own}/.3@.7`, `${dark}/.6`],
                        "round",
                    ),
                ),
            )
            .join("") +
        tone(-9, 0.2, dark, 0.8) +
        tone(0.2, 0.62, own, 0.95) +
        tone(0.62, 9, light, 0.95)
    );
}

/**
 * Rounds to one decimal, which keeps the SVG text short. clump and canopy above may refer to it
 * because they are called only after the module has loaded.
 */
const round1 = (value: number): number => Math.round(value * 10) / 10;

/**
 * Worked out once at load and shared by all the trunks.
 */
const BARK = round("#b07a4c", "#8a5832", "#53301a");

/**
 * The Record type makes the compiler demand a drawer for each TreeKind. Drawers that take no
 * random argument look the same for any seed.
 */
const KINDS: Record<TreeKind, (mood: Mood, random: () => number) => string> = {
    // The white dots are scattered last, up to 26 to either side and between about -36 and -64, so
    // they lie over the crown.
    round: ({ bloom }, random) =>
        path("M-7 1Q-3 -14 -7 -32L-2 -29L0 -42L5 -29L10 -33Q5 -14 9 1Z", BARK, edged(2)) +
        clump(
            [
                [-20, -41, 13],
                [20, -42, 13],
                [-11, -54, 15],
                [12, -55, 14],
                [0, -42, 15],
                [1, -67, 12],
            ],
            bloom,
        ) +
        times(10, () => circle(round1((random() - 0.5) * 52), round1(-44 - (random() - 0.3) * 28), 1.5, "#fff", { opacity: 0.7 })).join(""),
    // The trunk forks up to -62, and canopy is painted afterwards to hide the ends of the
    // branches.
    grand: ({ bloom }, random) =>
        path(
            "M-13 3Q-6 -4 -6 -20Q-6 -36 -20 -56L-14 -59Q-4 -46 -1 -40L1 -62L7 -62L6 -40Q12 -50 24 -58L28 -53Q12 -38 10 -20Q10 -6 19 3Q10 2 6 0Q0 5 -4 1Q-8 4 -13 3Z",
            BARK,
            edged(2),
        ) +
        line("M-1 -6Q1 -20 -3 -34M6 -8Q5 -18 8 -28", "#43240f", 1.5, { opacity: 0.6 }) +
        canopy(bloom, random),
    poplar: ({ leaf }) =>
        path("M-4 1Q-2 -14 -3 -30H4Q3 -14 6 1Z", BARK, edged(2)) +
        clump(
            [
                [0, -30, 10],
                [-6, -42, 10],
                [7, -44, 10],
                [0, -58, 11],
                [1, -74, 9],
                [0, -86, 6],
            ],
            leaf,
        ),
    // Each entry is the middle, base line and half width of a needle pad. They run from the lowest
    // to the highest, so each pad overlaps the one below it.
    pine: ({ leaf, snow }) =>
        path("M-5 1Q-2 -20 -9 -36Q-12 -50 2 -66L6 -63Q-4 -50 0 -36Q6 -18 7 1Z", BARK, edged(2)) +
        [
            [16, -26, 20],
            [-18, -40, 24],
            [14, -54, 22],
            [-2, -71, 20],
        ]
            .map(([x, y, w]) => {
                // The flat cloud shape starts and ends at x - w. Its top bumps are scaled by w,
                // but their heights are fixed, so a wider pad gets longer and not thicker.
                const pad = d`M${x - w} ${y}Q${x - w * 1.05} ${y - 8} ${x - w * 0.6} ${y - 9}Q${x - w * 0.3} ${y - 17} ${x + w * 0.1} ${y - 13}Q${x + w * 0.6} ${y - 15} ${x + w * 0.75} ${y - 8}Q${x + w * 1.1} ${y - 6} ${x + w} ${y}Q${x} ${y + 6} ${x - w} ${y}Z`;
                // The same white stroke serves as a faint shine at 0.4 or, in snow, as a nearly
                // solid cover at 0.95.
                return (
                    path(pad, gradient(leaf), edged(2.3)) +
                    line(
                        d`M${x - w * 0.7} ${y - 1}q${w * 0.12} -4 ${w * 0.24} 0m${w * 0.12} 0q${w * 0.12} -4 ${w * 0.24} 0m${w * 0.12} -1q${w * 0.12} -4 ${w * 0.24} 0`,
                        leaf[2],
                        1.6,
                        { opacity: 0.7 },
                    ) +
                    line(d`M${x - w * 0.6} ${y - 6}Q${x - w * 0.2} ${y - 13} ${x + w * 0.3} ${y - 10}`, "#fff", 2.2, {
                        opacity: snow ? 0.95 : 0.4,
                    })
                );
            })
            .join(""),
    willow: ({ leaf }, random) => {
        // Fifteen strands hang from -34 to about 34. The outer ones start lower, following the
        // curve of the crown, and their ends lie between -26 and -6, clear of the ground. Every
        // third strand is dark, the rest take the own colour when i is odd and the light one when
        // even.
        const strands = times(15, i => {
            const x = -34 + i * 4.9;
            const long = 26 + random() * 20;
            return line(
                d`M${x * 0.86} ${-54 + Math.abs(x) * 0.16}Q${x * 1.2} ${-40} ${x * 1.08} ${-52 + long}`,
                leaf[i % 3 ? (i % 2 ? 1 : 0) : 2],
                3.8,
            );
        });
        // The strands go on after the clump so that they hang in front of it.
        return (
            path("M-6 1Q-2 -22 -5 -50L4 -50Q2 -22 8 1Z", BARK, edged(2)) +
            clump(
                [
                    [-17, -55, 14],
                    [16, -55, 14],
                    [0, -64, 17],
                ],
                leaf,
            ) +
            strands.join("")
        );
    },
    bamboo: ({ leaf }, random) =>
        times(6, i => {
            // Stems stand 8 apart with up to 3 of jitter, 64 to 94 high. The lean runs from -7.5
            // on the left to 7.5 on the right, so the grove fans outwards.
            const [x, h, lean] = [-20 + i * 8 + random() * 3, 64 + random() * 30, (i - 2.5) * 3];
            const stem = d`M${x} 0Q${x + 2} ${-h / 2} ${x + lean} ${-h}`;
            const leaves = times(6, j => {
                // Leaves sit from 0.45 of the height up to the very tip at j = 5, alternating left
                // and right. They are placed on the straight line from foot to tip, which stays
                // within about 3 units of the curved stem.
                const [t, side] = [0.45 + j * 0.11, j % 2 ? 1 : -1];
                return path(d`M${x + lean * t} ${-h * t}q${side * 9} -7 ${side * 18} 1q${-side * 9} 5 ${-side * 18} -1z`, leaf[j % 2], {
                    stroke: leaf[2],
                    "stroke-width": 1.1,
                });
            });
            // The dark stroke shows through the gaps in the dashes as the joints of the cane. The
            // caps must be butt: round ones would reach 1.8 beyond each dash and close the 1.6
            // gap.
            return (
                line(stem, "#233c18", 6.4) +
                line(stem, leaf[i % 2], 3.6, { "stroke-dasharray": "11 1.6", "stroke-linecap": "butt" }) +
                leaves.join("")
            );
        }).join(""),
    palm: ({ leaf }, random) => {
        // Nine fronds fan from right to left over the crown at 4 -62. The control point lies 12
        // above the computed end and the tip 12 below it, which makes the frond arch and droop.
        // For i = 0 and reach 34 the end is about 38 -63, so the tip hangs at -51, lower than the
        // crown.
        const fronds = times(9, i => {
            const angle = -Math.PI * (0.02 + (i / 8) * 0.96);
            const reach = 34 + random() * 8;
            const [x, y] = [4 + Math.cos(angle) * reach, -62 + Math.sin(angle) * reach * 0.62];
            const [bend, drop] = [(x + 4) / 2, y - 12];
            return (
                path(d`M4 -62Q${bend} ${drop} ${x} ${y + 12}Q${bend + 3} ${drop + 14} 4 -62Z`, leaf[i % 2], edged(1.8)) +
                line(d`M4 -62Q${bend} ${drop + 5} ${x} ${y + 11}`, leaf[2], 1.2, { opacity: 0.7 })
            );
        });
        return (
            path("M-6 1Q-6 -30 1 -62L7 -62Q4 -30 7 1Z", BARK, edged(2)) +
            line("M-5 -10H6M-5 -20H5M-4 -30H5M-3 -40H5M-1 -50H6", CONTOUR, 1.4, { opacity: 0.45 }) +
            fronds.join("") +
            [
                [-1, -57],
                [8, -56],
                [4, -52],
            ]
                .map(([x, y]) => circle(x, y, 4.4, gradient(["#e8a45a", "#8a4a20"], "round"), edged(1.4)))
                .join("")
        );
    },
    bare: ({ bloom, snow, rock }) => {
        // The last five bud positions below are the ends of these boughs, such as -22 -56, so
        // change both together.
        const boughs =
            "M-1 -2Q-4 -24 2 -40M1 -28Q-14 -38 -22 -56M-11 -42Q-22 -46 -32 -46M2 -36Q14 -44 18 -64M11 -46Q22 -48 30 -58M2 -40Q-4 -54 0 -72";
        // The boughs are stroked twice, 7 wide and then 3.4, leaving 1.8 of contour on each side.
        // Snow recolours the inner stroke with the lightest rock tone and drops the buds.
        return (
            path("M-7 1Q-3 -14 -4 -30L4 -30Q3 -14 9 1Z", BARK, edged(2)) +
            line(boughs, CONTOUR, 7) +
            line(boughs, snow ? rock[0] : "#8a6248", 3.4) +
            (snow
                ? ""
                : [
                      [-22, -56],
                      [18, -64],
                      [0, -72],
                      [30, -58],
                      [-32, -46],
                  ]
                      .map(([x, y]) => circle(x, y, 3, bloom[1], edged(1.2)))
                      .join(""))
        );
    },
};

/**
 * The random source is made anew from the seed on each call, so trees of one kind and mood can
 * differ only through their seed.
 */
export const tree = (kind: TreeKind, mood: Mood, seed = 1): string => shadow(30, 7) + KINDS[kind](mood, numbers(seed));

/** A grass tuft, perhaps with two flowers. */
export const tuft = (colour: string, flower?: string): string =>
    path("M-6 0Q-7 -6 -10 -8Q-4 -7 -3 -2Q-2 -10 0 -13Q2 -9 3 -2Q5 -7 10 -8Q7 -5 6 0Z", colour, { opacity: 0.9 }) +
    (flower
        ? [
              [-5, -9],
              [6, -11],
          ]
              .map(([x, y]) => circle(x, y, 2.7, flower) + circle(x, y, 1.1, "#ffe14a"))
              .join("")
        : "");

/**
 * Berries come last to lie on the leaves; without a berry colour they are left out.
 */
export const bush = (crown: Crown, berries?: string): string =>
    shadow(30, 6) +
    clump(
        [
            [-15, -7, 10],
            [14, -7, 10],
            [0, -13, 13],
        ],
        crown,
        2.2,
    ) +
    (berries
        ? [
              [-14, -10],
              [4, -18],
              [13, -8],
              [-3, -8],
          ]
              .map(([x, y]) => circle(x, y, 2.4, berries, edged(0.9)))
              .join("")
        : "");

/**
 * Each head is centred 2 above the end of its stem and so covers it. The fourth stem, on the
 * right, stays bare.
 */
export const reeds = ({ leaf }: Mood): string =>
    line("M-10 0Q-9 -16 -15 -28M-4 0Q-4 -20 -2 -38M3 0Q4 -16 9 -30M9 0Q12 -12 19 -20", leaf[2], 3) +
    [
        [-15, -30],
        [-2, -40],
        [9, -32],
    ]
        .map(([x, y]) => ellipse(x, y, 2.6, 6.5, "#8a5228", edged(1.2)))
        .join("");

/** Rows of rice or wheat on their wet bed, in a slanted field. */
export function crops(w: number, h: number, mood: Mood, seed = 1, ripe = false): string {
    const random = numbers(seed);
    // The near edge is shifted left by half the height, which gives the field its slant.
    const lean = h * 0.5;
    // The counts are rounded by times, so a height that is a multiple of 9 puts the last row on
    // the near edge. A height of 0 gives no rows, and the division by h is never reached.
    const stalks = times(h / 9, row =>
        times(w / 12, i => {
            // The lean terms cancel to a shift of 4.5 to the left per row, matching the slanted
            // edge. With h 90, row 0 starts at 6 9 and row 9 at -34.5 90, both 10.5 right of the
            // bed's edge.
            const [x, y] = [i * 12 + 6 + (1 - (row * 9) / h) * lean - lean, 9 + row * 9];
            return d`M${x} ${y}l${-3 - random() * 2} -7M${x} ${y}v-9M${x} ${y}l3 -7`;
        }).join(""),
    );
    const bed = d`M0 0H${w}L${w - lean} ${h}H${-lean}Z`;
    // The bed is painted twice, the first copy 4 lower to show as a bank. The stalks are also
    // stroked twice, with the light copy moved up and left for a lit side. Ripeness changes only
    // colours, never positions.
    return (
        path(bed, mood.road[2], { transform: "translate(0 4)", ...edged(2) }) +
        path(bed, ripe ? "#e8c45a" : gradient(mood.water), { stroke: mood.road[0], "stroke-width": 3 }) +
        line(stalks.join(""), ripe ? "#a87420" : mood.leaf[2], 1.7) +
        line(stalks.join(""), ripe ? "#ffe48a" : mood.leaf[0], 1.2, { transform: "translate(-1 -1)" })
    );
}

/**
 * The flower is painted after both leaves because its base overlaps the larger one.
 */
export const lotus = (flower = "#ffb0cc"): string =>
    ellipse(0, 0, 15, 5, "#4f9e58", edged(1.6)) +
    ellipse(17, 4, 10, 3.4, "#6fbe62", edged(1.4)) +
    path("M0 -2Q-11 -4 -9 -12Q-4 -10 -2 -6Q-3 -14 0 -17Q4 -14 3 -6Q5 -10 10 -12Q11 -4 0 -2Z", flower, edged(1.4));
