import { path } from "./svg";

export type Point = [x: number, y: number];

/** Outline of a limb that narrows from one joint to the next. */
export function limb([x1, y1]: Point, r1: number, [x2, y2]: Point, r2: number): string {
    const angle = Math.atan2(y2 - y1, x2 - x1);
    const [s, c] = [Math.sin(angle), Math.cos(angle)];
    return path`M${x1 + s * r1} ${y1 - c * r1}L${x2 + s * r2} ${y2 - c * r2}A${r2} ${r2} 0 0 1 ${x2 - s * r2} ${y2 + c * r2}L${x1 - s * r1} ${y1 + c * r1}A${r1} ${r1} 0 0 1 ${x1 + s * r1} ${y1 - c * r1}Z`;
}

/** Elbow or knee between two joints (inverse kinematics) for bones of equal length; `side` is 1 or -1. Out of reach, the limb stretches. */
export function elbow([sx, sy]: Point, [tx, ty]: Point, bone: number, side: number): Point {
    const [dx, dy] = [tx - sx, ty - sy];
    const distance = Math.hypot(dx, dy) || 0.01;
    const out = Math.sqrt(Math.max(0, bone * bone - (distance * distance) / 4)) / distance;
    return [sx + dx / 2 - side * dy * out, sy + dy / 2 + side * dx * out];
}

export const degrees = (dy: number, dx: number): number => (Math.atan2(dy, dx) * 180) / Math.PI;
