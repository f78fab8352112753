import type { Point } from "./joints";
import { path } from "./svg";

/** Outline of a long soft body along its spine; the width is half the thickness at each point. */
export function ribbon(spine: Point[], width: (part: number) => number): string {
    const [left, right]: Point[][] = [[], []];
    spine.forEach(([x, y], i) => {
        const [ax, ay] = spine[Math.max(0, i - 1)];
        const [bx, by] = spine[Math.min(spine.length - 1, i + 1)];
        const length = Math.hypot(bx - ax, by - ay) || 1;
        const w = width(i / (spine.length - 1));
        left.push([x - ((by - ay) / length) * w, y + ((bx - ax) / length) * w]);
        right.unshift([x + ((by - ay) / length) * w, y - ((bx - ax) / length) * w]);
    });
    return `M${curve([...left, ...right])}Z`;
}

/** A line that bends softly at every point. */
export function curve(points: Point[]): string {
    const middles = points.slice(1, -1).map(([x, y], i) => path`Q${x} ${y} ${(x + points[i + 2][0]) / 2} ${(y + points[i + 2][1]) / 2}`);
    const last = points[points.length - 1];
    return path`${points[0][0]} ${points[0][1]}` + middles.join("") + path`L${last[0]} ${last[1]}`;
}
