import { Layers } from "../Layers";
import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";

/** Stands in the middle of the screen, or fills it, on the layer of windows. */
export abstract class CenterPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    protected override place(view: View): void {
        if (view.fills) this.add(view, Layers.popLayer);
        else this.addCenter(view, Layers.popLayer);
    }
}
