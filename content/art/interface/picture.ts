/** A picture of the interface: size and borders in stage units, drawn when it is made. */
export interface Picture {
    w: number;
    h: number;
    /** Borders that do not stretch: left, top, right, bottom. */
    slice?: [number, number, number, number];
    /** Pixels for one stage unit, 2 unless given. */
    scale?: number;
    /** Gets a file of its own instead of a place on a sprite sheet, as large pictures always do. */
    alone?: boolean;
    draw(): string;
}

export type Pictures = Record<string, Picture>;

/** Borders of the same width at the left and right, and above and below. */
export const edges = (x: number, y = x): [number, number, number, number] => [x, y, x, y];
