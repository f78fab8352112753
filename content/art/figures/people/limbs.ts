/*
 * Draws single arms and legs from joint positions that the caller supplies. Elbow and knee are
 * computed from the two ends of the limb, then the parts are painted so that each covers the open
 * end of the one before. Clothing decides the colours and whether an arm gets a plate or a wide
 * sleeve. The near flag makes limbs on the far side thinner or darker.
 */
import { shade, tint } from "../draw/colour";
import { degrees, elbow, limb, type Point } from "../draw/joints";
import { group, INK, oval, path, place, solid, stroke } from "../draw/svg";
import { edgeOf, isRobed, type PersonLook, skinOf } from "./look";

const BARE_ARMS = ["vest", "bare", "belly"];

/** An arm from shoulder to hand. When a bow is drawn, the elbow points to the back and the arm looks shorter. */
export function arm(look: PersonLook, shoulder: Point, hand: Point, near: boolean, width: number, raised = false, pull = 0): string {
    // Broad builds get longer arms, but by less than their width: 1 gives 17, and 1.5 gives 17 *
    // 1.35, about 23. Thickness grows by the square root instead, here about 1.22.
    const bone = 17 * (1 + (width - 1) * 0.7);
    const [x, y] = elbow(shoulder, hand, bone, raised ? -1 : 1);
    // Blends from the computed elbow at pull 0 to a point 15 left of the shoulder and 1 above it
    // at pull 1.
    const joint: Point = [x + (shoulder[0] - 15 - x) * pull, y + (shoulder[1] - 1 - y) * pull];
    const girth = Math.sqrt(width);
    const fist = solid(oval(...hand, (near ? 7.4 : 7) * girth), skinOf(look), "soft");
    // The fist comes first here, so that the sleeve's opening covers its rear part.
    if (isRobed(look)) return fist + sleeve(look, shoulder, joint, hand, near);

    const { main, second, wear = "lamellar" } = look;
    const bare = BARE_ARMS.includes(wear);
    const radius = (near ? 7.6 : 7) * girth;
    const plain = bare || wear === "rags" || wear === "pyjamas";
    const cuff = plain
        ? solid("M1 -7H7V7H1Z", second, "under", 1.6)
        : solid("M-4 -7.4L6 -6.8L6 6.8L-4 7.4Z", tint(main, 0.4), "under") + stroke("M5 -6V6", edgeOf(look), 2);
    // The upper arm covers the forearm's end at the elbow, the fist covers the cuff, and the plate
    // hides the shoulder joint. Rags cover only the upper arm, so their forearm is skin.
    return (
        solid(limb(joint, radius * 0.86, hand, radius * 0.72), bare || wear === "rags" ? skinOf(look) : main, "soft") +
        solid(limb(shoulder, radius, joint, radius * 0.92), bare ? skinOf(look) : wear === "pyjamas" ? main : second, "under") +
        group(place((joint[0] + hand[0]) / 2, (joint[1] + hand[1]) / 2, degrees(hand[1] - joint[1], hand[0] - joint[0])), cuff) +
        fist +
        (plain ? "" : shoulderPlate(look, shoulder, joint, girth * (near ? 1 : 0.9)))
    );
}

/**
 * An arm that hangs straight down leaves the plate upright. Otherwise it follows with 0.55 of the
 * turn: a level arm tilts it by 49.5 degrees and not by 90.
 */
function shoulderPlate(look: PersonLook, [sx, sy]: Point, [x, y]: Point, size: number): string {
    const heavy = look.wear === "plate";
    return group(
        place(sx, sy, (degrees(y - sy, x - sx) - 90) * 0.55, size * (heavy ? 1.16 : 1)),
        solid("M-12 8C-15 -6 -8 -13 1 -13C10 -13 15 -5 12 8C5 11 -5 11 -12 8Z", look.main) +
            stroke("M-11.5 7C-5 10 5 10 11.5 7", edgeOf(look), 2.6) +
            stroke("M-12 0Q0 4 12 0", shade(look.main, 2), 1.4, 0.8) +
            (heavy ? solid(oval(1, -5, 4), edgeOf(look), "metal", 1.5) : ""),
    );
}

/** Wide, open at the wrist, and hanging down from it. */
function sleeve({ main, second, wear }: PersonLook, [sx, sy]: Point, [x, y]: Point, [hx, hy]: Point, near: boolean): string {
    const angle = Math.atan2(hy - y, hx - x);
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    const radius = wear === "dress" ? 12 : 13;
    const [wx, wy] = [hx - c * 5, hy - s * 5];
    const upper = path`${wx + s * radius * 0.75} ${wy - c * radius * 0.75}`;
    // The cloth hangs lower the more level the forearm is. With a radius of 13, an arm pointing
    // right puts this corner 23.4 below the wrist, one pointing down only 3.
    const lower = path`${wx - s * radius - c * 2} ${wy + c * radius * 0.8 + Math.abs(c) * 10 + 3}`;
    const hem = `M${upper}L${lower}`;
    return (
        solid(
            path`M${sx - 2} ${sy - 8}C${sx + 6} ${sy - 9} ${x + s * 8} ${y - c * 8} ${upper}L${lower}C${x - 2} ${y + 12} ${sx - 10} ${sy + 10} ${sx - 8} ${sy}Z`,
            near ? main : shade(main, 0.5),
            "under",
        ) +
        stroke(hem, shade(second, 3), 6.6) +
        stroke(hem, second, 3.4)
    );
}

export function leg(look: PersonLook, hip: Point, [x, y]: Point, turn: number, near: boolean, width: number): string {
    const angle = (turn * Math.PI) / 180;
    // Nine units up from the foot along its tilted axis, so the shin meets the boot at any turn: 0
    // degrees gives (x, y - 9), 30 degrees (x + 4.5, y - 7.8).
    const ankle: Point = [x + Math.sin(angle) * 9, y - Math.cos(angle) * 9];
    const knee = elbow(hip, ankle, 17, -1);
    const girth = Math.sqrt(width);
    const trousers = near ? trousersOf(look) : shade(trousersOf(look), 0.45);
    const boot = near ? bootOf(look) : shade(bootOf(look), 0.4);
    const plain = ["rags", "bare", "pyjamas"].includes(look.wear ?? "");
    return (
        solid(limb(knee, 7.6 * girth, ankle, 6.5 * girth), trousers, "soft") +
        solid(limb(hip, 9 * girth, knee, 7.9 * girth), trousers, "soft") +
        group(
            place(x, y, turn, girth),
            solid("M-8 -14C-3 -16 4 -16 8 -14L8 -8C14 -8 18 -4 17.5 1L-8.5 1Z", boot, "side") +
                stroke("M-8.5 -.4H17", INK, 2.6) +
                (plain ? "" : stroke("M-7 -12.6Q0 -14.4 7 -12.6", edgeOf(look), 2)),
        )
    );
}

function bootOf({ wear, main, second }: PersonLook): string {
    if (wear === "dress" || wear === "pyjamas") return second;
    if (wear === "rags" || wear === "bare") return "#6b4a3a";
    return wear === "robe" ? "#40303a" : shade(main, 0.6);
}

/**
 * Robes show pale trousers whatever the colours. Outfits with bare arms and pyjamas use the main
 * colour; the others, rags included, use a tinted second colour.
 */
function trousersOf(look: PersonLook): string {
    if (isRobed(look)) return "#f4ead8";
    return BARE_ARMS.includes(look.wear ?? "") || look.wear === "pyjamas" ? look.main : tint(shade(look.second), 0.3);
}
