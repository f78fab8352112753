/*
 * Builds drawings of game figures, a dragon that follows a path, and recoloured weapons, as
 * functions from a time to SVG markup around the origin. Figures come finished from the rig; if a
 * tone is given, their markup then goes through a colour replacement, the same one that weapons
 * take once, up front. The dragon samples its path anew for each time and derives fins, body,
 * belly, scales and head from those same 26 points, so its pieces stay joined while it moves.
 */
import type { Action } from "../../figures/actions";
import { beastPose } from "../../figures/beasts/instinct";
import { dragonHead } from "../../figures/beasts/serpents";
import { shade, tint, toneOf } from "../../figures/draw/colour";
import { ribbon } from "../../figures/draw/ribbon";
import { group, INK, outlined, path, place, solid } from "../../figures/draw/svg";
import { ALL_SKINS } from "../../figures/facts";
import type { Look } from "../../figures/look";
import { rigOf } from "../../figures/rig";
import type { Art, Point } from "../effect";
import { weapon } from "./things";
import type { Tone } from "./tones";

interface Spirit {
    size?: number;
    /** How often it goes through its action. */
    times?: number;
    /** Drawn in these colours only. */
    tone?: Tone;
    contour?: number;
}

/** A figure of the game, standing on the origin: a beast, or the general with this skin. */
export const spirit =
    (who: Look | number, action: Action, { size = 0.44, times = 1, tone, contour = 6 }: Spirit = {}): Art =>
    time => {
        const look = typeof who === "number" ? ALL_SKINS.find(({ id }) => id === who)!.look : who;
        // The remainder restarts the action: with times 3, time 0.5 gives 1.5 and so part 0.5 of
        // the second round. At time 1 it would fall back to 0, the first pose, so a single attack
        // takes the time as it is and can reach its end.
        const part = times === 1 && action === "attack" ? time : (time * times) % 1;
        const drawn = rigOf(look).draw(action, part, contour);
        return group(place(0, 0, 0, size), tone ? dyed(drawn, tone) : drawn);
    };

/** Replaces every colour by the one of the tone that has the same lightness. */
function dyed(svg: string, { ink, deep, body, light, core }: Tone): string {
    // The mark before the digits is kept, so a colour after an underscore changes exactly as the
    // same colour after # does. Capital hex digits don't match and keep their colour.
    return svg.replace(/([#_])([0-9a-f]{6}|fff)\b/g, (whole, mark, hex) => {
        if (whole === INK) return ink;
        const [lightness] = toneOf(`#${hex === "fff" ? "ffffff" : hex}`);
        const colour = lightness < 0.34 ? ink : lightness < 0.55 ? deep : lightness < 0.76 ? body : lightness < 0.92 ? light : core;
        return mark + colour.slice(1);
    });
}

interface Dragon {
    main: string;
    belly?: string;
    trim?: string;
    /** Half of its thickness at the neck. */
    thick?: number;
    jaw?: number;
}

/** A dragon along a path of its own: part 0 is its head. */
export const dragon = (
    line: (part: number, time: number) => Point,
    { main, belly = tint(main, 2), trim = "#f2c14a", thick = 15, jaw = 1 }: Dragon,
): Art => {
    // Tapers with the root of what is left of the body. With thick 15 the head end has 15 * 0.8 +
    // 1.2 = 13.2, sample 2 about 15.6 and the tail 1.2, which keeps it from vanishing. The
    // narrowing below 0.06 touches samples 0 and 1.
    const thickness = (part: number): number => thick * (1 - part) ** 0.5 * (part < 0.06 ? 0.8 : 1) + 1.2;
    return time => {
        const spine = Array.from({ length: 26 }, (_, i) => line(i / 25, time));
        const [[x, y], [backX, backY]] = [spine[0], spine[2]];
        const right = x >= backX;
        // Measured as if the dragon looked right, because the head is mirrored below when it looks
        // left. Going up and left by 10 each gives atan2(-10, 10), so -45 degrees, which the
        // mirroring turns into up and left.
        const angle = (Math.atan2(y - backY, (x - backX) * (right ? 1 : -1)) * 180) / Math.PI;
        const fins = spine
            .slice(2, 24)
            .map(([fx, fy], i) => {
                const [nx, ny] = spine[i + 1];
                const far = thickness((i + 2) / 25);
                // Two samples on the same spot have distance 0; dividing by 1 instead keeps NaN
                // out of the path.
                const length = Math.hypot(nx - fx, ny - fy) || 1;
                const [ux, uy] = [(nx - fx) / length, (ny - fy) / length];
                const side = ux >= 0 ? 1 : -1;
                // The second value comes out as -|ux|, so fins point up the screen whichever way
                // the dragon flies.
                const [px, py] = [uy * side, -ux * side];
                return solid(
                    path`M${fx - ux * 6 + px * far * 0.7} ${fy - uy * 6 + py * far * 0.7}L${fx - ux * 9 + px * (far + thick * 0.6)} ${fy - uy * 9 + py * (far + thick * 0.6)}L${fx + ux * 6 + px * far * 0.7} ${fy + uy * 6 + py * far * 0.7}Z`,
                    trim,
                    "flat",
                    1.4,
                );
            })
            .join("");
        const underside = ribbon(
            spine.map(([sx, sy], i): Point => [sx, sy + thickness(i / 25) * 0.5]),
            part => thickness(part) * 0.4,
        );
        const body =
            fins +
            solid(ribbon(spine, thickness), main, "flat") +
            `<path class="d" d="${underside}" fill="${belly}"/>` +
            spine
                .slice(3, 24)
                .map(
                    ([sx, sy], i) =>
                        `<path class="d" d="${path`M${sx - 3} ${sy - thickness((i + 3) / 25) * 0.5}q4 4 6 0`}" fill="none" stroke="${shade(main, 1.4)}" stroke-width="1.8"/>`,
                )
                .join("");
        const head = dragonHead(
            { kind: "dragon", main, second: belly, trim },
            { ...beastPose("stand", time), jaw, sway: 6 * Math.sin(time * 12) },
        );
        const size = thick / 19;
        return outlined(body + group(`${place(x, y, 0, right ? size : -size, size)} rotate(${Math.round(angle)})`, head), 5);
    };
};

/** A weapon in the colours of a tone, its grip at the origin. */
export const dyedWeapon = (name: string, size: number, tone: Tone): Art => {
    const drawn = dyed(weapon(name, { size })(0), tone);
    return () => drawn;
};
