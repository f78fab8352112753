import { oval, patch, solid, stroke } from "../draw/svg";
import { STEEL } from "../people/look";

/** Emblems on a round board of radius 19, by which players tell towers apart. */
export const EMBLEMS: Record<string, string> = {
    arrow: stroke("M-9 9L6 -6", "#6a4632", 3.4) + patch("M11 -11L8 1L-1 -8ZM-12 5L-5 5L-5 12L-9 13L-13 9Z", "#4a5068"),
    eye: patch("M-13 0Q0 -13 13 0Q0 13 -13 0Z", "#ffffff") + patch(oval(0, 0, 6, 6.6), "#6a3aa8") + patch(oval(0, 0, 2.6, 4.6), "#2a1820"),
    flame:
        patch(
            "M0 -15C3 -8 11 -4 10 5C9 12 4 14 0 14C-6 14 -10 10 -10 4C-10 -1 -6 -3 -5 -8C-2 -6 -1 -4 -1 -1C2 -5 1 -10 0 -15Z",
            "#ff7a2c",
        ) + patch("M1 0C5 3 6 8 3 12C-2 14 -6 10 -4 5C-2 6 1 4 1 0Z", "#ffe27a"),
    gourd:
        solid("M-8 6C-10 0 -5 -2 -4 -4C-7 -8 -4 -12 0 -12C5 -12 7 -8 4 -4C6 -2 10 0 9 6C7 14 -6 14 -8 6Z", "#4fae5a", "ball", 1.5) +
        stroke("M0 -12q1 -4 5 -4M-5 -3h10", "#8a5a2e", 2),
    hammer: stroke("M-8 11L3 -3", "#8a5a2e", 4) + patch("M-3 -11L4 -14L13 -4L10 3L5 -1L0 -6Z", "#5a6478"),
    moon:
        patch("M5 -13C-6 -13 -13 -6 -13 1C-13 9 -6 14 2 13C9 12 13 8 14 3C6 8 -4 2 -3 -5C-3 -9 0 -12 5 -13Z", "#ffe9a0") +
        patch(oval(6, -4, 2.2), "#ffe9a0"),
    sword: solid("M-2.6 5L-3 -12L0 -16L3 -12L2.6 5Z", STEEL, "side", 1.5) + patch("M-9 4H9V8H-9ZM-2 8H2V14H-2Z", "#8a3a2a"),
};
