/*
 * Draws a beast's eyes and mouth from the pose, as SVG around a given point. Both switch between
 * simple strokes and layered shapes at thresholds, so expressions change at once, while an open
 * mouth still grows with the jaw.
 */
import { INK, inked, oval, patch, path, stroke } from "../draw/svg";
import type { BeastPose } from "./instinct";

interface EyeStyle {
    far?: boolean;
    /** Without a brow, which makes it look friendly. */
    mild?: boolean;
    size?: number;
}

/**
 * Shut wins over happy, and both return before size, mild or far matter; those shape only the open
 * eye.
 */
export function eye(x: number, y: number, iris: string, { shut, happy }: BeastPose, { far, mild, size = 1 }: EyeStyle = {}): string {
    if (shut > 0.5) return stroke(`M${x - 6} ${y - 3}l9 4l-8 4`, INK, 2.8);
    if (happy > 0.5) return stroke(`M${x - 6} ${y + 2}q6 -9 12 0`, INK, 2.9);
    // Near and far brows slope towards each other, which gives the scowl.
    const brow = far ? `M${x - 6} ${y - 4}L${x + 6} ${y - 9}` : path`M${x - 8} ${y - 9}L${x + 7} ${y - 4.6}`;
    return (
        patch(oval(x, y, 5.4 * size, 6.6 * size), INK) +
        patch(oval(x + 0.4, y + 1.4, 4 * size, 4.4 * size), iris) +
        patch(oval(x + 0.6, y + 0.6, 2.1 * size, 3.6 * size), INK) +
        patch(oval(x + 2, y - 2.4, 1.7 * size), "#fff") +
        (mild ? "" : stroke(brow, INK, 3.4))
    );
}

/** A mouth that opens with the jaw. */
export function jaws(x: number, y: number, { jaw }: BeastPose, fangs = true): string {
    if (jaw <= 0.3) return stroke(path`M${x - 7} ${y + 1}q4 4 7 -1q4 4 8 -.6`, INK, 2.2);
    // Both sink with the jaw, the floor faster: at 0.5 they are 10.5 and 7.5 below y, at 1 they
    // are 17 and 13.
    const [floor, tongue] = [y + 4 + 13 * jaw, y + 2 + 11 * jaw];
    return (
        inked(
            path`M${x - 11} ${y}Q${x} ${y + 5} ${x + 13} ${y - 1}Q${x + 11} ${floor} ${x + 1} ${floor}Q${x - 9} ${floor - 2} ${x - 11} ${y}Z`,
            "#7c2430",
            2,
        ) +
        patch(path`M${x - 5} ${tongue}Q${x + 1} ${tongue - 4} ${x + 7} ${tongue}Q${x + 1} ${tongue + 4} ${x - 5} ${tongue}Z`, "#ee7c78") +
        (fangs ? patch(path`M${x - 9} ${y + 1}l5 1.6l-1.6 7ZM${x + 6} ${y + 2.4}l5 -2l-1.4 7.4Z`, "#fff") : "")
    );
}
