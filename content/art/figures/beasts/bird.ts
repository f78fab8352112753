/*
 * Draws the flying beasts as SVG, with one shared body that a plumage varies by kind. The pose
 * comes from beastPose as for the four-legged ones, but wing beat, height and fall are worked out
 * here from time. Head, tail and wings are built separately, stacked from far to near, then placed
 * by flight and outlined as a whole.
 */
import type { Action } from "../actions";
import { lineOf, shade, tint } from "../draw/colour";
import { group, outlined, oval, patch, path, place, solid, stroke } from "../draw/svg";
import type { BeastLook } from "./beast";
import { eye } from "./features";
import { type BeastPose, beastPose } from "./instinct";

interface Plumage {
    /**
     * Drawn around the middle of the head, like the beak.
     */
    crest: string;
    /** Colour of crest and head: one of the bird's own, or its comb's red. */
    crestColour: "main" | "trim" | "comb";
    /**
     * The head takes the second colour instead of the main one.
     */
    pale?: boolean;
    /** A wader: long neck, long legs. */
    tall?: boolean;
    /**
     * The tip of the beak as "x y", put straight into the middle of a path, so it must be exactly
     * two numbers.
     */
    beak: string;
    longTail?: boolean;
    mild?: boolean;
}

/**
 * Looked up by the look's kind without a fallback, so a new kind of bird needs an entry here
 * before it can be drawn.
 */
const PLUMAGES: Record<string, Plumage> = {
    hawk: { crest: "M-14 -10L-30 -18L-20 -4L-28 2L-12 6Z", crestColour: "main", pale: true, beak: "33 9" },
    rooster: { crest: "M-12 -14L-12 -28L-4 -22L2 -33L8 -22L16 -28L14 -12Z", crestColour: "comb", beak: "35 2", mild: true },
    owl: { crest: "M-16 -8L-22 -28L-4 -18ZM6 -18L20 -28L20 -8Z", crestColour: "main", pale: true, beak: "24 8", mild: true },
    crane: { crest: "M-16 -8C-14 -22 10 -24 16 -10C6 -14 -8 -14 -16 -8Z", crestColour: "comb", beak: "48 4", tall: true },
    phoenix: {
        crest: "M-8 -14C-14 -34 -32 -38 -40 -34C-30 -30 -26 -22 -20 -14ZM2 -18C0 -36 -12 -46 -22 -46C-14 -38 -12 -28 -8 -16Z",
        ...{ crestColour: "trim", beak: "35 2", longTail: true },
    },
};
const COMB = "#e8433c";

/** The frame of the attack on which it hits: birds are quicker than beasts on legs. */
export const BIRD_BLOW = 6;

/** It hovers, flaps twice in a loop and swoops when it attacks. */
export function bird(look: BeastLook, action: Action, time: number, contour: number): string {
    // The power below 1 hurries the attack's pose along: at time 0.5 it is already at about 0.61.
    // Wings and hovering keep to the plain time.
    const pose = beastPose(action, action === "attack" ? time ** 0.72 : time);
    const { main, second = tint(main, 2), trim = "#f2b13c", iris = "#ffcf3c" } = look;
    const plumage = PLUMAGES[look.kind];
    // Two full beats per loop; a dying bird stops flapping after 0.3 and holds its wings at 0.9.
    const beat = action === "dead" && time > 0.3 ? 0.9 : Math.sin(time * Math.PI * 4);
    // Degrees for the near wing, from -60 at a beat of 1 to 24 at -1.
    const lift = -18 - 42 * beat;
    const crest = { main, trim, comb: COMB }[plumage.crestColour];
    // A crest normally goes behind the head, but a wader's lies on top of it as a cap. Birds with
    // a comb also get a wattle, and the lower beak appears only once the jaw passes 0.3.
    const head =
        (plumage.tall ? "" : solid(plumage.crest, crest)) +
        solid(oval(0, 0, 20, 19), plumage.pale ? second : main, "soft") +
        (plumage.tall ? solid(plumage.crest, crest, "ball", 1.6) : "") +
        (plumage.crestColour === "comb" ? solid("M12 8C10 18 16 24 20 18C22 14 20 10 18 8Z", COMB, "ball", 1.6) : "") +
        (pose.jaw > 0.3 ? solid("M14 4L30 9L18 13Z", shade(trim), "flat", 1.6) : "") +
        solid(`M14 -7C26 -9 34 -2 ${plumage.beak}C28 4 20 6 14 5Z`, trim, "under") +
        eye(6, -2, iris, pose, { mild: plumage.mild, size: 0.82 });
    // The far wing turns by 0.9 of the lift plus 12, so it is seen beside the near one: -42
    // against -60 degrees at the top of the beat. A wader's head sits higher and is a little
    // smaller, to fit its long neck.
    const body =
        group(place(6, -10, lift * 0.9 + 12), farWing(main)) +
        tail(plumage, main, second, trim, pose.sway) +
        (plumage.tall
            ? solid("M-18 8L-52 18L-54 23L-14 16ZM-12 12L-44 28L-45 33L-8 18Z", "#5a4a54", "flat", 1.5) +
              solid("M8 -10C16 -16 18 -30 20 -48L36 -46C36 -26 32 -10 22 2Z", main, "soft")
            : solid("M-2 14L-6 26L0 24L4 28L8 24L14 27L10 14Z", trim, "flat")) +
        solid("M-28 -2C-28 -20 -8 -28 10 -26C26 -24 32 -10 28 2C22 18 0 22 -14 15C-24 10 -28 4 -28 -2Z", main, "soft") +
        patch("M-6 14C6 18 22 14 26 2C28 -4 28 -10 26 -14C14 -12 0 2 -6 14Z", second) +
        group(place(plumage.tall ? 28 : 20, plumage.tall ? -50 : -27, pose.neck * 0.6, plumage.tall ? 0.84 : 1), head) +
        group(place(-4, -10, lift), nearWing(main, second));
    const [height, tilt] = flight(action, time, pose);
    return outlined(group(place(pose.x, height, tilt), body), contour);
}

function flight(action: Action, time: number, pose: BeastPose): [height: number, tilt: number] {
    // The fall speeds up with the square of time, from -52 to -14 at 0.55; halfway there it has
    // dropped only 9.5. The body has tipped to 60 degrees slightly earlier, at 0.5.
    if (action === "dead") return [Math.min(-14, -52 + 38 * Math.min(1, time / 0.55) ** 2), Math.min(1, time / 0.5) * 60];
    // Moving ahead also brings the bird down, which makes the swoop: 20 forward lowers it by 7.
    const hover = -50 + 5 * Math.cos(time * Math.PI * 4) + pose.x * 0.35;
    // Winning adds two hops of up to 8 in a loop.
    return [hover - (action === "win" ? 8 * Math.abs(Math.sin(time * Math.PI * 2)) : 0), pose.tilt];
}

/**
 * Both wings use this outline, with the root near the origin so that they turn at the shoulder.
 */
const WING =
    "M6 6C0 -14 -20 -40 -62 -50C-56 -42 -58 -38 -64 -38C-58 -32 -58 -28 -62 -26C-54 -22 -52 -18 -55 -14C-44 -8 -40 -2 -40 2C-26 6 -14 14 -2 14Z";
const farWing = (colour: string): string => solid(WING, shade(colour, 0.7), "side");
const nearWing = (colour: string, coverts: string): string =>
    solid(WING, colour, "side") +
    solid("M6 6C0 -10 -14 -26 -38 -34C-34 -24 -36 -22 -40 -20C-32 -14 -30 -10 -32 -6C-22 -2 -14 8 -2 12Z", coverts, "ball", 1.6) +
    stroke("M-54 -40L-30 -24M-54 -26L-30 -14M-48 -14L-26 -4", lineOf(colour), 1.6, 0.8);

/**
 * Three feathers fan out from one point behind the body and sway together. The middle one has
 * another colour, trim in a long tail and second in a short one.
 */
const tail = ({ longTail }: Plumage, main: string, second: string, trim: string, sway: number): string =>
    [-14, 4, 20]
        .map((angle, i) => {
            const feather = longTail
                ? solid("M4 -6C-16 -12 -46 -14 -66 -2C-72 4 -66 12 -58 8C-42 2 -20 8 4 7Z", i === 1 ? trim : main, "side") +
                  solid(oval(-60, 2, 5.5), second, "ball", 1.5)
                : solid("M4 -6L-30 -8L-36 0L-30 7L4 7Z", i === 1 ? second : main, "side");
            return group(path`translate(-24 0) rotate(${angle + sway})`, feather);
        })
        .join("");
