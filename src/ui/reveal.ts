import type { Container } from "pixi.js";
import { Ease } from "../engine/Ease";
import { Scroller } from "../engine/Scroller";
import { Tween } from "../engine/Tween";

/** Pixels at the edges that buttons may cover, or that the pointed part itself takes. */
const EDGE = { x: 220, y: 80 };
const SCROLL_MS = 500;

/** Scrolls a position within a part into view. */
export function reveal(part: Container, x: number, y: number): void {
    let node = part.parent;
    while (node && !(node instanceof Scroller)) node = node.parent;
    if (!node?.viewport) return;
    const at = node.viewport.toLocal({ x, y }, part);
    const scrollH = shift(at.x, node.scrollH, node.width, EDGE.x, node.maxH);
    const scrollV = shift(at.y, node.scrollV, node.height, EDGE.y, node.maxV);
    if (scrollH === node.scrollH && scrollV === node.scrollV) return;
    node.stopAnimation();
    Tween.get<Scroller>(node).to({ scrollH, scrollV }, SCROLL_MS, Ease.quadInOut);
}

/** The scroll position at which `at` is visible: the current one, or the one that has it in the middle. */
function shift(at: number, scroll: number, room: number, edge: number, most: number): number {
    if (at - scroll >= edge && at - scroll <= room - edge) return scroll;
    return Math.max(0, Math.min(most, at - room / 2));
}
