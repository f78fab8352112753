import { Layers } from "../Layers";
import { BasePanel } from "./BasePanel";
import type { LayoutEUI } from "./LayoutEUI";

/** Belongs to the scene itself: it stands below all windows. */
export abstract class ScenePanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    protected override place(view: View): void {
        this.add(view, Layers.frameLayer);
    }
}
