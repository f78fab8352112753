/*
 * Holds the shapes and measures of six beasts, keyed by name. Body, tail and coat share one set of
 * coordinates, while each face is drawn around an origin of its own. The functions turn a look and
 * a pose into SVG strings: sway bends the tails that move, the jaw opens mouths or lifts the
 * trunk, and colours missing from the look fall back to fixed ones or to the main colour. Within
 * each string the later shapes cover the earlier, so reordering the parts changes the picture.
 */
import { lineOf, shade, tint } from "../draw/colour";
import { group, INK, oval, patch, path, solid, stroke } from "../draw/svg";
import type { Species } from "./beast";
import { eye, jaws } from "./features";

/**
 * Tail, coat and face of the tiger share this colour. It does not come from the look, so a tiger
 * of another main colour keeps dark stripes.
 */
const STRIPES = "#3a2228";

/** Beasts that one could meet in a wood. */
export const SPECIES: Record<string, Species> = {
    tiger: {
        body: "M-52 -44C-54 -62 -34 -64 -16 -62C4 -62 22 -64 28 -48C30 -30 20 -18 2 -17C-14 -14 -32 -14 -42 -20C-50 -26 -52 -34 -52 -44Z",
        legs: [-40, -30, 10, 20],
        hips: -28,
        width: 10,
        head: [26, -58],
        paws: true,
        foot: "#fff3e4",
        // The root near x -45 has no sway in it, the middle takes it once and the tip 1.6 times,
        // so the tail bends instead of sliding. A sway of 10 moves the tip from -68 to -84. The
        // upper stripe uses 1.4, between the two, to stay on the tail as it swings.
        tail: (look, pose) =>
            solid(
                path`M-46 -50C${-66 - pose.sway} -48 ${-74 - pose.sway} -64 ${-68 - pose.sway * 1.6} -82C${-66 - pose.sway * 1.6} -90 ${-54 - pose.sway * 1.6} -88 ${-57 - pose.sway * 1.6} -79C${-60 - pose.sway} -66 -56 -60 -44 -60Z`,
                look.main,
                "side",
            ) + stroke(path`M${-70 - pose.sway * 1.4} -74l11 2M${-68 - pose.sway} -62l10 -3`, STRIPES, 4),
        // The stripes stop at about x -8 and leave the shoulder and chest plain. They lie at fixed
        // places, so they fit this body outline and must be moved along with it.
        coat: () => stroke("M-36 -62q4 10 0 18M-24 -63q4 10 0 20M-11 -62q4 8 1 16M-48 -34l9 4M-46 -26l8 3", STRIPES, 4.4),
        // The ears come first so that the skull covers their lower edge. Jaws are drawn at any
        // opening, which leaves the closed mouth to them too; the wolf, sheep and boar switch to a
        // drawn line instead. The eye at x 25 is the far one, since the head looks to the right.
        face: (look, pose) =>
            solid(oval(-19, -29, 10, 10), look.main) +
            patch(oval(-18, -27, 5, 5.4), "#f7a9a0") +
            solid(oval(25, -31, 9, 9.6), look.main) +
            patch(oval(25, -29, 4.4, 5), "#f7a9a0") +
            solid(
                "M-31 -4C-33 -25 -16 -35 4 -35C26 -35 38 -23 37 -5L44 4L36 6L38 15L29 15C22 25 10 28 1 27C-9 27 -19 23 -26 17L-37 18L-31 9L-40 4Z",
                look.main,
                "soft",
            ) +
            patch("M-25 14C-16 4 -4 6 5 8C16 6 28 4 34 12C26 25 10 27 1 26C-9 26 -18 22 -25 14Z", "#fff6e8") +
            patch(oval(0, -16, 5, 3.4), "#fff6e8") +
            patch(oval(24, -17, 4.4, 3.2), "#fff6e8") +
            stroke("M4 -32H21M6 -26H19M12 -33V-20", STRIPES, 3.4) +
            stroke("M-31 -8l9 2M-33 0l10 1M38 -8l-6 2M40 0l-7 1", STRIPES, 3.6) +
            eye(0, -5, look.iris ?? "#ffcf3c", pose) +
            eye(25, -6, look.iris ?? "#ffcf3c", pose, { far: true }) +
            solid("M8 3Q14 0 20 3Q18 9 14 9.6Q10 9 8 3Z", "#e8606a", "ball", 1.6) +
            jaws(14, 13, pose) +
            stroke("M-6 12l-12 -1M-6 16l-11 3", "#cbb8a8", 1.3),
    },
    wolf: {
        body: "M-50 -44C-50 -60 -30 -61 -14 -59C4 -60 20 -62 27 -48C28 -30 18 -20 4 -19C-14 -22 -28 -22 -40 -18C-48 -24 -50 -34 -50 -44Z",
        legs: [-38, -28, 10, 20],
        hips: -28,
        width: 8.6,
        head: [26, -58],
        paws: true,
        foot: "#fff3e4",
        // The pale tip must travel with the tail beneath it. It takes 1.5 times the sway where the
        // tail's end takes 1.6: at a sway of 10 they reach -99 and -102, so the gap only grows
        // from 2 to 3.
        tail: (look, pose) =>
            solid(
                path`M-42 -56C${-62 - pose.sway} -64 ${-78 - pose.sway} -58 ${-86 - pose.sway * 1.6} -38C${-76 - pose.sway} -40 ${-74 - pose.sway} -34 ${-68 - pose.sway} -32C-58 -34 -50 -38 -42 -42Z`,
                look.main,
                "side",
            ) +
            patch(
                path`M${-84 - pose.sway * 1.5} -40C${-78 - pose.sway} -50 ${-72 - pose.sway} -48 ${-70 - pose.sway} -34C${-76 - pose.sway} -40 ${-80 - pose.sway} -40 ${-84 - pose.sway * 1.5} -40Z`,
                tint(look.main, 2.4),
            ),
        // The ragged ruff is a tint of the main colour, so it follows a recoloured wolf without a
        // colour of its own.
        coat: look => solid("M-8 -62L-2 -54L4 -62L10 -52L26 -58L30 -40L20 -34L16 -26L8 -32L0 -28L-2 -38L-10 -40Z", tint(look.main, 1)),
        // Above a jaw of 0.3 the open jaws replace the closed line and its single tooth; they are
        // never drawn together. The group shifts the jaws 13 to the right and 4 up, out onto the
        // long muzzle. The nose comes after the head, and its white glint after the nose.
        face: (look, pose) =>
            solid("M16 -26L28 -50L36 -22Z", look.main, "side") +
            solid("M-28 -14L-24 -46L2 -30Z", look.main, "side") +
            patch("M-22 -20L-20 -36L-6 -28Z", "#d8909a") +
            solid(
                "M-31 -2C-31 -23 -14 -33 6 -33C23 -33 33 -25 36 -12C48 -10 57 -5 56 3C54 12 42 17 31 17C20 25 0 27 -12 20L-24 27L-24 17L-37 17L-31 8L-40 1Z",
                look.main,
                "soft",
            ) +
            patch("M-23 16C-12 2 4 0 16 0C30 -6 44 -4 54 4C50 11 40 15 30 15.6C20 23 0 25 -12 18Z", "#f4f1f2") +
            eye(2, -7, look.iris ?? "#ffd84a", pose) +
            eye(27, -9, look.iris ?? "#ffd84a", pose, { far: true, size: 0.86 }) +
            solid(oval(54, -3, 5, 4.2), "#3a2a34", "ball", 1.5) +
            patch(oval(55.5, -4.6, 1.5, 1), "#fff") +
            (pose.jaw > 0.3
                ? group("translate(13 -4)", jaws(20, 12, pose))
                : stroke("M24 13q16 2 28 -7", INK, 2.2) + patch("M34 11.4l4.4 -.8l-1.4 5.6Z", "#fff")),
    },
    sheep: {
        body: "M-50 -36C-58 -46 -50 -58 -40 -56C-38 -66 -24 -68 -18 -61C-10 -70 4 -67 7 -59C18 -62 28 -54 24 -44C32 -36 26 -24 16 -25C12 -14 -2 -13 -7 -20C-14 -11 -28 -13 -30 -20C-40 -15 -50 -22 -46 -30C-50 -31 -51 -33 -50 -36Z",
        legs: [-36, -26, 4, 14],
        hips: -24,
        width: 7,
        head: [26, -54],
        paws: false,
        legColour: "#5b4650",
        // Takes no pose, so this tail stays still whatever the sway.
        tail: look => solid(oval(-51, -44, 8, 7), look.main),
        // Four curls of one shape. The curve is written relative to its start, so another curl
        // needs only a new starting point. Their shade is taken from the wool.
        coat: look => stroke("M-36 -46q5 -5 9 0M-16 -50q5 -5 9 0M-26 -32q5 -5 9 0M0 -38q5 -5 9 0", shade(look.main, 1.3), 2.2),
        // The second colour paints both ear and face. Without it they get two slightly different
        // tones, so giving one evens them out. The wool cap follows the face to cover the
        // forehead, and the horn lies over the wool. The eyes are always brown here: the iris of
        // the look is not read.
        face: (look, pose) =>
            solid("M20 -18C34 -22 38 -12 46 -10C40 -2 28 -4 22 -8Z", look.second ?? "#f0cda8", "side") +
            solid(
                "M-14 -8C-18 -24 -2 -30 10 -28C26 -28 32 -18 31 -4C31 12 26 22 12 23C-2 23 -12 10 -14 -8Z",
                look.second ?? "#f5d6b4",
                "soft",
            ) +
            solid(
                "M-16 -12C-26 -20 -18 -32 -8 -30C-6 -40 8 -42 12 -35C22 -40 32 -32 28 -24C34 -16 24 -10 18 -15C12 -8 2 -9 0 -14C-6 -8 -12 -8 -16 -12Z",
                look.main,
            ) +
            solid("M-12 -14C-28 -20 -38 -8 -34 4C-30 14 -14 14 -12 4C-12 -4 -22 -6 -24 0C-28 -6 -20 -12 -12 -6Z", look.trim ?? "#c8a068") +
            stroke("M-30 -8l7 5M-33 2l7 -1M-27 10l4 -5", lineOf("#c8a068"), 1.5) +
            eye(4, -2, "#6a4a3a", pose, { mild: true }) +
            eye(23, -3, "#6a4a3a", pose, { far: true, mild: true, size: 0.85 }) +
            patch(oval(-2, 8, 5, 3), "#f0705c", 0.5) +
            stroke("M12 8l3 3l4 -3", "#8a4a4a", 2.2) +
            (pose.jaw > 0.3 ? jaws(15, 13, pose, false) : stroke("M15 11v3q-4 4 -7 1M15 14q4 4 7 0", INK, 1.8)),
    },
    boar: {
        body: "M-52 -42C-54 -62 -30 -68 -10 -66C10 -68 28 -60 30 -44C30 -24 16 -16 -2 -16C-20 -13 -38 -14 -46 -22C-51 -28 -52 -34 -52 -42Z",
        legs: [-38, -28, 8, 18],
        hips: -24,
        width: 9,
        head: [28, -48],
        paws: false,
        // One curl is stroked twice, 6 wide in ink and then 2.6 wide in colour, which leaves a rim
        // of 1.7 on each side. Both paths must stay identical or the rim breaks. Only the last
        // point takes the sway, so the curl at the root holds its shape.
        tail: (look, pose) =>
            stroke(path`M-51 -46q-10 -4 -9 -12q6 -4 6 3q-3 6 ${-12 - pose.sway} 2`, INK, 6) +
            stroke(path`M-51 -46q-10 -4 -9 -12q6 -4 6 3q-3 6 ${-12 - pose.sway} 2`, look.main, 2.6),
        // The bristles have a fixed colour and ignore the look. Their lower edge curves along the
        // back, so a change to the body's top line must be repeated here.
        coat: () =>
            solid("M-44 -60L-42 -74L-32 -66L-28 -79L-18 -69L-12 -81L-4 -70L4 -80L10 -68L20 -74L20 -58C0 -66 -24 -66 -44 -60Z", "#4a2c30"),
        // The tusk comes last and lies over the mouth, open or closed. The snout disc must come
        // before its two nostrils, and after the head it sits on.
        face: (look, pose) =>
            solid("M14 -22L26 -40L34 -20Z", look.main, "side") +
            solid("M-24 -12L-22 -40L2 -26Z", look.main, "side") +
            patch("M-18 -18L-18 -32L-6 -25Z", "#d88a80") +
            solid(
                "M-28 0C-28 -20 -10 -30 8 -29C26 -28 36 -18 40 -8C50 -8 56 -2 55 8C54 18 44 21 36 18C26 24 4 26 -10 20C-22 16 -28 10 -28 0Z",
                look.main,
                "soft",
            ) +
            solid("M42 -9C52 -10 58 -3 57 7C56 17 48 20 42 17C37 12 37 -2 42 -9Z", "#e89a84") +
            patch(oval(46, 3, 1.9, 3.4), INK) +
            patch(oval(52.6, 3, 1.7, 3.2), INK) +
            eye(6, -7, look.iris ?? "#ff7a4a", pose) +
            eye(29, -8, look.iris ?? "#ff7a4a", pose, { far: true, size: 0.85 }) +
            (pose.jaw > 0.3 ? jaws(24, 14, pose, false) : stroke("M14 16q14 5 26 -1", INK, 2.2)) +
            solid("M20 18C22 8 28 2 36 -2C36 8 34 16 28 20Z", "#fff4dc", "side"),
    },
    bear: {
        body: "M-50 -46C-52 -70 -28 -74 -10 -72C12 -74 30 -66 31 -48C32 -26 16 -16 -4 -16C-22 -13 -38 -14 -45 -22C-50 -30 -50 -38 -50 -46Z",
        legs: [-37, -26, 8, 19],
        hips: -28,
        width: 12,
        head: [26, -62],
        paws: true,
        // Takes no pose and so does not swing. The taotie is built from this entry and keeps this
        // tail.
        tail: look => solid(oval(-50, -50, 7, 7), look.main),
        // The vest appears only when the look has a cloth. Its gold line runs 4 above the lower
        // edge, and its ends are fitted to the slanting sides: at y -44 these are at about -33.5
        // and 19.6. Moving the line up or down means working out new ends.
        coat: look =>
            look.cloth
                ? solid("M-30 -74C-14 -80 8 -78 16 -72L20 -40C4 -34 -22 -34 -34 -40Z", look.cloth, "side") +
                  stroke("M-33.5 -44C-20 -38 4 -38 19.6 -44", "#f2c14a", 3)
                : "",
        // The second colour does more than paint here. When it is given, the ears take it, patches
        // appear around the eyes, the muzzle turns white and the eyes are drawn mild. Without it
        // the ears are the main colour and the muzzle a tint of it.
        face: (look, pose) =>
            solid(oval(-21, -28, 11, 11), look.second ?? look.main) +
            solid(oval(26, -30, 10, 10), look.second ?? look.main) +
            solid("M-32 -2C-34 -25 -16 -35 4 -35C28 -35 40 -22 39 -3C40 16 24 28 4 27C-16 28 -31 16 -32 -2Z", look.main, "soft") +
            (look.second
                ? patch(
                      "M-10 -6C-8 -16 8 -14 8 -3C6 6 -2 10 -8 8C-12 4 -12 -2 -10 -6ZM18 -8C22 -16 34 -12 34 -2C32 6 26 8 21 5C17 0 16 -4 18 -8Z",
                      look.second,
                  )
                : "") +
            patch(oval(15, 12, 14, 10), look.second ? "#fff" : tint(look.main, 2)) +
            eye(0, -3, look.iris ?? "#e8a03c", pose, { mild: look.second !== undefined, size: 0.9 }) +
            eye(26, -4, look.iris ?? "#e8a03c", pose, { far: true, mild: look.second !== undefined, size: 0.8 }) +
            solid("M9 4Q15 1 21 4Q20 10 15 10Q10 10 9 4Z", "#3a2a34", "ball", 1.5) +
            jaws(15, 14, pose),
    },
    elephant: {
        body: "M-70 -70C-72 -100 -44 -110 -14 -108C16 -110 42 -98 44 -74C46 -46 30 -34 0 -33C-28 -30 -52 -32 -62 -42C-68 -50 -70 -60 -70 -70Z",
        legs: [-52, -36, 10, 28],
        hips: -46,
        width: 16,
        head: [46, -86],
        skull: 74,
        paws: true,
        stride: 0.75,
        // Ink 8 wide under colour 4 wide leaves a rim of 2 on each side. The tuft uses the same
        // 1.5 times the sway as the end of the line, so it stays attached: a sway of 10 takes both
        // to x -95.
        tail: (look, pose) =>
            stroke(path`M-68 -78Q${-82 - pose.sway} -66 ${-80 - pose.sway * 1.5} -46`, INK, 8) +
            stroke(path`M-68 -78Q${-82 - pose.sway} -66 ${-80 - pose.sway * 1.5} -46`, look.main, 4) +
            solid(oval(-80 - pose.sway * 1.5, -43, 4, 6), "#4a3a44"),
        // The cloth decides on the whole outfit, blanket and tower together. The tower's floor
        // comes after the blanket, and the roof after the posts, to hide their ends. The knob on
        // top reaches y -211, about 100 above the back, so a dressed elephant needs far more room
        // than a bare one. The five tassels stand 14 apart.
        coat: look =>
            look.cloth
                ? solid("M-50 -108C-30 -114 4 -114 18 -108L24 -54C4 -46 -36 -46 -56 -54Z", look.cloth, "side") +
                  stroke("M-55.4 -60C-36 -52 4 -52 23.4 -60", "#f2c14a", 4) +
                  solid(oval(-16, -80, 12, 13), "#f2c14a", "metal") +
                  patch(oval(-15, -81, 5.5), "#d8362f") +
                  [-48, -34, -20, -6, 8].map(x => solid(path`M${x - 2} -51h7l-3.5 9Z`, "#f2c14a", "metal", 1.5)).join("") +
                  solid("M-50 -112L-46 -142L14 -142L18 -112C0 -106 -30 -106 -50 -112Z", "#a8623c", "side") +
                  stroke("M-48 -126H16M-30 -141V-109M-8 -141V-108", lineOf("#a8623c"), 2) +
                  solid("M-52 -146H20V-139H-52Z", "#f2c14a", "metal") +
                  solid("M-44 -146V-180H-40V-146ZM8 -146V-180H12V-146Z", "#8a4a34", "side") +
                  solid("M-58 -176C-40 -186 -26 -194 -16 -204C-6 -194 10 -186 28 -176C6 -168 -36 -168 -58 -176Z", look.cloth, "under") +
                  stroke("M-57 -176C-36 -168 6 -168 27 -176", "#f2c14a", 3.4) +
                  solid(oval(-16, -206, 5), "#f2c14a", "metal")
                : "",
        // The trunk is drawn first so that the skull covers its root, and the ear after the eyes
        // because it hangs in front of the skull. There are no jaws here: an open mouth shows as a
        // raised trunk.
        face: (look, pose) => {
            // The further along the trunk a point lies, the more of this it takes. At jaw 0 the
            // upper tip is at (68, 46); at jaw 1 the value is 40 and the tip goes to (108, -22),
            // forward and up. Sway comes on top of that.
            const trunk = pose.jaw * 40;
            // Added to the trunk but subtracted from the ear, so the two swing apart. The pink
            // inside moves with the ear's outer edge: a sway of 5 takes them from -49 and -58 to
            // -54 and -63.
            const { sway } = pose;
            return (
                solid(
                    path`M28 -16C44 -14 52 4 ${52 + sway * 0.4 + trunk * 0.6} ${26 - trunk * 0.4}C${52 + sway + trunk * 0.9} ${44 - trunk} ${58 + sway + trunk} ${50 - trunk * 1.3} ${68 + sway + trunk} ${46 - trunk * 1.7}L${72 + sway + trunk} ${56 - trunk * 1.7}C${52 + sway + trunk * 0.9} ${66 - trunk * 1.2} ${36 + sway + trunk * 0.4} ${56 - trunk * 0.8} ${34 + sway * 0.4} 34C32 22 26 14 16 12Z`,
                    look.main,
                    "soft",
                ) +
                stroke(`M38 14l13 -3M37 24l14 -1M38 34l13 1`, lineOf(look.main), 1.8, 0.7) +
                solid("M-34 -4C-36 -28 -16 -40 6 -38C30 -38 44 -22 42 -2C40 16 24 24 8 23C-16 24 -33 14 -34 -4Z", look.main, "soft") +
                solid("M20 14C28 20 38 34 56 30C48 42 26 40 12 20Z", "#fff4dc", "under") +
                eye(16, -4, look.iris ?? "#8a5a3a", pose, { size: 0.95 }) +
                eye(36, -6, look.iris ?? "#8a5a3a", pose, { far: true, size: 0.8 }) +
                solid(
                    path`M-12 -28C-34 -44 -60 -30 ${-58 - sway} -2C${-54 - sway} 22 ${-30 - sway * 0.5} 30 -14 14C-6 2 -4 -16 -12 -28Z`,
                    look.main,
                    "soft",
                ) +
                patch(
                    path`M-20 -22C-36 -30 -50 -20 ${-49 - sway} -2C${-46 - sway} 12 -30 18 -20 8C-14 -2 -14 -12 -20 -22Z`,
                    "#e8a8a0",
                    0.75,
                ) +
                (look.cloth
                    ? solid("M-4 -37C8 -42 28 -38 36 -26L26 -14L18 -24L8 -12Z", look.cloth, "under") +
                      stroke("M8 -13L18 -25L26 -15", "#f2c14a", 3) +
                      patch(oval(18, -30, 3.6), "#f2c14a")
                    : "")
            );
        },
    },
};
