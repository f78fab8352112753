/*
 * Paints a straw figure on a pole, whose upper part rocks while the pole and the mound at its foot
 * stand still. The action is ignored, so time alone decides the pose.
 */
import { lineOf } from "../draw/colour";
import { group, INK, oval, path, solid, stroke } from "../draw/svg";
import { WOOD } from "../people/look";
import type { Drawing } from "./thing";

const STRAW = "#e6c070";

/** What a bewitched soldier looks like. */
export const scarecrow: Drawing = ({ main, second = "#8a6a4a" }, _action, time) => {
    // One whole swing per unit of time, at most 3 degrees to either side. The pivot at y -20 lies
    // on the pole.
    const sway = Math.sin(time * Math.PI * 2);
    // The straw points to the right at 0 degrees; 8 and 172 make a mirrored pair for the two
    // hands. The coat is painted after them.
    const tuft = (x: number, y: number, turn: number): string =>
        group(`translate(${x} ${y}) rotate(${turn})`, solid("M0 -6L20 -10L14 -3L24 0L14 3L20 10L0 6Z", STRAW, "flat", 1.5));
    const body =
        solid("M-46 -62H46V-56H-46Z", WOOD, "under") +
        tuft(42, -59, 8) +
        tuft(-42, -59, 172) +
        solid("M-38 -72C-20 -76 20 -76 38 -72L38 -50L20 -52L22 -22L12 -28L4 -20L-6 -28L-14 -20L-22 -26L-20 -52L-38 -50Z", main) +
        solid("M-13 -44L-2 -46L-1 -34L-12 -33Z", second, "flat", 1.4) +
        stroke("M-14 -41l4 0M-3 -37l4 0M14 -60l6 8M20 -60l-6 8", lineOf(main)) +
        stroke("M-20 -52Q0 -46 20 -52", second, 4) +
        solid(oval(2, -98, 30, 28), "#f0d8a0", "soft") +
        stroke("M-8 -104l8 8M0 -104l-8 8M14 -105l8 8M22 -105l-8 8", INK, 2.8) +
        stroke("M-6 -86q12 7 26 -1M0 -88v7M7 -87v7M14 -88v7", "#7a4a3a", 2) +
        solid("M-52 -108C-28 -122 -8 -152 4 -154C18 -152 38 -124 56 -110C30 -120 -20 -120 -52 -108Z", "#c89a4c", "under") +
        stroke("M4 -153L-24 -116M4 -153L-2 -119M4 -153L32 -117", lineOf(STRAW), 1.5, 0.7);
    return (
        solid("M-4 0L-4 -50H4L4 0Z", WOOD, "side") +
        solid("M-16 0C-10 -10 10 -10 18 0Z", "#a8713f", "under") +
        group(path`rotate(${sway * 3} 0 -20)`, body)
    );
};
