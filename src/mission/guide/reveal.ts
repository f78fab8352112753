import type { Container } from "pixi.js";
import { Ease } from "../../engine/Ease";
import { Scroller } from "../../engine/Scroller";
import { Tween } from "../../engine/Tween";

/** Pixels at both edges that buttons may cover. */
const EDGE = 220;
const SCROLL_MS = 500;

/** Scrolls a position within a part into view. */
export function reveal(part: Container, x: number, y: number): void {
    let node = part.parent;
    while (node && !(node instanceof Scroller)) node = node.parent;
    if (!node?.viewport) return;
    const at = node.viewport.toLocal({ x, y }, part).x - node.scrollH;
    if (at >= EDGE && at <= node.width - EDGE) return;
    const scrollH = Math.max(0, Math.min(node.maxH, node.scrollH + at - node.width / 2));
    node.stopAnimation();
    Tween.get<Scroller>(node).to({ scrollH }, SCROLL_MS, Ease.quadInOut);
}
