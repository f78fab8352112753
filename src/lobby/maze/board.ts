import type { PointData } from "pixi.js";

/** The maze's board, in cells and pixels. */
export const COLUMNS = 16;
export const ROWS = 6;
export const CELL = 60;

export const cellMiddle = (col: number, row: number): PointData => ({ x: CELL * (col + 0.5), y: CELL * (row + 0.5) });
