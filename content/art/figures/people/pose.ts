import type { Point } from "../draw/joints";
import { BUILDS, type PersonLook } from "./look";
import { WEAPONS } from "./weapons";

export type MoveSet = "slash" | "chop" | "thrust" | "shoot" | "cast" | "aim" | "puff";

/** A person's pose. Hand positions are relative to the hips and turn with the upper body, feet to the ground point. */
export interface Pose {
    /** Offset of the hips from their usual place, and how far they are lowered. */
    x: number;
    y: number;
    drop: number;
    /** Degrees of the upper body, and of the head on top of it. */
    lean: number;
    nod: number;
    /** Near hand, with the weapon in degrees: 0 points ahead, -90 up. */
    handX: number;
    handY: number;
    aim: number;
    /** Far hand; `grip` 1 puts it on the weapon's shaft, `hold` from the near hand. */
    offX: number;
    offY: number;
    offAim: number;
    grip: number;
    hold: number;
    nearX: number;
    nearY: number;
    nearTurn: number;
    farX: number;
    farY: number;
    farTurn: number;
    /** How far cloth, hair and beard lag behind. */
    sway: number;
    shut: number;
    shout: number;
    happy: number;
    /** A bow drawn, an arrow on it. */
    pull: number;
    arrow: number;
    /** The whole figure: turned round its ground point and moved. */
    spin: number;
    slideX: number;
    slideY: number;
    /** Horses: gait 0..1, gallop on or off, fore legs up, body down, head in degrees. */
    phase: number;
    gallop: number;
    rear: number;
    sink: number;
    neck: number;
}

export const REST: Pose = {
    ...{ x: 0, y: 0, drop: 0, lean: 0, nod: 0 },
    ...{ handX: 16, handY: -13, aim: -28, offX: 30, offY: -17, offAim: -46, grip: 1, hold: 27 },
    ...{ nearX: -12, nearY: 0, nearTurn: 0, farX: 13, farY: -2, farTurn: 0 },
    ...{ sway: 0, shut: 0, shout: 0, happy: 0, pull: 0, arrow: 0, spin: 0, slideX: 0, slideY: 0 },
    ...{ phase: 0, gallop: 0, rear: 0, sink: 0, neck: 0 },
};

export const HIPS = 46;

/** Positions of the joints for a pose, in the figure's coordinates. */
export interface Joints {
    width: number;
    height: number;
    skull: number;
    hips: Point;
    neck: Point;
    nearShoulder: Point;
    farShoulder: Point;
    nearHand: Point;
    farHand: Point;
    aim: number;
    /** A point of the upper body, counted from the hips. */
    body(x: number, y: number): Point;
    /** A point along the weapon. */
    blade(distance: number): Point;
}

/** Broad people reach a little further out. */
export const spread = (width: number): number => 1 + (width - 1) * 0.6;

export function joints(look: PersonLook, pose: Pose): Joints {
    const [width, height, skull] = BUILDS[look.build ?? "normal"];
    const hips: Point = [pose.x, pose.y + pose.drop - HIPS * height];
    const body = turned(hips, pose.lean);
    const nearHand = body(pose.handX * spread(width), pose.handY * height);
    const aim = pose.aim + pose.lean;
    const along = turned(nearHand, aim);
    const twoHanded = look.weapon && WEAPONS[look.weapon]?.hold && pose.grip > 0.5 && !look.off;
    return {
        ...{ width, height, skull, hips, nearHand, aim, body },
        neck: body(width, -39 * height),
        nearShoulder: body(-14.5 * width, -33 * height),
        farShoulder: body(15 * width, -34 * height),
        farHand: twoHanded ? along(pose.hold, 0) : body(pose.offX * spread(width), pose.offY * height),
        blade: distance => along(distance, 0),
    };
}

function turned([x0, y0]: Point, degrees: number): (x: number, y: number) => Point {
    const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
    return (x, y) => [x0 + x * cos - y * sin, y0 + x * sin + y * cos];
}
