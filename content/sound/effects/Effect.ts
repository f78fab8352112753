import type { Element } from "../elements";

/** A short sound effect, mixed from elements. */
export interface Effect {
    /** Loudness of its loudest 0.4 s, in LUFS. */
    loud: number;
    elements: Element[];
    /** Number of variations in the file, for sounds that are played again and again. */
    takes?: number;
    /** Reverb: its length in seconds, and its share of the mix. */
    room?: [seconds: number, share: number];
    /** Saturation of the mix. */
    drive?: number;
    /** Stereo, for sounds that fill the whole scene. */
    wide?: boolean;
}

export type Effects = Record<string, Effect>;

/** Kinds of effects by what they are for, so that all of a kind are equally loud. */
const kind =
    (common: Omit<Effect, "elements">) =>
    (elements: Element[], own: Partial<Effect> = {}): Effect => ({ ...common, elements, ...own });

/** Taps on buttons. */
export const touch = kind({ loud: -28 });
/** Windows, paper, doors. */
export const move = kind({ loud: -25, room: [0.3, 0.2] });
/** Good or bad news in a few notes. */
export const news = kind({ loud: -21, room: [1.1, 0.35], wide: true });
/** Hits, many of them in every battle. */
export const blow = kind({ loud: -23, takes: 4, drive: 1.4 });
/** Deaths of units. */
export const cry = kind({ loud: -26, takes: 4, room: [0.5, 0.2] });
/** Skills: rare enough to be loud, and each with a sound of its own. */
export const spell = kind({ loud: -19, room: [1.1, 0.35], drive: 1.3, wide: true });
/** Rare and important moments, such as a victory. */
export const great = kind({ loud: -17, room: [1.6, 0.4], wide: true });
