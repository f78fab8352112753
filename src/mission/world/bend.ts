type Point = readonly number[];

/** The control point of the road between two battles; the ground of each map is painted with it too. In units of a stage 960 wide. */
export const bend = ([ax, ay]: Point, [bx, by]: Point): [x: number, y: number] => [
    (ax + bx) / 2 + (by - ay) * 0.16,
    (ay + by) / 2 - (bx - ax) * 0.1,
];
