import { Layers } from "../Layers";
import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";

/** Stands in the middle of the screen, on the layer of windows. */
export abstract class CenterPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    protected override place(view: View): void {
        this.addCenter(view, Layers.popLayer);
    }
}
