/*
 * Draws the light behind a blow by working out the attack pose again at earlier moments, so it
 * keeps no state between pictures. Swings become a curved band and thrusts a narrow lens, and
 * points go through seat before they are joined into a path.
 */
import type { Point } from "../draw/joints";
import { patch, path } from "../draw/svg";
import type { PersonLook } from "./look";
import { ATTACKS, attacking, moveSet } from "./moves";
import { joints } from "./pose";
import { WEAPONS } from "./weapons";

const STEPS = 18;

/** The crescent that a fast blade leaves: it stays where the blow fell and thins out. Empty while nothing is fast. */
export function trail(look: PersonLook, time: number, size: number, seat: (point: Point) => Point): string {
    const weapon = WEAPONS[look.weapon ?? ""];
    const moves = moveSet(look);
    const strike = ATTACKS[moves].strike;
    if (!weapon || !strike) return "";
    // 0 until the strike ends, then 1 after another 0.17 of the action: 0.085 past the end gives
    // 0.5.
    const fade = Math.max(0, (time - strike[1]) / 0.17);
    if (time < strike[0] + 0.05 || fade >= 1) return "";
    const colour = look.trail ?? weapon.trail ?? "#ffe9a0";
    const end = Math.min(time, strike[1]);
    if (moves === "thrust") {
        const blade = joints(look, attacking(look, end)).blade;
        return lens(seat(blade(-16 + 60 * fade)), seat(blade(size * weapon.tip + 16)), 1 - fade, colour);
    }

    // The 61 samples give 60 equal steps, and the index 60 below and the start of later depend on
    // that count.
    const moments = Array.from({ length: 61 }, (_, i) => joints(look, attacking(look, strike[0] + ((end - strike[0]) * i) / 60)));
    const last = moments[60].aim;
    // a short blade swings close to the face and must not hide it
    const first = Math.max(moments[0].aim, last - 48 - weapon.tip);
    if (last - first < 25) return "";
    // by angle, not by time, so that the arc is round whatever the easing
    const [outer, middle, inner]: Point[][] = [[], [], []];
    let later = 60;
    for (let i = 0; i <= STEPS; i++) {
        const back = i / STEPS;
        // Runs from the blade back to the tail. Fading pulls the tail in, so at fade 0.5 only
        // 72.5% of the sweep is left.
        const angle = last - (last - first) * (1 - fade * 0.55) * back;
        // The angles fall with each step, so the search goes on from where it stopped. Stopping at
        // 1 keeps a sample before it.
        while (later > 1 && moments[later - 1].aim >= angle) later--;
        const [a, b] = [moments[later - 1], moments[later]];
        // Where the aim doesn't grow between two samples, the later one is taken, which also
        // avoids dividing by zero.
        const part = b.aim > a.aim ? Math.min(1, Math.max(0, (angle - a.aim) / (b.aim - a.aim))) : 1;
        const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
        const at = (radius: number): Point =>
            seat([
                a.nearHand[0] + (b.nearHand[0] - a.nearHand[0]) * part + cos * radius,
                a.nearHand[1] + (b.nearHand[1] - a.nearHand[1]) * part + sin * radius,
            ]);
        const tip = size * weapon.tip;
        // Widest at the blade and 0 at the tail, so the band ends in a point.
        const width = size * 0.8 * (weapon.tip - weapon.inner) * (1 - fade * 0.75) * (1 - back) ** 0.75;
        outer.push(at(tip + 3));
        middle.push(at(tip + 1 - width * 0.5));
        inner.push(at(tip - width));
    }
    return patch(band(outer, inner), colour, 0.7) + patch(band(outer, middle), "#fff", 0.9);
}

const corners = (points: Point[]): string => points.map(([x, y]) => path`${x} ${y}`).join("L");
/**
 * The second edge is reversed so that the outline goes round without crossing itself.
 */
const band = (one: Point[], other: Point[]): string => `M${corners(one)}L${corners([...other].reverse())}Z`;

/** The trail of a thrust lies along the shaft. */
function lens([x, y]: Point, [tipX, tipY]: Point, strength: number, colour: string): string {
    const [dx, dy] = [tipX - x, tipY - y];
    const length = Math.hypot(dx, dy);
    const blade = (width: number, widest: number, over: number): string => {
        // Sideways offset at right angles to the shaft. Start and tip must differ, since the
        // length divides here.
        const [nx, ny] = [(-dy / length) * width, (dx / length) * width];
        return path`M${x} ${y}Q${x + dx * widest + nx} ${y + dy * widest + ny} ${tipX + dx * over} ${tipY + dy * over}Q${x + dx * widest - nx} ${y + dy * widest - ny} ${x} ${y}Z`;
    };
    return patch(blade(24 * strength, 0.88, 0.05), colour, 0.6) + patch(blade(11 * strength, 0.9, 0.02), "#fff", 0.92);
}
