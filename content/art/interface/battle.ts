/*
 * Draws the lacquered dock, the card frame, the cost plate and the mana drop as stacked vector
 * shapes. Later shapes cover earlier ones, so borders come from ever smaller shapes on top of each
 * other, and highlights stand last.
 */
import { BRONZE, INK, LACQUER } from "../palette";
import { circle, ellipse, gradient, path, rect } from "../svg";
import { edges, type Pictures } from "./picture";

/** Parts of the bars in a battle. */
export const BATTLE: Pictures = {
    /** Lacquer along the lower edge, under the skill buttons. */
    BATTLE_DOCK_png: {
        w: 40,
        h: 72,
        slice: edges(4, 16),
        // Every band spans the full width without round corners, so the picture looks the same at
        // any x.
        draw: () =>
            rect(0, 0, 40, 72, 0, INK) +
            rect(0, 2, 40, 5, 0, gradient(BRONZE)) +
            rect(0, 7, 40, 2, 0, INK) +
            rect(0, 9, 40, 63, 0, gradient(LACQUER)) +
            rect(0, 10, 40, 2, 0, "#fff", { opacity: 0.22 }),
    },
    /** The place of a hero's skill. */
    BATTLE_CARD_png: {
        w: 60,
        h: 60,
        slice: edges(14),
        // The insets 0, 1.6, 4 and 5 leave a bronze ring 2.4 wide between two dark lines; the
        // radii shrink along with them.
        draw: () =>
            rect(0, 0, 60, 60, 11, INK) +
            rect(1.6, 1.6, 56.8, 56.8, 9.6, gradient(BRONZE)) +
            rect(4, 4, 52, 52, 7.4, INK) +
            rect(5, 5, 50, 50, 6.4, gradient(["#7a3a24", "#3a1a12"])),
    },
    /** Plate behind a skill's cost. */
    BATTLE_COST_png: {
        w: 34,
        h: 34,
        // The shadow sits 1.5 lower than the plate and ends at 33.5, just inside the height.
        draw: () =>
            circle(17, 18.5, 15, "#000", { opacity: 0.35 }) +
            circle(17, 17, 15.5, INK) +
            circle(17, 17, 13.8, gradient(["#bff0ff", "#3a8ad8@.4", "#123a7a"])) +
            circle(17, 17, 11.6, gradient(["#10305c", "#060f22"])) +
            ellipse(14, 10, 6, 3, "#fff", { opacity: 0.4 }),
    },
    /** A drop of mana. */
    BATTLE_MANA_png: {
        w: 32,
        h: 34,
        draw: () =>
            path("M16 2Q28 15 28 21A12 11.5 0 0 1 4 21Q4 15 16 2Z", gradient(["#d8f8ff", "#3ab0f4@.5", "#1560b0"]), {
                stroke: INK,
                "stroke-width": 2.4,
                "stroke-linejoin": "round",
            }) + path("M10 17Q8 22 11 26", "none", { stroke: "#fff", "stroke-width": 2.6, "stroke-linecap": "round", opacity: 0.75 }),
    },
};
