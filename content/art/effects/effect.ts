import { group, path, place } from "../figures/draw/svg";
import { numbers } from "../svg";

/** Draws something around the origin in stage units, at a time from 0 to 1. */
export type Art = (time: number) => string;

/** The time in which a drawing is shown, in thirtieths of a second from the clip's start. */
export interface Part {
    from: number;
    to: number;
    art: Art;
}

export interface EffectClip {
    /** Thirtieths of a second. Skills count frames from 1, so a hit on frame 10 falls at 9; it has to come before the last frame. */
    length: number;
    /** For how many of them a frame is shown. */
    hold: number;
    parts: Part[];
}

export interface Effect {
    groups: string[];
    clips: Record<string, EffectClip>;
    /** Compressed less: steps of transparency would be seen in clips that are shown much larger. */
    fine: boolean;
}

/** Plays once and is gone with its last frame. */
export const once = (length: number, ...parts: Part[]): EffectClip => ({ length, hold: 2, parts });

/** A clip that repeats; its drawings have to end as they begin. */
export const loop = (length: number, ...arts: Art[]): EffectClip => ({ length, hold: 2, parts: [during(0, length, ...arts)] });

/** Sets for how many thirtieths of a second a frame is shown: longer for small and quiet effects. */
export const held = (hold: number, clip: EffectClip): EffectClip => ({ ...clip, hold });

export const during = (from: number, to: number, ...arts: Art[]): Part => ({ from, to, art: together(...arts) });

export const together =
    (...arts: Art[]): Art =>
    time =>
        arts.map(art => art(time)).join("");

export interface Place {
    size?: number;
    /** Factor on the height alone, such as 0.5 for something that lies on the ground. */
    flat?: number;
    /** Degrees. */
    turn?: number;
    alpha?: number;
}

export const at = (x: number, y: number, art: Art, { size = 1, flat = 1, turn = 0, alpha = 1 }: Place = {}): Art => {
    const where = place(x, y, turn, size, size * flat);
    return time => veil(alpha, group(where, art(time)));
};

export const veil = (alpha: number, content: string): string =>
    alpha >= 1 || !content ? content : alpha <= 0.02 ? "" : `<g opacity="${Math.round(alpha * 100) / 100}">${content}</g>`;

export type Ease = (time: number) => number;
export const out: Ease = time => 1 - (1 - time) ** 3;
export const into: Ease = time => time ** 3;
export const even: Ease = time => time;
export const smooth: Ease = time => time * time * (3 - 2 * time);
/** Overshoots a little and comes back. */
export const over: Ease = time => 1 + 2.7 * (time - 1) ** 3 + 1.7 * (time - 1) ** 2;

/** Fades in during the first part of the time and out during the last. */
export const swell = (time: number, come = 0.2, go = 0.7): number =>
    time < come ? out(time / come) : time > go ? 1 - smooth((time - go) / (1 - go)) : 1;

export const mix = (from: number, to: number, part: number): number => from + (to - from) * part;

export type Point = [x: number, y: number];

export const moved =
    ([x1, y1]: Point, [x2, y2]: Point, art: Art, ease: Ease = even, turn = 0): Art =>
    time =>
        group(place(mix(x1, x2, ease(time)), mix(y1, y2, ease(time)), turn), art(time));

/** Grows, turns or fades as the functions tell. */
export const changed =
    (art: Art, { size = () => 1, turn = () => 0, alpha = () => 1 }: { size?: Ease; turn?: Ease; alpha?: Ease }): Art =>
    time =>
        size(time) <= 0.01 ? "" : veil(alpha(time), group(place(0, 0, turn(time), size(time)), art(time)));

/** Shown only in a part of the time. */
export const within =
    (from: number, to: number, art: Art): Art =>
    time =>
        time < from || time >= to ? "" : art((time - from) / (to - from));

/** Several of a kind, each made with its own random numbers. */
export function many(count: number, seed: number, make: (random: () => number, index: number) => Art): Art {
    const random = numbers(seed);
    return together(...Array.from({ length: count }, (_, i) => make(random, i)));
}

/** Strewn over an ellipse on the ground, one after the other, the far ones first; each lives for a `share` of the time. */
export function strewn(count: number, w: number, h: number, seed: number, share: number, make: (index: number) => Art): Art {
    const random = numbers(seed);
    const places = Array.from({ length: count }, (_, i) => {
        const angle = i * 2.4 + random() * 0.8;
        const reach = Math.sqrt((i + 0.5) / count) / 2;
        return { x: Math.cos(angle) * reach * w, y: Math.sin(angle) * reach * h, start: random() * (1 - share) };
    });
    return together(...places.sort((a, b) => a.y - b.y).map(({ x, y, start }, i) => at(x, y, within(start, start + share, make(i)))));
}

/** Evenly round an ellipse on the ground, the far ones first. */
export function circling(count: number, w: number, h: number, make: (index: number, angle: number) => Art, turn = 0): Art {
    const places = Array.from({ length: count }, (_, i) => {
        const angle = ((i + turn) / count) * Math.PI * 2;
        return { i, angle, x: (Math.cos(angle) * w) / 2, y: (Math.sin(angle) * h) / 2 };
    });
    return together(...places.sort((a, b) => a.y - b.y).map(({ i, angle, x, y }) => at(x, y, make(i, angle))));
}

export const polygon = (points: Point[]): string => `M${points.map(([x, y]) => path`${x} ${y}`).join("L")}Z`;

export type Effects = Record<string, Effect>;

/** An atlas of named clips, or of one. */
export const effect = (groups: string, clips: Record<string, EffectClip> | EffectClip, fine = false): Effect => ({
    groups: groups.split(" "),
    fine,
    clips: "parts" in clips ? { seq: clips as EffectClip } : (clips as Record<string, EffectClip>),
});
