/*
 * Ties one kind of tooltip to a tap on a target. Kind links both fields, so setData accepts only
 * what the panel of that kind takes.
 */
import type { Container } from "pixi.js";
import { type TipData, TipManager } from "./TipManager";

/** Opens a tooltip when its target is tapped. */
export class TapTip<Kind extends keyof TipData> {
    private data: TipData[Kind] | null = null;

    constructor(
        private readonly kind: Kind,
        private readonly target: Container,
    ) {
        target.eventMode = "static";
        target.on("pointertap", this.open, this);
        target.on("left", this.leave, this);
    }

    setData(data: TipData[Kind] | null): void {
        this.data = data;
    }

    private open(): void {
        // Nothing opens while the data is null, and an empty string counts as no data too.
        if (this.data) TipManager.instance.show(this.kind, this.data);
    }

    private leave(): void {
        this.target.off("pointertap", this.open, this);
        this.target.off("left", this.leave, this);
    }
}
