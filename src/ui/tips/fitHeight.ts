import type { Container } from "pixi.js";
import type { Box } from "../../engine/Box";
import { sizeOf } from "../../engine/Place";

/** Pixels between the texts of a tooltip, and below the last one. */
const GAP = 12;
const FOOT = 26;

/** Stacks texts vertically, from the position of the first one, and fits the view's height to them. */
export function fitHeight(view: Box, ...texts: Container[]): void {
    let { y } = texts[0];
    for (const text of texts) {
        text.y = y;
        if (sizeOf(text, "y") > 0) y += sizeOf(text, "y") + GAP;
    }
    view.height = y - GAP + FOOT;
}
