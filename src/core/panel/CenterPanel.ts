import { DOUBLE_TAP } from "../../engine/Touch";
import { later } from "../../engine/Tween";
import { Layers } from "../Layers";
import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";

/** Stands in the middle of the screen, or fills it, on the layer of windows. */
export abstract class CenterPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    /** Timeout during which a tap outside is ignored, as it was meant for what stood there before. */
    private opening: { stop(): void } | null = null;

    override show(): void {
        super.show();
        this.opening?.stop();
        this.opening = later(DOUBLE_TAP, () => {
            this.opening = null;
        });
    }

    protected override tapMask(): void {
        if (!this.opening) super.tapMask();
    }

    protected override place(view: View): void {
        if (view.fills) this.add(view, Layers.popLayer);
        else this.addCenter(view, Layers.popLayer);
    }
}
