import { lineOf } from "../draw/colour";
import { elbow, limb, type Point } from "../draw/joints";
import { group, path, place, solid, stroke } from "../draw/svg";

export interface LegStyle {
    colour: string;
    width: number;
    /** Paws have toes; without them it is a hoof. */
    paws: boolean;
    foot: string;
}

/** A leg from hip to foot; hind knees bend back (1), fore knees ahead (-1). */
export function beastLeg({ colour, width, paws, foot }: LegStyle, hip: Point, [x, y]: Point, side: number): string {
    const ankle: Point = [x, y - 6];
    const bone = Math.max(Math.hypot(hip[0] - x, hip[1] - y + 6) * 0.505, Math.min(Math.abs(hip[1]) * 0.44, 21));
    const knee = elbow(hip, ankle, bone, side);
    const sole = paws
        ? solid(path`M${x - 8} ${y - 9}C${x + 2} ${y - 13} ${x + 14} ${y - 9} ${x + 13} ${y}L${x - 8} ${y}Z`, foot, "soft") +
          stroke(path`M${x + 4} ${y - 1}v-4M${x + 8.6} ${y - 1}v-4`, lineOf(foot), 1.5)
        : group(place(x, y, 0, width / 10), solid("M-7 -8L6 -8L10 0L-8 0Z", foot, "side"));
    return (
        solid(limb(knee, width * 0.72, [x, y - 5], width * 0.56), colour, "soft") +
        sole +
        solid(limb(hip, width, knee, width * 0.76), colour, "soft")
    );
}

/** How far a foot is from its place at a moment of the gait. */
export function gait(phase: number, stride: number, lift: number): Point {
    const angle = phase * Math.PI * 2;
    return [-Math.cos(angle) * stride, -Math.max(0, Math.sin(angle)) * lift];
}
