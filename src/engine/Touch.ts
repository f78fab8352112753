import type { Container } from "pixi.js";

/** Distance that a finger may move during a tap. */
export const TREMBLE = 14;
/** Milliseconds in which a second tap is taken for a double tap of an impatient player. */
export const DOUBLE_TAP = 400;

/** Which touches a part takes: none, only those on its children, or all in its area. */
export type Touch = "none" | "children" | "self";

export function setTouch(node: Container, touch: Touch): void {
    node.eventMode = touch === "none" ? "none" : touch === "self" ? "static" : "passive";
    node.interactiveChildren = touch === "children";
}
