import { type Container, EventBoundary, type PointData } from "pixi.js";

type Test = (node: Container, at: PointData) => boolean;

interface Boundary {
    _interactivePrune(node: Container): boolean;
    _isInteractive(mode: string | undefined): boolean;
    hitTestRecursive(node: Container, mode: string | undefined, at: PointData, test: Test, prune: Test): Container[] | null;
}

/**
 * Replaces the library's hit test: there, a part that takes no touches itself, but lies in a node that does, would also block the
 * buttons below it.
 */
export function installHitTest(): void {
    const boundary = EventBoundary.prototype as unknown as Boundary;
    boundary.hitTestRecursive = function (node, mode, at, test, prune) {
        if (this._interactivePrune(node) || prune(node, at)) return null;
        let ornament = false;
        for (let i = node.interactiveChildren ? node.children.length - 1 : -1; i >= 0; i--) {
            const child = node.children[i];
            const hit = this.hitTestRecursive(child, this._isInteractive(mode) ? mode : child.eventMode, at, test, prune);
            if (hit?.length) {
                hit.push(node);
                return hit;
            }
            ornament ||= hit !== null;
        }
        if (!ornament && !(this._isInteractive(mode) && test(node, at))) return null;
        return node.isInteractive() ? [node] : [];
    };
}
