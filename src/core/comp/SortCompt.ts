import type { Container } from "pixi.js";
import { MethodUtils } from "../utils/MethodUtils";

/** Keeps walkers in order: who stands lower on the screen stands in front. */
export class SortCompt {
    constructor(private container: Container | null) {}

    sortYIndex(): void {
        if (this.container) MethodUtils.sortYIndex(this.container);
    }

    destroy(): void {
        this.container = null;
    }
}
