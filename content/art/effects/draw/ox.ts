/*
 * Describes a bull as data for the shared quadruped drawing and sets it galloping. The species
 * holds fixed outlines plus two callbacks, tail and face, which take the pose and so can follow
 * the movement. As time runs from 0 to 1 the gait goes round twice: time 0.75 gives phase 0.5.
 */
import { quadruped, type Species } from "../../figures/beasts/beast";
import { eye } from "../../figures/beasts/features";
import { group, patch, place, solid, stroke } from "../../figures/draw/svg";
import { INK } from "../../palette";
import type { Art, Point } from "../effect";
import { flame } from "./elements";
import { oval } from "./flashes";
import { FIRE } from "./tones";

/**
 * In the body's coordinates, where up is negative; the face paths are drawn round their own 0 0
 * instead.
 */
const HEAD: Point = [34, -52];

/** A bull with a burning tail. */
const OX: Species = {
    body: "M-56 -44C-58 -66 -34 -70 -10 -68C14 -74 34 -66 36 -46C34 -24 16 -16 -4 -16C-24 -13 -42 -14 -50 -22C-55 -28 -56 -36 -56 -44Z",
    legs: [-42, -32, 10, 22],
    hips: -24,
    width: 10,
    head: HEAD,
    paws: false,
    // The flame is made anew for each pose because its second measure changes with the sway. The
    // pose's phase serves as its time, which ties the flicker to the gait.
    tail: (_look, pose) => group(place(-56, -52, -64), flame(30, 62 + pose.sway, FIRE, { come: 0, flickers: 2 })(pose.phase)),
    face: (look, pose) =>
        solid("M-16 -18C-34 -22 -34 -44 -20 -50C-24 -38 -16 -32 -2 -28Z", "#f2e6c8", "side") +
        solid("M18 -20C36 -26 40 -44 28 -54C30 -42 22 -34 10 -28Z", "#f2e6c8", "side") +
        solid("M-26 -8L-40 -16L-36 0L-22 2Z", look.main, "side") +
        solid("M-26 -4C-28 -24 -10 -30 6 -29C22 -29 34 -20 34 -4C34 12 22 24 6 24C-10 24 -24 14 -26 -4Z", look.main, "soft") +
        solid("M2 4C8 -2 30 -2 36 6C38 18 28 26 16 25C4 24 -2 14 2 4Z", look.second ?? "#f0c8a0", "soft") +
        patch(oval(14, 10, 2.6, 3.4) + oval(28, 10, 2.6, 3.4), INK) +
        stroke("M16 18q5 8 11 0", "#ffc62e", 3) +
        eye(2, -8, "#ffcf3c", pose) +
        eye(22, -9, "#ffcf3c", pose, { far: true, size: 0.84 }),
};

/** Galloping on the spot, its feet at the origin. */
export const ox =
    (size: number): Art =>
    time =>
        group(place(0, 0, 0, size), quadruped(OX, { kind: "ox", main: "#8a4a34", second: "#e8b890" }, "move", (time * 2) % 1, 6));
