/*
 * Defines five beasts of legend, most of them by copying a tiger or bear entry and replacing
 * single fields. Fields written after the spread win, and whatever is not replaced, such as the
 * body outline, comes from the copied beast. The copying happens once, when the module loads, so
 * the plain species must exist by then. Small helpers draw flames, horns, scales and a wing, and
 * the entries place them before or after the borrowed parts to set them behind or in front.
 */
import { lineOf, shade, tint } from "../draw/colour";
import { group, INK, oval, patch, path, solid, stroke } from "../draw/svg";
import type { BeastLook, Species } from "./beast";
import { eye, jaws } from "./features";
import type { BeastPose } from "./instinct";
import { SPECIES } from "./species";

/**
 * Shared by the qilin's antlers and the qiongqi's horns, whatever the look says.
 */
const HORN = "#f2e6c8";

/** A flame of hair whose tips trail behind. */
const flame = (x: number, y: number, size: number, colour: string, sway: number): string =>
    group(
        path`translate(${x} ${y}) scale(${size})`,
        solid(
            path`M10 8C-4 12 ${-20 - sway} 6 ${-34 - sway * 1.4} -6L${-20 - sway} -6L${-30 - sway * 1.4} -22L${-14 - sway} -15L${-16 - sway} -34C-4 -26 12 -16 14 -4Z`,
            colour,
            "side",
        ),
    );

/**
 * Each arc is 8 wide and starts where the last one ended, so the count sets the length of a row: 7
 * arcs run from -40 to 16, and 8 run from -44 to 20. The uneven starts keep the arcs from lining
 * up in columns.
 */
const scales = (colour: string): string =>
    stroke(`M-40 -52${"q4 6 8 0".repeat(7)}M-44 -43${"q4 6 8 0".repeat(8)}M-42 -34${"q4 6 8 0".repeat(8)}`, lineOf(colour), 1.6, 0.7);

/** A long muzzle with nostrils, as dragons and their kin have it. */
const dragonFace = (look: BeastLook, pose: BeastPose): string =>
    solid(
        "M-30 0C-32 -22 -14 -33 6 -32C24 -32 32 -24 36 -14C48 -18 60 -10 59 2C58 14 46 20 32 18C20 28 0 28 -14 21C-26 15 -30 8 -30 0Z",
        look.main,
        "soft",
    ) +
    patch("M-18 18C-6 8 8 8 18 8C30 2 46 2 57 6C54 14 44 18 32 17C20 26 0 26 -14 20Z", look.second ?? tint(look.main, 2)) +
    solid("M42 -15C46 -24 58 -22 59 -11C58 -5 48 -4 44 -8Z", look.main, "ball", 1.6) +
    patch(oval(54, -10, 2.2, 2.8), INK) +
    eye(4, -6, look.iris ?? "#ffcf3c", pose) +
    eye(28, -9, look.iris ?? "#ffcf3c", pose, { far: true, size: 0.84 }) +
    (pose.jaw > 0.3 ? group("translate(14 -5)", jaws(20, 13, pose)) : stroke("M18 13q20 4 38 -7", INK, 2.2)) +
    stroke(
        path`M50 6q${14 - pose.sway * 0.4} 6 ${10 - pose.sway} 24M44 10q${2 - pose.sway * 0.5} 10 ${-6 - pose.sway} 20`,
        look.trim ?? "#f2c14a",
        2.6,
    );

/**
 * Drawn before the face, which then covers the roots. The right one is smaller, as it stands on
 * the far side of the head.
 */
const antlers = (colour: string): string =>
    solid(
        "M-2 -28C-4 -44 -16 -50 -30 -54C-26 -58 -18 -58 -14 -56C-18 -64 -16 -72 -12 -76C-8 -66 0 -58 6 -50C10 -44 10 -36 8 -30Z",
        colour,
        "side",
    ) + solid("M20 -30C22 -42 30 -48 42 -52C38 -44 32 -38 28 -28Z", colour, "side");

/**
 * Only the curled horn on the left. The taotie adds a smaller one for the far side itself.
 */
const ram = (colour: string): string =>
    solid("M-10 -28C-30 -40 -44 -28 -40 -12C-38 -4 -28 -2 -26 -10C-30 -14 -28 -22 -20 -18C-16 -16 -14 -18 -10 -20Z", colour, "side") +
    stroke("M-34 -28l7 6M-40 -16l8 0M-22 -32l3 8", lineOf(colour), 1.6);

/**
 * The wing is drawn around its own joint and only then moved to the shoulder, so it turns about
 * that point. A negative angle swings the tip back and down: at -26 it goes from (-50, -58) to
 * about (-70, -30), measured from the joint.
 */
const wing = (colour: string, lift: number): string =>
    group(
        path`translate(-8 -56) rotate(${lift})`,
        solid(
            "M8 6C0 -14 -16 -44 -50 -58C-46 -46 -50 -42 -58 -42C-52 -34 -54 -28 -60 -26C-50 -20 -48 -14 -52 -8C-38 -4 -26 6 -14 12Z",
            colour,
            "side",
        ) + stroke("M-50 -56C-30 -36 -12 -14 0 6M-56 -41C-36 -28 -18 -10 -4 8M-58 -26C-40 -18 -22 -4 -10 10", lineOf(colour), 1.8),
    );

/**
 * Gives the wing's angle in degrees, -6 at rest. In a gallop it beats twice per cycle between -26
 * and 14. An open jaw or joy takes it to -32 at most: winning has 0.5 + 1, which the cap holds at
 * 1.
 */
const flap = ({ phase, gallop, jaw, happy }: BeastPose): number =>
    -6 - 20 * Math.sin(phase * Math.PI * 4) * gallop - 26 * Math.min(1, jaw + happy);

/**
 * Spreading this copies only the top level. The arrays for legs and head stay shared with the
 * plain tiger, so changing one in place would alter every beast built on it.
 */
const tiger = SPECIES.tiger;

/** Beasts that only stories know. */
export const WONDERS: Record<string, Species> = {
    /** Scales, hooves, antlers, and a mane of fire. */
    qilin: {
        ...tiger,
        ...{ paws: false, width: 8.6, foot: "#7a4a34" },
        // The flame uses the same 1.5 times the sway as the tail's end, so it stays on it: a sway
        // of 10 takes the end to -81 and the flame to -73. It sits 8 to the right because its
        // tongues stream to the left.
        tail: ({ trim = "#e8583c", main }, { sway }) =>
            stroke(path`M-46 -50Q${-66 - sway} -52 ${-66 - sway * 1.5} -70`, INK, 8) +
            stroke(path`M-46 -50Q${-66 - sway} -52 ${-66 - sway * 1.5} -70`, main, 4) +
            flame(-58 - sway * 1.5, -72, 0.8, trim, sway),
        // The scales follow the belly patch so that their lines are not painted over, and the two
        // flames along the back come last.
        coat: ({ main, second = "#fff2d0", trim = "#e8583c" }, { sway }) =>
            patch("M-40 -20C-20 -28 4 -28 24 -34C18 -20 4 -17 -14 -16C-28 -14 -36 -16 -40 -20Z", second) +
            scales(main) +
            flame(-26, -58, 0.7, trim, sway) +
            flame(-2, -60, 0.8, trim, sway),
        // The face colours its whiskers with the trim, which is the fire colour here. The copied
        // look swaps in a pale one for that call alone and leaves the caller's look as it was. The
        // flames and antlers come first and stay behind the head.
        face: (look, pose) =>
            flame(-18, -18, 1.2, look.trim ?? "#e8583c", pose.sway) +
            flame(-18, 8, 1, look.trim ?? "#e8583c", pose.sway) +
            antlers(HORN) +
            dragonFace({ ...look, trim: "#fff2d0" }, pose),
    },
    /** White, wise, with a third eye. */
    baize: {
        ...tiger,
        ...{ foot: "#ffffff" },
        // The tail wears the second colour, not the main one. The root keeps still, the edges take
        // the sway once and the tip 1.5 times: at 10 the tip goes from -84 to -99.
        tail: ({ second = "#bcd8f0" }, { sway }) =>
            solid(
                path`M-44 -56C${-62 - sway} -70 ${-82 - sway} -66 ${-84 - sway * 1.5} -46C${-76 - sway} -50 ${-74 - sway} -44 ${-76 - sway} -36C${-66 - sway} -42 -54 -38 -42 -42Z`,
                second,
                "side",
            ),
        // Both curls have the same relative path, so only their starting points differ. Nothing
        // here depends on the pose.
        coat: ({ second = "#bcd8f0", trim = "#f2c14a" }) =>
            stroke("M-36 -44q-6 -10 4 -12q9 0 6 8q-4 5 -7 0M-14 -36q-6 -10 4 -12q9 0 6 8q-4 5 -7 0", shade(second), 3.2) +
            stroke("M-46 -26q10 6 22 3", trim, 3),
        // The mane goes behind the horns and skull, the beard in front of all. The third eye is
        // made of plain patches that do not read the pose, so it looks the same in every action,
        // while the other two are given the pose.
        face: (look, pose) => {
            // The fallbacks for second and trim are repeated from the tail and coat and must stay
            // equal to them, or a look without these colours would give a head that does not match
            // its body.
            const { main, second = "#bcd8f0", trim = "#f2c14a", iris = "#5a9ae0" } = look;
            return (
                solid(
                    path`M20 -36C4 -50 -18 -46 -24 -34C-40 -36 -48 -22 ${-42 - pose.sway * 0.4} -12C${-54 - pose.sway} -4 ${-50 - pose.sway} 12 -40 14C-42 28 -24 36 -14 28C-2 36 10 32 14 24L26 -20Z`,
                    second,
                ) +
                solid("M-4 -30C-10 -46 -24 -50 -34 -62C-16 -64 4 -54 8 -34Z", trim, "side") +
                solid("M20 -32C24 -44 34 -50 46 -54C44 -42 36 -32 28 -26Z", trim, "side") +
                solid("M-22 -4C-24 -24 -8 -33 8 -33C28 -33 38 -22 37 -4C37 14 24 26 8 26C-10 26 -21 14 -22 -4Z", main, "soft") +
                eye(4, -3, iris, pose, { mild: true }) +
                eye(27, -4, iris, pose, { far: true, mild: true, size: 0.86 }) +
                patch("M9 -20Q16 -28 23 -20Q16 -13 9 -20Z", trim) +
                patch(oval(16, -20, 2.6, 3.2), INK) +
                solid("M11 5Q16 2 21 5Q20 10 16 10Q12 10 11 5Z", "#5a6a9a", "ball", 1.5) +
                jaws(16, 13, pose, false) +
                solid(path`M9 24Q16 20 23 24Q21 36 ${15 - pose.sway * 0.6} 42Q9 36 9 24Z`, second, "side", 1.5)
            );
        },
    },
    /** A winged tiger with a bad name. */
    qiongqi: {
        ...tiger,
        ...{ foot: "#3a2c44" },
        // The coat is optional in a species, and without the fallback a missing one would put the
        // word "undefined" into the markup. The wing comes after the stripes and so lies over
        // them.
        coat: (look, pose) => (tiger.coat?.(look, pose) ?? "") + wing(look.second ?? "#c83c4a", flap(pose)),
        // The horns come first, so the skull of the borrowed tiger face covers their roots.
        face: (look, pose) =>
            solid("M-12 -28C-26 -36 -34 -50 -28 -66C-18 -54 -6 -48 4 -36Z", HORN, "side") +
            solid("M20 -32C28 -38 36 -48 34 -62C46 -50 44 -34 32 -24Z", HORN, "side") +
            tiger.face(look, pose),
    },
    /** All mouth: it eats whatever stands near. */
    taotie: {
        ...SPECIES.bear,
        ...{ foot: "#2f5a5a" },
        // Replaces the bear's coat altogether, so a cloth in the look has no effect here. The
        // spikes' lower edge follows the bear's back and depends on that outline.
        coat: ({ second = "#f2c14a" }) =>
            stroke("M-36 -52q-8 -12 6 -14q12 0 8 11q-6 7 -10 0M-14 -38q-8 -12 6 -14q12 0 8 11q-6 7 -10 0", second, 4) +
            solid("M-46 -62L-40 -76L-30 -69L-22 -82L-12 -72L-2 -84L6 -72L16 -78L18 -66C-2 -74 -28 -74 -46 -62Z", second, "ball"),
        face: (look, pose) => {
            // From 10 with the jaw shut to 26 wide open. Chin, lower lip and lower teeth all add
            // it, so they drop together while the upper teeth stay. At 10 the rows interlock, with
            // lower tips near y 12 and upper ones near 17; at 26 the lower tips are near 28 and a
            // gap opens. The mouth is never drawn closed.
            const open = 10 + 16 * pose.jaw;
            const { main, second = "#f2c14a" } = look;
            return (
                ram(second) +
                solid("M24 -28C44 -40 56 -26 52 -12C48 -4 42 -8 42 -14C40 -20 32 -18 28 -14Z", second, "side") +
                solid(
                    path`M-34 -4C-36 -28 -16 -38 8 -38C32 -38 46 -24 45 -2C46 ${12 + open} 28 ${20 + open} 6 ${20 + open}C-18 ${20 + open} -34 ${10 + open} -34 -4Z`,
                    main,
                    "soft",
                ) +
                eye(0, -14, look.iris ?? "#ffcf3c", pose) +
                eye(28, -16, look.iris ?? "#ffcf3c", pose, { far: true, size: 0.86 }) +
                solid("M8 -8Q15 -14 22 -8Q22 -1 15 -1Q8 -1 8 -8Z", shade(main), "ball", 1.6) +
                `<path class="d" d="${path`M-20 4Q14 12 41 2Q40 ${8 + open} 12 ${12 + open}Q-16 ${10 + open} -20 4Z`}" fill="#5c1d28" stroke="${INK}" stroke-width="2.2"/>` +
                patch(path`M-15 6l9 1.6l-4 9ZM0 8l9 .4l-4 8ZM15 8l9 -1l-3 8.6ZM29 6l8 -2l-2 8Z`, "#fff") +
                patch(path`M-12 ${10 + open}l4 -8l5 8.6ZM4 ${11.5 + open}l5 -7l5 7ZM20 ${11 + open}l5 -8l4 6Z`, "#fff")
            );
        },
    },
    /** A tortoise in a snake's embrace. */
    tortoise: {
        body: "M-58 -34C-58 -66 -34 -84 -8 -84C20 -84 38 -64 38 -34C38 -24 24 -20 -8 -20C-42 -20 -58 -24 -58 -34Z",
        ...{
            legs: [-44, -30, 10, 24],
            hips: -24,
            width: 11,
            head: [48, -48],
            paws: true,
            foot: "#8ab89a",
            stride: 0.6,
            legColour: "#6a9a7a",
        },
        tail: (look, pose) => {
            // Where the snake's head is: (-74, -96) at rest. The neck and head below are measured
            // from it, so they move as one while the root by the shell stays fixed. Idle, headY
            // rises to 1.8 and the head dips by 3.6.
            const [x, y] = [-74 - pose.sway, -96 + pose.headY * 2];
            const green = look.trim ?? "#7ad8a0";
            // The centre line of the neck, used for a faint darker stripe. It bends with the same
            // x and y as the neck's outline, and has to be changed together with it.
            const body = path`M-50 -32C-78 -30 ${x - 16} -52 ${x - 4} -72C${x} -80 ${x + 4} -84 ${x + 2} ${y + 6}`;
            return (
                solid(
                    path`M-44 -24C-84 -20 ${x - 24} -52 ${x - 10} -76L${x - 4} ${y + 4}L${x + 10} ${y + 6}C${x + 12} -74 ${x - 2} -56 ${x + 4} -48C${x + 8} -40 -60 -42 -44 -42Z`,
                    green,
                    "side",
                ) +
                stroke(body, shade(green), 2, 0.5) +
                solid(
                    path`M${x - 8} ${y + 4}C${x - 12} ${y - 10} ${x} ${y - 18} ${x + 12} ${y - 14}C${x + 24} ${y - 10} ${x + 30} ${y - 2} ${x + 26} ${y + 4}C${x + 16} ${y + 10} ${x} ${y + 12} ${x - 8} ${y + 4}Z`,
                    green,
                    "soft",
                ) +
                patch(oval(x + 10, y - 5, 3, 3.8), INK) +
                patch(oval(x + 11, y - 6.4, 1.1), "#fff") +
                stroke(path`M${x + 26} ${y + 2}l9 2l5 -3M${x + 35} ${y + 4}l4 4`, "#e8433c", 2.4)
            );
        },
        // The five ridges run from y -43 to -21, just inside the rim, which spans -44 to -19. The
        // plates are a tint of the main colour and follow the shell, while the rim takes the
        // second colour.
        coat: ({ main, second = "#c8b070" }) =>
            solid("M-62 -34C-58 -42 -40 -44 -8 -44C22 -44 40 -42 42 -34C42 -24 22 -19 -8 -19C-42 -19 -62 -24 -62 -34Z", second, "under") +
            [-44, -26, -8, 10, 27].map(x => stroke(`M${x} -43v22`, lineOf(second), 1.8, 0.7)).join("") +
            solid("M-20 -76L2 -76L12 -61L2 -47L-20 -47L-30 -61Z", tint(main), "ball") +
            solid("M-48 -54L-36 -70L-26 -66L-32 -60L-26 -48L-50 -46ZM30 -54L20 -70L8 -66L15 -60L8 -48L33 -46Z", tint(main), "side"),
        // The skin does not come from the look: the head has the same green as the feet and the
        // neck the same as the legs, so these are to be changed in pairs. The neck comes first and
        // disappears under the head.
        face: (look, pose) =>
            solid("M-24 26C-26 6 -14 -2 0 0L10 20C2 26 -8 32 -24 32Z", "#6a9a7a", "soft") +
            solid("M-16 -4C-18 -22 -2 -32 14 -31C30 -31 42 -20 42 -6C42 10 28 18 12 18C-4 18 -15 10 -16 -4Z", "#8ab89a", "soft") +
            solid("M-10 -18C-4 -32 18 -36 32 -24C20 -22 4 -20 -10 -18Z", look.second ?? "#c8b070", "side") +
            eye(10, -6, look.iris ?? "#ffcf3c", pose, { size: 0.92 }) +
            eye(31, -7, look.iris ?? "#ffcf3c", pose, { far: true, size: 0.8 }) +
            jaws(24, 7, pose, false),
    },
};
