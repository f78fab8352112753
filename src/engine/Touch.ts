import type { Container } from "pixi.js";

/** How far a finger may tremble in a tap. */
export const TREMBLE = 8;
/** Milliseconds in which a second tap still belongs to the first: impatient players tap twice. */
export const DOUBLE_TAP = 400;

/** The touches that a part takes: none, only those on its children, or all in its area as one thing. */
export type Touch = "none" | "children" | "self";

export function setTouch(node: Container, touch: Touch): void {
    node.eventMode = touch === "none" ? "none" : touch === "self" ? "static" : "passive";
    node.interactiveChildren = touch === "children";
}
