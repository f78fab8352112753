/*
 * Shows a text through TipManager from the press on a target until the release, on the target or
 * outside it. setTarget moves the listeners from the old target to the new one, and the target's
 * "left" event removes them. isShown remembers an open tooltip, so that leaving can close it.
 */
import { type Container, Point } from "pixi.js";
import { Layers } from "../../core/Layers";
import { TipManager } from "./TipManager";

/** A tooltip that shows a short text while the finger is down. */
export class StringTip {
    /** Where the tooltip stands, from the target's position. */
    readonly offset = new Point();
    private target: Container | null = null;
    private text: string | null = null;
    private readonly point = new Point();
    private isShown = false;

    constructor(target: Container | null = null) {
        this.setTarget(target);
    }

    static create(target: Container, text: string): StringTip {
        const tip = new StringTip(target);
        tip.setData(text);
        return tip;
    }

    setTarget(target: Container | null): void {
        // Without this the old target would keep its listeners, and setting the same target twice
        // would attach them twice.
        this.leave();
        this.target = target;
        if (!target) return;
        target.eventMode = "static";
        target.on("pointerdown", this.open, this);
        for (const end of ENDS) target.on(end, this.close, this);
        target.on("left", this.leave, this);
    }

    /** Styled text. */
    setData(text: string | null): void {
        this.text = text;
    }

    private open(): void {
        const { target, text, point, offset } = this;
        if (!text || !target?.parent) return;
        this.isShown = true;
        // The target's x and y count in its parent's coordinates, so the conversion to the top
        // layer starts from the parent.
        point.set(target.x + offset.x, target.y + offset.y);
        TipManager.instance.show("STR", { str: text, pos: Layers.topLayer.toLocal(point, target.parent, point) });
    }

    private close(): void {
        this.isShown = false;
        TipManager.instance.clean();
    }

    private leave(): void {
        const { target } = this;
        if (!target) return;
        // a target removed under the finger gets no "pointerup"
        if (this.isShown) this.close();
        target.off("pointerdown", this.open, this);
        for (const end of ENDS) target.off(end, this.close, this);
        target.off("left", this.leave, this);
    }
}

/**
 * Read only inside methods, which is why it may stand below the class.
 */
const ENDS = ["pointerup", "pointerupoutside"] as const;
