/*
 * Draws any four-legged beast as SVG from a species, a look and a moment of an action. The species
 * gives shapes and measures, the look gives colours, and beastPose turns action and time into one
 * pose that legs, tail, coat and face all share. The parts are stacked from far to near, outlined
 * together and moved to their place, with claw strokes added last.
 */
import type { Action, Timing } from "../actions";
import { LOOPS } from "../actions";
import { shade, tint } from "../draw/colour";
import type { Point } from "../draw/joints";
import { group, outlined, patch, path, place, solid } from "../draw/svg";
import { type BeastPose, beastPose } from "./instinct";
import { beastLeg, gait } from "./legs";

export interface BeastLook {
    kind: string;
    main: string;
    second?: string;
    trim?: string;
    /** What it wears on its back. */
    cloth?: string;
    iris?: string;
}

/**
 * Called anew for each moment with the pose, so a part can move with the body; it draws in the
 * trunk's coordinates, or in the head's for the face.
 */
type Part = (look: BeastLook, pose: BeastPose) => string;

/** A four-legged body, facing right; its head has the same three-quarter face as people's. */
export interface Species {
    body: string;
    /** Where the legs begin: two hind ones, two fore ones, at this height. */
    legs: [number, number, number, number];
    /**
     * Negative, since up is negative and the ground lies at 0.
     */
    hips: number;
    width: number;
    head: Point;
    /** Half the size of the head, when it is not the usual one. */
    skull?: number;
    paws: boolean;
    legColour?: string;
    foot?: string;
    stride?: number;
    tail: Part;
    /** What lies on the body: stripes, scales, a saddle. */
    coat?: Part;
    face: Part;
}

export const ATTACK: Timing = { pictures: 14, loop: false };
/**
 * Counted within the 14 pictures of ATTACK, so it has to stay below that number.
 */
export const BLOW = 8;

/**
 * Loops keep their hold but always get 12 pictures: standing lasts 12 * 4 = 48 ticks, and winning
 * drops from 16 pictures to 12.
 */
export const beastTiming = (action: Action): Timing => {
    if (action === "attack") return ATTACK;
    return action === "dead" || action === "gray" ? { pictures: 12, loop: false } : { ...LOOPS[action], pictures: 12 };
};

export function quadruped(species: Species, look: BeastLook, action: Action, time: number, contour: number): string {
    const pose = beastPose(action, time);
    // A full sink leaves the hips 9 above the ground: with hips at -50 this is 41, which brings
    // them to -9.
    const sunk = pose.sink * (-species.hips - 9);
    const leg = (i: number, shift: number): string => {
        const [dx, dy] = gait(pose.phase + shift, pose.gallop * 15 * (species.stride ?? 1), pose.gallop * 11 * (species.stride ?? 1));
        // Relies on the order of species.legs: 0 and 1 are hind, 2 and 3 fore, and the odd ones
        // are on the far side.
        const hind = i < 2;
        const far = i === 1 || i === 3;
        const colour = species.legColour ?? look.main;
        const foot = species.foot ?? (species.paws ? tint(look.main, 0.6) : "#4a343c");
        // As the body sinks, the feet slide apart, hind ones back by half of sunk and fore ones
        // ahead by 0.8 of it. Their height leaves sunk out, so they stay on the ground while the
        // hips come down.
        return beastLeg(
            {
                colour: far ? shade(colour, 0.6) : colour,
                width: species.width,
                paws: species.paws,
                foot: far ? shade(foot, 0.5) : foot,
            },
            [species.legs[i], species.hips + sunk],
            [species.legs[i] + dx + sunk * (hind ? -0.5 : 0.8), dy],
            hind ? 1 : -1,
        );
    };
    const trunk = place(0, sunk, pose.tilt);
    const [x, y] = species.head;
    // Later parts cover earlier ones, hence far legs, tail, near legs, body and head. The head's
    // own transform follows the trunk's, so it tilts and sinks with the body before it turns at
    // the neck.
    const body =
        leg(1, 0.14) +
        leg(3, 0.64) +
        group(trunk, species.tail(look, pose)) +
        leg(0, 0) +
        leg(2, 0.5) +
        group(trunk, solid(species.body, look.main, "soft") + (species.coat?.(look, pose) ?? "")) +
        group(`${trunk} ${place(x + pose.headX, y + pose.headY + sunk * 0.25, pose.neck)}`, species.face(look, pose));
    // The claws stay outside the outline and get no contour, so they have to apply the pose's x
    // and y themselves.
    return outlined(group(place(pose.x, pose.y), body), contour) + claws(pose, x + 52, y + 12);
}

/** Three strokes in the air before the beast. */
function claws({ claw, x, y }: BeastPose, ahead: number, height: number): string {
    if (claw <= 0) return "";
    const strokes = [-14, 0, 14].map(
        at =>
            patch(path`M${at + 8} -34Q${at + 22} 0 ${at - 6} 36Q${at + 10} 0 ${at + 8} -34Z`, "#ffb05a", 0.7 * claw) +
            patch(path`M${at + 8} -28Q${at + 17} 0 ${at - 3} 30Q${at + 10} 0 ${at + 8} -28Z`, "#fff", claw),
    );
    return group(place(x + ahead, y + height, 18), strokes.join(""));
}
