/*
 * Places a short text near a position on the stage. initilize shows the panel and sets the text
 * first, since the box gets its size from the text, and then computes the corner from that size.
 */
import type { PointData } from "pixi.js";
import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { TipStringUI } from "./TipStringUI";

export interface StringTipData {
    /** Styled text. */
    str: string;
    /** Stage position of the target. */
    pos: PointData;
}

const MARGIN = 5;

/** A short text beside the finger. */
export class TipStringPanel extends BasePanel<TipStringUI> {
    protected override readonly view = TipStringUI;

    constructor() {
        super(false);
    }

    protected override place(): void {
        this.add(this._ui, Layers.topLayer, 0, 0, false);
    }

    initilize({ str, pos }: StringTipData): void {
        this.show();
        this._ui.initilize(str);
        const { width, height } = this._ui;
        this.setLocation(besideX(pos.x, width), besideY(pos.y, height));
    }
}

/** Centred over the point, or to its left at the right edge. */
function besideX(at: number, width: number): number {
    // On a stage 960 wide, a box of 200 at 900 would start at 800, beyond the limit of 755, so it
    // moves to 695.
    const x = Math.max(0, at - width / 2);
    const most = Layers.sw - width - MARGIN;
    if (x <= most) return x;
    if (most < 0) return MARGIN;
    return at > most ? at - width - MARGIN : most;
}

/**
 * Above the point: a box of 50 at 300 starts at 245, and at 30 it stops at 0.
 */
function besideY(at: number, height: number): number {
    const y = Math.max(0, at - height - MARGIN);
    return y + height + MARGIN > Layers.sh ? Math.max(MARGIN, y - height - MARGIN) : y;
}
