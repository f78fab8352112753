/*
 * Draws a horse under its rider and tells where the rider sits. The rider's own pose drives it, so
 * both move as one. The result comes in two layers with a saddle point and a tilt, because the
 * rider's far leg has to go between them. Legs stand on the ground while trunk, head and cloth
 * bounce and tilt above.
 */
import { lineOf, shade, tint } from "../draw/colour";
import type { Point } from "../draw/joints";
import { group, INK, oval, patch, path, place, solid, stroke } from "../draw/svg";
import type { Pose } from "../people/pose";
import { beastLeg, gait, type LegStyle } from "./legs";

export interface HorseStyle {
    colour: string;
    cloth: string;
    edge: string;
    /** A war horse wears scales. */
    armoured: boolean;
}

/**
 * The caller has to draw back, the far leg and front in this order, and place the rider with
 * saddle and tilt.
 */
export interface Mount {
    /** Layers behind and in front of the rider's far leg. */
    back: string;
    front: string;
    saddle: Point;
    tilt: number;
}

const HOOF = "#3e2c34";

export function horse(style: HorseStyle, pose: Pose): Mount {
    const { colour } = style;
    const { phase, gallop, rear, sink, sway } = pose;
    // The absolute sine gives two bounces in one round of the phase, each up to 8 high at full
    // gallop; sink lowers the whole trunk.
    const bounce = -Math.abs(Math.sin(phase * Math.PI * 2)) * 8 * gallop + sink;
    // Rocks by 6 degrees either way at full gallop, and rearing lifts the forehand by up to 16.
    const tilt = Math.sin(phase * Math.PI * 2 + 0.6) * 6 * gallop - rear * 16;
    // The rise is a leg's share in rearing. Hind legs leave it at 0 and keep standing; at a rear
    // of 1 the far fore foot goes 18 ahead and 26 up, the near one with 0.8 only 14.4 and 20.8.
    const foot = (x: number, shift: number, rise = 0): Point => {
        const [dx, dy] = gait(phase + shift, gallop * 22, gallop * 17);
        return [x + dx + rear * 18 * rise, dy - rear * 26 * rise];
    };
    const far: LegStyle = { colour: shade(colour, 0.7), width: 9.5, paws: false, foot: HOOF };
    const near: LegStyle = { colour, width: 10.5, paws: false, foot: HOOF };
    // Kept apart from the trunk's transform: if the legs shared the bounce and tilt, the hooves
    // would leave the ground with the body.
    const ground = place(pose.x, pose.y);
    const trunk = place(pose.x, bounce + pose.y - 10, tilt);
    const hips = sink - 46;
    const mane = style.armoured ? "#3a2630" : shade(colour, 2.2);
    // The saddle includes the bounce, and through it the sink, so the rider stays in contact. He
    // takes only 0.6 of the tilt and rocks less than the horse.
    return {
        back:
            group(ground, beastLeg(far, [-22, hips], foot(-24, 0.1), 1) + beastLeg(far, [26, hips], foot(30, 0.62, 1), -1)) +
            group(trunk, tail(mane, sway)),
        front:
            group(ground, beastLeg(near, [-34, hips], foot(-34, 0), 1) + beastLeg(near, [18, hips], foot(20, 0.5, 0.8), -1)) +
            group(trunk, BODY(colour) + maneAndHead(style, mane, pose) + saddleCloth(style)),
        saddle: [pose.x - 10, pose.y + pose.drop * 0.7 + bounce - 72],
        tilt: tilt * 0.6,
    };
}

/**
 * The root stays fixed while sway counts more towards the tip: a sway of 5 moves the first curve
 * point by 5 and the tip by 10, from -64 to -74.
 */
const tail = (mane: string, sway: number): string =>
    solid(path`M-44 -58C${-62 - sway} -60 ${-70 - sway * 1.4} -36 ${-64 - sway * 2} -12C${-56 - sway} -18 -48 -30 -42 -44Z`, mane, "side");

const BODY = (colour: string): string =>
    solid(
        "M-47 -56C-52 -40 -44 -27 -26 -26C-8 -22 14 -23 29 -30C42 -37 47 -48 50 -62C56 -78 54 -94 42 -96C31 -95 30 -78 23 -65C8 -60 -10 -62 -22 -65C-34 -67 -43 -65 -47 -56Z",
        colour,
        "soft",
    );

/**
 * The mane comes first and does not turn with the neck, so the head nods in front of it around the
 * point 42, -88. The bridle is drawn after the head, in the colour of the cloth's edge.
 */
const maneAndHead = ({ colour, edge }: HorseStyle, mane: string, { neck, sway, shut }: Pose): string =>
    solid(path`M34 -108C18 -104 ${10 - sway * 0.5} -84 ${10 - sway} -62L20 -66L22 -56L31 -66C33 -80 40 -90 44 -98Z`, mane, "side") +
    group(
        path`rotate(${neck} 42 -88)`,
        solid("M32 -98C38 -112 56 -112 65 -99C72 -88 88 -82 88 -71C86 -61 72 -58 62 -63C52 -68 38 -70 34 -82Z", colour, "soft") +
            solid("M70 -86C82 -84 90 -78 88 -70C85 -61 73 -59 66 -63C62 -70 64 -80 70 -86Z", tint(colour, 1.3), "soft") +
            patch(oval(80, -75, 2, 2.8), INK) +
            stroke("M72 -65q6 1 11 -3", INK, 1.9) +
            (shut > 0.5
                ? stroke("M50 -89q6 5 12 -1", INK, 2.8)
                : patch(oval(56, -90, 5, 6.6), INK) + patch(oval(57.6, -93, 1.9, 2.3), "#fff") + stroke("M49 -98q6 -4 13 1", INK, 2.4)) +
            solid("M38 -104C34 -114 36 -122 42 -126C48 -118 50 -110 48 -104Z", colour, "side") +
            solid("M46 -107C56 -112 64 -106 66 -98C58 -98 50 -98 46 -102Z", mane, "flat", 1.6) +
            stroke("M66 -99L69 -64M38 -84Q54 -76 67 -80", edge, 2.8) +
            patch(oval(67.5, -80, 3), "#e8433c"),
    );

/**
 * Six arcs of 10 units make each row of scales, from -42 to 18, which keeps them on the cloth. The
 * breast piece follows last and covers the cloth's front edge.
 */
const saddleCloth = ({ cloth, edge, armoured }: HorseStyle): string =>
    solid("M-42 -62C-30 -68 8 -68 24 -62L28 -34C12 -26 -26 -26 -44 -34Z", cloth, "side") +
    stroke("M-43.4 -37C-26 -29 12 -29 27.6 -37", edge, 3) +
    (armoured ? stroke(`M-42 -54${"q5 6 10 0".repeat(6)}M-42 -46${"q5 6 10 0".repeat(6)}`, lineOf(cloth), 1.5, 0.8) : "") +
    solid("M30 -62C40 -56 50 -58 54 -62L50 -44C42 -38 34 -38 28 -42Z", cloth, "under") +
    stroke("M29 -45Q40 -39 50.6 -47", edge, 2.6);
