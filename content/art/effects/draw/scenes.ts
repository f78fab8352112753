import { group, path, place } from "../../figures/draw/svg";
import { type Art, at, type EffectClip, held, loop, mix, out, together, veil, within } from "../effect";
import { rising, smoke } from "./elements";
import { burst, cel, fill, glow, ring, sparks } from "./flashes";
import { constant } from "./marks";
import { arrow } from "./things";
import { SMOKE, type Tone } from "./tones";

/** An arrow from the sky that sticks in the ground and then fades. */
export const shot = (height: number, tone: Tone, { turn = 72, land = 0.36, length = 46, thick = 1 } = {}): Art => {
    const shaft = arrow(length, tone, thick);
    const slope = height / Math.tan((turn * Math.PI) / 180);
    return time => {
        const part = Math.min(1, time / land);
        const shake = time > land && time < land + 0.2 ? Math.sin(time * 90) * 4 : 0;
        return veil(time > 0.8 ? (1 - time) * 5 : 1, group(place(-slope * (1 - part), -height * (1 - part), turn + shake), shaft(time)));
    };
};

/** A ring of fire, or of other drawings, that grows or shrinks. */
export const running = (
    count: number,
    from: number,
    to: number,
    make: (index: number, angle: number) => Art,
    { flat = 0.5, ease = out } = {},
): Art => {
    const all = Array.from({ length: count }, (_, i) => {
        const angle = ((i + 0.3) / count) * Math.PI * 2;
        return { art: make(i, angle), x: Math.cos(angle) / 2, y: (Math.sin(angle) / 2) * flat };
    }).sort((a, b) => a.y - b.y);
    return time => {
        const size = mix(from, to, ease(time));
        return all.map(({ art, x, y }) => group(place(x * size, y * size), art(time))).join("");
    };
};

/** A large explosion: flash, shock wave, splinters and smoke. */
export const blast = (size: number, tone: Tone, { cloud = SMOKE, seed = 3 } = {}): Art =>
    together(
        within(0, 0.55, ring(size, tone)),
        at(0, -size * 0.16, within(0, 0.5, burst(size * 0.72, tone, { spikes: 15, seed }))),
        at(0, -size * 0.1, within(0.2, 1, smoke(9, size * 0.74, cloud, { seed }))),
        at(0, -size * 0.1, within(0.05, 0.7, sparks(10, size * 0.95, tone, { width: 0.03, seed, flat: 0.7 }))),
    );

/** A sword of light that falls from the sky into the origin and stays for a while. */
export const falling =
    (blade: Art, height: number, land = 0.4): Art =>
    time => {
        const part = Math.min(1, time / land);
        return veil(time > 0.8 ? (1 - time) * 5 : 1, group(place(0, -height * (1 - part * part), 90), blade(time)));
    };

/** What stands at a unit's feet while a buff lasts: light on the ground and something that rises from it. */
export const aura = (tone: Tone, thing: Art, { count = 5, size = 66, height = 52, turn = 0 } = {}): EffectClip =>
    held(
        3,
        loop(
            30,
            constant(glow(size * 1.1, tone, { flat: 0.4, alpha: 0.75 })),
            time => groundRing(size, tone, time),
            rising(count, size * 0.9, height, 3, thing, { turn }),
        ),
    );

const groundRing = (size: number, { ink, body, core }: Tone, time: number): string => {
    const r = (size / 2) * (0.92 + 0.06 * Math.sin(time * Math.PI * 2));
    return `<ellipse rx="${r}" ry="${r * 0.4}" fill="none" stroke="${ink}" stroke-width="4.4" opacity=".8"/><ellipse rx="${r}" ry="${r * 0.4}" fill="none" stroke="${body}" stroke-width="2.6"/><path d="M${-r * 0.7} ${r * 0.28}A${r} ${r * 0.4} 0 0 0 ${r * 0.2} ${r * 0.39}" fill="none" stroke="${core}" stroke-width="1.8"/>`;
};

/** A crescent blade flying to the right. */
export const moon = (size: number, { ink, deep, body, core }: Tone): Art => {
    const shape = (part: number): string => {
        const r = size / 2;
        const inner = r * (1 - part * 0.56);
        return path`M${-r * 0.3} ${-r}A${r} ${r} 0 0 1 ${-r * 0.3} ${r}A${r * 1.12} ${r * 1.12} 0 0 0 ${inner - r * 0.62} 0A${r * 1.12} ${r * 1.12} 0 0 0 ${-r * 0.3} ${-r}Z`;
    };
    const drawn =
        cel(shape(1), deep, ink, 3) +
        group(place(size * 0.03, 0, 0, 0.9), fill(shape(0.75), body)) +
        group(place(size * 0.08, 0, 0, 0.8), fill(shape(0.4), core));
    return () => drawn;
};
