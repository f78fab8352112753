import type { Container } from "pixi.js";

export interface Fx extends Container {
    _fx?: number;
}

/** Whitens (a hit) or greys (locked, disabled) a node with its children, each from 0 to 1, without a filter. */
export function setFx(node: Container, white: number, grey = 0): void {
    const value = Math.round(white * 127) | (Math.round(grey * 127) << 7);
    apply(node, value);
}

function apply(node: Fx, value: number): void {
    if ((node._fx ?? 0) !== value) {
        node._fx = value;
        (node as { onViewUpdate?(): void }).onViewUpdate?.();
    }
    for (const child of node.children) apply(child, value);
}
