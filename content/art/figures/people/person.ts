import type { Action, Timing } from "../actions";
import { LOOPS } from "../actions";
import { horse } from "../beasts/horse";
import { lineOf } from "../draw/colour";
import { degrees, type Point } from "../draw/joints";
import { member } from "../draw/member";
import { group, outlined, path, place, solid, stroke } from "../draw/svg";
import { head, type Layers } from "./head";
import { arm, leg } from "./limbs";
import { edgeOf, GOLD, isSoldier, type PersonLook, skinOf } from "./look";
import { ATTACKS, attacking, cheering, falling, moveSet, running, standing } from "./moves";
import { OUTFITS } from "./outfits";
import { HIPS, type Joints, joints, type Pose, REST, spread } from "./pose";
import { SHIELDS } from "./shields";
import { trail } from "./trail";
import { arrow, bow, WEAPONS } from "./weapons";

const POSES: Record<Exclude<Action, "gray">, (look: PersonLook, time: number) => Pose> = {
    stand: standing,
    move: running,
    attack: attacking,
    dead: falling,
    win: cheering,
};
const RIDER_SIZE = 0.86;

export function personTiming(look: PersonLook, action: Action): Timing {
    if (action === "attack") return { pictures: ATTACKS[moveSet(look)].pictures, loop: false };
    return action === "dead" || action === "gray" ? { pictures: 14, loop: false } : LOOPS[action];
}

/** A person at one moment of an action, the time running from 0 to 1. */
export function person(look: PersonLook, action: Exclude<Action, "gray">, time: number, contour: number): string {
    const pose = POSES[action](look, time);
    const body = outlined(look.mount ? mounted(look, pose) : onFoot(look, pose), contour);
    const fallen = pose.slideX ? group(place(pose.slideX, pose.slideY * (look.build === "fat" ? 1.4 : 1)), body) : body;
    if (action !== "attack") return fallen;
    const seat = ([x, y]: Point): Point => (look.mount ? [x * RIDER_SIZE - 10, (y + HIPS) * RIDER_SIZE - 72] : [x, y]);
    const light = trail(look, time, weaponSize(look), seat);
    // over a spear its own trail would hide it
    return moveSet(look) === "thrust" ? light + fallen : fallen + light;
}

/** Head and shoulders around a skull at the origin. */
export function bust(look: PersonLook, contour: number): string {
    const pose: Pose = { ...REST, happy: 0 };
    const at = joints(look, pose);
    const parts = dressed(look, pose, at);
    const body =
        parts.cape +
        parts.quiver +
        parts.head.back +
        arm(look, at.farShoulder, at.body(24 * at.width, 0), false, at.width) +
        parts.torso +
        arm(look, at.nearShoulder, at.body(-20 * at.width, 0), true, at.width) +
        parts.head.front;
    return group(place(-at.neck[0] - 4, 33 * at.skull - at.neck[1]), outlined(body, contour));
}

function onFoot(look: PersonLook, pose: Pose): string {
    const at = joints(look, pose);
    const parts = dressed(look, pose, at);
    const raised = pose.handY < -36;
    const legs = look.ghost ? ghostTail(look, at, pose.sway) : bothLegs(look, pose, at);
    const hand = arm(look, at.nearShoulder, at.nearHand, true, at.width, pose.handY < -40, pose.pull);
    const body =
        parts.cape +
        parts.quiver +
        parts.head.back +
        parts.far +
        arm(look, at.farShoulder, at.farHand, false, at.width) +
        legs +
        parts.torso +
        (raised ? parts.shield + parts.head.front : parts.head.front + parts.shield) +
        parts.weapon +
        hand;
    return pose.spin ? group(path`rotate(${pose.spin})`, body) : body;
}

function mounted(look: PersonLook, pose: Pose): string {
    const { back, front, saddle, tilt } = horse(
        { colour: look.mountColour ?? "#b5603c", cloth: look.main, edge: edgeOf(look), armoured: look.mount === "war" },
        pose,
    );
    const seated: Pose = { ...pose, x: 0, y: 0, drop: 0, sway: pose.sway + 2 };
    const at = joints(look, seated);
    const parts = dressed(look, seated, at);
    const seat = `${place(...saddle, tilt, RIDER_SIZE)} translate(0 ${HIPS})`;
    const farSide = parts.cape + parts.quiver + parts.head.back + parts.far + arm(look, at.farShoulder, at.farHand, false, at.width);
    const nearSide =
        leg(look, at.body(-6 * at.width, -2), [13, -4], 8, true, at.width) +
        parts.torso +
        parts.head.front +
        parts.shield +
        parts.weapon +
        arm(look, at.nearShoulder, at.nearHand, true, at.width, pose.handY < -40, pose.pull);
    return back + group(seat, farSide) + front + group(seat, nearSide);
}

interface Parts {
    cape: string;
    quiver: string;
    head: Required<Layers>;
    torso: string;
    /** What the far hand holds behind the body: a bow or a second weapon. */
    far: string;
    shield: string;
    weapon: string;
}

function dressed(look: PersonLook, pose: Pose, at: Joints): Parts {
    const upper = place(...at.hips, pose.lean, at.width, at.height);
    const skull = `${place(...at.neck, pose.lean * 0.5 + pose.nod)} ${place(3, -33, 0, at.skull)}`;
    const { back, front } = head(look, pose, pose.sway);
    const cloth = { main: look.main, second: look.second, edge: edgeOf(look), skin: skinOf(look), sway: pose.sway };
    return {
        cape: look.cape ? group(upper, cape(look.cape, edgeOf(look), pose.sway)) : "",
        quiver: look.quiver ? group(place(...at.body(-18, -28), pose.lean - 24), QUIVER) : "",
        head: { back: group(skull, back), front: group(skull, front) },
        torso: group(upper, OUTFITS[look.wear ?? "lamellar"](cloth) + (look.fur ? solid(FUR_COLLAR, look.fur) : "")),
        ...held(look, pose, at),
    };
}

function held(look: PersonLook, pose: Pose, at: Joints): Pick<Parts, "far" | "shield" | "weapon"> {
    const edge = edgeOf(look);
    const [nx, ny] = at.nearHand;
    const [fx, fy] = at.farHand;
    if (look.weapon === "bow") {
        const far = bow(look.weaponColour ?? "#a8522c", pose.pull, (nx - fx) / 1.3, (ny - fy) / 1.3);
        const shaft = arrow(Math.hypot(fx - nx, fy - ny) + 4);
        return {
            far: group(place(fx, fy, pose.lean, 1.3), far),
            shield: "",
            weapon: pose.arrow > 0.5 ? group(place(nx, ny, degrees(fy - ny, fx - nx)), shaft) : "",
        };
    }
    const size = weaponSize(look);
    const shield = look.off ? SHIELDS[look.off] : undefined;
    const second = look.off && !shield ? member(WEAPONS, look.off) : null;
    return {
        far: second ? group(place(fx, fy, pose.lean + pose.offAim, size), second.draw(look.offColour, edge, pose.sway)) : "",
        shield: shield ? group(place(fx + 4, fy + 2, pose.lean * 0.5), shield(look.offColour ?? look.second, edge)) : "",
        weapon: look.weapon
            ? group(place(nx, ny, at.aim, size), member(WEAPONS, look.weapon).draw(look.weaponColour, edge, pose.sway))
            : "",
    };
}

/** Weapons are larger than life: at their true size they look like toys. */
const weaponSize = (look: PersonLook): number => (isSoldier(look) ? 1.08 : look.weapon === "fan" ? 1.05 : 1.22);

function bothLegs(look: PersonLook, pose: Pose, at: Joints): string {
    const wide = spread(at.width);
    const under = at.hips[0] * 0.6;
    return (
        leg(look, at.body(9 * at.width, -1), [under + pose.farX * wide, pose.farY + pose.y], pose.farTurn, false, at.width) +
        leg(look, at.body(-9 * at.width, -1), [under + pose.nearX * wide, pose.nearY + pose.y], pose.nearTurn, true, at.width)
    );
}

const ghostTail = (look: PersonLook, at: Joints, sway: number): string =>
    group(
        place(...at.hips),
        solid(path`M-20 -4C-26 16 ${-22 - sway} 34 ${-44 - sway * 1.5} 44C-20 46 4 42 14 26C20 16 21 6 20 -4Z`, look.main, "side"),
    );

const cape = (colour: string, edge: string, sway: number): string =>
    solid(
        path`M-16 -39C${-34 - sway * 0.5} -24 ${-40 - sway * 1.4} 4 ${-45 - sway * 2.2} 34C${-36 - sway * 1.8} 30 ${-30 - sway * 1.5} 40 ${-22 - sway * 1.2} 38C${-12 - sway} 33 ${-2 - sway} 41 ${8 - sway * 0.7} 37L16 -38Z`,
        colour,
        "side",
    ) +
    stroke(path`M-22 -20Q${-32 - sway} 6 ${-33 - sway * 1.6} 32M-12 0Q${-17 - sway} 16 ${-18 - sway} 35`, lineOf(colour), 1.7, 0.75) +
    stroke(path`M${-44 - sway * 2.15} 30C${-36 - sway * 1.8} 26 ${-30 - sway * 1.5} 36 ${-22 - sway * 1.2} 34`, edge, 2.3);

const FUR_COLLAR = "M-22 -33L-26 -40L-18 -42L-14 -48L-4 -45L6 -49L14 -45L22 -46L22 -38L27 -33L20 -31L14 -27L6 -31L-2 -27L-10 -30L-17 -26Z";

const QUIVER =
    solid("M-7 -12H7L6 26H-6Z", "#9a5230", "under") +
    stroke("M-6 -6H6M-5 18H5", GOLD, 2.4) +
    [-4, 1, 5].map(x => solid(`M${x - 3} -24L${x} -28L${x + 3} -24V-13H${x - 3}Z`, x === 1 ? "#ffffff" : "#e8433c", "flat", 1.4)).join("");
