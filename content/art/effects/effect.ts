import { group, path, place } from "../figures/draw/svg";
import { numbers } from "../svg";

/** Something drawn around the origin in stage pixels, at a moment of its life from 0 to 1. */
export type Art = (time: number) => string;

/** When a drawing is there, in thirtieths of a second from the clip's start. */
export interface Part {
    from: number;
    to: number;
    art: Art;
}

export interface EffectClip {
    /** Thirtieths of a second; a blow on frame 10 falls at 9, and must come before the last. */
    length: number;
    /** How many of them show the same picture. */
    hold: number;
    parts: Part[];
}

export interface Effect {
    groups: string[];
    clips: Record<string, EffectClip>;
    /** Shown much larger, where coarse transparency would show as steps. */
    fine: boolean;
}

/** Plays once and is gone with its last frame. */
export const once = (length: number, ...parts: Part[]): EffectClip => ({ length, hold: 2, parts });

/** Its arts end as they begin. */
export const loop = (length: number, ...arts: Art[]): EffectClip => ({ length, hold: 2, parts: [during(0, length, ...arts)] });

/** Slower pictures for small and quiet things, single ones for quick ones. */
export const held = (hold: number, clip: EffectClip): EffectClip => ({ ...clip, hold });

export const during = (from: number, to: number, ...arts: Art[]): Part => ({ from, to, art: together(...arts) });

export const together =
    (...arts: Art[]): Art =>
    time =>
        arts.map(art => art(time)).join("");

export interface Place {
    size?: number;
    /** The height apart from the width, such as 0.5 for what lies on the ground. */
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
/** A little too far, and back. */
export const over: Ease = time => 1 + 2.7 * (time - 1) ** 3 + 1.7 * (time - 1) ** 2;

/** Comes within the first part of its life, and goes in the last. */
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

/** Lives only in a part of the whole. */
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
