import type { Element } from "../elements";

/** A short sound as a list of what is heard in it. */
export interface Effect {
    /** Of its loudest 0.4 s, in LUFS. */
    loud: number;
    elements: Element[];
    /** Different ones in the same file: for what is heard again and again. */
    takes?: number;
    /** Seconds until the room is silent, and how much of it is heard. */
    room?: [seconds: number, share: number];
    /** Presses all elements together. */
    drive?: number;
    /** In stereo: for what fills the whole scene. */
    wide?: boolean;
}

export type Effects = Record<string, Effect>;

/** Kinds of effects by what they are for, so that all of a kind are equally loud. */
const kind =
    (common: Omit<Effect, "elements">) =>
    (elements: Element[], own: Partial<Effect> = {}): Effect => ({ ...common, elements, ...own });

/** Under the finger, all the time. */
export const touch = kind({ loud: -28 });
/** Windows, paper, doors. */
export const move = kind({ loud: -25, room: [0.3, 0.2] });
/** Good or bad news in a few notes. */
export const news = kind({ loud: -21, room: [1.1, 0.35], wide: true });
/** Again and again in every battle. */
export const blow = kind({ loud: -23, takes: 4, drive: 1.4 });
/** Somebody gives up. */
export const cry = kind({ loud: -26, takes: 4, room: [0.5, 0.2] });
/** A skill: once in a while, and everybody should hear whose it is. */
export const spell = kind({ loud: -19, room: [1.1, 0.35], drive: 1.3, wide: true });
/** Moments that change everything. */
export const great = kind({ loud: -17, room: [1.6, 0.4], wide: true });
