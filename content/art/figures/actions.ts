/** What figures do; the clips of an atlas are named after it. */
export type Action = "stand" | "move" | "attack" | "dead" | "win" | "gray";

/** The length of an action: its number of frames, and how many thirtieths of a second each is shown. */
export interface Timing {
    pictures: number;
    hold?: number;
    /** A loop stops one frame before it is at its start again; other actions end with their last frame. */
    loop: boolean;
}

export const LOOPS: Record<"stand" | "move" | "win", Timing> = {
    stand: { pictures: 8, hold: 4, loop: true },
    move: { pictures: 12, loop: true },
    win: { pictures: 16, loop: true },
};
