/*
 * Collects the text of the labels on the stage in drawing order, one per line; an invisible or
 * fully transparent node hides everything below it.
 */
import type { Container } from "pixi.js";
import { Label } from "../../src/engine/Label";
import type { Game } from "../play";

/** All words that are on the screen. */
export function read(game: Game): string {
    // A label ends its branch, so its own children are not searched.
    const words = (node: Container): string =>
        !node.visible || node.alpha === 0 ? "" : node instanceof Label ? `${node.text}\n` : node.children.map(words).join("");
    return words(game.stage);
}
