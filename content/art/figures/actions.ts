/** What figures do; the clips of an atlas are named after it. */
export type Action = "stand" | "move" | "attack" | "dead" | "win" | "gray";

/** How long an action takes, in pictures and in thirtieths of a second for each. */
export interface Timing {
    pictures: number;
    hold?: number;
    /** A loop ends one step before its beginning; the others end on their last picture. */
    loop: boolean;
}

export const LOOPS: Record<"stand" | "move" | "win", Timing> = {
    stand: { pictures: 8, hold: 4, loop: true },
    move: { pictures: 12, loop: true },
    win: { pictures: 16, loop: true },
};
