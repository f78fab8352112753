import type { Container } from "pixi.js";
import type { Box } from "../../engine/Box";
import { sizeOf } from "../../engine/Place";

/** Room between the texts of a tip and below the last one. */
const GAP = 12;
const FOOT = 26;

/** Puts texts of any length below each other, from where the first one stands, and makes the view as high as they need. */
export function fitHeight(view: Box, ...texts: Container[]): void {
    let { y } = texts[0];
    for (const text of texts) {
        text.y = y;
        if (sizeOf(text, "y") > 0) y += sizeOf(text, "y") + GAP;
    }
    view.height = y - GAP + FOOT;
}
