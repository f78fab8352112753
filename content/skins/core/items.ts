import { image, knob, slot } from "../kitButtons";
import { cell, portrait } from "../kitCells";
import { put, skin } from "../kitLayout";
import { label } from "../kitText";

export const GOOD_ITEM = skin(80, 80, cell());

/** An empty place in a recipe, for which the player chooses a good. */
export const GOOD_ADD_ITEM = skin(
    80,
    80,
    put(image("GOOD_COLOR_KUANG0_png", 80, 80, "imgKuang"), { left: 0, top: 0 }),
    put(slot("btnIcon", 62), { left: 9, top: 8 }),
    put(label("txtLabel", "small", { w: 74, h: 18 }), { left: 3, top: 56 }),
    put(knob("btnAdd", "ADD"), { left: 22, top: 14 }),
);

/** The plus stays beside the stone, as more stones are added with it. */
export const STONE_ITEM = skin(
    80,
    80,
    put(image("GOOD_COLOR_KUANG0_png", 80, 80, "imgKuang"), { left: 0, top: 0 }),
    put(slot("btnIcon", 62), { left: 9, top: 8 }),
    put(label("txtLabel", "small", { w: 68, h: 62, size: 13 }), { left: 6, top: 9 }),
    put(label("txtNum", "count", { w: 46, align: "left" }), { left: 7, bottom: 4 }),
    put(knob("btnAdd", "ADD"), { left: 50, top: 50 }),
);

export const VASSAL_ITEM = skin(80, 80, portrait());
