import { place } from "../../figures/draw/svg";
import { ellipse, gradient, group, type Stops } from "../../svg";

export { path as d } from "../../figures/draw/svg";

/** Colour of the outlines in scenes. */
export const CONTOUR = "#32170d";

export const edged = (width = 2.4) => ({ stroke: CONTOUR, "stroke-width": width, "stroke-linejoin": "round", "stroke-linecap": "round" });

/** Moves a drawing, whose origin is its foot point, to a place. */
export const put = (x: number, y: number, body: string, scale = 1, flip = false): string =>
    group(body, place(x, y, 0, flip ? -scale : scale, scale));

/** The soft shadow under whatever stands on the ground; the light comes from above left. */
export const shadow = (reach: number, depth = reach * 0.2, strength = 0.42): string =>
    ellipse(
        reach * 0.1,
        depth * 0.12,
        reach,
        depth,
        gradient([`#0c1408/${strength}`, `#0c1408/${strength * 0.72}@.6`, "#0c1408/0"], "round"),
    );

/** A glow around lamps, fires and windows. */
export const glow = (x: number, y: number, radius: number, colour: string, strength = 0.6): string =>
    ellipse(x, y, radius, radius, gradient([`${colour}/${strength}`, `${colour}/${strength * 0.35}@.45`, `${colour}/0`], "round"));

/** Something that stands on the ground. Things are drawn in the order of y, so that nearer ones hide farther ones. */
export interface Thing {
    y: number;
    svg: string;
}

export const stand = (x: number, y: number, body: string, scale = 1, flip = false): Thing => ({ y, svg: put(x, y, body, scale, flip) });

export const inDepth = (things: Thing[]): string =>
    [...things]
        .sort((a, b) => a.y - b.y)
        .map(({ svg }) => svg)
        .join("");

export const times = <T>(count: number, each: (index: number) => T): T[] => Array.from({ length: Math.round(count) }, (_, i) => each(i));

/** Lit from the left: bright edge, own colour, dark edge. */
export const round = (light: string, own: string, dark: string): string => gradient([light, `${own}@.45`, dark], "right");

export const down = (...stops: Stops): string => gradient(stops);

/** The entry at an index that wraps around. */
export const pick = <T>(list: readonly T[], i: number): T => list[i % list.length];

/** Distance of a point from a polyline. */
export const away = (points: readonly (readonly number[])[], x: number, y: number): number =>
    Math.min(
        ...points.slice(1).map(([bx, by], i) => {
            const [ax, ay] = points[i];
            const t = Math.max(0, Math.min(1, ((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / ((bx - ax) ** 2 + (by - ay) ** 2)));
            return Math.hypot(x - ax - t * (bx - ax), y - ay - t * (by - ay));
        }),
    );
